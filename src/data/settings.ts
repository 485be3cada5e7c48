// The player's settings: every one that the client knows by name, and how the settings window offers it.
import { GlobalId } from '../tables/names/global.ts';

/** The lists of the settings window. */
export type SettingList = 'basic' | 'sliders' | 'player' | 'hero' | 'potions' | 'fight' | 'career';
/** A condition of `cm.global`, and whether it holds when the tables don't have it. */
type Gate = { row: GlobalId; missing: boolean };

export type SettingRow = {
  id: number;
  /** Where it is offered; the rest is changed elsewhere. */
  list?: SettingList;
  str?: string;
  /** The text behind its value. */
  str1?: string;
  /** Explains it. */
  tips?: string;
  /** The player chooses a skill for it. */
  showSkill?: true;
  showValue?: true;
  hideUnderLine?: true;
  /** Only this career has it. */
  career?: 1 | 2 | 3;
  /** Offered only when all of these hold. */
  gate?: Gate;
  learned?: number;
  touch?: true;
  /** What a new role starts with; off otherwise. */
  on?: true;
  value?: number;
  /** The numbers that can be chosen, 0 to 100 when it says nothing. */
  from?: number;
  to?: number;
  step?: number;
  /** On when the player lets the game draw less: it takes away what others add, and nobody's own look. */
  fast?: true;
};

/** How much larger or smaller the world can be drawn, in per cent. */
export const ZOOM = { from: 80, to: 140 } as const;
const open: Gate = { row: GlobalId.lastSkillCasts, missing: true };
const later: Gate = { row: GlobalId.laterSkillCasts, missing: false };
const casts = (id: number, skill: string, more: Partial<SettingRow> = {}): SettingRow => ({
  id,
  list: 'career',
  str: `自动${skill}`,
  tips: `勾选后，自动释放${skill}`,
  ...more,
});
const warrior = { list: 'career', career: 1 } as const;
const mage = { list: 'career', career: 2 } as const;
const taoist = { list: 'career', career: 3 } as const;

