import type {
  ParticipationAgreement,
  RemoteAppConfig,
  UserProgramDetail,
} from '#/redux/config/types';
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import type { EvseFirmwareInformation, EvseRecord, EvseSecurityLog } from '#/redux/evses/types';
import type { Account, UserProfile } from '#/redux/userProfile/types';
import type { UserAddressRecord } from '#/screens/account/types';
import type { InverterRecord, SolarSettingsRecord } from '#/screens/energy/types';
import { type Clock, createClock } from '../clock.ts';
import { tariffs } from './catalogue.ts';
import { seedUsers } from './seeds.ts';
import { live, type SimulatedCar } from './simulatedCar.ts';
import { createTokens } from './tokens.ts';

export type User = {
  password: string;
  account: Account;
  profile: UserProfile;
  address?: UserAddressRecord;
  cars: SimulatedCar[];
  chargers: EvseRecord[];
  firmware?: EvseFirmwareInformation;
  securityLogs: EvseSecurityLog[];
  messages: DeviceErrorMessage[];
  solar?: SolarSettingsRecord;
  inverters: InverterRecord[];
  program?: UserProgramDetail;
  appConfig?: RemoteAppConfig;
  agreement?: ParticipationAgreement;
};

/** What the next calls of a path do instead of answering. */
export type Fault = {
  path: string;
  status?: number;
  delay_ms?: number;
  empty?: boolean;
  times: number;
};

export type World = {
  clock: Clock;
  users: User[];
  tokens: ReturnType<typeof createTokens>;
  faults: Fault[];
};

export const zoneOf = (user: User) => user.profile.timezone_name ?? 'Europe/London';

export function createWorld(): World {
  const clock = createClock();
  return { clock, users: seedUsers(clock.now()), tokens: createTokens(clock), faults: [] };
}

export function resetWorld(world: World) {
  Object.assign(world, createWorld());
}

export const tariffOf = (user: User) => tariffs.find(({ id }) => id === user.profile.tariff);

const PRICE_WITHOUT_TARIFF = 20;

/** The user's car of this id, with its life worked out up to now. */
export function findCar({ clock }: World, user: User, id: string | number) {
  const car = user.cars.find((one) => one.car.id === Number(id));
  if (!car) return undefined;
  const tariff = tariffOf(user);
  const price = tariff?.daily_prices.off_peak?.price ?? tariff?.daily_prices.peak?.price;
  live(car, {
    now: clock.now(),
    zone: zoneOf(user),
    price: price ? Number(price) * 100 : PRICE_WITHOUT_TARIFF,
    currency: tariff?.currency ?? 'GBP',
  });
  return car;
}
