import { marked } from 'marked';
import { ActivityIndicator } from 'react-native';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { useAppRoute } from '#/navigation/hooks';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { openLink } from '#/utils/openLink';
import { formatEventTime } from './days';
import { useGetNotificationById } from './queries';
import type { NotificationRecord } from './types';
import { useMessageIdData } from './useMessageIdData';

function Buttons({ message_id, external_button_label, external_link }: NotificationRecord) {
  const { label, onInternalLinkPress } = useMessageIdData(message_id);
  const hasLink = external_button_label && external_link;
  if (!label && !hasLink) return null;
  return (
    <StickyBottomNav withShadow={false}>
      {label && (
        <Button
          variant="filled"
          action="primary"
          label={label}
          onPress={onInternalLinkPress}
          testID="button-message-action"
        />
      )}
      {hasLink && (
        <Button
          variant="text"
          action="primary"
          label={external_button_label}
          onPress={() => openLink(external_link)}
          testID="button-message-link"
        />
      )}
    </StickyBottomNav>
  );
}

/** One notification in full, with what can be done about it. */
export function NotificationDetails() {
  const { notificationId } = useAppRoute<'NotificationDetails'>().params;
  const { data, error, isFetching, refetch } = useGetNotificationById(notificationId);
  const zone = useSelector(getUserTimezoneName);
  if (!data) {
    return (
      <ScreenFrame>
        <NavBar hasBackButton />
        {isFetching ? (
          <Box flex={1} alignItems="center" justifyContent="center">
            <ActivityIndicator size="large" testID="loading-indicator" />
          </Box>
        ) : (
          <LoadFailure error={error} onRetry={refetch} />
        )}
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame testID="notifications-Details">
      <NavBar
        hasBackButton
        title={data.short_text_title}
        subtitle={data.event_time && formatEventTime(data.event_time, zone)}
      />
      <ScrollView contentContainerStyle={{ gap: 16, padding: 16 }}>
        <Text variant="title.md" accessibilityRole="header">
          {data.detail_page_title || data.short_text_title}
        </Text>
        {data.detail_page_body && (
          <HTMLView value={marked.parse(data.detail_page_body, { async: false })} />
        )}
      </ScrollView>
      <Buttons {...data} />
    </ScreenFrame>
  );
}
