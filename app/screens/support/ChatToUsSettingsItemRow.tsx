/*
 * Adds a settings row that opens the support chat in a sliding modal. The wish to open it comes
 * from useModal, and what useOpenDialog makes of that wish decides whether the modal is visible.
 * The chat's back button, a close request of the system and a dismissal all run closeModal, so the
 * state follows whichever way it closes. The modal has its own SafeAreaProvider for the chat's
 * SafeAreaView.
 */
import { Modal } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { translate } from '#/i18n/translator';
import { useModal } from '#/utils/hooks/useModal';
import { useOpenDialog } from '#/utils/openDialogs';
import { SettingsItemRow } from '../settings/rows/SettingsItemRow';
import { ChatToUs } from './ChatToUs';

export function ChatToUsSettingsItemRow() {
  const { visible, openModal, closeModal } = useModal();
  const isShown = useOpenDialog(visible, closeModal);
  const title = translate('accountScreen.chatToUs');
  return (
    <>
      <SettingsItemRow iconName="Chatbot" title={title} onPress={openModal} />
      <Modal
        visible={isShown}
        animationType="slide"
        aria-label={title}
        onRequestClose={closeModal}
        onDismiss={closeModal}
        testID="chatToUsModal"
      >
        <SafeAreaProvider>
          <ChatToUs onCloseModal={closeModal} />
        </SafeAreaProvider>
      </Modal>
    </>
  );
}
