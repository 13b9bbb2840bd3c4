import { Platform } from 'react-native';
import { toNative } from '#/theme/nativeTheme';
import type { AppTheme } from '#/theme/types';
import { safeObjectValue } from '#/utils/safeObjectValue';
import type { PropEntry, PropMap } from './propMaps';

type Style = Record<string, unknown>;
type Themed = { theme: AppTheme };

function fontWeight(weight: unknown) {
  const text = String(weight);
  if (Platform.OS !== 'android') return text;
  return { '600': 'bold', '400': 'normal' }[text] ?? text;
}

function addStyle(style: Style, entry: PropEntry, theme: AppTheme, value: any) {
  const token = entry.scale && safeObjectValue(theme[entry.scale], value);
  const resolved = token === undefined || token === null ? toNative(value) : token;
  if (typeof entry.attribute !== 'string') {
    for (const attribute of entry.attribute) style[attribute] = resolved;
  } else {
    style[entry.attribute] = entry.attribute === 'fontWeight' ? fontWeight(resolved) : resolved;
  }
}

/** The style of one property: a token of its scale, or the value itself. */
export function systemConfigToStyles(entry: PropEntry, theme: AppTheme, value: unknown): Style {
  const style: Style = {};
  addStyle(style, entry, theme, value);
  return style;
}

/** An empty value sets nothing. A length of zero counts as one, full transparency doesn't. */
const isSet = (value: unknown, { scale }: PropEntry) =>
  Boolean(value) || (value === 0 && scale === 'opacity');

/**
 * Makes the style function of some prop maps. Where two properties set the same style, the later one
 * of the maps wins.
 */
export function system(...maps: PropMap[]) {
  const entries = maps.flatMap((map) => Object.entries(map));
  return (props: object & Themed): Style => {
    const style: Style = {};
    for (const [name, entry] of entries) {
      const value = safeObjectValue(props as Style, name);
      if (isSet(value, entry)) addStyle(style, entry, props.theme, value);
    }
    return style;
  };
}

/** Android draws a shadow by its height alone, no more than this. */
const MOST_ELEVATION = 18;

export function shadow(map: PropMap) {
  const resolve = system(map);
  return (props: object & Themed): Style => {
    const parts = resolve(props);
    if (Object.keys(parts).length === 0) return {};
    const { boxShadowBlur: blur, boxShadowColor: colour } = parts;
    if (Platform.OS === 'android') {
      const height = blur === undefined ? 0 : Number.parseInt(String(blur), 10);
      return {
        elevation: Math.min(Number.isNaN(height) ? MOST_ELEVATION : height, MOST_ELEVATION),
      };
    }
    const lengths = [parts.boxShadowOffsetX ?? 0, parts.boxShadowOffsetY ?? 0, blur || undefined]
      .filter((length) => length !== undefined)
      .map((length) => (length ? `${length}px` : '0'));
    return { boxShadow: [...lengths, colour].filter(Boolean).join(' ') };
  };
}
