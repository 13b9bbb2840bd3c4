import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { CTACard } from '#/components/Molecules/Card/CTACard';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { tariffCardDismissedSelector, updateAppDataRequest } from '#/redux/userProfile/slice';
import { useIsProfileKnown } from '#/redux/userProfile/useIsProfileKnown';
import { useUserQuery } from '#/screens/account/queries';
import { tariffStore } from '#/utils/stores/tariffStore';

/** Asks users without a tariff for theirs: only with it do sessions have a cost. */
export function TariffCard() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { isDemoMode } = useDemoMode();
  const isDismissed = useSelector(tariffCardDismissedSelector);
  const isKnown = useIsProfileKnown();
  const { data: user } = useUserQuery(!isDemoMode);
  if (isDemoMode || !isKnown || isDismissed || !user || user.tariff_data?.id) return null;
  return (
    <Box pt="16">
      <CTACard
        title={translate('chargeHistory.addTariffCardTitle')}
        body={translate('chargeHistory.addTariffCardDescription')}
        ctaLabel={translate('chargeHistory.addTariffCardButtonTitle')}
        onPressCTA={() => {
          tariffStore.getState().setTariffRequestOrigin(AppStackRouteNames.ChargeHistory);
          navigation.navigate(AppStackRouteNames.SelectSupplier);
        }}
        onDismiss={() =>
          dispatch(updateAppDataRequest({ mobileAppSettings: { tariffCardDismissed: true } }))
        }
      />
    </Box>
  );
}
