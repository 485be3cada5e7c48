// Pages that open without data stand open side by side; later each is held against the same one opened anew.
import { type Container, Texture } from 'pixi.js';
import { Bag, bagState } from '../sandbox/bag/Bag.ts';
import type { Player } from '../sandbox/game/Player.ts';
import { resources } from '../src/engine/resources.ts';
import { features } from '../src/features.ts';
import { Button } from '../src/kit/button.ts';
import { Image } from '../src/kit/image.ts';
import { Label } from '../src/kit/label.ts';
import type { ActivityPop } from '../src/pop/activity/ActivityPop.ts';
import type { ActivityRow } from '../src/tables/activities.ts';
import { ActivityPages } from '../src/ui/ActivityPages.ts';
import { TabHost } from '../src/ui/TabHost.ts';
import { FIRST_WINDOW, type UIBase } from '../src/ui/UIBase.ts';
import { UIData } from '../src/ui/UIData.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import { ActivityTimeUtil } from '../src/utils/ActivityTimeUtil.ts';
import type { Client } from './client.ts';
import { needsData } from './gallery.ts';

/** A window, and the tabs to open with; or the page of an activity by itself, without the menu around it. */
type Place = { uiType: number; args: number[]; activity?: ActivityRow };
type Page = Place & { window: UIBase | null };
/** A window with tabs or a page with some of its own. `tabArgument`: which argument names the tab. */
type Host = Pick<TabHost, 'currSelectRadioIndex' | 'tabNumbers' | 'tabButton'> & { tabArgument: number; isOpen(tab: number): boolean };

/** Nobody looks: a few long frames will do. */
const FRAME = 400;
const FIRST_GROUP = 1;
const RUNNING = /\d+秒|:\d\d(?![\d:])|刚刚|\d+(分钟|小时|天)前/g;
const isDot = (line: string): boolean => line === '[hint]';
const isNoDot = (line: string): boolean => !isDot(line);

/** Texts, pictures and closed buttons from the top to the bottom. Running times are left out. */
function* shownOn(at: Container): Generator<string> {
  for (const part of [...at.children].sort((a, b) => a.y - b.y || a.x - b.x)) {
    if (!part.visible) continue;
    if (part instanceof Label && part.text) yield part.text.replace(RUNNING, '…');
    if (part instanceof Image && part.source) yield `[${part.source}]`;
    if (part instanceof Button && !part.enabled) yield '(closed)';
    yield* shownOn(part);
  }
}
const isOpen = ({ window }: Page): boolean => !!window && !window.destroyed;
const read = (page: Page | undefined): string[] => (page?.window && isOpen(page) ? [...shownOn(page.window)] : []);
const without = (lines: readonly string[], others: readonly string[]): string => {
  const left = [...others];
  return lines.filter((line) => !left.includes(line) || !left.splice(left.indexOf(line), 1)).join(' ');
};
/** The window, its page if that has tabs too, and so on. Activities are no tabs. */
function* hostsOf(window: unknown): Generator<Host> {
  for (let host = window; host instanceof TabHost && !('actId' in host); host = host.page) yield host as unknown as Host;
}
/** The tabs beside those with which a window and the pages on it have opened. */
function* besides({ uiType, args, window }: Page): Generator<Place> {
  const way: number[] = [];
  for (const host of hostsOf(window)) {
    const { tabArgument, currSelectRadioIndex: chosen } = host;
    const others = args[tabArgument] === undefined ? host.tabNumbers.filter((tab) => tab !== chosen && host.isOpen(tab)) : [];
    for (const tab of others) yield { uiType, args: Object.assign([...way], { [tabArgument]: tab }) };
    way[tabArgument] = chosen;
  }
}

/** The pages of every `parts`th feature, beginning with `part`: all at once would hear of each other's answers. */
export class OpenPages {
  private readonly me: Client;
  private pages: Page[] = [];

