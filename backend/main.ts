import { startBackend, WORKBENCH } from './server.ts';

const port = Number(process.env.PORT ?? 8090);

try {
  const { url } = await startBackend({ port, ...WORKBENCH });
  console.log(`The backend runs at ${url}`);
} catch (error) {
  const isTaken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(
    isTaken ? `Port ${port} is taken. End the program that uses it, or set PORT.` : error,
  );
  process.exit(1);
}
