import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Icon } from '#/components/Atoms/Icon/Icon';
import { Text } from '#/components/Atoms/Text/Text';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { ChargerMakes } from '#/config/enumerations';
import { type TranslationKey, translate } from '#/i18n/translator';
import { push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { LegacyColors } from '#/theme/legacyColors';

function goOn() {
  BottomModalProvider.hide();
  push(AppStackRouteNames.ConfirmChargerSerialNumber, { selectedEVSE: ChargerMakes.Wallbox });
}

const Check = ({ text }: { text: TranslationKey }) => (
  <Box direction="row" alignItems="center" gap="12">
    <Icon set="regular" name="Check" fill={LegacyColors.BRAND_PRIMARY} />
    <Box flex={1}>
      <Text variant="body.regular">{translate(text)}</Text>
    </Box>
  </Box>
);

/** What must be done before the charger can be found. */
export const WallboxConfirmationModal = () => (
  <>
    <Text variant="title.xs" accessibilityRole="header">
      {translate('wallbox.introConfirmation.title')}
    </Text>
    <Check text="wallbox.introConfirmation.check1" />
    <Check text="wallbox.introConfirmation.check2" />
    <Button
      variant="filled"
      action="primary"
      label={translate('wallbox.introConfirmation.button')}
      onPress={goOn}
    />
  </>
);
