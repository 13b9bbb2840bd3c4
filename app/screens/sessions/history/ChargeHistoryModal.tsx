import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { BottomModal } from '#/components/legacy/BottomModal/BottomModal';
import { Checkbox } from '#/components/Molecules/Checkbox/Checkbox';
import {
  ContainedIcon,
  type ContainedIconProps,
} from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { type TranslationKey, translate } from '#/i18n/translator';
import { getSmartChargingHiddenSelector } from '#/redux/userProfile/slice';
import { MODE_ICONS } from './ChargeHistoryItem';

type Row = { mode: string; icon: ContainedIconProps; title: TranslationKey };

const ROWS: Row[] = [
  { mode: 'SMART', icon: MODE_ICONS.SMART, title: 'chargeHistory.modal.smart' },
  {
    mode: 'UNMANAGED_HOME',
    icon: MODE_ICONS.UNMANAGED_HOME,
    title: 'chargeHistory.modal.standard',
  },
  { mode: 'BOOST', icon: MODE_ICONS.BOOST, title: 'chargeHistory.modal.boost' },
  {
    mode: 'UNMANAGED_OTG',
    icon: { name: 'EarthAmericas', set: 'solid', variant: 'purple' },
    title: 'chargeHistory.modal.awayFromHome',
  },
];

type ChargeHistoryModalProps = {
  visible: boolean;
  closeModal: () => void;
  onPressConfirm: (modes: string[]) => void;
};

/** Picks the kinds of session that the history shows. */
export function ChargeHistoryModal({
  visible,
  closeModal,
  onPressConfirm,
}: ChargeHistoryModalProps) {
  const [ticked, setTicked] = useState<string[]>([]);
  const isSmartHidden = useSelector(getSmartChargingHiddenSelector);
  const toggle = (mode: string) =>
    setTicked(ticked.includes(mode) ? ticked.filter((one) => one !== mode) : [...ticked, mode]);
  const close = () => {
    setTicked([]);
    closeModal();
  };
  return (
    <BottomModal
      visible={visible}
      closeModal={close}
      withCloseIcon
      title={translate('chargeHistory.titleFilterBySessionType')}
      testID="chargeHistory-modal"
    >
      {ROWS.filter(({ mode }) => mode !== 'SMART' || !isSmartHidden).map(
        ({ mode, icon, title }) => (
          <ListItem
            key={mode}
            title={translate(title)}
            subtitle={
              mode === 'UNMANAGED_HOME' && !isSmartHidden
                ? translate('chargeHistory.modal.standardDescription')
                : undefined
            }
            leadingComponent={<ContainedIcon {...icon} />}
            trailingComponent={
              <Checkbox
                checked={ticked.includes(mode)}
                onPress={() => toggle(mode)}
                testID={`checkbox-${mode}`}
              />
            }
            onPress={() => toggle(mode)}
          />
        ),
      )}
      <Button
        variant="filled"
        action="primary"
        label={translate('chargeHistory.modal.button')}
        onPress={() => onPressConfirm(ticked)}
      />
    </BottomModal>
  );
}
