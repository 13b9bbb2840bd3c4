import type { Page } from '@playwright/test';
import axe from 'axe-core';
import { expect, openAs, test } from './app.ts';
import { findCovered, showBars } from './phoneBars.ts';

/** A screen's address, a text that it shows once it is complete, and whose it is if not anna's. */
const SCREENS: [address: string, text: string, name?: string][] = [
  ['/', 'See all'],
  ['/?open=ChargeHistory', 'Need help?'],
  ['/?open=ChargeLimit&vehicleId=11', 'Save'],
  ['/?open=ChargeSessionSummary&sessionId=session-11-419', 'Carbon'],
  ['/?open=Stats', 'CARBON IMPACT'],
  ['/?open=AddressCaptureSettings&screen=SettingsChargeAddress', 'Map: local backend'],
  ['/?open=AddressCaptureSettings&screen=SettingsACMap', 'Map: local backend'],
  ['/?open=LocationSearch', 'Pick location from a map'],
  ['/?open=ChargerList', 'Zaptec'],
  ['/?open=AuthEasee', 'Next'],
  ['/?open=WallboxIntro', 'Continue'],
  ['/?open=ChargePointPermissions', 'Log in to ChargePoint'],
  ['/?open=SmartenItPasswordEntry&selectedNetwork=Home', 'Next'],
  ['/?open=SmartenItPairing&ssid=Home&password=x', 'Continue'],
  ['/?open=SmartenItChargerNetworkingFailure&ssid=Home&password=x', 'Try again'],
  ['/?open=ChargerDetails', 'Update available'],
  ['/?open=ChargerLock', 'Smart lock'],
  ['/?open=ChargerLogs', 'Tamper detection'],
  ['/?open=Settings&presentationLocation=dashboard', 'Log out'],
  ['/?open=CarSettings', 'Connected'],
  ['/?open=CarSettingsList', 'Add new vehicle'],
  ['/?open=ConnectCarInfo', 'Email support'],
  ['/?open=ChargingLocations', 'Map: local backend'],
  ['/?open=Notifications', 'Cheap energy tonight.'],
  ['/?open=PersonalDetails', 'Email'],
  ['/?open=Preferences', 'Unit of measure'],
  ['/?open=PushNotifications', 'Go to settings'],
  ['/?open=InviteFriend&referralCode=ABC123', 'Invite'],
  ['/?open=ChangePassword', 'Current password'],
  ['/?open=MeasurementUnits', 'Metric'],
  ['/?open=AppIcon', 'Pride'],
  ['/?open=ReportError', 'Send'],
  ['/?open=TabStack&screen=Rewards', 'Got it'],
  ['/?open=RewardDetail&rewardId=1', 'Claim reward'],
  ['/?open=PrivacyConsentModal&consentType=2', 'Allow'],
  ['/?open=AddressForm', 'Set address'],
  ['/?open=TariffDetails', 'Update tariff'],
  ['/?open=SelectSupplier', 'Amberline Power'],
  ['/?open=SelectTariff&supplierId=supplier-1', 'All rates'],
  ['/?open=CreateCustomTariff', 'Single rate'],
  ['/?open=TariffEmailYourBill', 'Done'],
  ['/?open=SolarSettings', 'Connect inverter'],
  ['/?open=SolarSettings&scene=Smart', 'Solar Smart Mode', 'gil'],
  ['/?open=SolarArrayInput', 'kW'],
  ['/?open=CreateOtherBattery', 'Skip'],
  ['/?open=SmartSchedule', 'Weekdays'],
  ['/?open=SmartScheduleEdit', 'Ready by time'],
  ['/?open=ProgramTierSelectionList', 'Select this Tier', 'emil'],
  ['/?open=ProgramParticipationAgreement', 'Accept', 'emil'],
  ['/?open=ProgramVerification', 'Get verified', 'emil'],
  ['/?open=ProgramPartnerInfo', 'Find out more', 'fay'],
];

/** The colours are the brands' own, and phones know no landmarks. */
const LEFT_OUT = { 'color-contrast': { enabled: false }, region: { enabled: false } };

async function findFaults(page: Page) {
  await page.evaluate(axe.source);
  const { violations } = await page.evaluate(
    (rules) => (globalThis as unknown as { axe: typeof axe }).axe.run({ rules }),
    LEFT_OUT,
  );
  return violations.flatMap(({ help, nodes }) => nodes.map(({ html }) => `${help}: ${html}`));
}

for (const [address, text, name = 'anna'] of SCREENS) {
  test(`each control at ${address} has a name and a state for screen readers, and can be reached`, async ({
    page,
  }) => {
    await showBars(page);
    await openAs(page, name, address);
    await expect(page.getByText(text, { exact: true }).first()).toBeVisible();
    // A dialog counts as one once it has faded in.
    await expect(page.locator('[aria-modal]:not([role])')).toHaveCount(0);
    expect(await findFaults(page)).toEqual([]);
    expect(await findCovered(page)).toEqual([]);
  });
}
