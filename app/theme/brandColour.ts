import { APP_CONFIG } from '#/config/appConfig';
import { rgbToHex } from '#/utils/colours';
import { LegacyColors } from './legacyColors';
import { themes } from './themes';

/** The edition's own colour: of frames and signs on the older screens, and of moving pictures. Texts would be too pale in it. */
export const BRAND_COLOUR = rgbToHex(LegacyColors.BRAND_PRIMARY);

const getDiscTint = (color: string) => [{ keypath: 'Background colour', color }];

/** Paint the disc of a result's animation. */
export const DISC_TINT = getDiscTint(BRAND_COLOUR);
export const CAUTION_DISC_TINT = getDiscTint(themes[APP_CONFIG.THEME].colors['caution.9']);
