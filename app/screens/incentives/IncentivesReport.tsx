import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { formatPrice, getCurrency, UNKNOWN } from '#/i18n/currency';
import { inZone, moment } from '#/i18n/dates';
import { convertNumberToLocalisedString } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { AdditionalInfoSection } from '../support/AdditionalInfoSection';
import { useIncentivesPerChargingSession } from './queries';
import type { IncentiveInterval, IncentivesEarnedDetails } from './types';

const COLUMN = 150;
const ALIGNMENTS = ['center', 'center', 'center', 'right'] as const;

type RowProps = { cells: string[]; isShaded?: boolean; isHeader?: boolean; isTotal?: boolean };

const Row = ({ cells, isShaded, isHeader, isTotal }: RowProps) => (
  <Box
    direction="row"
    py="12"
    px="8"
    borderRadius="base.md"
    background={isShaded ? 'cards.default.active.fill' : undefined}
  >
    {cells.map((cell, column) => (
      <Box key={column} width={COLUMN}>
        <Text
          variant={isHeader ? 'footnote.title' : 'body.semibold'}
          color={isHeader ? 'neutral.11' : 'text.body.fill'}
          textAlign={isTotal && column === 0 ? 'left' : ALIGNMENTS[column]}
        >
          {cell}
        </Text>
      </Box>
    ))}
  </Box>
);

/** "1:00 - 2:00 PM", by the clock of the home */
function getSpan({ datetime }: IncentiveInterval, seconds: number, zone?: string | null) {
  if (!datetime || !seconds) return UNKNOWN;
  const start = inZone(datetime, zone).locale('en');
  const end = start.clone().add(seconds, 'seconds');
  return `${start.format('h:mm')} - ${end.format('h:mm A')}`;
}

const sum = (values: (string | number)[]) =>
  values.reduce<number>((total, value) => total + Number(value), 0);

const writeEnergy = (kWh: number) => convertNumberToLocalisedString(kWh, 2, 2);

export function IncentivesReportTable({ data }: { data: IncentivesEarnedDetails }) {
  const { energyUsage, interval } = data;
  const zone = useSelector(getUserTimezoneName);
  const currency = energyUsage[0].incentiveCurrency;
  const { symbol } = getCurrency(currency);
  const rows = [...energyUsage].sort((a, b) => moment(a.datetime).diff(b.datetime));
  return (
    <ScrollView horizontal tabIndex={0} contentContainerStyle={{ paddingHorizontal: 8 }}>
      <Box>
        <Row
          isHeader
          cells={[
            translate('incentivesReport.interval'),
            translate('incentivesReport.earned', { currency: symbol }),
            translate('incentivesReport.energy'),
            translate('incentivesReport.incentiveRate', { currency: symbol }),
          ]}
        />
        {rows.map((row, index) => (
          <Row
            key={row.datetime}
            isShaded={index % 2 === 0}
            cells={[
              getSpan(row, interval, zone),
              formatPrice(row.incentiveEarned, currency, true),
              writeEnergy(Number(row.energyDelivered)),
              formatPrice(row.incentivePrice, currency, true),
            ]}
          />
        ))}
        <Box height={1} mt="24" background="secondary.12" />
        <Row
          isTotal
          cells={[
            translate('incentivesReport.total'),
            formatPrice(sum(rows.map(({ incentiveEarned }) => incentiveEarned)), currency, true),
            writeEnergy(sum(rows.map(({ energyDelivered }) => energyDelivered))),
            '',
          ]}
        />
      </Box>
    </ScrollView>
  );
}

/** How a charging session has earned its incentive, interval by interval. */
export function IncentivesReport() {
  const navigation = useAppStackNavigation();
  const { chargingSessionId } = useAppRoute<'IncentivesReport'>().params;
  const { data, error, isLoading, refetch } = useIncentivesPerChargingSession(chargingSessionId);
  return (
    <ScreenFrame testID="screen-incentives-report">
      <NavBar
        hasBackButton
        title={translate('incentivesReport.title')}
        rightIcon={{ set: 'regular', name: 'CircleQuestion' }}
        onRightIconPress={() => navigation.navigate(AppStackRouteNames.IncentivesHelp)}
      />
      {error && !data && <LoadFailure error={error} onRetry={refetch} />}
      <ScrollView>
        {data && data.energyUsage.length > 0 && <IncentivesReportTable data={data} />}
        {data?.energyUsage.length === 0 && (
          <SubHeading textAlign="center">{translate('incentives.emptyStateTitle')}</SubHeading>
        )}
      </ScrollView>
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}

export const IncentivesHelp = () => (
  <ScreenFrame testID="screen-incentives-help">
    <NavBar hasBackButton title={translate('incentivesReport.help.title')} />
    <ScrollView tabIndex={0} contentContainerStyle={{ padding: 16 }}>
      <AdditionalInfoSection
        titleKey="incentivesReport.help.heading1"
        bodyKey="incentivesReport.help.info1"
      />
    </ScrollView>
  </ScreenFrame>
);
