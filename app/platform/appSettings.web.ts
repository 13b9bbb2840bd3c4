import { showAlert } from './alert';

/** No page may open a browser's settings, so this one says where they are. */
export async function openAppSettings() {
  showAlert('Settings of this page', 'Press the icon at the left of the address.', [
    { text: 'OK' },
  ]);
}
