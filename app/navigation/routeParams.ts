/*
 * Ties each route's name to the parameters it takes, so that the compiler checks every typed call
 * that opens a screen. `RouteParams` is the table, `ParamsOf` looks a name up in it, and
 * `ParamsArgument` turns the result into the rest of an argument list for `OpenRoute`, the type of
 * `navigate`, `push` and `replace`. A second, smaller table with its own lookup and call type does
 * the same for the address screens. There are only types here, so nothing is checked at run time.
 */
import type { ChargerMakes, PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import type { Place } from '#/config/mapRegions';
import type { ProgramTier } from '#/redux/config/types';
import type { Consent, ConsentAddress } from '#/redux/privacyConsent/types';
import type { ScheduleGroup } from '#/redux/smartSchedule/types';
import type { VehicleDatabase } from '#/redux/vehicleDatabase/slice';
import type { AddressFormValues, HousePlace } from '#/screens/addresses/types';
import type { SerialMake } from '#/screens/chargers/setup/serialNumbers';
import type { HomeBatteryMakeRecord, InverterMakeRecord } from '#/screens/energy/types';
import type { WebviewRouteParams } from '#/screens/webview/WebViewContainer';
import type { OnboardingStatus } from '#/utils/devicePreferences';
import type { AppLinkParams } from './appLinks';
import type {
  AddressCaptureOnboardingRouteNames,
  AddressCaptureSettingsRouteNames,
  AppStackRouteName,
  TabRouteName,
} from './routeNames';

/**
 * The union of a table's values. The tables must keep their literal types: if the values widened
 * to `string`, any text would pass as a route name.
 */
type ValueOf<Table> = Table[keyof Table];
export type AddressOnboardingRouteName = ValueOf<typeof AddressCaptureOnboardingRouteNames>;
export type AddressSettingsRouteName = ValueOf<typeof AddressCaptureSettingsRouteNames>;
/**
 * The element types of the database's lists. The car selection screens receive whole records, not
 * ids.
 */
type Make = VehicleDatabase['makes'][number];
type Model = VehicleDatabase['models'][number];

/** What each route takes, in alphabetical order. A route without a line takes nothing. */
export type RouteParams = {
  /**
   * All fields are optional, so the route can be opened with its name alone. One required field is
   * enough to make the argument obligatory, so adding one turns every call without parameters into
   * a compile error.
   */
  AccountNotFound: { email?: string; accountNumber?: string; scene?: string };
  AccountSuccess: { description?: string; scene?: string };
  /**
   * React Navigation takes `screen` as the screen to open inside a nested navigator, here one of
   * the address settings.
   */
  AddressCaptureSettings: AppLinkParams & { screen?: AddressSettingsRouteName };
  AddressForm: {
    /** The kind of consent that the address is for. */
    country?: PRIVACY_CONSENT_TYPE;
    address?: ConsentAddress | null;
    /**
     * A function can be passed only by code that is running. An address in the browser brings
     * numbers, booleans, records and texts, never a callback.
     */
    onSubmitPress: (address: ConsentAddress) => void;
  };
  BillingAccounts: { openingScreen: 'onboarding' | 'settings' };
  CarApiConnectionError: { email: string };
  CarApiInfo: {
    carId?: number;
    carMakeName?: string;
    hideSkip?: boolean;
    reconnectVehicle?: boolean;
    secureCredentialService?: boolean;
    showBackButton?: boolean;
    trimId?: number;
  };
  CarSettings: { fromScene?: AppStackRouteName };
  /**
   * From `/?open=ChargeLimit&vehicleId=1` the browser reads the text `1` as JSON, which gives the
   * number that this type asks for.
   */
  ChargeLimit: { vehicleId?: number };
  ChargeSessionSummary: {
    sessionId: string;
    /** When the charge ended: the day under which the list has it. */
    end?: string;
  };
  ChargerDetails: { fromScene?: AppStackRouteName };
  ChargerEmail: { selectedEVSE?: ChargerMakes };
  ChargerNotFound: { selectedEVSE?: ChargerMakes };
  ChargerNotSupported: { email: string };
  ChargingLocations: { isHomeLocationUpdated?: boolean };
  ConfirmCarDetails: { carName?: string };
  ConfirmChargerSerialNumber: { selectedEVSE: SerialMake };
  ConfirmLocation: {
    /** The open screen or tab that the save leads back to. */
    returnTo?: AppStackRouteName | TabRouteName;
    scene?: string;
    showSearchButton?: boolean;
  };
  ConnectCarInfo: { buttonTitle?: string; secureCredentialService?: boolean };
  CreateCustomTariff: { supplierId?: string };
  CreateOtherBattery: { make?: HomeBatteryMakeRecord };
  EditCarName: {
    clearError: () => void;
    onConfirmPress: (name: string) => void;
    value: string;
  };
  EditPayPalEmail: { email?: string };
  EditUserName: { onConfirmPress: (name: string) => void; value?: string };
  EnergySetup: { canSkip?: boolean; energySupplier?: string };
  EvseInfo: { onEmailSupportPress: () => void };
  EvseModelsList: { selectedEvseMakeId: number };
  IncentivesReport: { chargingSessionId: string };
  InviteFriend: { referralCode: string };
  LocationSearch: { scene?: AppStackRouteName | TabRouteName };
  NotificationDetails: { notificationId: string };
  /**
   * Required, so whoever opens the screen has to say what happens once the network is back.
   */
  Offline: { onNetworkReachable: () => void };
  PrivacyConsentModal: {
    consentType?: PRIVACY_CONSENT_TYPE;
    onAllowPress: (consent: Consent) => void;
    /** Without these two the screen only closes. */
    onDenyPress?: () => void;
    onClosePress?: () => void;
    onHelpPress?: () => void;
  };
  ProgramParticipationAgreement: {
    forcingSignature?: boolean;
    readOnly?: boolean;
    tierId?: number;
  };
  ProgramTierAdditionalInformation: { tier: ProgramTier };
  PushNotifications: AppLinkParams;
  ReportError: {
    carId?: number;
    carTrimId?: number;
    errorCode?: string;
    /**
     * Being `unknown`, it can't be read before its shape has been checked.
     */
    errorDetails?: unknown;
    errorEventId?: string;
    errorMessage?: string;
    errorTimestamp?: string;
    errorTransactionId?: string;
  };
  RewardDetail: { rewardId: number };
  RewardPayPalDetail: { rewardId: number };
  SelectBatteryModel: { make: HomeBatteryMakeRecord };
  SelectCarModel: { make: Make };
  SelectCarTrim: { make: Make; model: Model };
  SelectEaseeCharger: { accessToken: string };
  SelectInverterModel: { make: InverterMakeRecord };
  SelectTariff: { supplierId: string };
  /**
   * The bottom tabs look for this key by its name, in a table typed as plain strings. Renaming it
   * here alone compiles, but the tab would no longer get the value. The same holds for
   * `isDeepLinkingToTariff` of `Smart`.
   */
  Settings: { presentationLocation?: 'dashboard' | 'tabBar' };
  Smart: { isDeepLinkingToTariff?: boolean };
  SmartScheduleEdit: { scheduleGroup?: ScheduleGroup };
  SmartenItChargerNetworkingFailure: { password: string; ssid: string };
  SmartenItPairing: { password: string; ssid: string };
  SmartenItPasswordEntry: { selectedNetwork?: string };
  SolarSettings: { scene?: AppStackRouteName };
  SubscriptionTierSelection: { openingScreen?: string };
  /** Opens the tab named as `screen`. */
  TabStack: AppLinkParams & { screen?: TabRouteName; params?: { appJustStarted?: boolean } };
  TariffEmailYourBill: { supplierId?: string };
  TariffNotSupported: { subtitleOverride?: string; titleOverride?: string };
  Webview: WebviewRouteParams;
  Welcome: { finishedSteps?: OnboardingStatus };
  /**
   * Keys must match the route's name to the letter, and this one is in lower case. A key that
   * matches no name is never looked up, and its route counts as one that takes nothing.
   */
  landing: { appJustLaunched?: boolean };
};

/**
 * A name without a line in the table gives an empty record, not an error. For a union of names the
 * condition is applied to each one, so the result is the union of their parameters.
 */
export type ParamsOf<Name extends AppStackRouteName> = Name extends keyof RouteParams
  ? RouteParams[Name]
  : Record<never, never>;

/** What follows a route's name in a call: its parameters, if it takes any. */
export type ParamsArgument<Name extends AppStackRouteName> = Name extends keyof RouteParams
  ? Partial<RouteParams[Name]> extends RouteParams[Name]
    ? [params?: RouteParams[Name]]
    : [params: RouteParams[Name]]
  : [];

/** A call that opens a route. */
export type OpenRoute = <Name extends AppStackRouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name>
) => void;

