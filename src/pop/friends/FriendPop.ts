// The social window: letters, friends, the party and the manual.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { FriendPop_hy } from './FriendPop_hy.ts';
import { BaoDian, Email } from './letters.ts';
import { TeamPop_zd } from './TeamPop_zd.ts';

export const FriendRadio = { begin: -1, yj: 0, hy: 1, zd: 2, bd: 3 } as const;

export class FriendPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [FriendRadio.yj]: { name: '邮件', page: Email, hint: () => gd.angler.email_read === 1 },
    [FriendRadio.hy]: { name: '好友', page: FriendPop_hy },
    [FriendRadio.zd]: { name: '队伍', page: TeamPop_zd },
    [FriendRadio.bd]: { name: '宝典', page: BaoDian, hint: () => gd.angler.baodian_read === 1 },
  };
}
