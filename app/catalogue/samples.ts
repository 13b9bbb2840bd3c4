import { LOCATION_DELTAS } from '#/config/mapRegions';

export const doNothing = () => {};

export const LOREM =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit. Suspendisse at vel diam cursus. Sagittis amet varius diam amet.';

const LINKS =
  '<a href="TERMS_CONDITIONS_URL">Terms and Conditions.</a> Orvane handles your data as told in the <a href="PRIVACY_POLICY_URL">Privacy Policy.</a>';

/** The label of a sign-up checkbox, and the one that it gets when it was left out. */
export const CONSENT = {
  body: `<p>I agree to the Orvane ${LINKS} <span>(Required)</span></p>`,
  invalidInput: `<p>I agree to the Orvane ${LINKS} (Required). <invalid>Agree to continue.</invalid></p>`,
};

const LOGO =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 40"><rect width="120" height="40" rx="20" fill="#00816D"/><path d="M64 6 44 23h14l-4 11 22-18H62z" fill="#fff"/></svg>';

/** The address of a utility's logo. */
export const LOGO_ADDRESS = `data:image/svg+xml;base64,${btoa(LOGO)}`;

export const MAP_REGION = { latitude: 37.785834, longitude: -122.406417, ...LOCATION_DELTAS };
