// What a group of thunder-god equipment gives a role: all together, part by part, and by its suit.
import { thunderParts } from '../../data/ThorEquipData.ts';
import { cm, gd } from '../../globals.ts';
import { AttrTips, type Block, type OfRole } from '../../tips/AttrTips.ts';
import { TextTips } from '../../tips/NormalTips.ts';
import { getAttr, getNewAttr } from '../../utils/common/attributes.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { groupName, ofCareer } from './groups.ts';

export type ThunderGroup = OfRole & { group: number };

export class ThorAttrTip extends AttrTips<ThunderGroup> {
  protected blocks({ group, type }: ThunderGroup): readonly Block[] {
    const parts = gd.thor.getThorEquip(type, group)?.parts ?? [];
    const lists = parts.map(({ index, level }) => ofCareer(cm.leishen[group]?.[index]?.[level]?.attribute, type));
    return [[`${groupName(group)}装备属性`, getAttr(getNewAttr(lists))]];
  }
}
export class ThorEquipAttrTip extends AttrTips<ThunderGroup> {
  protected blocks({ group, type }: ThunderGroup): readonly Block[] {
    const told = thunderParts().map((part) => {
      const level = gd.thor.getThorLevel(type, group, part);
      return Html.str(`${gd.thor.getPosName(part)} ${level ? `${level}级` : '未激活'}`, Logic.getCol(level ? 174 : 208));
    });
    return [[`${groupName(group)}装备`, told.join('\n')]];
  }
}
/** The largest suit of the group: what all parts wake at the level that each of them has reached. */
export class ThorSkillTips extends TextTips<ThunderGroup> {
  protected textOf({ group, type }: ThunderGroup): string {
    const steps = Object.entries(Object.values(cm.leishensuit[group] ?? {}).at(-1) ?? {});
    const lowest = Math.min(...thunderParts().map((part) => gd.thor.getThorLevel(type, group, part)));
    const reached = steps.findLast(([level]) => Number(level) <= lowest);
    const [level = 1, row] = reached ?? steps[0] ?? [];
    const title = `${groupName(group)}套装${level}级${reached ? '' : '(未激活)'}`;
    return [Html.str(title, 'heading', false, 16), row?.buffdesc, getAttr(ofCareer(row?.attribute, type))].filter(Boolean).join('\n');
  }
}
