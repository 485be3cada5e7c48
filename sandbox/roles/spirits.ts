// Who stands by a role: war spirits and guardians. Models are beasts of the world, see sandbox/art/models.ts.
import { Buffs } from '../world/buffs.ts';
import { type Gift, gift } from './gifts.ts';

type Spirit = { name: string; model: number; icon: string; talent: string; gives: (level: number) => Gift };
export const spirits: readonly Spirit[] = [
  { name: '苍龙', model: 4110, icon: 'dragon-head', talent: '龙吟', gives: gift.critical },
  { name: '雪狼', model: 4105, icon: 'wolf-head', talent: '狼袭', gives: (level) => gift.speed(level * 10) },
  { name: '焰蝠', model: 4103, icon: 'bat-wing', talent: '吸血', gives: (level) => gift.drain(level / 2) },
  { name: '玄岩', model: 4009, icon: 'rock-golem', talent: '不动', gives: (level) => gift.spares(level / 2) },
  { name: '幽蛛', model: 4106, icon: 'spider-web', talent: '毒牙', gives: gift.poisons },
  { name: '赤龙', model: 4010, icon: 'spiked-dragon-head', talent: '焚天', gives: gift.burns },
];
export const SPIRIT_LEVELS = 30;
export const SPIRIT_TALENTS = 6;

export const guardians: readonly Spirit[] = [
  { name: '月兔', model: 4102, icon: 'rabbit', talent: '月华', gives: (level) => gift.rests(level * 10) },
  { name: '幽菇', model: 4104, icon: 'super-mushroom', talent: '孢雾', gives: (level) => gift.poisonsBack(level * 4) },
  { name: '骨将', model: 4108, icon: 'skeleton', talent: '不灭', gives: (level) => gift.clings(level * 4) },
  { name: '熔岩巨灵', model: 4109, icon: 'rock-golem', talent: '熔甲', gives: (level) => gift.burnsBack(level * 4) },
  { name: '炎魔', model: 4107, icon: 'imp', talent: '业火', gives: (level) => gift.burns(level * 2) },
  { name: '雷影', model: 4005, icon: 'wolf-howl', talent: '惊雷', gives: gift.thunders },
];
export const STARS = 5;
export const STAGES = 4;
export const GUARDIAN_TALENTS = 5;
/** Rows of a guardian: 0 asleep, then star by star. */
export const guardianId = (type: number, step: number): number => type * 100 + step;
export const guardianTalent = (type: number, level: number): number => 50_000 + type * 10 + level;
/** One skill with each of the first three stages, two guardians sharing a set: now and then they cast it for whom they guard. */
const SKILLS: readonly (readonly (readonly [skill: number, gives: Gift])[])[] = [
  [
    [12031, gift.wards(Buffs.shield, 2)],
    [13031, gift.rests(20)],
    [12021, gift.thunders(1)],
  ],
  [
    [13041, gift.wards(Buffs.ghosts, 2)],
    [13021, gift.poisons(2)],
    [12141, gift.burns(2)],
  ],
  [
    [13051, gift.wards(Buffs.armour, 2)],
    [13071, gift.wards(Buffs.breath, 2)],
    [12131, gift.thunders(1)],
  ],
];
const lessonsOf = (type: number) => SKILLS[type % SKILLS.length] ?? [];
export const guardianLessons = (type: number): readonly number[] => lessonsOf(type).map(([skill]) => skill);
/** Of those that it has learned by that stage. */
export const guardianCasts = (type: number, stage: number): readonly Gift[] =>
  lessonsOf(type)
    .slice(0, stage)
    .map(([, gives]) => gives);

/** Effects of the scene that show them. */
export const spiritEffect = (id: number): number => 30_000 + id;
export const guardianEffect = (type: number): number => 30_100 + type;
