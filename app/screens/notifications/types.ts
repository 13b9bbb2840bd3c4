import type { DeviceErrorMessage } from '#/redux/errorMessages/types';

/** An entry of the inbox. `event_time` is in ISO 8601. */
export type NotificationRecord = Omit<DeviceErrorMessage, 'message_id'> & {
  event_time: string;
  detail_page_title: string;
  /** In Markdown. */
  detail_page_body: string | null;
  external_button_label: string | null;
  message_id: string | null;
};
