import { ChargerMakes } from '#/config/enumerations';
import type { EvseRecord } from '#/redux/evses/types';

/** Enel X names its chargers by ids of its own. */
export const isEnelX = ({ make }: EvseRecord) => make?.toLowerCase() === ChargerMakes.EnelX;
