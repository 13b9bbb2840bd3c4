import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';

/** Phones have neither. */
export function useMouseAndKeys(
  _scroller: RefObject<ScrollViewInstance | null>,
  _itemWidth: number,
) {}
