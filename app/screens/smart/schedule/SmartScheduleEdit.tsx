/*
 * Edits one group of days, or builds a new one, on top of a plan that may change while the screen
 * is open. The fields that the user has touched are laid over the current plan; the day selector
 * and the settings both write to them through one change function. Unless nothing differs, the
 * main button asks for confirmation, and only then is the edit turned into groups and sent. The
 * screen closes when success is answered, or when the plan in the store turns out to hold what was
 * sent.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { DaySelector } from '#/components/legacy/DaySelector/DaySelector';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { SNACKBAR_CONFIG, SNACKBAR_CONFIG_GETTERS } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { useLeaveGone } from '#/components/Molecules/Snackbar/useLeaveGone';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { getDayString } from '#/i18n/formats';
import { formatTimeFromState, readTime } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isSaving } from '#/redux/saving';
import { selectors } from '#/redux/selectors';
import { getSmartScheduleRequest, updateSmartScheduleRequest } from '#/redux/smartSchedule/slice';
import type { ScheduleDay, ScheduleGroup } from '#/redux/smartSchedule/types';
import { useAskOnOpening } from '#/redux/useAskOnOpening';
import { ChangeScheduleModal, RemoveScheduleModal } from './ScheduleModals';
import { formatStoredTime, ScheduleScreen } from './ScheduleScreen';
import {
  addsSomething,
  changesNothing,
  findPlan,
  type GroupEdit,
  getNewGroups,
  isStored,
  isUnchanged,
} from './scheduleGroups';
import { TimePickerModal } from './TimePickerModal';

/**
 * Gives a new array, so the list held in state or in the store isn't altered.
 */
const without = (days: ScheduleDay[], day: ScheduleDay) => days.filter((other) => other !== day);

/**
 * What the user makes of the group until it is saved. All that they haven't touched is as the plan
 * has it now, which may have been changed elsewhere.
 */
function useGroupEdit(planned?: ScheduleGroup) {
  const defaultTime = useSelector(selectors.getDefaultReadyByTime);
  // Holds just the changed fields. A missing key means "untouched", and getNewGroups relies on
  // that to keep a time or battery setting that has changed in the plan meanwhile.
  const [touched, setTouched] = useState<Partial<GroupEdit>>({});
  // The touched fields are spread last, so they win. A planned time goes through the same
  // formatter as a picked one, which lets the two be compared as strings.
  const edit: GroupEdit = {
    days: planned?.days ?? [],
    removedDays: [],
    time: formatTimeFromState(readTime(planned?.ready_by_time ?? defaultTime), null),
    keepBatteryWarm: planned?.keep_battery_warm ?? false,
    ...touched,
  };
  // Merges into the latest state, so two changes before a render both survive. Each call makes a
  // new object, even for equal values, and useSave takes a new object as a sign of edits since the
  // last save.
  const change = (changes: Partial<GroupEdit>) => setTouched((known) => ({ ...known, ...changes }));
  return { edit, touched, change, defaultTime };
}

type DaysProps = {
  /**
   * Missing for a new group: its days can then be deselected without a question.
   */
  group?: ScheduleGroup;
  edit: GroupEdit;
  change: (changes: Partial<GroupEdit>) => void;
  defaultTime?: string;
};

