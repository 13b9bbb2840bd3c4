import { startDevServer } from '../devServer.ts';

export const CATALOGUE_PORT = 8077;

/** Starts the app with the component catalogue in its place. */
export const startCatalogue = () =>
  startDevServer({
    port: CATALOGUE_PORT,
    env: { EXPO_PUBLIC_CATALOGUE: 'true' },
    part: 'app/catalogue/ComponentCatalogueRoot',
  });
