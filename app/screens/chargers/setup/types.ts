/** A make that this user can set up. The name picks the way, in any letter case. */
export type ChargerMake = {
  id: number;
  name: string;
  display_name: string;
  /** A picture's address. */
  icon: string | null;
};

export type EvseModel = {
  id: string;
  name: string;
  display_name: string | null;
  make: { id: number; name: string };
};
