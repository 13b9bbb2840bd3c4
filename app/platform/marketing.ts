/**
 * The marketing-engagement service. Its client is only to be had with a contract, so nothing is
 * sent yet; the app already tells this place whose session it is.
 */
export const marketing = {
  setUser: (_id: string) => {},
};
