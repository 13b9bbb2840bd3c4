// Shows the component catalogue in the browser; Ctrl-C ends it.
import { startCatalogue } from './server.ts';

console.log(`
The component catalogue runs at  ${await startCatalogue()}
In another brand                 add ?theme=DruskTheme

Ctrl-C ends it.`);
