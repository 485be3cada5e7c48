// Tabs and the page that they show: windows with tabs and pages with tabs of their own stand on it.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd, ncm, platformManager, uim } from '../globals.ts';
import { Group } from '../kit/group.ts';
import { Image } from '../kit/image.ts';
import { Scroller } from '../kit/scroller.ts';
import { RadioButton, RadioGroup } from '../kit/toggle.ts';
import type { ActivityRow } from '../tables/activities.ts';
import { Logic } from '../utils/Logic.ts';
import { UIBase } from './UIBase.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

export type Tab = {
  name: string;
  /** Above the window, when it is another one than the name. */
  title?: string;
  /** Made anew whenever the tab is chosen. */
  page?: new () => UIBase;
  /** Player and hero each have it: the window shows the switch between them. */
  hero?: boolean;
  /** The red dot on its button, asked again whenever red dots change. */
  hint?: () => boolean;
  /** The same for the switch between player and hero. */
  roleHint?: (role: number) => boolean;
  /** Shared by several servers: its name is blue. */
  kuafu?: boolean;
  /** The activity that its page shows. */
  activity?: ActivityRow;
};

/** Buttons beside a window, and those of a page along its top. */
const SIDE = { width: 36, height: 76, up: 'tab', down: 'tab-on' };
const TOP = { width: 108, height: 34, up: 'subtab', down: 'subtab-on' };
/** Along the top they get narrower until they fit. */
const NARROWEST = 90;
const GAP = 2;
const INSIDE = { x: 16, y: 52 };
/** So far the red dots of upright buttons stand out at the corner, clear of the name. */
const DOT = 6;

export abstract class TabHost extends UIBase {
  /** By tab number; a gap makes no button. For most windows this table is all there is to say. */
  protected tabs: Record<number, Tab> = {};
  currSelectRadioIndex = 0;
  page: UIBase | null = null;
  declare readonly group_page: Group;
  protected readonly occupation = new RadioGroup();
  private tabBar: Scroller | null = null;
  /** What each tab was opened with, beyond its number. */
  private readonly openedWith = new Map<number, readonly unknown[]>();

