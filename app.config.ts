import type { ExpoConfig } from 'expo/config';
import { address as chargerAddress } from './app/config/smartenitCharger.json';
import { version } from './package.json';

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
  runtimeVersion: { policy: 'appVersion' },
  ios: {
    bundleIdentifier: native.id,
    supportsTablet: false,
    associatedDomains: linkHost ? [`applinks:${linkHost}`] : undefined,
    infoPlist: {
      NSLocalNetworkUsageDescription: 'The app tells a new charger which Wi-Fi to join.',
    },
  },
  android: {
    package: native.id,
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
    'expo-secure-store',
    'expo-localization',
    'expo-font',
    'expo-asset',
    'expo-web-browser',
    ['expo-splash-screen', { image: picture('splash.png'), backgroundColor: native.colour }],
    // Without it Android ignores the light style above in its dark mode.
    'expo-system-ui',
    'expo-tracking-transparency',
    '@react-native-community/datetimepicker',
    'react-native-email-link',
    ...(edition === 'orvane'
      ? [['./scripts/withIosAppIcons.cjs', alternateIcons] as [string, object]]
      : []),
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Your position helps you to find your home charger on the map, and to put it on your Wi-Fi.',
      },
    ],
    'react-native-wifi-reborn',
    ['./scripts/withPlainHttp.cjs', chargerAddress],
    ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_ANDROID_KEY }],
  ],
};

export default config;
