// The buttons that open the big windows: a row each. A button shows as soon as its window is there.
import type { AnglerData } from '../data/AnglerData.ts';
import { gd } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Capability } from '../shell/Capability.ts';

export type SystemButton = {
  /** Also its picture's. */
  name: string;
  opens: number;
  tab?: number;
  /** When its red dot is lit. */
  hint?: (dots: AnglerData) => unknown;
  /** Not offered by editions that hide purchases. */
  sells?: true;
};
const some = (table: object): boolean => Object.keys(table).length > 0;

const BUTTONS: readonly SystemButton[] = [
  { name: 'btn_bag', opens: 541, hint: (a) => a.bag_hasItemCanBeUse },
  { name: 'btn_role', opens: 501, hint: (a) => a.levelup || a.red_neigong || a.xiuweidan },
  { name: 'btn_skill', opens: 501, tab: 3, hint: (a) => a.role_jn || a.skill_tp },
  { name: 'btn_friend', opens: 526, hint: (a) => a.email_read || a.baodian_read },
  { name: 'btn_rein', opens: 507, hint: (a) => a.role_rein_levelup || a.role_rein_lianzhi || a.hero_rein_levelup },
  {
    name: 'btn_smelt',

    opens: 560,
    hint: (a) =>
      a.zhuHunHint || a.starArmBuild || a.herozhuhunHint || a.herostarArmBuild || a.bagstarArmBuild || a.shenZhuHint || a.heroshenzhuHint,
  },
  {
    name: 'btn_forge',

    opens: 513,
    hint: (a) => a.forgeReinForce || a.forgeReinForceHero || a.forgeRefine || a.forgeXiLianHint || a.forgeXiLianHintHero,
  },
  { name: 'btn_union', opens: 506, hint: (a) => a.unionSkillHint || a.unionDonateHint || (!Capability.mobileUI && a.union_apply) },
  {
    name: 'btn_cosplay',

    opens: 545,
    hint: (a) =>
      a.shenzhuangHint ||
      a.huijiHint ||
      a.shenzhuangHeroHint ||
      a.huijiHeroHint ||
      gd.fame.checkTitleCaoAngle(1) ||
      gd.fame.checkTitleCaoAngle(2) ||
      some(a.cosPlayRedHit) ||
      some(a.cosPlayRedHitHero),
  },
  { name: 'btn_option', opens: 579 },
  { name: 'btn_shangcheng', opens: 520, sells: true },
  { name: 'btn_hecheng', opens: 518, hint: (a) => a.forgeCompound || a.bagHCnumber2 },
  { name: 'btn_paimai', opens: 591, sells: true },
  { name: 'btn_soulpet', opens: 587, hint: (a) => a.soulPetHint },
  { name: 'btn_baoshi', opens: 646, hint: (a) => a.baoshiHint || a.awakeHint || a.baoshiHithero },
  { name: 'btn_douzhuan', opens: 588 },
  { name: 'btn_rank', opens: 529 },
];

/** What this edition offers. */
export function offeredButtons(): readonly SystemButton[] {
  const hides = (gameVars.LMGS && gameVars.isIOS) || gameVars.RKGS;
  return BUTTONS.filter(({ sells }) => !(sells && hides));
}
export const isLit = ({ hint }: SystemButton): boolean => !!hint?.(gd.angler);
