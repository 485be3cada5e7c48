// What was done to a piece or to the slot where it is worn: a text for each line of growth.
import { From } from '../controls/worn.ts';
import { ForgeData } from '../data/ForgeData.ts';
import { cm, gd } from '../globals.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol } from '../tables/items.ts';
import { TextId } from '../tables/names/texts.ts';
import { UIType } from '../ui/uiTypes.ts';
import { byRole } from '../utils/byRole.ts';
import { getAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { careerPart, type Pair, packPairs, pairs } from '../utils/packed.ts';
import type { Piece } from './piece.ts';
import type { Section } from './sections.ts';

const CYAN = 0x00ffff;
const CAST = 0x00fffc;
const WHITE = 228;
const HEADING = 230;
const INACTIVE = 0x807256;
/** Leaves room for an icon. */
const INDENT = '     ';

const col = Logic.getCol;
const colored = (list: string | undefined, color: number, { role, career }: Piece) =>
  getAttr(careerPart(list, career), { nameColor: color, valueColor: color, isHero: role === 2 });
const titled = (title: string, text: string | undefined) => (text ? `${Html.str(title, col(HEADING))}\n${text}` : undefined);
const isViewed = ({ from }: Piece) => from === From.viewedPlayer || from === From.viewedHero;

const noLevel: Section = (piece) => {
  const own = piece.row[ItemCol.extraAttributes];
  if (!own) return undefined;
  const special = Html.str('无级别：佩戴该装备无等级或转生限制', col(225));
  return [Html.str('[無極属性]', CYAN), colored(own, CYAN, piece), Html.str('[無極特效]', CYAN), special].join('\n');
};

const soul: Section = (piece) => {
  const { data, slot } = piece;
  if (!Logic.checkOpenLevel(UIType.forge, ForgeData.TYPE_SOUL)) return undefined;
  if (data.refineSoulLevel)
    return `${Html.str('[炼魂属性]', CYAN)}\n${colored(cm.lianhun[slot]?.[data.refineSoulLevel]?.attribute, col(WHITE), piece)}`;
  return gd.forge.isSoulForgeAble(data) ? Html.str('[可炼魂]', CYAN) : undefined;
};

const awakening: Section = (piece) => {
  const { slot, data } = piece;
  const levels = cm.zhuhun[slot];
  if (!levels) return undefined;
  const role = data.heroType ?? 1;
  const casts = isViewed(piece) ? byRole(role, gd.forge.otherzhuhunData, gd.forge.otherzhuhunDataHero) : gd.forge.soulCasts(role);
  const level = casts[slot]?.level ?? 0;
  const row = gd.forge.isWear(slot, role, isViewed(piece)) && Object.values(levels).find((one) => one?.level === level);
  if (!row) return Html.str('[可觉醒]', CAST);
  const markup = Html.wrap(`[${level}级觉醒]\n${INDENT}${row.specialTips ?? ''}`, CAST);
  return row.specialIcon ? { markup, icon: ResUrl.url(row.specialIcon, 56), line: 1 } : markup;
};

export function godCastOf(piece: Piece) {
  const { slot, data } = piece;
  const { forge } = gd;
  const casts = isViewed(piece)
    ? byRole(data.heroType ?? 1, forge.othershenzhuData, forge.othershenzhuDataHero)
    : forge.godCasts(data.heroType ?? 1);
  const level = casts[slot]?.level ?? 0;
  return level > 0 ? cm.shenZhu[slot]?.[level] : undefined;
}
const godCast: Section = (piece) => {
  const row = godCastOf(piece);
  if (!row) return undefined;
  return [Html.str(`[${row.level}级神铸]`, CAST), row.specialTips && Html.wrap(row.specialTips, CAST), colored(row.attribute, CAST, piece)]
    .filter(Boolean)
    .join('\n');
};

/** How far the slot is tempered; nothing where that doesn't show. */
export function temperOf({ from, place }: Piece): number | undefined {
  const { forge } = gd;
  if (!cm.refines[place]) return undefined;
  if (from === From.player || from === From.hero) return forge.refinesOf(from === From.hero ? 2 : 1)[place]?.level ?? 0;
  const seen = { [From.viewedPlayer]: forge.OtherForgeDic, [From.viewedHero]: forge.OtherHeroForgeDic }[from];
  return seen && (seen[place]?.refileLevel ?? 0);
}
const tempering: Section = (piece) => {
  const level = temperOf(piece);
  if (level === undefined) return undefined;
  const row = level > 0 && cm.refines[piece.place]?.[level];
  if (!row) return Html.str('[可淬炼]', CYAN);
  const list = byRole(piece.role, row.attribute, row.attribute1);
  return `${Html.str(`[${level}级淬炼]`, CYAN)}\n${colored(list, col(WHITE), piece)}`;
};

/** One of the three holes. */
const inscription =
  (hole: 1 | 2 | 3): Section =>
  ({ data }) => {
    const engraved = data.mingWenListBean?.[`mingwen${hole}`];
    const row = cm.mingwen[engraved?.mingWenId ?? 0];
    if (!engraved?.mingWenId || !row) return undefined;
    const { heroType = 1, index = 0 } = data;
    const works = gd.mingwen.checkActiveEffect(heroType, engraved.mingWenId, hole, engraved.setTime.toNumber(), index) === 0;
    const markup = Html.wrap(`${INDENT}${row.name}${works ? '' : '未生效'}\n${row.tips}`, works ? CYAN : INACTIVE);
    return { markup, icon: ResUrl.url(cm.item[engraved.mingWenId]?.[ItemCol.icon] ?? '', 8), line: 0 };
  };

/** Three tiers: up to 3, up to 6, and above. */
const tierOf = (nirvana: number) => Math.min(3, Math.ceil(nirvana / 3));
const nirvana: Section = ({ nirvana, place }) => {
  if (nirvana <= 0) return undefined;
  const stars = Html.str('★'.repeat(tierOf(nirvana)) + nirvana, Logic.getQStarLevelColor(tierOf(nirvana)));
  return [`${Html.str('[炼魂效果]', col(HEADING))} ${stars}`, cm.niepan[place]?.[nirvana]?.text].filter(Boolean).join('\n');
};
const starArm: Section = ({ star }) => titled('[额外属性]', star?.txt);
const enchant: Section = ({ enchant }) => titled('[附魔属性]', enchant?.txt);

const insurance: Section = ({ data: { lid } }) => {
  const { insureEquip, insureEquip2 } = gd.insure;
  const key = String(lid);
  if (key in insureEquip) return titled('[投保说明]', Lang.getId(TextId.insured, insureEquip[key]));
  return key in insureEquip2 ? titled('[神器投保]', Lang.getId(TextId.insuredArtifact, insureEquip2[key])) : undefined;
};

const divineBox: Section = (piece) => {
  const { extraType, extraValue } = piece.data;
  const box = cm.shenbin[gd.bag.getShenbingBoxid(extraType, extraValue)];
  if (!box) return undefined;
  const share = gd.bag.getShenbingPercent(extraType, extraValue) / 10000;
  const own = pairs(careerPart(box.attribute, piece.career), '|').map(([id, value]): Pair => [id, Math.floor(value * share)]);
  const special = cm.teshu[gd.bag.getShenbingTeshuid(extraType, extraValue)]?.txt;
  return [Html.str('[神兵属性]', CYAN), colored(packPairs(own, '|'), CYAN, piece), special].filter(Boolean).join('\n');
};

/** From above to below; what the piece is made of stands between them and the description. */
export const ABOVE: Record<string, Section> = {
  txt_wuji: noLevel,
  txt_soul: soul,
  txt_juexing: awakening,
  txt_shenZhu: godCast,
  txt_jinglian: tempering,
  txt_mingwen1: inscription(1),
  txt_mingwen2: inscription(2),
  txt_mingwen3: inscription(3),
};
export const BELOW: Record<string, Section> = {
  txt_niepan: nirvana,
  txt_attribute2: starArm,
  txt_mohunAtt: enchant,
  txt_toubao: insurance,
};
export const LAST: Record<string, Section> = { txt_shenbing: divineBox };
