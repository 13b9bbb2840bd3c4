/*
 * Builds a user whose account awaits deletion and closes five days from now.
 */
import { DAY } from '../../clock.ts';
import { makeCar, makeUser } from './make.ts';

/**
 * The car is unplugged and has smart charging off, so replan leaves it without a plan.
 */
export const makeHana = (now: number) =>
  makeUser(['Hana', 'Weir'], now, {
    closesAt: now + 5 * DAY,
    profile: { pending_deletion: true, toggle_features: ['HIDE_SMART_CHARGING', 'HIDE_SOLAR'] },
    cars: [
      makeCar(now, {
        car: { id: 81, description: 'Volkswagen ID.4' },
        trimId: 40,
        isPluggedIn: false,
        settings: { dynamic_charging_enabled: false },
        history: { days: 90, perDay: 0.4 },
      }),
    ],
  });
