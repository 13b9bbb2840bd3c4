/*
 * Checks the wording of an edition that hides carbon, first through the translator for one key,
 * then by searching whole language tables for words about carbon and the environment. The search
 * skips keys listed as not shown there.
 */
import { setLocale, translate } from '../translator';
import { withoutGreen } from './withoutGreen';

// Jest hoists this call above the imports, so the modules under test load with this edition in
// place of '#edition'.
jest.mock('#edition', () => jest.requireActual('../../config/editions/hallixma'));

test.each([
  ['speaks of money alone', false, /^We use this to calculate the cheapest times/],
  ['promises nothing to those whose charging isn’t steered', true, /estimate how much it costs/],
])('an edition that hides carbon %s', (_, isSteeringHidden, expected) => {
  setLocale('en-US', isSteeringHidden);
  expect(translate('energySetupScreen.description')).toMatch(expected);
});

/** What such an edition has no place for: the carbon of sessions and units, points, invitations. */
const UNSEEN =
  /HideGreen$|^(unit|chargeSessionSummary\.carbon|privacyConsentScreen|measurementUnitsScreen|inviteFriendScreen)|^(CarbonIntensity|closeAccount\.bullet4|statsScreen\.summaryItemCarbon|additionalInfoScreen\.(heading|info)4|smartTab\.\w+Benefit3|chargingSettingsScreen\.(disableBullet3|placeholderSubtitle))$/;
/**
 * Tried on texts, whereas UNSEEN is tried on keys. "ambiente" counts only at the very end of a
 * text. Neither pattern has the g flag, so test() carries no position over from one text to the
 * next.
 */
const GREEN =
  /carbon|CO₂|\bgreen|the environment|Umwelt|\bgrün|\bverde\b|planeta|ambiente$|basse emissioni|milieu|\bgroen/i;

// withoutGreen has already copied each "…HideGreen" text over its plain key, so the suffixed keys
// can be skipped: the same text is checked under the plain one. Comparing with an empty list makes
// a failure print the offending keys and texts.
test.each(['de', 'en', 'es', 'it', 'nl', 'pt'])(
  'an edition that hides carbon never speaks of it in %s',
  (language) => {
    const { table } = jest.requireActual(`./${language}/table`);
    const texts = Object.entries(withoutGreen<Record<string, string>>(table));
    const green = texts.filter(([key, text]) => !UNSEEN.test(key) && GREEN.test(text));
    expect(green).toEqual([]);
  },
);
