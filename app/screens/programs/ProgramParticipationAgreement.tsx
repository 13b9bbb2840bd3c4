import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { isOpen } from '#/navigation/navigationService';
import { openTermsLink } from '#/navigation/programs';
import { AppStackRouteNames, TabRouteNames } from '#/navigation/routeNames';
import { useScreenBack } from '#/navigation/useScreenBack';
import {
  postJoinProgramTierRequest,
  putAgreeToParticipationAgreementRequest,
  userProgramParticipationAgreementDataSelector,
} from '#/redux/config/slice';
import type { ParticipationAgreement } from '#/redux/config/types';
import { isSaving } from '#/redux/saving';
import { queryClient } from '#/utils/queryClient';
import { isNotFound } from '#/utils/rest/client';
import { useJoinTier } from './changes';
import { ProgramTierOptOutText } from './OptOut';
import { ProgramConfigErrorModals } from './ProgramConfigErrorModals';
import { ProgramNavBar } from './ProgramNavBar';
import { configQueryKeys, useGetParticipationAgreement } from './queries';

/**
 * The agreement as it is now or, when it can't be loaded, as the app last knew it. What the app asks
 * the user to sign may be newer than what this screen has shown before.
 */
function useAgreement() {
  const { data, error, isLoading, refetch } = useGetParticipationAgreement();
  const known = useSelector(userProgramParticipationAgreementDataSelector);
  const isKnownNewer = known && data && known.version_number > data.version_number;
  const isMissing = data === undefined && !isLoading;
  const agreement = isKnownNewer || isMissing ? (known ?? undefined) : data;
  return { agreement, error, isLoading, refetch };
}

/** Joins the tier that waits for the signature, signs, and goes on. */
function useAccept(agreement?: ParticipationAgreement | null) {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const { forcingSignature, tierId } = useAppRoute<'ProgramParticipationAgreement'>().params;
  const joinTier = useJoinTier();

  const goOn = () => {
    if (!navigation.isFocused()) return;
    const { ProgramTierConfirmation, TabStack } = AppStackRouteNames;
    if (!forcingSignature) {
      navigation.navigate(ProgramTierConfirmation);
    } else if (isOpen(TabStack)) {
      // What the user was doing still lies below.
      navigation.goBack();
    } else {
      const params = { appJustStarted: true };
      navigation.replace(TabStack, { screen: TabRouteNames.Dashboard, params });
    }
  };
  const sign = () => {
    if (!agreement) return goOn();
    const { id } = agreement;
    const onError = (failure: unknown) => {
      // A new version has taken its place: this one can't be signed any more, so it goes at once.
      if (isNotFound(failure)) queryClient.resetQueries({ queryKey: configQueryKeys.agreement() });
      ProgramConfigErrorModals.showAgreementErrorModal();
    };
    dispatch(putAgreeToParticipationAgreementRequest({ id, onSuccess: goOn, onError }));
  };
  return () => (tierId === undefined ? sign() : joinTier(tierId, sign));
}

function Acceptance({ agreement }: { agreement: ParticipationAgreement | null }) {
  const accept = useAccept(agreement);
  const isAccepting = useSelector(
    isSaving(postJoinProgramTierRequest, putAgreeToParticipationAgreementRequest),
  );
  return (
    <Box gap="16">
      <Text variant="body.regular" textAlign="center">
        {translate('programTierSelection.participationAgreement.acceptSubtitle')}
      </Text>
      <Button
        variant="filled"
        action="primary"
        label={translate('programTierSelection.participationAgreement.cta')}
        loading={isAccepting}
        onPress={accept}
        testID="button-agreement-accept"
      />
      <ProgramTierOptOutText />
    </Box>
  );
}

/**
 * What the user agrees to by taking part in the program: to read it again, to join a tier, or
 * because nothing goes on without it.
 */
export function ProgramParticipationAgreement() {
  const { params } = useAppRoute<'ProgramParticipationAgreement'>();
  const { forcingSignature = false, readOnly = false } = params;
  const { agreement, error, isLoading, refetch } = useAgreement();
  useScreenBack(() => {}, !forcingSignature);
  const hasFailed = agreement === undefined && !isLoading;
  return (
    <ScreenFrame testID="screen-agreement">
      <ProgramNavBar hasBackButton={!forcingSignature} testIDBackButton="button-agreement-back" />
      <Box flex={1}>
        <ScrollView tabIndex={0} contentContainerStyle={{ padding: 24, gap: 24 }}>
          <Text variant="title.sm" accessibilityRole="header">
            {translate('programTierSelection.participationAgreement.title')}
          </Text>
          {agreement && <HTMLView value={agreement.content} onLinkPress={openTermsLink} />}
          {hasFailed && <LoadFailure error={error} onRetry={refetch} />}
          {agreement !== undefined && !readOnly && <Acceptance agreement={agreement} />}
        </ScrollView>
        <LoadingOverlay visible={isLoading} testID="participation-agreement-loader" />
      </Box>
    </ScreenFrame>
  );
}
