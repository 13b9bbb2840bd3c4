import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useRef } from 'react';
import { useStore } from 'react-redux';
import { ErrorMessage } from '#/components/Molecules/ErrorMessage/ErrorMessage';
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

type FailureMessageProps = Omit<ComponentProps<typeof ErrorMessage>, 'message' | 'onPress'> & {
  error: Failure | null;
};

type Props = FailureMessageProps & {
  /** What the user has entered or chosen: a failure goes with its next change. Null for none. */
  about: string | number | null | undefined;
};

/**
 * Says what has failed while it stands on the screen in front: what fails behind another one is that
 * one's to tell. A press reports what the support team can look into.
 */
export const FailureMessage = ({ about, ...props }: Props) => <News key={about} {...props} />;

function News({ error, ...props }: FailureMessageProps) {
  const navigation = useAppStackNavigation();
  const isFocused = useIsFocused();
  const { getState } = useStore<RootState>();
  /** Of an earlier attempt, or told elsewhere. */
  const old = useRef(error);
  if (!isFocused) old.current = error;
  const news = error === old.current ? null : error;
  const report = (failure: APIError) =>
    navigation.push(AppStackRouteNames.ReportError, makeReport(failure, getState()));
  return (
    <ErrorMessage
      message={news ? getText(news) : undefined}
      onPress={news && isReportable(news) ? () => report(news) : undefined}
      {...props}
    />
  );
}
