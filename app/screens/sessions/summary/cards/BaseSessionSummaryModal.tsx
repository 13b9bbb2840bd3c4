/*
 * Gives the explanations of the session summary a common look: a wrapper that adds nothing of its
 * own, with picture, title, text and buttons attached to it as properties. A modal is composed
 * from these pieces and handed to showExplanation, which opens it in BottomModalProvider. The
 * primary button hides that same provider's sheet, so it needs no handler from outside, while the
 * secondary one runs what its caller passes.
 */
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { images, type PictureName } from '#/config/pictures';
import { translate } from '#/i18n/translator';

/**
 * Both sides of the square that holds the picture; "contain" keeps the picture's proportions
 * within it.
 */
const IMAGE_DIMENSION = 120;

/** An explanation in the app's sheet, made of the pieces below. */
export const BaseSessionSummaryModal = ({ children }: { children: ReactNode }) => <>{children}</>;

/** An edition that lacks the picture goes without. */
BaseSessionSummaryModal.Image = ({ name, testID }: { name: PictureName; testID: string }) => {
  const source = images[name];
  return source ? (
    <Image
      source={source}
      style={{ width: IMAGE_DIMENSION, height: IMAGE_DIMENSION, alignSelf: 'center' }}
      resizeMode="contain"
      testID={testID}
    />
  ) : null;
};

BaseSessionSummaryModal.Title = ({ title }: { title: string }) => (
  <Text variant="title.xs" textAlign="center" accessibilityRole="header">
    {title}
  </Text>
);

BaseSessionSummaryModal.Content = ({ content }: { content: string }) => (
  <Text variant="body.regular" textAlign="center">
    {content}
  </Text>
);

BaseSessionSummaryModal.PrimaryButton = () => (
  <Button
    variant="filled"
    action="primary"
    label={translate('chargeSessionSummary.baseSessionSummaryModal.primaryButton')}
    onPress={BottomModalProvider.hide}
  />
);

BaseSessionSummaryModal.SecondaryButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    variant="outline"
    action="primary"
    label={translate('chargeSessionSummary.baseSessionSummaryModal.secondaryButton')}
    onPress={onPress}
  />
);

/**
 * Takes an element, not a component, so the caller sets its props. The close icon is a way out
 * besides the primary button.
 */
export const showExplanation = (children: ReactNode) =>
  BottomModalProvider.show({ children, options: { withCloseIcon: true } });
