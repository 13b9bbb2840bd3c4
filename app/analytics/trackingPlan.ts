// The catalogue of the app's events: what each is called, what it carries and who hears of it.
import { isStagingApp } from '#/config/build';
import { attribution } from '#/platform/attribution';
import { eventAnalytics } from '#/platform/eventAnalytics';

type Properties = Record<string, unknown>;

let system = { app_name: '', app_version: '' };

export const setSystemProperties = (appName: string, appVersion: string) => {
  system = { app_name: appName, app_version: appVersion };
};

/** Testers follow the events of a staging build in its console. */
function show(event: string, properties: Properties, traits: Properties = {}) {
  if (!isStagingApp()) return;
  console.log('[avo] Event Sent:', event, 'Event Props:', properties, 'User Props:', traits);
}

function track(event: string, given: Properties = {}, traits?: Properties) {
  const properties = { ...given, ...system };
  show(event, properties, traits);
  eventAnalytics.track(event, properties);
}

export const appOpened = (event: { appLastOpenedTimestamp?: string; userId_: string }) => {
  const traits = { app_last_opened_timestamp: event.appLastOpenedTimestamp ?? null };
  eventAnalytics.identify(event.userId_, traits);
  track('app_opened', {}, traits);
};

export const screenViewed = (event: {
  programName?: string | null;
  screenName: string;
  userId_: string;
}) => {
  const program = event.programName ?? null;
  const traits = { driver_program_name: program };
  const properties = { program_name: program, screen_name: event.screenName, ...system };
  show('screen_viewed', properties, traits);
  eventAnalytics.identify(event.userId_, traits);
  eventAnalytics.screen(event.screenName, properties);
};

export const driverOnboardingCompleted = () => {
  track('driver_onboarding_completed');
  attribution.logEvent('driver_onboarding_completed', system);
};

export const driverLoggedIn = (event: { signInMethod: string; userId_: string }) => {
  eventAnalytics.identify(event.userId_);
  track('driver_logged_in', { sign_in_method: event.signInMethod });
};

export const driverLoggedOut = () => {
  track('driver_logged_out');
  eventAnalytics.reset();
};

export const driverPasswordResetRequested = (event: { resetEmailAddress: string }) =>
  track('driver_password_reset_requested', { reset_email_address: event.resetEmailAddress });

export type ButtonPressedProps = { buttonLabel: string; buttonName: string; screenName: string };

export const buttonPressed = (event: ButtonPressedProps) =>
  track('button_pressed', {
    button_label: event.buttonLabel,
    button_name: event.buttonName,
    screen_name: event.screenName,
  });

export const appInstalled = (event: {
  appsflyerId: string;
  appsflyerApp: string;
  appFirstOpenTimestamp: string;
  userId_: string;
}) => {
  const traits = {
    appsflyer_id: event.appsflyerId,
    appsflyer_app: event.appsflyerApp,
    app_first_open_timestamp: event.appFirstOpenTimestamp,
  };
  eventAnalytics.identify(event.userId_, traits);
  track('app_installed', {}, traits);
  attribution.logEvent('app_installed', system);
};
