import { StyleSheet } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingAnimation } from '#/components/legacy/Animations/animations';
import { HorizontalSeparator } from '#/components/legacy/Atoms/Separator/HorizontalSeparator';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { SectionList } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '#/components/Molecules/StickyBottomNav/StickyBottomNav';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { useScreenBack } from '#/navigation/useScreenBack';
import { useModal } from '#/utils/hooks/useModal';
import { OnboardingLogoutConfirmationModal } from '../../onboarding/OnboardingLogoutConfirmationModal';
import { BillingAccountRow } from './BillingAccountRow';
import { useBillingAccounts } from './useBillingAccounts';

type TitleProps = { index: number; title: string };

export const BillingAccountSectionTitle = ({ index, title }: TitleProps) => (
  <Box background="appBackground.fill" mt={index > 0 && '32'}>
    <Box pb="8">
      <Text variant="footnote.title" accessibilityRole="header">
        {title}
      </Text>
    </Box>
    <HorizontalSeparator />
  </Box>
);

export const BillingAccountsLoadingState = () => (
  <Box alignItems="center" gap="16" py="24">
    <LoadingAnimation style={{ width: 60 }} testID="billingAccountsScreen-loader" />
    <Text variant="title.xs" textAlign="center">
      {translate('billingAccountsScreen.loading')}
    </Text>
  </Box>
);

type EmptyProps = { fetching: boolean; error: unknown; onRetry: () => void };

/** In the place of the accounts. */
export function BillingAccountsEmptyState({ fetching, error, onRetry }: EmptyProps) {
  if (fetching) return <BillingAccountsLoadingState />;
  if (error) return <LoadFailure error={error} onRetry={onRetry} />;
  return (
    <Box alignItems="center" gap="8" py="24">
      <Text variant="body.regular" textAlign="center">
        {translate('billingAccountsScreen.empty')}
      </Text>
      <Button
        variant="text"
        action="primary"
        label={translate('offlineScreen.tryAgain')}
        onPress={onRetry}
        testID="button-accounts-retry"
      />
    </Box>
  );
}

/** Before the onboarding there is nothing to go back to: leaving is logging out. */
function useLogoutQuestion(isFirst: boolean) {
  const navigation = useAppStackNavigation();
  const modal = useModal();
  const back = isFirst ? modal.openModal : navigation.goBack;
  useScreenBack(modal.visible ? modal.closeModal : back, !isFirst);
  return { back, isAsking: modal.visible, keepGoing: modal.closeModal };
}

/** The utility's account that the user's home belongs to. */
export function BillingAccounts() {
  const { params } = useAppRoute<'BillingAccounts'>();
  const { back, isAsking, keepGoing } = useLogoutQuestion(params.openingScreen === 'onboarding');
  const billing = useBillingAccounts(params);
  const { sections, selectedAccount, setSelectedAccount } = billing;
  return (
    <>
      <OnboardingStepContainer
        title={translate('billingAccountsScreen.title')}
        description={translate('billingAccountsScreen.description')}
        grow={0}
        forceNoScroll
        onBackPress={back}
        testIDButtonBack="billingAccountsScreen.back"
        childrenContainerStyle={styles.fill}
      >
        <SectionList
          style={styles.fill}
          sections={sections ?? []}
          keyExtractor={({ account_number }) => account_number}
          scrollEnabled={sections !== null}
          stickySectionHeadersEnabled={false}
          renderSectionHeader={({ section }) => <BillingAccountSectionTitle {...section} />}
          renderItem={({ item }) => (
            <BillingAccountRow
              account={item}
              selectedAccount={selectedAccount}
              onPress={setSelectedAccount}
            />
          )}
          ItemSeparatorComponent={HorizontalSeparator}
          ListFooterComponent={sections ? HorizontalSeparator : undefined}
          ListEmptyComponent={
            <BillingAccountsEmptyState
              fetching={billing.fetching}
              error={billing.loadError}
              onRetry={billing.load}
            />
          }
        />
        <Box mx={-16}>
          <StickyBottomNav withShadow={false}>
            <Button
              variant="filled"
              action="primary"
              label={translate('billingAccountsScreen.cta')}
              inactive={!billing.selectedEligibleAccount}
              loading={billing.isSubmitting}
              onPress={billing.onSubmit}
              testID="billingAccounts-cta"
            />
          </StickyBottomNav>
        </Box>
      </OnboardingStepContainer>
      <OnboardingLogoutConfirmationModal visible={isAsking} onDismiss={keepGoing} />
    </>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
