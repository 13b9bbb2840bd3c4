export type VehicleMake = { id: number; make: string; icon: string | null };
export type VehicleModel = { id: number; make: number; model: string };
export type VehicleTrim = { id: number; model: number; trim: string; battery_size: number };
