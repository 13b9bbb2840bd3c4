import { act, screen } from '@testing-library/react-native';
import type { Ref } from 'react';
import type { WebViewProps } from 'react-native-webview';
import { press } from '../../../jest/press';
import { renderScreen } from '../../../jest/render';

jest.unmock('#/platform/WebPage');
const mockPage = { fail: () => {}, load: () => {}, reload: jest.fn() };
/** The phone's view, as far as it tells of a failure: its error stands until the next load. */
jest.mock('react-native-webview', () => ({
  WebView: ({ ref, onError, onLoad, renderError }: WebViewProps & { ref: Ref<object> }) => {
    const { useImperativeHandle, useState } = jest.requireActual('react');
    const [hasFailed, setHasFailed] = useState(false);
    mockPage.load = () => onLoad?.({} as never);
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
  expect(await screen.findByText(/offline|connect/i)).toBeOnTheScreen();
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
