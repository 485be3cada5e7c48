// For measurements: the local world as `npm start` opens it on a new machine, where nothing has been drawn yet. Says its address.
import { mkdtempSync, rmSync } from 'node:fs';
import { sandbox } from './setup.mjs';

const { prepare, serve, startPage } = await sandbox();
const pictures = mkdtempSync('.cache/first-');
process.once('disconnect', () => {
  rmSync(pictures, { recursive: true, maxRetries: 5 });
  process.exit();
});
prepare(pictures);
await startPage();
const { url } = await serve({ port: 0, dist: '.cache/bench' });
process.send(url);
