// The skills that can be learned: ten for each career, a few that every player learns, and the combined ones of player and hero.
import { SettingId } from '../../src/data/settings.ts';
import { SkillKind, type SkillRow } from '../../src/tables/skills.ts';
import { type Gift, gift } from './gifts.ts';

export type Lesson = SkillRow & {
  /** The level from which a role knows it; each further skill level comes ten levels later. */
  from: number;
  mp: number;
  cd: number;
  hurt: number;
  about: string;
  /** What a level does, where it is neither a hurt nor a spell that grows; of a passive skill, what it gives. */
  does?: (level: number) => Gift;
  /** The skill from which it breaks through: nobody learns it otherwise. */
  beyond?: number;
};
export const SKILL_LEVELS = 5;
/** What each level of a skill makes of its hurts, and of whatever else it does. */
export const strengthAt = (level: number): number => 1 + 0.15 * (level - 1);
const { single, group, help } = SkillKind;

type Told = Pick<Lesson, 'from' | 'kind' | 'range' | 'mp' | 'cd' | 'hurt' | 'about'> & Partial<Lesson>;
const lesson = (cls: number, id: number, name: string, icon: string, told: Told): Lesson => ({
  id,
  name,
  icon,
  cls,
  releaseType: 1,
  area: 0,
  commonCd: 1,
  ...told,
});

const warrior = (id: number, name: string, icon: string, told: Told) => lesson(1, id, name, icon, told);
const mage = (id: number, name: string, icon: string, told: Told) => lesson(2, id, name, icon, told);
const taoist = (id: number, name: string, icon: string, told: Told) => lesson(3, id, name, icon, told);
/** Whatever the career; heroes don't learn it. */
const shared = (id: number, name: string, icon: string, told: Told) => lesson(0, id, name, icon, told);
/** From this level on 阴阳神决 takes away fire, too. */
export const QUELLS = 4;
const combined = (cls: number, id: number, name: string, icon: string, about: string): Lesson =>
  lesson(cls, id, name, icon, { from: 60, kind: group, range: 7, area: 3, mp: 0, cd: 1000, hurt: 800, about });

