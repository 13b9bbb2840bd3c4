import { inZone } from '#/i18n/dates';
import { asHeading, formatDay, formatPastDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { NotificationRecord } from './types';

export type Day = { title: string; data: NotificationRecord[] };

function getDayTitle(time: string, zone?: string | null) {
  const date = inZone(time, zone);
  const today = inZone(undefined, zone).startOf('day');
  const daysAgo = today.diff(date.clone().startOf('day'), 'days');
  if (daysAgo <= 0) return translate('Today');
  if (daysAgo === 1) return translate('Yesterday');
  return asHeading(daysAgo < 7 ? date.format('dddd') : formatPastDay(date, 'shortDay'));
}

/** The notifications by day, in their order. One without a time stands with the one before it. */
export function groupNotificationData(notifications: NotificationRecord[], zone?: string | null) {
  const days = new Map<string, NotificationRecord[]>();
  for (const notification of notifications) {
    const { event_time: time } = notification;
    const title = time ? getDayTitle(time, zone) : ([...days.keys()].at(-1) ?? translate('Today'));
    days.set(title, [...(days.get(title) ?? []), notification]);
  }
  return [...days].map(([title, data]): Day => ({ title, data }));
}

/** Like all times of the app, those of notifications are told in the time zone of the profile. */
export const formatTime = (time?: string | null, zone?: string | null) =>
  time ? inZone(time, zone).format('LT') : '';

export const formatEventTime = (time: string, zone?: string | null) =>
  formatDay(time, 'longMoment', zone);
