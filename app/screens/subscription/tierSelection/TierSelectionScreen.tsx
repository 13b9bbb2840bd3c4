import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { InfoSegment } from '#/components/Molecules/InfoItem/InfoSegment';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { FlatList } from '#/components/Molecules/ScreenFrame/scrollers';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStep } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { nextOnboardingStep } from '#/redux/onboarding/slice';
import { isSaving } from '#/redux/saving';
import {
  getSubscriptionTiersRequest,
  getSubscriptionUsageRequest,
  pushSelectedSubscriptionTierRequest,
  subscriptionSelectedTierIDSelector,
  subscriptionTiersErrorSelector,
  subscriptionTiersFetchingSelector,
  subscriptionTiersPayloadSelector,
} from '#/redux/subscriptions/slice';
import type { SubscriptionTier } from '#/redux/subscriptions/types';
import { setOnboardingStatus } from '#/utils/devicePreferences';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { NoPlans } from '../NoPlans';
import { SubscriptionConfirmationModal } from './SubscriptionConfirmationModal';
import { SubscriptionTierRow } from './SubscriptionTierRow';

const { SubscriptionTierSelection } = OnboardingStep;

const TierSelectionVerticalSeparator = () => <Box height={16} />;

/** Sends the choice, says when it begins, and goes on from there. */
function useChoose() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { openingScreen } = useAppRoute<'SubscriptionTierSelection'>().params;
  const isStep = openingScreen !== 'plan';
  const goOn = () => {
    if (isStep) dispatch(nextOnboardingStep({ currentStep: SubscriptionTierSelection }));
    else navigation.goBack();
  };
  const choose = (selectedTierId: number) => {
    SnackbarProvider.hide();
    dispatch(
      pushSelectedSubscriptionTierRequest({
        selectedTierId,
        onSuccess: ({ startDate, tier }) => {
          if (isStep) setOnboardingStatus({ [SubscriptionTierSelection]: 'done' });
          BottomModalProvider.show({
            children: (
              <SubscriptionConfirmationModal
                selectedTier={tier}
                startDate={startDate}
                onPress={goOn}
              />
            ),
          });
        },
        onError: SnackbarProvider.showFailure,
      }),
    );
  };
  return { isStep, goOn, choose };
}

/** By then the tip below the chosen plan has opened. */
const TIP_OPENS = 100;

/** Keeps the chosen plan in sight, and its tip. */
function useShowChosen(index: number) {
  const list = useRef<FlatList<SubscriptionTier>>(null);
  useEffect(() => {
    if (index < 0) return;
    const show = () => list.current?.scrollToIndex({ index, viewPosition: 0.5 });
    const timer = setTimeout(show, TIP_OPENS);
    return () => clearTimeout(timer);
  }, [index]);
  // Far down in a long list it isn't drawn yet.
  return { ref: list, onScrollToIndexFailed: () => {} };
}

/** The choice of an energy plan. */
export function TierSelectionScreen() {
  const dispatch = useDispatch();
  const tiers = useSelector(subscriptionTiersPayloadSelector);
  const isLoading = useSelector(subscriptionTiersFetchingSelector) && !tiers;
  const error = useSelector(subscriptionTiersErrorSelector);
  const isChoosing = useSelector(isSaving(pushSelectedSubscriptionTierRequest));
  const savedId = useSelector(subscriptionSelectedTierIDSelector);
  const [pressedId, setPressedId] = useState<number>();
  // A plan that is no longer offered can't be chosen again.
  const chosenId = pressedId ?? tiers?.find(({ id }) => id === savedId)?.id;
  const { isStep, goOn, choose } = useChoose();
  // A newcomer gets on without a plan when there is none, or none can be loaded.
  const hasNone = isStep && (tiers ? tiers.length === 0 : Boolean(error));
  const showChosen = useShowChosen(tiers?.findIndex(({ id }) => id === chosenId) ?? -1);
  const load = useCallback(() => {
    dispatch(getSubscriptionTiersRequest());
    dispatch(getSubscriptionUsageRequest());
  }, [dispatch]);
  useLoadWhenShown(load);
  return (
    <OnboardingStepContainer
      title={translate('tierSelection.title')}
      description={translate('tierSelection.description')}
      grow={0}
      forceNoScroll
      fetching={isLoading}
      childrenContainerStyle={{ flex: 1 }}
    >
      <FlatList
        {...showChosen}
        data={tiers ?? []}
        extraData={chosenId}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SubscriptionTierRow tier={item} selectedTierId={chosenId} onPress={setPressedId} />
        )}
        ItemSeparatorComponent={TierSelectionVerticalSeparator}
        ListEmptyComponent={
          error && !isLoading ? <LoadFailure error={error} onRetry={load} /> : tiers && <NoPlans />
        }
      />
      <Box mx={-16}>
        <StickyBottomNav withShadow={false}>
          <InfoSegment icon="CircleQuestion" text={translate('tierSelection.info')} />
          <Button
            variant="filled"
            action="primary"
            label={translate(hasNone ? 'Continue' : 'tierSelection.cta')}
            inactive={!hasNone && chosenId === undefined}
            loading={isChoosing}
            onPress={() => {
              if (hasNone) goOn();
              else if (chosenId !== undefined) choose(chosenId);
            }}
            testID="button-plan-select"
          />
        </StickyBottomNav>
      </Box>
    </OnboardingStepContainer>
  );
}
