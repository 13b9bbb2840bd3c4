import { useState } from 'react';
import { Pressable } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListItem, ListItemChevron } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG } from '#/config/appConfig';
import { PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import {
  getConsentAddressAsString,
  getKnownConsentAddress,
} from '#/redux/privacyConsent/meterAddress';
import {
  clearError,
  privacyConsentFetchingSelector,
  privacyConsentKnownDataSelector,
} from '#/redux/privacyConsent/slice';
import { userProfileNameSelector } from '#/redux/userProfile/slice';
import { useMount } from '#/utils/hooks/useMount';
import { ConsentCarousel } from './ConsentCarousel';
import { ConsentError } from './ConsentError';

const NOTE = {
  p: { variant: 'footnote.body' },
  a: { variant: 'footnote.title', color: 'primary.9' },
} as const;

function Note() {
  const navigation = useAppStackNavigation();
  const openPolicy = () =>
    navigation.push(AppStackRouteNames.Webview, {
      source: APP_CONFIG.PRIVACY_POLICY_DATA_SHARING_URL,
    });
  return (
    <Pressable onPress={openPolicy} accessible={false} focusable={false}>
      <HTMLView
        value={translate('privacyConsentScreen.note')}
        onLinkPress={openPolicy}
        textPropOverrides={NOTE}
      />
    </Pressable>
  );
}

/** What will be shared: taken from what is known when the screen opens, then the user's to change. */
function useSharedData(consentType: PRIVACY_CONSENT_TYPE) {
  const known = useSelector(privacyConsentKnownDataSelector);
  const profileName = useSelector(userProfileNameSelector);
  const [name, setName] = useState(known.name?.name || profileName);
  const [address, setAddress] = useState(() => getKnownConsentAddress(known.meter, consentType));
  return { name, setName, address, setAddress };
}

/** Asks to share data about charging, with whom it is from and where the meter is. */
export function PrivacyConsent() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { params } = useAppRoute<'PrivacyConsentModal'>();
  const { consentType = PRIVACY_CONSENT_TYPE.UK, onAllowPress, onHelpPress } = params;
  const { onDenyPress = navigation.goBack, onClosePress = navigation.goBack } = params;
  const { name, setName, address, setAddress } = useSharedData(consentType);
  const isSending = useSelector(privacyConsentFetchingSelector);
  // Until the user agrees, what comes in answers the consent that they have left.
  const [hasAgreed, setHasAgreed] = useState(false);
  const isAgreeing = hasAgreed && isSending;
  const addressText = address && getConsentAddressAsString(address);

  // Whoever leaves meanwhile has refused nothing.
  const close = isAgreeing ? navigation.goBack : onClosePress;

  useScreenBack(close);
  useMount(() => {
    dispatch(clearError());
  });

  const editName = () =>
    navigation.push(AppStackRouteNames.EditUserName, {
      value: name,
      onConfirmPress: (value) => {
        setName(value);
        navigation.goBack();
      },
    });
  const editAddress = () =>
    navigation.push(AppStackRouteNames.AddressForm, {
      address,
      country: consentType,
      onSubmitPress: (value) => {
        dispatch(clearError());
        setAddress(value);
        navigation.goBack();
      },
    });
  const allow = () => {
    if (!address || !addressText) return;
    if (!hasAgreed) dispatch(clearError());
    setHasAgreed(true);
    onAllowPress({ consent_type: consentType, meter: address, user: { name } });
  };

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        backIcon={{ set: 'regular', name: 'Xmark' }}
        onBackPress={close}
        topRightButtonTitle={translate('privacyConsentScreen.helpButton')}
        onTopRightButtonPress={() => onHelpPress?.()}
      />
      {hasAgreed && <ConsentError />}
      <ScrollView>
        <ConsentCarousel />
        <Box px="16" pt="8" gap="16">
          <Text variant="body.semibold" textAlign="center" accessibilityRole="header">
            {translate('privacyConsentScreen.dataSectionTitle')}
          </Text>
          <CardList>
            {consentType === PRIVACY_CONSENT_TYPE.TEXAS && (
              <ListItem
                title={translate('privacyConsentScreen.name')}
                subtitle={name}
                trailingComponent={<ListItemChevron />}
                onPress={editName}
                testID="privacy-consent-name"
              />
            )}
            <ListItem
              title={translate('privacyConsentScreen.address')}
              subtitle={addressText || translate('privacyConsentScreen.addressPlaceholder')}
              trailingComponent={
                addressText ? (
                  <ListItemChevron />
                ) : (
                  <ListItemButton
                    label={translate('Add')}
                    leadingIcon={{ set: 'regular', name: 'Plus', size: 'xs' }}
                  />
                )
              }
              onPress={editAddress}
              testID="privacy-consent-address"
            />
          </CardList>
        </Box>
      </ScrollView>
      <StickyBottomNav>
        <Note />
        <Button
          variant="filled"
          action="primary"
          label={translate('privacyConsentScreen.allowButton')}
          onPress={allow}
          loading={isAgreeing}
          testID="button-privacyConsent-allowButton"
        />
        <Button
          variant="text"
          action="primary"
          label={translate('privacyConsentScreen.denyButton')}
          onPress={onDenyPress}
          // The consent may be stored already.
          inactive={isAgreeing}
          testID="button-privacyConsent-denyButton"
        />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
