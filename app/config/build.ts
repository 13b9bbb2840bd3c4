// What a build is told from outside. Expo writes each EXPO_PUBLIC_ value into the bundle, so every
// one is read by its full name. The defaults fit the local backend.
import manifest from '../../package.json';
import charger from './smartenitCharger.json';

const API_URL = process.env.EXPO_PUBLIC_API_URL || 'http://localhost:8090';

export const BUILD_INFO = {
  BASE_API_URL_V1: API_URL,
  BASE_API_URL_V2: process.env.EXPO_PUBLIC_API_URL_V2 || `${API_URL}/v2`,
  BUILD_NUMBER: Number(process.env.EXPO_PUBLIC_BUILD_NUMBER || manifest.buildNumber),
  COMMIT_HASH: process.env.EXPO_PUBLIC_COMMIT_HASH || 'unknown',
  SEMVER_NUMBER: manifest.version,
  STAGING: process.env.EXPO_PUBLIC_STAGING === 'true',
};

export type BuildInfo = typeof BUILD_INFO;

/** The vendor's site with its help and legal pages. */
export const SITE_URL = process.env.EXPO_PUBLIC_SITE_URL || `${API_URL}/site`;

/** The support chat's page. */
export const getChatUrl = () =>
  `${process.env.EXPO_PUBLIC_CHAT_URL || API_URL}/static/chatbot/chatbot.html`;

export const getIsInDevMode = () => __DEV__;
export const isStagingApp = (build: BuildInfo = BUILD_INFO) => build.STAGING;
export const isProductionApp = (build: BuildInfo = BUILD_INFO) => !isStagingApp(build);

export const getBaseApiUrl = (build: BuildInfo = BUILD_INFO) => build.BASE_API_URL_V1;
export const getAppSemVerNumber = (build: BuildInfo = BUILD_INFO) => build.SEMVER_NUMBER;
export const getAppBuildNumber = (build: BuildInfo = BUILD_INFO) => build.BUILD_NUMBER;
export const getUtilityAPIRedirectURL = (build: BuildInfo = BUILD_INFO) =>
  `${getBaseApiUrl(build)}/applinks/utilityapiredirect?referral=`;

export const getDeveloperMenuEnabled = () => process.env.EXPO_PUBLIC_DEVELOPER_MENU === 'true';
/** Only staging builds have one, for the accounts that they make up. */
export const getTestAccountPassword = () => process.env.EXPO_PUBLIC_TEST_ACCOUNT_PASSWORD || '';
/** A development build can open with the component catalogue in the place of the app. */
export const getStartsWithCatalogue = () => __DEV__ && process.env.EXPO_PUBLIC_CATALOGUE === 'true';
/** A browser can't change the network that it is on. */
const isBrowser = process.env.EXPO_OS === 'web';
export const getMockWiFiLayerFlag = () => isBrowser || process.env.EXPO_PUBLIC_MOCK_WIFI === 'true';
export const getMockSmartenItAPIFlag = () =>
  isBrowser || process.env.EXPO_PUBLIC_MOCK_SMARTENIT === 'true';

export const getSentryDsn = () => process.env.EXPO_PUBLIC_SENTRY_DSN || '';
/** The host of the service that finds addresses. */
export const getGeocoderUrl = () => process.env.EXPO_PUBLIC_GEOCODER_URL || API_URL;
export const getHereMapsApiKey = () => process.env.EXPO_PUBLIC_HERE_MAPS_KEY || '';

/** The browser's maps; phones have maps of their own. */
export const getMapTiles = () => ({
  url: process.env.EXPO_PUBLIC_MAP_TILES_URL || `${API_URL}/tiles/{z}/{x}/{y}`,
  credit: process.env.EXPO_PUBLIC_MAP_CREDIT || 'Map: local backend',
});

/** Google's maps draw nothing for an Android app that was built without a key. */
export const getHasMaps = () =>
  process.env.EXPO_OS !== 'android' || process.env.EXPO_PUBLIC_ANDROID_MAPS === 'true';

/** Where Tesla owners sign in. */
export const getTeslaAccountUrl = () =>
  process.env.EXPO_PUBLIC_TESLA_ACCOUNT_URL || `${API_URL}/tesla`;

/** The charger answers on its own Wi-Fi, where it always has this address. */
export const getSmartenItApiUrl = () =>
  `http://${getMockSmartenItAPIFlag() ? 'localhost' : charger.address}:54443/v2`;
