import axios from 'axios';

/** Opens a maker's sign-in page and gives the address that one of its buttons leads to. */
export async function pressOnPage(address: string, label: string) {
  const { data: html } = await axios.get<string>(address);
  const [, href] = new RegExp(`<a href="([^"]*)">${label}</a>`).exec(html) ?? [];
  if (!href) throw new Error(`There is no button "${label}" at ${address}`);
  return href.replaceAll('&amp;', '&');
}
