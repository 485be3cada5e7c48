// How a skill looks on its caster.
import { cm } from '../globals.ts';
import { Action } from './animation/actions.ts';
import type { Entity } from './Entity.ts';
import { EntityType } from './types.ts';

const WARRIOR = 1;
const COMBINED = 100;

/** Warriors and beasts strike, the others raise their hands. */
export function strikeAction(entity: Entity, skillId: number): number {
  const cls = cm.skill[skillId]?.cls ?? 0;
  if (entity.entityType === EntityType.MONSTER || !cls || cls > COMBINED) return Action.attack;
  return cls === WARRIOR ? Action.attack : Action.cast;
}
