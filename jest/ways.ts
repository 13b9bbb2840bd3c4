// What a screen says, and where its buttons lead.
import { getDefaultNormalizer, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { navigationRef } from '#/navigation/navigationService';
import type { RootRouteName } from '#/navigation/routes';
import { pressText } from './press';
import { renderScreen } from './render';

const openURL = jest.mocked(Linking.openURL).mockResolvedValue();
afterEach(() => openURL.mockClear());

/** Texts hold invisible signs that keep a hyphen on its line. */
const normalizer = (text: string) => getDefaultNormalizer()(text).replaceAll('\u2060', '');

/** Waits until these stand there one after the other, such as a title and its value. */
export const untilRead = (...texts: string[]) =>
  waitFor(() =>
    expect(screen.container).toHaveTextContent(texts.join(''), { exact: false, normalizer }),
  );

/** Waits until the app has gone to this screen, or has opened this page or message. */
export const untilOpened = (place: string | RegExp) =>
  waitFor(() => {
    const { name, params } = navigationRef.getCurrentRoute() ?? {};
    const page = (params as { source?: string } | undefined)?.source;
    const link = decodeURIComponent(openURL.mock.lastCall?.[0] ?? '');
    expect([name, page, link]).toContainEqual(
      typeof place === 'string' ? place : expect.stringMatching(place),
    );
  });

/** A screen with what it takes, what it says, one of its buttons, and where that leads. */
export type Way = [
  route: RootRouteName,
  params: object,
  texts: string[],
  button: string,
  place: string | RegExp,
];

export async function tryWay(...[route, params, texts, button, place]: Way) {
  await renderScreen(route, ...([params] as never));
  await untilRead(...texts);
  await pressText(button);
  await untilOpened(place);
}
