import type { ContainedIconProps } from '#/components/Molecules/ContainedIcon/ContainedIcon';
import type { CHARGING_SESSION_TYPE } from '#/config/enumerations';
import type { TranslationKey } from '#/i18n/translator';

const PLUG: ContainedIconProps = { set: 'solid', name: 'Plug', variant: 'blue' };

/** How the car charged. */
export const ICON_MAPPER: Record<CHARGING_SESSION_TYPE, ContainedIconProps> = {
  BOOST: { set: 'solid', name: 'Bolt', variant: 'orange' },
  SMART: { set: 'solid', name: 'Seedling', variant: 'green' },
  UNKNOWN: PLUG,
  UNMANAGED_HOME: PLUG,
  UNMANAGED_OTG: { set: 'solid', name: 'EarthAmericas', variant: 'purple' },
};

/** The names of the modes that there are at home. */
export const HOME_MODES = {
  SMART: 'chargeHistory.modal.smart',
  UNMANAGED_HOME: 'chargeHistory.modal.standard',
  BOOST: 'chargeHistory.modal.boost',
} as const satisfies Record<string, TranslationKey>;
