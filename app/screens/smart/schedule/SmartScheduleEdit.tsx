import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { DaySelector } from '#/components/legacy/DaySelector/DaySelector';
import { SNACKBAR_CONFIG, SNACKBAR_CONFIG_GETTERS } from '#/components/legacy/Snackbar/messages';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { getDayString } from '#/i18n/formats';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isSaving } from '#/redux/saving';
import { selectors } from '#/redux/selectors';
import { updateSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import type { ScheduleDay, ScheduleGroup } from '#/redux/smartSchedule/types';
import { ChangeScheduleModal, RemoveScheduleModal } from './ScheduleModals';
import { formatStoredTime, ScheduleScreen, useLeaveSchedule } from './ScheduleScreen';
import {
  addsSomething,
  changesNothing,
  type GroupEdit,
  getNewGroups,
  isStillPlanned,
  isStored,
  isUnchanged,
} from './scheduleGroups';
import { TimePickerModal } from './TimePickerModal';

const without = (days: ScheduleDay[], day: ScheduleDay) => days.filter((other) => other !== day);

/** Holds what the user makes of the group until it is saved. */
function useGroupEdit(group?: ScheduleGroup) {
  const defaultTime = useSelector(selectors.getDefaultReadyByTime);
  const start = group?.ready_by_time ?? defaultTime;
  const [edit, setEdit] = useState<GroupEdit>(() => ({
    days: group?.days ?? [],
    removedDays: [],
    time: formatTimeFromState(readTime(start), null),
    keepBatteryWarm: group?.keep_battery_warm ?? false,
  }));
  const change = (changes: Partial<GroupEdit>) => setEdit((known) => ({ ...known, ...changes }));
  return { edit, change, defaultTime };
}

type DaysProps = {
  group?: ScheduleGroup;
  edit: GroupEdit;
  change: (changes: Partial<GroupEdit>) => void;
  defaultTime?: string;
};

/** A day of the group leaves it only after a question: it falls back to the default time. */
function Days({ group, edit, change, defaultTime }: DaysProps) {
  const [leaving, setLeaving] = useState<ScheduleDay>();
  const choose = (days: ScheduleDay[]) => {
    const removed = edit.days.find((day) => !days.includes(day));
    if (removed && group?.days.includes(removed)) {
      setLeaving(removed);
    } else {
      const removedDays = edit.removedDays.filter((day) => !days.includes(day));
      change({ days, removedDays });
    }
  };
  const remove = () => {
    if (leaving) {
      change({
        days: without(edit.days, leaving),
        removedDays: [...edit.removedDays, leaving],
      });
    }
    setLeaving(undefined);
  };
  return (
    <>
      <DaySelector selectedDays={edit.days} onChange={choose} />
      <RemoveScheduleModal
        visible={leaving !== undefined}
        day={leaving ? getDayString(leaving).longName : ''}
        time={formatStoredTime(defaultTime)}
        closeModal={() => setLeaving(undefined)}
        onPressConfirm={remove}
      />
    </>
  );
}

type SettingsProps = Pick<DaysProps, 'edit' | 'change'>;

function GroupSettings({ edit, change }: SettingsProps) {
  const isCarIntegrated = useSelector(selectors.isCarIntegrated);
  const [isPicking, setIsPicking] = useState(false);
  const pick = () => setIsPicking(true);
  const warmTitle = translate('smartScheduleEdit.preconditionBatteryTitle');
  const toggle = () => change({ keepBatteryWarm: !edit.keepBatteryWarm });
  return (
    <>
      <CardList showDivider mb="0">
        <ListItem
          title={translate('smartScheduleEdit.rbtTitle')}
          onPress={pick}
          trailingComponent={<ListItemButton label={formatStoredTime(edit.time)} />}
          testID="row-ready-by-time"
        />
        {isCarIntegrated && (
          <ListItem
            title={warmTitle}
            subtitle={translate('smartScheduleEdit.hint')}
            onPress={toggle}
            repeatsControl
            trailingComponent={
              <Toggle
                accessibilityLabel={warmTitle}
                selected={edit.keepBatteryWarm}
                onToggle={toggle}
              />
            }
          />
        )}
      </CardList>
      <TimePickerModal
        visible={isPicking}
        time={readTime(edit.time)}
        closeModal={() => setIsPicking(false)}
        onSuccess={(chosen) => change({ time: formatTimeFromState(chosen, null) })}
      />
    </>
  );
}

type Save = Pick<DaysProps, 'group' | 'edit' | 'defaultTime'> & { groups: ScheduleGroup[] };

/** Sends what the user has made of the group, then leaves the screen. */
function useSave({ group, edit, defaultTime, groups }: Save) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const isBusy = useSelector(isSaving(updateSmartScheduleRequest));
  const [sent, setSent] = useState<{ edit: GroupEdit; scheduleGroups: ScheduleGroup[] }>();
  const message =
    group && changesNothing(group, edit, defaultTime)
      ? SNACKBAR_CONFIG_GETTERS.getInfoScheduleNoChanges({
          defaultRbt: formatStoredTime(defaultTime),
        })
      : SNACKBAR_CONFIG.SUCCESS_SCHEDULE_SAVED;
  const onSuccess = () => {
    // The user may have left meanwhile.
    if (navigation.isFocused()) navigation.goBack();
    SnackbarProvider.show(message);
  };
  const onError = (failure: unknown) => SnackbarProvider.showFailure(failure);
  const save = () => {
    const scheduleGroups = getNewGroups(edit, defaultTime);
    setSent({ edit, scheduleGroups });
    dispatch(updateSmartScheduleRequest({ scheduleGroups, options: { onSuccess, onError } }));
  };

  // When the answer is lost, the plan that loads next tells whether it was saved. It says nothing of
  // what the user has changed since.
  const isDone = sent?.edit === edit && !isBusy && isStored(groups, sent.scheduleGroups);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for what was sent
  useEffect(() => {
    if (isDone && navigation.isFocused()) onSuccess();
  }, [isDone]);
  return { save, isSaving: isBusy };
}

