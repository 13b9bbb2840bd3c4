import { useCallback, useEffect, useState } from 'react';
import { Image, Platform } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { Toggle } from '#/components/Molecules/Toggle/Toggle';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import {
  askForPush,
  canAskForPush,
  isPushPermitted,
  openPushSettings,
} from '#/platform/pushPermission';
import { useToggleFeature } from '#/redux/userProfile/useToggleFeature';
import { useAppState } from '#/utils/hooks/useAppState';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { PushNotificationGroup, useGetNotificationSettings, useSwitchGroup } from './pushGroups';

const { ChargingFlow, ChargingIssues, ChargingOptimisation, DealsAndOffers, PowerSupply } =
  PushNotificationGroup;

const TEXTS = 'pushNotificationsSettingsScreen';

type Row = { group: PushNotificationGroup; title: TranslationKey; subtitle: TranslationKey };

const ROWS: Row[] = [
  { group: ChargingIssues, title: `${TEXTS}.issuesTitle`, subtitle: `${TEXTS}.issuesSubtitle` },
  { group: ChargingFlow, title: `${TEXTS}.updatesTitle`, subtitle: `${TEXTS}.updatesSubtitle` },
  { group: ChargingOptimisation, title: `${TEXTS}.helpTitle`, subtitle: `${TEXTS}.helpSubtitle` },
  {
    group: DealsAndOffers,
    title: `${TEXTS}.dealsAndOfferTitle`,
    subtitle: `${TEXTS}.dealsAndOfferSubtitle`,
  },
];
const POWERCAST: Row = {
  group: PowerSupply,
  title: `${TEXTS}.powercastTitle`,
  subtitle: `${TEXTS}.powercastSubtitle`,
};

type GroupRowProps = Row & { isOn: boolean; isSaving: boolean; onToggle: () => void };

function GroupRow({ group, title, subtitle, isOn, isSaving, onToggle }: GroupRowProps) {
  // A browser tells the row, too, that its switch was pressed.
  const toggle = useDebouncedPress(onToggle);
  return (
    <ListItem
      title={translate(title)}
      subtitle={translate(subtitle)}
      onPress={toggle}
      repeatsControl
      trailingComponent={
        <Toggle
          accessibilityLabel={translate(title)}
          selected={isOn}
          loading={isSaving}
          onToggle={toggle}
          testID={`${group}-toggle`}
        />
      }
    />
  );
}

/** The group that a link to this screen wants to have on. Only the link's first wish counts. */
function useLinkedGroup(hasPowercast: boolean) {
  const { params } = useAppRoute<'PushNotifications'>();
  const [name, isWanted] = Object.entries(params)[0] ?? [];
  if (isWanted !== true) return undefined;
  if (name === 'chargingFlow') return ChargingFlow;
  return name === 'powerSupplyNotifications' && hasPowercast ? PowerSupply : undefined;
}

/** A switch for each group of notifications that the server may send. */
function PushNotificationSettings() {
  const navigation = useAppStackNavigation<'PushNotifications'>();
  const hasPowercast = useToggleFeature('DISPLAY_POWER_SUPPLY_NOTIFICATIONS');
  const linkedGroup = useLinkedGroup(hasPowercast);
  const { data: groups, error, isFetching, refetch } = useGetNotificationSettings();
  const { mutate: switchGroup, unsaved } = useSwitchGroup();

  useEffect(() => {
    if (!groups || !linkedGroup) return;
    // The wish is fulfilled once: afterwards the user may switch the group off again.
    navigation.setParams({ chargingFlow: undefined, powerSupplyNotifications: undefined });
    if (!groups.includes(linkedGroup)) switchGroup({ group: linkedGroup, isOn: true });
  }, [groups, linkedGroup, navigation, switchGroup]);

  if (!groups) {
    return isFetching ? (
      <LoadingOverlay visible />
    ) : (
      <LoadFailure error={error} onRetry={refetch} />
    );
  }
  return (
    <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
      <CardList>
        {[...ROWS, ...(hasPowercast ? [POWERCAST] : [])].map((row) => {
          const { group } = row;
          const choice = unsaved.filter((one) => one.group === group).at(-1);
          const isOn = choice?.isOn ?? groups.includes(group);
          return (
            <GroupRow
              key={group}
              {...row}
              isOn={isOn}
              isSaving={choice !== undefined}
              onToggle={() => switchGroup({ group, isOn: !isOn })}
            />
          );
        })}
      </CardList>
      <Box px="8">
        <Text variant="footnote.body">{translate('pushNotificationsSettingsScreen.footnote')}</Text>
      </Box>
    </ScrollView>
  );
}

/** Whether there are notifications at all, the phone decides. */
const EnablePushNotifications = ({ onPress }: { onPress: () => void }) => (
  <>
    <ScrollView
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24 }}
    >
      {images.turnOnPushNotifications && (
        <Image
          source={images.turnOnPushNotifications}
          style={{ width: '100%', height: 200 }}
          resizeMode="contain"
        />
      )}
      <Text variant="title.md" textAlign="center" accessibilityRole="header">
        {translate('pushNotificationsEnableScreen.title')}
      </Text>
      <Text variant="body.regular" textAlign="center">
        {translate(
          Platform.OS === 'ios'
            ? 'pushNotificationsEnableScreen.descriptionIos'
            : 'pushNotificationsEnableScreen.descriptionAndroid',
        )}
      </Text>
    </ScrollView>
    <StickyBottomNav withShadow={false}>
      <Button
        variant="filled"
        action="primary"
        label={translate('pushNotificationsEnableScreen.buttonTitle')}
        onPress={onPress}
        testID="button-push-settings"
      />
    </StickyBottomNav>
  </>
);

/** Which push notifications the user gets, if the phone shows any. */
export function PushNotifications() {
  const [isPermitted, setIsPermitted] = useState<boolean>();
  const check = useCallback(async () => setIsPermitted(await isPushPermitted()), []);
  useEffect(() => {
    check();
  }, [check]);
  useAppState({ onForeground: check });
  const openSettings = async () => {
    // An iPhone's settings offer nothing to permit before the phone itself has asked.
    await ((await canAskForPush()) ? askForPush() : openPushSettings());
    check();
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('pushNotificationsSettingsScreen.title')} />
      {isPermitted === false && <EnablePushNotifications onPress={openSettings} />}
      {isPermitted && <PushNotificationSettings />}
    </ScreenFrame>
  );
}
