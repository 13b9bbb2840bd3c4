import { Image, type ImageSourcePropType } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { SubHeading } from '#/components/Atoms/Text/SubHeading';
import { Text } from '#/components/Atoms/Text/Text';

type AnnouncementProps = {
  picture?: ImageSourcePropType;
  heading: string;
  title: string;
  body?: string;
  testID?: string;
};

/** A picture, and below it what the news is. */
export const Announcement = ({ picture, heading, title, body, testID }: AnnouncementProps) => (
  <Box alignItems="center" gap="12" testID={testID}>
    {picture && <Image source={picture} resizeMode="contain" style={{ width: 120, height: 120 }} />}
    <SubHeading textAlign="center">{heading}</SubHeading>
    <Text variant="title.sm" textAlign="center" accessibilityRole="header">
      {title}
    </Text>
    {body && (
      <Text variant="body.regular" textAlign="center">
        {body}
      </Text>
    )}
  </Box>
);
