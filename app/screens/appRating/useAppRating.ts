import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAppName } from '#/config/appConfig';
import { useDemoMode } from '#/demo/useDemoMode';
import { moment } from '#/i18n/dates';
import { getDateAfterAddingMonths } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { showAlert } from '#/platform/alert';
import { requestStoreReview } from '#/platform/storeReview';
import { selectors } from '#/redux/selectors';
import {
  updateAppDataRequest,
  userProfileInAppRatingRequestEnabledSelector,
} from '#/redux/userProfile/slice';
import { logError } from '#/utils/crashReporting';
import { create } from '#/utils/createStore';
import { useGetSupportEmail } from '../account/supportEmail';

export const AppRatingAnswer = { YES: 'yes', NO: 'no', SKIPPED: 'skipped' } as const;
export type AppRatingAnswer = (typeof AppRatingAnswer)[keyof typeof AppRatingAnswer];

/** After so many months the user may be asked again. */
const MONTHS: Record<AppRatingAnswer, number> = { yes: 6, no: 3, skipped: 3 };

/** Whether the user may be asked now. The server says who is asked at all, and from when on. */
export function useCanStartAppRatingFlow() {
  const { isDemoMode } = useDemoMode();
  const isWanted = useSelector(userProfileInAppRatingRequestEnabledSelector);
  const isLeaving = useSelector(selectors.getUserPendingDeletion);
  const { nextAppRatingRequest: from } = useSelector(selectors.getAppData);
  const isDue = from !== undefined && moment().isSameOrAfter(from);
  return { canStartFlow: Boolean(isWanted) && !isDemoMode && !isLeaving && isDue };
}

/** The date of the last question, from which on it was due. */
const question = create<{ storeName: string; asked?: string }>()(() => ({
  storeName: 'appRating',
  asked: undefined,
}));

function useAskForRating() {
  const dispatch = useDispatch();
  const { nextAppRatingRequest: due } = useSelector(selectors.getAppData);
  const writeFeedback = useGetSupportEmail();
  const appName = getAppName();

  const save = (enjoysApp: AppRatingAnswer) => {
    const nextAppRatingRequest = getDateAfterAddingMonths(MONTHS[enjoysApp]);
    dispatch(updateAppDataRequest({ mobileAppSettings: { enjoysApp, nextAppRatingRequest } }));
  };
  const askForFeedback = () =>
    showAlert(
      translate('appRatingFlow.feedbackTitle', { appName }),
      translate('appRatingFlow.feedbackDescription'),
      [
        { text: translate('appRatingFlow.feedbackButtonSend'), onPress: writeFeedback },
        { text: translate('appRatingFlow.feedbackButtonSkip') },
      ],
    );
  return () => {
    // It stays due until an answer is stored, which may take its time or fail.
    if (question.getState().asked === due) return;
    question.setState({ asked: due });
    showAlert(translate('appRatingFlow.enjoyTitle', { appName }), '', [
      {
        text: translate('appRatingFlow.enjoyButtonYes'),
        onPress: () => {
          save(AppRatingAnswer.YES);
          requestStoreReview().catch(logError);
        },
      },
      {
        text: translate('appRatingFlow.enjoyButtonNo'),
        onPress: () => {
          save(AppRatingAnswer.NO);
          askForFeedback();
        },
      },
      {
        text: translate('appRatingFlow.enjoyButtonSkip'),
        onPress: () => save(AppRatingAnswer.SKIPPED),
      },
    ]);
  };
}

const DELAY = 1000;

type Options = {
  /** For a screen that closes with its request; otherwise a closed screen asks nothing. */
  outlivesScreen?: boolean;
  /** Something else asks for the user's attention: a question that is due now is dropped. */
  isBusy?: boolean;
};

/**
 * Asks users from time to time whether they enjoy the app. Any screen may request it at a good moment:
 * where the time hasn't come, nothing happens.
 */
export function useAppRating({ outlivesScreen = false, isBusy = false }: Options = {}) {
  const { canStartFlow } = useCanStartAppRatingFlow();
  const ask = useAskForRating();
  const latest = useRef({ canStartFlow, isBusy, ask });
  latest.current = { canStartFlow, isBusy, ask };
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () => () => {
      if (!outlivesScreen) clearTimeout(timer.current);
    },
    [outlivesScreen],
  );

  const requestAppRating = useRef(() => {
    if (!latest.current.canStartFlow || timer.current) return;
    timer.current = setTimeout(() => {
      timer.current = undefined;
      if (!latest.current.isBusy) latest.current.ask();
    }, DELAY);
  }).current;
  return { requestAppRating };
}
