import { navigate, push } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { forgetInverter } from './queries';

/** Stands in the address with which a maker's pages end; by then the inverter is linked. */
const SUCCESS = 'inverter_onboarding/success';

/** Opens the pages on which the maker links the inverter itself. */
export function openInverterOnboarding(source: string) {
  let isLinked = false;
  const watch = (url: string) => {
    if (isLinked || !url.includes(SUCCESS)) return;
    isLinked = true;
    forgetInverter();
    navigate(AppStackRouteNames.CreateInverterSuccess);
  };
  push(AppStackRouteNames.Webview, {
    source,
    showNavbarInfo: true,
    onNavigationStateChange: ({ url }) => watch(url),
    // The last page has nothing to show and needn't load.
    onShouldStartLoadWithRequest: ({ url }) => {
      watch(url);
      return !isLinked;
    },
  });
}
