import { OfferType } from '#/config/enumerations';
import { getCountries } from '#/i18n/countries';
import type { Car } from '#/redux/carsById/types';
import { RemoteConfigurableTabs } from '#/redux/config/types';
import type { EvseMake } from '#/redux/evses/types';
import { loaded } from '#/redux/requestState';
import type { RewardOffer } from '#/redux/rewards/types';
import { type RootState, rootReducer } from '#/redux/rootReducer';
import type { CarStatus } from '#/redux/statusByCarId/types';
import type { Timezone } from '#/redux/timezonesById/types';
import type { SessionSummary } from '#/screens/sessions/types';
import {
  mockedParticipationAgreement,
  mockedUserProgramDetail,
  mockHallixServiceAddress,
} from './program';
import { mockTiers } from './subscriptions';

const CAR_ID = 758;

const car: Car = {
  id: CAR_ID,
  description: 'Sample car',
  external_api_state: 'AUTHORISED',
  modified_at_externally: '2024-02-28T13:27:05Z',
  trim: {
    id: CAR_ID,
    trim: 'car trim',
    battery_size: 100,
    model: { id: CAR_ID, model: 'car model', make: { id: 759, make: 'car make' } },
  },
};

const carStatus: CarStatus = {
  vehicle_id: CAR_ID,
  description: car.description,
  charge_level_percentage: null,
  target_charge_level_percentage: 81,
  charging_state: 'NOT_CHARGING_SMART',
  vehicle_state: 'UNMANAGED_HOME',
  is_charging: false,
  minutes_until_full: 1444,
  smart_charge_enabled: true,
  ready_by_time: '02:00:00',
  scheduled_charge_times: [],
  hardware_state: {
    charger: { state: 'ONLINE', last_updated: '2024-02-28T13:27:05Z' },
    vehicle: { state: 'ONLINE_UNPLUGGED', last_updated: '2024-02-28T13:27:05Z' },
  },
  external_api_state: 'AUTHORISED',
  vehicle_modified_at_externally: '2024-02-28T13:27:05Z',
  evse_modified_at_externally: '2024-02-28T13:27:05Z',
  can_permanently_unlink: true,
};

const makeEvseMake = (id: number, make: string): EvseMake => ({
  id,
  make,
  icon: `https://images.example/${id}.png`,
  icon_alt: null,
  card_large: null,
  card_small: null,
  is_partner: false,
  partner_icon: null,
  partner_colour: null,
  partner_title: null,
  partner_description: null,
  partner_url: null,
});

const makeOffer = (
  offer: Pick<RewardOffer, 'id' | 'name' | 'cost'> & Partial<RewardOffer>,
): RewardOffer => ({
  offer_type: OfferType.Internal,
  starts: '2023-01-01',
  expires: null,
  card_image: `https://images.example/offer-${offer.id}.png`,
  ...offer,
});

const session: SessionSummary = {
  id: '24418',
  session_start: '2024-02-27T18:04:00Z',
  session_stop: '2024-02-28T06:31:00Z',
  mode: 'SMART',
  session_mode: 'O',
  latitude: 51.5014,
  longitude: -0.1419,
  location: { type: 'home', name: 'Home', address: 'SA1 1MP' },
  carbon_intensity_classification: 'low',
  usage: {
    summary: {
      total_cost: 8.078,
      total_cost_currency: 'GBP',
      total_cost_savings: 2.4,
      kWh_cost: 0.1398,
      kWh_cost_currency: 'GBP',
      total_electricity: 57.799,
      total_energy_delivered: 57.799,
      grid_energy_delivered: 57.799,
      solar_energy_delivered: 0,
      duration_minutes: 496,
      total_points: null,
      total_points_missed: null,
      carbon_classification: 'moderate',
      savings_co2: 114,
      unit_carbon: 214.17,
      total_carbon: 12.3787,
      bill_credits_amount: null,
      bill_credits_currency: null,
    },
  },
};

const timezones: Timezone[] = [
  { id: 4, name: 'US/Eastern', offset: 'offset' },
  { id: 3, name: 'US/Pacific', offset: 'offset' },
  { id: 2, name: 'Europe/London', offset: 'offset' },
];

const empty = rootReducer(undefined, { type: 'MOCK' });
const done = { error: null, fetching: false, success: true };

