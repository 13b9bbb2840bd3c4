import { type App, addressOf, bodyOf, notFound } from '../http.ts';
import { page } from '../page.ts';
import {
  addCar,
  challengeOf,
  grantCode,
  linkCar,
  newTeslaAuth,
  pairKey,
  takeGrant,
} from '../world/carLinks.ts';
import { canBeLinked, trimRecord, vehicleTrims } from '../world/catalogue.ts';
import { findCar, type User, type World } from '../world/world.ts';

const refused = { code: 'LINK_REFUSED', message: 'The maker’s account can’t be linked.' };

const makeOf = (trimId: number) => trimRecord(trimId).model.make.make;

/** Every car of the account: those that the user has are linked anew, the others are added. */
function linkTeslas(world: World, user: User, count: number) {
  const trims = vehicleTrims.filter(({ id }) => makeOf(id) === 'Tesla');
  const known = user.cars.filter(({ car }) => car.trim.model.make.make === 'Tesla');
  const cars = Array.from({ length: count }, (_, index) => {
    const trim = trims[(index + 1) % trims.length];
    return linkCar(user, known[index] ?? addCar(world, user, trim.id));
  });
  return cars.map(({ trim: { model, ...trim }, ...car }) => ({
    ...car,
    battery_size: trim.battery_size,
    trim_id: trim.id,
    trim: trim.trim,
    model_id: model.id,
    model: model.model,
    make_id: model.make.id,
    make: model.make.make,
  }));
}

export function carLinksArea(app: App) {
  app.get('/vehicle-authorization/check', (c) => {
    const trimId = Number(c.req.query('cartrim_id'));
    const isNew = makeOf(trimId) === 'Audi';
    return c.json({
      trim_supported: canBeLinked(trimId),
      in_beta: isNew,
      secure_credential_service: isNew,
    });
  });

  app.post('/vehicle-authorization/start', async (c) => {
    const make = makeOf((await bodyOf(c)).cartrim_id);
    const query = new URLSearchParams({ make, state: crypto.randomUUID() });
    return c.json({
      provider: make === 'Audi' ? 'direct' : 'smartcar',
      redirect_url: `${addressOf(c)}/vehicle-authorization/sign-in?${query}`,
    });
  });

  app.get('/vehicle-authorization/sign-in', (c) => {
    const { make, state = '' } = c.req.query();
    const callback = `${addressOf(c)}/vehicle-authorization/callback?state=${encodeURIComponent(state)}`;
    const withCode = (cars: number) => `${callback}&code=${grantCode(c.var.world, { cars })}`;
    return c.html(
      page({
        title: `Your ${make} account`,
        text: 'This page stands in for the car maker’s. The app asks to see your car and to steer its charging.',
        buttons: {
          'Allow access': withCode(1),
          'Allow access, but the link fails': withCode(0),
          'Refuse access': `${callback}&error=access_denied`,
        },
      }),
    );
  });

  app.get('/vehicle-authorization/callback', (c) =>
    c.html(page({ title: 'Back to the app', text: 'The app goes on by itself.' })),
  );

  app.post('/vehicle-authorization/complete', async (c) => {
    const { world, user } = c.var;
    const { auth_code, car_id, cartrim_id, provider, redirect_url } = await bodyOf(c);
    const grant = takeGrant(world, auth_code);
    const isProven = provider === 'smartcar' || String(redirect_url).includes(auth_code);
    if (!grant?.cars || !isProven) return c.json(refused);
    const car = car_id ? findCar(world, user, car_id) : addCar(world, user, cartrim_id);
    return car ? c.json({ details: linkCar(user, car) }, 201) : notFound(c);
  });

  app.get('/vehicles/account/tesla', (c) => c.json(newTeslaAuth()));

  app.get('/tesla/oauth2/v3/authorize', (c) => {
    const { code_challenge: challenge, redirect_uri, state = '' } = c.req.query();
    const callback = `${redirect_uri}?state=${encodeURIComponent(state)}`;
    const withCode = (cars: number) =>
      `${callback}&code=${grantCode(c.var.world, { cars, challenge })}`;
    return c.html(
      page({
        title: 'Your Tesla account',
        text: 'This page stands in for Tesla’s. The app asks to see your cars and to steer their charging.',
        buttons: {
          'Allow access to one car': withCode(1),
          'Allow access to two cars': withCode(2),
          'Allow access, but there is no car': withCode(0),
          'Refuse access': `${callback}&error=access_denied`,
        },
      }),
    );
  });

  app.get('/virtual-key/:carId', (c) =>
    c.html(
      page({
        title: 'Pair your car',
        text: 'This page stands in for the maker’s app, which puts our key into the car.',
        buttons: { 'Pair the key': `${addressOf(c)}/virtual-key/${c.req.param('carId')}/paired` },
      }),
    ),
  );

  app.get('/virtual-key/:carId/paired', (c) => {
    if (!pairKey(c.var.world, c.req.param('carId'))) return notFound(c);
    return c.html(page({ title: 'The key is paired', text: 'Go back to the app.' }));
  });

  app.get('/tesla/void/callback', (c) => {
    const text = c.req.query('error')
      ? 'You have refused access. Go back to the app to try again.'
      : 'The app goes on by itself.';
    return c.html(page({ title: 'Back to the app', text }));
  });

  app.post('/vehicles/account/tesla', async (c) => {
    const { auth_code, code_verifier } = (await bodyOf(c)).authentication ?? {};
    const grant = takeGrant(c.var.world, auth_code);
    if (!grant || grant.challenge !== challengeOf(String(code_verifier)))
      return c.json(refused, 400);
    return c.json(linkTeslas(c.var.world, c.var.user, grant.cars));
  });
}
