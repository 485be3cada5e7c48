// Plays every animated effect of the scene.
import type { Entity } from './Entity.ts';
import type { SceneEffect } from './types.ts';

export class SceneEffectManager {
  selectEffect: SceneEffect | null = null;
  /** Ground buffs by id text, and by cell ("column_row") and id text. */
  readonly buffEffects: { [uid: string]: SceneEffect } = {};
  readonly buffEffectsByxy: { [cell: string]: { [uid: string]: SceneEffect } } = {};

  /** loop −1: endless; delay in ms; scale and alpha in percent. */
  addEffect(
    _effectId: number,
    _target: Entity | null,
    _x: number,
    _y: number,
    _layerId: number,
    _loop = -1,
    _delay = 0,
    _direction = 0,
    _sound = 0,
    _reserved?: unknown,
    _scale = 100,
    _dx = 0,
    _dy = 0,
    _rotation = 0,
    _force = true,
    _alpha = 100,
  ): SceneEffect | undefined {
    return undefined;
  }
  addEntityEffect(
    _entity: Entity,
    _effectId: number,
    _dx: number,
    _dy: number,
    _loop = -1,
    _mode = 0,
    _delay = 0,
    _scale = 100,
  ): SceneEffect | undefined {
    return undefined;
  }
  addBuffEffect(_id: string, _bufferId: number, _x: number, _y: number, _layerId: number, _loop: number): void {}
  addEntitySelect(_entity: Entity): void {}
  getEffect(_id: number): SceneEffect | undefined {
    return undefined;
  }
  destoryAllEffect(): void {}
}
