// Whoever lives: figures with parts, actions and a direction, their charge's afterimages, their death.
import { Sprite } from 'pixi.js';
import { SettingId } from '../data/settings.ts';
import { assign } from '../engine/assign.ts';
import { audioManager, clock, cm, emIns, gameSceneManager, gd, sceneEffectManager } from '../globals.ts';
import { constants } from '../shell/constants.ts';
import { GlobalId } from '../tables/names/global.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { splitNum } from '../utils/packed.ts';
import { AnimationPlayer } from './animation/AnimationPlayer.ts';
import { Action, isPassing } from './animation/actions.ts';
import { defaultBody } from './animation/DefaultBody.ts';
import { Part } from './animation/SkinSorts.ts';
import { bloodPool } from './BloodMovie.ts';
import { DirectionType, DirectionUtil } from './Direction.ts';
import { Entity } from './Entity.ts';
import type { FighterObject, NpcObject } from './GameObject.ts';
import type { Hero } from './Hero.ts';
import { HurtKind } from './HurtKind.ts';
import { Layer } from './layers.ts';
import type { Player } from './Player.ts';
import { type EntityId, EntityType, type FrameClock, OWN_SIDE } from './types.ts';

/** Between two steps the legs go on for so long: steps of others may come late. */
const GRACE = 120;
/** A strike that comes while its picture still walks waits for the last step, but not longer than this. */
const PATIENCE = 500;

const FADE = 0.02;
const HIT_COLOR = 0xff9a8a;
/** Room between head and bar, and half the width of whoever is tapped. */
const OVER_HEAD = 12;
const REACH = 26;
/** How tall somebody counts whose pictures are still on the way. */
const UNSEEN = 50;
/** They answer to their names, too. */
const PEOPLE: readonly EntityType[] = [EntityType.NPC, EntityType.PLAYER];

export class AnimalEntity extends Entity {
  action: number = Action.stand;
  stepCount = 0;
  /** Afterimages of body and weapon; absent when there are none. */
  huanying: Sprite[] | null = null;
  huanyingwp: Sprite[] | null = null;
  animal: AnimationPlayer | null = null;
  /** Blocks its cell on the walk grid. */
  _seat = false;
  cancross = 0;
  private stoodAt = 0;
  private waiting: { action: number; dir: number; until: number } | null = null;

  constructor(id: EntityId, type: EntityType) {
    super(id, type);
    this.dir = DirectionType.DOWN;
  }
  override createComponents(record: FighterObject | NpcObject): void {
    super.createComponents(record);
    this.dir = record.dir;
  }

  // Its figure

