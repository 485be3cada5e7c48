// The activity window: the open activities of one group, a tab each, and the page of the chosen one.
import { activityDot } from '../../data/angler/activityDots.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { Group } from '../../kit/group.ts';
import { skinned } from '../../kit/skinned.ts';
import { type RadioButton, RadioGroup } from '../../kit/toggle.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { ActivityPages } from '../../ui/ActivityPages.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { ActivityPopSkin, MENU } from './ActivityPop.skin.ts';
import { ActivityRadio, AthleticsRadio, SHARED } from './ActivityRadio.ts';
import { ActiveButtonUtil } from './bar/ActiveButtonUtil.ts';
import { isSoldOut, offeredIn, sharedTab, tierTab } from './menuTabs.ts';

/** Groups without a menu, and those of them that list their activities beside the window. */
const NO_MENU = [20, 21, 94, 140];
const ROOM = 848;
const NAMES = 20;
const INVESTMENTS = 140;
/** After these others may be on offer: a level opens some. */
const OFFERS = new Set<Note>(['activityGroup', 'activityButtons', 'activityEnds', 'gatesChanged']);
const TITLES: Record<number, string> = { 1: '开服活动', 4: '周末狂欢', 83: '盛世狂欢', 94: '名人堂' };

export class ActivityPop extends skinned(PopCommon, ActivityPopSkin) {
  static readonly SPECIAL_TYPE = 999;
  group = 0;
  actId = 0;
  basePop: UIBase | null = null;
  timesArr: ActivityRow[] = [];
  /** Those behind the shared tab. */
  athleticsArr: ActivityRow[] = [];
  readonly radioDic = new Map<number, ActivityRadio>();
  readonly athRadioDic = new Map<number, AthleticsRadio>();
  /** What the menu offers, from the top. */
  btnIndex: number[] = [];
  private readonly radioBtnGrp0 = new RadioGroup();
  private readonly radioBtnGrp1 = new RadioGroup();
  private group_athRadio: Group | null = null;
  /** The framework's own choice of a tab on opening means nothing here. */
  private isFirst = false;

  get actmsg(): ActivityRow | undefined {
    return cm.activitys[this.actId];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.radioBtnGrp0.change.on((value) => this.radioChangeHandler0(value));
    this.radioBtnGrp1.change.on((actId) => this.changeTab(actId));
  }
  protected override refr(): void {
    const { opd } = this;
    const [group, actId, activityType] = [opd.num(0), opd.num(1), opd.num(2)];
    this.isFirst = true;
    super.refr();
    this.bindSubject(gd.activity, gd.player);
    if (!gd.activity.activitygroups[group]) net.ActivityModel.ins().askGroup(group);
    if (!this.showActivityTab(group, actId, 0, activityType)) {
      ncm.err('活动暂未开启');
      uim.hide(this.uiType);
    } else if (!actId) this.revealDot();
  }
  /** Whoever has followed a dot sees where it leads, however long the menu is. */
  private revealDot(): void {
    const lit = this.timesArr.find((row) => this.radioDic.get(row.id)?.parent && activityDot(row));
    const radio = lit && this.radioDic.get(lit.id);
    if (radio) this.scroll.reveal(radio);
  }
  /** The page that is open stays. */
  protected override conditionsChanged(): void {}
  override update(id: Note, payload?: unknown): void {
    if (OFFERS.has(id)) this.offerAnew();
    if (id === 'activityGroup' || id === 'activityGoal') this.updaRedHint();
    // A newer one takes the place of the page that is open.
    const newer = id === 'newerDailyGift' ? (payload as { actid: number }).actid : 0;
    if (this.radioDic.has(newer)) this.changeTab(newer);
  }

