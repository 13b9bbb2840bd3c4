import { baseConfig } from './base';
import * as drusk from './drusk';
import * as hallixma from './hallixma';
import * as hallixny from './hallixny';
import * as orvane from './orvane';
import * as pellan from './pellan';
import type { AppConfig } from './types';
import * as yorrin from './yorrin';

const editions = { orvane, drusk, pellan, yorrin, hallixma, hallixny };

describe.each(Object.entries(editions))('%s', (name, { edition, ONBOARDING_STEPS_MAPPING }) => {
  const config: AppConfig = { ...baseConfig, ...edition };

  test('goes by its file’s name', () => {
    expect(config.APP_ID.toLowerCase()).toBe(name);
  });

  test('leads from every onboarding step to a screen', () => {
    const stranded = config.ONBOARDING.filter((step) => !ONBOARDING_STEPS_MAPPING[step]);
    expect(stranded).toEqual([]);
  });

  test('asks for the address in the same way at the start and in the settings', () => {
    expect(ONBOARDING_STEPS_MAPPING.LOCATION_SETUP).toBe(
      config.SHOW_NEW_ADDRESS_CAPTURE ? 'AddressCaptureOnboarding' : 'LocationSearch',
    );
  });

  test('has the pages that its legal texts and settings ask for', () => {
    expect(config.SETTINGS_ITEMS).toBeTruthy();
    expect(Boolean(config.CLIENT_POLICY_URL)).toBe(!config.IS_CORE_APP);
  });

  test('names the country in the client id where it is American', () => {
    const [, country] = config.OAUTH_CLIENT_ID.split('.');
    expect(country === 'us').toBe(config.CURRENCY === 'USD');
  });
});
