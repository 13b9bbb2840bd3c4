import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { getIsCoreApp } from '#/config/appConfig';
import { getAnimation } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import {
  getSmartChargingHiddenSelector,
  modalsSeenOnceSelector,
  updateAppDataRequest,
} from '#/redux/userProfile/slice';
import { useIsProfileKnown } from '#/redux/userProfile/useIsProfileKnown';

const NAME = 'REWARDS_INFO_POPUP';

const getPicture = () =>
  getIsCoreApp()
    ? { hasAnimation: true, animation: getAnimation('rewards') }
    : ({ iconName: 'Gift', iconSize: 'sizing.64', iconColor: 'primary.9' } as const);

type RewardsInfoModalProps = {
  isInfoModalVisible: boolean;
  setInfoModalVisible: (isVisible: boolean) => void;
};

/** Tells how points are earned: by itself once for each user, and when they ask. */
export function RewardsInfoModal({
  isInfoModalVisible,
  setInfoModalVisible,
}: RewardsInfoModalProps) {
  const dispatch = useDispatch();
  const isHidden = useSelector(getSmartChargingHiddenSelector);
  const seen = useSelector(modalsSeenOnceSelector);
  const isKnown = useIsProfileKnown();
  const isOnScreen = useIsFocused();
  const isNew = isKnown && !seen.includes(NAME);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it is known what they have seen
  useEffect(() => {
    if (isKnown) setInfoModalVisible(isNew && !isHidden);
  }, [isKnown]);

  const close = () => {
    setInfoModalVisible(false);
    if (!isNew) return;
    const modalsSeenOnce = [...seen, NAME];
    dispatch(updateAppDataRequest({ mobileAppSettings: { modalsSeenOnce } }));
  };
  return (
    <Dialog visible={isInfoModalVisible && !isHidden && isOnScreen} onRequestClose={close}>
      <ModalOverlay
        {...getPicture()}
        iconBackgroundColor="transparent"
        title={translate('rewardsScreen.infoModalTitle')}
        text={translate('rewardsScreen.infoModalText')}
        buttonText={translate('rewardsScreen.infoModalButtonTitle')}
        onButtonPress={close}
        button1TestID="button-rewards-modalOverlay"
      />
    </Dialog>
  );
}