const taught: readonly Lesson[] = [
  // What everybody can do; nobody has to learn it.
  lesson(0, 10101, '普通攻击', 'punch', {
    from: 0,
    kind: single,
    range: 1,
    mp: 0,
    cd: 0,
    hurt: 100,
    about: '赤手空拳，或是手里有什么就用什么。',
  }),

  warrior(11011, '劈山式', 'sword-slice', {
    from: 1,
    kind: single,
    range: 1,
    mp: 4,
    cd: 1200,
    hurt: 130,
    about: '力从脚下起，一剑劈到底。',
  }),
  warrior(11031, '刺杀剑术', 'saber-slash', {
    from: 12,
    kind: single,
    range: 2,
    mp: 6,
    cd: 1500,
    hurt: 150,
    auto: SettingId.thrust,
    about: '剑气透过一人，伤到他身后。',
  }),
  warrior(11041, '半月弯刀', 'crescent-blade', {
    from: 18,
    kind: group,
    range: 1,
    area: 1,
    mp: 8,
    cd: 1800,
    hurt: 120,
    auto: SettingId.halfMoon,
    about: '刀光如半月，扫过身前数敌。',
  }),
  warrior(11051, '野蛮冲撞', 'shield-bash', {
    from: 24,
    kind: help,
    range: 4,
    releaseType: 2,
    mp: 12,
    cd: 8000,
    hurt: 50,
    about: '低头就冲，拦路的都得让开。',
  }),
  warrior(11061, '烈火剑法', 'flaming-trident', {
    from: 35,
    kind: single,
    range: 1,
    mp: 20,
    cd: 10000,
    hurt: 320,
    auto: SettingId.fireSword,
    about: '剑上起火，一击要人半条命。',
  }),
  warrior(11071, '逐日剑法', 'sunbeams', {
    from: 42,
    kind: single,
    range: 3,
    mp: 24,
    cd: 12000,
    hurt: 300,
    auto: SettingId.sunSword,
    about: '追着太阳的方向，刺出最直的一剑。',
  }),
  warrior(11081, '开天剑法', 'energy-sword', {
    from: 50,
    kind: group,
    range: 3,
    area: 1,
    mp: 30,
    cd: 15000,
    hurt: 280,
    auto: SettingId.skySword,
    about: '举剑过顶，落下时天地分开。',
  }),
  warrior(11091, '擒龙手', 'grab', {
    from: 55,
    kind: help,
    range: 6,
    mp: 24,
    cd: 20000,
    hurt: 40,
    auto: SettingId.dragonGrip,
    about: '隔着老远，把人拽到跟前来说话。',
  }),
  warrior(11101, '十步一杀', 'running-ninja', {
    from: 65,
    kind: single,
    range: 6,
    mp: 36,
    cd: 18000,
    hurt: 350,
    auto: SettingId.tenSteps,
    about: '十步之内，事了拂衣。',
  }),
  warrior(11801, '冰龙怒涛', 'frozen-ring', {
    from: 75,
    kind: group,
    range: 5,
    area: 2,
    mp: 48,
    cd: 25000,
    hurt: 400,
    auto: SettingId.iceDragon,
    about: '寒潮自剑尖涌出，龙吟不绝。',
  }),

  mage(12011, '灵火弹', 'burning-dot', { from: 1, kind: single, range: 7, mp: 5, cd: 1200, hurt: 130, about: '指尖一点火，飞得比箭快。' }),
  mage(12021, '雷光咒', 'lightning-trio', { from: 12, kind: single, range: 7, mp: 9, cd: 1400, hurt: 160, about: '晴天里落下的一道雷。' }),
  mage(12031, '魔法盾', 'magic-shield', {
    from: 18,
    kind: help,
    range: 0,
    mp: 30,
    cd: 20000,
    hurt: 0,
    auto: SettingId.shield,
    about: '看不见的壳，挡得住看得见的刀。',
  }),
  mage(12051, '火墙', 'fire-ring', {
    from: 24,
    kind: group,
    range: 7,
    area: 1,
    releaseType: 2,
    mp: 24,
    cd: 6000,
    hurt: 90,
    auto: SettingId.fireWall,
    about: '在地上画一道火，谁也别想过来。',
  }),
  mage(12081, '寒潮', 'snowing', {
    from: 35,
    kind: group,
    range: 7,
    area: 2,
    mp: 32,
    cd: 5000,
    hurt: 180,
    about: '风雪骤至，脚下的路先冻住了。',
  }),
  mage(12131, '狂雷紫电', 'lightning-storm', {
    from: 42,
    kind: group,
    range: 7,
    area: 2,
    mp: 44,
    cd: 9000,
    hurt: 240,
    auto: SettingId.thunder,
    about: '紫色的雷一道接一道，数不过来。',
  }),
  mage(12141, '陨火', 'meteor-impact', {
    from: 50,
    kind: group,
    range: 7,
    area: 2,
    releaseType: 2,
    mp: 60,
    cd: 15000,
    hurt: 320,
    about: '天上掉下来的，从来不都是好事。',
  }),
  mage(12151, '移形', 'teleport', {
    from: 55,
    kind: help,
    range: 7,
    releaseType: 2,
    mp: 30,
    cd: 12000,
    hurt: 0,
    about: '一眨眼，人已经在别处。',
  }),
  mage(12161, '分身术', 'mirror-mirror', {
    from: 65,
    kind: help,
    range: 0,
    mp: 80,
    cd: 60000,
    hurt: 0,
    auto: SettingId.double,
    about: '两个我，一个比一个像。',
  }),
  mage(12201, '冰霜群雨', 'ice-spear', {
    from: 75,
    kind: group,
    range: 7,
    area: 3,
    mp: 90,
    cd: 25000,
    hurt: 400,
    auto: SettingId.frostRain,
    about: '冰做的雨，落下来就不肯化。',
  }),

  taoist(13011, '朱砂符', 'talisman-敕', {
    from: 1,
    kind: single,
    range: 7,
    mp: 5,
    cd: 1300,
    hurt: 145,
    about: '黄纸朱砂，贴谁谁知道。',
  }),
  taoist(13021, '施毒术', 'poison-bottle', {
    from: 12,
    kind: single,
    range: 7,
    mp: 8,
    cd: 4000,
    hurt: 60,
    auto: SettingId.poison,
    about: '慢慢来，不着急。',
  }),
  taoist(13031, '治愈术', 'healing', {
    from: 18,
    kind: help,
    range: 7,
    mp: 18,
    cd: 9000,
    hurt: 0,
    auto: SettingId.heal,
    about: '掌心温热，伤口自己合上。',
  }),
  taoist(13041, '幽灵盾', 'ghost-ally', {
    from: 24,
    kind: help,
    range: 7,
    area: 2,
    mp: 24,
    cd: 10000,
    hurt: 0,
    auto: SettingId.ghostShield,
    about: '请先走一步的前辈帮忙挡一挡。',
  }),
  taoist(13051, '神圣战甲术', 'breastplate', {
    from: 35,
    kind: help,
    range: 7,
    area: 2,
    mp: 28,
    cd: 10000,
    hurt: 0,
    auto: SettingId.holyArmour,
    about: '金光披身，刀枪难入。',
  }),
  taoist(13061, '召唤灵狐', 'fox', {
    from: 42,
    kind: help,
    range: 0,
    mp: 60,
    cd: 30000,
    hurt: 0,
    auto: SettingId.summon,
    about: '它听得懂人话，只是不爱搭理。',
  }),
  taoist(13071, '无极真气', 'yin-yang', {
    from: 50,
    kind: help,
    range: 0,
    mp: 40,
    cd: 30000,
    hurt: 0,
    auto: SettingId.trueBreath,
    about: '一呼一吸，道法自然。',
  }),
  taoist(13081, '飓风破', 'tornado', {
    from: 55,
    kind: group,
    range: 7,
    area: 2,
    mp: 48,
    cd: 9000,
    hurt: 260,
    auto: SettingId.whirlwind,
    about: '风从袖中来，卷走一片。',
  }),
  taoist(13141, '召唤骨龙', 'dragon-head', {
    from: 65,
    kind: help,
    range: 0,
    mp: 120,
    cd: 60000,
    hurt: 0,
    auto: SettingId.boneDragon,
    about: '睡了三百年，起床气很大。',
  }),
  taoist(13201, '死亡魔眼', 'third-eye', {
    from: 75,
    kind: group,
    range: 7,
    area: 3,
    mp: 90,
    cd: 25000,
    hurt: 400,
    auto: SettingId.deathEye,
    about: '被它看一眼，就当是告别。',
  }),

  shared(14011, '吐纳', 'meditation', {
    from: 52,
    kind: help,
    range: 0,
    mp: 0,
    cd: 0,
    hurt: 0,
    passive: 1,
    does: (level) => gift.rests(5 * level),
    about: '坐着歇脚，站着也歇脚。',
  }),
  shared(14031, '鬼影迷踪', 'two-shadows', {
    from: 60,
    kind: help,
    range: 0,
    mp: 30,
    cd: 30000,
    hurt: 0,
    about: '刀落下的地方，只剩一个影子。',
  }),
  shared(15001, '阴阳神决', 'triple-yin', {
    from: 50,
    kind: help,
    range: 0,
    mp: 30,
    cd: 15000,
    hurt: 0,
    does: (level) => ({ says: level < QUELLS ? '化去身上的毒与流血' : '化去身上的毒、流血、火与剑气' }),
    about: '阴去阳来，身上便干净了。',
  }),

  combined(101, 45041, '破魂斩', 'crossed-swords', '两柄剑，一个念头。'),
  combined(102, 45011, '雷霆一击', 'lightning-helix', '剑走前，雷在后。'),
  combined(103, 45021, '剑符合璧', 'bolt-shield', '符随剑走，剑借符威。'),
  combined(104, 45051, '双星陨火', 'comet-spark', '两颗流星落在同一处。'),
  combined(105, 45031, '焚天毒焰', 'poison-cloud', '火里有毒，毒里有火。'),
  combined(106, 45061, '万灵归宗', 'spark-spirit', '两位道长同时念咒，山里的灵都醒了。'),
];
/** By the skill before. */
export const BREAKTHROUGHS: Record<number, number> = Object.fromEntries(
  [11031, 11061, 11071, 12021, 12081, 12131, 13011, 13081].map((id) => [id, id + 1]),
);
const stronger = (one: Lesson): Lesson[] => {
  const id = BREAKTHROUGHS[one.id];
  return id ? [{ ...one, id, beyond: one.id, name: `${one.name}·极`, hurt: one.hurt * 1.5, about: `${one.about}如今更快，也更重。` }] : [];
};
export const lessons: readonly Lesson[] = [...taught, ...taught.flatMap(stronger)];

/** A level of a skill opens with this level of the role. */
export const levelFor = ({ from }: Lesson, skillLevel: number): number => from + (skillLevel - 1) * 10;
