// Runs the measurements in bench/ and prints their figures; `npm run bench -- figures` runs those whose file has that in its name.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { browser, NO_BROWSER, packages, sandbox } from './setup.mjs';

packages();
const executablePath = browser();
if (!executablePath) {
  console.error(NO_BROWSER);
  process.exit(1);
}
const wanted = process.argv[2] ?? '';
const files = readdirSync('bench').filter((file) => /\.(page|node)\.ts$/.test(file) && file.includes(wanted));

const { build, runnerImport } = await import('vite');
const quiet = { configFile: false, logLevel: 'error' };
await build({
  ...quiet,
  base: './',
  build: { target: 'es2022', outDir: '.cache/bench', emptyOutDir: true, rolldownOptions: { input: 'bench/index.html' } },
});
const site = await (await sandbox()).serve({ port: 0, dist: '.cache/bench' });
/** Whoever comes first has a world of her own. */
async function newSite() {
  const pictures = mkdtempSync('.cache/first-');
  const world = fork('tools/site.mjs', [pictures]);
  const [url] = await once(world, 'message');
  const close = async () => {
    world.disconnect();
    await once(world, 'exit');
    rmSync(pictures, { recursive: true });
  };
  return { url, close };
}
const { chromium } = await import('playwright-core');
const args =
  '--disable-quic --no-first-run --disable-background-networking --use-gl=angle --use-angle=swiftshader --enable-unsafe-swiftshader';
const chrome = await chromium.launch({ executablePath, args: args.split(' ') });

async function inPage(file) {
  const { url, close } = file.startsWith('first-') ? await newSite() : { ...site, close() {} };
  const page = await chrome.newPage({ viewport: { width: 1136, height: 640 } });
  const tools = await page.context().newCDPSession(page);
  await tools.send('Performance.enable');
  // What the page holds once everything that can go has gone.
  await page.exposeFunction('held', async () => {
    for (let i = 0; i < 3; i++) await tools.send('HeapProfiler.collectGarbage');
    const { metrics } = await tools.send('Performance.getMetrics');
    return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
  });
  await page.goto(`${url}bench/index.html`);
  await page.waitForFunction(() => 'run' in window);
  const row = await page.evaluate((name) => window.run(name), file);
  await page.close();
  await close();
  return row;
}
async function inNode(file) {
  const { module } = await runnerImport(`./bench/${file}`, quiet);
  return { name: module.bench.name, ...(await module.bench.run()) };
}

let failed = 0;
const short = (value) => +value.toPrecision(3);
for (const file of files) {
  let line;
  try {
    const run = file.endsWith('.page.ts') ? inPage : inNode;
    let row = await run(file);
    // Other work on the machine can spoil a figure; a second time tells.
    if (row.value > row.limit) row = await run(file);
    const { name, value, unit, limit, beside } = row;
    const ok = value <= limit;
    if (!ok) failed++;
    line = `${ok ? 'ok    ' : 'FAILED'} ${`${short(value)} ${unit}`.padEnd(10)} of ${`${short(limit)} ${unit}`.padEnd(10)} ${name}\n${' '.repeat(32)}${beside}`;
  } catch (error) {
    failed++;
    line = `FAILED ${file}: ${error.message}`;
  }
  console.log(line);
}
await chrome.close();
site.close();
process.exit(failed ? 1 : 0);
