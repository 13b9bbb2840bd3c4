/*
 * Fills the `notifications` list of a user in place, with the newest entry first. Single events go
 * straight to `notify`, while a device's messages first pass through `keepMessages`, which drops
 * those whose id is already in the list. Nothing is removed here, so an entry outlives the message
 * that it came from.
 */
import type { DeviceErrorMessage } from '#/redux/errorMessages/types';
import type { NotificationRecord } from '#/screens/notifications/types';
import { iso, MINUTE } from '../clock.ts';
import type { User } from './world.ts';

/** What the inbox says beyond a device message's short texts, in Markdown. */
const DETAILS: Record<string, string> = {
  EXTERNAL_API_ACCOUNT_NOT_VALID:
    'The maker of your car **no longer lets us in**. That happens after a change of password, or when access was taken back.\n\nUntil you reconnect the account, we can’t see the battery and charge by your charger alone.',
  VEHICLE_OFFLINE:
    'We haven’t heard from your car for some hours. You can help it:\n\n- Park where it has a mobile signal\n- Wake it with its maker’s app\n- Check that its own data plan is still running',
  EVSE_OFFLINE:
    'Your charger has lost its connection. The car still charges, but not at the best times.\n\n1. Check that the charger has power\n2. Restart your router\n3. Wait for five minutes',
  NOT_ENOUGH_SOLAR:
    'The sky is too grey to charge with your own power alone, so we take the rest from the grid. You can change this in your solar settings.',
  PRICE_THRESHOLD_TOO_LOW_MAX_CHARGE_PCT:
    'Energy never gets as cheap as your price limit before you need the car. Raise the limit to be sure that it is full.',
  NOT_ENOUGH_TIME_MAX_CHARGE_PCT:
    'The car can’t be full by the time you set. A lower charge limit is reached sooner.',
  UNLINK_VEHICLE_FAILED:
    'The maker of your car has **refused to end the link**. Nothing has changed. Please try again, or take back the access in the maker’s own app.',
};

type Text = Pick<DeviceErrorMessage, 'category' | 'short_text_title' | 'short_text_body'> &
  Partial<NotificationRecord>;

/** Puts a notification on top of the user's inbox. */
export function notify(user: User, id: string, moment: number, text: Text) {
  // The fields of `text` are spread last and win over the defaults, so a caller can bring its own
  // link or detail page. Without an entry in `DETAILS` the page repeats the short body. Ids aren't
  // compared here.
  user.notifications.unshift({
    id,
    message_id: null,
    event_time: iso(moment),
    detail_page_title: text.short_text_title,
    detail_page_body: DETAILS[text.message_id ?? ''] ?? text.short_text_body,
    external_button_label: null,
    external_link: null,
    ...text,
  });
}

/** Every message of a device is a notification, too, and stays one when it no longer holds. */
export function keepMessages(user: User, messages: DeviceErrorMessage[], now: number) {
  const known = new Set(user.notifications.map(({ id }) => id));
  const news = messages.filter(({ id }) => !known.has(id));
  // The index is taken before the order is turned round. Of three new messages the third goes in
  // first, dated 50 minutes ago, then the second at 25, then the first at `now`, which ends on
  // top.
  for (const [index, { id, ...message }] of [...news.entries()].toReversed()) {
    notify(user, id, now - index * 25 * MINUTE, message);
  }
}
