/*
 * A user's consent to share a tariff passes through here in steps. First a form is created with a
 * referral number, then its page leads to a redirect address carrying that number, and at last the
 * assign call sends the number back. Only that last call marks the form as authorised and sets the
 * tariff.
 */
import { type App, addressOf, bodyOf, notFound } from '../http.ts';
import { page } from '../page.ts';
import { findSupplier, tariffs } from '../world/tariffs.ts';
import { replanCars } from '../world/world.ts';

/** The service that asks a utility for its customer's tariff, once the customer allows it. */
export function utilityDataArea(app: App) {
  app.post('/utilityapi/create-form', (c) => {
    const { user } = c.var;
    // The referral follows from the profile's id: 7 gives 1007. An existing form is kept, so
    // asking again doesn't undo an authorisation.
    user.utilityForm ??= { referral: 1000 + user.profile.id, isAuthorised: false };
    return c.json({ url: `${addressOf(c)}/utility-data/form?number=${user.utilityForm.referral}` });
  });

  app.get('/utility-data/form', (c) => {
    const url = addressOf(c);
    // The buttons differ in the number they append: the form's own, or 0 for the case without a
    // tariff. Refusing leads to another page.
    const end = `${url}/applinks/utilityapiredirect?referral=`;
    return c.html(
      page({
        title: 'Share your energy data',
        text: 'This page stands in for the utility-data service’s. The app asks which tariff you have.',
        buttons: {
          Authorise: `${end}${Number(c.req.query('number'))}`,
          'Authorise, but there is no tariff': `${end}0`,
          Refuse: `${url}/utility-data/refused?error=access_denied`,
        },
      }),
    );
  });

  app.get('/utility-data/refused', (c) =>
    c.html(page({ title: 'Nothing is shared', text: 'The app goes on by itself.' })),
  );

  app.get('/applinks/utilityapiredirect', (c) =>
    c.html(page({ title: 'Authorization Receipt', text: 'The app goes on by itself.' })),
  );

  app.post('/utilityapi/assign-tariff', async (c) => {
    const { world, user } = c.var;
    const { referrer, utility } = await bodyOf(c);
    const form = user.utilityForm;
    // The comparison is strict, so the referrer must be sent as a number. Once set, the mark stays
    // on the form.
    if (form && referrer === form.referral) form.isAuthorised = true;
    // A call without a referrer also passes, but only if an earlier one has authorised the form. A
    // referrer that differs from the form's fails even then.
    const isKnown = referrer === undefined || referrer === form?.referral;
    const tariff = tariffs.find(({ supplier }) => supplier === `supplier-${utility}`);
    if (!form?.isAuthorised || !isKnown || !tariff) return notFound(c);
    // The user's present tariff is replaced, and the cars are planned anew after that so that they
    // follow the new one.
    user.profile.tariff = tariff.id;
    replanCars(world, user);
    const supplier = findSupplier(addressOf(c), String(tariff.supplier));
    return c.json({ price_plan_name: tariff.name, supplier: supplier?.name });
  });
}
