import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.talentTree]: {
    text: '1、点击天赋进行预设，保存后一并激活。<br>2、天赋需要激活任一前置天赋。<br>3、激活满一重后才能激活下一重。<br>4、长按天赋查看属性。',
  },
};
