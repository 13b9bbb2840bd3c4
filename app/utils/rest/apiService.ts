import type { AxiosResponse } from 'axios';
import { API_CONFIG, getHallixBillingAccountsURL } from '#/config/apiConfig';
import { APP_CONFIG, getOAuthClientID } from '#/config/appConfig';
import { getEndpointFor, getEndpointWithArgs } from '#/config/endpoints';
import { findCountryRegion } from '#/config/mapRegions';
import type {
  LinkedCar,
  TeslaAuthInfo,
  UtilityBillingAccountList,
  VehicleAuthorization,
} from '#/redux/accountLink/types';
import type { BillCreditsSummary } from '#/redux/billCredits/types';
import type { Car, LinkedCarItem } from '#/redux/carsById/types';
import type {
  ParticipationAgreement,
  ProgramTier,
  RemoteAppConfig,
  UserProgramDetail,
} from '#/redux/config/types';
import type { EvseMake, EvseRecord } from '#/redux/evses/types';
import type { SentSuggestion } from '#/redux/locationSearch/types';
import type { PrivacyConsentKnownData, PrivacyConsentRequest } from '#/redux/privacyConsent/types';
import type { CarStatus } from '#/redux/statusByCarId/types';
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import type { Account } from '#/redux/userProfile/types';
import type { UtilityApiTariff } from '#/redux/utilityApi/types';
import type { VehicleDatabase } from '#/redux/vehicleDatabase/slice';
import type { VehicleMake, VehicleModel, VehicleTrim } from '#/redux/vehicleDatabase/types';
import type { SolarSettingsRecord } from '#/screens/energy/types';
import type { SessionSummary } from '#/screens/sessions/types';
import { get, patch, post, put } from './client';
import { bodyOf } from './errors';
import { formOf } from './formOf';

type Id = number | string;

export type Grant = { access_token?: string; refresh_token?: string };

export type SignUp = {
  email: string;
  name: string;
  /** Missing where a partner vouches for the user. */
  password?: string;
  checkedMarketing: boolean;
  checkedTerms: boolean;
  referredByCode?: string;
  first_name?: string;
  last_name?: string;
  anonymous_id?: string;
  appsflyerApp?: string;
  appsflyerId?: string;
};

type Named = { id: number; name: string };

/** A car that was found by its number plate; what the server doesn't know is null. */
export type PlateLookup = {
  make?: Named | null;
  model?: Named | null;
  trim?: (Named & { batterySize?: number }) | null;
  regPlateId?: Id;
};

/** Whether a trim can be linked to its maker's account. */
type TrimSupport = {
  trim_supported?: boolean;
  in_beta?: boolean;
  secure_credential_service?: boolean;
};
type SentPlateLookup = Omit<PlateLookup, 'regPlateId'> & {
  battery_size?: number;
  reg_plate_id?: Id;
};

/** The fields that hold something. */
const given = (fields: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(fields).filter(
      ([, value]) => value !== undefined && value !== null && value !== '',
    ),
  );

async function getVehicleDatabase(): Promise<VehicleDatabase> {
  const [makes, models, trims] = await Promise.all([
    get<VehicleMake[]>({ endpoint: API_CONFIG.VEHICLE_MAKES_ENDPOINT }),
    get<VehicleModel[]>({ endpoint: API_CONFIG.VEHICLE_MODELS_ENDPOINT }),
    get<VehicleTrim[]>({ endpoint: API_CONFIG.VEHICLE_TRIMS_ENDPOINT }),
  ]);
  return {
    makes: makes.data.map(({ icon, id, make }) => ({ icon, id, name: make })),
    models: models.data.map(({ id, make, model }) => ({ id, makeId: make, name: model })),
    trims: trims.data.map(({ battery_size, id, model, trim }) => ({
      batterySize: battery_size,
      id,
      modelId: model,
      name: trim,
    })),
  };
}

/** The look-up knows British plates only. */
async function getVehicleFromRegPlate(plate: string): Promise<AxiosResponse<PlateLookup>> {
  const response = await post<SentPlateLookup>({
    endpoint: API_CONFIG.REG_LOOKUP_ENDPOINT,
    body: { country_code: 'GBR', reg_plate: plate },
  });
  const { battery_size, make, model, reg_plate_id, trim } = bodyOf(response);
  const data = {
    make,
    model,
    regPlateId: reg_plate_id,
    trim: trim && { ...trim, batterySize: battery_size },
  };
  return { ...response, data };
}

const registerNewUser = (signUp: SignUp) =>
  post<Grant>({
    endpoint: API_CONFIG.USERS_BASE_ENDPOINT,
    body: {
      email: signUp.email,
      gdpr_consent: signUp.checkedMarketing,
      name: signUp.name,
      password: signUp.password,
      terms_consent: signUp.checkedTerms,
      ...given({ anonymous_id: signUp.anonymous_id, referred_by_code: signUp.referredByCode }),
      client_id: getOAuthClientID(),
      ...given({ first_name: signUp.first_name, last_name: signUp.last_name }),
      ...(signUp.appsflyerId && {
        appsflyer_app: signUp.appsflyerApp,
        appsflyer_device_id: signUp.appsflyerId,
      }),
    },
  });

