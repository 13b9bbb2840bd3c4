import type { RefetchOptions } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import {
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from '#/components/legacy/BottomModal/BottomModal';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { APP_CONFIG } from '#/config/appConfig';
import { isProductionApp } from '#/config/build';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { userProgramDetailDataSelector } from '#/redux/config/slice';
import { useLoadWhenShown } from '#/utils/hooks/useLoadWhenShown';
import { queryClient } from '#/utils/queryClient';
import { IncentiveListView } from './IncentiveListView';
import { IncentivesCarousel } from './IncentivesCarousel';
import { IncentivesHero } from './IncentivesHero';
import { getTotalText } from './payouts';
import {
  incentiveKeys,
  useIncentivesMonthlyQuery,
  useIncentivesPaymentDetailQuery,
  useIncentivesTotalQuery,
} from './queries';

const ProgramVerificationModal = ({ onOpenVerification }: { onOpenVerification: () => void }) => (
  <>
    <BottomModalContent>
      <BottomModalHeading>
        {translate('incentives.programVerificationModal.title')}
      </BottomModalHeading>
      <BottomModalText>
        {translate('incentives.programVerificationModal.description')}
      </BottomModalText>
    </BottomModalContent>
    <Stack gap="8">
      <Button
        variant="filled"
        action="primary"
        label={translate('incentives.programVerificationModal.openVerification')}
        onPress={onOpenVerification}
      />
      <Button
        variant="outline"
        action="primary"
        label={translate('incentives.programVerificationModal.dismiss')}
        onPress={BottomModalProvider.hide}
      />
    </Stack>
  </>
);

/** Asks once to verify the account with the utility, without which nothing is paid out. */
function useVerificationPrompt() {
  const navigation = useAppStackNavigation();
  const program = useSelector(userProgramDetailDataSelector);
  const hasAsked = useRef(false);
  useEffect(() => {
    const isOffered = APP_CONFIG.USE_NEW_PROGRAM_PARTNER_INFO_SCREEN || !isProductionApp();
    const isNeeded = program?.verification_status === 'UNVERIFIED' && program.selectedTier;
    if (!isOffered || !isNeeded || hasAsked.current) return;
    hasAsked.current = true;
    const open = () => {
      navigation.navigate(AppStackRouteNames.ProgramVerification);
      BottomModalProvider.hide();
    };
    BottomModalProvider.show({ children: <ProgramVerificationModal onOpenVerification={open} /> });
  }, [program, navigation]);
}

const loadFigures = (options: RefetchOptions) =>
  queryClient.refetchQueries({ type: 'active', queryKey: incentiveKeys.details() }, options);

/** What the utility's program has paid, or will pay. */
export function Incentives() {
  const monthly = useIncentivesMonthlyQuery();
  const total = useIncentivesTotalQuery();
  const payment = useIncentivesPaymentDetailQuery();
  useVerificationPrompt();
  const queries = [monthly, total, payment];
  useLoadWhenShown(loadFigures);
  const failed = queries.filter(({ isError, data }) => isError && !data);
  return (
    <ScreenFrame testID="screen-incentives">
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box px="16" py="24" gap="24">
          <IncentivesHero
            balance={getTotalText(total.data)}
            paymentDetail={payment.data}
            isDetailKnown={Boolean(payment.data)}
          />
          <IncentivesCarousel />
          {failed.length > 0 && (
            <LoadFailure
              error={failed[0].error}
              onRetry={() => {
                for (const { refetch } of failed) refetch();
              }}
            />
          )}
          {monthly.data && <IncentiveListView data={monthly.data} />}
        </Box>
      </ScrollView>
      <LoadingOverlay visible={queries.some(({ isLoading }) => isLoading)} />
    </ScreenFrame>
  );
}
