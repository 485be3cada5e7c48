// Plays every animated effect of the scene.
import { cacheManager, clock, cm, gameSceneManager, mStage } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import type { Entity } from './Entity.ts';
import { NormalEffect } from './NormalEffect.ts';
import { SkillBullet } from './SkillBullet.ts';
import type { GameClock, SceneEffect } from './types.ts';

const [BELOW, ABOVE] = [5, 7];
/** The ring under whoever is chosen. */
const CHOSEN = 1;
/** What flashes just outside of the screen may still reach into it. */
const MARGIN = 120;

export class SceneEffectManager {
  selectEffect: SceneEffect | null = null;
  /** Ground buffs by id text, and by cell ("column_row") and id text. */
  readonly buffEffects: { [uid: string]: SceneEffect } = {};
  readonly buffEffectsByxy: { [cell: string]: { [uid: string]: SceneEffect } } = {};
  private readonly _effectDic = new Map<number, NormalEffect>();
  private last = 0;

  /** Whether something at that point can be seen. */
  private sees(x: number, y: number): boolean {
    const { scrollX, scrollY, curscale } = gameSceneManager;
    const [left, top] = [-scrollX, -scrollY];
    const [width, height] = [mStage.stageWidth / curscale, mStage.stageHeight / curscale];
    return x > left - MARGIN && x < left + width + MARGIN && y > top - MARGIN && y < top + height + MARGIN;
  }
  private refused(effectId: number, loop: number, x: number, y: number, force: boolean): boolean {
    const busy = Capability.mobileUI && (cacheManager.cacheSize > Capability.ActionLoadSlow || Capability.onBack > 0);
    return (!force && busy) || !cm.effect[effectId] || (loop !== -1 && !this.sees(x, y));
  }

  /** loop −1: endless; delay in ms; scale and alpha in percent. */
  addEffect(
    effectId: number,
    target: Entity | null,
    x: number,
    y: number,
    layerId: number,
    loop = -1,
    delay = 0,
    _direction = 0,
    sound = 0,
    _reserved?: unknown,
    scale = 100,
    dx = 0,
    dy = 0,
    rotation = 0,
    force = true,
    alpha = 100,
  ): SceneEffect | undefined {
    if (this.refused(effectId, loop, x, y, force)) return undefined;
    const effect = new NormalEffect(effectId, layerId, loop, delay ? clock.now + delay : 0, sound, scale);
    Object.assign(effect, { x, y, dx: effect.dx + dx, dy: effect.dy + dy });
    if (target) effect.setTarget(target);
    if (rotation) effect.rotation = rotation;
    effect.animation.alpha = alpha / 100;
    return this.run(effect, delay);
  }
  private run<E extends NormalEffect>(effect: E, delay: number): E {
    this._effectDic.set(effect.id, effect);
    if (!delay) effect.start();
    return effect;
  }
  /** Goes where the entity goes. `mode` 1: below its figure. */
  addEntityEffect(
    entity: Entity,
    effectId: number,
    dx: number,
    dy: number,
    loop = -1,
    mode = 0,
    delay = 0,
    scale = 100,
  ): SceneEffect | undefined {
    const layer = mode === 1 ? BELOW : ABOVE;
    return this.addEffect(effectId, entity, entity.x, entity.y, layer, loop, delay, 0, 0, undefined, scale, dx, dy);
  }
  addBuffEffect(id: string, bufferId: number, x: number, y: number, layerId: number, loop: number): void {
    this.buffEffects[id]?.die();
    const { MAP_GRID_WIDTH: width, MAP_GRID_HEIGHT: height } = GameDefine;
    const effect = this.addEffect(bufferId, null, (x + 0.5) * width, (y + 0.5) * height, layerId, loop);
    if (!effect) return;
    Object.assign(effect, { gridX: x, gridY: y });
    this.buffEffects[id] = effect;
    const cell = `${x}_${y}`;
    this.buffEffectsByxy[cell] ??= {};
    this.buffEffectsByxy[cell][id] = effect;
  }
  addEntitySelect(entity: Entity): void {
    this.clearEntitySelect();
    this.selectEffect = this.addEntityEffect(entity, CHOSEN, 0, 0, -1, 1) ?? null;
  }
  clearEntitySelect(): void {
    this.selectEffect?.die();
    this.selectEffect = null;
  }
  /** Absent when it cannot fly: then the skill has arrived already. */
  addSkillBullet(
    _skillId: number,
    effectId: number,
    x: number,
    y: number,
    target: Entity | null,
    targetX: number,
    targetY: number,
    layerId: number,
    delay: number,
    sound: number,
    scale: number,
    force: boolean,
    landed: () => void,
  ): SceneEffect | undefined {
    if (this.refused(effectId, 1, x, y, force)) return undefined;
    const bullet = new SkillBullet(effectId, layerId, -1, delay ? clock.now + delay : 0, sound, scale);
    Object.assign(bullet, { x, y });
    bullet.aim(target, targetX, targetY, GameDefine.SKILL_HitTestY, landed);
    return this.run(bullet, delay);
  }
  getEffect(id: number): SceneEffect | undefined {
    return this._effectDic.get(id);
  }
  destoryAllEffect(): void {
    for (const effect of this._effectDic.values()) effect.die();
    this._effectDic.clear();
    this.selectEffect = null;
    for (const record of [this.buffEffects, this.buffEffectsByxy]) for (const key of Object.keys(record)) delete record[key];
  }
  update({ totalGameTime: now }: GameClock): void {
    const ms = now - this.last;
    this.last = now;
    for (const effect of this._effectDic.values()) {
      if (!effect.over) effect.update(now, ms);
      if (effect.over) this._effectDic.delete(effect.id);
    }
  }
}
