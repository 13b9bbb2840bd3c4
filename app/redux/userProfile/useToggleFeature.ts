import { useSelector } from 'react-redux';
import type { RootState } from '../rootReducer';
import { getToggleFeatureSelector } from './slice';
import type { ToggleFeature } from './types';

/** Whether the server has turned this switch on for the user. */
export const useToggleFeature = (name: ToggleFeature) =>
  useSelector((state: RootState) => getToggleFeatureSelector(state, name));
