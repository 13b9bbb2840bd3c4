import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';

type Options = {
  /** Any free one if left out. */
  port?: number;
  env?: Record<string, string>;
  /** A file that the page imports lazily at once, to be built as well. */
  part?: string;
};

/** Ends the program with a sentence instead of a stack trace. */
export function giveUp(sentence: string): never {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/** Gives the port back if it is free; port 0 gives any free one. */
export function requireFreePort(port: number) {
  return new Promise<number>((resolve) => {
    const probe = createServer()
      .once('error', () =>
        giveUp(`Port ${port} is taken. End the program that uses it, or choose another port.`),
      )
      .once('listening', () => {
        const { port: free } = probe.address() as AddressInfo;
        probe.close(() => resolve(free));
      })
      .listen(port);
  });
}

/** Starts the bundler, builds the browser app once and returns its address. */
export async function startDevServer({ port: wanted = 0, env, part }: Options) {
  const port = await requireFreePort(wanted);
  const bundler = spawn('expo', ['start', '--port', String(port)], {
    // The bundler leaves a child behind unless its whole process group is ended.
    detached: true,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...env },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  const end = () => {
    try {
      process.kill(-(bundler.pid as number));
    } catch {}
  };
  process.on('exit', end);
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
    process.on(signal, () => process.exit(0));
  }
  bundler.on('exit', (code) => giveUp(`The bundler has ended (exit code ${code}).`));
  bundler.stderr.pipe(process.stderr);
  bundler.stdout.on('data', (text: Buffer) => {
    if (/error|warn/i.test(text.toString())) process.stdout.write(text);
  });

  const address = `http://localhost:${port}`;
  await buildBundles(address, await readPage(address), part);
  return address;
}

async function readPage(address: string): Promise<string> {
  for (;;) {
    try {
      return await (await fetch(address)).text();
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 200));
    }
  }
}

async function buildBundles(address: string, page: string, part?: string) {
  const bundle = page.match(/<script src="([^"]+)"/)?.[1];
  if (!bundle) return;
  const url = new URL(bundle.replaceAll('&amp;', '&'), address);
  await buildBundle(url);
  if (!part) return;
  url.pathname = `${part}.bundle`;
  url.searchParams.set('modulesOnly', 'true');
  url.searchParams.set('runModule', 'false');
  await buildBundle(url);
}

async function buildBundle(url: URL) {
  shown = -1;
  // Asked for several parts, the bundler reports its progress before it sends the bundle.
  const answer = await fetch(url, { headers: { Accept: 'multipart/mixed' } });
  const decoder = new TextDecoder();
  for await (const part of answer.body ?? []) {
    const [, done, total] = decoder.decode(part).match(/"done":(\d+),"total":(\d+)/) ?? [];
    if (total) showProgress(Number(done), Number(total));
  }
  if (process.stdout.isTTY) process.stdout.write('\r\x1b[K');
}

let shown = -1;
function showProgress(done: number, total: number) {
  const percent = Math.floor((100 * done) / total);
  if (process.stdout.isTTY) process.stdout.write(`\rBuilding the app: ${percent} %`);
  else if (percent >= shown + 25) console.log(`Building the app: ${percent} %`);
  else return;
  shown = percent;
}
