// The side panel of both layouts: tasks and team, what the player owns, and whatever the scene has to tell; it slides away at the edge.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, tipsManager, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { grownTo } from '../growth.ts';
import { place } from '../places.ts';
import { H5RightActiveSkin, PAGE, SECOND } from './H5RightActiveCtrl.skin.ts';
import { tellsOf } from './ScenePage.ts';
import * as scenes from './scenes.ts';

const { HomeRightActiveType: Kind, NO_SCENE } = scenes;
/** On maps of this class the panel keeps what it shows. */
const KEEPS = 17;
const ORDINARY = 1;
/** In instances of this kind the pages turn back to the second one. */
const NO_TASKS = 31;
/** Above this level the task page can be locked away. */
const LOCK_LEVEL = 100;
const COINS = { ylt: 20, yb: 2 } as const;
const ITEMS = 8;
const ITEM_TIP = 0;
/** The panel's height with a single row. */
const LEAST = 104;
export const Tab = { tasks: 1, team: 2, owned: 3, state: 4, scene: 5, ranks: 6 } as const;

export class H5RightActiveCtrl extends skinned(UIBase, H5RightActiveSkin) {
  /** The kind of scene, −1 for none. */
  type = NO_SCENE;
  /** Unfolded. */
  isShow = true;
  isShowGrpnum = 0;
  /** The last page that can be turned to. */
  pagenum = 1;
  private lastsymbol = 0;
  private infotype = true;

  /** The escorts' valley across servers. */
  get isKua(): boolean {
    return gd.map.curMapId === scenes.VALLEY.cross;
  }

  protected override myCreated(): void {
    this.radioGrp.change.on(() => this.tabChanged());
    this.shouBtn1.on(TP, () => this.changeShowOrHide(this.isShow));
    this.btn_toggle.on(TP, () => {
      this.ChagePage();
      this.lock(0);
    });
    this.btn_lock.on(TP, () => this.lock(gd.player.LockTasktype ? 0 : 1));
    this.btn_info.on(TP, () => this.showInfo(!this.infotype));
    this.btn_state.on(TP, () => uim.show(UIType.buffs));
    this.btn_recharge.on(TP, () => Logic.openPay());
    for (const [name, id] of Object.entries(COINS)) {
      const icon = this[`img_${name as keyof typeof COINS}`];
      icon.source = ResUrl.url(cm.item[id]?.[ItemCol.icon] ?? '', ITEMS);
      icon.on(TP, ({ global }) => tipsManager.showTips(ITEM_TIP, { itemId: id }, undefined, global.x, global.y));
    }
    this.owns(this.tasks.listed.on(() => this.fit()));
    for (const piece of [this.tasks, this.teampanel, this.sceneButtons]) piece.show();
  }
  protected override refr(): void {
    const { player, group, setting, bag, arpgInst, activity, recharge, yabiao, fame, serv, xdRace } = gd;
    this.bindSubject(player, group, setting, bag, arpgInst, activity, recharge, yabiao, fame, serv, xdRace);
    if (this.opd.args.length) this.type = this.opd.num(0);
    this.showCoins();
    this.showPower();
    this.updateLMBanshuInfo();
    this.checkShowUI(true);
    this.updateTeamNumber();
  }
  override update(id: Note): void {
    if (id === 'currencies') this.showCoins();
    if (id === 'mainScreenShown') this.changeShowOrHide(!gd.player.main_show);
    if (id === 'mapChanged' || id === 'scenePlay' || id === 'escortResult') this.checkShowUI(false);
    if (id === 'figures') this.showPower();
    if (id === 'level') this.grow();
    if (id === 'team' || id === 'teamGone') this.updateTeamNumber();
    if (id === 'raceScore') this.showPrize();
    if (id === 'functionsOpened') this.updateLMBanshuInfo();
  }

