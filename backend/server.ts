import { setTimeout } from 'node:timers/promises';
import { type HttpBindings, serve } from '@hono/node-server';
import { Hono, type MiddlewareHandler, type Next } from 'hono';
import { carLinksArea } from './areas/carLinks.ts';
import { carsArea } from './areas/cars.ts';
import { chargerSetUpArea } from './areas/chargerSetUp.ts';
import { chargersArea } from './areas/chargers.ts';
import { controlArea } from './areas/control.ts';
import { energyArea } from './areas/energy.ts';
import { homeEnergyArea } from './areas/homeEnergy.ts';
import { incentivesArea } from './areas/incentives.ts';
import { notificationsArea } from './areas/notifications.ts';
import { pagesArea } from './areas/pages.ts';
import { placesArea } from './areas/places.ts';
import { programsArea } from './areas/programs.ts';
import { rewardsArea } from './areas/rewards.ts';
import { sessionArea } from './areas/session.ts';
import { sessionsArea } from './areas/sessions.ts';
import { signUpArea } from './areas/signUp.ts';
import { statisticsArea } from './areas/statistics.ts';
import { subscriptionsArea } from './areas/subscriptions.ts';
import { supportArea } from './areas/support.ts';
import { userArea } from './areas/user.ts';
import { utilityArea } from './areas/utility.ts';
import { utilityDataArea } from './areas/utilityData.ts';
import { vehicleDatabaseArea } from './areas/vehicleDatabase.ts';
import { type Env, notFound, type Request, refusal } from './http.ts';
import { settleUnlink } from './world/carLinks.ts';
import { createWorld, type World } from './world/world.ts';

/** An endpoint stands in the area that it belongs to; a new area gets a line here. */
const AREAS = [
  controlArea,
  sessionArea,
  signUpArea,
  pagesArea,
  userArea,
  programsArea,
  statisticsArea,
  sessionsArea,
  carsArea,
  carLinksArea,
  vehicleDatabaseArea,
  chargersArea,
  chargerSetUpArea,
  energyArea,
  homeEnergyArea,
  incentivesArea,
  rewardsArea,
  notificationsArea,
  supportArea,
  placesArea,
  utilityArea,
  subscriptionsArea,
  utilityDataArea,
];

const CROSS_ORIGIN = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PATCH, PUT, OPTIONS',
  'Access-Control-Allow-Headers':
    'Authorization, Content-Type, Accept, Accept-Language, X-App-Version, X-App-Id, X-Transaction-ID',
  'Access-Control-Expose-Headers': 'Link',
  'Access-Control-Max-Age': '86400',
};

const crossOrigin: MiddlewareHandler<Env> = async (c, next) => {
  if (c.req.method === 'OPTIONS') return c.body(null, 204, CROSS_ORIGIN);
  await next();
  for (const [name, value] of Object.entries(CROSS_ORIGIN)) c.res.headers.set(name, value);
};

/** A line for each request; the id is the one that the app shows as "Error ID". */
const log: MiddlewareHandler<Env> = async (c, next) => {
  await next();
  const id = c.req.header('X-Transaction-ID') ?? '-';
  console.log(`${c.res.status} ${c.req.method} ${c.req.path} ${id}`);
};

const breakOff = (c: Request) => (c.env as HttpBindings).incoming.socket.destroy();

/** A browser sends a call that breaks off a second time by itself: the app never knows of that. */
const lostCalls = new Set<string>();

/** What the control has asked of this call. */
function takeFault({ req, var: { world } }: Request) {
  const fault = world.faults.find(
    ({ path, method = req.method }) => req.path.startsWith(path) && req.method === method,
  );
  if (!fault) return undefined;
  fault.times -= 1;
  if (fault.times <= 0) world.faults.splice(world.faults.indexOf(fault), 1);
  return fault;
}

/** Does the work of a call whose caller has its answer already, as behind a tired gateway. */
async function workLater(c: Request, next: Next, delay: number) {
  // With the answer, the connection lets go of the body.
  await c.req.arrayBuffer();
  setTimeout(delay, undefined, { ref: false }).then(next);
}

/**
 * Answers when a phone's network would: after about this many milliseconds, never the same. A fault
 * belongs to a call that begins after the control has asked for it, not to one on its way.
 */
