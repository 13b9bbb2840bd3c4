import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { ModalOverlay } from '#/components/legacy/ModalOverlay/ModalOverlay';
import { Dialog } from '#/components/Molecules/Dialog/Dialog';
import { LoadFailure } from '#/components/Molecules/LoadFailure/LoadFailure';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { Tabs } from '#/components/Molecules/SegmentedControls/Tabs';
import { LargeTitleNavBar } from '#/components/Organisms/LargeTitleNavBar/LargeTitleNavBar';
import { APP_CONFIG } from '#/config/appConfig';
import { TIME_UNIT } from '#/config/enumerations';
import { getStatsModalInfo } from '#/demo/tour';
import { useDemoMode } from '#/demo/useDemoMode';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { carsByIdRequest, carsByIdSelector } from '#/redux/carsById/slice';
import { chargingSessionCheckRequest } from '#/redux/chargingSessionExport/slice';
import { tariffStore } from '#/utils/stores/tariffStore';
import { ChargeSessionExportModal } from '../export/ChargeSessionExportModal';
import { CarSection } from './CarSection';
import { Chart } from './Chart';
import { hasCharged } from './figures';
import { useFigures } from './queries';
import { Roundels } from './Roundels';

const getTabs = () => [
  { value: TIME_UNIT.day, title: translate('statsScreen.hours24') },
  { value: TIME_UNIT.month, title: translate('statsScreen.days30') },
  { value: TIME_UNIT.year, title: translate('statsScreen.year1') },
];

export const StatsPlaceholder = ({ icon = true }: { icon?: boolean }) => (
  <Box flex={1} alignItems="center" justifyContent="center" gap="8" px="24">
    {icon && <Icon set="solid" name="ChartSimple" size="sizing.80" fill="primary.9" />}
    <Text variant="title.xs" textAlign="center">
      {translate('statsScreen.statsPlaceholderTitle')}
    </Text>
    <Text variant="body.regular" color="text.subtitle.fill" textAlign="center">
      {translate('statsScreen.statsPlaceholderSubtitle')}
    </Text>
  </Box>
);

/** Tells newcomers, and everybody in the demo, what the figures are. */
function InfoPopup({ isDemoMode }: { isDemoMode: boolean }) {
  const [isOpen, setIsOpen] = useState(isDemoMode || tariffStore.getState().showStatsInfoModal);
  const close = () => {
    setIsOpen(false);
    tariffStore.getState().setShowStatsInfoModal(false);
  };
  const info = isDemoMode
    ? getStatsModalInfo()
    : {
        title: translate('statsScreen.modalTitle'),
        text: translate('statsScreen.modalText'),
        buttonTitle: translate('GotIt'),
      };
  return (
    <Dialog title={info.title} visible={isOpen} onRequestClose={close}>
      <ModalOverlay
        title={info.title}
        text={info.text}
        buttonText={info.buttonTitle}
        onButtonPress={close}
        button1TestID="button-stats-modalOverlay"
      />
    </Dialog>
  );
}

/** What the shown span has to show, or why there is nothing. */
function Stats({ timeSpan }: { timeSpan: TIME_UNIT }) {
  const dispatch = useDispatch();
  const { isDemoMode } = useDemoMode();
  const { cars, selectedCarById: carId, ...carList } = useSelector(carsByIdSelector);
  const { figures, error, hasFailed, load } = useFigures(timeSpan);

  if (!isDemoMode && !carId) {
    if (cars) return <StatsPlaceholder />;
    if (carList.error && !carList.fetching) {
      return <LoadFailure error={carList.error} onRetry={() => dispatch(carsByIdRequest())} />;
    }
  }
  if (hasFailed) return <LoadFailure error={error} onRetry={load} />;
  if (figures && !hasCharged(figures)) return <StatsPlaceholder />;
  return (
    <ScrollView tabIndex={0}>
      <Box gap="12" px="16" pt="16" pb="24">
        <Chart timeSpan={timeSpan} figures={figures} />
        <Roundels figures={figures} />
      </Box>
    </ScrollView>
  );
}

/** What the car has used, what it has cost, and what smart charging has saved. */
export function StatsContainer() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const [timeSpan, setTimeSpan] = useState<TIME_UNIT>(TIME_UNIT.month);
  const [exportModalVisible, setExportModalVisible] = useState(false);
  const { isDemoMode } = useDemoMode();
  const { cars, selectedCarById: carId } = useSelector(carsByIdSelector);

  const openExport = () => {
    setExportModalVisible(true);
    const hasNoCar = cars && !carId;
    if (!hasNoCar) dispatch(chargingSessionCheckRequest());
  };
  const openHelp = () => navigation.navigate(AppStackRouteNames.AdditionalInfo);

  return (
    <ScreenFrame testID="screen-stats">
      <LargeTitleNavBar
        title={translate('statsScreen.title')}
        subtitleComponent={<CarSection />}
        trailingComponent={
          <Box direction="row" gap="12">
            {APP_CONFIG.CHARGE_SESSION_EXPORT && !isDemoMode && (
              <IconButton
                onPress={openExport}
                label={translate('chargeSessionExport.title').replace('\n', ' ')}
                testID="button-stats-export"
              >
                <Icon set="regular" name="Download" />
              </IconButton>
            )}
            <IconButton onPress={openHelp} label={translate('Help')} testID="button-stats-info">
              <Icon set="regular" name="CircleQuestion" />
            </IconButton>
          </Box>
        }
      />
      <Box px="16" direction="row">
        <Tabs
          options={getTabs()}
          value={timeSpan}
          onChange={(span) => setTimeSpan(span as TIME_UNIT)}
        />
      </Box>
      <Stats timeSpan={timeSpan} />
      <InfoPopup isDemoMode={isDemoMode} />
      <ChargeSessionExportModal
        visible={exportModalVisible}
        closeModal={() => setExportModalVisible(false)}
      />
    </ScreenFrame>
  );
}
