import { type ComponentProps, useState } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { FeatureIcons } from '#/components/legacy/Animations/featureIcons';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import {
  CenterModal,
  ModalButtonGroup,
  ModalHeading,
  ModalText,
} from '#/components/Molecules/CenterModal/CenterModal';
import { ListNote } from '#/components/Molecules/ListItem/ListNote';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { APP_CONFIG, isHallixNYApp } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { popTo, replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import {
  completeVehicleWebAuthRequest,
  getAccountLinkError,
  getAccountLinkFetching,
  getTeslaAuthType,
  getVehicleAuthUrl,
  linkAccountFailure,
} from '#/redux/accountLink/slice';
import { getIsUsingSecureCredentialService, isEVSetupInBeta } from '#/redux/evSetup/slice';
import { getEVSE } from '#/redux/evses/slice';
import { isOnboardingInProgress } from '#/redux/onboarding/slice';
import {
  createVehicleFromTrimRequest,
  getSetUpError,
  isSettingUpCar,
} from '#/redux/vehicleCreation/slice';
import { useModal } from '#/utils/hooks/useModal';
import { LogoutButton } from '../onboarding/LogoutButton';
import { FailureMessage } from '../support/FailureMessage';
import { openVehicleAuthFlow } from './signIn/vehicleAuth';
import { useNavigateOnCarAuthSuccess } from './useNavigateOnCarAuthSuccess';

type Picture = ComponentProps<typeof Image>['source'];

const MAKE_PICTURES: Readonly<Record<string, Picture>> = {
  Tesla: images.connectTesla,
  Volkswagen: images.connectVolkswagen,
};

type Benefit = {
  picture?: Picture;
  /** Where the edition has no picture. */
  icon: IconDescriptor;
  title: TranslationKey;
  subtitle: TranslationKey;
};

const BENEFITS: Benefit[] = [
  {
    picture: isHallixNYApp() ? images.smartCharging : images.charger,
    icon: { set: 'regular', name: 'Plug' },
    title: 'carApiInfoScreen.itemTitle1',
    subtitle: 'carApiInfoScreen.itemSubtitle1',
  },
  {
    picture: isHallixNYApp() ? images.save : images.piggyBank,
    icon: FeatureIcons.SMART_CHARGE_ICON,
    title: 'carApiInfoScreen.itemTitle2',
    subtitle: 'carApiInfoScreen.itemSubtitle2',
  },
  {
    picture: images.carPoint,
    icon: { set: 'regular', name: 'Road' },
    title: 'carApiInfoScreen.itemTitle3',
    subtitle: 'carApiInfoScreen.itemSubtitle3',
  },
];

/** Nothing steers the charging where the app only reads. */
const SHOWN_BENEFITS = APP_CONFIG.READ_ONLY ? [BENEFITS[0], BENEFITS[2]] : BENEFITS;

const DetailItem = ({ picture, icon, title, subtitle }: Benefit) => (
  <ContentCard alignItems="center" justifyContent="center" gap="8" minHeight={188}>
    {picture ? (
      <Image source={picture} style={{ width: 96, height: 96 }} resizeMode="contain" />
    ) : (
      <Icon {...icon} size="sizing.64" fill="icon.default.fill" />
    )}
    <Text variant="body.semibold" textAlign="center">
      {translate(title)}
    </Text>
    <Text variant="body.regular" color="neutral.11" textAlign="center">
      {translate(subtitle)}
    </Text>
  </ContentCard>
);

/** What becomes of the user's login. */
function PrivacyNote({ secureCredentialService }: { secureCredentialService: boolean }) {
  const navigation = useAppStackNavigation();
  const texts = secureCredentialService
    ? 'tipBubbleInfoCredentialService'
    : 'tipBubbleInfoAuthToken';
  const openInfo = () =>
    navigation.navigate(AppStackRouteNames.ConnectCarInfo, { secureCredentialService });
  return (
    <ListNote withBackground>
      {translate(`${texts}.subtitle`)}
      {translate(`${texts}.subtitleMedium`)}
      {translate(`${texts}.subtitleContinued`)}
      {'\u00a0'}
      <Text
        variant="footnote.body"
        textDecoration="text.textDecoration.underline"
        accessibilityRole="link"
        onPress={openInfo}
      >
        {translate('tipBubbleInfoAuthToken.textLink')}
      </Text>
    </ListNote>
  );
}

type SkipModalProps = {
  carMake: string;
  visible: boolean;
  onCancel: () => void;
  onSkip: () => void;
};

const SkipModal = ({ carMake, visible, onCancel, onSkip }: SkipModalProps) => (
  <CenterModal visible={visible} onRequestClose={onCancel} testID="carApiInfoScreen-modal">
    <ModalHeading>{translate('carApiInfoScreen.modalTitle')}</ModalHeading>
    <ModalText>{translate('carApiInfoScreen.modalText', { carMake })}</ModalText>
    <ModalButtonGroup>
      <Button
        variant="filled"
        action="primary"
        label={translate('carApiInfoScreen.modalButton1Title')}
        onPress={onCancel}
        testID="button-skip-cancel"
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('carApiInfoScreen.modalButton2Title', { carMake })}
        onPress={onSkip}
        testID="button-skip-continue"
      />
    </ModalButtonGroup>
  </CenterModal>
);