/** The store of somebody who has used the app for a while. What isn't named here has done nothing. */
export const mockRootState: Readonly<RootState> = {
  ...empty,
  billCredits: {
    ...done,
    billCreditsCurrency: 'GBP',
    history: [
      { credit: 30.37, date: '2021-01-22' },
      { credit: 30.38, date: '2020-12-01' },
      { credit: 12.15, date: '2020-11-01' },
      { credit: 12.15, date: '2020-10-01' },
    ].map((month) => ({ ...month, currency: 'GBP', visible: false })),
    totalBillCredits: 30.37,
  },
  carsById: { ...empty.carsById, cars: [car] },
  config: {
    participationAgreement: loaded(mockedParticipationAgreement),
    remoteAppConfig: loaded({
      tab_config: [
        RemoteConfigurableTabs.Dashboard,
        RemoteConfigurableTabs.Smart,
        RemoteConfigurableTabs.Stats,
        RemoteConfigurableTabs.Rewards,
      ],
    }),
    userProgramDetail: loaded(mockedUserProgramDetail),
  },
  evSetup: {
    ...empty.evSetup,
    carBeingCreated: {
      make: { id: 37, name: 'car make' },
      model: { id: 111, name: 'car model' },
      trim: { id: 305, name: 'car trim' },
    },
  },
  evses: {
    ...empty.evses,
    makes: [makeEvseMake(1, 'Alpha'), makeEvseMake(2, 'Beta'), makeEvseMake(8, 'Gamma')],
    success: true,
  },
  hallixApi: { serviceAddress: loaded(mockHallixServiceAddress) },
  oauth: { ...empty.oauth, success: true },
  rewards: {
    ...empty.rewards,
    balance: { ...empty.rewards.balance, ...done, isLoaded: true, points: 20 },
    offers: {
      ...done,
      isLoaded: true,
      internal: [
        makeOffer({ id: 1, name: 'A tree for the town', cost: 20 }),
        makeOffer({ id: 2, name: 'A charging cable', cost: 100, single_use: true }),
        makeOffer({ id: 3, name: 'A cup of coffee', cost: 10, single_use: true, consent_type: 2 }),
      ],
      internalWebview: [],
      partner: [4, 5].map((id) =>
        makeOffer({
          id,
          name: `Partner offer ${id}`,
          cost: 0,
          offer_type: OfferType.Partner,
          webview_url: `https://partner.example/${id}`,
        }),
      ),
      paypal: [],
    },
  },
  smartSchedule: {
    ...empty.smartSchedule,
    schedule: {
      default_ready_by_time: '07:00',
      next_ready_by_time: '2021-12-31T16:00:00Z',
      schedule_groups: [
        { days: ['MON', 'WED', 'THU', 'FRI'], ready_by_time: '07:00', keep_battery_warm: true },
        { days: ['TUE'], ready_by_time: '04:00', keep_battery_warm: true },
        { days: ['SAT', 'SUN'], ready_by_time: '08:00', keep_battery_warm: false },
      ],
    },
  },
  statusByCarId: { ...empty.statusByCarId, success: true, [CAR_ID]: carStatus },
  subscriptions: {
    history: { ...done },
    selected: { ...done },
    tiers: loaded(mockTiers.tiers),
    usage: { ...done },
  },
  timelineByDeviceId: {
    ...empty.timelineByDeviceId,
    sessionSuccess: true,
    sessionSummary: session,
  },
  timezonesById: {
    ...empty.timezonesById,
    ...Object.fromEntries(timezones.map((zone) => [zone.id, zone])),
    timezones,
  },
  userProfile: {
    ...empty.userProfile,
    countries: getCountries(),
    email: 'sam@sample.example',
    profile: {
      id: 1930,
      user_id: 5413,
      name: 'Sam Sample',
      first_name: 'Sam',
      last_name: 'Sample',
      legal_country: 'GB',
      timezone: 2,
      timezone_name: 'Europe/London',
      tariff: 'sample-tariff',
      toggle_features: [],
      terms_consent: true,
      gdpr_consent: false,
      is_dual_rate: false,
      show_review_prompt: false,
      referral_code: 'SAMPLE1',
    },
  },
};
