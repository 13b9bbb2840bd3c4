import { createRef } from 'react';
import type { ViewInstance } from 'react-native';

/** What the cards of the dashboard's tour point at. */
export const tourTargets = {
  mode: createRef<ViewInstance>(),
  boost: createRef<ViewInstance>(),
  history: createRef<ViewInstance>(),
};
export type TourTarget = keyof typeof tourTargets;