  /** Pages are turned where one sees them. */
  private grow(): void {
    this.btn_toggle.visible = this.isShow && (grownTo('panelPages') || this.pagenum > 1);
    this.side.arrange();
  }

  // The scene

  checkShowUI(first: boolean): void {
    const { config, curMapId } = gd.map;
    if (config?.cls === KEEPS) return;
    if (!config) {
      this.isShowGrpnum = 0;
      this.pagenum = 1;
      this.scene.clear();
      this.showPanel();
      return;
    }
    const { type } = this;
    this.type = scenes.sceneOf(curMapId);
    this.sceneButtons.offer(this.type);
    const symbol = config.symbol ?? 0;
    const isOrdinary = symbol === ORDINARY && this.lastsymbol === ORDINARY;
    const stays = !first && type === this.type && (isOrdinary || gd.arpgInst.resumes);
    this.lastsymbol = symbol;
    if (!stays) {
      // A scene without anything to show leaves the tasks in view.
      const tells = !scenes.KEEPS_TASKS.includes(this.type) && tellsOf(this.type);
      this.pagenum = tells ? 2 : 1;
      this.isShowGrpnum = tells && !this.hasTasksFirst ? 2 : 0;
      this.scene.clear();
      this.checkShowBtn4Image();
      this.showPanel();
    }
    this.ChageTaskstage();
  }
  /** The main line leads through the valley: only the cart on its way is more urgent than the tasks. */
  private get hasTasksFirst(): boolean {
    return this.type === Kind.ysValley && !!gd.task.currentMainTask && !gd.yabiao.lid;
  }
  // Pages

