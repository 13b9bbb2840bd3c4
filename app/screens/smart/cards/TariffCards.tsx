import { CTACard } from '#/components/Molecules/Card/CTACard';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useHasRewards } from '#/navigation/tabs/useTabBarConfig';

function useOpenPage(source: string) {
  const navigation = useAppStackNavigation();
  return () => navigation.push(AppStackRouteNames.Webview, { source });
}

export const AddTariffCard = ({ onPressTariff }: { onPressTariff: () => void }) => (
  <CTACard
    variant="outlined"
    title={translate('smartTab.addTariffCardTitle')}
    body={translate('smartTab.addTariffCardDescription')}
    ctaLabel={translate('smartTab.addTariffCardButtonTitle')}
    onPressCTA={onPressTariff}
  />
);

/** For users whose energy costs the same all day: smart charging has more to give than a price. */
export function FlatRateTariffCard() {
  const rewards = useHasRewards() ? translate('smartTab.smartChargingCardRewards') : '';
  return (
    <CTACard
      variant="outlined"
      title={translate('smartTab.smartChargingCardTitle')}
      body={translate('smartTab.smartChargingCardDescription') + rewards}
      ctaLabel={translate('smartTab.smartChargingCardButtonTitle')}
      ctaVariant="text"
      onPressCTA={useOpenPage(APP_CONFIG.LOSING_OUT_FLAT_RATE_URL)}
    />
  );
}

export const SwitchTariffCard = () => (
  <CTACard
    variant="outlined"
    title={translate('smartTab.switchTariffCardTitle')}
    body={translate('smartTab.switchTariffCardDescription')}
    ctaLabel={translate('smartTab.switchTariffCardButtonTitle')}
    onPressCTA={useOpenPage(APP_CONFIG.ENERGY_SUPPLIERS_URL)}
  />
);
