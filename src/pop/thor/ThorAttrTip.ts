// All that a group of thunder-god equipment gives the player.
import { cm, gd } from '../../globals.ts';
import { AttrTips, type Block } from '../../tips/AttrTips.ts';
import { getAttr, getNewAttr } from '../../utils/common/attributes.ts';
import { groupName, ofCareer } from './groups.ts';

export class ThorAttrTip extends AttrTips<number> {
  protected blocks(group: number): readonly Block[] {
    const parts = gd.thor.getThorEquip(1, group)?.parts ?? [];
    const lists = parts.map(({ index, level }) => ofCareer(cm.leishen[group]?.[index]?.[level]?.attribute, 1));
    return [[`${groupName(group)}装备属性`, getAttr(getNewAttr(lists))]];
  }
}
