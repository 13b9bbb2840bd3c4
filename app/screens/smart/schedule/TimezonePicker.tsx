/*
 * Lets the user change the time zone of the plan when its clock differs from the phone's. Android
 * and the other platforms get there by different routes: on Android a nearly invisible picker is
 * focused to open its own dialog, and a choice counts at once; elsewhere a bottom sheet keeps the
 * choice to itself until Save. Both routes end in the same confirm function, which dispatches the
 * id of the zone. Once the stored zone shows the same time as the phone, the row and its tip
 * disappear.
 */
import type { Picker } from '@react-native-picker/picker';
import { useRef, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { BottomModal, BottomModalHeading } from '#/components/legacy/BottomModal/BottomModal';
import { TipBubble } from '#/components/legacy/Molecules/TipBubble/TipBubble';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { OptionPicker } from '#/components/Molecules/OptionPicker/OptionPicker';
import { moment } from '#/i18n/dates';
import { translate } from '#/i18n/translator';
import { useDeviceTimeZone } from '#/platform/locales';
import { selectors } from '#/redux/selectors';
import { getTimezoneLabel } from '#/redux/timezonesById/slice';
import type { Timezone } from '#/redux/timezonesById/types';
import { getUserTimezoneName, updateUserTimezone } from '#/redux/userProfile/slice';

/** Whether clocks show the same time in both zones today. */
const isSameTime = (zone: string, other?: string | null) =>
  Boolean(other) && moment.tz(zone).utcOffset() === moment.tz(other ?? '').utcOffset();

type PickerProps = { zones: readonly Timezone[]; value?: number; onConfirm: (id: number) => void };

const toOption = (zone: Timezone) => ({ label: getTimezoneLabel(zone), value: zone.id });

function TimezoneSheet({ zones, value, onConfirm }: PickerProps) {
  // Takes the given value only when the sheet mounts; a later one doesn't replace what the user is
  // choosing. While it is undefined, Save does nothing.
  const [chosen, setChosen] = useState(value);
  const title = translate('chargingSettingsScreen.timezonePickerTitle');
  return (
    <>
      <BottomModalHeading>{title}</BottomModalHeading>
      <OptionPicker
        accessibilityLabel={title}
        options={zones.map(toOption)}
        value={chosen}
        onChange={setChosen}
        testID="timezone-picker"
      />
      <Button
        variant="filled"
        action="primary"
        label={translate('Save')}
        onPress={() => chosen !== undefined && onConfirm(chosen)}
      />
    </>
  );
}

/** Appears when the phone's clock and the clock of the plan differ. */
export function ChargingTimezone() {
  const dispatch = useDispatch();
  const zones = useSelector(selectors.getTimezones);
  const userTimezone = useSelector(getUserTimezoneName);
  const deviceTimezone = useDeviceTimeZone();
  const [isOpen, setIsOpen] = useState(false);
  // Attached only on Android, where the hidden picker is rendered; elsewhere it stays null.
  const dialog = useRef<Picker<number>>(null);
  // Stands after the hooks, which must run in every render. Zones are compared by their offset,
  // not by name, so Europe/Berlin and Europe/Paris count as the same. A user without a zone never
  // counts as the same, so the row appears and asks for one.
  if (!zones?.length || !deviceTimezone || isSameTime(deviceTimezone, userTimezone)) return null;

  const close = () => setIsOpen(false);
  // Focusing the picker opens its dialog, so the picker has to be mounted before the press. That
  // is why it is rendered all the time, one pixel high and transparent.
  const open = () => (Platform.OS === 'android' ? dialog.current?.focus() : setIsOpen(true));
  // Closing does nothing on Android, where the sheet's state is never set to open.
  const confirm = (timezoneId: number) => {
    dispatch(updateUserTimezone({ timezoneId }));
    close();
  };
  // The stored zone is known by name but is chosen by id. If there is none, or the list lacks it,
  // the picker starts at the first zone; the check above ensures that there is one. Pressing Save
  // in the sheet without moving it then stores that first zone.
  const value = (zones.find(({ name }) => name === userTimezone) ?? zones[0]).id;
  const title = translate('chargingSettingsScreen.timezone');
  return (
    <Box>
      <CardList mb="0">
        <ListItem
          title={title}
          onPress={open}
          trailingComponent={
            <ListItemButton label={userTimezone ?? translate('smartTab.timePickerButtonChange')} />
          }
          testID="row-timezone"
        />
      </CardList>
      <TipBubble
        iconName="CircleExclamation"
        trianglePosition="topLeft"
        title={translate('chargingSettingsScreen.timezoneBubbleTitle')}
        subtitle={
          userTimezone
            ? translate('chargingSettingsScreen.timezoneBubbleSubtitle', {
                deviceTimezone,
                userTimezone,
              })
            : translate('chargingSettingsScreen.timezoneBubbleSubTitleNoUserTimezone')
        }
      />
      {Platform.OS === 'android' ? (
        <OptionPicker
          ref={dialog}
          accessibilityLabel={title}
          options={zones.map(toOption)}
          value={value}
          onChange={confirm}
          style={{ height: 1, opacity: 0 }}
        />
      ) : (
        <BottomModal visible={isOpen} closeModal={close} withCloseIcon>
          <TimezoneSheet zones={zones} value={value} onConfirm={confirm} />
        </BottomModal>
      )}
    </Box>
  );
}
