import { createAction, createReducer } from '@reduxjs/toolkit';

type DialogsState = {
  dialogActive: boolean;
  canShowIAM: boolean;
  /** What the waiting in-app message shows; null once it was closed. */
  iAMMessageProps?: Record<string, unknown> | null;
};

export const dialogOpen = createAction('DIALOG_OPEN');
export const dialogClosed = createAction('DIALOG_CLOSED');
export const newIAM = createAction<{ inAppMessageProps: Record<string, unknown> }>('NEW_IAM');
export const closedIAM = createAction('CLOSED_IAM', (payload: object = {}) => ({ payload }));
export const canShowIAMAction = createAction('CAN_SHOW_IAM');

const initialState: DialogsState = { dialogActive: false, canShowIAM: false };

export const dialogsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(dialogOpen, (state) => ({ ...state, canShowIAM: false, dialogActive: true }))
    .addCase(dialogClosed, (state) => ({ ...state, dialogActive: false }))
    .addCase(canShowIAMAction, (state) => ({ ...state, canShowIAM: true }))
    .addCase(newIAM, (state, { payload }) => ({
      ...state,
      iAMMessageProps: payload.inAppMessageProps,
    }))
    .addCase(closedIAM, (state) => ({ ...state, iAMMessageProps: null })),
);
