import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { LoadingAnimation } from '#/components/legacy/Animations/animations';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { moment } from '#/i18n/dates';
import { useAppRoute } from '#/navigation/hooks';
import { NeedHelpButton } from '../NeedHelpButton';
import { HomeSessionSummary } from './HomeSessionSummary';
import { RoamingSessionSummary } from './RoamingSessionSummary';
import { useGetSessionSummary } from './useGetSessionSummary';

/** One finished session: what it cost, when it ran, what it earned. */
export function ChargeSessionSummary() {
  const { sessionId } = useAppRoute<'ChargeSessionSummary'>().params;
  const { error, isFetching, sessionSummary, load } = useGetSessionSummary(sessionId);
  // While a finger works the chart, the screen stands still.
  const [isScrollEnabled, setScrollEnabled] = useState(true);

  const renderContent = () => {
    if (!sessionSummary) {
      if (error && !isFetching) return <LoadFailure error={error} onRetry={load} />;
      return (
        <Box flex={1} alignItems="center" justifyContent="center" aria-busy>
          <LoadingAnimation style={{ width: 108 }} />
        </Box>
      );
    }
    const { type } = sessionSummary.location;
    if (!type) return null;
    const Layout = type === 'home' ? HomeSessionSummary : RoamingSessionSummary;
    return (
      <ScrollView scrollEnabled={isScrollEnabled} testID="session-summary">
        <Box px="16" pt="8" pb="24" gap="24">
          <Layout sessionSummary={sessionSummary} setScrollEnabled={setScrollEnabled} />
          <NeedHelpButton screen="chargeSessionSummary" />
        </Box>
      </ScrollView>
    );
  };
  return (
    <ScreenFrame>
      <NavBar
        hasBackButton
        title={
          sessionSummary ? moment(sessionSummary.session_start).format('ddd DD MMM') : undefined
        }
      />
      {renderContent()}
    </ScreenFrame>
  );
}
