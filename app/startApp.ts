import { registerRootComponent } from 'expo';
import { getForcedLocale, setLocale } from '#/i18n/translator';
import { initSentry } from '#/utils/crashReporting';
import { RNRedux } from './RNRedux';

export function startApp() {
  setLocale(getForcedLocale());
  initSentry();
  registerRootComponent(RNRedux);
}
