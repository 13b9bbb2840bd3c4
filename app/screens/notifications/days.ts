import { inZone } from '#/i18n/dates';
import { formatDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { NotificationRecord } from './types';

export type Day = { title: string; data: NotificationRecord[] };

const capitalise = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

function getDayTitle(time: string, zone?: string | null) {
  const date = inZone(time, zone);
  const today = inZone(undefined, zone).startOf('day');
  const daysAgo = today.diff(date.clone().startOf('day'), 'days');
  if (daysAgo <= 0) return translate('Today');
  if (daysAgo === 1) return translate('Yesterday');
  return capitalise(daysAgo < 7 ? date.format('dddd') : formatDay(date, 'shortDay'));
}

/** The notifications by day, in their order. */
export function groupNotificationData(notifications: NotificationRecord[], zone?: string | null) {
  const days = new Map<string, NotificationRecord[]>();
  for (const notification of notifications) {
    const title = getDayTitle(notification.event_time, zone);
    days.set(title, [...(days.get(title) ?? []), notification]);
  }
  return [...days].map(([title, data]): Day => ({ title, data }));
}

/** Like all times of the app, those of notifications are told in the time zone of the profile. */
export const formatTime = (time: string, zone?: string | null) => inZone(time, zone).format('LT');

export const formatEventTime = (time: string, zone?: string | null) =>
  formatDay(time, 'longMoment', zone);
