import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Illustration } from '#/components/Atoms/Illustration/Illustration';
import { Text } from '#/components/Atoms/Text/Text';
import { ContentCard } from '#/components/Molecules/Card/ContentCard';
import { ListItemButton } from '#/components/Molecules/ListItem/ListItemButton';
import type { TimeOfDay } from '#/i18n/sessionFormats';
import { translate } from '#/i18n/translator';
import { TimeText } from './TimeText';

type ReadyByTimeButtonProps = {
  title?: string;
  time: TimeOfDay;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
};

export const ReadyByTimeButton = ({
  title = translate('smartTab.timePickerButtonTitle'),
  time,
  disabled,
  onPress,
  testID,
}: ReadyByTimeButtonProps) => (
  <Pressable accessibilityRole="button" disabled={disabled} onPress={onPress} testID={testID}>
    {({ pressed }) => (
      <ContentCard
        direction="row"
        wrap="wrap"
        alignItems="center"
        gap="16"
        opacity={pressed ? 0.5 : 1}
      >
        <Illustration name="Calendar" width={56} height={56} />
        <Box shrink={1}>
          <Text variant="body.regular">{title}</Text>
          <TimeText time={time} variant="title.md" period={{ variant: 'body.semibold' }} />
        </Box>
        <Box ml="auto">
          <ListItemButton
            label={translate('smartTab.timePickerButtonChange')}
            inactive={disabled}
          />
        </Box>
      </ContentCard>
    )}
  </Pressable>
);
