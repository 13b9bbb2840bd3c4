import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { BottomModalQuestion } from '#/components/legacy/BottomModal/BottomModalQuestion';
import { HelpTopics } from '#/components/Molecules/Accordian/HelpTopics';
import { FullScreenModal } from '#/components/Organisms/FullScreenModal/FullScreenModal';
import { translate } from '#/i18n/translator';

type ModalProps = { visible: boolean; closeModal: () => void };
type ConfirmProps = ModalProps & { onPressConfirm: () => void };

type QuestionProps = ConfirmProps & { title: string; text: string; confirm: string };

const Question = ({ title, text, confirm, onPressConfirm, visible, closeModal }: QuestionProps) => (
  <BottomModal visible={visible} closeModal={closeModal}>
    <BottomModalQuestion
      title={title}
      text={text}
      answers={[
        { label: confirm, onPress: onPressConfirm },
        { label: translate('smartScheduleEdit.cancelButtonTitle'), onPress: closeModal },
      ]}
    />
  </BottomModal>
);

export const OverrideScheduleModal = ({ time, ...props }: ConfirmProps & { time: string }) => (
  <Question
    title={translate('smartScheduleEdit.overrideModalTitle')}
    text={translate('smartScheduleEdit.overrideModalDescription', { time })}
    confirm={translate('smartScheduleEdit.okayButtonTitle')}
    {...props}
  />
);

export const ChangeScheduleModal = (props: ConfirmProps) => (
  <Question
    title={translate('smartScheduleEdit.changeModalTitle')}
    text={translate('smartScheduleEdit.changeModalDescription')}
    confirm={translate('smartScheduleEdit.changeButtonTitle')}
    {...props}
  />
);

type RemoveProps = ConfirmProps & { day: string; time: string };

export const RemoveScheduleModal = ({ day, time, ...props }: RemoveProps) => (
  <Question
    title={translate('smartScheduleEdit.removeModalTitle')}
    text={translate('smartScheduleEdit.removeModalDescription', { day, time })}
    confirm={translate('smartScheduleEdit.removeButtonTitle')}
    {...props}
  />
);

const TOPICS = ['EditingByTimes', 'AddNewByTimes', 'RemovingByTimes', 'OverridingByTimes'] as const;

type AboutProps = ModalProps & { defaultRbt: string; preconditionBatteryVisible: boolean };

export function AboutSmartScheduleModal({
  visible,
  closeModal,
  defaultRbt,
  preconditionBatteryVisible,
}: AboutProps) {
  const topics = preconditionBatteryVisible ? [...TOPICS, 'PreconditionBattery' as const] : TOPICS;
  return (
    <FullScreenModal
      visible={visible}
      closeModal={closeModal}
      title={translate('smartTab.titleSmartScheduleWork')}
    >
      <HelpTopics
        topics={topics.map((topic) => ({
          title: translate(`smartTab.title${topic}`),
          description: translate(`smartTab.description${topic}`, { defaultRbt }),
          reminder: translate(`smartTab.reminder${topic}`),
        }))}
      />
    </FullScreenModal>
  );
}
