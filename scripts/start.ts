// Starts the local backend and the app in the browser; Ctrl-C ends both.
import { ACCOUNTS } from '../backend/accounts.ts';
import { startBackend, WORKBENCH } from '../backend/server.ts';
import { getServiceSettings } from '../backend/utilityServices.ts';
import { requireFreePort, startDevServer } from './devServer.ts';

/** Two checkouts run side by side when each is given ports of its own. */
const { APP_PORT, BACKEND_PORT, EDITION } = process.env;

const backendPort = await requireFreePort(Number(BACKEND_PORT || 8090));
const backend = await startBackend({ port: backendPort, quiet: true, ...WORKBENCH });
const address = await startDevServer({
  port: Number(APP_PORT || 8081),
  // By itself the app looks at the usual port, or where .env says.
  env: {
    EXPO_PUBLIC_DEVELOPER_MENU: 'true',
    ...getServiceSettings(EDITION),
    ...(BACKEND_PORT && { EXPO_PUBLIC_API_URL: backend.url }),
  },
});

console.log(`
Orvane runs at  ${address}
Its backend at  ${backend.url}

Sign in as one of:
${ACCOUNTS.map(({ email, password, about }) => `  ${email}   ${password}   ${about}`).join('\n')}

Ctrl-C ends both.`);
