// Starts the local backend and the app in the browser; Ctrl-C ends both.
import { ACCOUNTS } from '../backend/accounts.ts';
import { startBackend } from '../backend/server.ts';
import { requireFreePort, startDevServer } from './devServer.ts';

const BACKEND_PORT = 8090;
const APP_PORT = 8081;

await requireFreePort(BACKEND_PORT);
await startBackend({ port: BACKEND_PORT, quiet: true });
const address = await startDevServer({ port: APP_PORT });

console.log(`
Orvane runs at  ${address}
Its backend at  http://localhost:${BACKEND_PORT}

Sign in as one of:
${ACCOUNTS.map(({ email, password, about }) => `  ${email}   ${password}   ${about}`).join('\n')}

Ctrl-C ends both.`);