  /** Other activities are on offer than before: other tabs, while the open page stays as long as its activity runs. */
  private offerAnew(): void {
    const offered = offeredIn(this.group);
    const ids = (rows: readonly ActivityRow[]) => rows.map(({ id }) => id).join();
    if (ids(offered) === ids(this.timesArr)) return;
    if (!offered.some(({ id }) => id === this.actId)) {
      if (!this.showActivityTab(this.group)) uim.hide(this.uiType);
      return;
    }
    this.timesArr = offered;
    if (this.hasMenu) this.makeMenu(this.actId, 0);
    else this.showRadio();
    this.mark(this.actId);
    this.updaRedHint();
  }
  private get hasMenu(): boolean {
    return !NO_MENU.includes(this.group);
  }
  /** False when nothing of the group is open. */
  showActivityTab(group: number, actId = 0, pageArg = 0, activityType = 0): boolean {
    const offered = offeredIn(group);
    const [first] = offered;
    if (!first) return false;
    this.group = group;
    this.timesArr = offered;
    const menu = this.hasMenu;
    this.menuBg.visible = this.scroll.visible = menu;
    this.group_main.x = menu ? 16 + MENU : 16;
    // One that shares its tab with others is chosen on their page.
    const tab = tierTab(actId);
    const shown = menu ? this.makeMenu(tab, activityType) : offered.some(({ id }) => id === tab) && tab;
    this.actId = shown || first.id;
    if (!menu) this.showRadio();
    this.updaRedHint();
    this.changeTab(this.actId, tab === actId ? pageArg : actId);
    return true;
  }
  /** The answer is the activity that was asked for, 0 when it has no tab. */
  private makeMenu(actId: number, activityType: number): number {
    for (const radio of [...this.radioDic.values(), ...this.athRadioDic.values()]) radio.dispose();
    this.group_athRadio?.dispose();
    this.group_athRadio = null;
    this.radioDic.clear();
    this.athRadioDic.clear();
    this.btnIndex = [];
    this.athleticsArr = this.timesArr.filter(sharedTab);
    let asked = actId;
    for (const row of this.timesArr) {
      const shared = sharedTab(row);
      if (row.showType === ShowType.firstPurchase || (shared && this.radioDic.has(SHARED))) continue;
      const radio = new ActivityRadio(row, this.radioBtnGrp0, shared);
      this.radioDic.set(radio.value, radio);
      if (!shared && activityType && row.activityType === activityType && row.id !== asked) asked = row.id;
      if (isSoldOut(row)) continue;
      this.btnIndex.push(radio.value);
      this.group_menu.addChild(radio);
      if (shared) this.makeShared();
    }
    this.btnChange(this.athRadioDic.has(asked));
    return this.radioDic.has(asked) || this.athRadioDic.has(asked) ? asked : 0;
  }
  private makeShared(): void {
    const box = assign(new Group(), { columns: 1, gap: 4 });
    for (const row of this.athleticsArr) this.athRadioDic.set(row.id, box.addChild(new AthleticsRadio(row, this.radioBtnGrp1)));
    this.group_menu.addChild(box);
    this.group_athRadio = box;
  }
  /** Shows what is behind the shared tab, or puts it away. */
  private btnChange(open: boolean): void {
    if (this.group_athRadio) this.group_athRadio.visible = open;
    this.group_menu.arrange();
    this.scroll.childResized();
  }

  /** Groups without a menu list their activities beside the window. */
  protected override showRadio(): void {
    const listed = this.group === NAMES || this.group === INVESTMENTS ? this.timesArr : [];
    this.tabs = Object.fromEntries(listed.map(({ id, name }) => [id, { name }]));
    super.showRadio();
  }

  changeTab(actId: number, pageArg = 0): void {
    const row = cm.activitys[actId];
    if (!row) return;
    this.actId = actId;
    this.basePop?.preDis();
    const Page = ActivityPages.pages[row.showType];
    this.basePop = Page ? this.group_main.addChild(new Page()) : null;
    // Where no menu takes its place, a narrower page stands in the middle.
    if (this.basePop && !this.menuBg.visible) this.basePop.x = Math.max(0, (ROOM - this.basePop.width) >> 1);
    this.mark(actId);
    this.basePop?.show(new UIData(row, pageArg));
    this.festivalBg.source = row.pageIcon ? `resource/jpg/pageIcon${row.pageIcon}.png` : '';
    this.updateTitle();
  }
  /** Its tab is the chosen one, and can be seen. */
  private mark(actId: number): void {
    const shared = this.athRadioDic.has(actId);
    this.radioBtnGrp0.selectedValue = shared ? SHARED : actId;
    this.radioBtnGrp1.selectedValue = shared ? actId : -1;
    if (shared) this.btnChange(true);
    this.occupation.selectedValue = this.currSelectRadioIndex = actId;
    const radio = this.athRadioDic.get(actId) ?? this.radioDic.get(actId);
    if (radio?.parent) this.scroll.reveal(radio);
  }
  protected override onRadioSelected(actId: number, pageArg = 0): void {
    if (!this.isFirst) this.changeTab(actId, pageArg);
    this.isFirst = false;
  }
  private radioChangeHandler0(value: number): void {
    if (value !== SHARED) {
      this.changeTab(value);
      this.btnChange(false);
      return;
    }
    this.btnChange(true);
    const flagged = this.athleticsArr.find(({ group, id }) => gd.angler.activity_groups[group]?.[id] === 1);
    const chosen = flagged ?? this.athleticsArr[0];
    if (chosen) this.changeTab(chosen.id);
  }
  private updateTitle(): void {
    const { group = 0 } = this.actmsg ?? {};
    this.setLabelTitle(TITLES[group] ?? this.actmsg?.name ?? '');
  }

  protected override updaRedHint(): void {
    const hint = (button: RadioButton | undefined, on: boolean) => this.updateHint(button, on, 0, 4);
    if (this.group === INVESTMENTS)
      for (const { id } of this.timesArr) hint(this.tabButton(id), gd.activity.checkPayTZHintByAid(id, false));
    for (const [id, radio] of this.radioDic) {
      const row = cm.activitys[id];
      if (row) hint(radio, activityDot(row));
    }
    const lit = this.athleticsArr.map((row) => {
      const on = row.remind === 1 && gd.angler.activity_groups[row.group]?.[row.id] === 1;
      hint(this.athRadioDic.get(row.id), on);
      return on;
    });
    hint(this.radioDic.get(SHARED), lit.includes(true));
  }

  protected override closed(): void {
    super.closed();
    const waits = [...this.radioDic.keys()].some((id) => {
      const row = cm.activitys[id];
      return row?.remind === 1 && gd.angler.activity_groups[row.group]?.[id] === 1;
    });
    const button = ActiveButtonUtil.getActiveId(this.group);
    if (!waits && button) gd.player.sendNotif('buttonDotOut', { id: button, bool: false });
  }
}
