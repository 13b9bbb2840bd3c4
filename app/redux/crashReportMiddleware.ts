import type { Action, Middleware } from '@reduxjs/toolkit';
import { addBreadcrumb, BREADCRUMB_TYPE, clearUser, setUser } from '#/utils/crashReporting';
import { oauthLogout, oauthRefreshFailure, oauthRefreshRequest } from './oauth/slice';
import { resetStore } from './rootReducer';
import { getUserProfileSuccess } from './userProfile/slice';

const WITH_DATA: string[] = [oauthRefreshRequest.type, oauthRefreshFailure.type];

/** Leaves a breadcrumb for every action and keeps the reports' user in step with the session. */
export const crashReportMiddleware: Middleware = () => (next) => (incoming) => {
  const action = incoming as Action & { payload?: any };
  addBreadcrumb({
    message: action.type,
    type: BREADCRUMB_TYPE.Log,
    data: WITH_DATA.includes(action.type) ? action.payload : undefined,
  });
  if (getUserProfileSuccess.match(action)) setUser(action.payload.profile);
  // A sign-in that fails late ends without a logout.
  else if (oauthLogout.match(action) || resetStore.match(action)) clearUser();
  return next(action);
};
