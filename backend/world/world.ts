import type { UtilityBillingAccountList } from '#/redux/accountLink/types';
import type { BillCreditsMonth } from '#/redux/billCredits/types';
import type {
  ParticipationAgreement,
  RemoteAppConfig,
  UserProgramDetail,
} from '#/redux/config/types';
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import type { EvseSecurityLog } from '#/redux/evses/types';
import type { PaymentDetail } from '#/redux/userPaymentDetail/types';
import type { Account, UserAddressRecord, UserProfile } from '#/redux/userProfile/types';
import type { ChargingLocationRecord } from '#/screens/chargingLocation/types';
import type {
  HomeBatteryRecord,
  InverterRecord,
  SolarSettingsRecord,
} from '#/screens/energy/types';
import type { NotificationRecord } from '#/screens/notifications/types';
import { type Clock, createClock } from '../clock.ts';
import type { Grant } from './carLinks.ts';
import type { Home } from './chargePlan.ts';
import type { ChargerSetUp } from './chargerSetUp.ts';
import type { Earning } from './incentives.ts';
import { keepMessages } from './notifications.ts';
import { pastSessions } from './pastSessions.ts';
import { makeOffers, type Offer, type Rewards } from './rewards.ts';
import { seedUsers } from './seeds/seedUsers.ts';
import { live, replan, type SimulatedCar } from './simulatedCar.ts';
import { chargerRecord, type SimulatedCharger } from './simulatedCharger.ts';
import type { PlanChoice } from './subscriptions.ts';
import { currencyIn, tariffs } from './tariffs.ts';
import { createTokens } from './tokens.ts';

export type User = {
  password: string;
  /** When the account is deleted, as its owner has asked. */
  closesAt?: number;
  account: Account;
  profile: UserProfile;
  /** Null where the server says so, in place of an empty record. */
  address?: UserAddressRecord | null;
  locations: ChargingLocationRecord[];
  cars: SimulatedCar[];
  chargers: SimulatedCharger[];
  /** Under which an installer may have registered the charger. */
  secondaryEmail?: string;
  securityLogs: EvseSecurityLog[];
  messages: DeviceErrorMessage[];
  /** The inbox, newest first. */
  notifications: NotificationRecord[];
  /** The groups of push notifications that the user wants. */
  pushGroups: string[];
  /** A maker's account that is about to be unlinked, unless its maker refuses. */
  unlinking?: { makeId: number; due: number; isRefused: boolean };
  /** What the user has reported to the support team. */
  tickets: Record<string, string>[];
  solar?: SolarSettingsRecord;
  inverters: InverterRecord[];
  batteries: HomeBatteryRecord[];
  /** The last form of the utility-data service, under its number. */
  utilityForm?: { referral: number; isAuthorised: boolean };
  program?: UserProgramDetail;
  appConfig?: RemoteAppConfig;
  agreement?: ParticipationAgreement;
  /** What the user has sent for the utility to check, and when it answers. */
  verification?: { due: number; isCustomer: boolean };
  paymentDetail: PaymentDetail;
  /** From a utility's program, the latest first. */
  earnings: Earning[];
  billCredits: BillCreditsMonth[];
  rewards: Rewards;
  /** At the utility. */
  billingAccounts?: UtilityBillingAccountList;
  planChoices: PlanChoice[];
};

/** What the next calls of a path do instead of answering. */
export type Fault = {
  path: string;
  /** Only calls of this method; any without it. */
  method?: string;
  status?: number;
  delay_ms?: number;
  empty?: boolean;
  /** A proxy's web page comes in place of the answer, with `status`. */
  page?: boolean;
  /** The work is done, but its answer never arrives. */
  lost?: boolean;
  /** The work begins so long after the answer, which `status` tells. */
  work_after_ms?: number;
  times: number;
};

export type World = {
  clock: Clock;
  users: User[];
  tokens: ReturnType<typeof createTokens>;
  /** What everybody can spend points on. */
  offers: Offer[];
  faults: Fault[];
  /** What car makers have granted, by its code. */
  grants: Map<string, Grant>;
  /** Whether makers refuse to end a link. */
  refusesUnlinks: boolean;
  /** The charger makers' pages that were opened, by the request that led there. */
  chargerSetUps: Map<string, ChargerSetUp>;
  /** The chargers that their owners share with us at Easee. */
  sharedChargers: Set<string>;
  /** The Wi-Fi that the Smartenit charger was told to join. */
  smartenitNetwork?: string;
};

const tariffOf = (user: User) => tariffs.find(({ id }) => id === user.profile.tariff);

export function homeOf({ clock }: World, user: User): Home {
  const now = clock.now();
  const [charger] = user.chargers;
  return {
    now,
    zone: user.profile.timezone_name ?? 'Europe/London',
    tariff: tariffOf(user),
    currency: tariffOf(user)?.currency ?? currencyIn(user.profile.legal_country),
    solar: user.solar,
    charger: charger && chargerRecord(charger, now),
  };
}

export function createWorld(): World {
  const clock = createClock();
  const users = seedUsers(clock.now());
  const world = {
    clock,
    users,
    tokens: createTokens(clock),
    offers: makeOffers(clock.now()),
    faults: [],
    grants: new Map(),
    refusesUnlinks: false,
    chargerSetUps: new Map(),
    sharedChargers: new Set<string>(),
    smartenitNetwork: undefined,
  };
  for (const user of users) {
    for (const car of user.cars) car.sessions = pastSessions(car, homeOf(world, user));
    replanCars(world, user);
    keepMessages(user, user.messages, clock.now());
  }
  return world;
}

export function resetWorld(world: World) {
  Object.assign(world, createWorld());
}

/** Plans the user's cars anew, after a change that concerns all of them. */
export function replanCars(world: World, user: User) {
  const home = homeOf(world, user);
  for (const car of user.cars) {
    live(car, home);
    replan(car, home);
  }
}

/** The user's car of this id, with its life worked out up to now. */
export function findCar(world: World, user: User, id: string | number) {
  const car = user.cars.find((one) => one.car.id === Number(id));
  if (car) live(car, homeOf(world, user));
  return car;
}
