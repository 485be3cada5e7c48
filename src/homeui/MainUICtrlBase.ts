// The main screen of both layouts: what comes and goes with targets, work and automatic fighting.
import type { Note } from '../data/notifications.ts';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import { activityRemindManager, clock, cm, emIns, gd, mStage, uim, zorlGame } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { Battlefield } from '../tables/maps.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import type { Entity } from '../world/Entity.ts';
import type { MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import { CaiJiProgressCtrl, type Progress } from './CaiJiProgressCtrl.ts';
import { EventIcon } from './EventIcon.ts';
import { grownTo } from './growth.ts';
import { FBButtonView } from './InstanceButtons.ts';
import { LockDestinationCtrl } from './LockDestinationCtrl.ts';
import { place } from './places.ts';
import type { BloodMainView } from './target/BloodMainView.ts';

/** What is left of an event in seconds, and how its question is put again. */
type EventLeft = { show: number; nowovertime?: number; again?: () => void };
/** Kinds of monsters that are shown as a target. */
const SHOWN = [1, 3, 4, 6, 9, 12];
/** Those whom the hero can be held to. */
const LOCKABLE: EntityType[] = [EntityType.MONSTER, EntityType.PLAYER, EntityType.HERO];
const DIGGING = '挖宝中';
const AUTO_FIGHT = 1;
/** The numbers that count down to a fight stand below the own character. */
const NUMBER = { width: 1236, height: 240, below: 95 };
/** The share of life below which the screen warns. */
const DANGER = 0.2;

/** The value of the setting by which the player hides the goals. */
const GOALS_HIDDEN = 2;
const GOAL_CHANGES = new Set<Note>(['starGoals', 'starGoalClaimed', 'starGoal', 'weaponSeals']);
const QUIZ = { window: UIType.quiz, notice: 221, map: 116, changed: 1030 };

export abstract class MainUICtrlBase extends UIBase {
  lockDes: LockDestinationCtrl | null = null;
  caijiPro: CaiJiProgressCtrl | null = null;
  datiIcon: EventIcon | null = null;
  luoyanchanIcon: EventIcon | null = null;
  protected readonly fbBtns = new FBButtonView();
  protected readonly autoEff = new Image();
  private readonly shiquImg = assign(new Label(), { text: '拾取中', align: 'center', size: 13, color: 'good' });
  /** The edges of the screen, as long as life is in danger. */
  private readonly redImg = assign(new Image(), { source: 'danger', visible: false, measurable: false });

  get bossblood(): BloodMainView | undefined {
    return uim.getUI<BloodMainView>(UIType.targetBar);
  }

  protected override myCreated(): void {
    const { player, inst, activity, arpgInst, yabiao, task, funcopen, sprint, honourbattle, question, union, hero, newFakeVipData } = gd;
    this.bindSubject(player, inst, activity, arpgInst, yabiao, task, funcopen, sprint, honourbattle, question, union, hero, newFakeVipData);
    gd.activity.checkReqActivityData();
    this.autoEff.source = 'autofight';
    this.addChildAt(this.redImg, 0);
    this.addChild(this.fbBtns, this.autoEff, this.shiquImg);
    this.owns(() => this.showLuoyanchanIcon({ show: 0 }));
  }
  protected override refr(): void {
    this.checkHeroShow();
    // Whoever comes back into a fight has a foe already.
    this.updatehead(emIns.target);
    this.showAutoEff();
    this.fbBtns.show();
    this.checkHomeNewFakeVipVisible();
    this.after(1000, () => activityRemindManager.settime());
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'target' && payload) this.updatehead(payload as Entity);
    if (id === 'target' && !payload) this.bossblood?.setHeadiInfo();
    if (id === 'targetGone') this.updatehead();
    if (new Set<Note>(['target', 'targetGone', 'heroOut', 'heroLook']).has(id)) this.updateLockDes();
    if (id === 'heroOut' || id === 'heroLook') this.checkHeroShow();
    if (id === 'captureBar') this.showCaiJiPro(payload as Progress);
    // What began long ago may be over before it is told.
    if (id === 'holdBar' && (payload as Progress).limitTime > 0) this.showCaiJiPro(payload as Progress);
    if (id === 'captureBarEnds' || id === 'holdBarEnds') this.showCaiJiPro(undefined, true);
    if (id === 'autoFight' || id === 'picksUp') this.showAutoEff();
    if (id === 'life') this.checkPlayerHp();
    if (id === 'alertCountdown') this.showLuoyanchanIcon(payload as EventLeft);
    if (id === 'quizOpen' || id === 'mapEntered') this.showDaTiIcon();
    if ((id === 'mapChanged' || id === 'blessingChosen') && gd.arpgInst.tiantiTimeOut && this.isBlessed()) this.fightTimeOut();
    if (GOAL_CHANGES.has(id) || id === 'mainTask' || id === 'setting' || id === 'level') this.checkHomeNewFakeVipVisible();
  }

  private checkHeroShow(): void {
    if (gd.hero.uid.isZero()) uim.hide(UIType.heroStrip);
    else if (uim.has(UIType.heroStrip) && !uim.getUI(UIType.heroStrip)) this.open(UIType.heroStrip);
  }
  /** A piece that comes while full windows cover the screen waits behind them like the others. */
  protected open(uiType: number, data: UIData | null = null): UIBase | null {
    const piece = uim.show(uiType, data);
    if (piece) piece.visible = this.visible;
    return piece;
  }

  updateLockDes(): void {
    const player = emIns.firstPlayer;
    if (!player) return;
    const target = emIns.getEntity(player._entityTargetId ?? '');
    if (!target || !LOCKABLE.includes(target.entityType) || !gd.hero.fightstate) this.hideLockDes();
    else if (this.lockDes) gd.player.sendNotif('heroTarget');
    else {
      this.lockDes = this.addChild(new LockDestinationCtrl());
      this.lockDes.show();
    }
  }
  hideLockDes(): void {
    this.lockDes?.preDis();
    this.lockDes = null;
  }

  /** The target's bar; without an entity it empties. */
  updatehead(entity?: Entity): void {
    const monster = entity?.entityType === EntityType.MONSTER ? (entity.gameObject as MonsterObject).config : undefined;
    if (monster && !SHOWN.includes(monster.type)) return;
    if (this.bossblood) this.bossblood.setinfo(entity);
    else if (entity) this.open(UIType.targetBar, new UIData(entity));
  }

  showCaiJiPro(record?: Progress, stop = false): void {
    if (stop) {
      if (this.caijiPro?.typeStr === DIGGING) gd.arpgInst.sendNotif('digBrokenOff');
      this.caijiPro?.preDis();
      this.caijiPro = null;
    } else if (record) {
      if (!this.caijiPro) {
        this.caijiPro = this.addChild(new CaiJiProgressCtrl());
        this.caijiPro.show();
      }
      this.caijiPro.showProgress(record);
    }
  }

  /** The next goals, until the last is reached or the player has put them away. */
  checkHomeNewFakeVipVisible(): void {
    const { newFakeVipData, player } = gd;
    if (!uim.has(UIType.goals) || !newFakeVipData.checkShowHomeNewFakeVip()) return;
    if (!grownTo('goals')) return;
    const isOver = !cm.killSB[(newFakeVipData.lv ?? 0) + 1] || player.settingDic[SettingId.starGoals]?.value === GOALS_HIDDEN;
    if (isOver) uim.hide(UIType.goals);
    else if (!uim.getUI(UIType.goals)) this.open(UIType.goals);
  }
  /** On the island everybody chooses a blessing before the fight. */
  private isBlessed(): boolean {
    return gd.map.config?.cls !== Battlefield.island || !!gd.honourbattle.blessing;
  }
  /** Three seconds in which nobody moves, then both sides fight. */
  fightTimeOut(): void {
    // Whoever has left meanwhile is free at once.
    const then = (seconds: number, run: () => void) => this.after(seconds * 1000, () => gd.arpgInst.tiantiTimeOut && run());
    const x = (mStage.stageWidth - NUMBER.width) / 2;
    const y = (mStage.stageHeight - NUMBER.height) / 2 + NUMBER.below;
    for (const number of [3, 2, 1]) then(3 - number, () => Logic.showFontEffect(`fight_eff/fight${number}`, x, y));
    then(3, () => {
      gd.arpgInst.tiantiTimeOut = false;
      gd.arpgInst.setAutoFight(AUTO_FIGHT);
    });
  }
  /** The guild's quiz is held in its own hall. */
  showDaTiIcon(): void {
    const { union, map } = gd;
    const isOpen = union.openDati && (!map.config || map.curMapId === QUIZ.map) && uim.has(QUIZ.window);
    if (isOpen) {
      if (!this.datiIcon) {
        this.datiIcon = this.addChild(new EventIcon());
        this.datiIcon.show();
        this.datiIcon.position.copyFrom(place('event'));
        this.datiIcon.tell('fubenBtn_dati', () => uim.show(QUIZ.window));
        this.shareEventPlace();
      }
      uim.hide(QUIZ.notice);
      if (!union.closeDaTiPanel || union.closeDaTiPanelMap !== map.curMapId) uim.show(QUIZ.window);
    } else if (this.datiIcon) {
      uim.hide(QUIZ.window);
      union.closeDaTiPanelMap = map.curMapId;
      this.datiIcon.preDis();
      this.datiIcon = null;
      if (!union.closeActivityAvce) this.after(1000, () => activityRemindManager.settime());
    }
  }
  /** A question about an event was put aside: its icon flies from the middle to the edge and counts on. */
  showLuoyanchanIcon({ show, nowovertime = 0, again }: EventLeft): void {
    this.luoyanchanIcon?.preDis();
    this.luoyanchanIcon = null;
    this.shareEventPlace();
    if (show !== 1) return;
    const icon = zorlGame.baseLayer.commonLayer.addChild(new EventIcon());
    const end = () => this.showLuoyanchanIcon({ show: 0 });
    icon.show();
    icon.position.set((mStage.stageWidth - icon.width) >> 1, (mStage.stageHeight - icon.height) >> 1);
    icon.tell('fubenBtn_ycdt', () => void [end(), again?.()], DateUtil.serverNow() / 1000 + nowovertime, end);
    const { x, y } = place('event');
    clock.tween(icon).to({ x, y }, 200);
    this.luoyanchanIcon = icon;
    this.shareEventPlace();
  }
  /** What counts down goes first, the quiz comes back after it. */
  private shareEventPlace(): void {
    if (this.datiIcon) this.datiIcon.visible = !this.luoyanchanIcon;
  }
  private showAutoEff(): void {
    this.autoEff.visible = gd.arpgInst.autoFightType === AUTO_FIGHT;
    this.shiquImg.visible = this.autoEff.visible && gd.arpgInst.picksUp;
  }
  private checkPlayerHp(): void {
    const { delayhp = 0, maxHp = 0 } = emIns.firstPlayer?.fighterObject ?? {};
    const danger = delayhp > 0 && delayhp < maxHp * DANGER;
    if (danger === this.redImg.visible) return;
    this.redImg.visible = danger;
    clock.stopTweens(this.redImg);
    if (danger) clock.tween(this.redImg).to({ alpha: 0.35 }, 500).to({ alpha: 1 }, 500).loop();
  }

  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    const { x, y, width: wide, height: high } = place('fightsItself');
    assign(this.autoEff, { x, y, width: wide, height: high });
    const { x: left, y: top, width: across } = place('picksUp');
    assign(this.shiquImg, { x: left, y: top, width: across });
    assign(this.redImg, { width, height });
    for (const icon of [this.datiIcon, this.luoyanchanIcon]) icon?.position.copyFrom(place('event'));
  }
}
