import { Pressable } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { formatScheduleDays, formatTodayTomorrow } from '#/i18n/formats';
import { formatTimeFromState, readTime, type TimeOfDay } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { selectors } from '#/redux/selectors';
import { useReadyByTime } from '#/screens/dashboard/status/useReadyByTime';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { ScheduleFailure } from '../schedule/ScheduleFailure';

const TITLE = {
  color: 'text.cards.chargingSchedule.title.fill',
  ...fontTokens('text.cards.chargingSchedule.title.regular'),
} as const;

const DayAndTime = ({ day, time }: { day: string; time: TimeOfDay }) => (
  <Box>
    <Text {...TITLE}>{day}</Text>
    <Text variant="body.regular">{formatTimeFromState(time)}</Text>
  </Box>
);

/** When the car is ready next, and the plan of the week's first day. */
export function SmartScheduleCard() {
  const navigation = useAppStackNavigation();
  const { nextReadyByTimeAtChargerLocation: next } = useReadyByTime();
  const group = useSelector(selectors.getScheduleGroupWithMonday);
  const open = useDebouncedPress(() => navigation.push(AppStackRouteNames.SmartSchedule));
  const title = translate('smartTab.smartScheduleTitle');
  if (!next || !group) return <ScheduleFailure title={title} />;

  return (
    <Box>
      <ListHeader title={title} />
      <Pressable accessibilityRole="button" onPress={open} testID="smart-schedule-card">
        {({ pressed }) => (
          <Box
            direction="row"
            justifyContent="space-between"
            p="20"
            borderRadius="cards.default"
            background={`cards.chargingSchedule.${pressed ? 'pressed' : 'active'}.fill`}
            opacity={pressed ? 0.5 : 1}
          >
            <Box gap="20" shrink={1}>
              <DayAndTime
                day={formatTodayTomorrow(next)}
                time={{ hours: next.hours(), minutes: next.minutes() }}
              />
              <DayAndTime
                day={formatScheduleDays(group.days)}
                time={readTime(group.ready_by_time)}
              />
            </Box>
            <Box alignItems="flex-end" justifyContent="space-between">
              <Illustration
                name="Calendar"
                width={70}
                height={70}
                foreground="illustrations.cards.chargingSchedule.foreground.fill"
                background="illustrations.cards.chargingSchedule.background.fill"
              />
              <Box
                width={32}
                height={32}
                alignItems="center"
                justifyContent="center"
                borderRadius="base.round"
                background="icon.containedIcon.chargingSchedule.background.fill"
              >
                <Icon
                  set="regular"
                  name="ChevronRight"
                  size="xs"
                  fill="icon.containedIcon.chargingSchedule.icon.fill"
                />
              </Box>
            </Box>
          </Box>
        )}
      </Pressable>
    </Box>
  );
}
