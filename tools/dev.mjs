// The page with reload while it is being written; the sandbox behind it gives everything else.
import { PAGE, packages, sandbox } from './setup.mjs';
import { SAVE, takeWorld } from './world.mjs';

const tellOthers = await takeWorld();
packages();
const { createServer } = await import('vite');
const { serve } = await sandbox();
const site = await serve({ port: 0, dist: PAGE, save: SAVE, testers: true });
const behind = Object.fromEntries(['/api', '/art', '/data', '/cells', '/map', '/allmanifest', '/pay'].map((path) => [path, site.url]));
const pay = { name: 'pay', transformIndexHtml: () => [{ tag: 'script', attrs: { src: '/pay.js' } }] };
const vite = await createServer({ plugins: [pay], server: { port: Number(process.env.PORT ?? 8080), proxy: behind } });
await vite.listen();
tellOthers(vite.resolvedUrls.local[0]);
vite.printUrls();
