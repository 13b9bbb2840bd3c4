import { useState } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { CardSectionList, renderSectionTitle } from '#/components/Molecules/CardList/CardList';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { isHallixApp } from '#/config/appConfig';
import type { SettingsItem } from '#/config/enumerations';
import { images } from '#/config/pictures';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { formattedAppVersionSelector } from '#/redux/device/slice';
import { getEVSEMakesRequest } from '#/redux/evses/slice';
import { userEmailSelector } from '#/redux/userProfile/slice';
import { useMount } from '#/utils/hooks/useMount';
import { useOauthLogout } from '../onboarding/useOauthLogout';
import { SettingsItemComponents } from './rows/SettingsItemComponents';
import { useSettingsSections } from './sections';

function renderSectionItem({ item }: { item: SettingsItem }) {
  const Row = SettingsItemComponents[item];
  return <Row />;
}

const PoweredBy = () => (
  <Box direction="row" alignItems="center" justifyContent="center">
    <Text variant="footnote.body">{translate('accountScreen.poweredBy')}</Text>
    <Image
      source={images.makerLogo}
      style={{ width: 71, height: 21 }}
      resizeMode="contain"
      testID="image-powered-by"
    />
  </Box>
);

function SettingsFooter() {
  const { logout } = useOauthLogout();
  const { isDemoMode, closeDemo } = useDemoMode();
  const userEmail = useSelector(userEmailSelector);
  const version = useSelector(formattedAppVersionSelector);
  return (
    <Box gap="16" pt="8" pb="24">
      <Button
        variant="filled"
        action={isDemoMode ? 'primary' : 'caution'}
        label={translate(isDemoMode ? 'navBar.exitDemo' : 'accountScreen.logOut')}
        onPress={isDemoMode ? closeDemo : logout}
        testID="button-logout"
      />
      <Box gap="4">
        {userEmail && (
          <Text variant="footnote.body" textAlign="center">
            {translate('accountScreen.loggedInInfo', { userEmail })}
          </Text>
        )}
        <Text variant="footnote.body" color="neutral.11" textAlign="center">
          {version.trim()}
        </Text>
      </Box>
      {isHallixApp() && <PoweredBy />}
    </Box>
  );
}

/** All that can be set, as a tab or behind the dashboard's gear. */
export function Settings() {
  const dispatch = useDispatch();
  const { presentationLocation = 'tabBar' } = useAppRoute<'Settings'>().params;
  // Whoever comes back to the open list names no place: its way back stays.
  const [hasBackButton] = useState(presentationLocation !== 'tabBar');
  const sections = useSettingsSections();
  useMount(() => {
    dispatch(getEVSEMakesRequest());
  });
  return (
    <ScreenFrame testID="screen-settings">
      <NavBar title={translate('settingsScreen.title')} hasBackButton={hasBackButton} />
      <CardSectionList
        sections={sections}
        keyExtractor={(item) => item}
        renderItem={renderSectionItem}
        renderSectionHeader={renderSectionTitle}
        ListFooterComponent={SettingsFooter}
        initialNumToRender={30}
        contentContainerStyle={{ paddingHorizontal: 16 }}
      />
    </ScreenFrame>
  );
}
