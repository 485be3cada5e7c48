// What can be done with another player, wherever she was met.
import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { gd, ncm, net, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

const PARTNER = 2;
const REQUEST = 1;
/** Lists of acquaintances. */
const [FRIENDS, ENEMIES, BLACKLIST] = [1, 3, 4];
const strike = (list: number) => (uid: Long) => net.FriendModel.ins().send6(list, uid);

type Action = { name: string; run: (uid: Long, name: string) => void };
/** With anybody. */
export const playerActions: readonly Action[] = [
  { name: '查看信息', run: (uid) => gd.chat.sendGetPlayerInfo(uid, From.chat_menu) },
  {
    name: '私聊',
    run(uid, name) {
      if (Capability.mobileUI) uim.show(UIType.touchChat, new UIData(undefined, PARTNER, uid, name));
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
/** With those whom the player knows better. */
const others: readonly Action[] = [
  { name: '申请入队', run: (uid) => net.GroupModel.ins().send3(uid) },
  {
    name: '邀请入会',
    run(uid) {
      if (gd.union.haveUnion) net.UnionModel.ins().send10(uid);
      else ncm.err('您还没有行会');
    },
  },
  { name: '拉黑', run: (uid) => net.FriendModel.ins().send7(uid) },
  { name: '删除好友', run: strike(FRIENDS) },
  { name: '删仇敌', run: strike(ENEMIES) },
  { name: '删黑名单', run: strike(BLACKLIST) },
  ...(['转让会长', '任命副会长', '任命长老', '降为成员'] as const).map((name, i) => ({
    name,
    run: (uid: Long) => net.UnionModel.ins().send18(uid, 4 - i),
  })),
  { name: '逐出行会', run: (uid) => net.UnionModel.ins().send130([uid]) },
];
/** By their names, in that order. */
export const actionsNamed = (names: readonly string[]): Action[] =>
  names.flatMap((name) => [...playerActions, ...others].find((action) => action.name === name) ?? []);
