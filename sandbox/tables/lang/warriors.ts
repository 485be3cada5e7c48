import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.warriorEquipment]: { text: '1、战将装备共十件，点击两次脱下。<br>2、十件同类装备齐全时获得套装属性，以品阶最低的一件为准。' },
  [TextId.warriorTeam]: { text: '1、主战战将提供全部属性，助战战将提供四分之一。<br>2、特定战将同时上阵可激活组合效果。' },
  [TextId.warriorLevels]: {
    text: '1、消耗将魂提升战将等级。<br>2、首领会留下将魂，分解多余的战将卡也能获得。<br>3、重置返还全部升级材料。',
  },
  [TextId.warriorStars]: { text: '1、每十点升一星，消耗将星。<br>2、星级越高，组合效果越强。' },
};
