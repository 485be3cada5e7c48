// Plays every animated effect of the scene.
import { assign } from '../engine/assign.ts';
import { cacheManager, clock, cm, gameSceneManager } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { DirectionUtil } from './Direction.ts';
import type { Entity } from './Entity.ts';
import { Layer } from './layers.ts';
import { NormalEffect } from './NormalEffect.ts';
import { SkillBullet } from './SkillBullet.ts';
import type { GameClock, SceneEffect } from './types.ts';

/** The ring under whoever is chosen. */
const CHOSEN = 1;
/** What flashes just outside of the screen may still reach into it. */
const MARGIN = 120;

type Shown = {
  /** Map pixels. */
  x: number;
  y: number;
  layer: number;
  /** Milliseconds. */
  delay?: number | undefined;
  sound?: number | undefined;
  /** Per cent. */
  scale?: number | undefined;
  /** Also when memory is short or a window covers everything. */
  force?: boolean;
};
export type EffectOptions = Shown & {
  /** It goes where that one goes. */
  target?: Entity | null;
  /** How often it plays; −1, as without it: for ever. */
  loop?: number;
  /** Where a strike goes, 0 to 7: pictures that turn point there. */
  direction?: number | undefined;
  dx?: number | undefined;
  dy?: number | undefined;
  /** Degrees. */
  rotation?: number | undefined;
  /** Per cent. */
  alpha?: number;
};
export type BulletOptions = Shown & { target?: Entity | undefined; targetX: number; targetY: number; landed: () => void };

export class SceneEffectManager {
  selectEffect: SceneEffect | null = null;
  /** Ground buffs by id text, and by cell ("column_row") and id text. */
  readonly buffEffects: { [uid: string]: SceneEffect } = {};
  readonly buffEffectsByxy: { [cell: string]: { [uid: string]: SceneEffect } } = {};
  private readonly _effectDic = new Map<number, NormalEffect>();
  private last = 0;

  /** Whether something at that point can be seen. */
  private sees(x: number, y: number): boolean {
    const { scrollX, scrollY, view } = gameSceneManager;
    const [left, top] = [-scrollX, -scrollY];
    const { width, height } = view;
    return x > left - MARGIN && x < left + width + MARGIN && y > top - MARGIN && y < top + height + MARGIN;
  }
  private refused(effectId: number, loop: number, x: number, y: number, force: boolean): boolean {
    const busy = Capability.mobileUI && (cacheManager.cacheSize > Capability.ActionLoadSlow || Capability.onBack > 0);
    return (!force && busy) || !cm.effect[effectId] || (loop !== -1 && !this.sees(x, y));
  }

  addEffect(effectId: number, options: EffectOptions): SceneEffect | undefined {
    const { x, y, layer, target, loop = -1, delay = 0, direction = -1, sound, scale } = options;
    const { dx = 0, dy = 0, rotation = 0, force = true, alpha = 100 } = options;
    if (this.refused(effectId, loop, x, y, force)) return undefined;
    const effect = new NormalEffect(effectId, layer, loop, delay ? clock.now + delay : 0, sound, scale);
    assign(effect, { x, y, dx: effect.dx + dx, dy: effect.dy + dy, far: !this.sees(x, y) });
    if (target) effect.setTarget(target);
    effect.rotation = rotation + (cm.effect[effectId]?.turns ? DirectionUtil.degrees(direction) : 0);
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
    const layer = mode === 1 ? Layer.below : Layer.above;
    return this.addEffect(effectId, { target: entity, x: entity.x, y: entity.y, layer, loop, delay, scale, dx, dy });
  }
  addBuffEffect(id: string, bufferId: number, x: number, y: number, layer: number, loop: number): void {
    this.buffEffects[id]?.die();
    const { MAP_GRID_WIDTH: width, MAP_GRID_HEIGHT: height } = GameDefine;
    const effect = this.addEffect(bufferId, { x: (x + 0.5) * width, y: (y + 0.5) * height, layer, loop });
    if (!effect) return;
    assign(effect, { gridX: x, gridY: y });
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
  addSkillBullet(effectId: number, options: BulletOptions): SceneEffect | undefined {
    const { x, y, layer, target, targetX, targetY, delay = 0, sound, scale, force = true, landed } = options;
    if (this.refused(effectId, 1, x, y, force)) return undefined;
    const bullet = new SkillBullet(effectId, layer, -1, delay ? clock.now + delay : 0, sound, scale);
    assign(bullet, { x, y });
    bullet.aim(target ?? null, targetX, targetY, GameDefine.SKILL_HitTestY, landed);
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
