/*
 * Shows one session, named by the sessionId of the route. useGetSessionSummary delivers the data,
 * and renderContent chooses between failure, loading sign and summary. The type of the location
 * then decides which of the two layouts fills the scroll view. The layout gets setScrollEnabled,
 * through which the chart deep inside can hold the scroll view still.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { LoadingSign } from '#/components/Molecules/LoadingSign/LoadingSign';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { formatPastDay } from '#/i18n/formats';
import { useAppRoute } from '#/navigation/hooks';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { NeedHelpButton } from '../NeedHelpButton';
import { HomeSessionSummary } from './HomeSessionSummary';
import { RoamingSessionSummary } from './RoamingSessionSummary';
import { useGetSessionSummary } from './useGetSessionSummary';

/** One finished session: what it cost, when it ran, what it earned. */
export function ChargeSessionSummary() {
  const { sessionId, end } = useAppRoute<'ChargeSessionSummary'>().params;
  const zone = useSelector(getUserTimezoneName);
  const { error, isFetching, sessionSummary, load } = useGetSessionSummary(sessionId);
  // While a finger works the chart, the screen stands still.
  const [isScrollEnabled, setScrollEnabled] = useState(true);

  // The end from the route comes first, so the title can stand before the session is loaded. A
  // session without a stop is named by its start.
  const day = end ?? sessionSummary?.session_stop ?? sessionSummary?.session_start;

  const renderContent = () => {
    // Data goes before errors: once a summary is there, a later failure does not replace it. While
    // a retry runs, isFetching brings back the loading sign in place of the failure.
    if (!sessionSummary) {
      if (error && !isFetching) return <LoadFailure error={error} onRetry={load} />;
      return (
        <Box flex={1} alignItems="center" justifyContent="center">
          <LoadingSign style={{ width: 108 }} />
        </Box>
      );
    }
    // Every type other than 'home' gets the roaming layout, so a new kind of place lands there
    // too.
    const isAtHome = sessionSummary.location.type === 'home';
    const Layout = isAtHome ? HomeSessionSummary : RoamingSessionSummary;
    return (
      <ScrollView scrollEnabled={isScrollEnabled} testID="session-summary">
        <Box px="16" pt="8" pb="24" gap="24">
          <Layout sessionSummary={sessionSummary} setScrollEnabled={setScrollEnabled} />
          <NeedHelpButton screen="chargeSessionSummary" />
        </Box>
      </ScrollView>
    );
  };
  // The bar stands outside renderContent, so the way back is there while loading and after a
  // failure as well.
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={day && formatPastDay(day, 'rowDay', zone)} />
      {renderContent()}
    </ScreenFrame>
  );
}
