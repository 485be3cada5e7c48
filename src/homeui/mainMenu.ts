// The buttons that open the big windows: a row each. A button shows as soon as its window is there.
import type { AnglerData } from '../data/AnglerData.ts';
import { gd } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';

export type SystemButton = {
  name: string;
  text: string;
  icon: string;
  opens: number;
  tab?: number;
  /** When its red dot is lit. */
  hint?: (dots: AnglerData) => unknown;
  /** Not offered by editions that hide purchases. */
  sells?: true;
};
const some = (table: object): boolean => Object.keys(table).length > 0;

const BUTTONS: readonly SystemButton[] = [
  { name: 'btn_bag', text: '背包', icon: 'hud-bag', opens: 541, hint: (a) => a.bag_hasItemCanBeUse },
  { name: 'btn_role', text: '角色', icon: 'hud-role', opens: 501, hint: (a) => a.levelup || a.red_neigong || a.xiuweidan },
  { name: 'btn_skill', text: '技能', icon: 'hud-skill', opens: 501, tab: 3, hint: (a) => a.role_jn || a.skill_tp },
  { name: 'btn_friend', text: '社交', icon: 'hud-friend', opens: 526, hint: (a) => a.email_read || a.baodian_read },
  { name: 'btn_rein', text: '转生', icon: 'hud-rein', opens: 507, hint: (a) => a.role_rein_levelup || a.role_rein_lianzhi || a.hero_rein_levelup },
  {
    name: 'btn_smelt',
    text: '神炼',
    icon: 'hud-smelt',
    opens: 560,
    hint: (a) =>
      a.zhuHunHint || a.starArmBuild || a.herozhuhunHint || a.herostarArmBuild || a.bagstarArmBuild || a.shenZhuHint || a.heroshenzhuHint,
  },
  {
    name: 'btn_forge',
    text: '锻造',
    icon: 'hud-forge',
    opens: 513,
    hint: (a) => a.forgeReinForce || a.forgeReinForceHero || a.forgeRefine || a.forgeXiLianHint || a.forgeXiLianHintHero,
  },
  { name: 'btn_union', text: '行会', icon: 'hud-union', opens: 506, hint: (a) => a.unionSkillHint || a.unionDonateHint },
  {
    name: 'btn_cosplay',
    text: '装扮',
    icon: 'hud-cosplay',
    opens: 545,
    hint: (a) =>
      a.shenzhuangHint || a.huijiHint || a.shenzhuangHeroHint || a.huijiHeroHint || some(a.cosPlayRedHit) || some(a.cosPlayRedHitHero),
  },
  { name: 'btn_option', text: '设置', icon: 'hud-option', opens: 579 },
  { name: 'btn_shangcheng', text: '商城', icon: 'hud-shangcheng', opens: 520, sells: true },
  { name: 'btn_hecheng', text: '合成', icon: 'hud-hecheng', opens: 518, hint: (a) => a.forgeCompound || a.bagHCnumber2 },
  { name: 'btn_paimai', text: '拍卖', icon: 'hud-paimai', opens: 591, sells: true },
  { name: 'btn_soulpet', text: '魂宠', icon: 'hud-soulpet', opens: 587, hint: (a) => a.soulPetHint },
  { name: 'btn_baoshi', text: '宝石', icon: 'hud-baoshi', opens: 646, hint: (a) => a.baoshiHint || a.awakeHint || a.baoshiHithero },
  { name: 'btn_douzhuan', text: '斗转', icon: 'hud-douzhuan', opens: 588 },
  { name: 'btn_rank', text: '排行', icon: 'hud-rank', opens: 529 },
];

/** What this edition offers. */
export function offeredButtons(): readonly SystemButton[] {
  const hides = (gameVars.LMGS && gameVars.isIOS) || gameVars.RKGS;
  return BUTTONS.filter(({ sells }) => !(sells && hides));
}
export const isLit = ({ hint }: SystemButton): boolean => !!hint?.(gd.angler);