/** A day of the group leaves it only after a question: it falls back to the default time. */
function Days({ group, edit, change, defaultTime }: DaysProps) {
  const [leaving, setLeaving] = useState<ScheduleDay>();
  // Gets the whole new selection, not the day that was tapped, so the missing day has to be found.
  // If MON and TUE become TUE alone, MON is the one that leaves; when it belongs to the group,
  // nothing is changed yet and the selector keeps showing it until the user confirms.
  const choose = (days: ScheduleDay[]) => {
    const removed = edit.days.find((day) => !days.includes(day));
    if (removed && group?.days.includes(removed)) {
      setLeaving(removed);
    } else {
      // A day that was taken out and is now selected again must lose its mark, or it would be sent
      // twice, once with the edited time and once with the default: with WED removed, selecting
      // WED empties the list.
      const removedDays = edit.removedDays.filter((day) => !days.includes(day));
      change({ days, removedDays });
    }
  };
  const remove = () => {
    if (leaving) {
      // Both lists change in one step, so the day is never in both or in neither of them.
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
  // Without an integrated car the battery row is left out. The setting then stays untouched, and
  // the group's own days are sent with the value the plan has for them.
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

type Save = Pick<DaysProps, 'group' | 'edit' | 'defaultTime'> & {
  touched: Partial<GroupEdit>;
  groups: ScheduleGroup[];
};

/** Sends what the user has made of the group, then leaves the screen. */
function useSave({ groups, ...edited }: Save) {
  // The same four values go to getNewGroups as one object, which is why they are gathered before
  // being taken apart here.
  const { group, edit, touched, defaultTime } = edited;
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const isBusy = useSelector(isSaving(updateSmartScheduleRequest));
  // The very object that was sent last, kept so that it can be compared by identity. It is defined
  // after the first save even if no field was touched, and isSent rests on that.
  const [sent, setSent] = useState<typeof touched>();
  // Taking a day out may leave it as it was: with a default of 07:00, WED removed from a 07:00
  // group that doesn't keep the battery warm still has 07:00. The user is then told so instead of
  // being told of a saved change.
  const message =
    group && changesNothing(group, edit, defaultTime)
      ? SNACKBAR_CONFIG_GETTERS.getInfoScheduleNoChanges({
          defaultRbt: formatStoredTime(defaultTime),
        })
      : SNACKBAR_CONFIG.SUCCESS_SCHEDULE_SAVED;
  const onSuccess = () => {
    // The user may have left meanwhile.
    if (navigation.isFocused()) navigation.goBack();
    // Outside the focus check, so a user who has already left the screen still hears of the
    // result.
    SnackbarProvider.show(message);
  };
  const onError = (failure: unknown) => SnackbarProvider.showFailure(failure);
  // Handed over as a function, so the groups can be built from whatever plan is given at the time
  // of the call. The check below calls it with the plan in the store.
  const getGroups = (planned: ScheduleGroup[]) => getNewGroups(edited, planned);
  const save = () => {
    setSent(touched);
    dispatch(updateSmartScheduleRequest({ getGroups, options: { onSuccess, onError } }));
  };

  // When the answer is lost, the plan that loads next tells whether it was saved. It says nothing of
  // what the user has changed since.
  const isDone = sent === touched && !isBusy && isStored(groups, getGroups(groups));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for what was sent
  useEffect(() => {
    // When the answer has already taken the user back, this screen is no longer focused, which
    // keeps the message from appearing a second time.
    if (isDone && navigation.isFocused()) onSuccess();
  }, [isDone]);
  return { save, isSaving: isBusy, isSent: sent !== undefined };
}

/** Edits the days that share a ready-by time, or gives some days a new one. */
export function SmartScheduleEdit() {
  const { scheduleGroup: opened } = useAppRoute<'SmartScheduleEdit'>().params;
  const navigation = useAppStackNavigation();
  const groups = useSelector(selectors.getScheduleGroups);
  // Undefined for a new group, but also when the opened days are now spread over several groups or
  // no plan is loaded.
  const planned = opened && findPlan(groups, opened);
  // Time and battery setting follow the current plan, but the days stay those that were opened. If
  // MON was opened and now shares a group with TUE, the screen still edits MON alone, with the
  // newer time.
  const group = opened && { ...opened, ...planned, days: opened.days };
  const { edit, touched, change, defaultTime } = useGroupEdit(group);
  const { save, isSaving, isSent } = useSave({ group, edit, touched, defaultTime, groups });
  // Days that no longer belong together can't be edited together.
  const isSeparated = opened !== undefined && groups.length > 0 && !planned;
  // Held back while saving, because a save can itself separate the opened days: taking out WED
  // moves it to another group.
  useLeaveGone(isSeparated && !isSaving, SNACKBAR_CONFIG.INFO_SCHEDULE_CHANGED);
  const [isAsking, setIsAsking] = useState(false);
  useAskOnOpening(getSmartScheduleRequest(), ({ smartSchedule }) => smartSchedule);
  // What was sent may have been saved without an answer: then the old plan is a change, too.
  const isSame = group !== undefined && !isSent && isUnchanged(group, edit);
  const done = () => (isSame ? navigation.goBack() : setIsAsking(true));
  const heading = group
    ? group.days.length > 1
      ? 'smartScheduleEdit.activeDaysTitle'
      : 'smartScheduleEdit.activeDayTitle'
    : 'smartScheduleEdit.addActiveDaysTitle';
  // A new group can't be added until it would give some day another time. For an existing group
  // the button stays active even when nothing differs, as it then simply goes back.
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
