// What can be done with another player, wherever she was met.
import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { gd, ncm, net, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { UIData } from './UIData.ts';

const CHAT = 302;
const PARTNER = 2;
const REQUEST = 1;

type Action = { name: string; run: (uid: Long, name: string) => void };
export const playerActions: readonly Action[] = [
  { name: '查看信息', run: (uid) => gd.chat.sendGetPlayerInfo(uid, From.chat_menu) },
  {
    name: '私聊',
    run(uid, name) {
      if (Capability.mobileUI) uim.show(CHAT, new UIData(undefined, PARTNER, uid, name));
      else gd.chat.storageFindPrivateChatRoleInfo({ uid, name });
    },
  },
  { name: '交易', run: (uid) => net.BagModel.ins().send13(uid) },
  {
    name: '添加好友',
    run(uid) {
      if (gd.friend.isInHeiMingDan(uid)) ncm.err('对方在你的黑名单中，请先从黑名单中删除');
      else net.FriendModel.ins().send4(REQUEST, uid);
    },
  },
  { name: '邀请组队', run: (uid) => net.GroupModel.ins().send2(uid) },
];
