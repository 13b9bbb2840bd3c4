import { existsSync } from 'node:fs';
import { findCountryRegion } from '#/config/mapRegions';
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

  test('has the logo and the icon of its name', () => {
    const brand = config.APP_NAME.toLowerCase();
    expect(existsSync(`assets/images/${brand}/logo/LogoNavBar.png`)).toBe(true);
    expect(existsSync(`assets/editions/${brand}/icon.png`)).toBe(true);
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

  test('is American as a whole or not at all', () => {
    const isAmerican = config.CURRENCY === 'USD';
    const [, country] = config.OAUTH_CLIENT_ID.split('.');
    expect(country === 'us').toBe(isAmerican);
    expect(config.REGISTRATION_COUNTRY_CODE_LOCK === 'US').toBe(isAmerican);
    expect(config.MEASUREMENT_SYSTEM === 'imperial').toBe(isAmerican);
  });

  test('looks for addresses in the one country where it is offered', () => {
    const country = config.REGISTRATION_COUNTRY_CODE_LOCK;
    expect(Boolean(findCountryRegion(country))).toBe(Boolean(country));
  });

  test('names its provider where the provider tells the tariff', () => {
    const asksProvider = ONBOARDING_STEPS_MAPPING.TARIFF_SETUP === 'EnergySetupUtilityAPI';
    expect(Boolean(config.SUPPLIER)).toBe(asksProvider);
    // Another one's id would offer its customers that company's tariffs.
    const supplier = asksProvider ? `supplier-${name}` : undefined;
    expect(config.ENERGY_SUPPLIER?.prod).toBe(supplier);
  });

  test('offers a way to smart charging unless it is read-only, and always one to the settings', () => {
    const tabs = config.getTabs();
    expect(tabs.includes('Smart')).toBe(!config.READ_ONLY);
    // The dashboard's gear leads there otherwise; a read-only edition has none.
    if (config.READ_ONLY) expect(tabs).toContain('Settings');
  });
});
