import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { LiveRegion } from '#/components/Atoms/LiveRegion/LiveRegion';
import { Text } from '#/components/Atoms/Text/Text';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { translate } from '#/i18n/translator';
import { LegacyColors } from '#/theme/legacyColors';

type ErrorMessageProps = {
  message?: string;
  /** Called when the user closes the banner, and when it leaves with its screen. */
  onClose?: () => void;
};

/** A red banner at the top of a screen. It stays until it is closed, or its reason has gone. */
export function ErrorMessage({ message, onClose }: ErrorMessageProps) {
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
  return (
    <LiveRegion text={message} style={styles.banner}>
      <Text variant="footnote.body" color={LegacyColors.WHITE} flex={1}>
        {message}
      </Text>
      <IconButton onPress={close} label={translate('Close')}>
        <View style={styles.circle}>
          <Icon set="regular" name="Xmark" size="xs" fill={LegacyColors.RED} />
        </View>
      </IconButton>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    backgroundColor: LegacyColors.RED,
  },
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: LegacyColors.WHITE,
  },
});
