import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { Accordian, AccordianPrimaryText } from '#/components/Molecules/Accordian/Accordian';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { APP_CONFIG } from '#/config/appConfig';
import { getAnimation } from '#/config/pictures';
import { formatEnelXId } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getEVSE, getEVSEError, isFetchingEVSEs } from '#/redux/evses/slice';
import type { EvseRecord } from '#/redux/evses/types';
import { DISC_TINT } from '#/theme/brandColour';
import { getErrorMessage } from '#/utils/validators';
import { isEnelX } from '../../isEnelX';
import { useLoadCharger } from '../../useLoadCharger';
import { useChargerStep } from '../useChargerStep';

const TEST_IDS = {
  BACK: 'button-chargerDetail-back',
  CONTINUE: 'button-chargerDetail-continue',
  HEADLINE: 'text-chargerDetail-headline',
  TITLE: 'text-chargerDetail-title',
} as const;

const Row = ({ label, value }: { label: string; value: string }) => (
  <ListItem
    title={label}
    trailingComponent={
      <Text variant="body.regular" textAlign="right">
        {value}
      </Text>
    }
  />
);

const Details = ({ charger }: { charger: EvseRecord }) => (
  <CardList>
    {!isEnelX(charger) && (
      <Row label={translate('chargerConfirmScreen.serialNumber')} value={charger.serial_number} />
    )}
    <Row label={translate('chargerConfirmScreen.manufacturer')} value={charger.make} />
    <Row label={translate('chargerConfirmScreen.model')} value={charger.model} />
  </CardList>
);

/** What is being set up, or why it can't be told. */
export function ConfirmChargerDetails() {
  const navigation = useAppStackNavigation();
  const charger = useSelector(getEVSE);
  const isLoading = useSelector(isFetchingEVSEs);
  const error = useSelector(getEVSEError);
  const { isOnboarding, finishStep } = useChargerStep();
  const load = useLoadCharger();
  const isPending = charger?.lifecycle_state === 'PENDING';
  const source = getAnimation(isPending ? 'chargerPending' : 'chargerSuccess');

  // Before anything shows: the store may still hold the charger before this one.
  useLayoutEffect(load, [load]);
  // The app loads it again whenever the network returns, which covers nothing that is known.
  const [hasLoaded, setHasLoaded] = useState(false);
  useEffect(() => (isLoading ? () => setHasLoaded(true) : undefined), [isLoading]);

  const Footer = useCallback(() => {
    const openDetails = () =>
      navigation.push(AppStackRouteNames.ChargerDetails, {
        fromScene: AppStackRouteNames.ConfirmChargerDetails,
      });
    return (
      <Button
        variant="filled"
        action="primary"
        label={translate('Continue')}
        onPress={isOnboarding ? finishStep : openDetails}
        testID={TEST_IDS.CONTINUE}
      />
    );
  }, [navigation, isOnboarding, finishStep]);

  const page = {
    FooterComponent: Footer,
    loading: isLoading && !(hasLoaded && charger),
    onNavRightIconPress: () =>
      navigation.push(AppStackRouteNames.Webview, {
        source: APP_CONFIG.CHARGER_DATA_INCORRECT_URL,
      }),
    testIDButtonBack: TEST_IDS.BACK,
    testIDHeadline: TEST_IDS.HEADLINE,
    testIDTitle: TEST_IDS.TITLE,
  };
  if (!charger) {
    return (
      <OnboardingContainer {...page}>
        {!isLoading && <LoadFailure error={error} onRetry={load} />}
      </OnboardingContainer>
    );
  }
  return (
    <OnboardingContainer
      {...page}
      animation={source && { source, loop: false, colorFilters: DISC_TINT }}
      headline={translate(
        isPending ? 'chargerConfirmScreen.headlinePending' : 'chargerConfirmScreen.headline',
      )}
      title={`${charger.make ?? ''} ${charger.model ?? ''}`}
      subtitle={
        isEnelX(charger) && charger.serial_number ? formatEnelXId(charger.serial_number) : undefined
      }
      errorMessage={getErrorMessage(error)}
    >
      {isPending && (
        <Box mb="16">
          <Accordian
            variant="info"
            hasBottomBorder={false}
            title={translate('chargerDetails.pendingExplanation')}
          >
            <AccordianPrimaryText>
              {translate('chargerDetails.pendingExplanationBody')}
            </AccordianPrimaryText>
          </Accordian>
        </Box>
      )}
      <Details charger={charger} />
    </OnboardingContainer>
  );
}
