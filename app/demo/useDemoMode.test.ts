/** @jest-environment <rootDir>/jest/withBackend.js */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ViewInstance } from 'react-native';
import { resetStore } from '#/redux/rootReducer';
import { store } from '#/redux/store';
import { queryClient } from '#/utils/queryClient';
import { press, pressText } from '../../jest/press';
import { renderHookInApp, renderScreen } from '../../jest/render';
import { demoStore } from './demoStore';
import { getDemoSessions } from './sessions';
import { getDemoModalInfo } from './tour';
import { tourTargets } from './tourTargets';
import { updateCurrency } from './updateCurrency';
import { useDemoMode } from './useDemoMode';

test('the demo’s costs are all in the currency of the edition', () => {
  expect(JSON.stringify(updateCurrency(getDemoSessions(), 'USD'))).not.toContain('GBP');
});

test('nothing of the demo stays when it ends', async () => {
  await act(async () => store.dispatch(resetStore()));
  const before = store.getState();
  const { result } = await renderHookInApp(useDemoMode, undefined);
  await act(async () => result.current.setupDemoData());
  expect(result.current.isDemoMode).toBe(true);
  expect(store.getState().carsById.cars).toHaveLength(1);
  queryClient.setQueryData(['of the demo'], 1);
  await act(async () => result.current.closeDemo());
  expect(result.current.isDemoMode).toBe(false);
  expect(store.getState()).toEqual(before);
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
});

test('each card of the tour explains what it is about', () => {
  const cards: string[] = [];
  for (let info = getDemoModalInfo('Welcome'); info; info = getDemoModalInfo(info.nextInfo)) {
    cards.push(`${info.title}: ${info.text} ${info.buttonText}`);
  }
  expect(cards).toEqual([
    expect.stringMatching(/^Welcome to your dashboard: .+ set you up with a demo car .+ Next$/s),
    expect.stringMatching(/^Smart charging saves .+ ready to go when you need it. Next$/s),
    expect.stringMatching(/^Boost to charge now: .+ start charging right away. .+ Next$/s),
    expect.stringMatching(/^Track your .+ demo car’s charging history .+ Finish tour$/s),
  ]);
});

test('the demo shows a car with its charges, boosts it, and can be left', async () => {
  const { result } = await renderHookInApp(useDemoMode, undefined);
  await act(async () => result.current.setupDemoData());
  await renderScreen('Dashboard');
  expect(await screen.findByTestId('screen-dashboard')).toHaveTextContent(
    /Tesla Model XModel X - .+35%Smart charge planned.+18\skWh.+£0.91/,
  );
  for (const { current } of Object.values(tourTargets)) {
    const measureInWindow: ViewInstance['measureInWindow'] = (tell) => tell(0, 200, 300, 50);
    Object.assign(current as ViewInstance, { measureInWindow });
  }
  for (const [title, button] of [
    ['Welcome to your dashboard', 'Next'],
    ['Smart charging saves money and the environment', 'Next'],
    ['Boost to charge now', 'Next'],
    ['Track your charging history', 'Finish tour'],
  ]) {
    await screen.findByText(title);
    await pressText(button);
    await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  }
  await press('button-dashboard-boost');
  expect(await screen.findByText('Your vehicle will be ready in 2h 24min')).toBeOnTheScreen();
  await pressText('Exit demo');
  expect(demoStore.getState().isDemoMode).toBe(false);
});