  override initDisplay(): void {
    const animal = AnimationPlayer.create();
    this.animal = animal;
    this.display = animal;
    animal.visible = !this._hideDisplay;
    gameSceneManager.getLayer(this.layerId).addChild(animal);
    this.dress();
    animal.setAction(this.action, this.getRealDir(this.dir), true);
    this.draw();
  }
  /** Puts its parts on the new figure. */
  protected dress(): void {
    this.initEquipments();
  }
  override removeFromView(): void {
    for (const image of [...(this.huanying ?? []), ...(this.huanyingwp ?? [])]) image.destroy();
    this.huanying = this.huanyingwp = null;
    this.animal?.dispose();
    this.animal = null;
    this.display = null;
  }
  protected get wholeBodies(): readonly number[] {
    return splitNum(cm.global[GlobalId.wholeBodies]?.value, '#');
  }
  initEquipments(): void {
    const { clothModel, weaponModel, hatModel, fuweaponModel, weaponEffectModel, sex } = this.fighterObject;
    if (this.animal) this.animal.sex = sex || 1;
    this.changeSkins(clothModel || defaultBody(sex), weaponModel, hatModel, fuweaponModel, weaponEffectModel);
  }
  updateEquipments(weapon: number, cloth: number, hat: number, secondary: number, weaponEffect: number): void {
    const record = this.fighterObject;
    assign(record, {
      weaponModel: weapon,
      clothModel: cloth,
      hatModel: hat,
      fuweaponModel: secondary,
      weaponEffectModel: weaponEffect,
    });
    if (!this.animal || !this.showsReal) return;
    if (this.changeSkins(cloth || defaultBody(record.sex), weapon, hat, 0, weaponEffect)) this.setAction(this.action, this.dir, true);
  }
  /** Others may all look alike, when the player wants it so. */
  protected get showsReal(): boolean {
    return this.fighterObject.group === OWN_SIDE || !!gd.player.getSetState(SettingId.realLooks);
  }
  /** Whether a part has changed. */
  changeSkins(cloth: number, weapon: number, hat: number, _secondary = 0, weaponEffect = 0): boolean {
    if (!this.animal || this.fighterObject.bianshenModel) return false;
    const whole = this.wholeBodies.includes(cloth);
    const { fashionClothId, career, sex } = this.fighterObject;
    let head = whole ? 0 : hat;
    if (!gd.player.getSetState(SettingId.realHats) && !whole)
      head = cm.title[fashionClothId]?.roles === 2 ? 0 : CommonUtils.getHatModel(career, sex);
    const parts: [part: number, model: number][] = [
      [Part.body, cloth],
      [Part.hat, head],
      [Part.weapon, whole ? 0 : weapon],
      [Part.weaponEffect, whole ? 0 : weaponEffect],
    ];
    return parts.map(([part, model]) => this.setPart(part, model)).includes(true);
  }
  protected setPart(part: number, model: number): boolean {
    if (!this.animal) return false;
    const old = this.animal.getDataSet(part)?.model ?? 0;
    if (old === model) return false;
    this.animal.removeType(part);
    if (model) this.animal.addType(part, model, undefined, true);
    return true;
  }
  /** Its standard look, when it may not show its own. */
  protected plainBody(): number {
    return constants.JJ_SHOWMODELARR[this.fighterObject.career - 1] ?? defaultBody(this.fighterObject.sex);
  }
  /** Turns into another model, or back with 0. */
  bianshen(model: number): boolean {
    this.fighterObject.bianshenModel = model;
    if (!this.animal) return false;
    if (!model) {
      this.initEquipments();
      return true;
    }
    this.setPart(Part.hat, 0);
    this.setPart(Part.weapon, 0);
    this.setPart(Part.weaponEffect, 0);
    return this.setPart(Part.body, model);
  }

  // What it does

  setAction(action: number, dir = -1, force = false): void {
    if (this.walking && action !== Action.walk && action !== Action.die) {
      this.waiting = { action, dir, until: clock.now + PATIENCE };
      return;
    }
    this.action = action;
    if (dir !== -1) this.dir = dir;
    this.animal?.pause(false);
    this.animal?.setAction(action, action === Action.die ? this.dir : this.getRealDir(dir), force);
  }
  getRealDir(dir: number): number {
    return dir;
  }
  protected override face(dx: number, dy: number): void {
    const dir = DirectionUtil.getForwardByGridXY(0, 0, Math.round(dx / 2) / 48, Math.round(dy / 2) / 32);
    if (dir >= 0 && dir !== this.dir) this.setAction(Action.walk, dir);
  }
  override update(time: FrameClock): void {
    super.update(time);
    this.animate(time.ms);
  }
  private animate(ms: number): void {
    const now = clock.now;
    if (this.walking) {
      this.stoodAt = now;
      if (this.action !== Action.walk) this.setAction(Action.walk, this.dir);
    } else if (this.waiting) {
      const { action, dir, until } = this.waiting;
      this.waiting = null;
      if (now < until && !this.fighterObject.isDead) this.setAction(action, dir, true);
    } else if (this.action === Action.walk && now - this.stoodAt > GRACE) this.setAction(Action.stand, this.dir);
    if (!this.animal) return;
    if (this.animal.visible) this.animal.advance(ms);
    // A strike that has ended leaves it standing.
    this.action = this.animal._currentActionType;
    // An arm raised for a strike lifts no name.
    if (!isPassing(this.action)) this._entityInfo?.setBloodY(this.animal.tall + OVER_HEAD);
    if (this.huanying || this.huanyingwp) this.updateHuanying();
  }
  override hits(x: number, y: number): boolean {
    const { animal } = this;
    if (!animal?.visible) return false;
    const up = this.y - y;
    // Whoever has fallen no longer reaches up, but lies there at full length.
    if (this.fighterObject.isDead && animal.still(Part.body)) return animal.covers(x - this.x, -up);
    if (PEOPLE.includes(this.entityType) && this._entityInfo?.hits(x, y)) return true;
    return Math.abs(x - this.x) < REACH * animal.scale.y && up > -14 && up < (animal.tall || UNSEEN) + 10;
  }

