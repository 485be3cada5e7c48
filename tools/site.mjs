// For measurements: the local world as `npm start` opens it on a new machine, where nothing has been drawn yet. Takes the folder for pictures, says its address.
import { sandbox } from './setup.mjs';

const { prepare, serve, startPage } = await sandbox();
process.once('disconnect', () => process.exit());
prepare(process.argv[2]);
await startPage();
const { url } = await serve({ port: 0, dist: '.cache/bench' });
process.send(url);
