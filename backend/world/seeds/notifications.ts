/*
 * Makes a list of past notifications of any length by going round a small set of events. Each
 * record takes its id and time from its position and its texts from the event.
 */
import type { NotificationRecord } from '#/screens/notifications/types';
import { iso } from '../../clock.ts';

/**
 * The three picked fields are required because the record's detail texts fall back on them;
 * whatever else an event names overrides the defaults.
 */
type Event = Pick<NotificationRecord, 'category' | 'short_text_title' | 'short_text_body'> &
  Partial<NotificationRecord>;

/** What happens to somebody who charges at home, again and again. */
const EVENTS: Event[] = [
  {
    category: 'SUCCESS',
    short_text_title: 'Your car is full.',
    short_text_body: 'It was ready before you needed it.',
  },
  {
    category: 'WARNING',
    short_text_title: 'Charging was interrupted for a while.',
    short_text_body:
      'Your charger stopped for twenty minutes during the night and then went on by itself. Your car was still ready in time.',
  },
  {
    category: 'INFO',
    short_text_title: 'Cheap energy tonight.',
    short_text_body: 'Plug in before nine to make the most of it.',
    detail_page_title: 'Plug in tonight',
    detail_page_body:
      'Wind will deliver **more energy than needed** tonight, so prices fall.\n\n- Plug in before 21:00\n- Leave smart charging on\n\nWe do the rest. [How smart charging works](https://help.example/smart-charging)',
    external_button_label: 'See the forecast',
    external_link: 'https://help.example/forecast',
  },
  {
    category: 'ERROR',
    short_text_title: 'Your car didn’t start to charge.',
    short_text_body: 'Check that the plug sits firmly.',
  },
];

/** So many notifications, the newest first, evenly spread over some time up to now. */
export const pastNotifications = (now: number, count: number, time: number): NotificationRecord[] =>
  Array.from({ length: count }, (_, index) => {
    // After the last event it starts again with the first, so index 4 repeats index 0.
    const event = EVENTS[index % EVENTS.length];
    // Ids count down, so the oldest is notification-1. With 5 over six days, the newest is 1.2
    // days old and the oldest exactly six. The event is spread last, so its own detail texts and
    // links win.
    return {
      id: `notification-${count - index}`,
      message_id: null,
      event_time: iso(now - ((index + 1) * time) / count),
      detail_page_title: event.short_text_title,
      detail_page_body: event.short_text_body,
      external_button_label: null,
      external_link: null,
      ...event,
    };
  });
