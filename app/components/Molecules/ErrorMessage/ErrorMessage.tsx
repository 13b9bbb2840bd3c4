import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BoxProps } from '#/components/Atoms/Box/Box';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { getPlainText } from '#/components/Molecules/HTMLView/parseMarkup';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';

type ErrorMessageProps = Pick<BoxProps, 'mt' | 'mx' | 'mb'> & {
  /** May hold markup, which isn't drawn. */
  message?: string;
  /** What a press on the words does. */
  onPress?: () => void;
  /** Called when the user closes the message, and when it leaves with its screen. */
  onClose?: () => void;
};

/** What has gone wrong, in the page. It stays until it is closed, or its reason has gone. */
export function ErrorMessage({ message, onPress, onClose, ...place }: ErrorMessageProps) {
  const [closed, setClosed] = useState<string>();
  const latest = useRef({ message, onClose });
  latest.current = { message, onClose };

  // The same text may come again.
  useEffect(() => {
    if (!message) setClosed(undefined);
  }, [message]);
  useEffect(
    () => () => {
      if (latest.current.message) latest.current.onClose?.();
    },
    [],
  );

  if (!message || message === closed) return null;
  const close = () => {
    setClosed(message);
    onClose?.();
  };
  const text = getPlainText(message);
  return (
    <LiveRegion text={text} style={styles.banner} {...place}>
      <OptionalButton style={styles.words} onPress={onPress}>
        <Icon set="regular" name="CircleExclamation" fill={LegacyColors.DANGER900} />
        <Text variant="footnote.body" color={LegacyColors.GREY900} style={styles.text}>
          {text}
        </Text>
      </OptionalButton>
      <IconButton onPress={close} label={translate('Close')}>
        <Icon set="regular" name="Xmark" size="xs" />
      </IconButton>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: LegacyColors.DANGER050,
  },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1 },
});
