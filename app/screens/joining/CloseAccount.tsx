import { useEffect } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { Note } from '#/components/Molecules/Note/Note';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { SNACKBAR_CONFIG } from '#/components/Molecules/Snackbar/messages';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG, getIsCoreApp, getPrivacyPolicyURL } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames, type TabRouteName, TabRouteNames } from '#/navigation/routeNames';
import { useHasRewards, useTabBarConfig } from '#/navigation/tabs/useTabBarConfig';
import { isSaving } from '#/redux/saving';
import {
  clearUserProfileError,
  getLegalCountry,
  getUserProfileRequest,
  isDeletionPendingSelector,
  patchUserProfileRequest,
} from '#/redux/userProfile/slice';
import { pctWidth } from '#/theme/metrics';
import { isUnanswered } from '#/utils/rest/errors';

const getThirdIcon = (tabs: TabRouteName[]) => {
  if (!tabs.includes(TabRouteNames.BillCredits)) return 'Gift';
  return APP_CONFIG.CURRENCY === 'USD' ? 'CircleDollar' : 'CircleSterling';
};

export const CloseAccountConstants = (tabs: TabRouteName[]) =>
  ({
    bullet1Icon: 'CarSideBolt',
    bullet2Icon: 'LocationDot',
    bullet3Icon: getThirdIcon(tabs),
  }) as const;

function Picture({ isPending }: { isPending: boolean }) {
  const { closeAccountInProgress, closeAccountRequest } = images;
  if (getIsCoreApp() && closeAccountInProgress && closeAccountRequest) {
    return (
      <Image
        source={isPending ? closeAccountInProgress : closeAccountRequest}
        resizeMode="contain"
        style={{ width: '100%', height: pctWidth(50) }}
      />
    );
  }
  return (
    <Box alignSelf="center" background="secondary.12" borderRadius="base.lg" p="24">
      <Icon
        set="regular"
        name={isPending ? 'ArrowsRotate' : 'Trash'}
        size="sizing.120"
        fill="neutral.1"
      />
    </Box>
  );
}

/** What a closed account can no longer do. */
function Losses() {
  const { bullet1Icon, bullet2Icon, bullet3Icon } = CloseAccountConstants(useTabBarConfig());
  const rows: [isShown: boolean | undefined, icon: IconName<'regular'>, text: TranslationKey][] = [
    [!APP_CONFIG.READ_ONLY, bullet1Icon, 'closeAccount.bullet1'],
    [true, bullet2Icon, 'closeAccount.bullet2'],
    [useHasRewards(), bullet3Icon, 'closeAccount.bullet3'],
    [APP_CONFIG.REDUCE_CARBON_EMISSIONS_BULLET_POINT, 'CloudBolt', 'closeAccount.bullet4'],
  ];
  return (
    <CardList>
      {rows
        .filter(([isShown]) => isShown)
        .map(([, icon, text]) => (
          <ListItem
            key={text}
            title={translate(text)}
            leadingComponent={<ContainedIcon set="regular" name={icon} variant="white" />}
          />
        ))}
    </CardList>
  );
}

const CENTRED = {
  p: { textAlign: 'center', variant: 'body.regular' },
  span: { textAlign: 'center', variant: 'body.semibold' },
} as const;

const Pending = () => (
  <>
    <SubHeading textAlign="center">{translate('closeAccount.headlineInProgress')}</SubHeading>
    <HTMLView value={translate('closeAccount.bodyInProgress')} textPropOverrides={CENTRED} />
  </>
);

const Question = () => (
  <>
    <Text variant="body.regular">{translate('closeAccount.bodyInfo')}</Text>
    <Losses />
  </>
);

/** Asks for the closure of the account, or takes that back while there is time. */
export function CloseAccount() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const isPending = useSelector(isDeletionPendingSelector);
  const country = useSelector(getLegalCountry);
  const isBusy = useSelector(isSaving(patchUserProfileRequest));

  // A closure that couldn't be taken back fails after this screen has gone: it is told all the same.
  const onError = (error: unknown) => {
    // Without an answer nobody knows whether the account is being closed.
    if (isUnanswered(error)) dispatch(getUserProfileRequest());
    SnackbarProvider.show({
      ...SNACKBAR_CONFIG.ERROR_GENERIC,
      onClose: () => dispatch(clearUserProfileError()),
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change that shows hasn't failed
  useEffect(() => SnackbarProvider.hideFailure(), [isPending]);
  const request = () => {
    SnackbarProvider.hide();
    dispatch(patchUserProfileRequest({ profile: { pending_deletion: !isPending }, onError }));
  };
  const cancel = () => {
    request();
    navigation.pop();
  };
  const openPolicy = () =>
    navigation.push(AppStackRouteNames.Webview, {
      source: getPrivacyPolicyURL(country ?? undefined),
    });

  return (
    <ScreenFrame testID="screen-close-account">
      <NavBar hasBackButton />
      <ScrollView showsVerticalScrollIndicator={false} tabIndex={0}>
        <Box px="16" pb="24" gap="16">
          <Picture isPending={isPending} />
          <Text variant="title.sm" textAlign="center">
            {translate(isPending ? 'closeAccount.titleInProgress' : 'closeAccount.titleInfo')}
          </Text>
          {isPending ? <Pending /> : <Question />}
        </Box>
      </ScrollView>
      <StickyBottomNav>
        <Note message={translate('closeAccount.hint')} onPress={openPolicy} />
        {isPending ? (
          <Button
            variant="filled"
            action="primary"
            label={translate('closeAccount.buttonTitleCancel')}
            onPress={cancel}
          />
        ) : (
          <Button
            variant="filled"
            action="caution"
            label={translate('closeAccount.buttonTitleRequest')}
            onPress={request}
          />
        )}
      </StickyBottomNav>
      <LoadingOverlay visible={isBusy} />
    </ScreenFrame>
  );
}
