// The points that smart charging earns, and what they buy.
import type { PRIVACY_CONSENT_TYPE } from '#/config/enumerations';
import type { MeterRecord, PrivacyConsentRequest } from '#/redux/privacyConsent/types';
import type { SentOffer, SentOffers } from '#/redux/rewards/types';
import type { ChargingSubSession } from '#/screens/sessions/types';
import { atTime, DAY, iso } from '../clock.ts';
import { live } from './simulatedCar.ts';
import { homeOf, type User, type World } from './world.ts';

type Consent = { type: PRIVACY_CONSENT_TYPE; meter: MeterRecord; name?: string };

/**
 * Only part of the balance is kept here. `balanceOf` adds the points for charges each time, so
 * `points` alone isn't what the user can spend.
 */
export type Rewards = {
  /** What the user had when the backend started, less what they have spent since. */
  points: number;
  /** Smart charges bring points from this moment on. */
  since: number;
  /** The offers that can't be claimed again. */
  claimed: number[];
  /**
   * In the order in which they were given; `meterOf` relies on the newest being last.
   */
  consents: Consent[];
};

/**
 * With `since` at `now`, sessions that ended earlier bring nothing; what they should be worth has
 * to come in as `points`.
 */
export const newRewards = (now: number, points = 0): Rewards => ({
  points,
  since: now,
  claimed: [],
  consents: [],
});

/**
 * The keys of the answer itself, so an offer's `list` can pick the array it goes into.
 */
type List = keyof SentOffers;

/** An offer in the list that it is sent in; `picture` names its files. */
export type Offer = Omit<SentOffer, 'card_image' | 'image' | 'consent_given' | 'detail'> & {
  list: List;
  picture: string;
  detail?: { title: string; description: string };
};

type Seed = Omit<Offer, 'id' | 'starts' | 'expires' | 'cost'> & {
  cost?: number;
  /** Days from today. */
  startsIn?: number;
  /**
   * Without it the offer never expires. The day of expiry is already too late for `claim`: with 45
   * the last good day is the 44th from today, and with 0 the offer is listed but has ended.
   */
  endsIn?: number;
};

/**
 * Compared with the `type` of a user's consents. Zero can't be used for another one, as
 * `hasConsent` takes it for an offer that needs no consent.
 */
const UK = 1;
const TEXAS = 2;

/**
 * The position gives the id, from 1 on, so a new entry in the middle shifts the ids of those after
 * it. Add new ones at the end to keep the ids.
 */
