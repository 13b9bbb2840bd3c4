import { startBackend } from '../../backend/server.ts';
import { startDevServer } from '../devServer.ts';

/** Starts the app with the component catalogue in its place, and the backend that draws its maps. */
export async function startCatalogue() {
  const backend = await startBackend({ port: 0, quiet: true });
  return startDevServer({
    env: { EXPO_PUBLIC_CATALOGUE: 'true', EXPO_PUBLIC_API_URL: backend.url },
    part: 'app/catalogue/ComponentCatalogueRoot',
  });
}
