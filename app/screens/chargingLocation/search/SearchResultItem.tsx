import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '#/components/Atoms/Text/Text';

type SearchResultItemProps = {
  title: string;
  subtitle?: string;
  onPress: () => void;
  /** The last row stands apart from what was found. */
  isLast?: boolean;
  testID?: string;
};

export const SearchResultItem = ({
  title,
  subtitle,
  onPress,
  isLast,
  testID,
}: SearchResultItemProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={[styles.row, isLast && styles.last]}
    onPress={() => {
      Keyboard.dismiss();
      onPress();
    }}
    testID={testID}
  >
    <Text variant="body.regular" numberOfLines={subtitle ? 1 : 5}>
      {title}
    </Text>
    {subtitle && (
      <Text variant="footnote.body" numberOfLines={2}>
        {subtitle}
      </Text>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { minHeight: 66, paddingHorizontal: 16, paddingVertical: 8, justifyContent: 'center' },
  last: { marginTop: 15, marginBottom: 40 },
});
