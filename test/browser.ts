// The built page in a real browser, for journeys: opened, played by what it shows, closed; any error on the way fails the test.
import { fileURLToPath } from 'node:url';
import { type Browser, chromium, type Page } from 'playwright-core';
import { expect } from 'vitest';
import { type Site, serve } from '../sandbox/server.ts';

const FLAGS =
  '--disable-quic --no-first-run --disable-background-networking --disable-component-update --disable-sync --use-gl=angle --use-angle=swiftshader --enable-unsafe-swiftshader';

/** A player before a browser, who taps what she reads. */
export class Visitor {
  readonly page: Page;
  readonly errors: string[] = [];
  constructor(page: Page) {
    this.page = page;
    page.setDefaultTimeout(20_000);
    page.on('pageerror', (error) => this.errors.push(String(error)));
    page.on('console', (line) => line.type() === 'error' && this.errors.push(line.text()));
  }
  /** Waits until the text is shown and says where its middle is. */
  async find(text: string): Promise<{ x: number; y: number }> {
    const place = await this.page.waitForFunction(
      (wanted) => {
        type Shown = {
          text?: unknown;
          visible: boolean;
          children: Shown[];
          getBounds(): { x: number; y: number; width: number; height: number };
        };
        const { stage } = window as unknown as { stage?: { root: Shown; pixels: number } };
        const walk = (at: Shown): Shown | undefined => {
          if (!at.visible) return undefined;
          // From the top down: what lies above is seen first.
          for (const child of [...at.children].reverse()) {
            const found = walk(child);
            if (found) return found;
          }
          return typeof at.text === 'string' && at.text.replace(/\s/g, '').includes(wanted) ? at : undefined;
        };
        const found = stage && walk(stage.root);
        if (!found) return null;
        const { x, y, width, height } = found.getBounds();
        const scale = stage.pixels / devicePixelRatio;
        const place = { x: (x + width / 2) * scale, y: (y + height / 2) * scale };
        // It takes touches where it was drawn, so it must have stood there for a frame.
        const { seen } = window as unknown as { seen?: typeof place };
        Object.assign(window, { seen: place });
        return seen?.x === place.x && seen.y === place.y ? place : null;
      },
      text.replace(/\s/g, ''),
    );
    return place.jsonValue() as Promise<{ x: number; y: number }>;
  }
  async tap(text: string, dx = 0, dy = 0): Promise<void> {
    const { x, y } = await this.find(text);
    await this.page.mouse.click(x + dx, y + dy);
  }
  /** From the start page into the map, as a new player does. */
  async enter(): Promise<void> {
    await this.find('进入游戏');
    // The tick box stands left of its text.
    const agree = await this.find('我已阅读并同意');
    await this.page.mouse.click(agree.x - 158, agree.y);
    await this.tap('进入游戏');
    await this.tap('创建角色');
    await this.page.waitForFunction('window.client.gameStateManager?.curState?.gameState() === 8');
  }
}

export type Door = { site: Site; visit: (account: string) => Promise<Visitor> };

export async function inBrowser(journey: (visitor: Visitor, door: Door) => Promise<void>): Promise<void> {
  const site = await serve({ port: 0, dist: fileURLToPath(new URL('../dist', import.meta.url)) });
  const browser: Browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: FLAGS.split(' '),
  });
  const visitors: Visitor[] = [];
  const visit = async (account: string) => {
    const visitor = new Visitor(await (await browser.newContext({ viewport: { width: 1136, height: 640 } })).newPage());
    visitors.push(visitor);
    await visitor.page.goto(`${site.url}?debug=1&userid=${account}`);
    return visitor;
  };
  try {
    await journey(await visit('traveller'), { site, visit });
    expect(visitors.flatMap(({ errors }) => errors)).toEqual([]);
  } finally {
    await browser.close();
    site.close();
  }
}
