import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.insure]: { zhushi: '是否消耗{0}个{1}为该装备投保？', buttons: yesNo },
  [QuestionId.endInsurance]: { zhushi: '解除投保后，死亡时可能掉落该装备，是否继续？', buttons: yesNo },
  [QuestionId.sameInscription]: { zhushi: '已有相同的铭文生效，镶嵌后该铭文不会生效，是否继续？', buttons: yesNo },
};
