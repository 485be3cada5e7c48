// The steps of the weekly hunt: whose beast, and where the wandering NPC waits who knows the way to it.
import { field } from '../maps/field.ts';

/** The steps of a ring. */
export const RING = 4;
/** One steps out of the teleport right beside the hunter. */
const at = (deliver: number, x: number, y: number) => ({ map: field.id, deliver, x, y });
const [SOUTH, CAMP, STONES, SANDS] = [at(3, 39, 69), at(4, 19, 69), at(5, 85, 69), at(6, 27, 27)];
export const STEPS = [
  { name: '赤瞳狼王', monsterId: 131, place: SOUTH },
  { name: '白骨守夜', monsterId: 132, place: CAMP },
  { name: '碎岩巨怪', monsterId: 133, place: STONES },
  { name: '沙海织影', monsterId: 134, place: SANDS },
  { name: '月下孤狼', monsterId: 132, place: SOUTH },
  { name: '旧营鬼将', monsterId: 134, place: CAMP },
  { name: '裂地石魔', monsterId: 135, place: STONES },
  { name: '风沙之主', monsterId: 136, place: SANDS },
];
/** The instance of a step. */
export const instanceOf = (step: number): number => 40000 + step;
