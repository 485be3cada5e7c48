// The skill that a whole array or a whole set wakes: what it does, and which parts are there.
import { cm, gd } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol } from '../tables/items.ts';
import { TextId } from '../tables/names/texts.ts';
import { TipBase } from '../ui/TipBase.ts';
import { byRole } from '../utils/byRole.ts';
import { Html } from '../utils/Html.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import type { OfRole } from './AttrTips.ts';
import { ThorSkillTipsSkin } from './SkillTips.skin.ts';

const [SWORDS, DRAGON_PARTS] = [7, 10];
/** Who asks for the star crown. */
const CROWN = 25;
const DRAGON_SKILL = '60001';
const [HEADING, MET, UNMET] = [194, 174, 208];
const colored = (text: string, style: number) => Html.str(text, Logic.getCol(style));

type Told = { icon: string; title: string; text: string; suit: string };
/** The names of the parts in two lines, and how many there are. */
function condition(names: readonly string[], on: readonly boolean[], half: number, what: string): string {
  const all = on.filter(Boolean).length;
  const listed = names.map((name, at) => (at === half ? '\n　' : '') + colored(name, on[at] ? MET : UNMET)).join('');
  const count = colored(`(${all}/${names.length})`, all >= names.length ? 50 : 49);
  return `${colored('激活条件：', HEADING)}\n　${listed}\n${colored('激活', HEADING)}${count}${colored(what, HEADING)}`;
}

abstract class ArraySkillTips<T> extends skinned(TipBase<unknown>, ThorSkillTipsSkin) {
  /** Nothing when the tables don't know it. */
  protected abstract tell(data: T): Told | undefined;

  protected override dataChanged(): void {
    const told = this.data === undefined ? undefined : this.tell(this.data as T);
    if (!told) return;
    const { bit_img, txt_name_lv, txt_desc, txt_equipsuit, skillTipBg } = this;
    bit_img.source = told.icon;
    txt_name_lv.text = told.title;
    txt_desc.markup = told.text;
    txt_equipsuit.markup = told.suit;
    txt_equipsuit.y = txt_desc.y + Math.ceil(txt_desc.textHeight) + 12;
    this.height = skillTipBg.height = txt_equipsuit.y + Math.ceil(txt_equipsuit.textHeight) + 20;
  }
}

export class JianzhenSkillTips extends ArraySkillTips<OfRole> {
  protected tell({ type }: OfRole): Told | undefined {
    if (this.from === CROWN) return crown(type);
    const swords = gd.jianzhen.listOf(type);
    const on = Array.from({ length: SWORDS }, (_, at) => gd.jianzhen.getjzDataByPart(at + 1, type).level > 0);
    const complete = gd.jianzhen.getSuitNum(swords) >= SWORDS;
    const suits = cm.qixingjianzhenSuit[SWORDS];
    if (!(complete ? suits?.[gd.jianzhen.getSuitLevel(SWORDS, type)] : suits)) return undefined;
    const names = on.map((_, at) => gd.jianzhen.getPosName(at + 1));
    const title = complete ? '七星剑阵' : '七星剑阵(未激活)';
    return { icon: 'jian_skill', title, text: Lang.getId(TextId.swordArraySkill), suit: condition(names, on, 3, '把剑阵剑灵') };
  }
}
/** The crown over the title slots. */
function crown(role: number): Told {
  const level = byRole(role, gd.fame.titleCaoLv, gd.fame.heroTitleCaoLv);
  const row = cm.chenghaoStrengthen[level] ?? cm.chenghaoStrengthen[level + 1];
  const item = cm.item[pairs(row?.cost)[0]?.[0] ?? 0];
  const steps = Object.values(cm.chenghaoStrengthen).flatMap((one) => (one?.txt ? [one] : []));
  const suit = steps.map((one) => Html.wrap(Lang.get(one.txt ?? '', level), Logic.getCol(one.level > level ? UNMET : MET))).join('\n');
  return { icon: ResUrl.url(item?.[ItemCol.icon] ?? '', 8), title: '星冠', text: colored('星冠：星空的恩赐，为强者加冕', 164), suit };
}

/** Opened with the role: 1 the player, 2 the hero. */
export class LongHuangSkillTips extends ArraySkillTips<number> {
  protected tell(role: number): Told | undefined {
    const data = byRole(role, gd.longhuang, gd.herolonghuang);
    const suits = cm.longhuangSuit[DRAGON_PARTS];
    const complete = data.getSuitNum() >= DRAGON_PARTS;
    const level = data.getSuitLevel(DRAGON_PARTS);
    const row = complete ? suits?.[level] : Object.values(suits ?? {})[0];
    if (!row) return undefined;
    const parts = Object.keys(cm.longhuang).map(Number);
    const names = parts.map((part) => `${data.getPosName(part)} `);
    const on = parts.map((part) => data.checkSuitIsAct(part, 1));
    return {
      icon: ResUrl.url(DRAGON_SKILL, 9),
      title: `龙皇之气${complete ? `${level}级` : '1级(未激活)'}`,
      text: colored('技能效果：', HEADING) + colored(row.buffdesc ?? '', 207),
      suit: condition(names, on, 5, '件龙皇装备'),
    };
  }
}