/** Starts the sign-in to the car maker's account. */
function useConnect() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { carId, carMakeName, trimId } = useAppRoute<'CarApiInfo'>().params;

  const signIn = (trim: number, url: string, provider: string) =>
    openVehicleAuthFlow(url, {
      onSuccess: (authCode, address) => {
        replace(AppStackRouteNames.Loading);
        const redirectUrl = provider === 'smartcar' ? null : address;
        dispatch(
          completeVehicleWebAuthRequest({ authCode, carId, provider, redirectUrl, trimId: trim }),
        );
      },
      onError: () => {
        popTo(AppStackRouteNames.CarApiInfo);
        const message = translate('errorMessage.generic', { email: APP_CONFIG.EMAIL_SUPPORT });
        dispatch(linkAccountFailure({ error: { message } }));
      },
    });

  return () => {
    if (carMakeName === 'Tesla') dispatch(getTeslaAuthType());
    else if (trimId) {
      const onSuccess = (url: string, provider: string) => {
        if (navigation.isFocused()) signIn(trimId, url, provider);
      };
      dispatch(getVehicleAuthUrl({ trimId, onSuccess }));
    }
  };
}

/** Asks to link the car to its maker's account, and says what that is good for. */
export function CarApiInfo() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { params } = useAppRoute<'CarApiInfo'>();
  const { carMakeName: carMake = '', showBackButton = true } = params;
  const hasCharger = Boolean(useSelector(getEVSE));
  const isOnboarding = useSelector(isOnboardingInProgress);
  const isInBeta = useSelector(isEVSetupInBeta) && carMake !== 'Tesla';
  const isCheckedSecure = useSelector(getIsUsingSecureCredentialService);
  const isLinking = useSelector(getAccountLinkFetching);
  const isCreating = useSelector(isSettingUpCar);
  const isBusy = isLinking || isCreating;
  const linkError = useSelector(getAccountLinkError);
  const setUpError = useSelector(getSetUpError);
  const skipModal = useModal();
  const [wasTried, setWasTried] = useState(false);
  const connect = useConnect();
  // A link that fails keeps no newcomer out of the app: the charger may steer the car as well.
  // While a car is on its way, a press would add a second one: no cover lies over the bar.
  const isSkippable = (hasCharger || (isOnboarding && wasTried)) && !params.hideSkip && !isBusy;

  useNavigateOnCarAuthSuccess(params);
  useScreenBack(() => {
    if (showBackButton) navigation.goBack();
  });

  return (
    <ScreenFrame>
      <NavBar
        hasBackButton={showBackButton}
        topRightButtonTitle={translate('Skip')}
        onTopRightButtonPress={isSkippable ? skipModal.openModal : undefined}
        testIDTopRightButton="button-navbar-right-skip"
      />
      <ScrollView contentContainerStyle={{ gap: 16, paddingHorizontal: 16, paddingBottom: 16 }}>
        <Box alignItems="center" gap="8">
          <Image
            source={MAKE_PICTURES[carMake] ?? images.connectGeneric}
            style={{ width: 120, height: 120 }}
            resizeMode="contain"
          />
          <Text variant="title.sm" textAlign="center" accessibilityRole="header">
            {translate(isInBeta ? 'carApiInfoScreen.titleInBeta' : 'carApiInfoScreen.title', {
              carMake,
            })}
          </Text>
          <Text variant="body.regular" textAlign="center">
            {translate('carApiInfoScreen.subtitle', { carMake })}
          </Text>
        </Box>
        {SHOWN_BENEFITS.map((benefit) => (
          <DetailItem key={benefit.title} {...benefit} />
        ))}
        <Box borderRadius="cards.default" background="text.list.rowNote.background.fill" p="8">
          <PrivacyNote
            secureCredentialService={params.secureCredentialService ?? isCheckedSecure ?? false}
          />
        </Box>
      </ScrollView>
      <StickyBottomNav>
        <FailureMessage about={carMake} error={setUpError} />
        <FailureMessage about={carMake} error={linkError} />
        <Button
          variant="filled"
          action="primary"
          label={translate('carApiInfoScreen.buttonTitle')}
          onPress={() => {
            setWasTried(true);
            connect();
          }}
          testID="button-car-api-continue"
        />
        {!showBackButton && <LogoutButton testID="button-car-api-logout" />}
      </StickyBottomNav>
      <SkipModal
        carMake={carMake}
        visible={skipModal.visible}
        onCancel={skipModal.closeModal}
        onSkip={() => {
          skipModal.closeModal();
          dispatch(createVehicleFromTrimRequest());
        }}
      />
      <LoadingOverlay visible={isBusy} />
    </ScreenFrame>
  );
}
