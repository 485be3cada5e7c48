import { UIType } from '../../../src/ui/uiTypes.ts';
import type { Rows } from '../../tables.ts';

/** Bosses and lands of other servers, to which no way leads. */
const hidden = { showCondition: '549', openCondition: '549' };
export const rows: Rows<'open_level'> = {
  [UIType.warSignUp]: { 0: { openCondition: '10040', tips: '等级达到40级后可参加国战' } },
  [UIType.bounties]: { 0: { openCondition: '10024', tips: '等级达到24级后可领取悬赏' } },
  [UIType.bosses]: { 2: hidden, 3: hidden, 4: hidden, 7: hidden },
};
