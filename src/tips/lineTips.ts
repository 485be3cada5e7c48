// Tooltips of single lines of growth: a lair, a guardian, the skill of a suit, the dragon emperor's parts.
import { cm, gd } from '../globals.ts';
import { byRole } from '../utils/byRole.ts';
import { getAttr, getNewAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { AttrTips, type Block } from './AttrTips.ts';
import { TextTips } from './NormalTips.ts';

const titled = (title: string | undefined, ...lines: (string | undefined)[]): string =>
  [Html.str(title ?? '', 'heading', false, 16), ...lines].filter(Boolean).join('\n');

/** By the instance of the lair. */
export class NestTips extends TextTips<number> {
  protected textOf(id: number): string {
    const row = cm.duplicate[id];
    const open = Logic.checkCondition(row?.condition);
    return titled(row?.name, open ? `已通关${gd.nest.killList[id] ?? 0}次` : Logic.getDiscontentCondition(row?.condition));
  }
}
/** By the guardian's kind: its talent, and what it gives now. */
export class ShouHuToolTips extends TextTips<number> {
  protected textOf(type: number): string {
    const row = gd.shouhu.rowOf(type);
    return titled(`${row?.level ?? 0}级守护`, cm.buff[row?.tianfu ?? 0]?.txt, getAttr(row?.attribute));
  }
}
/** By the special effect that the suit wakes. */
export class ZhuZaiSuitSkillTips extends TextTips<number> {
  protected textOf(id: number): string {
    return titled('套装技能', cm.skillSpecial[id]?.desc);
  }
}
/** Opened with the role: 1 the player, 2 the hero. */
export class LongHuangAttrTip extends AttrTips<number> {
  protected blocks(role: number): readonly Block[] {
    const { longHuangIndexInfo: parts } = byRole(role, gd.longhuang, gd.herolonghuang);
    const lists = parts.map(({ index, level }) => cm.longhuang[index]?.[level]?.attribute);
    return [['龙皇装备属性', getAttr(getNewAttr(lists), { isHero: role === 2 })]];
  }
}
