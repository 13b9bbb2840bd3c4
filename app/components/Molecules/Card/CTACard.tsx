import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { IconButton } from '#/components/Atoms/Touchable/IconButton';
import { translate } from '#/i18n/translator';
import { TextOrMarkup } from '../HTMLView/TextOrMarkup';

type CTACardProps = {
  variant?: 'filled' | 'outlined';
  title: string;
  /** May hold markup. */
  body?: string;
  ctaLabel: string;
  onPressCTA?: () => void;
  ctaVariant?: 'filled' | 'text';
  onDismiss?: () => void;
};

const FRAMES = {
  filled: { background: 'cards.default.active.fill' },
  outlined: { borderWidth: 'sm', borderColor: 'cards.cta.border' },
} as const;

/** A card that asks for one thing. */
export const CTACard = ({
  variant = 'filled',
  title,
  body,
  ctaLabel,
  onPressCTA,
  ctaVariant = 'filled',
  onDismiss,
}: CTACardProps) => (
  <Box
    {...FRAMES[variant]}
    borderRadius="cards.default"
    px="cards.cta.horizontalPadding"
    py="cards.cta.verticalPadding"
  >
    <Stack gap="cards.cta.verticalGap">
      <Stack gap="cards.cta.content.verticalGap">
        {onDismiss && (
          <IconButton alignSelf="flex-end" onPress={onDismiss} label={translate('Close')}>
            <Icon set="regular" name="Xmark" />
          </IconButton>
        )}
        <Text color="text.cta.header.fill" {...fontTokens('text.cards.cta.title.semiBold')}>
          {title}
        </Text>
        {body && (
          <TextOrMarkup color="text.modal.body.fill" {...fontTokens('text.cards.cta.body')}>
            {body}
          </TextOrMarkup>
        )}
      </Stack>
      <Box direction="row" justifyContent="flex-start">
        <Button variant={ctaVariant} action="primary" label={ctaLabel} onPress={onPressCTA} />
      </Box>
    </Stack>
  </Box>
);
