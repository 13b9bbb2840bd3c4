import { navigate, untilScene } from './navigationService';
import { type AppStackRouteName, AppStackRouteNames } from './routeNames';

const { ForgotPassword, Landing, Loading, Login, Offline, Register } = AppStackRouteNames;
const SIGNED_OUT: string[] = [ForgotPassword, Landing, Loading, Login, Offline, Register];

/** Numbers, booleans and records are written as JSON, anything else is a text. */
function readValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/** `/?open=ChargeLimit&vehicleId=1` opens that screen after the sign-in. */
export async function openFromAddress() {
  const { open, ...query } = Object.fromEntries(new URLSearchParams(window.location.search));
  if (!open) return;
  await untilScene((scene) => !SIGNED_OUT.includes(scene));
  const params = Object.entries(query).map(([name, text]) => [name, readValue(text)]);
  navigate(open as AppStackRouteName, Object.fromEntries(params));
}
