/*
 * Shows the stored ready-by times as one row per group of days, with a one-off override for the
 * next charge below them. Groups, time zone and any unsaved override are read from the Redux
 * store, and the screen changes them by dispatching requests. A press on a row pushes the edit
 * screen with that row's group as a parameter; the main button pushes it without one, for a new
 * group. The override takes two steps, a picker and then a confirmation, and nothing is dispatched
 * before the second.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { formatReadyByTime, formatScheduleDays, formatTodayTomorrow } from '#/i18n/formats';
import {
  formatTimeFromState,
  getNextMoment,
  readTime,
  type TimeOfDay,
} from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { selectors } from '#/redux/selectors';
import {
  getSmartScheduleRequest,
  getUnsavedNextTime,
  updateNextRbtRequest,
} from '#/redux/smartSchedule/slice';
import type { ScheduleGroup } from '#/redux/smartSchedule/types';
import { timezonesByIdRequest } from '#/redux/timezonesById/slice';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useReadyByTime } from '#/screens/dashboard/status/useReadyByTime';
import { useShownAgain } from '#/utils/hooks/useLoadWhenShown';
import { useMount } from '#/utils/hooks/useMount';
import { ReadyByTimeButton } from './ReadyByTimeButton';
import { ScheduleFailure } from './ScheduleFailure';
import { OverrideScheduleModal } from './ScheduleModals';
import { formatStoredTime, ScheduleScreen } from './ScheduleScreen';
import { TimePickerModal } from './TimePickerModal';
import { ChargingTimezone } from './TimezonePicker';

/**
 * The group goes along as it was when the row was pressed; the edit screen looks its days up in
 * the store again. The first day alone names the row for tests, so a group of MON and TUE gets
 * "row-schedule-MON".
 */
function GroupRow({ group }: { group: ScheduleGroup }) {
  const navigation = useAppStackNavigation();
  const edit = () =>
    navigation.push(AppStackRouteNames.SmartScheduleEdit, { scheduleGroup: group });
  return (
    <ListItem
      title={formatScheduleDays(group.days)}
      onPress={edit}
      trailingComponent={<ListItemButton label={formatStoredTime(group.ready_by_time)} />}
      testID={`row-schedule-${group.days[0]}`}
    />
  );
}

/** Sets another time for the next charge only. */
function ScheduleOverride() {
  const dispatch = useDispatch();
  const { nextReadyByTimeAtChargerLocation: stored } = useReadyByTime();
  const zone = useSelector(getUserTimezoneName);
  // A time that is picked but not yet confirmed. Its presence is also what shows the confirmation,
  // so clearing it closes that modal.
  const [chosen, setChosen] = useState<TimeOfDay>();
  const [isPicking, setIsPicking] = useState(false);
  const unsaved = useSelector(getUnsavedNextTime);
  // Has to stay below the hooks: the stored time can be missing in one render and there in the
  // next, and React needs the same hooks to run in both.
  if (!stored) return null;

  // The server is told no day: it takes the next time that the clock shows this.
  const toMoment = (time: TimeOfDay) => getNextMoment(() => time, zone);
  // An unsaved override takes the place of the stored moment. It is a bare time of day, so its day
  // has to be found first: 06:30, unsaved at 22:00, stands for tomorrow's 06:30.
  const next = unsaved ? toMoment(readTime(unsaved)) : stored;
  const day = formatTodayTomorrow(next);
  const planned = { hours: next.hours(), minutes: next.minutes() };
  const forget = () => setChosen(undefined);
  // Runs from the modal, which is visible only while a time is chosen, so there is one to format.
  // The modal closes at once, without waiting for the request; the snackbar tells later how it
  // went.
  const confirm = () => {
    dispatch(
      updateNextRbtRequest({
        nextRbt: formatTimeFromState(chosen, null),
        options: {
          onSuccess: () => SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_RBT_OVERRIDE_SAVED),
          onError: SnackbarProvider.showFailure,
        },
      }),
    );
    forget();
  };
  return (
    <Box gap="8">
      <Box px="16">
        <Text variant="title.xs" accessibilityRole="header">
          {translate('smartSchedule.overrideTitle')}
        </Text>
        <Text variant="body.regular">
          {translate('smartSchedule.overrideDescription', { day })}
        </Text>
      </Box>
      <ReadyByTimeButton
        title={day}
        time={planned}
        onPress={() => setIsPicking(true)}
        testID="button-override"
      />
      <TimePickerModal
        visible={isPicking}
        time={planned}
        closeModal={() => setIsPicking(false)}
        onSuccess={setChosen}
      />
      <OverrideScheduleModal
        visible={chosen !== undefined}
        time={chosen ? formatReadyByTime(toMoment(chosen)) : ''}
        closeModal={forget}
        onPressConfirm={confirm}
      />
    </Box>
  );
}

/** The week's plan: when the car must be ready on each day. */
export function SmartSchedule() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const groups = useSelector(selectors.getScheduleGroups);
  const timezone = useSelector(getUserTimezoneName);
  // In another time zone the same times are other moments.
  useEffect(() => {
    // Without a time zone nothing is asked here. The effect runs again when the zone arrives or
    // changes.
    if (timezone) dispatch(getSmartScheduleRequest());
  }, [dispatch, timezone]);
  // The effect above doesn't cover a return from the edit screen: this screen stays mounted
  // beneath it and its zone is the same as before.
  useShownAgain(() => dispatch(getSmartScheduleRequest()));
  useMount(() => {
    // ChargingTimezone draws nothing while the list of zones is empty, so the list is asked for
    // here.
    dispatch(timezonesByIdRequest());
  });
  // Without groups the list and its header are left out and the button is inactive: a new group
  // takes its days from stored ones, so there would be none to move.
  return (
    <ScheduleScreen
      button={{
        label: translate('smartSchedule.buttonTitle'),
        inactive: groups.length === 0,
        onPress: () => navigation.push(AppStackRouteNames.SmartScheduleEdit),
      }}
    >
      <Box px="16" gap="8">
        <Text variant="title.md" accessibilityRole="header">
          {translate('smartSchedule.title')}
        </Text>
        <Text variant="body.regular">{translate('smartSchedule.description')}</Text>
      </Box>
      <ScheduleFailure title={translate('smartSchedule.rbtTitle')} />
      {groups.length > 0 && (
        <Box>
          <ListHeader title={translate('smartSchedule.rbtTitle')} />
          <CardList showDivider mb="0">
            {groups.map((group) => (
              <GroupRow key={group.days.join()} group={group} />
            ))}
          </CardList>
        </Box>
      )}
      <ScheduleOverride />
      <ChargingTimezone />
    </ScheduleScreen>
  );
}
