/** Phones have no address: only the browser opens a screen by it. */
export const openFromAddress = () => {};
