import type { OfferType, PRIVACY_CONSENT_TYPE } from '#/config/enumerations';

/** An offer as the server sends it. */
export type SentOffer = {
  id: number;
  name: string;
  /** In points; the partners' offers cost none. */
  cost: number | null;
  /** It can be claimed from this day on … */
  starts: string;
  /** … and has ended on this one. */
  expires?: string | null;
  /** The card's picture. Older offers carry it as `image`. */
  card_image?: string;
  image?: string;
  detail?: { title: string; description: string; image: string };
  /** A page that opens in place of the details. An empty text opens nothing. */
  webview_url?: string | null;
  /** The consent without which the offer doesn't open. */
  consent_type?: PRIVACY_CONSENT_TYPE | null;
  consent_given?: boolean;
  single_use?: boolean;
};

export type SentOffers = Record<
  'internal-offers' | 'internal-webview-offers' | 'partner-offers' | 'paypal-offers',
  SentOffer[]
>;

export type RewardOffer = SentOffer & {
  offer_type: OfferType;
  /** The user has had it, and it can be had once: the next list lacks it. */
  isUsedUp?: boolean;
};
