import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { LostConnectionAnimation } from '#/components/legacy/Animations/animations';
import {
  BottomModal,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { selectors } from '#/redux/selectors';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { getLastContact } from './lastContact';

type OfflineProps = { visible: boolean; closeModal: () => void };

/** What can be done about a charger that isn't heard of any more. */
export function ChargerOfflineModal({ visible, closeModal }: OfflineProps) {
  const navigation = useAppStackNavigation();
  const time = getLastContact(
    useSelector(selectors.getChargerLastContacted),
    useSelector(getUserTimezoneName),
  );
  const source = useSelector(selectors.getChargerOfflineHelpUrl);
  const openHelp = () => {
    closeModal();
    navigation.push(AppStackRouteNames.Webview, { source });
  };
  return (
    <BottomModal withCloseIcon visible={visible} closeModal={closeModal}>
      <BottomModalContent>
        <Box alignItems="center">
          <LostConnectionAnimation style={{ height: 120 }} />
        </Box>
        {time && (
          <BottomModalText>
            {translate('chargerOfflineModal.lastContacted', { time })}
          </BottomModalText>
        )}
        <BottomModalHeading>{translate('chargerOfflineModal.title')}</BottomModalHeading>
        <BottomModalText>{translate('chargerOfflineModal.text')}</BottomModalText>
      </BottomModalContent>
      <Button
        variant="filled"
        action="primary"
        label={translate('chargerOfflineModal.buttonTitle')}
        onPress={openHelp}
        testID="button-charger-offline-help"
      />
    </BottomModal>
  );
}
