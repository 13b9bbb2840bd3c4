/*
 * Serves solar settings, inverters and home batteries, which are kept on the user and changed in
 * place. An inverter is added either directly by its model or through pages that stand in for the
 * maker's sign-in. Those pages carry user, make and model in their query, and the connected page
 * finds the owner from it. A change of the solar settings also reaches cars whose state is pinned.
 */
import type { SolarSettingsRecord } from '#/screens/energy/types';
import { type App, addressOf, bodyOf, notFound, type Request } from '../http.ts';
import { page } from '../page.ts';
import { withSolar } from '../world/carStatus.ts';
import {
  addInverter,
  batteryMakes,
  batteryModels,
  describeBattery,
  findInverterModel,
  inverterMakes,
  inverterModels,
} from '../world/homeEnergy.ts';

/**
 * The starting point for panels that are newly added; the capacity comes from the call.
 */
const NEW_SETTINGS: SolarSettingsRecord = {
  id: 1,
  use_solar: true,
  solar_only_enabled: false,
  supported_solar_modes: ['SOLAR_ONLY', 'SOLAR_SMART'],
  supported_solar_mode: 'SOFTWARE',
};

function solarPanels(app: App) {
  app.get('/solar', (c) => {
    const { solar, inverters } = c.get('user');
    // No panels means an empty list, with or without a vehicle.
    if (!solar) return c.json([]);
    // The same path has two answers: the settings when no vehicle is named, and otherwise
    // production with a forecast.
    if (!c.req.query('vehicle_id')) return c.json([solar]);
    // Power is read from the first inverter only and is 0 if there is none or it has no status
    // yet. The forecast figures are fixed.
    return c.json([
      {
        solar_production: {
          solar_power_watts: inverters[0]?.latest_status_log?.solar_power_watts ?? 0,
        },
        forecasted_charge_kwh_by_midnight: 6.4,
        forecasted_charge_percent_increase_by_ready_by_time: 9,
      },
    ]);
  });

  app.post('/solar', async (c) => {
    const { capacity } = await bodyOf<{ capacity: number }>(c);
    // Makes a new object, so later changes to one user's settings don't reach NEW_SETTINGS.
    // Posting again starts over from those values.
    c.var.user.solar = { ...NEW_SETTINGS, capacity };
    return c.json(c.var.user.solar);
  });

  app.patch('/solar/:id', async (c) => {
    const { solar, cars } = c.get('user');
    if (!solar) return notFound(c);
    // The userprofile field is taken out so that it doesn't end up in the stored settings.
    const { userprofile: _, ...changes } = await bodyOf(c);
    Object.assign(solar, changes);
    // Runs after the merge, because withSolar needs the new settings. Cars without a pinned state
    // have nothing to adjust.
    for (const car of cars) {
      if (car.fixedState) car.fixedState = withSolar(car.fixedState, solar);
    }
    return c.json(solar);
  });
}

/** Whose inverter a maker's page is about. */
const ownerOf = (c: Request) =>
  c.var.world.users.find(({ profile }) => profile.v2id === c.req.query('user'));

function inverters(app: App) {
  app.get('/v2/inverters', (c) => c.json(c.get('user').inverters));
  app.get('/v2/inverters/:id', (c) => {
    const inverter = c.get('user').inverters.find(({ id }) => id === c.req.param('id'));
    return inverter ? c.json(inverter) : notFound(c);
  });

  app.post('/v2/inverters', async (c) => {
    const model = findInverterModel(String((await bodyOf(c)).model));
    // An unknown model ends here, before an inverter is added.
    if (!model) return notFound(c);
    // The model comes with the next load.
    const { id } = addInverter(c.var.world, c.var.user, model);
    return c.json({ id }, 201);
  });

  app.get('/v2/inverter_makes', (c) => c.json(inverterMakes(addressOf(c), c.var.user)));
  app.get('/v2/inverter_models', (c) =>
    c.json(inverterModels(addressOf(c), c.var.user, c.req.query('make_id'))),
  );

  app.get('/inverter-authorization/sign-in', (c) => {
    const url = addressOf(c);
    const { make, model } = c.req.query();
    // The first button hands on the whole query, because the connected page needs user, make and
    // model from it. The second goes to the success page directly and so adds no inverter.
    return c.html(
      page({
        title: `Your ${make} account`,
        text: `This page stands in for the inverter maker’s. The app asks what your ${make} ${model} produces.`,
        buttons: {
          'Allow access': `${url}/inverter-authorization/connected${new URL(c.req.url).search}`,
          'Allow access, but there is no inverter': `${url}/inverter_onboarding/success`,
          'Refuse access': `${url}/inverter-authorization/refused`,
        },
      }),
    );
  });

  app.get('/inverter-authorization/connected', (c) => {
    const owner = ownerOf(c);
    if (!owner) return notFound(c);
    const { make, model: name } = c.req.query();
    // Adds an inverter only for an owner who has none, so loading the page again doesn't add
    // another. The page still reports success.
    if (owner.inverters.length === 0) addInverter(c.var.world, owner, { make, name });
    return c.html(
      page({
        title: 'Your inverter is connected',
        text: 'You can go on in the app.',
        buttons: { Continue: `${addressOf(c)}/inverter_onboarding/success` },
      }),
    );
  });

  app.get('/inverter-authorization/refused', (c) =>
    c.html(
      page({
        title: 'Nothing was connected',
        text: 'You have refused access. Go back to the app to try again.',
      }),
    ),
  );

  app.get('/inverter_onboarding/success', (c) =>
    c.html(page({ title: 'Back to the app', text: 'The app goes on by itself.' })),
  );
}

function batteries(app: App) {
  app.get('/home-batteries', (c) => c.json(c.get('user').batteries));
  app.get('/home-batteries/makes', (c) => c.json(batteryMakes(addressOf(c))));
  app.get('/home-batteries/models', (c) => c.json(batteryModels(c.req.query('makes'))));

  app.post('/home-batteries', async (c) => {
    const owned = c.get('user').batteries;
    // Ids are counted from the length of the list: the first battery is battery-1, and with two in
    // the list the next is battery-3. This holds as long as batteries are not taken out of it.
    const battery = { id: `battery-${owned.length + 1}`, model: describeBattery(await bodyOf(c)) };
    owned.push(battery);
    return c.json(battery, 201);
  });

  app.patch('/home-batteries/:id', async (c) => {
    const battery = c.get('user').batteries.find(({ id }) => id === c.req.param('id'));
    if (!battery) return notFound(c);
    // The present battery is passed along with the changes. Only its model is replaced; id and
    // place in the list stay.
    battery.model = describeBattery(await bodyOf(c), battery);
    return c.json(battery);
  });
}

/** Solar panels, the inverters behind them, and the batteries that they fill. */
export function homeEnergyArea(app: App) {
  solarPanels(app);
  inverters(app);
  batteries(app);
}
