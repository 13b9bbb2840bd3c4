import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListFact } from '#/components/Molecules/ListItem/ListFact';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { UNKNOWN } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import {
  profileFetchingSelector,
  profileSelector,
  userEmailSelector,
} from '#/redux/userProfile/slice';

type AccountListRow = { title: string; value: string; onPress?: () => void; testID?: string };

/** A long address breaks there, not in its last letters. */
const breakBeforeHost = (email: string) => email.replace('@', '\u200b@');

function useAccountRows(): AccountListRow[] {
  const navigation = useAppStackNavigation();
  const { id, name, legal_country, passwordless_account } = useSelector(profileSelector);
  const email = useSelector(userEmailSelector);
  const hasPassword = !APP_CONFIG.HIDE_PASSWORD_INPUT && !passwordless_account;
  const password: AccountListRow = {
    title: translate('userProfile.password'),
    value: translate('userProfile.change'),
    onPress: () => navigation.push(AppStackRouteNames.ChangePassword),
    testID: 'change-password',
  };
  // Of a profile that couldn't be loaded nobody knows what it lacks.
  const missing = id ? translate('userProfile.missing') : UNKNOWN;
  const country = legal_country && translate(`country.${legal_country}`);
  return [
    { title: translate('userProfile.name'), value: name || missing },
    { title: translate('userProfile.email'), value: email ? breakBeforeHost(email) : missing },
    ...(hasPassword ? [password] : []),
    { title: translate('userProfile.country'), value: country || missing },
  ];
}

/** Says so when the closure of the account is cancelled while the screen is open. */
function useClosureNews() {
  const isClosing = useSelector(profileSelector).pending_deletion;
  const wasClosing = useRef(isClosing);
  useEffect(() => {
    if (wasClosing.current && isClosing === false) {
      SnackbarProvider.show(SNACKBAR_CONFIG.SUCCESS_ACCOUNT_CLOSURE_CANCELLED);
    }
    wasClosing.current = isClosing;
  }, [isClosing]);
}

/** Who the account belongs to, its password, and the way to close it. */
export function PersonalDetails() {
  const navigation = useAppStackNavigation();
  const { id, legal_country } = useSelector(profileSelector);
  const isFetching = useSelector(profileFetchingSelector);
  const rows = useAccountRows();
  useClosureNews();
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('userProfile.title')} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}>
        <CardList>
          {rows.map(({ value, ...row }) =>
            row.onPress ? (
              <ListItem
                key={row.title}
                {...row}
                trailingComponent={<ListItemButton label={value} />}
              />
            ) : (
              <ListFact key={row.title} title={row.title} value={value} />
            ),
          )}
        </CardList>
        {legal_country && (
          <Box px="8" pb="16">
            <Text variant="footnote.body">{translate('userProfile.countryInfo')}</Text>
          </Box>
        )}
        <Button
          variant="text"
          action="caution"
          label={translate('userProfile.buttonTitleCloseAccount')}
          onPress={() => navigation.push(AppStackRouteNames.CloseAccount)}
          testID="button-close-account"
        />
      </ScrollView>
      <LoadingOverlay visible={isFetching && !id} />
    </ScreenFrame>
  );
}
