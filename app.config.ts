import type { ExpoConfig } from 'expo/config';
import { address as chargerAddress } from './app/config/smartenitCharger.json';
import { ios as permissionTexts } from './assets/permissions/en.json';
import { buildNumber as lastBuild, version } from './package.json';

type NativeFacts = { name: string; id: string; colour: string };

const NATIVE: Record<string, NativeFacts> = {
  orvane: { name: 'Orvane', id: 'com.orvane.app', colour: '#0E2B2E' },
  drusk: { name: 'Drusk', id: 'com.orvane.drusk', colour: '#003D86' },
  pellan: { name: 'Pellan', id: 'com.orvane.pellan', colour: '#00B098' },
  yorrin: { name: 'Yorrin', id: 'com.orvane.yorrin', colour: '#00816D' },
  hallixma: { name: 'Hallix', id: 'com.orvane.hallixma', colour: '#00148C' },
  hallixny: { name: 'Hallix', id: 'com.orvane.hallixny', colour: '#00148C' },
};

const edition = process.env.EDITION || 'orvane';
const native = NATIVE[edition];
if (!native)
  throw new Error(`EDITION is "${edition}". Use one of: ${Object.keys(NATIVE).join(', ')}.`);

/** The site whose web links open the app; it must name the app in its own files for that. */
const linkHost = process.env.APP_LINK_HOST;
const linksOf = (host: string) =>
  ['/applinks/', '/auth/'].map((pathPrefix) => ({ scheme: 'https', host, pathPrefix }));

const updateServer = process.env.UPDATE_URL;
const isStaging = process.env.EXPO_PUBLIC_STAGING === 'true';

/** On a phone these are the phone itself: an app without a server. */
const isLocal = /^https?:\/\/(localhost|127\.|\[::1\])/.test(
  process.env.EXPO_PUBLIC_API_URL || 'http://localhost',
);
if (updateServer && isLocal) {
  throw new Error(
    'UPDATE_URL is set, but EXPO_PUBLIC_API_URL names no server: every phone that takes the update would look for one in itself. Set both.',
  );
}

/** Without these services a utility's customers stop at their first step. */
const SERVICES: Record<string, string[]> = {
  hallixma: ['BILLING_ACCOUNTS', 'SERVICE_ADDRESS'],
  hallixny: [
    'BILLING_ACCOUNTS',
    'SERVICE_ADDRESS',
    'SUBSCRIPTION_HISTORY',
    'SUBSCRIPTION_TIERS',
    'SUBSCRIPTION_USAGE',
  ],
};
const missing = (SERVICES[edition] ?? [])
  .map((name) => `EXPO_PUBLIC_${name}_URL`)
  .filter((name) => !process.env[name]);
if (!isLocal && missing.length > 0)
  throw new Error(`The edition "${edition}" also needs ${missing.join(', ')}.`);

/** The stores refuse a number that they have seen. */
const buildNumber = Number(process.env.EXPO_PUBLIC_BUILD_NUMBER || lastBuild);

/** The system speaks them too, where it asks for a permission. */
const LANGUAGES = ['en', 'de', 'es', 'it', 'nl', 'pt'];

/** Libraries declare these for what the app doesn't use. */
const UNUSED_PERMISSIONS = [
  'com.google.android.gms.permission.AD_ID',
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_EXTERNAL_STORAGE',
];

/** Readable crash reports need the bundle's source map; SENTRY_AUTH_TOKEN lets a build send it. */
const { SENTRY_ORG, SENTRY_PROJECT, SENTRY_URL } = process.env;
const sourceMaps: [string, object][] =
  SENTRY_ORG && SENTRY_PROJECT
    ? [
        [
          '@sentry/react-native',
          {
            organization: SENTRY_ORG,
            project: SENTRY_PROJECT,
            ...(SENTRY_URL && { url: SENTRY_URL }),
          },
        ],
      ]
    : [];

/** Editions of one name share their pictures. */
const picture = (file: string) => `./assets/editions/${native.name.toLowerCase()}/${file}`;

/** The icons that users of the main edition can choose on iOS, by the names in its project. */
const alternateIcons = [
  { name: 'Original', ios: picture('original.png') },
  { name: 'DarkMode', ios: picture('darkMode.png') },
  { name: 'Pride', ios: picture('pride.png') },
];

const config: ExpoConfig = {
  name: native.name,
  slug: 'orvane',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  // Browsers lower-case a link's scheme, Android compares it letter by letter.
  scheme: [edition, native.name],
  icon: picture('icon.png'),
  // The app itself looks for updates, and asks before it installs one.
  updates: updateServer ? { url: updateServer, checkAutomatically: 'NEVER' } : { enabled: false },
  // A bundle goes only to the installed apps of its own edition and server.
  runtimeVersion: [version, edition, isStaging && 'staging', isLocal && 'local']
    .filter(Boolean)
    .join('-'),
  extra: { isMandatory: process.env.UPDATE_IS_MANDATORY === 'true' },
  locales: Object.fromEntries(
    LANGUAGES.map((language) => [language, `./assets/permissions/${language}.json`]),
  ),
  ios: {
    bundleIdentifier: native.id,
    buildNumber: String(buildNumber),
    supportsTablet: false,
    // Only the system's own encryption: the store needn't ask at each upload.
    config: { usesNonExemptEncryption: false },
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    infoPlist: permissionTexts,
  },
  android: {
    package: native.id,
    versionCode: buildNumber,
    blockedPermissions: UNUSED_PERMISSIONS,
    adaptiveIcon: { foregroundImage: picture('adaptive-icon.png'), backgroundColor: native.colour },
    intentFilters: linkHost
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: linksOf(linkHost),
          },
        ]
      : undefined,
  },
  web: { favicon: picture('favicon.png'), bundler: 'metro', output: 'single' },
  plugins: [
    ['./scripts/withEdition.cjs', edition],
    './scripts/withAndroidLinks.cjs',
    './scripts/withAndroidNetwork.cjs',
    './scripts/withAndroidSdk.cjs',
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-localization', { supportedLocales: LANGUAGES }],
    'expo-font',
    'expo-asset',
    'expo-web-browser',
    ['expo-splash-screen', { image: picture('splash.png'), backgroundColor: native.colour }],
    // Without it Android ignores the light style above in its dark mode.
    'expo-system-ui',
    [
      'expo-tracking-transparency',
      { userTrackingPermission: permissionTexts.NSUserTrackingUsageDescription },
    ],
    '@react-native-community/datetimepicker',
    'react-native-email-link',
    ...(edition === 'orvane'
      ? [['./scripts/withIosAppIcons.cjs', alternateIcons] as [string, object]]
      : []),
    [
      'expo-location',
      {
        locationWhenInUsePermission: permissionTexts.NSLocationWhenInUseUsageDescription,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    'react-native-wifi-reborn',
    ['./scripts/withPlainHttp.cjs', chargerAddress],
    // Google's maps end an app that names no key at all; with a wrong one they stay empty.
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_ANDROID_KEY || 'none' },
    ],
    ...sourceMaps,
  ],
};

export default config;
