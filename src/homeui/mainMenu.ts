// The buttons that open the big windows: a row each. A button shows as soon as its window is there.
import type { AnglerData } from '../data/AnglerData.ts';
import { gd } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { Capability } from '../shell/Capability.ts';
import { UIType } from '../ui/uiTypes.ts';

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
  { name: 'btn_bag', opens: UIType.bag, hint: (a) => a.bag_hasItemCanBeUse },
  { name: 'btn_role', opens: UIType.character, hint: (a) => a.levelup || a.red_neigong || a.xiuweidan },
  { name: 'btn_skill', opens: UIType.character, tab: 3, hint: (a) => a.role_jn || a.skill_tp },
  { name: 'btn_friend', opens: UIType.social, hint: (a) => a.email_read || a.baodian_read },
  { name: 'btn_rein', opens: UIType.rebirth, hint: (a) => a.role_rein_levelup || a.role_rein_lianzhi || a.hero_rein_levelup },
  {
    name: 'btn_smelt',

    opens: UIType.casting,
    hint: (a) =>
      a.zhuHunHint || a.starArmBuild || a.herozhuhunHint || a.herostarArmBuild || a.bagstarArmBuild || a.shenZhuHint || a.heroshenzhuHint,
  },
  {
    name: 'btn_forge',

    opens: UIType.forge,
    hint: (a) => a.forgeReinForce || a.forgeReinForceHero || a.forgeRefine || a.forgeXiLianHint || a.forgeXiLianHintHero,
  },
  { name: 'btn_union', opens: UIType.guild, hint: (a) => a.unionSkillHint || a.unionDonateHint || (!Capability.mobileUI && a.union_apply) },
  {
    name: 'btn_cosplay',

    opens: UIType.wardrobe,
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
  { name: 'btn_option', opens: UIType.settings },
  { name: 'btn_shangcheng', opens: UIType.store, sells: true },
  { name: 'btn_hecheng', opens: UIType.compound, hint: (a) => a.forgeCompound || a.bagHCnumber2 },
  { name: 'btn_paimai', opens: UIType.auction, sells: true },
  { name: 'btn_soulpet', opens: UIType.soulPets, hint: (a) => a.soulPetHint },
  { name: 'btn_baoshi', opens: UIType.gems, hint: (a) => a.baoshiHint || a.awakeHint || a.baoshiHithero },
  { name: 'btn_douzhuan', opens: UIType.spiritPower },
  { name: 'btn_rank', opens: UIType.rankings },
];

/** What this edition offers. */
export function offeredButtons(): readonly SystemButton[] {
  const hides = (gameVars.LMGS && gameVars.isIOS) || gameVars.RKGS;
  return BUTTONS.filter(({ sells }) => !(sells && hides));
}
export const isLit = ({ hint }: SystemButton): boolean => !!hint?.(gd.angler);
