import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { CardSectionList } from '#/components/Molecules/CardList/CardList';
import {
  ContainedIcon,
  type ContainedIconProps,
} from '#/components/Molecules/ContainedIcon/ContainedIcon';
import {
  ListItem,
  ListItemChevron,
  ListItemSubtitle,
} from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { useToday } from '#/utils/hooks/useToday';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { type Day, formatTime, groupNotificationData } from './days';
import { MoreNotificationsPlaceholder, NotificationsPlaceholder } from './placeholders';
import { useGetNotifications } from './queries';
import type { NotificationRecord } from './types';

type IconStyle = Pick<ContainedIconProps, 'variant'> & { name: IconName<'solid'> };

const ICONS: Record<string, IconStyle> = {
  ERROR: { name: 'CircleExclamation', variant: 'red' },
  WARNING: { name: 'TriangleExclamation', variant: 'yellow' },
};
const GOOD: IconStyle = { name: 'Check', variant: 'green' };

function NotificationListItem({ notification }: { notification: NotificationRecord }) {
  const navigation = useAppStackNavigation();
  const zone = useSelector(getUserTimezoneName);
  const { id: notificationId, category, event_time } = notification;
  return (
    <ListItem
      title={notification.short_text_title || notification.detail_page_title}
      subtitle={notification.short_text_body}
      leadingComponent={
        <ContainedIcon set="solid" {...(safeObjectValue(ICONS, category) ?? GOOD)} />
      }
      trailingComponent={
        <Box alignItems="flex-end" gap="4">
          <ListItemSubtitle>{formatTime(event_time, zone)}</ListItemSubtitle>
          <ListItemChevron />
        </Box>
      }
      onPress={() =>
        navigation.navigate(AppStackRouteNames.NotificationDetails, { notificationId })
      }
      testID={`row-${notificationId}`}
    />
  );
}

const EmptyNotificationList = () => (
  <Box alignItems="center" gap="16" p="24" pt={64}>
    <Illustration name="Caution" width={113} height={90} testID="image-empty" />
    <Text variant="title.xs" textAlign="center">
      {translate('notifications.emptyNotification.title')}
    </Text>
  </Box>
);

const DayTitle = ({ title }: Day) => (
  <Box px="8" py="8">
    <Text variant="title.xs" accessibilityRole="header">
      {title}
    </Text>
  </Box>
);

/** What has happened to the user's cars, chargers and wishes, by day. */
export function Notifications() {
  const inbox = useGetNotifications();
  const { data, error, fetchNextPage, hasNextPage, isFetching, isFetchNextPageError } = inbox;
  const zone = useSelector(getUserTimezoneName);
  const today = useToday();
  // biome-ignore lint/correctness/useExhaustiveDependencies: "Yesterday" is so for one day
  const days = useMemo(
    () => groupNotificationData(data?.pages.flatMap((page) => page.notifications) ?? [], zone),
    [data, today, zone],
  );

  const renderEmpty = () => {
    if (inbox.isPending && isFetching) return <NotificationsPlaceholder />;
    if (!data) return <LoadFailure error={error} onRetry={inbox.refetch} />;
    return <EmptyNotificationList />;
  };
  const renderEnd = () => {
    if (inbox.isFetchingNextPage) return <MoreNotificationsPlaceholder />;
    if (isFetchNextPageError) return <LoadFailure error={error} onRetry={fetchNextPage} />;
    return undefined;
  };

  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('notifications.title')} />
      <CardSectionList
        testID="notification-list"
        sections={days}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <NotificationListItem notification={item} />}
        renderSectionHeader={({ section }) => <DayTitle {...(section as Day)} />}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
        onEndReached={() => {
          if (hasNextPage && !isFetching && !isFetchNextPageError) fetchNextPage();
        }}
        ListEmptyComponent={renderEmpty()}
        ListFooterComponent={renderEnd()}
      />
    </ScreenFrame>
  );
}