  /** The number under which the tables say which tabs are open. */
  protected abstract get tabKey(): number;
  /** The argument that names the tab to open. */
  protected readonly tabArgument: number = 0;
  /** A tab that is chosen again shows what it was opened with, else it begins anew. */
  protected readonly remembers: boolean = true;
  protected readonly tabsOnTop: boolean = false;
  /** In a column to the left of the page: for more tabs than there is room for beside the window. */
  protected readonly tabsInside: boolean = false;
  protected abstract setLabelTitle(text: string): void;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((tab) => this.radioChangeHandler(tab));
    const observer = { update: (id: Note) => id === 'dots' && this.updaRedHint() };
    gd.angler.addObserver(observer);
    this.owns(() => gd.angler.removeObserver(observer));
    // A level or a rebirth may have opened a tab.
    const gates = { update: (id: Note) => id === 'gatesChanged' && this.showRadio() };
    gd.player.addObserver(gates);
    this.owns(() => gd.player.removeObserver(gates));
  }
  /** Its page looks after itself. */
  protected override conditionsChanged(): void {
    if (!this.page) super.conditionsChanged();
  }
  /** The tabs to choose from, in the order of their buttons. */
  get tabNumbers(): number[] {
    const named = Object.keys(this.tabs).map(Number);
    return named.filter(
      (tab) => this.tabs[tab]?.name && Logic.isOpenToAll(this.tabs[tab].page) && Logic.checkShowPageBtn(this.tabKey, tab),
    );
  }
  protected isOpen(tab: number, tell = false): boolean {
    return Logic.checkOpenLevel(this.tabKey, tab, 0, tell, this.heroType === 2);
  }
  tabButton(tab: number): RadioButton | undefined {
    return [...this.occupation.buttons].find((button) => button.value === tab);
  }

  /** Makes the buttons, for a single tab none; call it again after `tabs` has changed. */
  protected override showRadio(): void {
    this.tabBar?.dispose();
    const bar = new Scroller();
    this.tabBar = bar;
    const { tabNumbers } = this;
    const choice = tabNumbers.length > 1 ? tabNumbers : [];
    const buttons = choice.map((tab) => this.makeButton(tab, this.tabs[tab]?.name.replace(/\s/g, '') ?? ''));
    // Without them the page stands in the middle of both rooms.
    const beside = (room: number) => (buttons.length ? room : room / 2);
    const row = new Group();
    assign(row, { columns: this.tabsOnTop ? buttons.length : 1, gap: GAP });
    if (buttons.length) row.addChild(...buttons);
    if (this.tabsOnTop)
      for (const button of buttons)
        button.width = Math.min(TOP.width, Math.max(NARROWEST, Math.floor((this.width + GAP) / buttons.length) - GAP));
    bar.content.addChild(row);
    if (this.tabsOnTop) {
      assign(bar, { width: Math.min(row.width, this.width), height: TOP.height, horizontal: true, vertical: false });
      this.group_page.y = beside(TOP.height + 8);
    } else if (this.tabsInside) {
      const { x, y } = INSIDE;
      assign(bar, { x, y, width: TOP.width, height: Math.min(row.height, this.height - y - 12), bar: false });
      this.group_page.x = x + beside(TOP.width + 8);
    } else {
      const height = Math.min(row.height, this.height - 60) + DOT;
      assign(bar, { x: this.width - 3, y: 60 - DOT, width: SIDE.width + DOT, height, bar: false });
      row.y = DOT;
    }
    this.addChild(bar);
    this.updaRedHint();
  }
  private makeButton(tab: number, name: string): RadioButton {
    const button = new RadioButton();
    const isWide = this.tabsOnTop || this.tabsInside;
    Object.assign(button, isWide ? TOP : SIDE, { value: tab, group: this.occupation, alpha: this.isOpen(tab) ? 1 : 0.6 });
    if (this.tabs[tab]?.kuafu) button.color = 'sky';
    button.label = isWide ? name : [...name].join('\n');
    // One character a line: long names shrink until they fit.
    if (!isWide) button.size = button.lineHeight = Math.min(17, 62 / name.length);
    return button;
  }
  protected updaRedHint(): void {
    const inset = this.tabsOnTop || this.tabsInside ? ([-6, 4] as const) : [];
    for (const [tab, { hint }] of Object.entries(this.tabs)) if (hint) this.updateHint(this.tabButton(Number(tab)), hint(), ...inset);
  }

  protected override refr(): void {
    super.refr();
    const tabs = this.tabNumbers;
    const wanted = this.opd.num(this.tabArgument);
    // Without any button only whoever opens the window can choose.
    const all = tabs.length ? tabs : Object.keys(this.tabs).map(Number);
    const exists = wanted && (!all.length || all.includes(wanted));
    const chosen = exists ? wanted : (all.find((tab) => this.isOpen(tab)) ?? 0);
    if (this.remembers) this.openedWith.set(chosen, this.opd.args.slice(this.tabArgument + 1));
    this.onRadioSelected(chosen);
  }
  /** The player has tapped a tab: it opens, or the choice goes back. */
  protected radioChangeHandler(tab: number): void {
    if (this.isOpen(tab, true)) {
      uim.hide(UIType.itemSources);
      this.opd.args.length = this.tabArgument;
      this.opd.args.push(tab, ...(this.openedWith.get(tab) ?? []));
      this.onRadioSelected(tab);
      return;
    }
    this.occupation.selectedValue = this.currSelectRadioIndex;
    if (platformManager.isCurPlatform(cm.open_level[this.tabKey]?.[tab]?.platform)) ncm.err('敬请期待');
  }
  /** Shows the page of a tab; a page that is there already is opened again with the new data. */
  protected onRadioSelected(tab: number): void {
    if (tab !== this.currSelectRadioIndex || !this.page) {
      this.page?.preDis();
      this.page = this.pageOf(tab);
    }
    this.currSelectRadioIndex = tab;
    this.occupation.selectedValue = tab;
    const button = this.tabButton(tab);
    if (button) this.tabBar?.reveal(button);
    const chosen = this.tabs[tab];
    if (chosen) {
      this.opd.args[this.tabArgument] = tab;
      this.setLabelTitle(chosen.title ?? chosen.name);
    }
    if (!this.page) return;
    this.page.heroType = this.roleOf(tab);
    if (!this.page.parent) {
      this.group_page.addChild(this.page);
      if (this.tabsOnTop && this.tabNumbers.length < 2) this.fillRoom(this.page);
    }
    this.page.show(chosen?.activity ? new UIData(chosen.activity) : this.opd);
  }
  /** Where no tabs stand above the page, its ground takes their room. */
  private fillRoom(page: UIBase): void {
    const { y } = this.group_page;
    for (const part of page.children)
      if (part instanceof Image && !part.y && part.height === page.height) assign(part, { y: -y, height: page.height + 2 * y });
  }
  /** Whose page it is. */
  protected roleOf(_tab: number): number {
    return this.heroType;
  }
  protected pageOf(tab: number): UIBase | null {
    const page = this.tabs[tab]?.page;
    return page ? new page() : null;
  }
}
