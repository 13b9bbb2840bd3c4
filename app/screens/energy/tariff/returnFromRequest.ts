import { openDashboard, popTo } from '#/navigation/navigationService';
import { tariffStore } from '#/utils/stores/tariffStore';

/** Ends the request for a missing tariff where the user's way to it has begun. */
export function returnFromRequest() {
  const origin = tariffStore.getState().tariffRequestOrigin;
  if (!origin || !popTo(origin)) openDashboard();
}
