// Opens every window of a feature with the sample player, tab by tab, and draws them all into one picture.
import { mkdirSync, writeFileSync } from 'node:fs';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Container } from 'pixi.js';
import type { Player } from '../sandbox/game/Player.ts';
import { features } from '../src/features.ts';
import { Button } from '../src/kit/button.ts';
import { TabHost } from '../src/ui/TabHost.ts';
import { UIData } from '../src/ui/UIData.ts';
import type { WindowTable } from '../src/ui/UIManager.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import type { Client } from './client.ts';
import { SAMPLES, SamplesPop } from './samples.ts';

/** With what a window opens, when nothing is not enough: `export const opened = { 749: [1009] }`, the data and the arguments. */
type Opened = Record<number, [data: unknown, ...args: unknown[]]>;
/** What the server does before a window opens that shows its answer. */
type Asked = Record<number, (player: Player) => void>;
const modules = Object.values(import.meta.glob<{ opened?: Opened; asked?: Asked }>('../sandbox/windows/*.ts', { eager: true }));
const opened: Opened = Object.assign({}, ...modules.map((module) => module.opened));
const asked: Asked = Object.assign({}, ...modules.map((module) => module.asked));

/** It shows what it is given. */
export const needsData = (uiType: number): boolean => uiType in opened || uiType in asked;

/** Windows by feature, and the components in theirs. */
export const FEATURES: Record<string, WindowTable> = { components: { [SAMPLES]: SamplesPop } };
for (const [name, { windows, pages }] of Object.entries(features)) if (windows || pages) FEATURES[name] = windows ?? {};
export const FOLDER = '.cache/gallery';
const SHOT = { width: 568, height: 320 };
const COLUMNS = 3;

/** The buttons in gold that can be seen; one that glows is golden only for a while. */
const goldenIn = (at: Container): Button[] =>
  !at.visible ? [] : at instanceof Button && at.main ? [at] : at.children.flatMap((child) => goldenIn(child as Container));

/** Draws `.cache/gallery/<feature>.png`; the answer tells what went wrong. */
export async function drawFeature(me: Client, name: string): Promise<string[]> {
  const faults: string[] = [];
  const shots: { title: string; picture: Canvas }[] = [];
  me.figures = true;
  const player = me.enterVeteran();
  const { uim, clock, cm, npcDialogManager } = me.game;
  let title = '';
  const shoot = async () => {
    // Figures come as files do, a moment later.
    for (let i = 0; i < 5; i++) {
      me.wait(20);
      await new Promise((go) => setImmediate(go));
    }
    const picture = createCanvas(SHOT.width, SHOT.height);
    picture.getContext('2d').drawImage(await me.screen(), 0, 0, SHOT.width, SHOT.height);
    shots.push({ title, picture });
    const golden = goldenIn(me.game.mStage.root);
    if (golden.length > 1) faults.push(`${title}: a page is for one thing, not for ${golden.map(({ label }) => label).join(' and ')}`);
    if (golden[0] && uim.topmost && !uim.main) faults.push(`${title}: Enter doesn't press ${golden[0].label}`);
  };
  /** Taps the other tabs, also those of a page. */
  const turnOver = async (host: TabHost) => {
    const first = host.currSelectRadioIndex;
    if (host.page instanceof TabHost) await turnOver(host.page);
    const name = title;
    for (const tab of host.tabNumbers.filter((tab) => tab !== first)) {
      title = `${name} ${tab}`;
      host.tabButton(tab)?.group?.select(tab);
      await shoot();
      if (host.page instanceof TabHost) await turnOver(host.page);
    }
  };
  /** Whatever is logged meanwhile or left running afterwards is a fault. */
  const visit = async (what: string, show: () => Promise<void>, end: () => void) => {
    title = what;
    const log = console.error;
    console.error = (...told) => faults.push(`${title}: ${told.map((it) => (it instanceof Error ? it.stack : it)).join(' ')}`);
    const before = clock.pending;
    try {
      await show();
    } catch (error) {
      console.error(error);
    }
    end();
    // Notices and the like go by themselves, one after the other.
    for (let second = 0; second < 30 && clock.pending > before; second++) clock.step(1000);
    if (clock.pending > before) console.error(`leaves ${clock.pending - before} timers or tweens behind`);
    console.error = log;
  };

  for (const uiType of Object.keys(FEATURES[name] ?? {}).map(Number)) {
    const show = async () => {
      if (asked[uiType]) {
        asked[uiType](player);
        me.wait(100);
      }
      const window = uim.show(uiType, new UIData(...(opened[uiType] ?? [])), false);
      if (!window) throw new Error('does not open');
      title = `${uiType} ${window.constructor.name}`;
      await shoot();
      if (window instanceof TabHost) await turnOver(window);
    };
    await visit(`${uiType}`, show, () => {
      for (const one of Object.keys(FEATURES[name] ?? {})) uim.hide(Number(one));
    });
  }
  // Each activity that one of the feature's pages shows.
  for (const row of Object.values(cm.activitys)) {
    const Page = features[name]?.pages?.[row?.showType ?? 0];
    if (!row || !Page || Object.values(FEATURES[name] ?? {}).includes(Page)) continue;
    const show = async () => {
      if (!uim.show(UIType.activities, new UIData(null, row.group, row.id), false)) throw new Error('does not open');
      me.wait(200);
      await shoot();
    };
    await visit(`${row.showType} ${row.name}`, show, () => uim.hide(UIType.activities));
  }
  // Whoever stands on the sample maps says what there is to say.
  for (const row of features[name]?.npcDialogs ? Object.values(cm.npc) : []) {
    const { dialog, name: who } = row ?? {};
    if (!dialog) continue;
    const show = async () => {
      npcDialogManager.showTips(dialog, row);
      await shoot();
    };
    await visit(`${dialog} ${who}`, show, () => npcDialogManager.closeTip());
  }
  save(name, shots);
  return faults;
}

function save(name: string, shots: { title: string; picture: Canvas }[]): void {
  const [w, h] = [SHOT.width + 8, SHOT.height + 28];
  const sheet = createCanvas(Math.min(shots.length, COLUMNS) * w, Math.ceil(shots.length / COLUMNS) * h);
  const g = sheet.getContext('2d');
  g.fillStyle = '#14100c';
  g.fillRect(0, 0, sheet.width, sheet.height);
  g.fillStyle = '#e1dac0';
  g.font = '14px sans-serif';
  for (const [index, { title, picture }] of shots.entries()) {
    const [x, y] = [(index % COLUMNS) * w, Math.floor(index / COLUMNS) * h];
    g.fillText(title, x + 6, y + 18);
    g.drawImage(picture, x + 4, y + 24);
  }
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(`${FOLDER}/${name}.png`, sheet.toBuffer('image/png'));
}
