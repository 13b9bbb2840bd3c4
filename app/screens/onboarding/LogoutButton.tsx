import { Button } from '#/components/Atoms/Button/Button';
import { translate } from '#/i18n/translator';
import { useOauthLogout } from './useOauthLogout';

/** For places that have no other way out. */
export function LogoutButton({ testID }: { testID: string }) {
  const { logout } = useOauthLogout();
  return (
    <Button
      variant="text"
      action="primary"
      label={translate('accountScreen.logOut')}
      onPress={logout}
      testID={testID}
    />
  );
}
