import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { rgbToHex } from '#/utils/colours';
import { LegacyColors } from './legacyColors';
import { themes } from './themes';

/** The edition's own colour: of names and links on the older screens, and of moving pictures. */
export const BRAND_COLOUR: `#${string}` = getIsCoreApp()
  ? rgbToHex(LegacyColors.BRAND_PRIMARY)
  : (themes[APP_CONFIG.THEME].colors['primary.9'] as `#${string}`);

const getDiscTint = (color: string) => [{ keypath: 'Background colour', color }];

/** Paint the disc of a result's animation. */
export const DISC_TINT = getDiscTint(BRAND_COLOUR);
export const CAUTION_DISC_TINT = getDiscTint(themes[APP_CONFIG.THEME].colors['caution.9']);
