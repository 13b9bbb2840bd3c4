import axios from 'axios';

type Properties = Record<string, unknown>;

let url = '';
let writeKey = '';
let anonymousId: string | undefined;
let userId: string | undefined;

/** Sends one record over the service's HTTP interface; a lost one is not worth a disturbance. */
const send = (kind: 'identify' | 'track' | 'screen', record: Properties) =>
  void axios
    .post(
      `${url}/v1/${kind}`,
      { ...record, userId, anonymousId, originalTimestamp: new Date().toISOString() },
      { auth: { username: writeKey, password: '' } },
    )
    .catch(() => {});

/** The event-analytics service. It hears nothing until it is started with a key. */
export const eventAnalytics = {
  start: (dataPlaneUrl: string, key: string) => {
    url = dataPlaneUrl;
    writeKey = key;
  },
  setAnonymousId: (id: string) => {
    anonymousId = id;
  },
  identify: (id: string, traits?: Properties) => {
    userId = id;
    if (writeKey) send('identify', { context: { traits } });
  },
  track: (event: string, properties: Properties) => {
    if (writeKey) send('track', { event, properties });
  },
  screen: (name: string, properties: Properties) => {
    if (writeKey) send('screen', { event: name, properties: { ...properties, name } });
  },
  reset: () => {
    userId = undefined;
  },
};
