// Chat lines, announcements, the view of another player.
import type { ChatMessage } from '../data/ChatData.ts';
import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { clock, gd, ncm, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Chat } from '../net/modules/chat.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { fresh } from '../utils/fresh.ts';
import { control } from './control.ts';

type View = { updatePageUI(): void };

/** Keeps what tooltips ask of the viewed side, then shows it to whoever looked. */
function seen({ roleType: side, roleInfoBean: role, sevenStarBeans }: Payload<typeof Chat, 6007>): void {
  const { lookUp } = gd.chat;
  // Others hear the answer, too, and ask whose it is.
  clock.next(() => lookUp && gd.chat.askNext());
  // The leaderboard shows its own; what is open in the view stays as it is.
  if ((side !== 1 && side !== 2) || lookUp?.from === From.rank) return;
  if (role) {
    gd.forge.setOtherRefineInfo(role.refineList, side);
    gd.niepan.setOtherNiePanInfo(role.niePanInfoList, side);
    gd.niepan.getOtherZengfuInfo(role.niePanZengFuBeans, side);
    gd.forge.setOtherZhuhunData(role.castSoulEquipList, side);
    gd.forge.setotherShenzhuData(role.godCastList, side);
    gd.player.setotherPomoData(role.brokenMagicEquipList, side);
    gd.jianzhen.setOtherJianZhenEquip(sevenStarBeans, side);
  }
  const from = lookUp?.from;
  // Closing the view forgets both sides: what it showed of the last player does not mix with this one.
  if (from !== From.OtherPop_Radio) uim.hide(UIType.otherPlayer);
  if (side === 1) gd.player.otherPlayer = role;
  else gd.hero.otherHero = role;
  if (from === From.OtherPop_Radio) (uim.getUI(UIType.otherPlayer) as unknown as View | undefined)?.updatePageUI();
  else if (role) uim.show(UIType.otherPlayer, new UIData(lookUp?.uid, 0, side));
  else ncm.err('查看失败！');
}

/** The history comes after the first live lines, which it holds too; it is drawn a few lines at a time. */
const history = fresh(() => ({ threeMsg: [] as ChatMessage[], delayDeal: [] as ChatMessage[], time: 0 }));
const A_SECOND = 10;

function live(message: ChatMessage): void {
  gd.chat.onRecivedMsg(message);
  if (history.threeMsg.length < 3) history.threeMsg.push(message);
}
function past({ pulledMsgs }: Payload<typeof Chat, 6010>): void {
  // After a reconnect every line is there already, or still waits to be drawn. Two people may say the same words.
  const known = (line: ChatMessage) =>
    [...history.threeMsg, ...history.delayDeal, ...(gd.chat.chatMsgDic[line.type] ?? [])].some(
      ({ content, otherMsgBean: who }) => content === line.content && String(who?.sendUid) === String(line.otherMsgBean?.sendUid),
    );
  history.delayDeal.push(...(pulledMsgs.toReversed().filter((line) => line !== undefined && !known(line)) as ChatMessage[]));
  history.time ||= clock.every(1000, doDelay);
}
function doDelay(): void {
  for (const line of history.delayDeal.splice(0, A_SECOND)) gd.chat.onRecivedMsg(line, false, true);
  if (history.delayDeal.length) return;
  clock.clear(history.time);
  history.time = 0;
}

export const chatControl = control(Chat, {
  6004: live,
  6007: seen,
  6008: (announcement) => gd.chat.onRecivedAnnouce(announcement),
  6010: past,
  6013: (content) => gd.chat.removeMsg(content),
  6016: (partner) => gd.chat.storageFindPrivateChatRoleInfo(partner),
  6018: (partners) => gd.chat.updatePrivateChatHistoryData(partners),
  6019: (uid) => gd.chat.removeMsgByUid(uid),
  6020: (time) => gd.chat.updateNextCheckTime(time),
});
