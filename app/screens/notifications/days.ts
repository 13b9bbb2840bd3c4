import { inZone, type Moment, moment } from '#/i18n/dates';
import { formatDay } from '#/i18n/formats';
import { translate } from '#/i18n/translator';
import type { NotificationRecord } from './types';

export type Day = { title: string; data: NotificationRecord[] };

const capitalise = (text: string) => text.charAt(0).toLocaleUpperCase() + text.slice(1);

function getDayTitle(date: Moment) {
  const daysAgo = moment().startOf('day').diff(date.clone().startOf('day'), 'days');
  if (daysAgo <= 0) return translate('Today');
  if (daysAgo === 1) return translate('Yesterday');
  return capitalise(daysAgo < 7 ? date.format('dddd') : formatDay(date, 'shortDay'));
}

/** The notifications by day, in their order. The days are those of the phone's own time zone. */
export function groupNotificationData(notifications: NotificationRecord[]): Day[] {
  const days = new Map<string, NotificationRecord[]>();
  for (const notification of notifications) {
    const title = getDayTitle(moment(notification.event_time));
    days.set(title, [...(days.get(title) ?? []), notification]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
}

/** Like all times of the app, those of notifications are told in the time zone of the profile. */
export const formatTime = (time: string, zone?: string | null) =>
  inZone(time, zone).format('HH:mm');

export const formatEventTime = (time: string, zone?: string | null) =>
  formatDay(time, 'longMoment', zone);
