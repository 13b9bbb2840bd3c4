// Helpers of tests that show a screen or use a hook as the app does.
import { act, render, renderHook, waitFor } from '@testing-library/react-native';
import { AppProviders } from '#/AppProviders';
import { SnackbarProvider } from '#/components/Molecules/Snackbar/SnackbarProvider';
import { BottomModalProvider } from '#/components/Organisms/BottomModalProvider/BottomModalProvider';
import { NewAppStack } from '#/navigation/NewAppStack';
import { getCurrentScene, navigationRef, reset } from '#/navigation/navigationService';
import type { ParamsArgument, ParamsOf } from '#/navigation/routeParams';
import { getScreen, type RootRouteName } from '#/navigation/routes';
import { oauthRefreshSuccess } from '#/redux/oauth/slice';
import { isSaving } from '#/redux/saving';
import { store } from '#/redux/store';
import { updateAppDataRequest } from '#/redux/userProfile/slice';
import { queryClient } from '#/utils/queryClient';
import { signIn, until } from './session';
import './patience';

const { queries, ...defaults } = queryClient.getDefaultOptions();
// A failure shows at once.
queryClient.setDefaultOptions({ ...defaults, queries: { ...queries, retry: false } });
afterEach(() => queryClient.clear());

/** Signs in, and fills the store with what the app loads at its start: for screens that read it. */
export async function openSession(...account: Parameters<typeof signIn>) {
  await signIn(...account);
  store.dispatch(oauthRefreshSuccess({ loginMethod: 'emailpass' }));
  await until(() => {
    const { carsById, evses, onboarding, statusByCarId } = store.getState();
    // The chargers load once the first screen has opened: it mustn't cover that of the test.
    const hasOpened = evses.success || evses.error !== null || onboarding.inProgress;
    // The profile keeps which car shows. A fault that a test asks for there mustn't hit this save.
    const hasSaved = !isSaving(updateAppDataRequest)(store.getState());
    const hasStatus = statusByCarId.success || carsById.cars?.length === 0;
    return Boolean(hasOpened) && hasSaved && hasStatus;
  });
}

/** Opens a screen in the app's own navigation, so what it leads to opens as well. */
export async function renderScreen<Name extends RootRouteName>(
  name: Name,
  ...[params]: ParamsArgument<Name>
) {
  await getScreen(name).preload?.();
  await render(
    <>
      <NewAppStack />
      <SnackbarProvider />
      <BottomModalProvider />
    </>,
    { wrapper: AppProviders },
  );
  await act(async () => reset({ name, params: params as ParamsOf<Name> }));
}

/** Waits until the app has gone to this screen, or to one inside of it. */
export const untilScene = (name: string) =>
  waitFor(() => expect([getCurrentScene(), navigationRef.getCurrentRoute()?.name]).toContain(name));

/** Uses a hook inside the app's providers, but outside of its navigation. */
export const renderHookInApp = <Result, Props>(
  hook: (props: Props) => Result,
  initialProps?: NoInfer<Props>,
) => renderHook(hook, { wrapper: AppProviders, initialProps });
