import { createAction } from '@reduxjs/toolkit';

/** The statistics belong to one car: they go when another is chosen. */
export const statisticsUnmount = createAction('STATISTICS_UNMOUNT');
