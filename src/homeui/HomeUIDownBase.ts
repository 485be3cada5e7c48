// What the bottom bars of both layouts share: the icons of what waits for the player, and the switch of automatic fighting.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { alertDlgManager, clock, gd, mStage, uim } from '../globals.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { StoreRadio } from '../utils/rules/payment.ts';
import type { ExpBar } from './ExpBar.ts';
import { ExpFlight } from './ExpFlight.ts';
import type { ButtonLine } from './line/ButtonLine.ts';
import { RoundButton } from './line/RoundButton.ts';
import { celebrate } from './reborn.ts';
import { type Reminder, waiting } from './reminders.ts';
import { canRide, ride, rides } from './ride.ts';
import { HomeRightActiveType, sceneOf } from './side/scenes.ts';
import type { UpgradeList } from './UpgradeList.ts';

const AUTO = { on: 1, off: 3 } as const;
const SHINE = 124;
/** Who tells whether there is a mount, and whether it is ridden. */
const MOUNTS = new Set<Note>(['setting', 'worn', 'wardrobeGained', 'wardrobeLost']);
/** Who tells of something that may wait: private messages, requests, bosses, guild, the hero, the player's level. */
const REMINDS = new Set<Note>([
  'privateWaiting',
  'friends',
  'friendRequest',
  'specialBosses',
  'firstPiecesClaimable',
  'welfareFloor',
  'redPackets',
  'heroExists',
  'level',
  'helped',
  'newCall',
  'warBegins',
]);

export abstract class HomeUIDownBase extends UIBase {
  declare readonly remindGro: ButtonLine;
  declare readonly grp_up: UpgradeList;
  declare readonly grp_auto: RoundButton;
  declare readonly btn_zq: RoundButton;
  /** Where experience flies to. */
  declare readonly grp_b1: ExpBar;
  private reminders: RoundButton[] = [];
  /** Those in view, as they stand. */
  private seen: RoundButton[] = [];
  private readonly expGro = new ExpFlight();

  protected override myCreated(): void {
    this.addChild(this.expGro);
    this.owns(this.grp_up.offered.on(() => this.layReminders()));
    this.btn_zq.on(TP, ride);
    this.grp_auto.on(TP, () => gd.arpgInst.setAutoFight(this.isFighting ? AUTO.off : AUTO.on));
  }
  protected override refr(): void {
    const { player, hero, fame, chat, friend, activity, boss, union, arpgInst, setting, honourbattle, guozhan } = gd;
    this.bindSubject(player, hero, fame, chat, friend, activity, boss, union, arpgInst, setting, honourbattle, guozhan);
    this.updateRemindPos();
    this.showAutoFightEff();
    this.showExpBuff();
    this.checkShowZqBtn();
    this.checkShowCbtGrp();
  }
  override update(id: Note, payload?: unknown): void {
    if (REMINDS.has(id)) this.updateRemindPos();
    if (id === 'friends' && !gd.friend.applyList.length) uim.hide(UIType.friendRequests);
    if (id === 'autoFight') this.showAutoFightEff();
    if (id === 'experienceBuff') this.showExpBuff();
    if (MOUNTS.has(id)) this.checkShowZqBtn();
    if (id === 'experienceFlies') this.playExpMpvie();
    if (id === 'blessingChosen' && gd.honourbattle.randomSkill && !uim.getUI(UIType.lentSkill)) uim.show(UIType.lentSkill);
    if (id === 'blessingGone') uim.hide(UIType.lentSkill);
    if (id === 'mapChanged') this.checkShowCbtGrp();
    if (id === 'reborn') celebrate(Number(payload));
    if (id === 'potionsOut' && payload) this.showBuyYaoRemind();
  }
  private get isFighting(): boolean {
    return gd.arpgInst.autoFightType === AUTO.on;
  }

  /** What lies at the place of a treasure dig shows on the way in. */
  protected checkShowCbtGrp(): boolean {
    const digs = sceneOf(gd.map.curMapId) === HomeRightActiveType.dugBook;
    if (!digs) uim.hide(UIType.digPrizes);
    else if (!uim.getUI(UIType.digPrizes)) uim.show(UIType.digPrizes);
    return digs;
  }
  private checkShowZqBtn(): void {
    this.btn_zq.visible = canRide();
    this.btn_zq.up = rides() ? 'btn_zq-on' : 'btn_zq';
  }
  /** From above the player's head. */
  private playExpMpvie(): void {
    const { x, y } = this.grp_b1.toGlobal({ x: 10, y: 14 });
    const from = { x: mStage.stageWidth >> 1, y: 186 };
    this.expGro.fly(from, this.toLocal({ x, y }), { x: -140, y: -153 }, { x: -66, y: -61 });
  }
  /** The potions that are drunk by themselves have run out. */
  private showBuyYaoRemind(): void {
    if (!uim.has(UIType.store)) return;
    const answered = (answer: string) => answer.startsWith('AGREE') && uim.show(UIType.store, new UIData(undefined, StoreRadio.sc));
    alertDlgManager.showAlert('自动使用的药水已经用完，是否前往商城购买？', '药水不足', ['稍 后', '购 买'], answered);
  }
  private showExpBuff(): void {
    if (!gd.player.isExpBuff) uim.hide(UIType.experienceBuff);
    else if (!uim.getUI(UIType.experienceBuff)) uim.show(UIType.experienceBuff);
  }
  protected updateRemindPos(): void {
    const icons = waiting();
    const before = this.reminders;
    this.reminders = icons.map((row) => before.find(({ name }) => name === row.name) ?? this.remind(row));
    for (const icon of before) if (!this.reminders.includes(icon)) icon.dispose();
    for (const [at, icon] of this.reminders.entries()) icon.hint(!!icons[at]?.isNew?.());
    this.layReminders();
  }
  /** Breathes, so that it is seen. */
  private remind(reminder: Reminder): RoundButton {
    const { name, text } = reminder;
    const icon = assign(new RoundButton(), { name, text, up: name, down: `${name}-on` });
    icon.on(TP, () => uim.show(reminder.opens, reminder.args ? new UIData(undefined, ...reminder.args) : null));
    clock.tween(icon).to({ alpha: 0.6 }, 700).to({ alpha: 1 }, 700).loop();
    return icon;
  }
  private layReminders(): void {
    const { grp_up, reminders } = this;
    grp_up.btn_upgrade.visible = grp_up.offers;
    const all = grp_up.offers ? [grp_up.btn_upgrade, ...reminders] : reminders;
    // Whatever comes takes a free place: what a finger is on the way to stays where it is.
    const urgent = all.slice(0, this.remindGro.placesFor(all.length));
    const coming = urgent.filter((icon) => !this.seen.includes(icon));
    this.seen = [...this.seen.flatMap((icon) => (urgent.includes(icon) ? icon : (coming.shift() ?? []))), ...coming];
    this.remindGro.lay([...this.seen, ...all.filter((icon) => !urgent.includes(icon))]);
  }
  protected abstract get rageKey(): Box | undefined;
  /** Rage is full: its place on the bar shines. */
  showHejiff(on = true): void {
    const { parent, x = 0, y = 0 } = this.rageKey ?? {};
    if (parent instanceof Box) loopEffect(parent, 'heJiEff', on, x - SHINE / 2, y - SHINE / 2);
  }
  removeHejiEff(): void {
    this.showHejiff(false);
  }
  protected showAutoFightEff(): void {
    loopEffect(this.grp_auto, 'autoFight_eff', this.isFighting, -8, -8, this.grp_auto.width / 52);
  }
}
