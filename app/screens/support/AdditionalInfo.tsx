/*
 * Builds the help screen that explains the figures of the statistics, as a column of titled blocks
 * whose texts come from translation keys. The blocks on usage and cost are shown to everybody,
 * while the others depend on the user's legal country, the app variant, a selector for smart
 * charging or a configuration flag. Nothing is stored here: the conditions are read anew at each
 * render.
 */
import { useSelector } from 'react-redux';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { getLegalCountry, getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { openLink } from '#/utils/openLink';
import { AdditionalInfoSection, InfoTitle } from './AdditionalInfoSection';

/**
 * The address may be left out: the link's text is then still shown, but a press does nothing. An
 * empty string has the same effect.
 */
type LinkProps = { label: TranslationKey; address?: string };

/**
 * Rendered as a Text, so that it can be nested in another Text and flow on in the same line as the
 * sentence before it.
 */
const Link = ({ label, address }: LinkProps) => (
  <Text
    variant="link.semibold"
    accessibilityRole="link"
    onPress={() => address && openLink(address)}
  >
    {translate(label)}
  </Text>
);

/** Britons' costs may differ from those of their tariff while the state limits the price. */
function EPGDisclaimer() {
  // The hook has to run before the early return below, since React needs the same hooks in the
  // same order at each render.
  const isBritish = useSelector(getLegalCountry) === 'GB';
  // Both conditions must hold: a core app with the country 'GB' shows the block, while 'FR' or a
  // country not yet known gives null.
  if (!getIsCoreApp() || !isBritish) return null;
  return (
    <Stack gap="8" testID="EPGDisclaimer-accordion">
      <InfoTitle titleKey="additionalInfoScreen.heading5" />
      <Text variant="body.regular" color="secondary.12">
        {`${translate('EPGDisclaimer.description')} `}
        <Link
          label="EPGDisclaimer.linkDescription"
          address={APP_CONFIG.ENERGY_PRICE_GUARANTEE_HELP_URL}
        />
      </Text>
      <Link label="EPGDisclaimer.linkButton" address={APP_CONFIG.UK_GOVERNMENT_URL} />
      <Text variant="footnote.body">{translate('EPGDisclaimer.textBottom')}</Text>
    </Stack>
  );
}

/**
 * Brings no frame, navigation bar or scrolling of its own; whoever renders it has to supply them,
 * as AdditionalInfo does below.
 */
export function AdditionalInfoSections() {
  // An undefined value counts as not hidden, so the block with heading3 shows unless the selector
  // gives something truthy.
  const isSmartChargingHidden = useSelector(getSmartChargingHiddenSelector);
  return (
    <Stack gap="24">
      <AdditionalInfoSection
        titleKey="additionalInfoScreen.heading1"
        bodyKey="additionalInfoScreen.info1"
      />
      <AdditionalInfoSection
        titleKey="additionalInfoScreen.heading2"
        bodyKey="additionalInfoScreen.info2"
      />
      <EPGDisclaimer />
      {!isSmartChargingHidden && (
        <AdditionalInfoSection
          titleKey="additionalInfoScreen.heading3"
          bodyKey="additionalInfoScreen.info3"
        />
      )}
      {!APP_CONFIG.HIDE_GREEN && (
        <AdditionalInfoSection
          titleKey="additionalInfoScreen.heading4"
          bodyKey="additionalInfoScreen.info4"
        />
      )}
    </Stack>
  );
}

/** What the figures of the statistics mean. */
export const AdditionalInfo = () => (
  <ScreenFrame>
    <NavBar hasBackButton title={translate('Help')} />
    <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 }}>
      <AdditionalInfoSections />
    </ScrollView>
  </ScreenFrame>
);
