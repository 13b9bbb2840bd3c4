import { type ReactNode, useState } from 'react';
import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { OptionalButton } from '#/components/Atoms/Touchable/OptionalButton';
import { useDebouncedPress } from '#/utils/hooks/useDebouncedPress';
import { TextOrMarkup } from '../HTMLView/TextOrMarkup';

type InfoCardProps = {
  /** Subtitle and body may hold markup, but no link: the card itself is the control. */
  subtitle?: string;
  title?: string;
  body?: string;
  onPress?: () => void;
  leadingComponent?: ReactNode;
  testID?: string;
  inactive?: boolean;
};

const SUBTITLE = {
  color: 'text.cards.infoCards.subTitle.fill',
  ...fontTokens('text.cards.infoCard.subtitle.regular'),
} as const;
const TITLE = {
  color: 'text.cards.infoCards.title.fill',
  ...fontTokens('text.cards.infoCard.title.semibold'),
} as const;
const BODY = {
  color: 'text.cards.infoCards.body.fill',
  ...fontTokens('text.cards.infoCard.body.medium'),
} as const;

export function InfoCard({
  subtitle,
  title,
  body,
  onPress,
  leadingComponent,
  testID,
  inactive = false,
}: InfoCardProps) {
  const [isPressed, setIsPressed] = useState(false);
  const press = useDebouncedPress(onPress);
  const state = isPressed ? 'pressed' : 'active';
  return (
    <OptionalButton
      onPress={inactive ? undefined : press}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      testID={testID}
    >
      <Box
        background={`cards.default.${state}.fill`}
        borderRadius="cards.default"
        px="cards.infoCard.horizontalPadding"
        py="cards.infoCard.verticalPadding"
        {...shadowTokens(`card.${state}`)}
      >
        <Stack axis="horizontal" alignItems="center" gap="cards.infoCard.content.horizontalGap">
          {leadingComponent}
          <Stack grow={1} shrink={1} justifyContent="center">
            <TextOrMarkup {...SUBTITLE} markupLook={SUBTITLE}>
              {subtitle}
            </TextOrMarkup>
            {title && <Text {...TITLE}>{title}</Text>}
            <TextOrMarkup {...BODY} markupLook={BODY}>
              {body}
            </TextOrMarkup>
          </Stack>
          {!inactive && (
            <Icon
              set="regular"
              name="CircleQuestion"
              size="xs"
              testID={testID && `${testID}-help-icon`}
            />
          )}
        </Stack>
      </Box>
    </OptionalButton>
  );
}

/** Holds the picture at the start of an `InfoCard`. */
export const InfoCardCircle = ({ children }: { children?: ReactNode }) => (
  <Box
    width={56}
    height={56}
    background="neutral.1"
    borderRadius="base.round"
    alignItems="center"
    justifyContent="center"
    overflow="hidden"
  >
    {children}
  </Box>
);
