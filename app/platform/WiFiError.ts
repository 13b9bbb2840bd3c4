import { type TranslationKey, translate } from '#/i18n/translator';
import { safeObjectValue } from '#/utils/safeObjectValue';

export type WiFiErrorType =
  | 'LocationServicesOff'
  | 'LocationPermissionsInvalid'
  | 'CouldNotConnectToNetwork'
  | 'InvalidPassphrase'
  | 'UserDenied'
  | 'WiFiOff'
  | 'TimedOut'
  | 'WaitRequiredBeforeRefreshing'
  | 'UnexpectedError';

const MESSAGES: Record<WiFiErrorType, TranslationKey> = {
  LocationServicesOff: 'wifiErrors.locationServicesOff',
  LocationPermissionsInvalid: 'wifiPermissions.permissionsText',
  CouldNotConnectToNetwork: 'wifiErrors.couldNotConnect',
  InvalidPassphrase: 'wifiErrors.passphraseIncorrect',
  UserDenied: 'wifiErrors.userDenied',
  WiFiOff: 'wifiErrors.wifiOff',
  TimedOut: 'wifiErrors.timedOut',
  WaitRequiredBeforeRefreshing: 'wifiErrors.waitBeforeRefreshing',
  UnexpectedError: 'wifiErrors.unexpectedError',
};

/** Nothing else can be tried until the user has mended these. */
const FATAL: WiFiErrorType[] = [
  'LocationServicesOff',
  'LocationPermissionsInvalid',
  'UnexpectedError',
];

/** What the phone calls them. */
const CODES: Record<string, WiFiErrorType> = {
  locationServicesOff: 'LocationServicesOff',
  locationPermissionDenied: 'LocationPermissionsInvalid',
  locationPermissionMissing: 'LocationPermissionsInvalid',
  locationPermissionRestricted: 'LocationPermissionsInvalid',
  invalidSSID: 'CouldNotConnectToNetwork',
  invalidSSIDPrefix: 'CouldNotConnectToNetwork',
  couldNotDetectSSID: 'CouldNotConnectToNetwork',
  didNotFindNetwork: 'CouldNotConnectToNetwork',
  unableToConnect: 'CouldNotConnectToNetwork',
  invalidPassphrase: 'InvalidPassphrase',
  authenticationErrorOccurred: 'InvalidPassphrase',
  userDenied: 'UserDenied',
  couldNotEnableWifi: 'WiFiOff',
  timeoutOccurred: 'TimedOut',
  couldNotScan: 'WaitRequiredBeforeRefreshing',
};

/** A failure of the phone's Wi-Fi, in words for the user. */
export class WiFiError extends Error {
  wifiErrorType: WiFiErrorType;
  isFatal: boolean;
  /** Android reports a wrong password as a network that it hasn't found. */
  mayBeSpelling: boolean;

  constructor(type: WiFiErrorType, cause?: unknown) {
    super(translate(MESSAGES[type]), { cause });
    this.wifiErrorType = type;
    this.isFatal = FATAL.includes(type);
    this.mayBeSpelling = type === 'InvalidPassphrase' || type === 'CouldNotConnectToNetwork';
  }

  static from(error: unknown) {
    if (error instanceof WiFiError) return error;
    const code = String((error as { code?: unknown } | null)?.code);
    return new WiFiError(safeObjectValue(CODES, code) ?? 'UnexpectedError', error);
  }
}
