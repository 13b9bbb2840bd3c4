// The catalogue of the app's events: what each is called, what it carries and who hears of it.
import { attribution } from '#/platform/attribution';
import { eventAnalytics } from '#/platform/eventAnalytics';

type Properties = Record<string, unknown>;

let system = { app_name: '', app_version: '' };

export const setSystemProperties = (appName: string, appVersion: string) => {
  system = { app_name: appName, app_version: appVersion };
};

const track = (event: string, properties: Properties = {}) =>
  eventAnalytics.track(event, { ...properties, ...system });

export const appOpened = (event: { appLastOpenedTimestamp?: string; userId_: string }) => {
  const traits = { app_last_opened_timestamp: event.appLastOpenedTimestamp ?? null };
  eventAnalytics.identify(event.userId_, traits);
  track('app_opened');
};

export const screenViewed = (event: {
  programName?: string | null;
  screenName: string;
  userId_: string;
}) => {
  const program = event.programName ?? null;
  eventAnalytics.identify(event.userId_, { driver_program_name: program });
  eventAnalytics.screen(event.screenName, {
    program_name: program,
    screen_name: event.screenName,
    ...system,
  });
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
  eventAnalytics.identify(event.userId_, {
    appsflyer_id: event.appsflyerId,
    appsflyer_app: event.appsflyerApp,
    app_first_open_timestamp: event.appFirstOpenTimestamp,
  });
  track('app_installed');
  attribution.logEvent('app_installed', system);
};
