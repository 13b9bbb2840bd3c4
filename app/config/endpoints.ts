import { API_CONFIG, type ApiConfig } from './apiConfig';

function fail(message: string): never {
  console.error(message);
  throw new Error(message);
}

/** The path of an endpoint by its name; a missing one fails before anything is sent. */
export function getEndpointFor(key: keyof ApiConfig): string {
  const entry = API_CONFIG[key];
  if (!entry) fail(`API_CONFIG - getEndpointFor could not find ${key}`);
  if (typeof entry === 'string') return entry;
  return fail(
    `API_CONFIG - API_CONFIG[${key}] returns a function - use getEndpointFromArgs instead.`,
  );
}

/** The path that a builder of the endpoint table makes of its arguments. */
export const getEndpointWithArgs = <Args extends unknown[]>(
  build: ((...args: Args) => string) | undefined,
  ...args: Args
): string =>
  build?.(...args) || fail('API_CONFIG - getEndpointWithArgs could not find expected endpoint');
