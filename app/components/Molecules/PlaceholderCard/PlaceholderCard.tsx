import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { TextOrMarkup } from '../HTMLView/TextOrMarkup';

type PlaceholderCardProps = {
  title: string;
  /** May hold markup. */
  body?: string;
  ctaLabel: string;
  onPressCTA?: () => void;
};

/** Stands where there is nothing to show yet, with a way to change that. */
export const PlaceholderCard = ({ title, body, ctaLabel, onPressCTA }: PlaceholderCardProps) => (
  <Box
    background="cards.default.active.fill"
    borderRadius="cards.default"
    px="cards.statsCard.horizontalPadding"
    py="cards.statsCard.verticalPadding"
  >
    <Box gap="8">
      <Text
        textAlign="center"
        color="text.cards.placeholderCard.title.fill"
        {...fontTokens('text.cards.placeholderCard.title.semibold')}
      >
        {title}
      </Text>
      <TextOrMarkup
        textAlign="center"
        color="text.cards.placeholderCard.caption.fill"
        {...fontTokens('text.cards.placeholderCard.caption.regular')}
      >
        {body}
      </TextOrMarkup>
    </Box>
    <Button variant="text" action="primary" label={ctaLabel} onPress={onPressCTA} />
  </Box>
);