/** A group that has changed elsewhere isn't edited further: saved, it would undo that. */
function useLeaveChangedGroup(groups: ScheduleGroup[], group?: ScheduleGroup) {
  const navigation = useAppStackNavigation();
  const isSavingGroup = useSelector(isSaving(updateSmartScheduleRequest));
  const isChanged =
    Boolean(group && groups.length > 0 && !isStillPlanned(groups, group)) && !isSavingGroup;
  useEffect(() => {
    if (!isChanged || !navigation.isFocused()) return;
    navigation.goBack();
    SnackbarProvider.show(SNACKBAR_CONFIG.INFO_SCHEDULE_CHANGED);
  }, [isChanged, navigation]);
}

/** Edits the days that share a ready-by time, or gives some days a new one. */
export function SmartScheduleEdit() {
  const { scheduleGroup: group } = useAppRoute<'SmartScheduleEdit'>().params;
  const groups = useSelector(selectors.getScheduleGroups);
  const { edit, change, defaultTime } = useGroupEdit(group);
  const { save, isSaving } = useSave({ group, edit, defaultTime, groups });
  useLeaveChangedGroup(groups, group);
  const [isAsking, setIsAsking] = useState(false);
  const leave = useLeaveSchedule();
  const done = () => (group && isUnchanged(group, edit) ? leave() : setIsAsking(true));
  const heading = group
    ? group.days.length > 1
      ? 'smartScheduleEdit.activeDaysTitle'
      : 'smartScheduleEdit.activeDayTitle'
    : 'smartScheduleEdit.addActiveDaysTitle';
  return (
    <ScheduleScreen
      button={{
        label: translate(
          group ? 'smartScheduleEdit.doneButtonTitle' : 'smartScheduleEdit.addButtonTitle',
        ),
        inactive: !group && !addsSomething(groups, edit),
        loading: isSaving,
        onPress: done,
      }}
    >
      <Box px="16" gap="8">
        <Text variant="title.md" accessibilityRole="header">
          {translate(heading)}
        </Text>
        <Text variant="body.regular">
          {translate(
            group
              ? 'smartScheduleEdit.activeDaysDescription'
              : 'smartScheduleEdit.addActiveDaysDescription',
          )}
        </Text>
      </Box>
      <Days group={group} edit={edit} change={change} defaultTime={defaultTime} />
      <GroupSettings edit={edit} change={change} />
      <ChangeScheduleModal
        visible={isAsking}
        closeModal={() => setIsAsking(false)}
        onPressConfirm={() => {
          setIsAsking(false);
          save();
        }}
      />
    </ScheduleScreen>
  );
}