/** The same for the screens inside the two address stacks. */
/** What the search has found, with its place if it has found the very house. */
type FoundAddress = Partial<AddressFormValues> & { place?: HousePlace };

/**
 * Not exported: other modules reach it through `AddressParamsOf`.
 */
type AddressRouteParams = {
  /**
   * Every field is optional, so the form can open empty, with part of an address, or with the
   * house itself.
   */
  OnboardingACForm: FoundAddress;
  SettingsACForm: FoundAddress;
  /** Where the map opens, if not at the charger. */
  SettingsACMap: { place?: Place };
  SettingsChargeAddress: { isHomeLocationUpdated?: boolean };
};

/**
 * `Name` has no constraint, so names of either address stack can be looked up, and one that isn't
 * listed gives an empty record.
 */
export type AddressParamsOf<Name> = Name extends keyof AddressRouteParams
  ? AddressRouteParams[Name]
  : Record<never, never>;

/**
 * `Names` is the set of names of one stack, such as `AddressSettingsRouteName`, so a call can't
 * reach into the other. Unlike in `OpenRoute`, `params` is always optional: a required field added
 * to the table above would not force callers to pass it.
 */
export type OpenAddressRoute<Names> = <Name extends Names>(
  name: Name,
  params?: AddressParamsOf<Name>,
) => void;
