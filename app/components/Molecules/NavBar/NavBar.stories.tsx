import type { Meta, StoryObj } from '@storybook/react-native';
import { ExampleLabel, Examples } from '#/catalogue/Examples';
import { mockedUserProgramDetail } from '#/catalogue/mock/program';
import { doNothing } from '#/catalogue/samples';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { translate } from '#/i18n/translator';
import { NavBar, type NavBarLogo, type NavBarProps } from './NavBar';

export default { title: 'Molecules/Navbar' } satisfies Meta;

const DEFAULT_NAV_BAR_LOGO: NavBarLogo = { type: 'embedded' };
const GEAR: IconDescriptor = { set: 'regular', name: 'Gear' };
const BELL: IconDescriptor = { set: 'solid', name: 'Bell' };

const title = 'Component catalogue';
const subtitle = 'Special subtitle';
const settings = { rightIcon: GEAR, onRightIconPress: doNothing };

const story = (name: string, bars: NavBarProps[]): StoryObj => ({
  name,
  render: () => (
    <Examples>
      {bars.map((bar, index) => (
        <NavBar key={index} {...bar} />
      ))}
    </Examples>
  ),
});

export const NavBarDefault = story('NavBar - Default', [
  { title, hasBackButton: true, ...settings },
  { title, ...settings },
  { title, hasBackButton: true },
  { title },
  { hasBackButton: true, topRightButtonTitle: 'Skip', onTopRightButtonPress: doNothing },
]);

export const NavBarDefaultWithSubTitle = story('NavBar - Default & Sub title', [
  { title, subtitle, hasBackButton: true, ...settings },
  { title, subtitle, ...settings },
  { title, subtitle, hasBackButton: true, subtitleIcon: { set: 'light', name: 'Seedling' } },
  { title, subtitle },
]);

export const NavBarWithLogo = story('NavBar - Default With Logo', [
  { logo: DEFAULT_NAV_BAR_LOGO, hasBackButton: true, ...settings },
  { logo: DEFAULT_NAV_BAR_LOGO, ...settings },
  { logo: DEFAULT_NAV_BAR_LOGO, hasBackButton: true },
  { logo: DEFAULT_NAV_BAR_LOGO },
]);

const dashboard = {
  onLeftIconPress: doNothing,
  onPressRefresh: doNothing,
  LeftIconComponent: (
    <IconButton onPress={doNothing} label="Settings">
      <Icon {...GEAR} />
    </IconButton>
  ),
};

export const NavBarDashboard: StoryObj = {
  name: 'NavBar - Dashboard',
  render: () => {
    const loaded = {
      ...dashboard,
      topRightButtonTitle: translate('navBar.lastUpdated'),
      lastUpdated: translate('Never'),
    };
    const refreshing = {
      ...dashboard,
      refreshDisabled: true,
      refreshLoading: true,
      topRightButtonTitle: translate('navBar.updating'),
      lastUpdated: translate('navBar.fetchingData'),
    };
    const { logo_svg } = mockedUserProgramDetail.program_config;
    const svgLogo: NavBarLogo = { type: 'svg', source: { uri: logo_svg } };
    return (
      <Examples>
        <ExampleLabel>Refreshing</ExampleLabel>
        <NavBar {...refreshing} />
        <ExampleLabel>Loaded</ExampleLabel>
        <NavBar {...loaded} />
        <ExampleLabel>Loaded (whitelabel)</ExampleLabel>
        <NavBar {...loaded} logo={DEFAULT_NAV_BAR_LOGO} />
        <ExampleLabel>Loaded (whitelabel with SVG Logo)</ExampleLabel>
        <NavBar {...loaded} logo={svgLogo} />
        <ExampleLabel>With Bell Notification</ExampleLabel>
        <NavBar {...dashboard} rightIcon={BELL} onRightIconPress={doNothing} />
        <ExampleLabel>Demo mode</ExampleLabel>
        <NavBar
          {...loaded}
          isDemoMode
          isDemoOnPress={doNothing}
          topLeftButtonTitle={translate('navBar.exitDemo')}
        />
      </Examples>
    );
  },
};
