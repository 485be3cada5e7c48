// The body of an item's tooltip: one text below the other, each there when it has something to say.
import { cm, gd } from '../globals.ts';
import { ItemCol, STAR_ARM } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import { getTipsAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { escapeMarkup } from '../utils/markup.ts';
import { careerPart, type Pair, packPairs, pairs } from '../utils/packed.ts';
import { ABOVE, BELOW, LAST } from './enhancements.ts';
import type { Piece } from './piece.ts';
import { easedBy } from './requirements.ts';

/** A text with an icon at the start of one of its lines. */
export type Illustrated = { markup: string; icon: string; line: number };
/** Marked-up text, or nothing. */
export type Section = (piece: Piece) => string | Illustrated | undefined;

export const CYAN = 0x00ffff;
const GOLD = 57;
const SOURCE = 174;
const AWAKE = 176;
const CAPACITY_SLOT = 404;
const CAPACITY = 9;

const lines = (...all: (string | undefined)[]) => all.filter(Boolean).join('\n');

function healStore({ data }: Piece): string | undefined {
  const { healStoneBean: store } = data;
  return store ? `HPMP ${short(store.current)}/${short(store.max)}` : undefined;
}
const short = (value: number) => (value > 10000 ? `${Math.floor(value / 10000)}万` : String(value));

/** Ten stars make a tier, each in its colour. */
function stars({ data }: Piece): string | undefined {
  const { level, tier, lit, places } = gd.forge.starsOf(data);
  if (level <= 0) return undefined;
  return Html.str('★'.repeat(lit), Logic.getQStarLevelColor(tier)) + Html.str('★'.repeat(places - lit), 'quiet');
}

const better = (piece: Piece): string =>
  packPairs(
    (piece.data.jiPinBean?.attributeType ?? []).map((id, at): Pair => [id, piece.data.jiPinBean?.attributeValue[at] ?? 0]),
    '|',
  );
function attributes(piece: Piece): [basic: string, elements: string] {
  const { row, slot, place, career, star } = piece;
  return getTipsAttr(
    row[ItemCol.attributes],
    [
      cm.strengthen[place]?.[piece.strength]?.attribute,
      Logic.divideAttrByGrp(star?.attribute1)[0],
      better(piece),
      cm.upStar[slot]?.[piece.data.itemStarBean?.level ?? 0]?.attributeShow,
      cm.niepan[place]?.[piece.nirvana]?.attribute,
    ],
    career,
  );
}
function basic(piece: Piece): string | undefined {
  const { row, slot, data } = piece;
  const own = row[ItemCol.attributes];
  const eased = easedBy(piece);
  const heading = Html.str('[基础属性]', CYAN) + (eased ? Html.str(`(洗髓${gd.player.xisuilv}次)`, Logic.getCol(GOLD)) : '');
  const full = Number(row[ItemCol.useParam]);
  if (slot === CAPACITY_SLOT && full) {
    const stored = gd.bag.getExtraValueByType(data.extraType, data.extraValue, CAPACITY);
    return lines(heading, `容　　量：${own ? `${Math.floor((stored < 0 ? full : stored) / 100)}/${full / 100}` : ''}`);
  }
  if (!own) return undefined;
  if (!Logic.isAwakeEquip(slot)) return lines(heading, attributes(piece)[0]);
  return lines(Html.str('【基础属性】', CYAN), getTipsAttr(getAwakeSpecialAttr(piece, true), [], 0)[0]);
}
/** Awakening pieces list some attributes apart: those, or with `base` all others. */
function getAwakeSpecialAttr({ row, career }: Piece, base = false): string {
  const apart = (cm.global[GlobalId.awakeningAttributes]?.value ?? '').split('#').map(Number);
  const own = pairs(careerPart(row[ItemCol.attributes], career), '|').filter(([, value]) => value);
  return packPairs(base ? own.filter(([id]) => !apart.includes(id)) : apart.flatMap((id) => own.filter((pair) => pair[0] === id)), '|');
}
function special(piece: Piece): string | undefined {
  const apart = Logic.isAwakeEquip(piece.slot) ? getAwakeSpecialAttr(piece) : '';
  return apart ? lines(Html.str('【圣灵属性】', CYAN), Html.wrap(getTipsAttr(apart, [], 0)[0], Logic.getCol(AWAKE))) : undefined;
}
function elements(piece: Piece): string | undefined {
  const text = piece.row[ItemCol.subKind] === STAR_ARM ? '' : attributes(piece)[1];
  return text ? lines(Html.str('[元素属性]', Logic.getCol(230)), text) : undefined;
}

/** Some slots have a description for each career. */
const description: Section = ({ row, slot, career }) => {
  const text = row[ItemCol.description]?.toString();
  return [50, 166].includes(slot) && text?.split('|').length === 3 ? careerPart(text, career, '|') : text;
};

/** Who got it where: players have written some of it. */
function source({ data }: Piece): string | undefined {
  const { type = 0, params = [] } = data.fromBean ?? {};
  if (!type || !params.length) return undefined;
  const date = Logic.getStrDate(Number(params.at(-1)));
  const labels = type === 1 ? ['地图', '怪物', '击杀', '时间'] : ['来源', '作者', '', '时间'];
  const entries = params.slice(0, 4).map((param, at) => {
    const name = labels[at];
    const value = at === 3 || !name ? date : escapeMarkup(param);
    return name ? `${name}：${value}` : value;
  });
  return lines(Html.str('[物品来源]', CYAN), ...entries);
}
function recycling({ row }: Piece): string | undefined {
  const yields = pairs(row[ItemCol.recycleYield]);
  const unknown = yields.findIndex(([id]) => !cm.item[id]);
  const known = unknown < 0 ? yields : yields.slice(0, unknown);
  return known.length ? `装备回收：${known.map(([id, count]) => `${cm.item[id]?.[ItemCol.name]}*${count}`).join('  ')}` : undefined;
}
const origin: Section = (piece) => {
  if (Logic.isType430(piece.slot)) return undefined;
  const text = lines(source(piece), recycling(piece));
  return text && Html.wrap(text, Logic.getCol(SOURCE));
};

/** By the name of their part, from above to below. */
export const EQUIPMENT: Record<string, Section> = {
  txt_mxsHp: healStore,
  txt_qhLv: stars,
  txt_attribute: basic,
  txt_special: special,
  ...ABOVE,
  txt_yuansu: elements,
  ...BELOW,
  txt_desc: description,
  ...LAST,
  txt_recycle: origin,
};
/** Of what must fill up before it can be used. */
function filling({ data }: Piece): string | undefined {
  const all = Logic.fillingOf(String(data.lid)).map(({ current, target }) =>
    Html.met(`${Html.numToWan(current)}/${Html.numToWan(target)}`, current >= target),
  );
  return all.length ? `进度：${all.join('　')}` : undefined;
}
export const ITEM: Record<string, Section> = { txt_progress: filling, txt_desc: description, txt_recycle: origin };
