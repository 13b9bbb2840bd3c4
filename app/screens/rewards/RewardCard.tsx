import { useId } from 'react';
import { Image, StyleSheet } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';
import { Box } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { OfferType, PRIVACY_CONSENT_COUNTRY } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import type { RewardOffer } from '#/redux/rewards/types';
import { LegacyColors } from '#/theme/legacyColors';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { isKeyOf } from '#/utils/safeObjectValue';
import { useOpenReward } from './useOpenReward';

/** Keeps the name legible on any picture. */
function Shade() {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0.4" stopColor={LegacyColors.BLACK} stopOpacity="0" />
          <Stop offset="1" stopColor={LegacyColors.BLACK} stopOpacity="0.7" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const Cost = ({ points }: { points: number }) => (
  <Box
    accessibilityRole="image"
    accessibilityLabel={translate('rewardsScreen.balancePoints', { count: points })}
    position="absolute"
    top={12}
    right={12}
    direction="row"
    alignItems="center"
    gap="4"
    px="8"
    py="4"
    maxWidth={96}
    background="cards.default.active.fill"
    borderRadius="base.round"
  >
    <Icon set="solid" name="Gift" size="xs" />
    <Text variant="body.semibold" numberOfLines={1} adjustsFontSizeToFit shrink={1}>
      {String(points)}
    </Text>
  </Box>
);

/** Nobody can give a consent whose words this version doesn't have. */
const needsUnknownConsent = ({ consent_type, consent_given }: RewardOffer) =>
  Boolean(consent_type) && !consent_given && !isKeyOf(PRIVACY_CONSENT_COUNTRY, consent_type ?? '');

/** What a press does. An offer with neither a page nor details opens nothing, nor does an empty page. */
function useOfferPress(offer: RewardOffer) {
  const openReward = useOpenReward();
  const press = useDebouncedPress(() => {
    // What was said of the last offer, such as of its refused consent, isn't said of this one.
    SnackbarProvider.hide();
    const { webview_url: source } = offer;
    if (source) push(AppStackRouteNames.Webview, { source });
    else openReward(offer);
  });
  const isEmpty = offer.webview_url === '' || (!offer.webview_url && !offer.detail);
  return isEmpty || needsUnknownConsent(offer) ? undefined : press;
}

type RewardCardProps = { item: RewardOffer; index: number };

function RewardCarouselItem({ item: offer, index }: RewardCardProps) {
  const press = useOfferPress(offer);
  const picture = offer.card_image ?? offer.image;
  const hasCost = offer.offer_type !== OfferType.Partner;
  return (
    <Box
      as={OptionalButton}
      onPress={press}
      height={200}
      justifyContent="flex-end"
      background="primary.11"
      borderRadius="cards.default"
      overflow="hidden"
      testID={`touchable-${offer.offer_type}Offer_${index}`}
    >
      {picture ? (
        <Image source={{ uri: picture }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      ) : null}
      <Shade />
      <Box px="16" pb="16">
        <Text
          variant="body.semibold"
          color={LegacyColors.WHITE}
          textAlign="center"
          numberOfLines={3}
        >
          {offer.name}
        </Text>
      </Box>
      {hasCost && <Cost points={offer.cost ?? 0} />}
    </Box>
  );
}

/** An offer in a carousel or a list. */
export const renderRewardCarouselItem = (props: RewardCardProps) => (
  <RewardCarouselItem {...props} />
);

export const rewardsKeyExtractor = ({ id }: RewardOffer) => String(id);
