import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { CardFlatList } from '#/components/Molecules/CardList/CardList';
import { ListItemSubtitle, ListItemTitle } from '#/components/Molecules/ListItem/ListItem';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { EVSESecurityLogKnownTypes } from '#/config/enumerations';
import { inZone } from '#/i18n/dates';
import { formatPastDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { EvseSecurityLog } from '#/redux/evses/types';
import { getUserTimezoneName } from '#/redux/userProfile/slice';
import { isKeyOf } from '#/utils/safeObjectValue';
import { useGetEvseSecurityLogs } from './queries';

/** Chargers may report more than we have words for. */
function ChargerLogItem({ type, timestamp }: Pick<EvseSecurityLog, 'type' | 'timestamp'>) {
  const zone = useSelector(getUserTimezoneName);
  return (
    <Box px="list.paddingLeft" py="list.verticalPadding" gap="4">
      <Box direction="row" wrap="wrap" alignItems="baseline" justifyContent="space-between" gap="8">
        <ListItemTitle shrink={1}>
          {isKeyOf(EVSESecurityLogKnownTypes, type)
            ? translate(`chargerLogs.logTitle.${type}`)
            : type}
        </ListItemTitle>
        {timestamp && (
          <ListItemSubtitle>
            {`${formatPastDay(timestamp, 'rowDay', zone)} ${inZone(timestamp, zone).format('LT')}`}
          </ListItemSubtitle>
        )}
      </Box>
      {isKeyOf(EVSESecurityLogKnownTypes, type) && (
        <ListItemSubtitle>{translate(`chargerLogs.logDescription.${type}`)}</ListItemSubtitle>
      )}
    </Box>
  );
}

const ChargerLogsEmpty = () => (
  <Box gap="8" px="24" pt="48">
    <Text variant="title.xs" textAlign="center">
      {translate('chargerLogs.emptyTitle')}
    </Text>
    <Text variant="body.regular" textAlign="center">
      {translate('chargerLogs.emptyDescription')}
    </Text>
  </Box>
);

/** What the charger has reported about its security. */
export function ChargerLogs() {
  const { data, error, isLoading, isFetching, refetch } = useGetEvseSecurityLogs();
  useEffect(() => {
    if (error) SnackbarProvider.show({ type: 'ERROR', message: translate('chargerLogs.error') });
  }, [error]);
  const renderEmpty = () => {
    if (data) return <ChargerLogsEmpty />;
    return error ? <LoadFailure error={error} onRetry={refetch} /> : undefined;
  };
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('chargerLogs.screenTitle')} />
      <CardFlatList
        showDivider
        data={data ?? []}
        keyExtractor={({ type, timestamp }, index) => `${type}-${timestamp}-${index}`}
        renderItem={({ item }) => <ChargerLogItem {...item} />}
        ListEmptyComponent={renderEmpty()}
        refreshing={isFetching && !isLoading}
        onRefresh={refetch}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 24 }}
        testID="charger-container"
      />
      <LoadingOverlay visible={isLoading} />
    </ScreenFrame>
  );
}
