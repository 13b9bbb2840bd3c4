import type { Action } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { ActivityIndicator } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { LargeTitleNavBar } from '#/components/Organisms/LargeTitleNavBar/LargeTitleNavBar';
import { API_CONFIG } from '#/config/apiConfig';
import { isKnown } from '#/i18n/currency';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { RootState } from '#/redux/rootReducer';
import {
  getSubscriptionHistoryRequest,
  getSubscriptionTiersRequest,
  getSubscriptionUsageRequest,
  subscriptionActiveTierIDSelector,
  subscriptionHistoryPayloadSelector,
  subscriptionSelectedTierIDSelector,
  subscriptionTiersPayloadSelector,
  subscriptionUsagePayloadSelector,
} from '#/redux/subscriptions/slice';
import { BRAND_COLOUR } from '#/theme/brandColour';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { SubscriptionHistoryList } from './history/SubscriptionHistoryList';
import { NoPlans } from './NoPlans';
import { getPresentableSubscriptionTier } from './plans';
import { SubscriptionPlanBar } from './SubscriptionPlanBar';
import { SubscriptionUsage } from './SubscriptionUsage';

const REQUESTS = {
  tiers: getSubscriptionTiersRequest,
  usage: getSubscriptionUsageRequest,
  history: getSubscriptionHistoryRequest,
} satisfies Record<string, () => Action>;
type Part = keyof typeof REQUESTS;
const PARTS = Object.keys(REQUESTS) as Part[];

/** What the tab shows comes by three requests, each of which may fail by itself. */
function useParts() {
  const dispatch = useDispatch();
  const state = useSelector(({ subscriptions }: RootState) => subscriptions);
  const request = useCallback(
    (parts: Part[]) => {
      for (const part of parts) dispatch(REQUESTS[part]());
    },
    [dispatch],
  );
  useLoadWhenShown(
    useCallback(() => request(PARTS), [request]),
    PARTS.some((part) => state[part].error),
  );
  const missing = PARTS.filter((part) => state[part].payload === undefined);
  const failed = missing.filter((part) => state[part].error && !state[part].fetching);
  return {
    isLoading: missing.length > failed.length,
    failure: failed.length > 0 && { error: state[failed[0]].error, retry: () => request(failed) },
    isPlanKnown: !missing.includes('tiers') && !missing.includes('usage'),
  };
}

/** The user's plan and what is left of it; who has none is led to the choice. */
function CurrentPlan() {
  const tiers = useSelector(subscriptionTiersPayloadSelector);
  const navigation = useAppStackNavigation();
  const usage = useSelector(subscriptionUsagePayloadSelector);
  const history = useSelector(subscriptionHistoryPayloadSelector);
  const activeId = useSelector(subscriptionActiveTierIDSelector);
  const selectedId = useSelector(subscriptionSelectedTierIDSelector);
  const plan = getPresentableSubscriptionTier(tiers, activeId, selectedId);
  const hasChosen = isKnown(activeId) || isKnown(selectedId);
  const choose = () =>
    navigation.push(AppStackRouteNames.SubscriptionTierSelection, { openingScreen: 'plan' });
  if (!tiers?.length) return <NoPlans />;
  if (!plan) {
    return (
      <Box gap="16" py="24">
        <Text variant="body.regular" textAlign="center">
          {translate(hasChosen ? 'subscriptionPlan.tierGoneText' : 'subscriptionPlan.noTierText')}
        </Text>
        <Button
          variant="filled"
          action="primary"
          label={translate('tierSelection.cta')}
          onPress={choose}
          testID="button-plan-choose"
        />
      </Box>
    );
  }
  const { isActive, tier } = plan;
  const next = isActive && selectedId !== activeId && tiers.find(({ id }) => id === selectedId);
  return (
    <Box gap="24" pb="24">
      {history && (
        <Box gap="8">
          <SubscriptionPlanBar
            subscription={tier}
            active={isActive}
            startDate={history.subscription_start_date}
            onPress={choose}
          />
          {next && (
            <SubscriptionPlanBar
              subscription={next}
              active={false}
              startDate={history.subscription_start_date}
            />
          )}
        </Box>
      )}
      <SubscriptionUsage isActive={isActive} tier={tier} usage={usage} />
    </Box>
  );
}

function Content() {
  const { failure, isLoading, isPlanKnown } = useParts();
  const history = useSelector(subscriptionHistoryPayloadSelector);
  if (isLoading) {
    return (
      <Box flex={1} justifyContent="center">
        <ActivityIndicator size="large" color={BRAND_COLOUR} testID="subscription-plan-loader" />
      </Box>
    );
  }
  return (
    <SubscriptionHistoryList
      history={history}
      viewingAll={false}
      headerComponent={
        <>
          {isPlanKnown && <CurrentPlan />}
          {failure && <LoadFailure error={failure.error} onRetry={failure.retry} />}
        </>
      }
    />
  );
}

/** The energy plan: what it costs, what is left of it, and the months before. */
export const SubscriptionPlan = () => (
  <ScreenFrame testID="screen-subscription-plan">
    <LargeTitleNavBar title={translate('planTab.title')} />
    {API_CONFIG.SUBSCRIPTION_TIERS_URL ? <Content /> : <NoPlans />}
  </ScreenFrame>
);