const SEEDS: Seed[] = [
  {
    list: 'internal-offers',
    picture: 'coffee',
    name: 'Coffee and cake for two',
    cost: 20,
    endsIn: 45,
    single_use: true,
    detail: {
      title: 'Coffee and cake for two',
      description:
        '<p>Take a break while your car charges. We send you a voucher for <b>two hot drinks and two slices of cake</b>, good in any of 600 cafés.</p><p>Each account can claim it once.</p>',
    },
  },
  {
    list: 'internal-offers',
    picture: 'grid',
    name: 'Grid Helper bonus',
    cost: 25,
    consent_type: UK,
    detail: {
      title: 'Grid Helper bonus',
      description:
        '<p>Your car charges when the grid has power to spare. Let your local grid operator see how much that helps, and we put <b>£10</b> towards your next energy bill.</p>',
    },
  },
  {
    list: 'internal-offers',
    picture: 'texas',
    name: 'Lone Star wind reward',
    cost: 30,
    endsIn: 90,
    consent_type: TEXAS,
    detail: {
      title: 'Lone Star wind reward',
      description:
        '<p>For homes with a meter in Texas: charge while the wind blows at night and get <b>$15</b> back.</p>',
    },
  },
  {
    list: 'internal-offers',
    picture: 'wallbox',
    name: '£50 towards a second charger for your family’s other car, installed',
    cost: 120,
    detail: {
      title: '£50 towards a second charger for your family’s other car',
      description:
        '<p>Two cars, one socket? Our installers fit a second charger, and <b>£50</b> of the price is on us.</p><ul><li>Any charger from our list</li><li>Fitted within three weeks</li></ul>',
    },
  },
  {
    list: 'internal-offers',
    picture: 'show',
    name: 'Two tickets for the Electric Motor Show',
    cost: 40,
    startsIn: 9,
    endsIn: 60,
    detail: {
      title: 'Two tickets for the Electric Motor Show',
      description: '<p>See next year’s cars before anybody else does, and drive three of them.</p>',
    },
  },
  {
    list: 'internal-offers',
    picture: 'tree',
    name: 'Plant a tree',
    cost: 10,
    endsIn: 0,
    detail: {
      title: 'Plant a tree',
      description:
        '<p>For 10 points we plant a tree in a new wood near Nottingham, and tell you where it stands.</p>',
    },
  },
  {
    list: 'internal-webview-offers',
    picture: 'home',
    name: 'Free check of your home’s energy',
    cost: 5,
    webview_url: '/site/offers/home-energy-check',
  },
  {
    list: 'paypal-offers',
    picture: 'paypal',
    name: '£5 to your PayPal account',
    cost: 35,
    detail: {
      title: '£5 to your PayPal account',
      description: '<p>Turn your points into money. We send it to your PayPal account.</p>',
    },
  },
  {
    list: 'partner-offers',
    picture: 'road',
    name: 'Three months of cheaper motorway charging',
    webview_url: '/site/offers/motorway-charging',
  },
  {
    list: 'partner-offers',
    picture: 'solar',
    name: '10% off solar panels',
    webview_url: '/site/offers/solar-panels',
  },
];

/**
 * An offer without `startsIn` began 30 days ago and is open at once. A missing cost becomes null,
 * which `claim` counts as 0.
 */
export const makeOffers = (now: number): Offer[] =>
  SEEDS.map(({ startsIn = -30, endsIn, cost = null, ...offer }, index) => ({
    ...offer,
    id: index + 1,
    cost,
    starts: iso(now + startsIn * DAY),
    expires: endsIn === undefined ? null : iso(now + endsIn * DAY),
  }));

const hasConsent = ({ rewards }: User, { consent_type }: Offer) =>
  !consent_type || rewards.consents.some(({ type }) => type === consent_type);

/** Points are for charging: without a car there is nothing to spend. */
const offersFor = ({ offers }: World, { cars, rewards }: User) =>
  cars.length > 0 ? offers.filter(({ id }) => !rewards.claimed.includes(id)) : [];

/** The user's offers as they are sent; the addresses in them begin with `url`. */
export function sendOffers(world: World, user: User, url: string) {
  const file = (picture: string, size: string) => `${url}/static/offers/${picture}-${size}.png`;
  // All four lists are there from the start, so the loop can push without a check and a list
  // without offers is sent as an empty array.
  const sent: SentOffers = {
    'internal-offers': [],
    'internal-webview-offers': [],
    'partner-offers': [],
    'paypal-offers': [],
  };
  for (const offer of offersFor(world, user)) {
    // `list` and `picture` are taken out because they serve only this backend; `detail` and
    // `webview_url` because they are sent in another form.
    const { list, picture, detail, webview_url, ...record } = offer;
    // The order of the spreads matters: null and false are defaults that the record may replace,
    // while the image and the consent are worked out for this user and come after it. The last two
    // keys are left out altogether when the offer has no such part.
    sent[list].push({
      consent_type: null,
      single_use: false,
      ...record,
      card_image: file(picture, 'card'),
      consent_given: hasConsent(user, offer),
      ...(detail && { detail: { ...detail, image: file(picture, 'detail') } }),
      ...(webview_url && { webview_url: url + webview_url }),
    });
  }
  return sent;
}

const POINT_FROM = 7000;

/** A smart charge of more than 7 kWh brings a point. */
export const isLargeCharge = ({ energy_delivered_watt_hours: energy }: ChargingSubSession) =>
  energy > POINT_FROM;

