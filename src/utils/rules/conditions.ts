// Conditions of the configuration: whether they hold and how they read.

import { cm, gd } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { ConditionType as T } from '../../tables/conditions.ts';
import type { ConditionRow } from '../../tables/rules.ts';
import { careerOf } from '../careers.ts';
import { Lang } from '../Lang.ts';
import { pairs, splitNum } from '../packed.ts';
import { haveHero } from './roles.ts';

type Fighter = { career: number; attribute: Readonly<Record<number, number | undefined>> };
/** The upper end of the own attack. */
const attackOf = ({ career, attribute }: Fighter): number => attribute[careerOf(career).attack[1]] ?? 0;
const knows = (skills: typeof gd.skill.roleSkillObject, param: string) => {
  const [id = 0, level = 1] = splitNum(param, '#');
  return (skills.skillDic[id]?.level ?? 0) >= level;
};
const HOLDS: Record<number, (param: string) => boolean> = {
  [T.level]: (n) => gd.player.level >= Number(n),
  [T.levelAtMost]: (n) => gd.player.level <= Number(n),
  [T.rebirth]: (n) => gd.player.reinId >= Number(n),
  [T.career]: (n) => gd.player.career === Number(n),
  [T.sex]: (n) => gd.player.sex === Number(n),
  [T.vipLevel]: (n) => gd.player.vipLevel >= Number(n),
  [T.power]: (n) => gd.player.power >= Number(n),
  [T.attack]: (n) => attackOf(gd.player) >= Number(n),
  [T.skill]: (param) => knows(gd.skill.roleSkillObject, param),
  [T.hero]: () => haveHero(),
  [T.heroLevel]: (n) => gd.hero.level >= Number(n),
  [T.heroRebirth]: (n) => gd.hero.reinId >= Number(n),
  [T.heroPower]: (n) => gd.hero.power >= Number(n),
  [T.heroAttack]: (n) => attackOf(gd.hero) >= Number(n),
  [T.heroSkill]: (param) => knows(gd.skill.heroSkillObject, param),
  [T.guild]: () => gd.union.haveUnion,
  [T.openDay]: (n) => gd.serv.openDay >= Number(n),
  [T.createDay]: (n) => gd.serv.createDay >= Number(n),
  [T.merged]: () => gd.serv.hefuTime > 0,
  [T.platform]: (list) => splitNum(list, '#').includes(Number(gameVars.platform)),
};

/** Conditions that somebody has asked for, and whether they held. */
export type Answers = Map<ConditionRow, boolean>;
let heard: Answers | null = null;
/** Writes down what is asked for meanwhile. */
export function notingAnswers(answers: Answers, run: () => void): void {
  const outer = heard;
  heard = answers;
  try {
    run();
  } finally {
    heard = outer;
  }
}
/** A type that this client does not know holds for nobody. */
const holds = (row: ConditionRow) => HOLDS[row.conditionType]?.(row.conditionParam) ?? false;
/** Asks them all again, and tells whether any answer is another one now. */
export function askAgain(answers: Answers): boolean {
  const changed = [...answers].filter(([row, held]) => holds(row) !== held);
  for (const [row, held] of changed) answers.set(row, !held);
  return changed.length > 0;
}
export function checkACondition(row: ConditionRow): boolean {
  const answer = holds(row);
  // What a part of it learns anew isn't drawn everywhere yet.
  if (heard && !heard.has(row)) heard.set(row, answer);
  return answer;
}

/** The first listed condition that does not hold, 0 when all do. */
export const returnCondition = (conditions: string | undefined): number =>
  splitNum(conditions, '&').find((id) => {
    const row = cm.conditions[id];
    return row && !checkACondition(row);
  }) ?? 0;
/** Ids of `cm.conditions` joined by "&"; nothing to ask holds. */
export const checkCondition = (conditions: string | undefined): boolean => returnCondition(conditions) === 0;

export function getConditionShow(id: number): string {
  const row = cm.conditions[id];
  if (!row) return '';
  const { conditionType: type, conditionParam: param, show = 0 } = row;
  const tell = (...values: unknown[]) => Lang.get(cm.lang[show]?.text ?? row.txt ?? '', ...values);
  if (type === T.attack) return tell(careerOf(gd.player.career).power, param);
  if (type === T.heroAttack) return tell(careerOf(gd.hero.career).power, param);
  if (type === T.career || type === T.hero || type === T.sex) return row.txt ?? '';
  if (param && (type === T.skill || type === T.heroSkill)) {
    const [skill = 0, level] = splitNum(param, '#');
    return tell(cm.skill[skill]?.name, level);
  }
  return tell(param);
}
export const getConditionListShow = (conditions: string | undefined): string => splitNum(conditions, '&').map(getConditionShow).join('，');
/** The text of the first one that does not hold. */
export const getDiscontentCondition = (conditions: string | undefined): string => getConditionShow(returnCondition(conditions));

/** Why an event of the calendar would refuse the player; nothing when it lets her in. */
export function lackForEvent(activityId: number): string {
  const { level = 0, condition } = cm.gameactive[activityId] ?? {};
  return gd.player.level < level ? `${level}级开启` : getDiscontentCondition(condition);
}

/** Whether the bag can pay every item of "id#count&id#count", bound twins counted. */
export const checkCostItems = (cost: string | undefined): boolean =>
  pairs(cost).every(([id, count]) => gd.bag.getCount(id, { merge: true, plain: true }) >= count);