const rows = {
  // What is shown and heard.
  names: { id: 1192, list: 'basic', str: '显示名字', on: true },
  lifeNumbers: { id: 1149, list: 'basic', str: '显示血量数值', on: true },
  titles: { id: 1159, list: 'basic', str: '显示称号徽章', on: true },
  hideHurts: { id: 1193, list: 'basic', str: '屏蔽伤害飘字' },
  hideGains: { id: 1151, list: 'basic', str: '屏蔽属性提示' },
  muteMusic: { id: 1194, list: 'basic', str: '关闭背景音乐' },
  lifeBars: { id: 1195, list: 'basic', str: '显示血条', on: true },
  monsterNames: { id: 1131, list: 'basic', str: '显示怪物名字', on: true },
  militaryRanks: { id: 1158, list: 'basic', str: '显示军衔', on: true },
  hideSummoned: { id: 1172, list: 'basic', str: '屏蔽他人召唤物', fast: true },
  muteSounds: { id: 1196, list: 'basic', str: '关闭游戏音效' },
  realLooks: { id: 1171, list: 'basic', str: '显示玩家外观', on: true },
  hideBanners: { id: 1197, list: 'basic', str: '屏蔽滚动公告' },
  careerLevels: { id: 1198, list: 'basic', str: '显示职业等级', on: true },
  hideHorns: { id: 1238, list: 'basic', str: '屏蔽跨服喇叭' },
  simpleMonsters: { id: 2007, list: 'basic', str: '简化怪物模型' },
  realHats: { id: 2008, list: 'basic', str: '显示真实头饰', on: true },
  leaveFreeGoods: { id: 2009, list: 'basic', str: '不捡无主物品' },
  hidePets: { id: 2010, list: 'basic', str: '屏蔽他人宠物', fast: true },
  savePower: { id: 2019, list: 'basic', str: '省电模式' },
  musicVolume: { id: 1183, list: 'sliders', str: '音乐音量 ', str1: '%', value: 100 },
  soundVolume: { id: 1184, list: 'sliders', str: '音效音量 ', str1: '%', value: 100 },
  zoom: { id: 1185, list: 'sliders', str: '画面缩放 ', str1: '%', value: 100, ...ZOOM, step: 10 },

  // What is done by itself when life or magic run low, and the potions that may be used for it.
  randomStone: { id: 1140, list: 'player', str: '角色生命低于', str1: '%, 自动使用随机石', value: 15 },
  returnStone: { id: 1170, list: 'player', str: '角色生命低于', str1: '%, 自动使用回城石', value: 10 },
  instantLife: { id: 1187, list: 'player', str: '角色生命低于', str1: '%, 使用瞬回药', on: true, value: 30 },
  instantMagic: { id: 1188, list: 'player', str: '角色魔法低于', str1: '%, 使用瞬回药', on: true, value: 20 },
  takeHeroBack: { id: 2015, list: 'hero', str: '英雄生命低于', str1: '%, 自动收回', value: 20 },
  heroInstantLife: { id: 2012, list: 'hero', str: '英雄生命低于', str1: '%, 使用瞬回药', on: true, value: 30 },
  heroInstantMagic: { id: 2013, list: 'hero', str: '英雄魔法低于', str1: '%, 使用瞬回药', on: true, value: 20 },
  // They are called like the potions of `constants.chiyaoItem`.
  potion1: { id: 1230, list: 'potions', on: true },
  potion2: { id: 1231, list: 'potions', on: true },
  potion3: { id: 1232, list: 'potions', on: true },
  potion4: { id: 1233, list: 'potions', on: true },
  potion5: { id: 1234, list: 'potions', on: true },
  potion6: { id: 1235, list: 'potions', on: true },
  potion7: { id: 1236, list: 'potions', on: true },
  potion8: { id: 1237, list: 'potions', on: true },

  // Fights.
  keepMoving: { id: 1199, list: 'fight', str: '自动走位', tips: '勾选后，在战斗中会自动走位，边跑边打' },
  keepSkill: { id: 1200, list: 'fight', str: '持续攻击', tips: '勾选后，使用技能会一直以该技能进行攻击' },
  hideEffects: { id: 1155, list: 'fight', str: '屏蔽特效', tips: '勾选后，屏蔽其他玩家的技能特效', fast: true },
  hideFormations: { id: 1201, list: 'fight', str: '屏蔽阵法', tips: '勾选后，屏蔽其他玩家阵法特效', fast: true },
  hidePlayers: { id: 1153, list: 'fight', str: '屏蔽玩家', tips: '勾选后，屏蔽所有玩家的模型' },
  hideMonsters: { id: 1156, list: 'fight', str: '屏蔽怪物', tips: '勾选后，屏蔽普通怪物的模型' },
  hideAllies: { id: 1154, list: 'fight', str: '屏蔽己方玩家', tips: '勾选后，屏蔽已方玩家的模型' },
  callHero: { id: 1242, list: 'fight', str: '自动召唤英雄', tips: '勾选后，自动召唤英雄', on: true },
  combined: { id: 1116, list: 'fight', str: '自动合击', tips: '勾选后，自动释放合击' },
  shake: { id: 1120, list: 'fight', str: '合击震屏', tips: '勾选后，释放合击震屏' },

  thrustPlace: { id: 1203, ...warrior, str: '移动刺杀', tips: '勾选后，会在战斗中自动移动到刺杀位攻击' },
  fireSword: { id: 1204, ...warrior, str: '自动烈火', tips: '勾选后，当烈火可释放时，自动释放烈火', on: true },
  sunSword: { id: 1205, ...warrior, str: '自动逐日', tips: '勾选后，自动释放逐日剑法', on: true },
  thrust: { id: 1206, ...warrior, str: '隔位刺杀', tips: '勾选后，首次刺杀时会对在刺杀位进行攻击', on: true },
  halfMoon: { id: 1207, ...warrior, str: '智能半月', tips: '勾选后，当周围有2个以上攻击目标时，会使用半月弯刀进行攻击', on: true },
  skySword: { id: 1208, ...warrior, str: '自动开天', tips: '勾选后，自动释放开天剑法', on: true },
  smartCharge: { id: 1209, ...warrior, str: '智能野蛮', tips: '勾选后，点击和下滑为直接释放野蛮，上滑为走位野蛮', touch: true },
  fireSwordHint: { id: 1210, ...warrior, str: '烈火提示', tips: '勾选后，释放烈火剑法有提示' },
  sunSwordHint: { id: 1211, ...warrior, str: '逐日提示', tips: '勾选后，释放逐日剑法有提示' },
  tenSteps: casts(1241, '十步一杀', { career: 1, gate: open, on: true }),
  dragonGrip: casts(1243, '擒龙手', { career: 1, gate: later, on: true }),

  shield: { id: 1212, ...mage, str: '自动开盾', tips: '勾选后，在魔法盾消失后会自动释放魔法盾', on: true },
  fireWall: { id: 1213, ...mage, str: '自动火墙', tips: '勾选后，如果目标位置有多个怪物，则自动释放火墙', on: true },
  mageSingle: { id: 1214, ...mage, str: '单体技能', tips: '勾选后，只使用当前设置的单体技能', showSkill: true },
  mageGroup: { id: 1215, ...mage, str: '群怪技能', tips: '勾选后，对目标位置有多个怪物时，只使用当前设置的群体技能', showSkill: true },
  thunder: casts(1239, '狂雷紫电', { career: 2, tips: '勾选后，则自动释放狂雷紫电', gate: open, on: true }),
  double: casts(2018, '分身术', { career: 2, tips: '勾选后，则自动释放分身术', gate: later, on: true }),

  poison: { id: 1216, ...taoist, str: '自动施毒', tips: '勾选后，会自动对目标使用施毒术', on: true },
  ghostShield: { id: 1217, ...taoist, str: '自动幽灵盾', tips: '勾选后，未存在幽灵盾的情况下，自动使用幽灵盾', on: true },
  holyArmour: { id: 1218, ...taoist, str: '自动神圣战甲术', tips: '勾选后，未存在神圣战甲术情况下，自动使用神圣战甲术', on: true },
  heal: { id: 1219, ...taoist, str: '生命值低于', str1: '%时使用', showSkill: true, showValue: true, hideUnderLine: true, on: true },
  summon: { id: 1220, ...taoist, str: '自动召唤', tips: '勾选后，在无召唤物的情况下，自动使用选定的召唤技能', showSkill: true, on: true },
  taoistSingle: { id: 1221, ...taoist, str: '单体技能', tips: '勾选后，只使用当前设置的单体技能', showSkill: true },
  plainBetween: { id: 1222, ...taoist, str: '技能间隔接平砍', tips: '勾选后，在释放技能间隔期间，使用普通攻击', on: true },
  healOneself: { id: 1223, ...taoist, str: '治愈术治疗自己', tips: '勾选后，使用治愈术目标默认为自己', on: true },
  trueBreath: { id: 1224, ...taoist, str: '自动真气', tips: '勾选后，自动释放无极真气', on: true },
  boneDragon: { id: 1240, ...taoist, str: '自动召唤骨龙', tips: '勾选后，自动召唤骨龙', gate: open, on: true },
  /** The warriors' `dragonGrip` is the same setting. */
  whirlwind: casts(1243, '飓风破', { career: 3, gate: later, on: true }),

  yinYang: casts(2020, '阴阳神决', { learned: 15001 }),
  ghostSteps: casts(2021, '鬼影迷踪', { learned: 14031 }),
  iceDragon: casts(2022, '冰龙怒涛', { career: 1, learned: 11801, on: true }),
  frostRain: casts(2023, '冰霜群雨', { career: 2, learned: 12201, on: true }),
  deathEye: casts(2024, '死亡魔眼', { career: 3, learned: 13201, on: true }),

  // Changed where they are used.
  /** The kind of goal that was last announced. */
  announcedGoal: { id: 1127 },
  guildNames: { id: 1160 },
  skillDial: { id: 1174 },
  /** The highest tier of pieces that the treasure hunt's store shows. */
  huntTier: { id: 1175, on: true, value: 13 },
  /** What the main screen shows of the divine stars: goals, the next level, or nothing. */
  starGoals: { id: 1176, on: true },
  plainCells: { id: 1181 },
  callsForHelp: { id: 1225, on: true },
  shownWear: { id: 2004 },
  heroShownWear: { id: 2014 },
  ride: { id: 2005 },
  autoSale: { id: 2006 },
  /** The character pages clip the figure to its frame. */
  clippedFigure: { id: 2016 },
} satisfies Record<string, SettingRow>;

export const SETTINGS: readonly SettingRow[] = Object.values(rows);
export const SettingId = Object.fromEntries(Object.entries(rows).map(([name, { id }]) => [name, id])) as Readonly<
  Record<keyof typeof rows, number>
>;
export const settingsIn = (list: SettingList): readonly SettingRow[] => SETTINGS.filter((row) => row.list === list);
