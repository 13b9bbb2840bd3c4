import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { LargeChip } from '#/components/Molecules/Chip/Chip';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { CarExternalApiState, OnboardingStep } from '#/config/enumerations';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { replace } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import { getAuthenticatedNewCarsSelector } from '#/redux/accountLink/slice';
import { carsByIdSelector, getCarDetail } from '#/redux/carsById/slice';
import type { Car } from '#/redux/carsById/types';
import { getCarBeingCreated } from '#/redux/evSetup/slice';
import { isOnboardingInProgress, nextOnboardingStep } from '#/redux/onboarding/slice';
import type { RootState } from '#/redux/rootReducer';
import { useLeaveCarSetup } from './useLeaveCarSetup';

const TEST_IDS = {
  CAR_DETAIL_BACK_BUTTON: 'button-carDetail-back',
  CAR_DETAIL_CONTINUE_BUTTON: 'button-carDetail-continue',
  CAR_DETAIL_TITLE: 'text-carDetail-title',
} as const;

/** What ends the set-up: the next step of the onboarding, or the screen where it was started. */
function useWaysOn() {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const leave = useLeaveCarSetup();
  if (!isOnboarding) return { label: translate('Okay'), goOn: leave, goBack: leave };
  return {
    label: translate('Continue'),
    goOn: () => dispatch(nextOnboardingStep({ currentStep: OnboardingStep.CarSetup })),
    goBack: () => replace(AppStackRouteNames.Welcome, { finishedSteps: { CAR_SETUP: 'done' } }),
  };
}

function GoOnButton() {
  const { label, goOn } = useWaysOn();
  return (
    <Button
      variant="filled"
      action="primary"
      label={label}
      onPress={goOn}
      testID={TEST_IDS.CAR_DETAIL_CONTINUE_BUTTON}
    />
  );
}

const isCarIntegrationSupported = ({ evSetup }: RootState) =>
  evSetup.carBeingCreated?.make?.name === 'Tesla' || evSetup.authSupportedTrim === true;

/** The car that was created or linked last, or whose trim has been changed in its settings. */
function getCarSetUp(state: RootState): Car | undefined {
  const { cars, selectedCar, selectedCarById } = carsByIdSelector(state);
  const changed = selectedCar ?? selectedCarById;
  return (
    state.vehicleCreation.car ??
    getAuthenticatedNewCarsSelector(state)?.[0] ??
    cars?.find(({ id }) => id === changed)
  );
}

const isCarAccountConnected = (state: RootState) =>
  getCarSetUp(state)?.external_api_state === CarExternalApiState.Authorised;

const AccountChip = () =>
  useSelector(isCarAccountConnected) ? (
    <LargeChip>{translate('confirmCarDetailsScreen.statusConnected')}</LargeChip>
  ) : (
    <LargeChip variant="caution">
      {translate('confirmCarDetailsScreen.statusNotConnected')}
    </LargeChip>
  );

/** The maker's account may hold another car than the one that was chosen. */
function useCarNames() {
  const chosen = useSelector(getCarBeingCreated);
  const car = useSelector(getCarSetUp);
  const getName = (part: 'make' | 'model' | 'trim') =>
    car?.trim ? getCarDetail(car, part).name : chosen?.[part]?.name;
  const isChosen = !car?.trim || car.trim.id === chosen?.trim?.id;
  return {
    make: getName('make'),
    model: getName('model'),
    trim: getName('trim'),
    regPlate: isChosen ? chosen?.regPlate?.name : undefined,
  };
}

/** Confirms the car that was just created or linked. */
export function ConfirmCarDetails() {
  const { carName } = useAppRoute<'ConfirmCarDetails'>().params;
  const { make, model, regPlate, trim } = useCarNames();
  const hasAccount = useSelector(isCarIntegrationSupported);
  const { goBack } = useWaysOn();
  useScreenBack(goBack);

  const rows: [title: string, value: ReactNode][] = [
    [translate('confirmCarDetailsScreen.statusTitle'), hasAccount && <AccountChip />],
    [translate('RegNumber'), regPlate],
    [translate('CarMake'), make],
    [translate('CarModel'), model],
    [translate('CarTrim'), trim],
  ];
  return (
    <OnboardingContainer
      onBackPress={goBack}
      testIDButtonBack={TEST_IDS.CAR_DETAIL_BACK_BUTTON}
      illustrationProps={{ name: 'CarSetupSuccess', width: 175, height: 123 }}
      headline={translate('confirmCarDetailsScreen.headline')}
      title={carName ?? [make, model, trim].filter(Boolean).join(' ')}
      testIDTitle={TEST_IDS.CAR_DETAIL_TITLE}
      FooterComponent={GoOnButton}
    >
      <CardList>
        {rows.map(
          ([title, value]) =>
            Boolean(value) && (
              <ListItem
                key={title}
                title={title}
                trailingComponent={
                  typeof value === 'string' ? (
                    <Text variant="body.regular" textAlign="right">
                      {value}
                    </Text>
                  ) : (
                    value
                  )
                }
              />
            ),
        )}
      </CardList>
    </OnboardingContainer>
  );
}

type CarDetailItemProps = { item: Car; carNumber: number };

const CarDetailItem = ({ item, carNumber }: CarDetailItemProps) => {
  const isOnline = item.external_api_state === CarExternalApiState.Authorised;
  const { vin, trim } = item;
  // The line may break after the number, which fills it on a small phone.
  const prefix = vin ? `${translate('ConfirmMultiCarDetailsScreen.vin', { vin })}.\u200b` : '';
  return (
    <ListItem
      title={`${item.description} (${carNumber})`}
      subtitle={`${prefix}${trim?.model?.model ?? ''}`}
      trailingComponent={
        <LargeChip variant={isOnline ? 'default' : 'caution'}>
          {translate(isOnline ? 'online' : 'offline')}
        </LargeChip>
      }
      testID="car-detail-item"
    />
  );
};

/** Lists all cars that one account has brought. */
export function ConfirmMultiCarDetails() {
  const cars = useSelector(getAuthenticatedNewCarsSelector) ?? [];
  const { goBack } = useWaysOn();
  useScreenBack(goBack);
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        onBackPress={goBack}
        testIDBackButton={TEST_IDS.CAR_DETAIL_BACK_BUTTON}
      />
      <ScrollView contentContainerStyle={{ gap: 16, paddingHorizontal: 16 }}>
        {images.multipleEvs && (
          <Image
            source={images.multipleEvs}
            style={{ width: '100%', height: 180 }}
            resizeMode="contain"
          />
        )}
        <Text variant="title.sm" textAlign="center" accessibilityRole="header">
          {translate('ConfirmMultiCarDetailsScreen.title')}
        </Text>
        {cars.length > 0 && (
          <CardList>
            {cars.map((car, index) => (
              <CarDetailItem key={car.id} item={car} carNumber={index + 1} />
            ))}
          </CardList>
        )}
      </ScrollView>
      <StickyBottomNav withShadow={false}>
        <Text variant="footnote.body" textAlign="center">
          {translate('ConfirmMultiCarDetailsScreen.infoCard')}
        </Text>
        <GoOnButton />
      </StickyBottomNav>
    </ScreenFrame>
  );
}
