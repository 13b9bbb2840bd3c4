/*
 * Draws a bordered card from top to bottom: a row with emojis and a close button, a title, a
 * description in markup and one action button. It keeps no state, so presses go straight to the
 * caller's handlers, and `memo` skips a render while the props are shallowly equal.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import type { ButtonVariant } from '#/components/Atoms/Button/styles';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';

type InfoCardProps = {
  emojis?: string;
  title: string;
  /** In markup. */
  description: string;
  buttonTitle: string;
  onPress?: () => void;
  buttonVariant?: ButtonVariant;
  showCloseBtn?: boolean;
  /**
   * The card does not hide itself: the caller has to stop rendering it.
   */
  onClosePress?: () => void;
};

const P = {
  variant: 'body.regular',
  color: LegacyColors.GREY900,
  fontSize: 17,
  lineHeight: 24,
} as const;
/**
 * Paragraphs and spans share size and colour from `P`; a span differs in its weight, a paragraph
 * in the space of 16 below it.
 */
const MARKUP = {
  p: { ...P, style: { marginBottom: 16 } },
  span: { ...P, fontWeight: '500' },
} as const;

/**
 * Without emojis an empty View stays in the header, because `space-between` would put a lone close
 * button at the left.
 */
export const InfoCard = memo((props: InfoCardProps) => (
  <View style={styles.card}>
    <View style={styles.header}>
      {props.emojis ? <Text variant="title.xs">{props.emojis}</Text> : <View />}
      {props.showCloseBtn && (
        <IconButton onPress={props.onClosePress} label={translate('Close')}>
          <Icon set="regular" name="Xmark" fill={LegacyColors.JUNGLE_1} />
        </IconButton>
      )}
    </View>
    <Text variant="title.xs" style={styles.title}>
      {props.title}
    </Text>
    <HTMLView value={props.description} textPropOverrides={MARKUP} />
    <Button
      variant={props.buttonVariant ?? 'filled'}
      action="primary"
      label={props.buttonTitle}
      onPress={props.onPress}
    />
  </View>
));

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderColor: LegacyColors.GREY100,
    borderRadius: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { marginVertical: 8 },
});
