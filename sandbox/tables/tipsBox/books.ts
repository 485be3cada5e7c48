import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.lockArt]: { zhushi: '锁定后，该战技在修炼时不会被替换，是否锁定？' },
  [QuestionId.unlockArt]: { zhushi: '解锁后，该战技在修炼时可能被替换，是否解锁？' },
};