  constructor(me: Client, part: number, parts: number) {
    this.me = me;
    // Which picture it is counts, not how it looks.
    resources.source.image = () => new Texture();
    const chosen = Object.values(features).filter((_, at) => at % parts === part);
    const windows = chosen.flatMap(({ windows = {} }) => Object.keys(windows).map(Number));
    const alone = windows.filter((uiType) => uiType >= FIRST_WINDOW && !needsData(uiType));
    const kinds = new Set(chosen.flatMap(({ pages = {} }) => Object.keys(pages).map(Number)));
    // One of each kind.
    const activities = Object.values(me.game.cm.activitys).flatMap((row) =>
      row && ActivityTimeUtil.checkActivityState(row) && kinds.delete(row.showType) ? row : [],
    );
    let places: Place[] = [
      ...alone.map((uiType) => ({ uiType, args: [] })),
      ...(windows.includes(UIType.activities) ? [{ uiType: UIType.activities, args: [FIRST_GROUP] }] : []),
      ...activities.map((activity) => ({ uiType: UIType.activities, args: [], activity })),
    ];
    while (places.length) {
      const opened = this.open(places).filter(isOpen);
      this.pages.push(...opened);
      places = opened.flatMap((page) => [...besides(page)]);
    }
    this.leaveOutLively();
  }
  private open(places: readonly Place[]): Page[] {
    const { uim } = this.me.game;
    const opened = places.map((place) => {
      const window = place.activity ? this.show(place.activity) : uim.show(place.uiType, new UIData(undefined, ...place.args), false);
      // Others of its kind shall stand beside it.
      (uim as unknown as { _views: Map<number, UIBase> })._views.delete(place.uiType);
      return { ...place, window };
    });
    // Some tabs can't be named: they are tapped, those of a page after those of its window.
    for (let depth = 0; depth < 2; depth++) {
      this.me.wait(FRAME, FRAME);
      for (const { window, args } of opened) {
        const host = [...hostsOf(window)].find((one) => (args[one.tabArgument] ?? one.currSelectRadioIndex) !== one.currSelectRadioIndex);
        const tab = host && args[host.tabArgument];
        if (tab !== undefined) host?.tabButton(tab)?.group?.select(tab);
      }
    }
    this.me.wait(4 * FRAME, FRAME);
    return opened;
  }
  private show(activity: ActivityRow): UIBase | null {
    const Page = ActivityPages.pages[activity.showType];
    if (!Page) return null;
    const page = this.me.game.zorlGame.baseLayer.popLayer.addChild(new Page());
    page.uiType = UIType.activities;
    page.show(new UIData(activity));
    return page;
  }
  /** What changes by itself isn't compared. */
  private leaveOutLively(): void {
    const before = this.pages.map(read);
    this.me.wait(32_000, 1000);
    this.pages = this.pages.filter((page, at) => `${read(page)}` === `${before[at]}`);
  }

  /** What they show otherwise than the same pages opened now. */
  get old(): string[] {
    const kept = this.pages.map(read);
    // A new level may have brought tabs before theirs.
    for (const { window, args } of this.pages) for (const host of hostsOf(window)) args[host.tabArgument] = host.currSelectRadioIndex;
    const anew = this.open(this.pages).map(read);
    const differing = this.pages.flatMap((page, at) => {
      const [old = [], now = []] = [kept[at], anew[at]];
      // Looking at a page puts out dots, on others too.
      const before = [...old.filter(isNoDot), ...read(page).filter(isDot)];
      const after = [...now.filter(isNoDot), ...now.filter(isDot)];
      return `${before}` === `${after}` ? [] : { page, now, before, after };
    });
    // What is another one each time is left to chance.
    const again = this.open(differing.map(({ page }) => page)).map(read);
    return differing
      .filter(({ now }, at) => `${again[at]}` === `${now}`)
      .map(({ page: { window, args }, before, after }) => {
        const names = [window, (window as TabHost | null)?.page, (window as ActivityPop | null)?.basePop];
        const name = names.flatMap((it) => it?.constructor.name ?? []).join(' ');
        return `${name} ${args}: ${without(before, after) || 'another order'} → ${without(after, before)}`;
      });
  }
}

/** Nearly all money of any kind goes. */
export function spendAll(player: Player): void {
  player.attempt(() => {
    const bag = new Bag(player);
    for (const [coin, count] of Object.entries(bagState(player).coins)) bag.take(Number(coin), Math.floor(count * 0.9));
    bag.tell();
  });
}