/**
 * Counts afresh from the sessions of the cars that the user has now, so removing a car also
 * removes its points. `live` has to run before `car.sessions` is read. Each session that qualifies
 * brings one point, whether it took 8 kWh or 50.
 */
export function balanceOf(world: World, user: User) {
  const { points, since } = user.rewards;
  const charges = user.cars.flatMap((car) => {
    live(car, homeOf(world, user));
    return car.sessions.filter(
      (one) => one.mode === 'SMART' && isLargeCharge(one) && Date.parse(one.end) > since,
    );
  });
  return points + charges.length;
}

/** Takes the points for an offer, or says in a word why not. */
export function claim(world: World, user: User, offerId: number, paypal?: string) {
  const offer = offersFor(world, user).find(({ id }) => id === offerId);
  // Offers already claimed, and all offers of a user without a car, are missing from `offersFor`
  // and end here too. Offers with a web page are never claimed through this function.
  if (!offer || offer.webview_url) return 'UNKNOWN_OFFER';
  const cost = offer.cost ?? 0;
  const { now, zone } = homeOf(world, user);
  // Brings a moment to the start of its day at the user's home, so that offers open and end by the
  // day and not by the hour.
  const dayOf = (moment: number | string) => atTime(new Date(moment).getTime(), '00:00', zone);
  // All are worked out, and the first that holds is the answer, so the order of the keys is the
  // order of importance: who lacks both points and consent hears of the points.
  const refusals = {
    NOT_STARTED: dayOf(offer.starts) > dayOf(now),
    ENDED: !!offer.expires && dayOf(offer.expires) <= dayOf(now),
    NOT_ENOUGH_POINTS: cost > balanceOf(world, user),
    CONSENT_MISSING: !hasConsent(user, offer),
    PAYPAL_ADDRESS_MISSING: offer.list === 'paypal-offers' && !paypal,
  };
  const refused = Object.entries(refusals).find(([, isRefused]) => isRefused);
  if (refused) return refused[0];
  // May go below zero, which is fine: with 10 points kept and 15 from charges, an offer for 20
  // leaves -10 here and a balance of 5.
  user.rewards.points -= cost;
  // Other offers stay in the list and can be claimed again while the points last.
  if (offer.single_use) user.rewards.claimed.push(offer.id);
  return null;
}

/** The meter that the user last named, or else the one at home. */
export function meterOf({ address, rewards }: User): MeterRecord {
  const consent = rewards.consents.at(-1);
  if (consent) return consent.meter;
  if (!address) return {};
  return {
    first_line_address: address.address1,
    second_line_address: address.address2,
    city: address.city,
    state: address.state,
    postal_code: address.postal_code,
  };
}

/**
 * Compared after `plain`, so write them in capitals and without spaces.
 */
const UNKNOWN_POSTCODES = ['ZZ999ZZ', '00000'];

/**
 * Makes spelling count less: 'ng1 5fs' and 'NG1-5FS' both become 'NG15FS'. A missing text becomes
 * an empty one.
 */
const plain = (text = '') => text.replace(/\W/g, '').toUpperCase();
const keyOf = ({ first_line_address, postal_code }: MeterRecord) =>
  plain(`${first_line_address}${postal_code}`);

/** Keeps a consent, or says in a word why not. A meter belongs to one user. */
export function addConsent(
  { users }: World,
  user: User,
  { consent_type, meter, user: person }: PrivacyConsentRequest,
) {
  const postcode = plain(meter.postal_code);
  if (!postcode || UNKNOWN_POSTCODES.includes(postcode)) return 'INVALID_POSTCODE';
  // The user's own consents are left out, so they can name the same meter for a second type of
  // consent.
  const others = users.filter((one) => one !== user).flatMap(({ rewards }) => rewards.consents);
  if (others.some((consent) => keyOf(consent.meter) === keyOf(meter))) return 'METER_ALREADY_USED';
  // Added at the end, which makes this the meter that `meterOf` returns from now on.
  user.rewards.consents.push({ type: consent_type, meter, name: person.name });
  return null;
}
