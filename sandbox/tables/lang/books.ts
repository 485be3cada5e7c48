import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.lockedArts]: { text: '被锁定的战技在修炼时不会被替换' },
  [TextId.practiceQuestion]: { text: '确定消耗一本{0}进行修炼吗？' },
  [TextId.practice]: { text: '修炼有可能替换已学战技，高阶战技必定替换同属性的中阶战技' },
  [TextId.arts]: {
    text: '1、选择一本战技书进行修炼，战技会落在随机的槽位中。<br>2、低阶战技不会替换高阶战技，落在其上则修炼失败。<br>3、高阶战技必定替换同类的低阶战技。<br>4、共有三页战技，同时只有一页生效。',
  },
};
