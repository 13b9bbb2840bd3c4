import { moment } from '#/i18n/dates';
import { translate } from '#/i18n/translator';
import type { RewardOffer } from '#/redux/rewards/types';

/** With the month's name: in numbers alone, Americans would read another day. */
export const DATE_FORMAT = 'll';

const isOver = (date: string) => moment(date).isSameOrBefore(moment(), 'day');

/** What has no end goes on for ever, whether the server says so or nothing. */
const hasEnded = ({ expires }: RewardOffer) => !!expires && isOver(expires);

function getClaimButtonTitle(offer: RewardOffer, missingPoints: number) {
  if (missingPoints > 0) {
    return translate('rewardDetailScreen.earnMorePoints', { count: missingPoints });
  }
  if (hasEnded(offer)) return translate('rewardDetailScreen.notAvailable');
  if (isOver(offer.starts)) return translate('rewardDetailScreen.claimReward');
  const date = moment(offer.starts).format(DATE_FORMAT);
  return translate('rewardDetailScreen.availableOn', { date });
}

/** What the offer's page says. On the day on which an offer expires it has ended already. */
export function getRewardDetails(offer: RewardOffer | null, balance: number) {
  if (!offer) {
    return {
      title: '',
      description: '',
      image: '',
      rewardRedeemable: false,
      claimButtonTitle: '',
    };
  }
  const missingPoints = (offer.cost ?? 0) - balance;
  return {
    title: offer.detail?.title ?? '',
    description: offer.detail?.description ?? '',
    image: offer.detail?.image ?? '',
    rewardRedeemable: isOver(offer.starts) && !hasEnded(offer) && missingPoints <= 0,
    claimButtonTitle: getClaimButtonTitle(offer, missingPoints),
  };
}
