/*
 * Gives buttons their icon and, while they are busy, a small spinner that screen readers announce
 * by a translated label.
 */
import { ActivityIndicator } from 'react-native';
import { translate } from '#/i18n/translator';
import { useTheme } from '#/theme/AppThemeProvider';
import type { ColourToken } from '#/theme/tokens';
import { Icon, type IconDescriptor } from '../Icon/Icon';

export const ButtonIcon = (icon: IconDescriptor) => <Icon {...icon} />;

export function ButtonLoading({
  color,
  testID = 'button',
}: {
  /**
   * Without a token the spinner keeps React Native's default colour.
   */
  color?: ColourToken;
  testID?: string;
}) {
  const { colors } = useTheme();
  return (
    <ActivityIndicator
      size="small"
      accessibilityLabel={translate('Loading')}
      color={color ? colors[color] : undefined}
      testID={`${testID}-loading`}
    />
  );
}
