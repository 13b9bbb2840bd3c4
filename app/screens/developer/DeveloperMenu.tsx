import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getBaseApiUrl } from '#/config/build';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { appThemeStore } from '#/theme/appThemeStore';
import { themes } from '#/theme/themes';
import type { ThemeName } from '#/theme/types';

const THEME_NAMES = Object.keys(themes) as ThemeName[];

function ThemeList() {
  const select = (name: ThemeName) => {
    appThemeStore.getState().setActiveTheme(name);
    BottomModalProvider.hide();
  };
  return (
    <Stack divider>
      <ListHeader title="Select a theme" />
      {THEME_NAMES.map((name) => (
        <ListItem
          key={name}
          title={name}
          trailingComponent={<ListItemChevron />}
          onPress={() => select(name)}
        />
      ))}
    </Stack>
  );
}

const selectTheme = () =>
  BottomModalProvider.show({ children: <ThemeList />, options: { withCloseIcon: true } });

/** Lets the running app wear another brand, until it is started anew or its user logs out. */
export function ThemeSelectorListItem() {
  const activeTheme = appThemeStore.use.activeTheme();
  return (
    <ListItem
      leadingComponent={<ContainedIcon set="solid" name="Mug" variant="blue" />}
      title={`${translate('developerScreen.list.themeSelector')}: ${activeTheme}`}
      subtitle={translate('developerScreen.list.themeSelectorDescription')}
      trailingComponent={<ListItemChevron />}
      onPress={selectTheme}
      testID="theme-selector"
    />
  );
}

/** Tools for developers and testers, in builds that have them. */
export function DeveloperMenu() {
  const navigation = useAppStackNavigation();
  return (
    <Box as={SafeAreaView} edges={['top']} flex={1} background="#ffffff">
      <NavBar hasBackButton title={translate('developerScreen.title')} />
      <Stack divider>
        <ListItem
          leadingComponent={<ContainedIcon set="solid" name="Pen" variant="green" />}
          title={translate('developerScreen.list.storybook')}
          subtitle={translate('developerScreen.list.storybookDescription')}
          trailingComponent={<ListItemChevron />}
          onPress={() => navigation.push(AppStackRouteNames.Storybook)}
        />
        <ThemeSelectorListItem />
        <ListItem title={translate('developerScreen.list.apiUrl')} subtitle={getBaseApiUrl()} />
      </Stack>
    </Box>
  );
}
