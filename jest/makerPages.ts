// Helpers of tests that leave the app for a page of somebody else, such as a maker's sign-in.
import { act, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { getShownPage } from './webPage';

/** Opens a page and gives the address that one of its buttons leads to. */
export async function pressOnPage(address: string, label: string) {
  const { data: html } = await act(() => axios.get<string>(address));
  const [, href] = new RegExp(`<a href="([^"]*)">${label}</a>`).exec(html) ?? [];
  if (!href) throw new Error(`There is no button "${label}" at ${address}`);
  return href.replaceAll('&amp;', '&');
}

/** What the app has handed to its web view, once that shows. */
export const findWebPage = () =>
  waitFor(() => {
    const page = getShownPage();
    if (!page) throw new Error('No web page is open');
    return page;
  });

/** Presses a button of the page in the web view, then one of each page that follows. */
export async function pressInWebView(...labels: string[]) {
  let { address } = await findWebPage();
  for (const label of labels) address = await pressOnPage(address, label);
  return address;
}

/** The web view reports that it is at another address. */
export async function reportAddress(url: string, title = '') {
  const { onNavigationStateChange } = await findWebPage();
  await act(async () => onNavigationStateChange({ url, title }));
}
