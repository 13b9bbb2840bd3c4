/**
 * A web page is no answer of the backend: something on the way sent it, such as a guest network or
 * a proxy.
 */
export const isWebPage = (data: unknown) =>
  typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);
