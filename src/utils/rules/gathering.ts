// What is gathered, not fought.
import { MonsterKind } from '../../tables/monsters.ts';
import type { Entity } from '../../world/Entity.ts';
import type { MonsterObject } from '../../world/GameObject.ts';

/** Whether a monster is something to gather. */
export const checkIsCJ = (monster: Entity): boolean => (monster.gameObject as MonsterObject).config?.type === MonsterKind.gathering;
