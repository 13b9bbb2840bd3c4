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
  const [chosen, setChosen] = useState<TimeOfDay>();
  return (
    <>
      <BottomModalHeading>{translate('smartTab.timePickerModalTitle')}</BottomModalHeading>
      <TimePicker value={chosen ?? time} onChange={setChosen} />
      <Button
        variant="filled"
        action="primary"
        label={translate('smartTab.timePickerModalButtonTitle')}
        onPress={() => {
          closeModal();
          if (chosen) onSuccess(chosen);
        }}
        testID="button-set-time"
      />
    </>
  );
}

/** The phone's own dialog, which doesn't tell whether anybody has turned it. */
function PhonesDialog({ time, closeModal, onSuccess }: Omit<TimePickerModalProps, 'visible'>) {
  // Another time would turn it back.
  const [first] = useState(time);
  const choose = (chosen: TimeOfDay) => {
    closeModal();
    if (chosen.hours !== first.hours || chosen.minutes !== first.minutes) onSuccess(chosen);
  };
  return <TimePicker value={first} onChange={choose} onDismiss={closeModal} />;
}

/** Asks for a time of day in steps of half an hour. One that nobody touches changes nothing. */
export function TimePickerModal({ visible, ...props }: TimePickerModalProps) {
  const { time, closeModal, onSuccess } = props;
  const picked = useRef<TimeOfDay>(undefined);
  if (OPENS_DIALOG) return visible ? <PhonesDialog {...props} /> : null;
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
