import { Fragment } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { Divider } from '#/components/Atoms/Divider/Divider';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { tourTargets } from '#/demo/tourTargets';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { ChargeHistoryItem } from '../sessions/history/ChargeHistoryItem';
import { ChargeHistoryPlaceholder, EmptyHistory } from '../sessions/history/placeholders';
import { useGetDashboard } from './useGetDashboard';
import { useRecentSessions } from './useRecentSessions';

/** The car's last three sessions, and the way to all of them. */
export function ChargeHistory() {
  const navigation = useAppStackNavigation();
  const { isDemoMode } = useDemoMode();
  const { carId, cars, loaded } = useGetDashboard();
  const { shown: data, isFetching, error, refetch } = useRecentSessions();
  const openAll = () => navigation.navigate(AppStackRouteNames.ChargeHistory);
  const hasSessions = data !== undefined && data.length > 0;
  // Only an empty list means that there is none yet, or that there is no car.
  const hasNone = data ? data.length === 0 : !carId && loaded && cars.length === 0;

  const renderSessions = () => {
    if (hasSessions) {
      return data.map((session, index) => (
        // The demo's sessions share one id.
        <Fragment key={`${session.id}-${index}`}>
          {index > 0 && <Divider />}
          <ChargeHistoryItem data={session} />
        </Fragment>
      ));
    }
    if (hasNone) return <EmptyHistory />;
    if (error && !isFetching) return <LoadFailure error={error} onRetry={refetch} />;
    return (
      <>
        <ChargeHistoryPlaceholder />
        <ChargeHistoryPlaceholder />
        <ChargeHistoryPlaceholder />
      </>
    );
  };

  return (
    <Box ref={tourTargets.history} testID="dashboard-timeline">
      <ListHeader
        title={translate('chargeHistory.title')}
        trailingComponent={
          hasSessions &&
          !isDemoMode && (
            <ListItemButton label={translate('chargeHistory.headline')} onPress={openAll} />
          )
        }
      />
      <CardList testID="charge-history-list">{renderSessions()}</CardList>
    </Box>
  );
}
