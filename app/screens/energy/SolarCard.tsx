import { useState } from 'react';
import { Pressable } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { shadowTokens } from '#/components/Atoms/Box/shadowTokens';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon, type IconDescriptor } from '#/components/Atoms/Icon/Icon';
import type { IconName } from '#/components/Atoms/Icon/Icons';
import { Text } from '#/components/Atoms/Text/Text';
import { fontTokens } from '#/components/Atoms/Text/variants';
import { HTMLView } from '#/components/Molecules/HTMLView/HTMLView';
import { translate } from '#/i18n/translator';

type SolarVariant = 'forecast' | 'solarPanel';

const ICONS: Record<SolarVariant, IconDescriptor> = {
  forecast: {
    set: 'regular',
    name: 'MagnifyingGlassChart',
    fill: 'icon.cards.solarCard.forecast.fill',
  },
  solarPanel: { set: 'regular', name: 'Solar', fill: 'icon.cards.solarCard.production.fill' },
};

type SolarCardProps = {
  variant: SolarVariant;
  titleBold: string;
  subtitle: string;
  onPress: () => void;
};

/** One figure of the sun. */
export function SolarCard({ variant, titleBold, subtitle, onPress }: SolarCardProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Box
      as={Pressable}
      accessibilityRole="button"
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      flex={1}
      minHeight="sizing.104"
      alignItems="center"
      justifyContent="center"
      gap="4"
      p="8"
      background="cards.solarCard.default.fill"
      opacity={isPressed ? 'opacity.50' : 'opacity.100'}
      borderRadius="cards.default"
      {...shadowTokens('card.active')}
    >
      <Icon {...ICONS[variant]} size="sizing.icon.cards.solarCard.default" />
      <Text
        textAlign="center"
        color="text.cards.solarCard.title.fill"
        {...fontTokens('text.cards.solarCard.default.title')}
      >
        {titleBold}
      </Text>
      <Text variant="footnote.body" textAlign="center">
        {subtitle}
      </Text>
    </Box>
  );
}

type EmptyCardProps = { icon: IconName<'solid'>; text: string; onPress: () => void };

const EmptyCard = ({ icon, text, onPress }: EmptyCardProps) => (
  <Box
    as={Pressable}
    accessibilityRole="button"
    onPress={onPress}
    flex={1}
    minHeight="sizing.120"
    alignItems="center"
    justifyContent="center"
    gap="4"
    p="8"
    background="cards.solarCard.empty.fill"
    borderRadius="cards.default"
    borderWidth="sm"
    borderColor="cards.solarCard.empty.border"
    style={{ borderStyle: 'dotted' }}
  >
    <Icon set="solid" name={icon} fill="icon.cards.solarCard.empty.fill" />
    <Text variant="footnote.body" textAlign="center">
      {text}
    </Text>
  </Box>
);

/** Offers to connect an inverter. */
export const AddInverterCard = ({ onPress }: { onPress: () => void }) => (
  <EmptyCard icon="CirclePlus" text={translate('solarCard.addInverter')} onPress={onPress} />
);

/** Stands for an inverter of which nothing could be loaded. */
export const InverterFailureCard = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyCard
    icon="ArrowsRotate"
    text={`${translate('errorMessage.loadData')}. ${translate('offlineScreen.tryAgain')}`}
    onPress={onRetry}
  />
);

type SolarInfoModalProps = {
  variant: SolarVariant;
  title: string;
  bodyText: string;
  closeModal: () => void;
};

const BODY = {
  color: 'text.modal.body.fill',
  textAlign: 'center',
  ...fontTokens('text.modal.body'),
} as const;

/** Explains a figure, in the app's bottom sheet. */
export const SolarInfoModal = ({ variant, title, bodyText, closeModal }: SolarInfoModalProps) => (
  <Box alignItems="center" gap="16">
    <Icon {...ICONS[variant]} size="sizing.120" />
    <Text variant="title.xs" textAlign="center">
      {title}
    </Text>
    <HTMLView value={bodyText} {...BODY} textPropOverrides={{ p: BODY }} />
    <Box direction="row">
      <Button
        variant="filled"
        action="primary"
        label={translate('solarCard.modals.button')}
        onPress={closeModal}
      />
    </Box>
  </Box>
);
