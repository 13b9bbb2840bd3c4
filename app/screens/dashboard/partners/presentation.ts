/*
 * Brings tariff, charger and program data into one shape that the partner tiles can draw, filling
 * gaps with null, or with false for the partner flag.
 */
import { APP_CONFIG } from '#/config/appConfig';
import { isProductionApp } from '#/config/build';
import type { ProgramConfig } from '#/redux/config/types';
import type { PartnerPresentation } from '#/redux/partner';

type Presentation = {
  /** Without one the partner stands on the light background. */
  colour: `#${string}` | null;
  icon: string | null;
  isPartner: boolean;
  title: string | null;
};

type Source = Partial<PartnerPresentation>;

/**
 * Any build that isn't production uses the program screens, whatever the config flag says.
 */
export const areProgramScreensInUse = () =>
  APP_CONFIG.USE_NEW_PROGRAM_PARTNER_INFO_SCREEN || !isProductionApp();

export const presentPartner = (source: Source): Presentation => ({
  colour: source.partner_colour ?? null,
  icon: source.partner_icon ?? null,
  isPartner: source.is_partner ?? false,
  title: source.partner_title ?? null,
});

/** Who stands behind the user's energy: the utility's program before the tariff's supplier. */
export function reconcileProgramInformation(
  tariffData?: Source | null,
  programConfig?: Pick<ProgramConfig, 'logo_svg' | 'display_name'> | null,
): Partial<Presentation> {
  if (programConfig && areProgramScreensInUse()) {
    const { logo_svg: icon, display_name: title } = programConfig;
    // A program config carries no partner flag of its own: its presence alone makes it a partner.
    return { colour: null, icon, isPartner: true, title };
  }
  // With neither source the result is empty, so isPartner is undefined and callers must treat that
  // as false.
  return tariffData ? presentPartner(tariffData) : {};
}
