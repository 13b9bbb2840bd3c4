import { setLocale, translate } from '../translator';

jest.mock('#edition', () => jest.requireActual('../../config/editions/hallixma'));

test.each([
  ['speaks of money alone', false, /^We use this to calculate the cheapest times/],
  ['promises nothing to those whose charging isn’t steered', true, /estimate how much it costs/],
])('an edition that hides carbon %s', (_, isSteeringHidden, expected) => {
  setLocale('en-US', isSteeringHidden);
  expect(translate('energySetupScreen.description')).toMatch(expected);
});
