// Dots of the guild and of letters.
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { LetterKind } from '../EmailData.ts';
import { mayOpen, THING } from '../UnionData.ts';
import type { Rule } from './Rule.ts';

/** `union_apply` and `union_active` are told by the server. */
export const checkUnionAngler: Rule = {
  keeps: ['union_show', 'union_redpackage'],
  gate: [UIType.guild, 0],
  find() {
    const union_redpackage = gd.union.unionRedPackList.some(mayOpen) ? 1 : 0;
    return { union_redpackage, union_show: gd.angler.union_apply || gd.angler.union_active || union_redpackage };
  },
};
export const checkUnionDonateHint: Rule = {
  keeps: ['unionDonateHint'],
  gate: [UIType.guild, 0],
  find() {
    const { cost } = cm.unionContribution[THING] ?? {};
    return { unionDonateHint: !!cost && gd.union.haveUnion && gd.union.leftItemDonateCount > 0 && Logic.checkCostItems(cost) };
  },
};
export const checkEmailRead: Rule = {
  keeps: ['email_read', 'baodian_read'],
  find: () => ({
    email_read: gd.email.hasWaiting(LetterKind.mail) ? 1 : 0,
    baodian_read: gd.email.hasWaiting(LetterKind.manual) ? 1 : 0,
  }),
};
