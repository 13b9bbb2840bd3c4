import type { AlertButton } from './alert';

const STYLE = `border:0;border-radius:16px;padding:24px;width:min(320px,80vw);text-align:center;
  font:16px/24px Figtree,sans-serif;box-shadow:0 8px 40px rgba(0,0,0,.3)`;
const BUTTON_STYLE = `display:block;width:100%;margin-top:12px;padding:12px;border:0;
  border-radius:8px;background:#F1F4F3;color:#19332E;font:inherit;font-weight:600;cursor:pointer`;

/** react-native-web shows no alerts; the browser's dialog element does what is needed. */
export function showAlert(title: string, message: string, buttons: AlertButton[]) {
  const dialog = document.createElement('dialog');
  dialog.style.cssText = STYLE;
  const heading = document.createElement('strong');
  heading.textContent = title;
  dialog.append(heading);
  if (message) {
    const text = document.createElement('p');
    text.textContent = message;
    dialog.append(text);
  }
  for (const { text: label, onPress } of buttons) {
    const button = document.createElement('button');
    button.style.cssText = BUTTON_STYLE;
    button.textContent = label;
    button.onclick = () => {
      dialog.close();
      onPress?.();
    };
    dialog.append(button);
  }
  dialog.onclose = () => dialog.remove();
  document.body.append(dialog);
  dialog.showModal();
}
