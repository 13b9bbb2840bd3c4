import { act, render } from '@testing-library/react-native';
import type { WebPageProps } from './WebPage.types';

const mockLoad = jest.fn();
let mockPage: { onContentProcessDidTerminate: () => void; onRenderProcessGone: () => void };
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

test('a page that the phone has ended in the background comes back', async () => {
  const ignore = () => {};
  await render(
    <WebPage
      address="https://maker.example"
      onNavigationStateChange={ignore}
      onLoad={ignore}
      onError={ignore}
    />,
  );
  await act(async () => mockPage.onContentProcessDidTerminate());
  await act(async () => mockPage.onRenderProcessGone());
  expect(mockLoad.mock.calls.flat()).toEqual([
    'https://maker.example',
    'again',
    'https://maker.example',
  ]);
});
