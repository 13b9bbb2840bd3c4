import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CarExternalApiState, OnboardingStep } from '#/config/enumerations';
import {
  accountLinkSuccessSelector,
  completeCarAuthSuccessSelector,
} from '#/redux/accountLink/slice';
import { carSelector } from '#/redux/carsById/slice';
import { isOnboardingInProgress, nextOnboardingStep } from '#/redux/onboarding/slice';
import type { RootState } from '#/redux/rootReducer';
import { carStatusByIdSelector } from '#/redux/statusByCarId/slice';

/** Whether a car can charge smart by itself: then a charger isn't needed for it. */
const isCarLinkedSelector = (state: RootState) =>
  [carStatusByIdSelector(state), carSelector(state)].some(
    (car) => car?.external_api_state === CarExternalApiState.Authorised,
  ) ||
  accountLinkSuccessSelector(state) ||
  completeCarAuthSuccessSelector(state);

/** The charger is a step of the onboarding, and can be added later just as well. */
export function useChargerStep() {
  const dispatch = useDispatch();
  const isOnboarding = useSelector(isOnboardingInProgress);
  const isCarLinked = useSelector(isCarLinkedSelector);
  const finishStep = useCallback(() => {
    dispatch(nextOnboardingStep({ currentStep: OnboardingStep.ChargerSetup }));
  }, [dispatch]);
  return { isOnboarding, isCarLinked, canSkip: isOnboarding && isCarLinked, finishStep };
}
