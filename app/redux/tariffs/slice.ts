import { createAction } from '@reduxjs/toolkit';
import type { TariffRecord } from '#/screens/energy/types';

/** A tariff that our lists lack, as the user has typed it. */
export type MissingTariff = {
  supplier: string;
  name: string;
  rate?: string;
  standardRate?: string;
  offPeakRate?: string;
  offPeakTime?: string;
};

type Report = {
  tariff: MissingTariff;
  onSuccess?: () => void;
  onError?: (failure: unknown) => void;
};

export const tariffSetup = createAction('TARIFF_SETUP');
export const updateTariff = createAction<{ tariff: TariffRecord }>('UPDATE_TARIFF');
/** Carries the tariff's name. */
export const updateTariffSuccess = createAction<{ tariff: string }>('UPDATE_TARIFF_SUCCESS');
export const sendTariffToFreshdesk = createAction<Report>('SEND_TARIFF_TO_FRESHDESK');
