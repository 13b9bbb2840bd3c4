import { startDevServer } from '../devServer.ts';

/** Starts the app with the component catalogue in its place. */
export const startCatalogue = () =>
  startDevServer({
    env: { EXPO_PUBLIC_CATALOGUE: 'true' },
    part: 'app/catalogue/ComponentCatalogueRoot',
  });
