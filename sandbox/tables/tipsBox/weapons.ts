import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.replaceDivineWeapon]: { zhushi: '该装备已有神兵附灵，再次附灵会覆盖原有神兵，是否继续？', buttons: '取 消#确 定' },
};
