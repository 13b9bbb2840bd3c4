/*
 * Draws the bar at the bottom of the tabs: one button per route in the navigator's state, with
 * icon, label and highlight. `TabBar` compares indexes to find the focused tab and passes each
 * button a callback that navigates by name. `TabBarButton` takes only plain props, so it can be
 * drawn without a navigator.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TouchableOpacity } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { APP_CONFIG } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { safeObjectValue } from '#/utils/safeObjectValue';

/**
 * A tab without a line here falls back to the icon of `Dashboard`. For `BillCredits` the currency
 * is read once at load: `USD` gives the dollar sign, any other the pound.
 */
export const TAB_ICON: Readonly<Record<string, IconName<'solid'>>> = {
  BillCredits: APP_CONFIG.CURRENCY === 'USD' ? 'DollarSign' : 'SterlingSign',
  Dashboard: 'GaugeMin',
  Incentives: 'SackDollar',
  Rewards: 'Gift',
  Settings: 'User',
  Smart: 'Seedling',
  Stats: 'ChartSimple',
  SubscriptionPlan: 'SubscriptionDollar',
};

/**
 * A new tab needs its line here: unlike the icon, the label has no fallback, and with `string`
 * keys the compiler doesn't report a missing one.
 */
export const I18N_KEY: Readonly<Record<string, TranslationKey>> = {
  BillCredits: 'tabBarLabels.billCredits',
  Dashboard: 'tabBarLabels.dashboard',
  Incentives: 'tabBarLabels.incentives',
  Rewards: 'tabBarLabels.rewards',
  Settings: 'tabBarLabels.account',
  Smart: 'tabBarLabels.smart',
  Stats: 'tabBarLabels.stats',
  SubscriptionPlan: 'tabBarLabels.subscriptionPlan',
};

type TabBarButtonProps = {
  name: string;
  isFocused: boolean;
  /** Among many tabs long names need more room than short ones. */
  isCrowded?: boolean;
  navigate: (name: string) => void;
};

const ICON = 'icon.tabNavigation.tabButton.active.fill';
const LABEL = 'text.tabNavigation.tabButton.fill';
/**
 * Resolved once at load and spread into the label's props.
 */
const FONTS = {
  focused: fontTokens('text.tabNavigation.tabButton.active.bold'),
  other: fontTokens('text.tabNavigation.tabButton.inactive.medium'),
};

/**
 * With a basis of 0 all buttons share the width equally, with `auto` they start from the width of
 * their content. Five tabs in a row of 360 get 72 each; four would get 90 but stop at the maximum
 * of 74, and `space-around` spreads the rest.
 */
export const TabBarButton = ({ name, isFocused, isCrowded, navigate }: TabBarButtonProps) => (
  <Box
    as={TouchableOpacity}
    accessibilityRole="tab"
    aria-selected={isFocused}
    testID={`tab-${name}`}
    onPress={() => navigate(name)}
    grow={1}
    shrink={1}
    basis={isCrowded ? 'auto' : '0'}
    minWidth={36}
    maxWidth={74}
    style={{ opacity: isFocused ? 1 : 0.75 }}
  >
    <Stack alignItems="center" gap="tabNavigation.tabButton.verticalGap">
      <Icon
        set="solid"
        name={safeObjectValue(TAB_ICON, name) ?? 'GaugeMin'}
        size="sizing.icon.tabNavigation.tabButton.24"
        fill={isFocused ? LABEL : ICON}
        testID={`tab-bar-icon-${name}`}
      />
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        color={isFocused ? ICON : LABEL}
        {...FONTS[isFocused ? 'focused' : 'other']}
      >
        {translate(I18N_KEY[name])}
      </Text>
    </Stack>
  </Box>
);

/**
 * Up to five tabs share the row equally; from the sixth on each starts from its label's width.
 */
export function TabBar({ state, navigation }: BottomTabBarProps) {
  return (
    <Box
      as={SafeAreaView}
      edges={['bottom']}
      accessibilityRole="tablist"
      direction="row"
      justifyContent="space-around"
      background="tabNavigation.fill"
      px="tabNavigation.tabBar.horizontalPadding"
      py="tabNavigation.tabBar.verticalPadding"
    >
      {state.routes.map(({ key, name }, index) => (
        <TabBarButton
          key={key}
          name={name}
          isFocused={index === state.index}
          isCrowded={state.routes.length > 5}
          navigate={(tab) => navigation.navigate(tab)}
        />
      ))}
    </Box>
  );
}
