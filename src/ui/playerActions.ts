// What can be done with another player, wherever she was met.
import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { alertDlgManager, gd, ncm, net, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { Html } from '../utils/Html.ts';
import { UIData } from './UIData.ts';
import { UIType } from './uiTypes.ts';

const PARTNER = 2;
const REQUEST = 1;
/** Lists of acquaintances. */
const [FRIENDS, ENEMIES, BLACKLIST] = [1, 3, 4];
type Run = (uid: Long, name: string) => void;
const strike =
  (list: number): Run =>
  (uid) =>
    net.FriendModel.ins().remove(list, uid);
const appoint =
  (office: number): Run =>
  (uid) =>
    net.UnionModel.ins().appoint(uid, office);
/** What cannot be taken back so easily. */
const asked =
  (question: (name: string) => string, run: Run, title = '行会'): Run =>
  (uid, name) =>
    alertDlgManager.showAlert(question(Html.str(name, 'heading')), title, undefined, (answer) => {
      if (answer.startsWith('AGREE')) run(uid, name);
    });
const block: Run = (uid) => net.FriendModel.ins().block(uid);
const endFriendship = asked((name) => `${name}是您的好友，拉黑后将解除好友关系，是否继续？`, block, '好友');
const invite: Run = (uid) => net.GroupModel.ins().invite(uid);

const actions = {
  查看信息: (uid) => gd.chat.sendGetPlayerInfo(uid, From.chat_menu),
  私聊(uid, name) {
    if (Capability.mobileUI) uim.show(UIType.touchChat, new UIData(undefined, PARTNER, uid, name));
    else gd.chat.storageFindPrivateChatRoleInfo({ uid, name });
  },
  交易: (uid) => net.BagModel.ins().askForTrade(uid),
  添加好友(uid) {
    if (gd.friend.isInHeiMingDan(uid)) ncm.err('对方在你的黑名单中，请先从黑名单中删除');
    else net.FriendModel.ins().askToBeFriends(REQUEST, uid);
  },
  邀请组队: invite,
  组队: invite,
  申请入队: (uid) => net.GroupModel.ins().askToJoin(uid),
  邀请入会(uid) {
    if (gd.union.haveUnion) net.UnionModel.ins().invite(uid);
    else ncm.err('您还没有行会');
  },
  拉黑: (uid, name) => (gd.friend.isFriend(uid) ? endFriendship : block)(uid, name),
  删除好友: strike(FRIENDS),
  删仇敌: strike(ENEMIES),
  删黑名单: strike(BLACKLIST),
  转让会长: asked((name) => `是否将会长之位转让给${name}？`, appoint(4)),
  任命副会长: appoint(3),
  任命长老: appoint(2),
  降为成员: appoint(1),
  逐出行会: asked(
    (name) => `是否将${name}逐出行会？`,
    (uid) => net.UnionModel.ins().removeMembers([uid]),
  ),
} satisfies Record<string, Run>;

export type PlayerAction = keyof typeof actions;
/** With anybody. */
export const playerActions: readonly PlayerAction[] = ['查看信息', '私聊', '交易', '添加好友', '邀请组队'];
const WHOLE: readonly PlayerAction[] = [...playerActions, '邀请入会', '拉黑'];
const isMate = (uid: Long) => gd.group.isTeamMenber(uid.toString());
const officeOf = (uid: Long) => gd.union.unionMemberList.find(({ id }) => id.equals(uid))?.position;
/** What that player is already. */
const SETTLED: Partial<Record<PlayerAction, (uid: Long) => boolean>> = {
  添加好友: (uid) => gd.friend.isFriend(uid),
  邀请组队: isMate,
  组队: isMate,
  申请入队: isMate,
  邀请入会: (uid) => !gd.union.haveUnion || !!officeOf(uid),
  拉黑: (uid) => gd.friend.isInHeiMingDan(uid),
  任命副会长: (uid) => officeOf(uid) === 3,
  任命长老: (uid) => officeOf(uid) === 2,
  降为成员: (uid) => officeOf(uid) === 1,
};
export const makesSense = (action: PlayerAction, uid: Long): boolean => !SETTLED[action]?.(uid);
export const act = (action: PlayerAction, uid: Long, name: string): void => actions[action](uid, name);
export const offerActions = (uid: Long, name: string, offered = WHOLE): void =>
  void uim.show(
    UIType.playerMenu,
    new UIData(
      undefined,
      uid,
      name,
      offered.filter((action) => makesSense(action, uid)),
    ),
  );
