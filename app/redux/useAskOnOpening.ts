import type { Action } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';
import { useMount } from '#/utils/hooks/useMount';
import type { RootState } from './rootReducer';

/**
 * Asks for what an editor is about as it opens, since another phone may have changed that. What is
 * known shows at once, and an answer that is on its way already is as new.
 */
export function useAskOnOpening(
  request: Action | undefined,
  getLoad: (state: RootState) => { fetching: boolean },
) {
  const { dispatch, getState } = useStore<RootState>();
  useMount(() => {
    if (request && !getLoad(getState()).fetching) dispatch(request);
  });
}
