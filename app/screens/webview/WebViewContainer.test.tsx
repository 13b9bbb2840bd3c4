import { act, screen } from '@testing-library/react-native';
import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { press } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';
import { untilRead } from '../../../jest/ways';

jest.unmock('#/platform/WebPage');
const mockPage = {
  fail: () => {},
  load: () => {},
  move: (_: { title: string; url: string }) => {},
  reload: jest.fn(),
};
/** The phone's view, as far as it tells of a failure: its error stands until the next load. */
jest.mock('react-native-webview', () => ({
  WebView: ({
    ref,
    onError,
    onLoad,
    onNavigationStateChange,
    renderError,
  }: WebViewProps & { ref: Ref<object> }) => {
    const { useImperativeHandle, useState } = jest.requireActual('react');
    const [hasFailed, setHasFailed] = useState(false);
    mockPage.load = () => onLoad?.({} as never);
    mockPage.move = (state) => onNavigationStateChange?.(state as never);
    mockPage.fail = () => {
      setHasFailed(true);
      onError?.({ nativeEvent: { description: 'net::ERR_NAME_NOT_RESOLVED' } } as never);
    };
    useImperativeHandle(ref, () => ({ reload: () => mockPage.reload(setHasFailed(false)) }));
    return hasFailed ? renderError?.(undefined, -2, 'net::ERR_NAME_NOT_RESOLVED') : null;
  },
}));

test('a page that can’t be reached says so, and can be tried again', async () => {
  await renderScreen('Webview', { source: 'https://orvane.test/help' });
  await screen.findByLabelText('Back');
  await act(async () => mockPage.fail());
  await untilRead('No internet connection. Please check your connection and try again.Try again');
  await press('button-load-retry');
  expect(mockPage.reload).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('button-load-retry')).toBeNull();
});

test('a maker’s page that has its own way back gets ours until it shows', async () => {
  await renderScreen('Webview', { source: 'https://maker.test/connect', hideBackButton: true });
  expect(await screen.findByLabelText('Back')).toBeOnTheScreen();
  await act(async () => mockPage.load());
  expect(screen.queryByLabelText('Back')).toBeNull();
  await act(async () => mockPage.fail());
  expect(await screen.findByLabelText('Back')).toBeOnTheScreen();
});

test('a page may show its title and host, and be left by whoever has opened it', async () => {
  const onBackHandler = jest.fn();
  await renderScreen('Webview', {
    source: 'https://maker.test/connect',
    showNavbarInfo: true,
    onBackHandler,
  });
  expect(await screen.findByText('maker.test/...')).toBeOnTheScreen();
  await act(async () => mockPage.move({ title: 'Sign in', url: 'https://id.maker.test/login' }));
  expect(screen.getByText('Sign in')).toBeOnTheScreen();
  expect(screen.getByText('id.maker.test/...')).toBeOnTheScreen();
  await press(screen.getByLabelText('Back'));
  expect(onBackHandler).toHaveBeenCalledTimes(1);
});
