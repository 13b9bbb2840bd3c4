import { inZone } from '#/i18n/dates';
import { translate } from '#/i18n/translator';
import type { RewardOffer } from '#/redux/rewards/types';

/** With the month's name: in numbers alone, Americans would read another day. */
export const DATE_FORMAT = 'll';

/** Offers come and go with the days of the home. */
type Zone = string | null;

/** What has no beginning began long ago. */
const isOver = (date?: string | null, zone?: Zone) =>
  !date || inZone(date, zone).isSameOrBefore(inZone(undefined, zone), 'day');

/** What has no end goes on for ever, whether the server says so or nothing. */
const hasEnded = ({ expires }: RewardOffer, zone?: Zone) => !!expires && isOver(expires, zone);

/** On the day on which an offer expires it has ended already. */
const getLastDay = ({ expires }: RewardOffer, zone?: Zone) =>
  expires ? inZone(expires, zone).subtract(1, 'day').format(DATE_FORMAT) : undefined;

function getClaimButtonTitle(offer: RewardOffer, missingPoints: number, zone?: Zone) {
  if (offer.isUsedUp) return translate('rewardDetailScreen.claimed');
  if (hasEnded(offer, zone)) return translate('rewardDetailScreen.notAvailable');
  if (missingPoints > 0) {
    return translate('rewardDetailScreen.earnMorePoints', { count: missingPoints });
  }
  if (isOver(offer.starts, zone)) return translate('rewardDetailScreen.claimReward');
  const date = inZone(offer.starts, zone).format(DATE_FORMAT);
  return translate('rewardDetailScreen.availableOn', { date });
}

/** What the offer's page says. */
export function getRewardDetails(offer: RewardOffer | null, balance: number, zone?: Zone) {
  if (!offer) {
    return {
      title: '',
      description: '',
      image: '',
      rewardRedeemable: false,
      claimButtonTitle: translate('rewardDetailScreen.notAvailable'),
    };
  }
  const missingPoints = (offer.cost ?? 0) - balance;
  return {
    title: offer.detail?.title ?? '',
    description: offer.detail?.description ?? '',
    image: offer.detail?.image ?? '',
    lastDay: getLastDay(offer, zone),
    rewardRedeemable:
      !offer.isUsedUp && isOver(offer.starts, zone) && !hasEnded(offer, zone) && missingPoints <= 0,
    claimButtonTitle: getClaimButtonTitle(offer, missingPoints, zone),
  };
}
