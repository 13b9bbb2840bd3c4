import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import type { DashboardModalKey } from './chooseModal';
import { NewFeatureModal } from './NewFeatureModal';
import { PushNotificationRequestModal } from './PushNotificationRequestModal';
import { SmartChargeEnabledByDefaultModal, TurnOnSmartChargeModal } from './SmartChargePrompts';
import { SmartChargeSummaryModal } from './SmartChargeSummaryModal';
import {
  TeslaKeyPairModal,
  TeslaKeyPairSmartChargingOffModal,
  TeslaKeyPairSmartChargingOnModal,
  TeslaReauthModal,
} from './TeslaModals';

type DashboardModalsProps = {
  visibleModal?: DashboardModalKey;
  closeModal: (key: DashboardModalKey) => void;
  smartChargesLastMonth: number;
  requestAppRating: () => void;
};

/** The modals of the dashboard, of which one is open at most. */
export function DashboardModals({
  visibleModal,
  closeModal,
  smartChargesLastMonth,
  requestAppRating,
}: DashboardModalsProps) {
  const modalProps = (key: DashboardModalKey) => ({
    visible: visibleModal === key,
    closeModal: () => closeModal(key),
  });
  const newFeatures = modalProps('NEW_FEATURES');
  const onByDefault = modalProps('SMART_CHARGE_ON_BY_DEFAULT');
  const summary = modalProps('SMART_CHARGE_SUMMARY');
  const turnOn = modalProps('TURN_ON_SMART_CHARGE');
  return (
    <>
      <PushNotificationRequestModal {...modalProps('PUSH_NOTIFICATION_REQUEST')} />
      <TeslaReauthModal {...modalProps('TESLA_REAUTH')} />
      <TeslaKeyPairSmartChargingOffModal {...modalProps('TESLA_KEY_PAIR_SC_OFF')} />
      <TeslaKeyPairModal {...modalProps('TESLA_KEY_PAIR')} />
      <TeslaKeyPairSmartChargingOnModal {...modalProps('TESLA_KEY_PAIR_SC_ON')} />
      <BottomModal {...summary}>
        <SmartChargeSummaryModal
          closeModal={summary.closeModal}
          sessionCount={smartChargesLastMonth}
          requestAppRating={requestAppRating}
        />
      </BottomModal>
      <BottomModal {...onByDefault}>
        <SmartChargeEnabledByDefaultModal closeModal={onByDefault.closeModal} />
      </BottomModal>
      <BottomModal {...turnOn}>
        <TurnOnSmartChargeModal closeModal={turnOn.closeModal} />
      </BottomModal>
      <BottomModal {...newFeatures} withCloseIcon>
        <NewFeatureModal closeModal={newFeatures.closeModal} />
      </BottomModal>
    </>
  );
}
