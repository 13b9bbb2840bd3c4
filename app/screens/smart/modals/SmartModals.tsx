import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { TeslaKeyPairModal } from '../../dashboard/modals/TeslaModals';
import { OffPeakLimitModal } from '../settings/OffPeakLimitModal';
import { onPriceThresholdUpdateSuccess } from '../updateSettings';
import type { SmartData } from '../useSmartData';
import { AboutSmartSettingsModal } from './AboutSmartSettingsModal';
import {
  OffPeakInfoModal,
  SmartChargeEnabledModal,
  StartSmartChargingModal,
  TurnOffSmartChargeModal,
} from './SmartChargeModals';

export type SmartModal =
  | 'START_SMART_CHARGING'
  | 'SMART_CHARGE_ENABLED'
  | 'TURN_OFF_SMART_CHARGE'
  | 'TESLA_KEY_PAIR'
  | 'ABOUT_SMART_SETTINGS'
  | 'OFF_PEAK_LIMIT'
  | 'OFF_PEAK_INFO';

type SmartModalsProps = {
  data: SmartData;
  /** The one that is open. */
  modal?: SmartModal;
  closeModal: () => void;
  onPressTurnOff: () => void;
};

/** The dialogs of the Smart tab, of which one is open at most. */
export function SmartModals({ data, modal, closeModal, onPressTurnOff }: SmartModalsProps) {
  const dispatch = useDispatch();
  const { priceThreshold, visibleSettings } = data;
  // What a late answer opens waits for the user to be here.
  const isOnScreen = useIsFocused();
  const modalProps = (name: SmartModal) => ({
    visible: isOnScreen && modal === name,
    closeModal,
  });
  return (
    <>
      <TurnOffSmartChargeModal
        {...modalProps('TURN_OFF_SMART_CHARGE')}
        onPressTurnOff={() => {
          onPressTurnOff();
          closeModal();
        }}
      />
      <AboutSmartSettingsModal {...modalProps('ABOUT_SMART_SETTINGS')} settings={visibleSettings} />
      <SmartChargeEnabledModal {...modalProps('SMART_CHARGE_ENABLED')} />
      <StartSmartChargingModal {...modalProps('START_SMART_CHARGING')} />
      {priceThreshold !== null && (
        <OffPeakLimitModal
          {...modalProps('OFF_PEAK_LIMIT')}
          onSuccess={() => onPriceThresholdUpdateSuccess(dispatch)}
        />
      )}
      {visibleSettings.offPeakSwitch && <OffPeakInfoModal {...modalProps('OFF_PEAK_INFO')} />}
      <TeslaKeyPairModal {...modalProps('TESLA_KEY_PAIR')} />
    </>
  );
}
