/*
 * Explains what linking a car maker's account permits and how the login is treated, with buttons
 * for the privacy policy and for support. The permission lists are fixed data that one small
 * component renders; the store decides whether the steering group appears. The route parameters
 * can override which text about the login is shown, and can add a third button that leads back.
 * The buttons read the route themselves, so the screen passes nothing down to them.
 */
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { getPrivacyPolicyURL } from '#/config/appConfig';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getIsUsingSecureCredentialService } from '#/redux/evSetup/slice';
import { getLegalCountry, isSteeringHiddenSelector } from '#/redux/userProfile/slice';
import { useGetSupportEmail } from '../account/supportEmail';

/**
 * A tuple, so the icon comes first. The names are limited to the regular icon set because the list
 * below renders them with that set.
 */
type Permission = [icon: IconName<'regular'>, text: TranslationKey];

/**
 * The text key doubles as the React key of its row, so a key may appear just once within a list.
 */
const READING: Permission[] = [
  ['CarSideBolt', 'vehicleLoginInfoScreen.permissionCar'],
  ['PinCircle', 'vehicleLoginInfoScreen.permissionLocation'],
  ['BatteryFull', 'vehicleLoginInfoScreen.permissionBattery'],
];
/**
 * Kept apart from the reading permissions because this group is left out as a whole when steering
 * is hidden for the user.
 */
const STEERING: Permission[] = [['Bolt', 'vehicleLoginInfoScreen.permissionCharging']];

type PermissionsProps = { title: TranslationKey; permissions: Permission[] };

const Permissions = ({ title, permissions }: PermissionsProps) => (
  <Box>
    <ListHeader title={translate(title)} />
    <CardList mb="0">
      {permissions.map(([icon, text]) => (
        <ListItem
          key={text}
          title={translate(text)}
          leadingComponent={<ContainedIcon set="regular" name={icon} size="xs" variant="white" />}
        />
      ))}
    </CardList>
  </Box>
);

/**
 * The const assertion keeps the literal strings as types; without it both would widen to string
 * and a mistyped translation key could no longer be told from a real one.
 */
const ENQUIRY = {
  subject: 'vehicleLoginInfoScreen.email.title',
  body: 'vehicleLoginInfoScreen.email.body',
} as const;

function Buttons() {
  const navigation = useAppStackNavigation();
  // The title is optional and arrives as finished text, not as a translation key. Without it, or
  // with an empty one, the third button isn't rendered and the nav bar's back button remains.
  const { buttonTitle } = useAppRoute<'ConnectCarInfo'>().params;
  // Turns a null country into undefined, so the URL helper gets either a country or no argument
  // value.
  const country = useSelector(getLegalCountry) ?? undefined;
  const openPolicy = () =>
    navigation.push(AppStackRouteNames.Webview, { source: getPrivacyPolicyURL(country) });
  // The hook is called while rendering and returns the press handler; the mail isn't opened until
  // the button is pressed.
  const writeToSupport = useGetSupportEmail(ENQUIRY);
  return (
    <StickyBottomNav>
      <Button
        variant="text"
        action="primary"
        label={translate('vehicleLoginInfoScreen.button1Title')}
        onPress={openPolicy}
        testID="button-privacy-policy"
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('vehicleLoginInfoScreen.button2Title')}
        onPress={writeToSupport}
        testID="button-email"
      />
      {buttonTitle && (
        <Button
          variant="filled"
          action="primary"
          label={buttonTitle}
          onPress={navigation.goBack}
          testID="button-additional"
        />
      )}
    </StickyBottomNav>
  );
}

/** What the link to a maker's account lets the app do, and what becomes of the login. */
export function ConnectCarInfo() {
  const { secureCredentialService } = useAppRoute<'ConnectCarInfo'>().params;
  const isKnownSecure = useSelector(getIsUsingSecureCredentialService);
  const isSteeringHidden = useSelector(isSteeringHiddenSelector);
  // The route parameter wins whenever it is given, even as false: with false in the route and true
  // in the store, the result is false and the plain text is shown. An "or" in place of the nullish
  // operator would wrongly let the store's true through.
  const isSecure = secureCredentialService ?? isKnownSecure;
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        testIDBackButton="button-navBar-left"
        title={translate('vehicleLoginInfoScreen.navTitle')}
      />
      <ScrollView tabIndex={0} contentContainerStyle={{ gap: 16, padding: 16, paddingTop: 8 }}>
        <Text variant="title.md" accessibilityRole="header">
          {translate('vehicleLoginInfoScreen.title')}
        </Text>
        <HTMLView value={translate('vehicleLoginInfoScreen.info1')} />
        <Permissions title="vehicleLoginInfoScreen.caption1" permissions={READING} />
        {!isSteeringHidden && (
          <Permissions title="vehicleLoginInfoScreen.caption2" permissions={STEERING} />
        )}
        <HTMLView
          value={translate(
            isSecure
              ? 'vehicleLoginInfoScreen.info2SecureCredentialService'
              : 'vehicleLoginInfoScreen.info2',
          )}
        />
      </ScrollView>
      <Buttons />
    </ScreenFrame>
  );
}
