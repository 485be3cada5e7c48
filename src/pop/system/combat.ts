// The options of automatic fighting: what everybody has, and what belongs to a career.
import { cm, gd } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import { Logic } from '../../utils/Logic.ts';

/**
 * One option as data. The page decides from the optional fields how a cell looks and whether it is
 * offered.
 */
export type CombatRow = {
  /**
   * Not unique across careers: 1243 stands under both 1 and 3 with different names, so a row must
   * be looked up within its career.
   */
  id: number;
  str: string;
  /** Explains it. */
  tips?: string;
  /** The player chooses a skill for it. */
  showSkill?: true;
  /** Its value is shown, and this text behind it. */
  showValue?: true;
  /**
   * The two texts enclose the value: with 50 the healing row reads '生命值低于', 50, '%时使用'.
   */
  str1?: string;
  hideUnderLine?: true;
  /** Offered only when that holds. */
  offered?: () => boolean;
};
/**
 * A missing explanation is made from the name, so `row(1242, '自动召唤英雄')` explains itself as
 * '勾选后，自动召唤英雄'. `more` is spread last and can override any field.
 */
const row = (id: number, str: string, tips = `勾选后，${str}`, more: Partial<CombatRow> = {}): CombatRow => ({ id, str, tips, ...more });

/** Rows of `cm.global` with a condition: without the first nobody is kept out, without the second nobody is let in. */
const [OPEN, LATER] = [11805, 18801];
/**
 * A function, so the condition is tested when somebody asks and not when the module loads.
 */
const open = () => Logic.checkCondition(cm.global[OPEN]?.value);
/**
 * The row's presence is tested first, because a missing condition would otherwise let everybody
 * in, as it does for `open`.
 */
const later = () => cm.global[LATER] !== undefined && Logic.checkCondition(cm.global[LATER]?.value);
/**
 * Gives back a test for one skill, which reads the present level when called. A skill that is not
 * in the dictionary counts as level 0, thus not learned.
 */
const learned = (skill: number) => () => (gd.skill.roleSkillObject.skillDic[skill]?.level ?? 0) > 0;

/**
 * Name and explanation both come from the skill's name; the condition is required here, unlike in
 * `row`.
 */
const casts = (id: number, skill: string, offered: () => boolean) => row(id, `自动${skill}`, `勾选后，自动释放${skill}`, { offered });
/**
 * Differs from `casts` only in the wording of the explanation.
 */
const then = (id: number, skill: string, offered: () => boolean) => row(id, `自动${skill}`, `勾选后，则自动释放${skill}`, { offered });
/**
 * The same two row objects are spread into all three careers, so changing one would change it for
 * each of them.
 */
const everyone = [casts(2020, '阴阳神决', learned(15001)), casts(2021, '鬼影迷踪', learned(14031))];
const chosen = { showSkill: true } as const;

/**
 * These rows carry no condition, in contrast to many of those kept by career.
 */
export const GENERAL: readonly CombatRow[] = [
  row(1199, '自动走位', '勾选后，在战斗中会自动走位，边跑边打'),
  row(1200, '持续攻击', '勾选后，使用技能会一直以该技能进行攻击'),
  row(1155, '屏蔽特效', '勾选后，屏蔽其他玩家的技能特效'),
  row(1201, '屏蔽阵法', '勾选后，屏蔽其他玩家阵法特效'),
  row(1153, '屏蔽玩家', '勾选后，屏蔽所有玩家的模型'),
  row(1156, '屏蔽怪物', '勾选后，屏蔽普通怪物的模型'),
  row(1154, '屏蔽己方玩家', '勾选后，屏蔽已方玩家的模型'),
  row(1242, '自动召唤英雄'),
  row(1116, '自动合击', '勾选后，自动释放合击'),
  row(1120, '合击震屏', '勾选后，释放合击震屏'),
];
/** By career. */
export const CAREERS: Record<number, readonly CombatRow[]> = {
  1: [
    row(1203, '移动刺杀', '勾选后，会在战斗中自动移动到刺杀位攻击'),
    row(1204, '自动烈火', '勾选后，当烈火可释放时，自动释放烈火'),
    row(1205, '自动逐日', '勾选后，自动释放逐日剑法'),
    row(1206, '隔位刺杀', '勾选后，首次刺杀时会对在刺杀位进行攻击'),
    row(1207, '智能半月', '勾选后，当周围有2个以上攻击目标时，会使用半月弯刀进行攻击'),
    row(1208, '自动开天', '勾选后，自动释放开天剑法'),
    row(1209, '智能野蛮', '勾选后，点击和下滑为直接释放野蛮，上滑为走位野蛮', { offered: () => Capability.mobileUI }),
    row(1210, '烈火提示', '勾选后，释放烈火剑法有提示'),
    row(1211, '逐日提示', '勾选后，释放逐日剑法有提示'),
    casts(1241, '十步一杀', open),
    casts(1243, '擒龙手', later),
    ...everyone,
    casts(2022, '冰龙怒涛', learned(11801)),
  ],
  2: [
    row(1212, '自动开盾', '勾选后，在魔法盾消失后会自动释放魔法盾'),
    row(1213, '自动火墙', '勾选后，如果目标位置有多个怪物，则自动释放火墙'),
    row(1214, '单体技能', '勾选后，只使用当前设置的单体技能', chosen),
    row(1215, '群怪技能', '勾选后，对目标位置有多个怪物时，只使用当前设置的群体技能', chosen),
    then(1239, '狂雷紫电', open),
    then(2018, '分身术', later),
    ...everyone,
    casts(2023, '冰霜群雨', learned(12201)),
  ],
  3: [
    row(1216, '自动施毒', '勾选后，会自动对目标使用施毒术'),
    row(1217, '自动幽灵盾', '勾选后，未存在幽灵盾的情况下，自动使用幽灵盾'),
    row(1218, '自动神圣战甲术', '勾选后，未存在神圣战甲术情况下，自动使用神圣战甲术'),
    { id: 1219, str: '生命值低于', str1: '%时使用', showSkill: true, showValue: true, hideUnderLine: true },
    row(1220, '自动召唤', '勾选后，在无召唤物的情况下，自动使用选定的召唤技能', chosen),
    row(1221, '单体技能', '勾选后，只使用当前设置的单体技能', chosen),
    row(1222, '技能间隔接平砍', '勾选后，在释放技能间隔期间，使用普通攻击'),
    row(1223, '治愈术治疗自己', '勾选后，使用治愈术目标默认为自己'),
    row(1224, '自动真气', '勾选后，自动释放无极真气'),
    row(1240, '自动召唤骨龙', '勾选后，自动召唤骨龙', { offered: open }),
    casts(1243, '飓风破', later),
    ...everyone,
    casts(2024, '死亡魔眼', learned(13201)),
  ],
};
