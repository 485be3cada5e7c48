// The built page in a real browser, for journeys: opened, played by what it shows, closed; any error on the way fails the test.
import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { type Site, serve } from '../sandbox/server.ts';

const FLAGS =
  '--disable-quic --no-first-run --disable-background-networking --disable-component-update --disable-sync --use-gl=angle --use-angle=swiftshader --enable-unsafe-swiftshader';

/** The object that lies highest of those for which that holds, as a script for the page. */
const shown = (holds: string, root = 'stage.root'): string => `(() => {
  const walk = (at) => {
    if (!at.visible) return;
    for (const child of [...at.children].reverse()) {
      const found = walk(child);
      if (found) return found;
    }
    return (${holds}) ? at : undefined;
  };
  return walk(${root});
})()`;
/** A button of the tooltip. */
export const tipButton = (label: string): string =>
  shown(`typeof at.text === 'string' && at.text.replace(/\\s/g, '') === '${label}'`, 'client.zorlGame.baseLayer.getLayerByUIType(803)');
/** A part by its name. */
export const part = (name: string): string => shown(`at.name === '${name}'`);

/** Of `vi.waitFor`, too: `expect.poll` knows no tests that run side by side. Long, for a machine that plays several journeys among other tests. */
export const PATIENCE = { timeout: 90_000, interval: 100 };
/** Half as fine as a real one: without a graphics card most of a journey's time goes into drawing. */
const SCREEN = { viewport: { width: 1136, height: 640 }, deviceScaleFactor: 0.5 };
type Place = { x: number; y: number };

/** A player before a browser, who taps what she reads. */
export class Visitor {
  readonly page: Page;
  readonly errors: string[] = [];
  constructor(page: Page) {
    this.page = page;
    page.setDefaultTimeout(PATIENCE.timeout);
    page.on('pageerror', (error) => this.errors.push(String(error)));
    // On a crowded machine a picture can be late: the page asks for it again.
    const isError = (type: string, text: string) => type === 'error' && !text.endsWith('no answer');
    page.on('console', (line) => isError(line.type(), line.text()) && this.errors.push(line.text()));
  }
  /** Waits until the text is shown, alone or within a longer one, and says where its middle is. */
  find(text: string): Promise<Place> {
    const wanted = JSON.stringify(text.replace(/\s/g, ''));
    const read = "typeof at.text === 'string' && at.text.replace(/\\s/g, '')";
    return this.place(`${shown(`${read} === ${wanted}`)} ?? ${shown(`${read} && at.text.replace(/\\s/g, '').includes(${wanted})`)}`);
  }
  /** The middle of a display object, once it stands still: it takes touches where it was drawn. */
  async place(object: string): Promise<Place> {
    return this.see<Place>(`window.stage && (() => {
      const object = ${object};
      if (!object) return null;
      const { x, y, width, height } = object.getBounds();
      const scale = stage.pixels / devicePixelRatio;
      const place = { x: (x + width / 2) * scale, y: (y + height / 2) * scale };
      const { seen } = window;
      window.seen = place;
      return seen?.x === place.x && seen.y === place.y ? place : null;
    })()`);
  }
  async until(holds: string): Promise<void> {
    await this.see(`!!(${holds})`);
  }
  /** Looks again and again from outside: the page's policy allows no code made from text within it. */
  private async see<T>(script: string): Promise<T> {
    for (const end = performance.now() + PATIENCE.timeout; performance.now() < end; ) {
      // Once a frame, so that two looks at what moves differ.
      const found = await this.page.evaluate(`new Promise((tell) => requestAnimationFrame(() => tell(${script})))`);
      if (found) return found as T;
    }
    throw new Error(`it never came to that: ${script.slice(0, 200)}`);
  }
  /** Told with a failure, for whoever has no picture of it. */
  async state(): Promise<string> {
    const told = this.page.evaluate(`JSON.stringify({
      now: performance.now(), hidden: document.hidden, clock: window.client?.clock.now, timers: window.client?.clock.pending,
      map: window.client?.gd?.map.curMapId, windows: [...(window.client?.uim?._views.keys() ?? [])],
    })`);
    const silence = new Promise((tell) => setTimeout(tell, 10_000, 'her page gives no answer'));
    return String(await Promise.race([told, silence]).catch(String));
  }
  /** On what shows that text. */
  async tap(text: string): Promise<void> {
    const { x, y } = await this.find(text);
    await this.page.mouse.click(x, y);
  }
  async tapOn(object: string): Promise<void> {
    const { x, y } = await this.place(object);
    await this.page.mouse.click(x, y);
  }
  /** From the start page into the map, as a new player does. */
  async enter(): Promise<void> {
    await this.find('进入游戏');
    // The tick box stands left of its text.
    const agree = await this.find('我已阅读并同意');
    await this.page.mouse.click(agree.x - 158, agree.y);
    await this.tap('进入游戏');
    await this.tap('创建角色');
    await this.until('window.client.gameStateManager?.curState?.gameState() === 8 && client.emIns.firstPlayer && !client.uim.getUI(11)');
    // The opening goes by itself. A touch that came too late for it would take the guide that follows.
    await this.until('!client.uim.getUI(732)');
    // The first guide goes with a touch elsewhere.
    await this.find('就会自己上路');
    await this.page.mouse.click(568, 80);
  }
}

/** Without a graphics card drawing takes all processors from whatever runs beside it: some fifteen frames a second will do. */
function drawLess(): void {
  const draw = requestAnimationFrame.bind(window);
  const waiting = new Set<number>();
  window.requestAnimationFrame = (frame) => {
    const id = Number(setTimeout(() => draw((now) => waiting.delete(id) && frame(now)), 50));
    waiting.add(id);
    return id;
  };
  // By the same number: to the browser's own function it would be the number of somebody else's frame.
  window.cancelAnimationFrame = (id) => void waiting.delete(id);
}

export type Door = { site: Site; visit: (account: string) => Promise<Visitor> };

type Journey = (visitor: Visitor, door: Door) => Promise<void>;

/** Those of a file are played side by side, as many as `vite.config.ts` allows. Left out where `npm test` has found no browser. */
export const journey = (name: string, play: Journey): void =>
  test(name, { concurrent: true, skip: process.env.CHROMIUM_PATH === '', timeout: 600_000 }, () => inBrowser(play));

async function inBrowser(journey: Journey): Promise<void> {
  const site = await serve({ port: 0, dist: fileURLToPath(new URL('../.cache/page', import.meta.url)), testers: true });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: FLAGS.split(' '),
  });
  const visitors: Visitor[] = [];
  const visit = async (account: string) => {
    const context = await browser.newContext(SCREEN);
    await context.addInitScript(drawLess);
    const visitor = new Visitor(await context.newPage());
    visitors.push(visitor);
    await visitor.page.goto(`${site.url}?debug=1&touch=1&userid=${account}`);
    // Until the first picture is drawn she sees no button, and neither may her taps.
    await visitor.page.locator('#cover').waitFor({ state: 'detached' });
    return visitor;
  };
  try {
    await journey(await visit('traveller'), { site, visit });
    expect(visitors.flatMap(({ errors }) => errors)).toEqual([]);
  } catch (error) {
    // What each of them saw last, and how her page was.
    for (const [i, visitor] of visitors.entries()) {
      await visitor.page.screenshot({ path: `.cache/journey-${i}.png`, timeout: 10_000 }).catch(() => {});
      if (error instanceof Error) error.message += `\n${await visitor.state()}`;
    }
    throw error;
  } finally {
    await browser.close();
    site.close();
  }
}
