import { Platform } from 'react-native';
import { APP_CONFIG, getAvoAPIKey, getIsCoreApp } from '#/config/appConfig';
import { getAppSemVerNumber, getIsInDevMode, isStagingApp } from '#/config/build';
import { bundleId } from '#/platform/application';
import { attribution } from '#/platform/attribution';
import { eventAnalytics } from '#/platform/eventAnalytics';
import type { SignInMethod } from '#/redux/oauth/types';
import { logError } from '#/utils/crashReporting';
import { getAppFirstLaunchData, getUniqueUserID } from '#/utils/devicePreferences';
import * as plan from './trackingPlan';

const DATA_PLANE_URL = process.env.EXPO_PUBLIC_ANALYTICS_URL || '';

/** The app's name with the attribution service. */
export const getAppsFlyerAppId = () =>
  Platform.OS === 'ios' ? `id${APP_CONFIG.APPLE_APP_ID}` : bundleId;

const now = () => new Date().toISOString();

/** Turns what happens in the app into events. A development build sends none. */
export class AnalyticsImpl {
  anonymousID: string | null = null;
  userID: string | null = null;
  programDomain: string | null = null;
  appsFlyerID: string | null = null;

  private readonly isOff: boolean;

  constructor(isOff = getIsInDevMode()) {
    this.isOff = isOff;
  }

  /** Never fails: the app starts with or without its analytics. */
  initialise = async () => {
    if (this.isOff) return;
    eventAnalytics.start(DATA_PLANE_URL, getAvoAPIKey(isStagingApp() ? 'staging' : 'prod'));
    plan.setSystemProperties(APP_CONFIG.APP_ID, getAppSemVerNumber());
    const id = await getUniqueUserID();
    if (!id) return;
    eventAnalytics.setAnonymousId(id);
    this.anonymousID = id;
    this.userID = id;
    attribution.getDeviceId().then(
      (deviceId) => {
        this.appsFlyerID = deviceId ?? null;
      },
      () => {},
    );
  };

  getAnonymousID = () => this.anonymousID;

  setUserId = (id: string | number | null) => {
    this.userID = id === null ? this.anonymousID : String(id);
  };

  setProgramDomain = (programDomain: string) => {
    if (!this.isOff) this.programDomain = programDomain;
  };

  logAppInstall = async (appsflyerId: string) => {
    if (this.isOff || !this.userID || !appsflyerId) return;
    const { timestamp } = await getAppFirstLaunchData();
    plan.appInstalled({
      appFirstOpenTimestamp: timestamp ?? now(),
      appsflyerApp: getAppsFlyerAppId(),
      appsflyerId,
      userId_: this.userID,
    });
  };

  logAppOpen = async () => {
    if (this.isOff || !this.userID) return;
    plan.appOpened({ appLastOpenedTimestamp: now(), userId_: this.userID });
  };

  logDriverLoggedIn = (signInMethod: SignInMethod) => {
    if (this.isOff || !this.userID) return;
    plan.driverLoggedIn({ signInMethod, userId_: this.userID });
  };

  logDriverLoggedOut = () => {
    if (this.isOff || this.userID === this.anonymousID) return;
    this.setUserId(this.anonymousID);
    this.setProgramDomain(APP_CONFIG.APP_ID);
    plan.driverLoggedOut();
  };

  logDriverPasswordResetRequested = (resetEmailAddress: string) => {
    if (!this.isOff) plan.driverPasswordResetRequested({ resetEmailAddress });
  };

  logDriverOnboardingFinished = () => {
    if (!this.isOff) plan.driverOnboardingCompleted();
  };

  logScreenView = (screenName: string) => {
    if (this.isOff) return;
    try {
      const programName = (getIsCoreApp() && this.programDomain) || APP_CONFIG.APP_ID;
      plan.screenViewed({ programName, screenName, userId_: this.userID ?? '' });
    } catch (error) {
      logError(error);
    }
  };

  logButtonPressed = (event: plan.ButtonPressedProps) => {
    if (!this.isOff) plan.buttonPressed(event);
  };
}

export const Analytics = new AnalyticsImpl();
