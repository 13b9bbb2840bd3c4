import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import {
  type AppStackRouteName,
  AppStackRouteNames,
  type TabRouteName,
  TabRouteNames,
} from './routeNames';
import type { OpenRoute, ParamsArgument, ParamsOf } from './routeParams';

type RootState = NavigationState | undefined;
type Route = NavigationState['routes'][number];

export const navigationRef = createNavigationContainerRef<ParamListBase>();

const getRootState = (): RootState =>
  navigationRef.isReady() ? navigationRef.getRootState() : undefined;

/** Sends an action to the root stack, whatever screen is focused. */
function dispatchAtRoot(action: NavigationAction) {
  const root = getRootState();
  if (root) navigationRef.dispatch({ ...action, target: root.key });
}

/** They bridge a start: what opens from them takes their place, so that nothing goes back to them. */
const BRIDGES: string[] = [AppStackRouteNames.Loading, AppStackRouteNames.Offline];
const isOnBridge = () => BRIDGES.includes(getCurrentScene() ?? '');

/** Goes back to the screen when it is open, otherwise opens it. */
export const navigate: OpenRoute = (name, ...[params]) =>
  dispatchAtRoot(
    isOnBridge() && !isOpen(name)
      ? StackActions.replace(name, params)
      : CommonActions.navigate(name, params, { pop: true }),
  );

export const push: OpenRoute = (name, ...[params]) =>
  dispatchAtRoot(StackActions[isOnBridge() ? 'replace' : 'push'](name, params));

export const pop = (count = 1) => dispatchAtRoot(StackActions.pop(count));

export const replace: OpenRoute = (name, ...[params]) =>
  dispatchAtRoot(StackActions.replace(name, params));

/** Opens a screen in the place of the first of these that is open, and of all above it. */
export function replaceFrom<Name extends AppStackRouteName>(
  names: AppStackRouteName[],
  name: Name,
  ...[params]: ParamsArgument<Name>
) {
  const state = getRootState();
  if (!state) return;
  const first = state.routes.findIndex((route) => names.some((one) => one === route.name));
  const below = state.routes.slice(0, first < 0 ? undefined : first);
  const routes = [...below, { name, params }];
  dispatchAtRoot(CommonActions.reset({ ...state, index: below.length, routes } as NavigationState));
}

/** Takes screens out of the history: nothing leads back to them. What the user sees stays. */
export function forget(names: AppStackRouteName[]) {
  const state = getRootState();
  if (!state) return;
  const isKept = (route: Route, index: number) =>
    index === state.index || !names.some((name) => name === route.name);
  const routes = state.routes.filter(isKept);
  if (routes.length === state.routes.length) return;
  const index = routes.indexOf(state.routes[state.index]);
  dispatchAtRoot(CommonActions.reset({ ...state, index, routes }));
}

export const reset = <Name extends AppStackRouteName>(route: {
  name: Name;
  params?: ParamsOf<Name>;
}) => dispatchAtRoot(CommonActions.reset({ index: 0, routes: [route] }));

export const getRouteIndexByName = (state: RootState, name: string): [number, Route][] =>
  (state?.routes ?? [])
    .map((route, index): [number, Route] => [index, route])
    .filter(([, route]) => route.name === name);

export const isOpen = (name: AppStackRouteName) =>
  getRouteIndexByName(getRootState(), name).length > 0;

const tabNames = (route: Route) => (route.state as NavigationState | undefined)?.routeNames ?? [];

/**
 * Goes back to the most recent screen of this name. A name that only a tab has opens that tab;
 * any other name that isn't in the history does nothing. Tells whether there was such a screen.
 */
export function popTo(name: AppStackRouteName | TabRouteName): boolean {
  const state = getRootState();
  if (!state) return false;
  const latest = getRouteIndexByName(state, name).at(-1);
  if (latest) {
    const above = state.routes.length - 1 - latest[0];
    if (above > 0) pop(above);
    return true;
  }
  const tabs = state.routes.findLast((route) => tabNames(route).includes(name));
  if (tabs) dispatchAtRoot(CommonActions.navigate(tabs.name, { screen: name }, { pop: true }));
  return tabs !== undefined;
}

/** Opens a tab. A user who doesn't have it comes back to the one that they had open. */
export function openTab(screen: TabRouteName, params: ParamsOf<'TabStack'> = {}) {
  const open = getRouteIndexByName(getRootState(), AppStackRouteNames.TabStack).at(-1);
  const tabs = open ? tabNames(open[1]) : [];
  const isMissing = tabs.length > 0 && !tabs.includes(screen);
  navigate(AppStackRouteNames.TabStack, isMissing ? undefined : { ...params, screen });
}

export const openDashboard = () =>
  navigate(AppStackRouteNames.TabStack, { screen: TabRouteNames.Dashboard });

/** The focused root screen's name, or on request the focused tab's. */
export function getCurrentScene(options: { findScreenWithinTabStack?: boolean } = {}) {
  const state = getRootState();
  const route = state?.routes[state.index];
  if (!route) return undefined;
  const tabs = route.state as NavigationState | undefined;
  const isTabWanted = options.findScreenWithinTabStack && route.name === 'TabStack';
  return (isTabWanted && tabs?.routeNames?.[tabs.index ?? -1]) || route.name;
}

const getScreenKey = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined;

/** Remembers the screen that the user sees, and tells later whether they are still there. */
export function rememberScreen() {
  const key = getScreenKey();
  return () => getScreenKey() === key;
}

/** Waits until a change of the screens brings this about, unless it is so already. */
const untilShown = (isShown: () => boolean) =>
  new Promise<true>((resolve) => {
    const check = () => {
      if (!isShown()) return;
      stop();
      resolve(true);
    };
    const stop = navigationRef.addListener('state', check);
    check();
  });

/** Waits until the root stack shows such a screen. */
export const untilScene = (isWanted: (scene: string) => boolean) =>
  untilShown(() => {
    const scene = getCurrentScene();
    return scene !== undefined && isWanted(scene);
  });

/** Waits until the user has left the screen that they see now. */
export function untilLeft() {
  const isStillThere = rememberScreen();
  return untilShown(() => !isStillThere());
}

/** Waits for the first real screen: what opens before it would be swept away. */
export const untilStarted = () => untilScene((scene) => !BRIDGES.includes(scene));
