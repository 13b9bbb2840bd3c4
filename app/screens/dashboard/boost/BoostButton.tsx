import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { tourTargets } from '#/demo/tourTargets';
import { translate } from '#/i18n/translator';

type BoostButtonProps = {
  isBoostCharging: boolean;
  isBusy: boolean;
  onPress: () => void;
  disabled: boolean;
};

export const BoostButton = ({ isBoostCharging, isBusy, onPress, disabled }: BoostButtonProps) => (
  <Box ref={tourTargets.boost} direction="row">
    <Button
      variant="filled"
      action="primary"
      leadingIcon={{ set: 'solid', name: 'Bolt' }}
      label={translate(isBoostCharging ? 'EndBoost' : 'Boost')}
      inactive={disabled}
      loading={isBusy}
      onPress={onPress}
      testID="button-dashboard-boost"
    />
  </Box>
);
