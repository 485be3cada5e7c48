import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';

export const rows: Rows<'tipsBox'> = {
  178: { zhushi: '是否从{0}转职为{1}？\n技能和职业装备将变为新职业的。', buttons: yesNo },
  200: { zhushi: '是否让英雄从{0}转职为{1}？\n技能和职业装备将变为新职业的。', buttons: yesNo },
};
