// How beasts' blows look, by their models: 4MNN is a beast of kind NN, see sandbox/art/models.ts.
import type { SkillEffectRow } from '../../../src/tables/looks.ts';
import type { Rows } from '../../tables.ts';

const blow = (effect: number, scale = 100): SkillEffectRow => ({ type: 1, effect, pos: 1, y: -42, scale });
const PLAIN = blow(10_006);
const CLAWS = blow(17_001, 55);
const FIRE = blow(10_027, 40);
const VENOM = blow(11_006);
/** From the first kind on: slime, hare, bat, mushroom, wolf, spider, imp, bones, golem, dragon, pig, demon, tiger, phoenix, turtle. */
const KINDS = [
  ...[VENOM, PLAIN, blow(13_006), VENOM, CLAWS, VENOM, FIRE, blow(17_006), blow(14_006, 140), FIRE],
  ...[PLAIN, blow(15_006, 140), CLAWS, FIRE, blow(12_006)],
];
/** Likenesses of players, who fight as beasts do. */
const LIKENESSES = [9211, 9212];
const COLOURS = [0, 1, 2];
export const rows: Rows<'monsterSkillEffects'> = Object.fromEntries([
  ...LIKENESSES.map((model) => [model, [PLAIN]]),
  ...COLOURS.flatMap((colour) => KINDS.map((row, i) => [4001 + 100 * colour + i, [row]])),
]);
