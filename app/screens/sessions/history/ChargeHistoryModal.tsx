import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { Checkbox } from '#/components/Molecules/Checkbox/Checkbox';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { translate } from '#/i18n/translator';
import { isSteeringHiddenSelector } from '#/redux/userProfile/slice';
import { HOME_MODES, ICON_MAPPER } from '../modes';

const ROWS = [
  { mode: 'SMART', title: HOME_MODES.SMART },
  { mode: 'UNMANAGED_HOME', title: HOME_MODES.UNMANAGED_HOME },
  { mode: 'BOOST', title: HOME_MODES.BOOST },
  { mode: 'UNMANAGED_OTG', title: 'chargeHistory.modal.awayFromHome' },
] as const;

type FilterProps = {
  /** The filter in force. */
  modes: string[];
  onPressConfirm: (modes: string[]) => void;
};

function Filter({ modes, onPressConfirm }: FilterProps) {
  const [ticked, setTicked] = useState(modes);
  const isSmartHidden = useSelector(isSteeringHiddenSelector);
  const toggle = (mode: string) =>
    setTicked(ticked.includes(mode) ? ticked.filter((one) => one !== mode) : [...ticked, mode]);
  return (
    <>
      {ROWS.filter(({ mode }) => mode !== 'SMART' || !isSmartHidden).map(({ mode, title }) => (
        <ListItem
          key={mode}
          title={translate(title)}
          subtitle={
            mode === 'UNMANAGED_HOME' && !isSmartHidden
              ? translate('chargeHistory.modal.standardDescription')
              : undefined
          }
          leadingComponent={<ContainedIcon {...ICON_MAPPER[mode]} />}
          trailingComponent={
            <Checkbox
              checked={ticked.includes(mode)}
              accessibilityLabel={translate(title)}
              onPress={() => toggle(mode)}
              testID={`checkbox-${mode}`}
            />
          }
          onPress={() => toggle(mode)}
          repeatsControl
        />
      ))}
      <Button
        variant="filled"
        action="primary"
        label={translate('chargeHistory.modal.button')}
        onPress={() => onPressConfirm(ticked)}
      />
    </>
  );
}

type ChargeHistoryModalProps = FilterProps & { visible: boolean; closeModal: () => void };

/** Picks the kinds of session that the history shows. Its ticks live while the sheet is open. */
export const ChargeHistoryModal = ({ visible, closeModal, ...filter }: ChargeHistoryModalProps) => (
  <BottomModal
    visible={visible}
    closeModal={closeModal}
    withCloseIcon
    title={translate('chargeHistory.titleFilterBySessionType')}
    testID="chargeHistory-modal"
  >
    <Filter {...filter} />
  </BottomModal>
);
