/*
 * Decides whether a session gets a card about points or savings, and with which words and colours.
 * Both functions take the usage summary with a few facts about the session and return a complete
 * config for RewardsCard, or null for no card. Their checks run from the general to the
 * particular, so the order matters: unavailable smart charging ends both at once, and the less
 * happy outcome is looked at before the earnings.
 */
import type { Colour } from '#/components/Atoms/Box/styleValues';
import type { IllustrationName } from '#/components/Atoms/Illustration/illustrations.generated';
import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import { formatCurrency } from '#/i18n/currency';
import { type KeyBelow, translate } from '#/i18n/translator';
import type { ColourToken, Gradient } from '#/theme/tokens';
import type { SessionSummary, SessionUsageSummary } from '../../types';

export type RewardsCardConfig = {
  /**
   * Ends in a space, because the card sets the value right behind it in the same line of text.
   */
  title: string;
  value: string;
  /** Of the title and the value. */
  titleColor?: Colour;
  subtitle: string;
  subtitleColor?: Colour;
  backgroundColor: Colour;
  /**
   * Laid over backgroundColor, which is still required.
   */
  backgroundGradient?: Gradient;
  image: IllustrationName;
  backgroundColorImage?: ColourToken;
  foregroundColorImage?: ColourToken;
};

/**
 * An undefined flag counts as available, so a caller has to say so explicitly to suppress the
 * cards.
 */
type Common = { summary: SessionUsageSummary; smartChargingUnavailable?: boolean };

const points = (name: KeyBelow<'chargeSessionSummary.pointsRewardsCard'>) =>
  translate(`chargeSessionSummary.pointsRewardsCard.${name}`);
/**
 * Goes by count, which lets the translation choose between singular and plural.
 */
const countPoints = (count: number) =>
  translate('chargeSessionSummary.pointsRewardsCard.points', { count });
const savings = (name: KeyBelow<'chargeSessionSummary.savingsRewardsCard'>) =>
  translate(`chargeSessionSummary.savingsRewardsCard.${name}`);

/**
 * The illustration gets the card's own colour as its background, so the two blend. Configs that
 * need other colours for the picture spell out the fields themselves.
 */
const look = (background: ColourToken, image: IllustrationName) => ({
  backgroundColor: background,
  image,
  backgroundColorImage: background,
  foregroundColorImage: 'secondary.11' as const,
});

/**
 * Names the origin of the energy for the subtitle; 0 and null count as none. Solar 3 with grid 5
 * gives "solarSmart", solar 3 with grid 0 gives "solarOnly", and no solar gives "smart" whatever
 * the grid delivered.
 */
const getSource = ({
  grid_energy_delivered: grid,
  solar_energy_delivered: solar,
}: SessionUsageSummary) => (!solar ? 'smart' : grid ? 'solarSmart' : 'solarOnly');

export type PointsOptions = Common & { sessionType: CHARGING_SESSION_TYPE };

/** Points that were earned, or could have been; null where there is nothing to tell. */
export function getPointsCardConfig(options: PointsOptions): RewardsCardConfig | null {
  const { summary, sessionType, smartChargingUnavailable } = options;
  // Either may be null or 0, and both may be set at once.
  const { total_points: earned, total_points_missed: missed } = summary;
  if (smartChargingUnavailable) return null;
  // Missed points go first and don't depend on the session type: with 10 missed and 40 earned, the
  // card tells of the 10.
  if (missed && missed > 0) {
    return {
      title: `${points('titleMissed')} `,
      value: countPoints(missed),
      subtitle: points('learnMore'),
      ...look('neutral.7', 'presentPoints'),
    };
  }
  // Earned points are told for "SMART" sessions alone; 0 and null end here as well.
  if (!earned || sessionType !== 'SMART') return null;
  return {
    title: `${points('titleEarned')} `,
    value: countPoints(earned),
    subtitle: points(getSource(summary)),
    ...look('secondary.7', 'presentPoints'),
  };
}

export type SavingsOptions = Common & { sessionMode: SessionSummary['session_mode'] };

/** What smart charging has saved, or that nothing was saved without it. */
export function getSavingsCardConfigs(options: SavingsOptions): RewardsCardConfig | null {
  const { summary, sessionMode, smartChargingUnavailable } = options;
  // The solar energy affects nothing but the look and the subtitle of a card that has savings to
  // show.
  const { total_cost_savings: saved, solar_energy_delivered: solar } = summary;
  const currency = summary.total_cost_currency;
  if (smartChargingUnavailable) return null;
  const title = `${savings('title')} `;
  // These two modes are told that nothing was saved, without a look at total_cost_savings. The
  // subtitle says which of them it was.
  if (sessionMode === 'I' || sessionMode === 'O') {
    // Without a currency nobody knows what the session has cost.
    if (!currency) return null;
    return {
      title,
      value: formatCurrency(0, currency, false, 0),
      subtitle: savings(sessionMode === 'I' ? 'subtitle.boost' : 'subtitle.standard'),
      ...look('neutral.7', 'PiggyBankSave'),
    };
  }
  // Of the modes that get this far, "S" alone goes on, and with a positive amount: 1.2 passes,
  // while 0, null and -0.3 give no card.
  if (sessionMode !== 'S' || !saved || saved < 0) return null;
  const value = formatCurrency(saved, currency);
  // Within this branch getSource can't return "smart", so the subtitle is one of the two about
  // solar energy.
  if (solar) {
    return {
      title,
      value,
      subtitle: savings(`subtitle.${getSource(summary)}`),
      backgroundColor: 'warning.3',
      image: 'SunBankSave',
      foregroundColorImage: 'warning.9',
    };
  }
  // Smart charging from the grid. Title and subtitle get a colour of their own here, as the card's
  // defaults are meant for the plain backgrounds and not for this gradient.
  return {
    title,
    value,
    titleColor: 'secondary.2',
    subtitle: savings('subtitle.smart'),
    subtitleColor: 'secondary.2',
    backgroundColor: 'secondary.7',
    backgroundGradient: 'gradient.ocean.linear',
    image: 'Savings',
    backgroundColorImage: 'neutral.1',
    foregroundColorImage: 'neutral.9',
  };
}
