/*
 * Shows a folding note with two ways out of the app. Its description is translated HTML, in which
 * a pressed link runs onPressLearnMore, while the separate link below it runs onPressExternalWeb.
 * Both take their address from APP_CONFIG.
 */
import { Text } from '#/components/Atoms/Text/Text';
import { Accordian } from '#/components/Molecules/Accordian/Accordian';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { openLink } from '#/utils/openLink';

export const onPressLearnMore = () => openLink(APP_CONFIG.ENERGY_PRICE_GUARANTEE_HELP_URL ?? '');
export const onPressExternalWeb = () => openLink(APP_CONFIG.UK_GOVERNMENT_URL ?? '');

/**
 * Keyed by the HTML tags of the translated description, so a tag used there without an entry here
 * gets no look from it. Declared outside the component, it stays the same object in each render.
 */
const LOOKS = { p: { variant: 'footnote.body' }, span: { variant: 'footnote.link' } } as const;

/** British users may pay less than their tariff says. */
export const AccordionDisclaimerHomeSession = () => (
  <Accordian
    variant="info"
    hasBottomBorder={false}
    title={translate('chargeSessionSummary.disclaimer.title')}
  >
    <HTMLView
      value={translate('chargeSessionSummary.disclaimer.description')}
      onLinkPress={onPressLearnMore}
      textPropOverrides={LOOKS}
      testID="disclaimer-description"
    />
    <Text
      variant="footnote.link"
      textAlign="center"
      accessibilityRole="link"
      onPress={onPressExternalWeb}
    >
      {translate('chargeSessionSummary.disclaimer.linkButton')}
    </Text>
    <Text variant="footnote.body" textAlign="center">
      {translate('chargeSessionSummary.disclaimer.textBottom')}
    </Text>
  </Accordian>
);
