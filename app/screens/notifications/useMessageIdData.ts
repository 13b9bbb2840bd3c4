import { useSelector } from 'react-redux';
import { APP_CONFIG } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { carsSelector, getSettingsCarId } from '#/redux/carsById/slice';
import { selectors } from '#/redux/selectors';
import { openLink } from '#/utils/openLink';
import { safeObjectValue } from '#/utils/safeObjectValue';

type Action = { text: TranslationKey; open?: () => void };

const BUTTONS = 'notificationDetails.internalButtonLabel';

/** What the app can do about a message; nothing where it can't help. */
export function useMessageIdData(messageId?: string | null) {
  const { navigate } = useAppStackNavigation();
  const hasCharger = useSelector(selectors.hasCharger);
  const hasSeveralCars = (useSelector(carsSelector)?.length ?? 0) > 1;
  const vehicleId = useSelector(getSettingsCarId);
  const helpPage = APP_CONFIG.VEHICLE_OFFLINE_URL;

  const { CarSettings, CarSettingsList, ChargerDetails, ChargeLimit } = AppStackRouteNames;
  const { HowYouChargeAtHome, SolarSettings } = AppStackRouteNames;
  const openCars = () => navigate(hasSeveralCars ? CarSettingsList : CarSettings);
  const actions: Record<string, Action> = {
    EVSE_OFFLINE: {
      text: `${BUTTONS}.troubleshooting`,
      open: () =>
        hasCharger
          ? navigate(ChargerDetails, { fromScene: AppStackRouteNames.Dashboard })
          : navigate(HowYouChargeAtHome),
    },
    EXTERNAL_API_ACCOUNT_NOT_VALID: { text: `${BUTTONS}.reconnect`, open: openCars },
    NOT_ENOUGH_SOLAR: {
      text: `${BUTTONS}.updateSetting`,
      open: () => navigate(SolarSettings),
    },
    NOT_ENOUGH_TIME_MAX_CHARGE_PCT: {
      text: `${BUTTONS}.updateLimit`,
      open: vehicleId ? () => navigate(ChargeLimit, { vehicleId }) : undefined,
    },
    UNLINK_VEHICLE_FAILED: { text: `${BUTTONS}.tryAgain`, open: openCars },
    VEHICLE_OFFLINE: {
      text: `${BUTTONS}.troubleshooting`,
      open: helpPage ? () => openLink(helpPage) : undefined,
    },
  };
  const { text, open } = safeObjectValue(actions, messageId ?? '') ?? {};
  return text && open ? { label: translate(text), onInternalLinkPress: open } : {};
}
