/*
 * Describes the cost of a tariff either as rows of prices or as a text, depending on its type.
 * TariffDescription makes that choice and fits the inside of an accordion, while PriceDetailsCard
 * puts the same rows on a card. Both get their figures from getTariffPriceData.
 */
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { AccordianPrimaryText, AccordianSubText } from '#/components/Molecules/Accordian/Accordian';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem, ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { openLink } from '#/utils/openLink';
import { type TariffRecord, TariffType } from '../types';
import { getTariffPriceData } from './tariffPrices';

type TariffProps = { tariff: TariffRecord };

/** The prices of a kWh, one row for each band of the day. */
const PriceRows = ({ tariff }: TariffProps) =>
  getTariffPriceData(tariff).map(({ title, subtitle, value }) => (
    <ListItem
      key={title}
      title={title}
      subtitle={subtitle}
      trailingComponent={
        <Box direction="row" alignItems="flex-end">
          <ListItemTitle>{value}</ListItemTitle>
          <Text variant="caption.body" color="secondary.12">
            {`/${translate('unit.KWH')}`}
          </Text>
        </Box>
      }
    />
  ));

/**
 * Shows rows whatever the tariff's type, unlike TariffDescription, which has texts for two types.
 * The title of a row is its React key, so the titles within one tariff have to differ.
 */
export const PriceDetailsCard = ({ tariff }: TariffProps) => (
  <CardList>
    <PriceRows tariff={tariff} />
  </CardList>
);

const DynamicRate = () => (
  <>
    <AccordianPrimaryText>{translate('tariffDetails.dynamicRate')}</AccordianPrimaryText>
    <AccordianSubText>{translate('tariffDetails.dynamicRateDescription')}</AccordianSubText>
  </>
);

/**
 * Has no figures to show, so it offers a button that opens the configured page of questions and
 * answers.
 */
const IntelligentRate = () => (
  <>
    <AccordianPrimaryText>{translate('tariffDetails.intelligentRate')}</AccordianPrimaryText>
    <AccordianSubText>{translate('tariffDetails.intelligentRateDescription')}</AccordianSubText>
    <Box alignItems="center">
      <Button
        variant="text"
        action="primary"
        label={translate('tariffUpdate.seeFaqs')}
        onPress={() => openLink(APP_CONFIG.INTELLIGENT_TARIFF_FAQ_URL)}
        testID="button-see-faqs"
      />
    </Box>
  </>
);

/** What a tariff costs, or in words who decides it. It stands on a surface with a margin of 16. */
export function TariffDescription({ tariff }: TariffProps) {
  // A tariff with an undefined type is treated as externally managed and gets the text of
  // IntelligentRate. Types other than the two tested below fall through to the price rows, so a
  // new type without fixed prices needs a branch of its own here.
  const { type = TariffType.EXTERNALLY_MANAGED } = tariff;
  if (type === TariffType.DYNAMIC) return <DynamicRate />;
  if (type === TariffType.EXTERNALLY_MANAGED) return <IntelligentRate />;
  // Rows bring that margin along.
  return (
    <Box mx={-16}>
      <PriceRows tariff={tariff} />
    </Box>
  );
}