  private get hasRanks(): boolean {
    return this.type === Kind.xiandaoRace;
  }
  private checkShowBtn4Image(): void {
    const { fmpk, pkms, xiandaoRace } = Kind;
    const name = ([fmpk, pkms, xiandaoRace] as number[]).includes(this.type) ? 'lefttop_bg5' : 'lefttop_bg4';
    assign(this.btn_4, { up: `${name}_1`, down: name });
    this.showPrize();
  }
  /** What the race has brought is claimed behind its first tab. */
  private showPrize(): void {
    this.updateHint(this.btn_4, this.type === Kind.xiandaoRace && gd.xdRace.mayClaim);
  }
  /** The second tab in a scene. */
  protected get besideScene(): number {
    return Tab.state;
  }
  private get tabs(): readonly [number, number] {
    if (this.isShowGrpnum === 0) return [Tab.tasks, Tab.team];
    if (this.isShowGrpnum === 1) return [Tab.owned, Tab.state];
    return [Tab.scene, this.hasRanks ? Tab.ranks : this.besideScene];
  }
  /** The page's tabs, of which the first is chosen; the race begins with its ranking. */
  showPanel(): void {
    const [first, second] = this.tabs;
    for (const button of this.radioGrp.buttons) {
      button.visible = button.value === first || (button.value === second && (second !== Tab.team || uim.has(UIType.social)));
      button.x = button.value === first ? 0 : SECOND;
    }
    this.btn_lock.visible = this.isShow && this.isShowGrpnum === 1 && gd.player.level > LOCK_LEVEL;
    this.grow();
    this.radioGrp.selectedValue = second === Tab.ranks && !gd.player.LockTasktype ? second : first;
    this.tabChanged();
  }
  private tabChanged(): void {
    const tab = this.radioGrp.selectedValue;
    this.taskGroup.visible = tab === Tab.tasks;
    this.teamGroup.visible = tab === Tab.team;
    this.grp_1.visible = tab === Tab.owned || tab === Tab.state;
    this.activeGroup.visible = tab >= Tab.scene;
    if (this.grp_1.visible) this.showInfo(tab === Tab.owned);
    if (this.activeGroup.visible && (!this.scene.ui || this.hasRanks)) this.scene.tell(this.type, tab === Tab.scene);
    if (!this.taskGroup.visible) uim.hide(UIType.taskBoss);
    this.updateTeamNumber();
    this.fit();
  }
  /** Few tasks need less room than the panel has; on tall screens more of them are in view. */
  private fit(): void {
    const { taskGroup, tasks } = this;
    const needed = taskGroup.y + tasks.rows.contentHeight + 6;
    const height = Math.min(place('tasks').height, Math.max(LEAST, needed));
    tasks.scro.height = height - taskGroup.y - 4;
    this.img_bg.height = taskGroup.visible ? height : PAGE.height;
  }
  ChagePage(): void {
    const back = scenes.currentInstance()?.duplicateType === NO_TASKS ? 1 : 0;
    this.isShowGrpnum = this.isShowGrpnum === this.pagenum ? back : this.isShowGrpnum + 1;
    this.showPanel();
  }
  /** Whoever has locked the tasks away sees the second page wherever she comes. */
  private ChageTaskstage(): void {
    if (gd.player.LockTasktype) {
      this.isShowGrpnum = 1;
      this.showPanel();
    }
    this.showLock();
  }
  private lock(on: 0 | 1): void {
    gd.player.LockTasktype = on;
    this.showLock();
  }
  private showLock(): void {
    const { LockTasktype } = gd.player;
    this.btn_lock.up = `tasklock_${LockTasktype}`;
    loopEffect(this.btn_lock, 'autoFightEff', !!LockTasktype, -2, -8, 0.8);
  }
  /** Where the page slides to: beyond the edge at which the panel stands. */
  private get aside(): number {
    return Capability.mobileUI ? -PAGE.width : this.width + PAGE.x;
  }
  changeShowOrHide(collapse: boolean): void {
    const { grp_main } = this;
    clock.stopTweens(grp_main);
    this.isShow = !collapse;
    this.btn_lock.visible = !collapse && this.isShowGrpnum === 1 && gd.player.level > LOCK_LEVEL;
    if (collapse) {
      this.sceneButtons.shown(false);
      uim.hide(UIType.taskBoss);
    }
    grp_main.visible = true;
    clock
      .tween(grp_main)
      .to({ x: collapse ? this.aside : PAGE.x }, 80)
      .call(() => {
        grp_main.visible = !collapse;
        this.sceneButtons.shown(!collapse);
      });
    this.shouBtn1.label = collapse ? '展\n开' : '收\n起';
    this.side.x = collapse && !Capability.mobileUI ? this.width - this.shouBtn1.width : 0;
    this.grow();
  }

  // What stands on them

  private showInfo(owned: boolean): void {
    this.infotype = owned;
    this.info_grp0.visible = owned;
    this.info_grp1.visible = !owned;
    if (this.isShowGrpnum === 1) this.radioGrp.selectedValue = owned ? Tab.owned : Tab.state;
  }
  private showCoins(): void {
    for (const [name, id] of Object.entries(COINS))
      this[`txt_${name as keyof typeof COINS}`].text = Html.numToWan3(gd.bag.getCount(id, { merge: true }));
  }
  private showPower(): void {
    this.txt_power.text = `战力 ${Html.numToWan(gd.player.power)}`;
  }
  private updateLMBanshuInfo(): void {
    this.btn_recharge.visible = uim.has(UIType.store) && Logic.mayBuy();
    this.btn_state.visible = uim.has(UIType.buffs);
  }
  private updateTeamNumber(): void {
    const members = Object.keys(gd.group.teamMember).length;
    this.btn_1.label = members ? `${members}/${gd.group.maxNumber}` : '';
    this.btn_1_bg.visible = this.btn_1.visible && !members;
  }

  protected override closed(): void {
    uim.hide(UIType.taskBoss);
  }
  override onResize(): void {
    const { x, y } = place('tasks');
    const scene = place('scene');
    this.position.set(x, y);
    this.sceneButtons.position.set(scene.x - x, scene.y - y);
    this.fit();
  }
}
