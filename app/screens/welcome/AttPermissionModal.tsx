/*
 * Puts an explanation in front of the system's tracking question. `evaluateAttPermissions`
 * continues at once where the flag is off or the platform can no longer ask. Otherwise it shows a
 * bottom modal, whose buttons decide whether the system is asked before the onboarding goes on.
 */
import { Image } from 'react-native';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { Text } from '#/components/Atoms/Text/Text';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { getShouldRequestATTFlag } from '#/config/appConfig';
import { images } from '#/config/pictures';
import { translate } from '#/i18n/translator';
import { askForTracking, canAskForTracking } from '#/platform/tracking';
import { pctWidth } from '#/theme/metrics';

/**
 * Worked out once as the module loads and used for both width and height, so the picture's box is
 * square.
 */
const SIDE = pctWidth(32);

type AttPermissionModalProps = { onPressAllow: () => void; onPressNo: () => void };

/** Explains what the phone is about to ask. */
const AttPermissionModal = ({ onPressAllow, onPressNo }: AttPermissionModalProps) => (
  <Stack gap="16">
    {images.landingImage1 && (
      <Box alignItems="center">
        <Image
          source={images.landingImage1}
          resizeMode="contain"
          style={{ width: SIDE, height: SIDE }}
        />
      </Box>
    )}
    <Text variant="modal.header" textAlign="center">
      {translate('attPermissionModal.title')}
    </Text>
    <Text variant="modal.body" textAlign="center">
      {translate('attPermissionModal.body')}
    </Text>
    <Button
      variant="filled"
      action="primary"
      label={translate('attPermissionModal.buttonYes')}
      onPress={onPressAllow}
      testID="personalize-experience-continue-btn"
    />
    <Button
      variant="outline"
      action="primary"
      label={translate('attPermissionModal.buttonNo')}
      onPress={onPressNo}
      testID="personalize-experience-no-btn"
    />
  </Stack>
);

/** Asks for the tracking permission where it can still be given, then goes on in any case. */
export async function evaluateAttPermissions(continueOnboarding: () => void) {
  // The flag is tested first, so with it off the platform is not queried.
  if (!getShouldRequestATTFlag() || !(await canAskForTracking())) {
    continueOnboarding();
    return;
  }
  const allow = async () => {
    BottomModalProvider.hide();
    // The answer is not used and a failure is swallowed, so the next line runs either way.
    await askForTracking().catch(() => {});
    continueOnboarding();
  };
  // The system's question is not raised here, so it is not used up by a refusal in our own modal.
  const decline = () => {
    BottomModalProvider.hide();
    continueOnboarding();
  };
  // The function's promise settles once the modal is requested, not once a button is pressed; only
  // the continuation tells of an answer.
  BottomModalProvider.show({
    children: <AttPermissionModal onPressAllow={allow} onPressNo={decline} />,
  });
}
