import { TariffType } from '../energy/types';

/** What decides what a user sees on the Smart tab. */
export type SmartFacts = {
  /** Smart charging of the current car. */
  isOn: boolean;
  isDemoMode: boolean;
  isUtilityEdition: boolean;
  /** The utility's edition in which users don't choose their tariff. */
  hasFixedTariff: boolean;
  hasChargerLock: boolean;
  hasTrickleCharge: boolean;
  hasCharger: boolean;
  canTrickleCharge: boolean;
  isSolarOnly: boolean;
  priceThreshold: number | null;
  /** The tariff has prices between which a limit makes a difference. */
  hasPriceRange: boolean;
  /** Of the user's tariff: null where it has none, undefined until it is loaded. */
  tariffType?: string | null;
  /** Undefined until it is known. */
  hasTariff?: boolean;
  legalCountry?: string | null;
};

/** The settings that have a row. */
export function getVisibleSettings(facts: SmartFacts) {
  const isVariableTariff =
    facts.tariffType !== undefined && facts.tariffType !== TariffType.FLAT_RATE;
  const isDualRate = facts.tariffType === TariffType.DUAL_RATE;
  const offPeakSwitch =
    (facts.isDemoMode || isVariableTariff || facts.isUtilityEdition) &&
    (facts.hasPriceRange || isDualRate);
  const chargerLock = facts.hasChargerLock && facts.hasCharger;
  const trickleSwitch = facts.hasTrickleCharge && facts.canTrickleCharge;
  const priceLimit =
    isVariableTariff &&
    !isDualRate &&
    facts.hasPriceRange &&
    facts.priceThreshold !== null &&
    !facts.isSolarOnly;
  return { offPeakSwitch, priceLimit, chargerLock, trickleSwitch };
}

export type VisibleSettings = ReturnType<typeof getVisibleSettings>;

/** The cards of the tab. */
export function getVisibleCards(facts: SmartFacts, settings: VisibleSettings) {
  const { isOn, isDemoMode, isUtilityEdition, hasFixedTariff, hasTariff } = facts;
  const isFlatRate = facts.tariffType === TariffType.FLAT_RATE;
  const hasNoTariff = hasTariff === false;
  return {
    schedule: isOn,
    settings: isOn && Object.values(settings).includes(true),
    addTariff: isOn && !isDemoMode && hasNoTariff && !hasFixedTariff,
    switchTariff: isOn && isFlatRate && facts.legalCountry === 'GB' && !hasFixedTariff,
    benefits: !isOn,
    energy: !isUtilityEdition && !isDemoMode,
    flatRate: !isOn && (isFlatRate || hasNoTariff) && !isUtilityEdition,
  };
}
