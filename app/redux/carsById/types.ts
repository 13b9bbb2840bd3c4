import type { CarExternalApiState } from '#/config/enumerations';

export type Car = {
  id: number;
  /** The name that is shown. */
  description: string;
  vin?: string;
  external_api_state: CarExternalApiState;
  modified_at_externally: string | null;
  trim: {
    id: number;
    trim: string;
    battery_size: number;
    model: { id: number; model: string; make: { id: number; make: string } };
  };
  /** Only for cars that need a key paired in them. */
  virtual_key?: { has_virtual_key: boolean; url: string };
};

/** A car as the account at its maker lists it: the same facts in one flat record. */
export type LinkedCarItem = Pick<
  Car,
  'id' | 'description' | 'external_api_state' | 'modified_at_externally' | 'vin'
> & {
  battery_size: number;
  trim_id: number;
  trim: string;
  model_id: number;
  model: string;
  make_id: number;
  make: string;
};
