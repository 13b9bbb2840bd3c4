import { act, render } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { createOnShouldStartLoadWithRequest } from 'react-native-webview/lib/WebViewShared';
import type { WebPageProps } from './WebPage.types';

const mockLoad = jest.fn();
let mockPage: {
  onContentProcessDidTerminate: () => void;
  onRenderProcessGone: () => void;
  onShouldStartLoadWithRequest: () => boolean;
  originWhitelist: string[];
};
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  const WebView = ({ ref, source, ...props }: any) => {
    mockPage = props;
    useImperativeHandle(ref, () => ({ reload: () => mockLoad('again') }));
    useEffect(() => mockLoad(source.uri), [source.uri]);
    return null;
  };
  return { WebView };
});

const { WebPage } = jest.requireActual<{ WebPage: (props: WebPageProps) => any }>('./WebPage');

const ignore = () => {};
const show = () =>
  render(
    <WebPage
      address="https://maker.example"
      onNavigationStateChange={ignore}
      onLoad={ignore}
      onError={ignore}
    />,
  );

beforeEach(() => mockLoad.mockClear());

test('a page that the phone has ended in the background comes back', async () => {
  await show();
  await act(async () => mockPage.onContentProcessDidTerminate());
  await act(async () => mockPage.onRenderProcessGone());
  expect(mockLoad.mock.calls.flat()).toEqual([
    'https://maker.example',
    'again',
    'https://maker.example',
  ]);
});

test.each([
  ['https://maker.example/help', 'in the page'],
  ['about:srcdoc', 'in the page'],
  ['tel:+441234567', 'by the phone'],
  ['mailto:help@maker.example', 'by the phone'],
])('%s is opened %s', async (url, place) => {
  const openOutside = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  openOutside.mockClear();
  await show();
  const answer = jest.fn();
  const { originWhitelist, onShouldStartLoadWithRequest } = mockPage;
  const ask = createOnShouldStartLoadWithRequest(
    answer,
    originWhitelist,
    onShouldStartLoadWithRequest,
  );
  ask({ nativeEvent: { url, lockIdentifier: 1 } } as never);
  const isInPage = place === 'in the page';
  expect(answer).toHaveBeenCalledWith(isInPage, url, 1);
  expect(openOutside.mock.calls).toEqual(isInPage ? [] : [[url]]);
});
