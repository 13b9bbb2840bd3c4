/*
 * Shows the address for energy bills, copies it at a press and confirms that below. BillsAddress
 * does the copying and reports success through a callback, and the screen keeps the result as a
 * flag that brings up the message. From there the user can finish, which leads to the
 * TariffNotSupported screen with texts suited to an emailed bill, or open a modal with other
 * methods.
 */
import { useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { Touchable } from '#/components/Atoms/Touchable/Touchable';
import { LargeHeaderText } from '#/components/Molecules/LargeHeaderText/LargeHeaderText';
import { Note } from '#/components/Molecules/Note/Note';
import { OnboardingStepContainer } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepContainer';
import { OnboardingStepFooter } from '#/components/Organisms/OnboardingStepContainer/OnboardingStepFooter';
import { APP_CONFIG } from '#/config/appConfig';
import { translate } from '#/i18n/translator';
import { useAppRoute, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { copyText } from '#/platform/clipboard';
import { vibrateLight } from '#/platform/haptics';
import { useModal } from '#/utils/hooks/useModal';
import { AddTariffMethods } from './AddTariffMethods';

function BillsAddress({ onCopied }: { onCopied: () => void }) {
  // The vibration comes at once as an answer to the touch, while onCopied waits for the clipboard.
  // If copyText rejects, the callback isn't reached and no success is announced.
  const copy = async () => {
    vibrateLight();
    await copyText(APP_CONFIG.EMAIL_BILLS);
    onCopied();
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityHint={translate('emailClientError.copy')}
      onPress={copy}
      testID="copy-bills-email"
    >
      <Box
        direction="row"
        alignItems="center"
        justifyContent="space-between"
        gap="16"
        px="8"
        py="12"
      >
        <Text variant="body.semibold" shrink={1}>
          {APP_CONFIG.EMAIL_BILLS}
        </Text>
        <Icon set="regular" name="Copy" />
      </Box>
    </Touchable>
  );
}

/**
 * The fade belongs to mounting, so it plays when the message first appears. Copying again leaves
 * it mounted and doesn't replay the animation.
 */
const CopiedMessage = () => (
  <Animated.View entering={FadeIn}>
    <Note
      variant="success"
      message={translate('tariffEmailYourBill.successMessage')}
      leadingIcon={{ set: 'solid', name: 'CircleCheck' }}
      testID="email-copied-snackbar"
    />
  </Animated.View>
);

/** Names the address to which the user may send an energy bill. */
export function TariffEmailYourBill() {
  const navigation = useAppStackNavigation();
  // Not used on this screen itself but handed to the modal, so that a supplier chosen earlier
  // isn't lost when the user switches to another method.
  const { supplierId } = useAppRoute<'TariffEmailYourBill'>().params;
  // Goes from false to true and isn't reset while the screen stays mounted, so the message remains
  // after the first successful copy.
  const [isCopied, setIsCopied] = useState(false);
  const otherMethods = useModal();
  // Doesn't depend on isCopied: someone who noted the address by hand can finish as well. The two
  // overrides replace the title and subtitle of the target screen, as its name alone wouldn't fit
  // a bill that is on its way.
  const finish = () =>
    navigation.navigate(AppStackRouteNames.TariffNotSupported, {
      titleOverride: translate('tariffNotSupported.titleEmailingBill'),
      subtitleOverride: translate('tariffNotSupported.subtitleEmailingBill'),
    });
  return (
    <OnboardingStepContainer>
      <LargeHeaderText
        title={translate('tariffEmailYourBill.title')}
        body={translate('tariffEmailYourBill.description')}
        textColor="text.headers.largeHeader.title.fill"
      />
      <BillsAddress onCopied={() => setIsCopied(true)} />
      <OnboardingStepFooter>
        {isCopied && <CopiedMessage />}
        <Button
          variant="filled"
          action="primary"
          label={translate('tariffEmailYourBill.doneButtonTitle')}
          onPress={finish}
          testID="bill-done-button"
        />
        <Button
          variant="text"
          action="primary"
          label={translate('tariffEmailYourBill.anotherMethod')}
          onPress={otherMethods.openModal}
          testID="another-method-button"
        />
      </OnboardingStepFooter>
      <AddTariffMethods
        visible={otherMethods.visible}
        closeModal={otherMethods.closeModal}
        destinations={['SelectSupplier', 'CreateCustomTariff']}
        supplierId={supplierId}
      />
    </OnboardingStepContainer>
  );
}
