import { SmallChip } from '#/components/Molecules/Chip/Chip';
import { isBetaCharger, SelectListItem } from '#/components/Organisms/SelectList/SelectListItem';
import { ChargerMakes } from '#/config/enumerations';
import { translate } from '#/i18n/translator';
import { type AppStackNavigation, useAppStackNavigation } from '#/navigation/hooks';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { safeObjectValue } from '#/utils/safeObjectValue';
import { SmartenItNavigation } from '../smartenit/SmartenItNavigation';
import type { ChargerMake } from '../types';

const { BGSyncEV, EO } = ChargerMakes;

/** The makes that are set up in a way of their own. */
const WAYS: Partial<Record<ChargerMakes, (navigation: AppStackNavigation) => void>> = {
  [ChargerMakes.ChargePoint]: ({ push }) => push(AppStackRouteNames.ChargePointPermissions),
  [ChargerMakes.EnelX]: ({ push }) => push(AppStackRouteNames.EnelXIntro),
  [EO]: ({ push }) => push(AppStackRouteNames.ChargerEmail, { selectedEVSE: EO }),
  [BGSyncEV]: ({ push }) =>
    push(AppStackRouteNames.ConfirmChargerSerialNumber, { selectedEVSE: BGSyncEV }),
  [ChargerMakes.SmartenIt]: SmartenItNavigation.onSmartenItFlowBegun,
  [ChargerMakes.Easee]: ({ push }) => push(AppStackRouteNames.AuthEasee),
  [ChargerMakes.Wallbox]: ({ push }) => push(AppStackRouteNames.WallboxIntro),
};

export function ChargerMakeItem({ item }: { item: ChargerMake }) {
  const navigation = useAppStackNavigation();
  const { id, name, display_name, icon } = item;
  const open = () => {
    const start = safeObjectValue(WAYS, (name ?? '').toLowerCase());
    if (start) start(navigation);
    else navigation.navigate(AppStackRouteNames.EvseModelsList, { selectedEvseMakeId: id });
  };
  return (
    <SelectListItem
      title={display_name}
      image={icon ?? undefined}
      placeholderIcon="Plug"
      badge={
        isBetaCharger(name) && (
          <SmallChip active testID="beta-badge">
            {translate('chargerListScreen.beta')}
          </SmallChip>
        )
      }
      onPressItem={open}
      testID={`text-chargerItem-make--${id}`}
    />
  );
}
