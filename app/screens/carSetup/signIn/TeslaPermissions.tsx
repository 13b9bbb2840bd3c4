import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text, type TextProps } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG, getPrivacyPolicyURL } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { linkTeslaAccountRequest } from '#/redux/accountLink/slice';
import type { RootState } from '#/redux/rootReducer';
import { getLegalCountry } from '#/redux/userProfile/slice';
import { openExternalTeslaLogin } from './teslaLogin';

type Permissions = {
  title: TranslationKey;
  rows: [icon: IconName<'regular'>, text: TranslationKey][];
};

const READ: Permissions = {
  title: 'teslaPermissionsScreen.caption1',
  rows: [
    ['CarSideBolt', 'teslaPermissionsScreen.permissionCar'],
    ['PinCircle', 'teslaPermissionsScreen.permissionLocation'],
    ['BatteryFull', 'teslaPermissionsScreen.permissionBattery'],
  ],
};
const CONTROL: Permissions = {
  title: 'teslaPermissionsScreen.caption2',
  rows: [['Bolt', 'teslaPermissionsScreen.permissionCharging']],
};
const SECTIONS = APP_CONFIG.READ_ONLY ? [READ] : [READ, CONTROL];

const Section = ({ title, rows }: Permissions) => (
  <Box>
    <ListHeader title={translate(title)} />
    <CardList>
      {rows.map(([icon, text]) => (
        <ListItem
          key={text}
          title={translate(text)}
          leadingComponent={<ContainedIcon set="regular" name={icon} size="xs" variant="white" />}
        />
      ))}
    </CardList>
  </Box>
);

const NOTE: TextProps = { variant: 'caption.body', textAlign: 'center' };
const NOTE_LOOK = {
  a: { ...NOTE, color: 'text.link.fill', textDecoration: 'text.textDecoration.underline' },
  p: NOTE,
  span: { ...NOTE, color: 'secondary.11' },
} as const;

/** Lists what the app will see of a Tesla account and do with it, before its owner signs in there. */
export function TeslaPermissions() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const teslaAuth = useSelector((state: RootState) => state.accountLink.teslaAuth);
  const country = useSelector(getLegalCountry);

  const allow = () => {
    if (!teslaAuth) return;
    openExternalTeslaLogin(teslaAuth, (authCode) => {
      replace(AppStackRouteNames.Loading);
      dispatch(linkTeslaAccountRequest({ authCode }));
    });
  };
  const openPrivacyPolicy = () =>
    navigation.push(AppStackRouteNames.Webview, {
      source: getPrivacyPolicyURL(country ?? undefined),
    });
  const openHelp = () =>
    navigation.push(AppStackRouteNames.ConnectCarInfo, {
      buttonTitle: translate('teslaPermissionsScreen.teslaInfoButtonTitle'),
    });

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="button-permissions-left"
        onRightIconPress={openHelp}
      />
      <ScrollView tabIndex={0} contentContainerStyle={{ paddingHorizontal: 16 }}>
        <Box alignItems="center" gap="16" pb="8">
          <Image source={images.connectTesla} style={{ width: 64, height: 64 }} />
          <Text variant="title.xs" textAlign="center" accessibilityRole="header">
            {translate('teslaPermissionsScreen.title')}
          </Text>
          <Text variant="title.xs" textAlign="center" accessibilityRole="header">
            {translate('teslaPermissionsScreen.permissionsTitle')}
          </Text>
        </Box>
        {SECTIONS.map((section) => (
          <Section key={section.title} {...section} />
        ))}
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <HTMLView
          value={translate('teslaPermissionsScreen.buttonNote')}
          onLinkPress={openPrivacyPolicy}
          textPropOverrides={NOTE_LOOK}
          testID="text-permissions-note"
        />
        <Button
          variant="filled"
          action="primary"
          label={translate('teslaPermissionsScreen.button1Title')}
          onPress={allow}
        />
        <Button
          variant="outline"
          action="primary"
          label={translate('teslaPermissionsScreen.button2Title')}
          onPress={navigation.goBack}
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
