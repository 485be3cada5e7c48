import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.giveRedPacket]: { zhushi: '是否发出总额为{0}灵符的行会红包？' },
  [QuestionId.sendGift]: { zhushi: '是否为{0}送上{1}？' },
};