  // Afterimages of a charge

  override onMoveStep(_entity: Entity): void {
    if (!this.yeman) return;
    if (this.stepCount < 3) {
      this.stepCount++;
      return;
    }
    this.stepCount = 0;
    this.huanying = this.leave(Part.body, this.huanying);
    this.huanyingwp = this.leave(Part.weapon, this.huanyingwp);
  }
  private leave(part: number, list: Sprite[] | null): Sprite[] | null {
    const view = this.animal?.still(part);
    if (!view) return list;
    const image = new Sprite({ texture: view.texture, anchor: view.anchor, scale: view.scale, position: { x: this.x, y: this.y } });
    gameSceneManager.getLayer(this.dir >= 3 && this.dir <= 5 ? Layer.above : Layer.below).addChild(image);
    return [...(list ?? []), image];
  }
  updateHuanying(): void {
    const fade = (list: Sprite[] | null) => {
      const left = list?.filter((image) => {
        image.alpha -= FADE;
        if (image.alpha <= 0) image.destroy();
        return !image.destroyed;
      });
      return left?.length ? left : null;
    };
    this.huanying = fade(this.huanying);
    this.huanyingwp = fade(this.huanyingwp);
  }

  override onMoveComplete(entity: Entity, result: boolean): void {
    this.isMove = false;
    const print = cm.title[this.fighterObject.fashionFootId]?.specially;
    if (print && !gd.player.getSetState(SettingId.hideEffects))
      sceneEffectManager.addEffect(print, { x: this.x + 215, y: this.y + 185, layer: Layer.below, loop: 1 });
    this._entityAI?.moveComplete(entity, result);
  }

  // Life and death

  override die(): void {
    this.waiting = null;
    if (this.animal) clock.stopTweens(this.animal);
    this.setAction(Action.die, DirectionType.DOWN);
    if (emIns.lastSelect === this.uid) emIns.selectEntity();
    this._entityInfo?.dispose();
    this._entityInfo = null;
    this.leaveSeat();
  }
  protected leaveSeat(): void {
    if (!this._seat || this.cancross) return;
    gd.map.removeUnWalk(this.gameObject.gridX, this.gameObject.gridY);
    this._seat = false;
  }
  /** Stands up again, with everything over its head. */
  relive(): void {
    this.setAction(Action.stand, this.dir, true);
    if (this._entityInfo) return;
    this._entityInfo = emIns.createEntityInfo(this);
    this.hideInfo(this.hidden);
    this.fillInfo();
  }
  /** Writes what is known of it over its head. */
  protected fillInfo(): void {}
  setBlood(hp: number, max: number, attach = false, flag = false): void {
    this._entityInfo?.setBlood(hp, max, attach, flag);
  }
  setInner(value: number, max: number, animate = false, extra = 0): void {
    this._entityInfo?.setInner(value, max, animate, extra);
  }
  setHuDun(value: number, max: number): void {
    this._entityInfo?.setHuDun(value, max);
  }
  setJunxian(uid: string): void {
    if (!this._entityInfo) return;
    const found = (emIns.getAllPlayer()[uid] ?? emIns.getAllHero()[uid]) as Player | Hero | undefined;
    found?.updateJunX(this.fighterObject.career);
  }
  /** A number over its head; below 0 it was hurt. */
  showBloodEffect(value: number, _extra = 0, kind: number = HurtKind.plain): void {
    if (!this.inView || this._hideDisplay) return;
    if (value < 0) {
      this.animal?.flash(HIT_COLOR);
      if (kind === HurtKind.critical) audioManager.playSound(CRITICAL_SOUND);
    }
    const own = this.fighterObject.group === OWN_SIDE;
    bloodPool.show(this.x, this._entityInfo?.top ?? this.y - (this.animal?.tall || 80), value, kind, own);
  }
}
const CRITICAL_SOUND = 12;
