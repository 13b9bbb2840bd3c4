/*
 * Runs the setup and registers the root component last, so the locale and crash reporting are in
 * place before anything is drawn.
 */
import { registerRootComponent } from 'expo';
import { getIsInDevMode, isProductionApp } from '#/config/build';
import { getForcedLocale, setLocale } from '#/i18n/translator';
import { pressWithSpace } from '#/platform/spaceKey';
import { initSentry, logError } from '#/utils/crashReporting';
import { RNRedux } from './RNRedux';

export function startApp() {
  setLocale(getForcedLocale());
  initSentry();
  pressWithSpace();
  if (!isProductionApp() || getIsInDevMode()) {
    // Not awaited, so the start does not wait for it.
    import('#/utils/autoFill').then(({ initAutoFill }) => initAutoFill(), logError);
  }
  registerRootComponent(RNRedux);
}
