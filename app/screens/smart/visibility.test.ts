import { getVisibleCards, getVisibleSettings, type SmartFacts } from './visibility';

const ANNA: SmartFacts = {
  isOn: true,
  isDemoMode: false,
  isUtilityEdition: false,
  hasFixedTariff: false,
  hasChargerLock: true,
  hasTrickleCharge: true,
  hasCharger: true,
  canTrickleCharge: true,
  isSolarOnly: false,
  priceThreshold: 12,
  hasPriceRange: true,
  tariffType: 'TIME_OF_USE',
  hasTariff: true,
  legalCountry: 'GB',
};
const NO_TARIFF = { tariffType: undefined, hasTariff: false };
const FLAT = { tariffType: 'FLAT_RATE' };
const UTILITY = { isUtilityEdition: true };
const DEMO = { ...NO_TARIFF, isDemoMode: true, hasCharger: false, canTrickleCharge: false };

const namesOf = (visible: Record<string, boolean>) =>
  Object.keys(visible)
    .filter((name) => visible[name])
    .join(' ');

test.each<[string, Partial<SmartFacts>, string, string]>([
  [
    'a variable tariff',
    {},
    'offPeakSwitch priceLimit chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  ['off', { isOn: false }, 'offPeakSwitch priceLimit chargerLock trickleSwitch', 'benefits energy'],
  [
    'two rates',
    { tariffType: 'DUAL_RATE' },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'only solar',
    { isSolarOnly: true },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'no limit yet',
    { priceThreshold: null },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'a limit of nothing',
    { priceThreshold: 0, hasCharger: false, canTrickleCharge: false },
    'offPeakSwitch priceLimit',
    'schedule settings energy',
  ],
  [
    'a tariff that can’t be loaded',
    { tariffType: undefined },
    'chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'nothing known of a tariff',
    { tariffType: undefined, hasTariff: undefined },
    'chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'nothing known of a tariff, off',
    { tariffType: undefined, hasTariff: undefined, isOn: false },
    'chargerLock trickleSwitch',
    'benefits energy',
  ],
  [
    'one price all day, steered by the supplier',
    { tariffType: 'EXTERNALLY_MANAGED', hasPriceRange: false },
    'chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'two rates close together',
    { tariffType: 'DUAL_RATE', hasPriceRange: false },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  ['a flat rate', FLAT, 'chargerLock trickleSwitch', 'schedule settings switchTariff energy'],
  [
    'a flat rate abroad',
    { ...FLAT, legalCountry: 'US' },
    'chargerLock trickleSwitch',
    'schedule settings energy',
  ],
  [
    'a flat rate, off',
    { ...FLAT, isOn: false },
    'chargerLock trickleSwitch',
    'benefits energy flatRate',
  ],
  [
    'no tariff',
    { ...NO_TARIFF, hasChargerLock: false, hasTrickleCharge: false },
    '',
    'schedule addTariff energy',
  ],
  [
    'no tariff, off',
    { ...NO_TARIFF, isOn: false },
    'chargerLock trickleSwitch',
    'benefits energy flatRate',
  ],
  [
    'a utility',
    { ...UTILITY, ...NO_TARIFF },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings addTariff',
  ],
  [
    'a utility, off',
    { ...UTILITY, ...NO_TARIFF, isOn: false },
    'offPeakSwitch chargerLock trickleSwitch',
    'benefits',
  ],
  [
    'a utility that sets the tariff',
    { ...UTILITY, ...NO_TARIFF, hasFixedTariff: true },
    'offPeakSwitch chargerLock trickleSwitch',
    'schedule settings',
  ],
  ['the demo', DEMO, 'offPeakSwitch', 'schedule settings'],
])('what shows with %s', (_, facts, settings, cards) => {
  const all = { ...ANNA, ...facts };
  const visibleSettings = getVisibleSettings(all);
  expect(namesOf(visibleSettings)).toBe(settings);
  expect(namesOf(getVisibleCards(all, visibleSettings))).toBe(cards);
});
