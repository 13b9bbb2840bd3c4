import type { Context, Hono } from 'hono';
import type { Home } from './world/chargePlan.ts';
import type { SimulatedCar } from './world/simulatedCar.ts';
import { findCar, homeOf, type User, type World } from './world/world.ts';

export type Env = { Variables: { user: User; world: World } };
export type App = Hono<Env>;
export type Request = Context<Env>;

/** The body of an error answer; `code` is a word, never a number. */
export const refusal = (code: string, message: string) => ({
  code,
  message,
  details: null,
  timestamp: new Date().toISOString(),
});

export const notFound = (c: Request) => c.json(refusal('NOT_FOUND', 'There is nothing here.'), 404);

export const bodyOf = async <Body = any>(c: Request): Promise<Body> =>
  c.req.json<any>().catch(() => ({}));

/**
 * The address under which the caller knows this backend; what leads calls on to it says so. Whoever
 * names an address in an answer begins with this one.
 */
export const addressOf = (c: Request) =>
  c.req.header('X-Forwarded-Origin') ?? new URL(c.req.url).origin;

type Handler = (c: Request, car: SimulatedCar, home: Home) => Response | Promise<Response>;

/** A handler of one of the user's cars, named by the path. */
export const withCar =
  (handler: Handler) =>
  (c: Request): Response | Promise<Response> => {
    const { world, user } = c.var;
    const car = findCar(world, user, c.req.param('carId') ?? '');
    return car ? handler(c, car, homeOf(world, user)) : notFound(c);
  };

/** One page of a list; its neighbours stand in the Link header. */
export function paged<Item>(c: Request, items: Item[]) {
  const { pathname, search } = new URL(c.req.url);
  const url = new URL(pathname + search, addressOf(c));
  const page = Number(url.searchParams.get('page') ?? 1);
  const size = Number(url.searchParams.get('page_size') ?? 20);
  const link = (number: number, rel: string) => {
    url.searchParams.set('page', String(number));
    return `<${url.href}>; rel="${rel}"`;
  };
  const links = [
    page * size < items.length && link(page + 1, 'next'),
    page > 1 && link(page - 1, 'previous'),
  ].filter(Boolean);
  if (links.length > 0) c.header('Link', links.join(', '));
  return c.json(items.slice((page - 1) * size, page * size));
}