/** Addresses near it come first: in an edition of one country those of that country. */
function getSearchCentre() {
  const country = findCountryRegion(APP_CONFIG.REGISTRATION_COUNTRY_CODE_LOCK);
  return country ? `${country.latitude},${country.longitude}` : '52.94923,-1.14395';
}

/** The backend's version 1 calls by name: what each asks for, and what its body holds. */
export const apiService = {
  // Account and sign-in
  OAuthPasswordGrant: (username: string, password: string) =>
    post<Grant>({
      endpoint: API_CONFIG.OAUTH_TOKEN_ENDPOINT,
      body: formOf({
        client_id: getOAuthClientID(),
        grant_type: 'password',
        password,
        username,
      }),
    }),
  changePassword: (oldPassword: string, newPassword: string) =>
    post({
      endpoint: API_CONFIG.CHANGE_PASSWORD_ENDPOINT_URL,
      body: formOf({
        new_password1: newPassword,
        new_password2: newPassword,
        old_password: oldPassword,
      }),
    }),
  getEmailAddressForUser: async () => {
    const { data } = await get<Account>({ endpoint: API_CONFIG.GET_USER_EMAIL_ENDPOINT });
    return data.email || data.username;
  },
  registerNewUser,
  resetPassword: (email: string) =>
    post({ endpoint: API_CONFIG.RESET_PASSWORD_ENDPOINT_URL, body: { email } }),

  // Cars and their makers' accounts
  checkCarTrimForAuth: (trimId: Id) =>
    get<TrimSupport>({ endpoint: `${API_CONFIG.VEHICLE_AUTH_CHECK}?cartrim_id=${trimId}` }),
  connectTeslaAccount: (username: string, password: string, trimId?: Id, plate?: string) =>
    post({
      endpoint: API_CONFIG.TESLA_ACCOUNT_ENDPOINT,
      body: {
        credentials: { password, username },
        ...given({ trim_id: trimId, reg_plate: plate }),
      },
    }),
  connectTeslaAccountWithAuthCode: (code: string, verifier: string, verifierHash: string) =>
    post<LinkedCarItem[]>({
      endpoint: API_CONFIG.TESLA_ACCOUNT_ENDPOINT,
      body: {
        authentication: {
          auth_code: code,
          code_verifier: verifier,
          code_verifier_hash: verifierHash,
        },
      },
    }),
  createVehicleFromTrim: (car: { trimId?: Id; description?: string; vin?: string }) =>
    post<Car>({
      endpoint: API_CONFIG.CREATE_VEHICLE_ENDPOINT,
      body: given({ cartrim: car.trimId, description: car.description, vin: car.vin }),
    }),
  getVehicleDatabase,
  getVehicleFromRegPlate,
  getVehicleStatus: (carId: Id) =>
    get<CarStatus>({ endpoint: API_CONFIG.getCarStatusEndpoint(carId) }),
  vehicleAuthComplete: (authorisation: {
    authCode?: string;
    provider?: string;
    trimId?: Id;
    redirectUrl?: string | null;
    carId?: Id;
  }) =>
    post<LinkedCar | LinkedCar[]>({
      endpoint: API_CONFIG.VEHICLE_AUTH_COMPLETE,
      body: {
        auth_code: authorisation.authCode,
        car_id: authorisation.carId ?? null,
        cartrim_id: authorisation.trimId,
        provider: authorisation.provider,
        redirect_url: authorisation.redirectUrl ?? null,
      },
    }),
  vehicleAuthStart: (trimId: Id) =>
    post<VehicleAuthorization>({
      endpoint: API_CONFIG.VEHICLE_AUTH_START,
      body: { cartrim_id: trimId },
    }),

  // Chargers
  getEVSEMakes: () => get<EvseMake[]>({ endpoint: API_CONFIG.EVSE_MAKES_ENDPOINT }),
  getEVSEsForLoggedInUser: () => get<EvseRecord[]>({ endpoint: API_CONFIG.EVSES_BASE_ENDPOINT }),
  getEVSEsFromProvider: (provider: string, body?: object) =>
    post<EvseRecord>({ endpoint: API_CONFIG.getEVSEImportURL(provider), body }),

  // Statistics and history
  getSessionSummary: (carId: Id, sessionId: Id) =>
    get<SessionSummary>({ endpoint: API_CONFIG.getSessionSummaryUrl(carId, sessionId) }),
  countChargingSessions: ({ from, to }: { from?: string; to?: string }) => {
    const query = from && to ? `?from_date_time=${from}&to_date_time=${to}` : '';
    return get<{ charging_session_count: number }>({
      endpoint: `${API_CONFIG.CHARGING_SESSION_EXPORT_ENDPOINT}${query}`,
    });
  },
  exportChargingSessions: (body: { from_date_time?: string; to_date_time?: string }) =>
    post({ endpoint: API_CONFIG.CHARGING_SESSION_EXPORT_ENDPOINT, body }),

  // Rewards, payments and consents
  getBillCredits: () => get<BillCreditsSummary>({ endpoint: API_CONFIG.BILL_CREDITS_ENDPOINT_URL }),
  getPrivacyConsent: () => get({ endpoint: API_CONFIG.PRIVACY_CONSENT_URL }),
  getPrivacyConsentKnownData: () =>
    get<PrivacyConsentKnownData>({ endpoint: API_CONFIG.PRIVACY_CONSENT_KNOWN_DATA_URL }),
  getUserPaymentDetail: () => get<PaymentDetail>({ endpoint: API_CONFIG.USER_PAYMENT_DETAIL_URL }),
  patchUserPaymentDetail: (body: PaymentDetail) =>
    patch<PaymentDetail>({ endpoint: API_CONFIG.USER_PAYMENT_DETAIL_URL, body }),
  postPrivacyConsent: ({ consent_type, meter, user }: PrivacyConsentRequest) =>
    post({ endpoint: API_CONFIG.PRIVACY_CONSENT_URL, body: { consent_type, meter, user } }),
  postRedeemReward: (offerId: Id, email?: string) =>
    post({
      endpoint: API_CONFIG.REWARDS_CLAIM_ENDPOINT_URL,
      body: { offer_id: offerId, ...given({ paypal_email_address: email }) },
    }),

  // Utility programs, billing accounts and tariffs
  agreeParticipationAgreement: async (agreementId: Id) =>
    put<ParticipationAgreement>({
      endpoint: getEndpointWithArgs(
        API_CONFIG.AGREE_TO_PROGRAM_PARTICIPATION_AGREEMENT_ENDPOINT,
        agreementId,
      ),
    }),
  createFreshdeskTariffTicket: (ticket: object) =>
    post({ endpoint: API_CONFIG.FRESHDESK_TICKETS_ENDPOINT, body: ticket }),
  createUtilityApiForm: (utility: string, email: string) =>
    post<{ url: string }>({
      endpoint: API_CONFIG.UTILITY_API_CREATE_FORM_ENDPOINT,
      body: { customer_email: email, utility },
    }),
  getBillingAccountsHallix: async () =>
    get<UtilityBillingAccountList>({ endpoint: getHallixBillingAccountsURL() }),
  getLatestParticipationAgreement: async () =>
    get<ParticipationAgreement>({
      endpoint: getEndpointFor('USER_PROGRAM_PARTICIPATION_AGREEMENT_ENDPOINT'),
    }),
  getRemoteAppConfig: async () =>
    get<RemoteAppConfig>({ endpoint: getEndpointFor('REMOTE_APP_CONFIG_ENDPOINT') }),
  getUserProgramDetail: async () =>
    get<UserProgramDetail>({ endpoint: getEndpointFor('USER_PROGRAM_DETAIL_ENDPOINT') }),
  joinProgramTier: async (tierId: Id) =>
    put<ProgramTier>({
      endpoint: getEndpointWithArgs(API_CONFIG.JOIN_PROGRAM_TIER_ENDPOINT, tierId),
    }),
  leaveProgram: async () => put({ endpoint: getEndpointFor('LEAVE_PROGRAM_ENDPOINT') }),
  lookupUtilityAccount: ({ account, email }: { account?: string; email?: string }) =>
    post({
      endpoint: API_CONFIG.UTILITY_ACCOUNT_VERIFICATION_URL,
      body: { account_number: account, email_address: email },
    }),
  setUtilityApiTariffId: (utility: string, email: string, referrer?: number) =>
    post<UtilityApiTariff>({
      endpoint: API_CONFIG.UTILITY_API_ASSIGN_TARIFF_ENDPOINT,
      body: { email, referrer, utility },
    }),
  submitSelectedBillingAccountHallix: async (account: object) =>
    post<UtilityBillingAccountList>({
      endpoint: getHallixBillingAccountsURL(),
      body: { ...account },
    }),

  // Solar and location
  patchSolarSettings: ({ settings, settingsId }: { settings: object; settingsId: Id }) =>
    patch<SolarSettingsRecord>({
      endpoint: API_CONFIG.getSolarSettingsPathEndpoint(settingsId),
      body: settings,
    }),
  postSolarSettings: (settings: object) =>
    post<SolarSettingsRecord>({ endpoint: API_CONFIG.SOLAR_SETTINGS_ENDPOINT, body: settings }),
  searchLocationAutocomplete: (text: string) => {
    const query = formOf({ at: getSearchCentre(), q: text });
    return get<{ items?: SentSuggestion[] }>({
      endpoint: `${API_CONFIG.HERE_AUTOCOMPLETE_ENDPOINT}${query}`,
    });
  },
};

/** Which way the car maker's account is linked. */
export const getTeslaAuthType = () =>
  get<TeslaAuthInfo>({ endpoint: API_CONFIG.TESLA_ACCOUNT_ENDPOINT });
