import { useDispatch } from 'react-redux';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { pop, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { addConsent } from '#/redux/privacyConsent/slice';
import type { RewardOffer } from '#/redux/rewards/types';

const refuse = () => {
  pop();
  SnackbarProvider.show(SNACKBAR_CONFIG.ERROR_REWARDS_DATA_SHARING);
};

const NO_ADDRESS = { City: '', Line1: '', Line2: '', State: '' };

/** Opens an offer's details, after the consent that it may ask for. */
export function useOpenReward() {
  const dispatch = useDispatch();
  return ({ id, consent_type, consent_given }: RewardOffer) => {
    const openDetails = () => push(AppStackRouteNames.RewardDetail, { rewardId: id });
    if (!consent_type || consent_given) {
      openDetails();
      return;
    }
    push(AppStackRouteNames.PrivacyConsentModal, {
      consentType: consent_type,
      onAllowPress: (consent) =>
        dispatch(
          addConsent({
            consent: { ...consent, meter: { ...NO_ADDRESS, ...consent.meter } },
            onSuccess: () => {
              pop();
              openDetails();
            },
          }),
        ),
      onDenyPress: refuse,
      onClosePress: refuse,
      onHelpPress: () => push(AppStackRouteNames.Webview, { source: APP_CONFIG.PRIVACY_HELP_URL }),
    });
  };
}
