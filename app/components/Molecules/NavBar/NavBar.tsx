import { memo, type ReactNode } from 'react';
import { Image } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { LoadingThickAnimation } from '#/components/legacy/Animations/animations';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';

/** The edition's own logo, or the drawing at an address. */
export type NavBarLogo = { type: 'embedded' } | { type: 'svg'; source: { uri: string } };

export type NavBarProps = {
  title?: string;
  subtitle?: string;
  subtitleIcon?: IconDescriptor;
  logo?: NavBarLogo;
  hasBackButton?: boolean;
  onBackPress?: () => void;
  backIcon?: IconDescriptor;
  testIDBackButton?: string;
  /** The demo has no way back and nothing to refresh. */
  isDemoMode?: boolean;
  topLeftButtonTitle?: string;
  isDemoOnPress?: () => void;
  /** Shown only together with `onLeftIconPress`; it handles its own presses. */
  LeftIconComponent?: ReactNode;
  onLeftIconPress?: () => void;
  onPressRefresh?: () => void;
  topRightButtonTitle?: string;
  lastUpdated?: string;
  refreshLoading?: boolean;
  refreshDisabled?: boolean;
  testIDRefresh?: string;
  onTopRightButtonPress?: () => void;
  testIDTopRightButton?: string;
  rightIcon?: IconDescriptor;
  /** For screen readers, unless it is for help. */
  rightIconLabel?: string;
  onRightIconPress?: () => void;
  testIDRightIcon?: string;
};

const BACK: IconDescriptor = {
  set: 'solid',
  name: 'ChevronLeft',
  size: 'sizing.icon.headers.topNavBar.navIcons.24',
};
/** A `LoadingOverlay` beside the bar never covers the way back. */
const ABOVE_OVERLAYS = { zIndex: 1001, elevation: 1001 };
const HELP: IconDescriptor = { set: 'regular', name: 'CircleQuestion' };

const LABEL = {
  color: 'text.headers.dashboardHeader.label.fill',
  ...fontTokens('text.headers.dashboardHeader.label.regular'),
} as const;

function RefreshArea(props: NavBarProps) {
  return (
    <IconButton
      onPress={props.onPressRefresh}
      disabled={props.refreshDisabled}
      testID={props.testIDRefresh}
    >
      <Stack axis="horizontal" alignItems="center" gap="headers.icons">
        <Box alignItems="flex-end" shrink={1}>
          <Text numberOfLines={1} {...LABEL}>
            {props.topRightButtonTitle}
          </Text>
          {props.lastUpdated && (
            <Text
              numberOfLines={1}
              color="text.headers.dashboardHeader.body.fill"
              {...fontTokens('text.headers.dashboardHeader.body.medium')}
            >
              {props.lastUpdated}
            </Text>
          )}
        </Box>
        <Box accessible accessibilityRole="image" accessibilityLabel={translate('Refresh')}>
          {props.refreshLoading ? (
            <LoadingThickAnimation style={{ width: 26 }} />
          ) : (
            <Icon set="regular" name="ArrowsRotate" size="sizing.icon.headers.dashboardHeader" />
          )}
        </Box>
      </Stack>
    </IconButton>
  );
}

/** A logo that can't be loaded is left out. */
const leaveOut = () => {};

const Logo = (logo: NavBarLogo) =>
  logo.type === 'svg' ? (
    <SvgUri uri={logo.source.uri} width={120} height={40} onError={leaveOut} testID="logo-navbar" />
  ) : (
    <Image
      source={images.logoNavBar}
      style={{ height: 20, width: 120 }}
      resizeMode="contain"
      testID="logo-navbar"
    />
  );

/** The bar at the top of a screen: a way back, its name, and what can be done there. */
export const NavBar = memo((props: NavBarProps) => {
  const navigation = useAppStackNavigation();
  const { isDemoMode = false, title, subtitle, subtitleIcon, rightIcon = HELP } = props;
  const back = { size: BACK.size, ...(props.backIcon ?? BACK) };
  const hasRefresh = Boolean(props.onPressRefresh) && !isDemoMode;
  return (
    <Box
      direction="row"
      alignItems="center"
      px="headers.horizontalPadding"
      py="headers.verticalGap"
      minHeight={48}
      style={ABOVE_OVERLAYS}
    >
      <Box minWidth={32}>
        {props.hasBackButton && !isDemoMode && (
          <IconButton
            onPress={props.onBackPress ?? navigation.goBack}
            label={translate('Back')}
            testID={props.testIDBackButton ?? 'navbar-back'}
          >
            <Icon {...back} />
          </IconButton>
        )}
        {props.topLeftButtonTitle && (
          <IconButton onPress={props.isDemoOnPress}>
            <Stack axis="horizontal" alignItems="center">
              <Icon {...back} />
              <Text {...LABEL}>{props.topLeftButtonTitle}</Text>
            </Stack>
          </IconButton>
        )}
        {props.onLeftIconPress && !isDemoMode && props.LeftIconComponent}
      </Box>
      <Box flex={1} alignItems="center">
        {props.logo && <Logo {...props.logo} />}
        {Boolean(title) && !hasRefresh && (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            accessibilityRole="header"
            color="text.headers.topNavBar.title.fill"
            {...fontTokens('text.headers.topNavBar.title.semiBold')}
          >
            {title}
          </Text>
        )}
        {Boolean(subtitle) && (
          <Stack axis="horizontal" alignItems="center" gap="4">
            {subtitleIcon && <Icon {...subtitleIcon} size="xs" />}
            <Text
              color="text.headers.topNavBar.subtitle.fill"
              {...fontTokens('text.headers.topNavBar.subtitle.regular')}
            >
              {subtitle}
            </Text>
          </Stack>
        )}
      </Box>
      <Box minWidth={32} shrink={1}>
        {hasRefresh && <RefreshArea {...props} />}
      </Box>
      {props.onTopRightButtonPress && props.topRightButtonTitle && (
        // As high as a finger needs it, without making the bar higher.
        <Box my={-8}>
          <Button
            variant="text"
            action="primary"
            label={props.topRightButtonTitle}
            onPress={props.onTopRightButtonPress}
            testID={props.testIDTopRightButton}
          />
        </Box>
      )}
      {props.onRightIconPress && rightIcon && (
        <Box pl={hasRefresh ? '20' : '8'}>
          <IconButton
            onPress={props.onRightIconPress}
            label={props.rightIconLabel ?? translate('Help')}
            testID={props.testIDRightIcon}
          >
            <Icon {...rightIcon} />
          </IconButton>
        </Box>
      )}
    </Box>
  );
});
