/*
 * Lists the steps of the onboarding, strikes through the finished ones and takes an optional
 * invite code. The steps come from the store; their status comes from the route and, at each
 * focus, from the device's preferences. Continuing sends the code if there is one, settles the
 * tracking question and then moves to the next step. Going back opens a logout question instead of
 * leaving at once.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '#/components/Atoms/Button/Button';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ContainedIcon } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { OnboardingContainer } from '#/components/Organisms/OnboardingContainer/OnboardingContainer';
import { OnboardingStep } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { useAppRoute } from '#/navigation/hooks';
import { useScreenBack } from '#/navigation/useScreenBack';
import { getEVSEMakesRequest } from '#/redux/evses/slice';
import { nextOnboardingStep, onboardingStepsSelector } from '#/redux/onboarding/slice';
import { patchUserProfileRequest, userProfileNameSelector } from '#/redux/userProfile/slice';
import { logError } from '#/utils/crashReporting';
import { getOnboardingStatus, type OnboardingStatus } from '#/utils/devicePreferences';
import { useModal } from '#/utils/hooks/useModal';
import { useMount } from '#/utils/hooks/useMount';
import { OnboardingLogoutConfirmationModal } from '../onboarding/OnboardingLogoutConfirmationModal';
import { evaluateAttPermissions } from './AttPermissionModal';
import { InviteCodeModal, InviteCodeRow } from './InviteCode';

type Row = { icon: IconName<'solid'>; text: TranslationKey };

/**
 * A step without an entry here is left out of the list, even if the store names it, so a new step
 * needs a row to be seen.
 */
const ROWS: Partial<Record<OnboardingStep, Row>> = {
  [OnboardingStep.CarSetup]: { icon: 'CarSideBolt', text: 'onboardingWelcome.vehicleInfo' },
  [OnboardingStep.LocationSetup]: {
    icon: 'HouseChimney',
    text: 'onboardingWelcome.homeAddressInfo',
  },
  [OnboardingStep.ChargerSetup]: { icon: 'Plug', text: 'onboardingWelcome.homeInfo' },
  [OnboardingStep.TariffSetup]: { icon: 'Bolt', text: 'onboardingWelcome.supplierInfo' },
  [OnboardingStep.SubscriptionTierSelection]: {
    icon: 'SubscriptionDollar',
    text: 'onboardingWelcome.subscriptionTierSelection',
  },
};

/**
 * The tests find the buttons by these values, so a change here must be made there too.
 */
const TEST_IDS = {
  TITLE: 'text-welcome-title',
  BACK_BUTTON: 'button-welcome-back',
  CONTINUE_BUTTON: 'button-welcome-continue',
} as const;

/** Which steps are done: as the route says, until the stored status has been read. */
function useUpdateOnboardingStatus(finishedSteps?: OnboardingStatus) {
  // React reads the argument at the first render only; later params come in through the effect
  // below.
  const [onboardingStatus, setOnboardingStatus] = useState(finishedSteps);
  useEffect(() => {
    // Merges instead of replacing: with `{ CAR_SETUP: 'done' }` from the route, that step is set
    // and the others stay as they were. Spreading an undefined status is harmless and adds
    // nothing.
    if (finishedSteps) setOnboardingStatus((status) => ({ ...status, ...finishedSteps }));
  }, [finishedSteps]);
  // Whoever comes back from a later step has finished some.
  useFocusEffect(
    useCallback(() => {
      // A stored status replaces the whole state, the route's steps included. An empty result
      // changes nothing, and a failed read is logged with the present state kept.
      getOnboardingStatus().then((stored) => stored && setOnboardingStatus(stored), logError);
    }, []),
  );
  return { onboardingStatus };
}

/**
 * Order and choice follow the store; `status` only adds the strike-through and the label, so a
 * missing status draws each row as still to do.
 */
