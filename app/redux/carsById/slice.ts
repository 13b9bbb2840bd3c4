import { createAction, createReducer, createSelector, isAnyOf } from '@reduxjs/toolkit';
import { CarExternalApiState } from '#/config/enumerations';
import { DEMO_CAR } from '#/demo/car';
import { translate } from '#/i18n/translator';
import { completeVehicleWebAuthSuccess, linkAccountSuccess } from '../accountLink/slice';
import { createErrorAction } from '../createErrorAction';
import { failed, idle, type RequestState } from '../requestState';
import type { RootState } from '../rootReducer';
import { createVehicleSuccess } from '../vehicleCreation/slice';
import type { Car, LinkedCarItem } from './types';

type CarsState = RequestState & {
  /** Null until a list has arrived. */
  cars: Car[] | null;
  /** The current car's id. */
  selectedCarById?: number;
  /** Nobody has chosen the current car: which one it should be couldn't be loaded. */
  isGuessed?: boolean;
  /** The id of the car that is open in the car settings. */
  selectedCar?: number;
};

export const carsByIdRequest = createAction(
  'CARS_REQUEST',
  (payload: { onSuccess?: () => void } = {}) => ({ payload }),
);
export const carsByIdSuccess = createAction<{ cars: Car[] }>('CARS_SUCCESS');
export const carsByIdFailure = createErrorAction('CARS_FAILURE');
/** The server doesn't know a car by which it was asked: somebody may have removed it elsewhere. */
export const carNotFound = createAction('CAR_NOT_FOUND');
export const carsByIdSelect = createAction<{ carId: number; isGuessed?: boolean }>(
  'CARS_SELECT_REQUEST',
);
export const selectNextCar = createAction<{ currentCarId?: number; cars?: Car[] | null }>(
  'SELECT_NEXT_CAR',
);
export const userSelectCar = createAction<{ selectedCarId: number }>('SELECT_CAR');
export const clearUserSelectedCar = createAction('CLEAR_SELECTED_CAR');
export const carsByIdClearState = createAction('CARS_CLEAR_STATE');
export const carsByIdSetDemoMode = createAction('CARS_BY_ID_SET_DEMO_MODE');

const initialState: CarsState = { ...idle, cars: null };

export const getAddedCars = (now: Car[], before: Car[]) =>
  now.filter((car) => !before.some(({ id }) => id === car.id));

const isLinked = (car: Car) => car.external_api_state === CarExternalApiState.Authorised;

/** Those that have been linked to their maker's account meanwhile. */
export const getLinkedCars = (now: Car[], before: Car[]) =>
  getAddedCars(now.filter(isLinked), before.filter(isLinked));

const addCars = (state: CarsState, added: Car[]): CarsState => ({
  ...state,
  cars: state.cars && [
    ...state.cars.map((car) => ({ ...car, ...added.find(({ id }) => id === car.id) })),
    ...getAddedCars(added, state.cars),
  ],
});

export const carsByIdReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(carsByIdRequest, (state) => ({ ...state, ...idle, fetching: true }))
    .addCase(carsByIdSuccess, (state, { payload }) => ({
      ...state,
      ...idle,
      cars: payload.cars,
      // Whoever has cars has a current one, until then the one that was.
      selectedCarById: payload.cars.length > 0 ? state.selectedCarById : undefined,
      success: true,
    }))
    .addCase(carsByIdFailure, (state, { payload }) => ({ ...state, ...failed(payload.error) }))
    .addCase(carsByIdSelect, (state, { payload }) => ({
      ...state,
      isGuessed: payload.isGuessed,
      selectedCarById: payload.carId,
    }))
    .addCase(userSelectCar, (state, { payload }) => ({
      ...state,
      selectedCar: payload.selectedCarId,
    }))
    .addCase(clearUserSelectedCar, (state) => ({ ...state, selectedCar: undefined }))
    .addCase(carsByIdClearState, () => initialState)
    .addCase(carsByIdSetDemoMode, (state) => ({
      ...state,
      ...idle,
      cars: [DEMO_CAR],
      success: true,
      selectedCarById: DEMO_CAR.id,
    }))
    // The list may fail to load again: what was added shows all the same.
    .addCase(createVehicleSuccess, (state, { payload }) => addCars(state, [payload.car]))
    .addMatcher(isAnyOf(completeVehicleWebAuthSuccess, linkAccountSuccess), (state, { payload }) =>
      addCars(state, payload.cars),
    ),
);

export const carsByIdSelector = (state: RootState) => state.carsById;
export const carsSelector = (state: RootState) => state.carsById.cars;
/** The current car's id. */
export const getSelectedCarById = (state: RootState) => state.carsById.selectedCarById;
export const carsByIdFetchingSelector = (state: RootState) => state.carsById.fetching;
/** The car that the settings show: the one that was opened there, else the current one. */
export const getSettingsCarId = ({ carsById }: RootState) =>
  carsById.selectedCar ?? carsById.selectedCarById;
export const carSelector = createSelector(carsSelector, getSelectedCarById, (cars, id) =>
  cars?.find((car) => car.id === id),
);
export const getCarsByIdFirstCar = (state: RootState) => carsSelector(state)?.[0];
export const getActiveCarName = (state: RootState) => carSelector(state)?.description;

/** A car's make, model or trim as an id and a name. */
export function getCarDetail(car: Car | undefined, part: 'make' | 'model' | 'trim') {
  const trim = car?.trim;
  const model = trim?.model;
  const make = model?.make;
  if (part === 'make') return { id: make?.id, name: make?.make };
  if (part === 'model') return { id: model?.id, name: model?.model };
  return { id: trim?.id, name: trim?.trim };
}

/** Nobody has to name a car: without a name it goes by its make and model. */
export function withName(car: Car): Car {
  if (car.description?.trim()) return car;
  const kind = [getCarDetail(car, 'make').name, getCarDetail(car, 'model').name];
  const description =
    kind.filter(Boolean).join(' ') ||
    translate('dashboardScreen.chargingStatusCard.hardwareStateCard.vehicle.title');
  return { ...car, description };
}

export const convertToCarDetails = (items: LinkedCarItem[]): Car[] =>
  items.map((item) => ({
    id: item.id,
    description: item.description,
    vin: item.vin,
    external_api_state: item.external_api_state,
    modified_at_externally: item.modified_at_externally,
    trim: {
      id: item.trim_id,
      trim: item.trim,
      battery_size: item.battery_size,
      model: {
        id: item.model_id,
        model: item.model,
        make: { id: item.make_id, make: item.make },
      },
    },
  }));
