// Who stands by a role: war spirits and guardians. Models are beasts of the world, see sandbox/art/models.ts.
export const spirits = [
  { name: '苍龙', model: 4110, icon: 'dragon-head', talent: '龙吟', about: '攻击时有几率震慑敌人，使其无法移动' },
  { name: '雪狼', model: 4105, icon: 'wolf-head', talent: '狼袭', about: '攻击速度提高，对残血敌人伤害加深' },
  { name: '焰蝠', model: 4103, icon: 'bat-wing', talent: '吸血', about: '造成伤害时恢复自身生命' },
  { name: '玄岩', model: 4009, icon: 'rock-golem', talent: '不动', about: '受到的伤害降低，且不会被击退' },
  { name: '幽蛛', model: 4106, icon: 'spider-web', talent: '缠丝', about: '攻击使敌人减速，最多叠加三层' },
  { name: '赤龙', model: 4010, icon: 'spiked-dragon-head', talent: '焚天', about: '每隔一段时间喷出龙焰，灼烧四周的敌人' },
] as const;
export const SPIRIT_LEVELS = 30;
export const SPIRIT_TALENTS = 6;

export const guardians = [
  { name: '月兔', model: 4102, icon: 'rabbit', talent: '月华', about: '每次升级后恢复全部生命' },
  { name: '幽菇', model: 4104, icon: 'super-mushroom', talent: '孢雾', about: '受到攻击时有几率使敌人中毒' },
  { name: '骨将', model: 4108, icon: 'skeleton', talent: '不灭', about: '死亡时有几率立刻复活' },
  { name: '熔岩巨灵', model: 4109, icon: 'rock-golem', talent: '熔甲', about: '反弹一部分受到的伤害' },
  { name: '炎魔', model: 4107, icon: 'imp', talent: '业火', about: '攻击附带火焰伤害' },
  { name: '雷影', model: 4005, icon: 'wolf-howl', talent: '惊雷', about: '攻击有几率召来落雷' },
] as const;
export const STARS = 5;
export const STAGES = 4;
export const GUARDIAN_TALENTS = 5;
/** Rows of a guardian: 0 asleep, then star by star. */
export const guardianId = (type: number, step: number): number => type * 100 + step;
export const guardianTalent = (type: number, level: number): number => 50_000 + type * 10 + level;
/** One skill with each of the first three stages: shield, healing, thunder and the like, two guardians sharing a set. */
const SKILLS = [
  [12031, 13031, 12021],
  [13041, 13021, 12081],
  [13051, 13071, 12131],
] as const;
export const guardianLessons = (type: number): readonly number[] => SKILLS[type % SKILLS.length] ?? SKILLS[0];

/** Effects of the scene that show them. */
export const spiritEffect = (id: number): number => 30_000 + id;
export const guardianEffect = (type: number): number => 30_100 + type;
