// Starts the local backend and the app in the browser; Ctrl-C ends both.
import { ACCOUNTS } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { requireFreePort, startDevServer } from './devServer.ts';

/** Two checkouts run side by side when each is given ports of its own. */
const APP_PORT = Number(process.env.APP_PORT || 8081);
const BACKEND_PORT = Number(process.env.BACKEND_PORT || 8090);
const backendAddress = `http://localhost:${BACKEND_PORT}`;

await requireFreePort(BACKEND_PORT);
await startBackend({ port: BACKEND_PORT, quiet: true });
const address = await startDevServer({
  port: APP_PORT,
  env: { EXPO_PUBLIC_API_URL: process.env.EXPO_PUBLIC_API_URL || backendAddress },
});

console.log(`
Orvane runs at  ${address}
Its backend at  ${backendAddress}

Sign in as one of:
${ACCOUNTS.map(({ email, password, about }) => `  ${email}   ${password}   ${about}`).join('\n')}

Ctrl-C ends both.`);
