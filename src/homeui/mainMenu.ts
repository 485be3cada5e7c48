// The buttons that open the big windows: a row each. A button shows as soon as its window is there and the player has grown enough for it.
import type { AnglerData } from '../data/AnglerData.ts';
import { gd, uim } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { UIType } from '../ui/uiTypes.ts';
import { grownTo } from './growth.ts';

export type SystemButton = {
  /** Also its picture's. */
  name: string;
  text: string;
  /** What the tooltip calls it, when that is something else. */
  tip?: string;
  /** The player's, from which on it shows. */
  level?: number;
  /** Whoever has use for it before sees it, too. */
  early?: () => boolean;
  /** Opens it too, on the desktop. */
  key?: string;
  opens: number;
  tab?: number;
  /** When its red dot is lit. */
  hint?: (dots: AnglerData) => unknown;
  /** Tasks lead newcomers there, and the list of upgrades tells of the rest: their few dots are for other things. */
  spares?: true;
  /** Not offered by editions that hide purchases. */
  sells?: true;
  /** On the touch layout the small map leads there. */
  desktop?: true;
};
const some = (table: object): boolean => Object.keys(table).length > 0;

const BUTTONS: readonly SystemButton[] = [
  { name: 'btn_bag', text: '背包', opens: UIType.bag, hint: (a) => a.bag_hasItemCanBeUse },
  { name: 'btn_role', text: '角色', opens: UIType.character, hint: (a) => a.levelup || a.red_neigong || a.xiuweidan },
  { name: 'btn_skill', text: '技能', level: 3, opens: UIType.character, tab: 3, hint: (a) => a.role_jn || a.skill_tp },
  { name: 'btn_friend', text: '社交', level: 8, key: 'G', opens: UIType.social, hint: (a) => a.email_read || a.baodian_read },
  {
    name: 'btn_rein',
    text: '转生',
    level: 50,
    key: 'J',
    opens: UIType.rebirth,
    hint: (a) => a.role_rein_levelup || a.role_rein_lianzhi || a.hero_rein_levelup,
  },
  {
    name: 'btn_smelt',
    text: '熔炉',
    level: 25,
    key: 'U',
    opens: UIType.casting,
    hint: (a) =>
      a.zhuHunHint || a.starArmBuild || a.herozhuhunHint || a.herostarArmBuild || a.bagstarArmBuild || a.shenZhuHint || a.heroshenzhuHint,
  },
  {
    name: 'btn_forge',
    text: '强星',
    level: 12,
    key: 'L',
    opens: UIType.forge,
    spares: true,
    hint: (a) =>
      a.forgeReinForce || a.forgeReinForceHero || a.forgeRefine || a.forgeRefineHero || a.forgeXiLianHint || a.forgeXiLianHintHero,
  },
  {
    name: 'btn_union',
    text: '行会',
    level: 18,
    early: () => gd.union.haveUnion,
    key: 'F',
    opens: UIType.guild,
    spares: true,
    hint: (a) => a.unionSkillHint || a.unionDonateHint || (!Capability.mobileUI && a.union_apply),
  },
  {
    name: 'btn_cosplay',
    text: '装扮',
    level: 28,
    key: 'K',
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
  { name: 'btn_option', text: '设置', opens: UIType.settings },
  { name: 'btn_shangcheng', text: '商城', tip: '商铺', level: 10, key: 'O', opens: UIType.store },
  {
    name: 'btn_hecheng',
    text: '合成',
    level: 15,
    key: 'I',
    opens: UIType.compound,
    spares: true,
    hint: (a) => a.forgeCompound || a.bagHCnumber2,
  },
  { name: 'btn_paimai', text: '拍卖', level: 30, key: 'P', opens: UIType.auction, hint: () => gd.paimai.paimaiUnionHit },
  { name: 'btn_soulpet', text: '幻兽', level: 40, opens: UIType.soulPets, hint: (a) => a.soulPetHint },
  { name: 'btn_baoshi', text: '宝石', level: 35, opens: UIType.gems, hint: (a) => a.baoshiHint || a.awakeHint || a.baoshiHithero },
  { name: 'btn_douzhuan', text: '斗转', level: 45, opens: UIType.spiritPower },
  { name: 'btn_map', text: '地图', key: 'M', opens: UIType.worldMap, desktop: true },
  { name: 'btn_rank', text: '排行', tip: '排名', level: 20, key: 'N', opens: UIType.rankings },
];

/** What this edition offers to a player of that level. */
export function offeredButtons(): readonly SystemButton[] {
  const isOpen = ({ level = 1, early }: SystemButton) => level <= gd.player.level || early?.();
  return BUTTONS.filter((row) => uim.has(row.opens) && isOpen(row) && !(row.desktop && Capability.mobileUI));
}
/** The first button that opens a window, whether it shows yet or not. */
export const buttonOf = (window: number): SystemButton | undefined => BUTTONS.find(({ opens }) => opens === window);
export const isLit = ({ hint, spares }: SystemButton): boolean => !(spares && !grownTo('allDots')) && !!hint?.(gd.angler);
