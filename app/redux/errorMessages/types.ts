export type DeviceErrorMessage = {
  id: string;
  message_id: string;
  category: 'ERROR' | 'WARNING' | 'INFO' | 'SUCCESS';
  short_text_title: string;
  short_text_body: string;
  external_link: string | null;
};
