import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { ListHeader } from '#/components/Molecules/ListItem/ListHeader';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { useDemoMode } from '#/demo/useDemoMode';
import { UNKNOWN } from '#/i18n/currency';
import { formatKWh, formatPercent } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { getSelectedCarById } from '#/redux/carsById/slice';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { refetchFailures } from '#/utils/queryClient';
import {
  formatProduction,
  useGetInverters,
  useGetSolarChargeForecastQuery,
  useGetSolarSettings,
} from './queries';
import { AddInverterCard, InverterFailureCard, SolarCard, SolarInfoModal } from './SolarCard';
import type { SolarChargeForecast } from './types';

/** The forecast in words. */
const describeForecast = (forecast?: Partial<SolarChargeForecast> | null) => ({
  kWh: formatKWh(forecast?.forecasted_charge_kwh_by_midnight),
  percentage: formatPercent(forecast?.forecasted_charge_percent_increase_by_ready_by_time),
  production: formatProduction(forecast?.solar_production?.solar_power_watts),
});

const show = (variant: 'forecast' | 'solarPanel', title: string, bodyText: string) =>
  BottomModalProvider.show({
    children: (
      <SolarInfoModal
        variant={variant}
        title={title}
        bodyText={bodyText}
        closeModal={BottomModalProvider.hide}
      />
    ),
    options: { outsideTapCanDismiss: true, withCloseIcon: true },
  });

/** What the panels give now, or the way to an inverter for whoever has none. */
function Production({ production }: { production: string }) {
  const navigation = useAppStackNavigation();
  const { data: inverter, isLoading } = useGetInverters();
  const addInverter = useDebouncedPress(() =>
    navigation.navigate(AppStackRouteNames.SelectInverterMake),
  );
  if (inverter === null) return <AddInverterCard onPress={addInverter} />;
  if (!inverter && !isLoading && production === UNKNOWN) {
    return <InverterFailureCard onRetry={refetchFailures} />;
  }
  return (
    <SolarCard
      variant="solarPanel"
      titleBold={production}
      subtitle={translate('solarCard.production')}
      onPress={() =>
        show(
          'solarPanel',
          translate('solarCard.modals.solarModalTitle'),
          translate('solarCard.modals.solarModalText'),
        )
      }
    />
  );
}

/** What the sun brings the car today, and the panels now. */
export function SolarInverterCard() {
  const vehicleId = useSelector(getSelectedCarById);
  const { data } = useGetSolarChargeForecastQuery({ vehicleId });
  const { kWh, percentage, production } = describeForecast(data);
  return (
    <ContentCard direction="row" gap="cards.solarCard.gap">
      <SolarCard
        variant="forecast"
        titleBold={kWh}
        subtitle={translate('solarCard.forecastedBy')}
        onPress={() =>
          show(
            'forecast',
            translate('solarCard.modals.forecastModalTitle'),
            translate('solarCard.modals.forecastModalText', { kWh, percentage }),
          )
        }
      />
      <Production production={production} />
    </ContentCard>
  );
}

/** The dashboard's solar section, for those who have panels. */
export function DashboardSolarInverterCard() {
  const navigation = useAppStackNavigation();
  const { isDemoMode } = useDemoMode();
  const { data: settings } = useGetSolarSettings(!isDemoMode);
  if (isDemoMode || !settings?.capacity) return null;
  return (
    <Box testID="solar_inverter_Card">
      <ListHeader
        title={translate('dashboardScreen.solar.title')}
        trailingComponent={
          <ListItemButton
            label={translate('dashboardScreen.solar.settings')}
            onPress={() => navigation.navigate(AppStackRouteNames.SolarSettings)}
          />
        }
      />
      <SolarInverterCard />
    </Box>
  );
}
