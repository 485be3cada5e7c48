// What the player could raise now: a row each, with the link that leads there.
import type { AnglerData } from '../data/AnglerData.ts';
import { cm, gd, uim } from '../globals.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { splitNum } from '../utils/packed.ts';
import { buttonOf } from './mainMenu.ts';

export type Upgrade = {
  name: string;
  /** "1#window#tab", or "2#deliver" to an NPC. */
  link: string;
  /** The question that is asked before, 0 for none. */
  alert: QuestionId | 0;
};
type Row = readonly [name: string, link: string, lit: (dots: AnglerData) => unknown, alert?: QuestionId];
/** Asks before the player is taken to another place. */
const TRAVEL = QuestionId.travelForUpgrade;

const ROWS: readonly Row[] = [
  ['装备神铸', '1#560#3', (a) => a.shenZhuHint || a.heroshenzhuHint],
  ['装备强星', '1#513#0', (a) => a.forgeReinForce || a.forgeReinForceHero],
  ['转生提升', '1#507#0', (a) => a.role_rein_lianzhi || a.role_rein_levelup || a.hero_rein_levelup],
  ['觉醒提升', '1#560#0', (a) => a.zhuHunHint || a.herozhuhunHint],
  ['神器融合', '1#560#1', (a) => a.starArmBuild || a.herostarArmBuild],
  ['合成提升', '1#518#0', (a) => a.forgeCompound],
  ['神鼎提升', '1#327', (a) => a.ningDanHint],
  ['传说提升', '1#329', (a) => a.lianhunHint || a.lianhunHeroHint],
  ['境界提升', '1#564#0', (a) => a.qiegeAnger || a.sxdHint1 || a.sxdHint2 || a.sxdHint3],
  ['战灵提升', '1#573#0', (a) => a.zhanlingHint || a.zhanlingHeroHint || a.zhanlingTfHint || a.zhanlingTfHeroHint],
  ['神宝提升', '1#557#5', (a) => a.shenbaoHint || a.shenbaoHeroHint],
  [
    '法阵提升',
    '2#212721',
    (a) => a.wingLvlUp !== 0 || a.wingHeroLvUp || a.WingEquipUp || a.heroWingEquipUp || a.footLvlUp || a.footHeroLvUp,
    TRAVEL,
  ],
  ['血魔圣体', '2#212391', (a) => a.treasureMoAnger || a._treasureMoAnger, TRAVEL],
  ['金刚神体', '2#212391', (a) => a.treasureShenAnger || a._treasureShenAnger, TRAVEL],
  ['提升封号', '2#21447', (a) => a.junxian || a.herojunxian, TRAVEL],
  ['会员工资', '2#2214671', (a) => a.cardreward === 0, TRAVEL],
  ['天赋提升', '2#21448', (a) => a.skill_tf === 1, TRAVEL],
  ['炼魂提升', '2#11049', (a) => a.allforgestage === 1, TRAVEL],
];
const leadsSomewhere = (link: string): boolean => {
  const [kind, target = 0] = splitNum(link, '#');
  return kind === 1 ? uim.has(target) && (buttonOf(target)?.level ?? 1) <= gd.player.level : !!cm.deliver[target];
};

/** Those whose dot is lit, in the order of the table. */
export const possibleUpgrades = (): Upgrade[] =>
  ROWS.filter(([, link, lit]) => lit(gd.angler) && leadsSomewhere(link)).map(([name, link, , alert]) => ({
    name,
    link,
    alert: alert ?? 0,
  }));
