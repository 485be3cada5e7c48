import { QuestionId } from '../../../src/tables/names/questions.ts';
import { nobility } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';
const MEMBER = `贵族${nobility.findIndex(({ card }) => card) + 1}级即成为月度会员`;

/** The first button cancels, the second agrees. */
export const rows: Rows<'tipsBox'> = {
  [QuestionId.recycleAnywhere]: { zhushi: `${MEMBER}，可随时随地回收装备。是否前往开通？`, buttons: '找老铁头回收#前往开通' },
  [QuestionId.recharge]: { zhushi: '您的灵符不足，是否前往充值？', buttons: '取 消#前往充值' },
  [QuestionId.warehouseAnywhere]: { zhushi: `${MEMBER}，可随时随地打开仓库。是否前往开通？`, buttons: '找仓库管理员#前往开通' },
  [QuestionId.buy]: { zhushi: '是否花费{0}{1}购买？', buttons: yesNo },
  [QuestionId.useItem]: { zhushi: '{0}\n是否使用{1}？', buttons: yesNo },
  [QuestionId.openWheel]: { zhushi: '转盘奖池共{0}，是否打开转盘？', buttons: yesNo },
  [QuestionId.replaceWorn]: { zhushi: '当前部位已穿戴{0}，使用后将被替换，是否继续？', buttons: yesNo },
  [QuestionId.removeEnchant]: { zhushi: '是否分离{0}上的附魔？', buttons: yesNo },
  [QuestionId.whoUses]: { zhushi: '{0}\n请选择使用的角色', buttons: '英 雄#主 角' },
  [QuestionId.removeBurden]: { zhushi: '是否分离{0}上融合的强散？', buttons: yesNo },
};
