import { useCallback, useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { SnackbarProvider } from '#/components/legacy/Snackbar/SnackbarProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getSelectedCarById } from '#/redux/carsById/slice';
import type { Failure } from '#/redux/createErrorAction';
import { getCarBeingCreated } from '#/redux/evSetup/slice';
import type { RootState } from '#/redux/rootReducer';
import { type APIError, getFailureText, isUnanswered } from '#/utils/rest/errors';
import { getErrorMessage } from '#/utils/validators';

const isReportable = (error: Failure): error is APIError =>
  'isReportable' in error && error.isReportable;

const makeReport = (error: APIError, state: RootState) => ({
  carId: getSelectedCarById(state),
  carTrimId: getCarBeingCreated(state)?.trim?.id,
  errorCode: String(error.code ?? 'UNCODED_FROM_BACKEND'),
  errorDetails: error.details,
  errorEventId: error.eventId,
  errorMessage: error.message,
  errorTimestamp: error.timestamp,
  errorTransactionId: error.transactionId,
});

const getText = (error: Failure) => {
  const email = APP_CONFIG.EMAIL_SUPPORT;
  if (isUnanswered(error)) return getFailureText(error);
  if (!isReportable(error)) {
    return getErrorMessage(error) || translate('errorMessage.generic', { email });
  }
  const transactionId = error.transactionId || translate('None');
  return translate('errorMessage.generalSupport', { email, transactionId });
};

/**
 * Says what has failed while this screen is in front: what fails behind another one is that one's to
 * tell. A press reports what the support team can look into.
 */
export function useErrorSnackbar(error: Failure | null, onDismiss?: () => void) {
  const navigation = useAppStackNavigation();
  const { getState } = useStore<RootState>();
  const dismiss = useRef(onDismiss);
  dismiss.current = onDismiss;
  const known = useRef(error);
  const isShown = useRef(false);

  useEffect(() => {
    const isNew = known.current !== error;
    known.current = error;
    if (!error || !isNew || !navigation.isFocused()) return;
    isShown.current = true;
    SnackbarProvider.show({
      type: 'ERROR',
      message: getText(error),
      stays: true,
      onClose: () => {
        isShown.current = false;
        dismiss.current?.();
      },
      onPress: isReportable(error)
        ? () => navigation.push(AppStackRouteNames.ReportError, makeReport(error, getState()))
        : undefined,
    });
  }, [error, getState, navigation]);

  // It says nothing of the next attempt, or of the next screen.
  const hide = useCallback(() => {
    if (isShown.current) SnackbarProvider.hideFailure();
    isShown.current = false;
  }, []);
  useEffect(() => {
    if (!error) hide();
  }, [error, hide]);
  useEffect(() => {
    const stop = navigation.addListener('blur', hide);
    return () => {
      stop();
      hide();
    };
  }, [navigation, hide]);
}
