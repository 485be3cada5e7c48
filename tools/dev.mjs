// The page with reload while it is being written; the sandbox behind it gives everything else.
import { packages } from './setup.mjs';

packages();
const { createServer, runnerImport } = await import('vite');
const { module } = await runnerImport('./sandbox/server.ts', { configFile: false, logLevel: 'error' });
const site = await module.serve({ port: 0, dist: 'dist', save: '.save/world.json', testers: true });
const behind = Object.fromEntries(['/api', '/art', '/data', '/cells', '/map', '/allmanifest'].map((path) => [path, site.url]));
const vite = await createServer({ server: { port: Number(process.env.PORT ?? 8080), proxy: behind } });
await vite.listen();
vite.printUrls();
