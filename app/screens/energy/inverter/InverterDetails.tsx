import { useSelector } from 'react-redux';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToday } from '#/utils/hooks/useToday';
import { refetchFailures } from '#/utils/queryClient';
import { formatLastUpdated } from '../formatLastUpdated';
import { formatProduction, useSolar } from '../queries';
import { formatCapacity } from '../solar/capacity';

/** The inverter and what it has last reported. */
export function InverterDetails() {
  const { solarSettings, inverterDetails, isLoading, error } = useSolar();
  useToday();
  const { model, latest_status_log: report } = inverterDetails ?? {};
  const lastContact = formatLastUpdated(report?.sampled_at, useSelector(getUserTimezoneName));
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('solarInverter.details.title')} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 8 }}>
        {inverterDetails ? (
          <CardList>
            {lastContact && (
              <ListFact
                title={translate('solarInverter.details.lastContacted')}
                value={lastContact}
              />
            )}
            <ListFact
              title={translate('solarInverter.details.manufacturer')}
              value={model?.make?.name}
            />
            <ListFact title={translate('solarInverter.details.model')} value={model?.name} />
            <ListFact
              title={translate('solarInverter.details.arraySize')}
              value={formatCapacity(solarSettings?.capacity)}
            />
            <ListFact
              title={translate('solarInverter.details.solarProduction')}
              value={formatProduction(report?.solar_power_watts)}
            />
          </CardList>
        ) : (
          !isLoading && <LoadFailure error={error} onRetry={refetchFailures} />
        )}
      </ScrollView>
      <LoadingOverlay visible={isLoading} testID="loading-overlay" />
    </ScreenFrame>
  );
}
