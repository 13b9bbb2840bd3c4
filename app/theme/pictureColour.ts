import { APP_CONFIG, getIsCoreApp } from '#/config/appConfig';
import { rgbToHex } from '#/utils/colours';
import { LegacyColors } from './legacyColors';
import { themes } from './themes';

/** What the discs and signs of moving pictures are painted in: the edition's own colour. */
export const PICTURE_COLOUR = getIsCoreApp()
  ? rgbToHex(LegacyColors.BRAND_PRIMARY)
  : themes[APP_CONFIG.THEME].colors['primary.9'];

/** Paints the disc of a result's animation. */
export const DISC_TINT = [{ keypath: 'Background colour', color: PICTURE_COLOUR }];