const network =
  (delay = 0): MiddlewareHandler<Env> =>
  async (c, next) => {
    if (c.req.path.startsWith('/_control')) return next();
    const id = c.req.header('X-Transaction-ID') ?? '';
    const isLost = lostCalls.has(id);
    const fault = isLost ? undefined : takeFault(c);
    if (delay) await setTimeout(delay * (0.5 + Math.random()));
    if (isLost) {
      breakOff(c);
      return c.body(null);
    }
    if (!fault) return next();
    // A test may end before its slow answer: the timer doesn't keep the process.
    if (fault.delay_ms) await setTimeout(fault.delay_ms, undefined, { ref: false });
    if (fault.work_after_ms) await workLater(c, next, fault.work_after_ms);
    if (fault.empty) return c.body(null, 200);
    if (fault.status === 204) {
      await next();
      c.res = c.body(null, 204);
      return;
    }
    if (fault.page) return c.html('<html>Bad Request</html>', fault.status as 400);
    if (fault.status)
      return c.json(refusal('FAULT', 'Asked for by the control.'), fault.status as 500);
    await next();
    if (!fault.lost) return;
    if (id) lostCalls.add(id);
    breakOff(c);
  };

const PUBLIC = [
  '/_control',
  '/o/token',
  '/site',
  '/static',
  '/rest-auth/password/reset',
  '/v1/geocode',
  '/tiles',
  '/vehicle-authorization/sign-in',
  '/vehicle-authorization/callback',
  '/tesla',
  '/virtual-key',
  '/charger-authorization',
  '/evse-onboarding',
  '/easee',
  '/v2/ping',
  '/v2/wifi',
  '/inverter-authorization',
  '/inverter_onboarding',
  '/utility-data',
  '/applinks/utilityapiredirect',
];

const isSignUp = ({ method, path }: { method: string; path: string }) =>
  method === 'POST' && /^\/users\/?$/.test(path);

const authenticate: MiddlewareHandler<Env> = async (c, next) => {
  if (PUBLIC.some((path) => c.req.path.startsWith(path)) || isSignUp(c.req)) return next();
  const { clock, tokens, users } = c.get('world');
  const email = tokens.check(c.req.header('Authorization')?.replace('Bearer ', '') ?? '');
  if (!email) return c.json({ detail: 'Access token expired.' }, 401);
  const user = users.find(({ account }) => account.email === email);
  const isClosed = user?.closesAt !== undefined && user.closesAt <= clock.now();
  if (!user || isClosed) return c.json({ detail: 'Invalid token.' }, 401);
  settleUnlink(c.get('world'), user);
  c.set('user', user);
  return next();
};

type Options = { port: number; quiet?: boolean; withCharger?: boolean; delay?: number };

/** For whoever tries the app by hand, on a phone's network unless the environment says otherwise. */
export const WORKBENCH = { withCharger: true, delay: Number(process.env.BACKEND_DELAY ?? 300) };

function createApp(world: World, { quiet, delay }: Options) {
  const app = new Hono<Env>({ strict: false });
  app.use(async (c, next) => {
    c.set('world', world);
    await next();
  });
  app.use(crossOrigin);
  if (!quiet) app.use(log);
  app.use(network(delay), authenticate);
  for (const area of AREAS) area(app);
  app.notFound(notFound);
  return app;
}

/** Where the app looks for a charger that waits to be paired. */
export const CHARGER_PORT = 54443;

function listen(app: Hono<Env>, port: number) {
  return new Promise<{ url: string; close: () => Promise<void> }>((resolve, reject) => {
    // A test that is busy for a while finds its connection open again.
    const serverOptions = { keepAliveTimeout: 0 };
    const server = serve({ fetch: app.fetch, port, serverOptions }, (address) =>
      resolve({
        url: `http://localhost:${address.port}`,
        close: () =>
          new Promise((done) => {
            server.close(() => done());
            // Callers keep theirs open for the next request.
            if ('closeAllConnections' in server) server.closeAllConnections();
          }),
      }),
    );
    server.on('error', reject);
  });
}

/** Starts a backend with a world of its own; port 0 takes any free one. */
export async function startBackend(options: Options) {
  const app = createApp(createWorld(), options);
  const backend = await listen(app, options.port);
  if (options.withCharger) {
    await listen(app, CHARGER_PORT).catch(() =>
      console.warn(`Port ${CHARGER_PORT} is taken: no Smartenit charger can be paired here.`),
    );
  }
  return backend;
}
