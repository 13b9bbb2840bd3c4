import { useRef, useState } from 'react';
import { Button } from '#/components/Atoms/Button/Button';
import { BottomModal, BottomModalHeading } from '#/components/legacy/BottomModal/BottomModal';
import type { TimeOfDay } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { OPENS_DIALOG, TimePicker } from '#/platform/TimePicker';

type TimePickerModalProps = {
  visible: boolean;
  /** Where the picker opens. */
  time: TimeOfDay;
  closeModal: () => void;
  onSuccess: (time: TimeOfDay) => void;
};

function Sheet({ time, closeModal, onSuccess }: Omit<TimePickerModalProps, 'visible'>) {
  const [chosen, setChosen] = useState(time);
  return (
    <>
      <BottomModalHeading>{translate('smartTab.timePickerModalTitle')}</BottomModalHeading>
      <TimePicker value={chosen} onChange={setChosen} />
      <Button
        variant="filled"
        action="primary"
        label={translate('smartTab.timePickerModalButtonTitle')}
        onPress={() => {
          closeModal();
          onSuccess(chosen);
        }}
        testID="button-set-time"
      />
    </>
  );
}

/** Asks for a time of day in steps of half an hour. */
export function TimePickerModal({ visible, ...props }: TimePickerModalProps) {
  const { time, closeModal, onSuccess } = props;
  const picked = useRef<TimeOfDay>(undefined);
  if (OPENS_DIALOG) {
    if (!visible) return null;
    const choose = (chosen: TimeOfDay) => {
      closeModal();
      onSuccess(chosen);
    };
    return <TimePicker value={time} onChange={choose} onDismiss={closeModal} />;
  }
  // The caller may ask on in a sheet of its own, so it hears of the time when this one has gone.
  const handOver = () => {
    if (picked.current) onSuccess(picked.current);
    picked.current = undefined;
  };
  const pick = (chosen: TimeOfDay) => {
    picked.current = chosen;
  };
  return (
    <BottomModal visible={visible} closeModal={closeModal} onDismiss={handOver} withCloseIcon>
      <Sheet time={time} closeModal={closeModal} onSuccess={pick} />
    </BottomModal>
  );
}
