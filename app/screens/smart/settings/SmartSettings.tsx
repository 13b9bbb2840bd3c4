import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { convertMinorUnitsToCurrency } from '#/i18n/currency';
import { formatPricePerKWh } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  chargingSettingsOnlyChargeOffPeakSelector,
  isBeingSaved,
} from '#/redux/chargingSettings/slice';
import type { ChargingSettings } from '#/redux/chargingSettings/types';
import { selectors } from '#/redux/selectors';
import {
  hasPressedTrickleChargeToggleBeforeSelector,
  updateAppDataRequest,
  userProfileIsDualRateSelector,
} from '#/redux/userProfile/slice';
import {
  getChargeOffPeakToggledOnce,
  setChargeOffPeakToggledOnce,
} from '#/utils/devicePreferences';
import { isKeyOf } from '#/utils/safeObjectValue';
import { TurnOffTrickleChargeModal, TurnOnTrickleChargeModal } from '../modals/TrickleChargeModals';
import type { VisibleSettings } from '../visibility';
import { getPriceRange } from './priceLimit';

type SmartSettingsProps = {
  visible: VisibleSettings;
  isSolarOnly: boolean;
  onChange: (settings: Partial<ChargingSettings>, onSaved?: () => void) => void;
  onPressSolar: () => void;
  onOpen: (modal: 'OFF_PEAK_INFO' | 'OFF_PEAK_LIMIT') => void;
};

function OffPeakRow(props: SmartSettingsProps) {
  const isOn = useSelector(chargingSettingsOnlyChargeOffPeakSelector);
  const isUnsaved = useSelector(isBeingSaved('only_charge_off_peak'));
  const isDualRate = useSelector(userProfileIsDualRateSelector);
  const max = useSelector(selectors.getOffPeakMax);
  const toggle = async (next: boolean) => {
    if (props.isSolarOnly) {
      SnackbarProvider.show({
        ...SNACKBAR_CONFIG.ERROR_SOLAR_OFF_PEAK_CONFLICT,
        onPress: props.onPressSolar,
      });
      return;
    }
    const isNew = next && !(await getChargeOffPeakToggledOnce());
    const limit = next ? String(getPriceRange(0, max).highest) : null;
    const explain = () => {
      props.onOpen('OFF_PEAK_INFO');
      setChargeOffPeakToggledOnce();
    };
    props.onChange(
      { only_charge_off_peak: next, ...(!isDualRate && { price_threshold: limit }) },
      isNew ? explain : undefined,
    );
  };
  const title = translate('smartTab.titleChargeOffPeak');
  return (
    <ListItem
      title={title}
      trailingComponent={
        <Toggle
          accessibilityLabel={title}
          selected={isOn}
          loading={isUnsaved}
          disabled={props.isSolarOnly}
          onToggle={toggle}
          testID="switch-charge-off-peak"
        />
      }
    />
  );
}

function PriceLimitRow({ onOpen }: SmartSettingsProps) {
  const limit = useSelector(selectors.getPriceThreshold);
  const currency = useSelector(selectors.getTariffCurrency);
  const price = limit === null ? null : convertMinorUnitsToCurrency(limit, currency);
  const label = formatPricePerKWh(price, currency);
  const title = translate('smartTab.titlePriceLimit');
  return (
    <ListItem
      title={title}
      trailingComponent={
        <ListItemButton
          label={label}
          accessibilityLabel={`${title}, ${label}`}
          onPress={() => onOpen('OFF_PEAK_LIMIT')}
          testID="button-price-limit"
        />
      }
    />
  );
}

function TrickleRow({ onChange }: SmartSettingsProps) {
  const dispatch = useDispatch();
  const isOn = useSelector(selectors.isTrickleChargeEnabled);
  const isUnsaved = useSelector(isBeingSaved('trickle_charge_enabled'));
  const isKnown = useSelector(hasPressedTrickleChargeToggleBeforeSelector);
  const change = (trickle_charge_enabled: boolean) => onChange({ trickle_charge_enabled });
  const toggle = (next: boolean) => {
    if (!next) {
      BottomModalProvider.show({
        children: <TurnOffTrickleChargeModal onConfirm={() => change(false)} />,
      });
    } else if (isKnown) {
      change(true);
    } else {
      // The first time it is only explained.
      BottomModalProvider.show({ children: <TurnOnTrickleChargeModal /> });
    }
    if (isKnown) return;
    const mobileAppSettings = { hasPressedTrickleChargeToggleBefore: true };
    dispatch(updateAppDataRequest({ mobileAppSettings }));
  };
  const title = translate('smartTab.titleTrickleChargeSwitch');
  return (
    <ListItem
      title={title}
      trailingComponent={
        <Toggle
          accessibilityLabel={title}
          selected={isOn}
          loading={isUnsaved}
          onToggle={toggle}
          testID="switch-trickle-charging"
        />
      }
    />
  );
}

const LOCK_LABELS = {
  UNLOCKED: 'smartTab.titleChargerLockOff',
  SMART: 'smartTab.titleChargerLockOn',
  LOCKED: 'smartTab.titleChargerLockOn',
} as const;

function ChargerLockRow() {
  const navigation = useAppStackNavigation();
  const mode = useSelector(selectors.getChargerLockMode) ?? '';
  const title = translate('smartTab.titleChargerLockSwitch');
  // A newer charger may have a lock that we have no word for.
  const label = translate(isKeyOf(LOCK_LABELS, mode) ? LOCK_LABELS[mode] : 'Edit');
  return (
    <ListItem
      title={title}
      trailingComponent={
        <ListItemButton
          label={label}
          accessibilityLabel={`${title}, ${label}`}
          onPress={() => navigation.push(AppStackRouteNames.ChargerLock)}
          testID="button-charger-lock"
        />
      }
    />
  );
}

/** What the user can tune while the car charges smart. */
export const SmartSettings = (props: SmartSettingsProps) => (
  <Box testID="smart-settings">
    <ListHeader title={translate('smartTab.headerSmartSettings')} />
    <CardList showDivider mb="0">
      {props.visible.offPeakSwitch && <OffPeakRow {...props} />}
      {props.visible.priceLimit && <PriceLimitRow {...props} />}
      {props.visible.trickleSwitch && <TrickleRow {...props} />}
      {props.visible.chargerLock && <ChargerLockRow />}
    </CardList>
  </Box>
);
