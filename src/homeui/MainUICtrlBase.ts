// The main screen of both layouts: what comes and goes with targets, work and automatic fighting.
import { emIns, gd, mStage, uim } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import type { Entity } from '../world/Entity.ts';
import type { MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';
import { CaiJiProgressCtrl, type Progress } from './CaiJiProgressCtrl.ts';
import { LockDestinationCtrl } from './LockDestinationCtrl.ts';
import type { BloodMainView } from './target/BloodMainView.ts';

const BLOOD = 209;
const HERO_STRIP = 236;
/** Kinds of monsters that are shown as a target. */
const SHOWN = [1, 3, 4, 6, 9, 12];
/** Those whom the hero can be held to. */
const LOCKABLE: EntityType[] = [EntityType.MONSTER, EntityType.PLAYER, EntityType.HERO];
/** On maps of these kinds something else stands at the upper edge. */
const LOWER_MAPS = [61, 57];
const LOWER = 80;
const DIGGING = '挖宝中';
const AUTO_FIGHT = 1;
const AUTO_SIZE = 0.8;

export abstract class MainUICtrlBase extends UIBase {
  lockDes: LockDestinationCtrl | null = null;
  caijiPro: CaiJiProgressCtrl | null = null;
  protected readonly autoEff = new Image();

  get bossblood(): BloodMainView | undefined {
    return uim.getUI<BloodMainView>(BLOOD);
  }

  protected override myCreated(): void {
    const { player, inst, activity, arpgInst, yabiao, task, funcopen, sprint, honourbattle, question, union, hero, newFakeVipData } = gd;
    this.bindSubject(player, inst, activity, arpgInst, yabiao, task, funcopen, sprint, honourbattle, question, union, hero, newFakeVipData);
    gd.activity.checkReqActivityData();
    this.autoEff.source = 'autofight';
    this.autoEff.scale.set(AUTO_SIZE);
    this.addChild(this.autoEff);
  }
  protected override refr(): void {
    this.checkHeroShow();
    this.showAutoEff();
  }
  override update(id: number, payload?: unknown): void {
    if (id === 431 && payload) this.updatehead(payload as Entity);
    if (id === 431 && !payload) this.bossblood?.setHeadiInfo();
    if (id === 438) this.updatehead();
    if ([431, 438, 38, 661].includes(id)) this.updateLockDes();
    if (id === 38 || id === 661) this.checkHeroShow();
    if (id === 692) this.showCaiJiPro(payload as Progress);
    if (id === 693) this.showCaiJiPro(undefined, true);
    if (id === 375) this.showAutoEff();
  }

  private checkHeroShow(): void {
    if (gd.hero.uid.isZero()) uim.hide(HERO_STRIP);
    else if (uim.has(HERO_STRIP) && !uim.getUI(HERO_STRIP)) this.open(HERO_STRIP);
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
    else if (this.lockDes) gd.player.sendNotif(965);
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
    else if (entity) this.open(BLOOD, new UIData(entity));
    if (this.bossblood) this.bossblood.y = LOWER_MAPS.includes(gd.map.config?.cls ?? 0) ? LOWER : mStage.safeTop;
  }

  showCaiJiPro(record?: Progress, stop = false): void {
    if (stop) {
      if (this.caijiPro?.typeStr === DIGGING) gd.arpgInst.sendNotif(711);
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
  private showAutoEff(): void {
    this.autoEff.visible = gd.arpgInst.autoFightType === AUTO_FIGHT;
  }

  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    // Notices have the place over the player's feet.
    this.autoEff.whenLoaded(() => this.autoEff.position.set((this.width - this.autoEff.width * AUTO_SIZE) >> 1, mStage.safeTop + 66));
  }
}
