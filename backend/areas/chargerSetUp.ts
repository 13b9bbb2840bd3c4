/*
 * Plays the parts that are needed to connect a charger: the lists of makes and models, the maker's
 * sign-in pages, the Easee cloud and a Smartenit charger on its own Wi-Fi. In the web flow an
 * authorization request stores a set-up in the world under a random id, and the pages find it
 * again by that id in their query. The connected page adds the charger and leads back to the app.
 * The Easee and Smartenit calls leave their results in the world too, as shared chargers and a
 * network name.
 */
import { type App, addressOf, bodyOf, notFound, type Request } from '../http.ts';
import { page } from '../page.ts';
import { chargerMakes, chargerModels, makeOfModel } from '../world/chargerMakes.ts';
import { addCharger, chargersAtEasee, SMARTENIT_ID, signInAtEasee } from '../world/chargerSetUp.ts';

/**
 * Used both for the link that ends the flow and for the wildcard route that answers it, so the two
 * must keep the same prefix.
 */
const WEB_FLOW = '/evse-onboarding/generic-ocpp';

/** The chargers of the Easee account that a call's token belongs to. */
const easeeChargersOf = (c: Request) =>
  chargersAtEasee(c.req.header('Authorization')?.replace('Bearer ', ''));

/**
 * Sends one body for both cases; the status alone tells a bad request from a token that isn't
 * accepted.
 */
const refused = (c: Request, status: 400 | 401) => c.json({ title: 'Refused' }, status);

function easeeCloud(app: App) {
  app.post('/easee/api/accounts/login', async (c) => {
    const { userName, password } = await bodyOf(c);
    const accessToken = signInAtEasee(userName, password);
    return accessToken ? c.json({ accessToken }) : refused(c, 400);
  });

  app.get('/easee/api/chargers', (c) => {
    const chargers = easeeChargersOf(c);
    return chargers ? c.json(chargers.map((id) => ({ id }))) : refused(c, 401);
  });

  app.post('/easee/api/chargers/:id/partners', async (c) => {
    const id = c.req.param('id');
    const { id: partner } = await bodyOf(c);
    // The token is checked before the partner, so a call without a valid one gets 401 whatever its
    // body holds. The same test covers a charger that isn't in the token's account.
    if (!easeeChargersOf(c)?.includes(id)) return refused(c, 401);
    // The id must be a JSON number; the text "12" is refused.
    if (!Number.isInteger(partner)) return refused(c, 400);
    c.var.world.sharedChargers.add(id);
    return c.json({ id: partner });
  });
}

/** A Smartenit charger in pairing mode. It answers the app on a Wi-Fi of its own, without a token. */
function smartenitCharger(app: App) {
  app.post('/v2/ping', (c) => c.json({ hwId: SMARTENIT_ID }));

  app.post('/v2/wifi/save', async (c) => {
    // The password check below is written as a negated comparison on purpose of its result: a
    // password that is absent gives undefined >= 8, which is false, and is refused like a short
    // one.
    const { s: network, p: password } = await bodyOf(c);
    // No protected Wi-Fi has a shorter one.
    if (!network || !(password?.length >= 8)) return refused(c, 400);
    // Only the name of the network is kept, not the password.
    c.var.world.smartenitNetwork = network;
    return c.json({});
  });
}

export function chargerSetUpArea(app: App) {
  app.get('/v2/evse_makes', (c) => c.json(chargerMakes(addressOf(c))));

  app.get('/v2/evse_models', (c) => {
    // Without make_id this is NaN, which equals no id, so the answer is an empty list.
    const makeId = Number(c.req.query('make_id'));
    return c.json(chargerModels.filter(({ make }) => make.id === makeId));
  });

  app.post('/api/v1/evse-management/authorization-requests', async (c) => {
    const { world, user } = c.var;
    const { model_v2id, redirect_uri: redirectUri } = await bodyOf(c);
    const model = chargerModels.find(({ id }) => id === model_v2id);
    if (!model) return notFound(c);
    const request = crypto.randomUUID();
    // Ties the browser pages to this user and model. Those pages look up the set-up by its id and
    // don't read the user of their own call.
    world.chargerSetUps.set(request, { user, model, redirectUri });
    return c.json({
      authorization_url: `${addressOf(c)}/charger-authorization/sign-in?request=${request}`,
    });
  });

  app.get('/charger-authorization/sign-in', (c) => {
    const request = c.req.query('request') ?? '';
    const setUp = c.var.world.chargerSetUps.get(request);
    if (!setUp) return notFound(c);
    const { model, redirectUri } = setUp;
    const make = makeOfModel(model);
    const connected = `${addressOf(c)}/charger-authorization/connected?request=${request}`;
    // Access leads to the connected page, which adds the charger. The other buttons go straight to
    // the app's redirect address, where the query tells the outcomes apart, and add nothing.
    return c.html(
      page({
        title: `Your ${make} account`,
        text: `This page stands in for the charger maker’s. The app asks to steer your ${make} ${model.name}.`,
        buttons:
          make === 'Zaptec'
            ? {
                'Allow access to your charger': connected,
                'Allow access to several chargers': `${redirectUri}?success=true&multiple_chargers=true`,
                'Allow access, but there is no charger': redirectUri,
                'Go back': `${redirectUri}?go-back=true`,
              }
            : { 'Allow access': connected, 'Choose another model': redirectUri },
      }),
    );
  });

  app.get('/charger-authorization/connected', (c) => {
    const { world } = c.var;
    const setUp = world.chargerSetUps.get(c.req.query('request') ?? '');
    if (!setUp) return notFound(c);
    const { user, model, redirectUri } = setUp;
    const make = makeOfModel(model);
    // The charger is stored in the set-up and added only if there is none yet, so loading the page
    // again doesn't create a second one.
    setUp.charger ??= addCharger(world, user, { make, model: model.name });
    // Zaptec ends at the app's redirect address with success=true, the others at a page of this
    // backend below WEB_FLOW.
    const end =
      make === 'Zaptec'
        ? `${redirectUri}?success=true`
        : `${addressOf(c)}${WEB_FLOW}/energy-supplier`;
    return c.html(
      page({
        title: 'Your charger is connected',
        text: 'You can go on in the app.',
        buttons: { Continue: end },
      }),
    );
  });

  app.get(`${WEB_FLOW}/*`, (c) =>
    c.html(page({ title: 'Back to the app', text: 'The app goes on by itself.' })),
  );

  easeeCloud(app);
  smartenitCharger(app);
}
