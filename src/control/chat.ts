// Another player who is looked at.

import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { gd, ncm, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Chat } from '../net/modules/chat.ts';
import { UIData } from '../ui/UIData.ts';
import { control } from './control.ts';

const VIEW = 609;
type View = { updatePageUI(): void };

/** Keeps what tooltips ask of the viewed side, then shows it to whoever looked; the leaderboard takes its own look-ups. */
function seen({ roleType: side, roleInfoBean: role, sevenStarBeans }: Payload<typeof Chat, 6007>): void {
  if (side !== 1 && side !== 2) return;
  if (role) {
    gd.forge.setOtherRefineInfo(role.refineList, side);
    gd.niepan.setOtherNiePanInfo(role.niePanInfoList, side);
    gd.niepan.getOtherZengfuInfo(role.niePanZengFuBeans, side);
    gd.forge.setOtherZhuhunData(role.castSoulEquipList, side);
    gd.forge.setotherShenzhuData(role.godCastList, side);
    gd.player.setotherPomoData(role.brokenMagicEquipList, side);
    gd.jianzhen.setOtherJianZhenEquip(sevenStarBeans, side);
  }
  const { from } = gd.chat;
  if (from === From.rank) return;
  // Closing the view forgets both sides: what it showed of the last player does not mix with this one.
  if (from !== From.OtherPop_Radio) uim.hide(VIEW);
  if (side === 1) gd.player.otherPlayer = role;
  else gd.hero.otherHero = role;
  if (from === From.OtherPop_Radio) (uim.getUI(VIEW) as unknown as View | undefined)?.updatePageUI();
  else if (role) uim.show(VIEW, new UIData(undefined, 0, side));
  else ncm.err('查看失败！');
}
export const chatControl = control(Chat, { 6007: seen });
