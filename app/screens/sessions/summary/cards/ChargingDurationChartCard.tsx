/*
 * Shows the charging time of a session, the moments of plugging in and out, and, where the user's
 * profile enables it, the power chart. The card takes the flag and the time zone from the store,
 * and the rest from the session summary. It is memoised, so it skips a render as long as
 * sessionSummary and setScrollEnabled stay the same objects; a parent that makes a new callback
 * each time undoes that. setScrollEnabled isn't used here but passed on to the chart.
 */
import { memo } from 'react';
import { useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { isKnown, UNKNOWN } from '#/i18n/currency';
import { inZone } from '#/i18n/dates';
import { formatDay } from '#/i18n/formats';
import { type KeyBelow, translate } from '#/i18n/translator';
import {
  getChargingSessionChartEnabledSelector,
  getUserTimezoneName,
} from '#/redux/userProfile/slice';
import { SessionChart } from '../chart/SessionChart';
import type { SummaryProps } from '../HomeSessionSummary';
import { showExplanation } from './BaseSessionSummaryModal';
import { ChargingDurationModal } from './modals';

const text = (name: KeyBelow<'chargeSessionSummary.chargingDurationCard'>) =>
  translate(`chargeSessionSummary.chargingDurationCard.${name}`);

/** "2h 5m"; below an hour only the minutes. */
export function formatDuration(total?: number | null) {
  // Comes before the arithmetic, as a missing total would otherwise end up as a number of minutes.
  if (!isKnown(total)) return UNKNOWN;
  // Whole hours are split off and the remainder is left for the minutes: 125 gives 2 and 5, 45
  // gives 0 and 45.
  const hours = Math.floor(total / 60);
  const minutes = translate('chargeSessionSummary.chargingDurationCard.minutes', {
    minutes: total % 60,
  });
  // The minutes stay even when they are 0, so 120 reads as 2 hours and 0 minutes, whereas 45 has
  // no hours in front.
  if (!hours) return minutes;
  return `${translate('chargeSessionSummary.chargingDurationCard.hours', { hours })} ${minutes}`;
}

type MomentProps = {
  icon: IconName<'solid'>;
  testID: string;
  label: string;
  /**
   * Null when the moment isn't known: the day is then left out and the time reads UNKNOWN.
   */
  time: string | null;
  /**
   * Applied to the day and the time alike. Were it given to one of them alone, a moment near
   * midnight could show a day that doesn't belong to its time.
   */
  zone?: string | null;
};

/**
 * Both moments take an equal share of the width through flex, and a label too long for its half is
 * cut to one line.
 */
const PlugMoment = ({ icon, testID, label, time, zone }: MomentProps) => (
  // The times stand side by side, also where one has no day above it.
  <Box flex={1} gap="4" justifyContent="space-between">
    <Box direction="row" alignItems="center" gap="8">
      <Icon set="solid" name={icon} size="xs" testID={testID} />
      <Text variant="footnote.body" numberOfLines={1} shrink={1}>
        {label}
      </Text>
    </Box>
    {time && <Text variant="footnote.body">{formatDay(time, 'rowDayAndYear', zone)}</Text>}
    <Text variant="title.xs" numberOfLines={1}>
      {time ? inZone(time, zone).format('LT') : UNKNOWN}
    </Text>
  </Box>
);

/** How long energy flowed, and how long the car was plugged in. */
export const ChargingDurationChartCard = memo(
  ({ sessionSummary, setScrollEnabled }: SummaryProps) => {
    // Start and stop are about the plug, while the duration further down comes from the usage
    // summary. It isn't worked out from these two times, so it may well be shorter than the span
    // between them.
    const { id, session_start, session_stop, location, usage } = sessionSummary;
    // SessionChart asks for its time series itself once it is mounted. Leaving it out here
    // therefore also spares this card's request for the data.
    const hasChart = useSelector(getChargingSessionChartEnabledSelector);
    const zone = useSelector(getUserTimezoneName);
    return (
      <Box background="cards.default.active.fill" borderRadius="cards.default" p="16" gap="16">
        <Box direction="row" justifyContent="space-between">
          <Box>
            <Text variant="footnote.body">{text('duration')}</Text>
            <Text variant="title.sm" testID="charging-duration">
              {formatDuration(usage.summary.duration_minutes)}
            </Text>
          </Box>
          <IconButton
            onPress={() => showExplanation(<ChargingDurationModal />)}
            label={translate('chargeSessionSummary.chargingDurationModal.title')}
            testID="helpIcon"
          >
            <Icon set="regular" name="CircleInfo" size="md" />
          </IconButton>
        </Box>
        <Box direction="row" gap="16">
          <PlugMoment
            icon="Plug"
            testID="PlugInIcon"
            label={text('plugIn')}
            time={session_start}
            zone={zone}
          />
          <Box width={1} background="graph.divider.border" />
          <PlugMoment
            icon="PlugCircleXmark"
            testID="PlugOutIcon"
            label={text('unplug')}
            time={session_stop}
            zone={zone}
          />
        </Box>
        {hasChart && (
          <SessionChart
            sessionId={id}
            locationType={location.type}
            energy={usage.summary.total_energy_delivered}
            setScrollEnabled={setScrollEnabled}
          />
        )}
      </Box>
    );
  },
);
