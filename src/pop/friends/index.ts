import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { FriendPop } from './FriendPop.ts';
import { FriendPop_apply, FriendPop_ss } from './FriendPop_hy.ts';
import { TeamInviteDialog } from './TeamPop_zd.ts';

export const feature: Feature = {
  windows: {
    [UIType.social]: FriendPop,
    [UIType.friendRequests]: FriendPop_apply,
    [UIType.friendSearch]: FriendPop_ss,
    [UIType.teamInvitation]: TeamInviteDialog,
  },
};
