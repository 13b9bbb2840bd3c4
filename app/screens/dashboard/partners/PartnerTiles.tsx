/*
 * Draws the two forms of a partner tile: a row with a chevron and an optional badge, and a column
 * card that can share its line with another. Both pass the press on to the caller and use one logo
 * component, which renders addresses containing "svg" through SvgUri and the rest through Image.
 * Neither holds state or reads the store. A tile without its text or image renders nothing.
 */
import { Image, Pressable } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { Box } from '#/components/Atoms/Box/Box';
import type { Colour } from '#/components/Atoms/Box/styleValues';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { LegacyColors } from '#/theme/legacyColors';

/**
 * The nullable fields let callers hand over partner data as it came; each tile decides itself
 * which gaps it can bear.
 */
type TileProps = {
  text?: string | null;
  imageSource?: string | null;
  backgroundColor?: Colour | null;
  onPress: () => void;
};

/**
 * Both tile forms carry this ID, so a query for it finds two elements when two cards stand side by
 * side.
 */
const TEST_ID = 'button-partner-banner';

/** A logo that can't be loaded is left out. */
const leaveOut = () => {};

/** Scaled to fit its place. */
const Logo = ({ uri, width, height }: { uri: string; width: number; height: number }) =>
  uri.includes('svg') ? (
    <SvgUri uri={uri} width={width} height={height} onError={leaveOut} />
  ) : (
    <Image source={{ uri }} resizeMode="contain" style={{ width, height }} />
  );

/** There is something to do about the partner. */
const Badge = () => (
  <Box
    position="absolute"
    top={-8}
    right={-4}
    width={24}
    height={24}
    alignItems="center"
    justifyContent="center"
    borderRadius={12}
    borderWidth={2}
    borderColor={LegacyColors.LIGHT_BACKGROUND}
    background={LegacyColors.RED}
    testID="banner-notification"
  >
    <Text variant="footnote.title" color={LegacyColors.LIGHT_BACKGROUND}>
      !
    </Text>
  </Box>
);

type BannerProps = TileProps & { foregroundColor: Colour; notification?: boolean };

export function PartnerBanner({
  text,
  imageSource,
  backgroundColor,
  foregroundColor,
  notification,
  onPress,
}: BannerProps) {
  // A missing colour is no obstacle here: the border then takes the brand colour and the fill the
  // light background.
  if (!text || !imageSource) return null;
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      testID={TEST_ID}
      direction="row"
      alignItems="center"
      minHeight={48}
      gap="12"
      px="12"
      py={3}
      borderRadius="cards.default"
      borderWidth={1}
      borderColor={backgroundColor ?? LegacyColors.BRAND_PRIMARY}
      background={backgroundColor ?? LegacyColors.LIGHT_BACKGROUND}
    >
      <Logo uri={imageSource} width={100} height={40} />
      <Box flex={1}>
        <Text variant="body.semibold" color={foregroundColor}>
          {text}
        </Text>
      </Box>
      <Icon set="regular" name="ChevronRight" fill={foregroundColor} />
      {notification && <Badge />}
    </Box>
  );
}

export function PartnerCard({ text, imageSource, backgroundColor, onPress }: TileProps) {
  // The colour is required as well, because the text is drawn in the light background colour and
  // there is no fallback fill for it to stand out from.
  if (!text || !imageSource || !backgroundColor) return null;
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      testID={TEST_ID}
      flex={1}
      alignItems="center"
      gap="8"
      p="16"
      borderRadius="cards.default"
      background={backgroundColor}
    >
      <Logo uri={imageSource} width={120} height={48} />
      <Text variant="body.semibold" textAlign="center" color={LegacyColors.LIGHT_BACKGROUND}>
        {text}
      </Text>
    </Box>
  );
}