function Steps({ status }: { status?: OnboardingStatus }) {
  const steps = useSelector(onboardingStepsSelector);
  return (
    <CardList>
      {steps.map((step) => {
        const row = ROWS[step];
        if (!row) return null;
        return (
          <ListItem
            key={step}
            title={translate(row.text)}
            titleDecoration={status?.[step] && 'text.textDecoration.strikethrough'}
            leadingComponent={
              <ContainedIcon
                set="solid"
                name={row.icon}
                variant="white"
                label={status?.[step] && translate('Done')}
              />
            }
          />
        );
      })}
    </CardList>
  );
}

/** The first screen of the onboarding: what there is to do. */
export function Welcome() {
  const dispatch = useDispatch();
  const { params } = useAppRoute<'Welcome'>();
  const { onboardingStatus } = useUpdateOnboardingStatus(params.finishedSteps);
  const username = useSelector(userProfileNameSelector);
  // Kept here because the row, the modal and the continue button all need it; undefined until
  // something is typed.
  const [inviteCode, setInviteCode] = useState<string>();
  const codeModal = useModal();
  const logoutModal = useModal();

  // Nothing on this screen waits for the answer or reads it.
  useMount(() => {
    dispatch(getEVSEMakesRequest());
  });

  const { visible: isAsking, openModal: ask, closeModal: keepGoing } = logoutModal;
  // Back opens the question, and back again closes it, so pressing back does not log anyone out by
  // itself.
  useScreenBack(isAsking ? keepGoing : ask);

  // Lets the memo below depend on this function alone and not on the whole modal object.
  const openCodeModal = codeModal.openModal;
  // As a boolean it changes once, when a status first appears; a newer status object then does not
  // rebuild the footer.
  const hasStatus = Boolean(onboardingStatus);
  // The container takes a component, and React treats a new function as a new component type,
  // which it mounts afresh. The memo keeps the same function until one of its inputs changes.
  const Footer = useMemo(
    () => () => (
      <>
        <InviteCodeRow inviteCode={inviteCode} onOpenInviteCodeModal={openCodeModal} />
        <Button
          variant="filled"
          action="primary"
          label={translate(hasStatus ? 'Continue' : 'onboardingWelcome.buttonTitle')}
          onPress={() => {
            // `' AB1 '` is sent as `AB1`; a code of spaces becomes an empty string and sends
            // nothing.
            const code = inviteCode?.trim();
            // Not waited for: the onboarding goes on whatever becomes of this request.
            if (code) dispatch(patchUserProfileRequest({ profile: { referred_by_code: code } }));
            // The step is dispatched inside the continuation, so it follows the tracking answer.
            // Nobody awaits the press handler, hence the `catch`.
            evaluateAttPermissions(() => dispatch(nextOnboardingStep())).catch(logError);
          }}
          testID={TEST_IDS.CONTINUE_BUTTON}
        />
      </>
    ),
    [dispatch, hasStatus, inviteCode, openCodeModal],
  );

  return (
    <>
      <OnboardingContainer
        onBackPress={ask}
        testIDButtonBack={TEST_IDS.BACK_BUTTON}
        illustrationProps={{
          name: 'SeatedUser',
          background: 'paper.2',
          foreground: 'secondary.12',
          width: 204,
          height: 204,
        }}
        headline={translate('onboardingWelcome.headline', { username: username ?? '' })}
        title={translate('onboardingWelcome.title')}
        testIDTitle={TEST_IDS.TITLE}
        description={translate('onboardingWelcome.body')}
        FooterComponent={Footer}
      >
        <Steps status={onboardingStatus} />
      </OnboardingContainer>
      <OnboardingLogoutConfirmationModal visible={isAsking} onDismiss={keepGoing} />
      <InviteCodeModal
        visible={codeModal.visible}
        inviteCode={inviteCode}
        onInviteCodeChanged={setInviteCode}
        onAddInviteCode={codeModal.closeModal}
        onCloseModal={codeModal.closeModal}
      />
    </>
  );
}
