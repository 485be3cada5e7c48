// Another player who is looked at.

import { E_LookOtherPlayer_From as From } from '../data/viewedRole.ts';
import { gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import { Chat } from '../net/modules/chat.ts';
import { UIData } from '../ui/UIData.ts';
import { control } from './control.ts';

const VIEW = 609;
type View = { updatePageUI(): void };

/** Keeps what tooltips ask of the viewed side, then shows it to whoever looked. */
function seen({ roleType: side, roleInfoBean: role, sevenStarBeans }: Payload<typeof Chat, 6007>): void {
  if (!role || (side !== 1 && side !== 2)) return;
  gd.forge.setOtherRefineInfo(role.refineList, side);
  gd.niepan.setOtherNiePanInfo(role.niePanInfoList, side);
  gd.niepan.getOtherZengfuInfo(role.niePanZengFuBeans, side);
  gd.forge.setOtherZhuhunData(role.castSoulEquipList, side);
  gd.forge.setotherShenzhuData(role.godCastList, side);
  gd.player.setotherPomoData(role.brokenMagicEquipList, side);
  gd.jianzhen.setOtherJianZhenEquip(sevenStarBeans, side);
  if (gd.chat.from === From.rank) return;
  // Closing the view forgets both sides: what it showed of the last player does not mix with this one.
  if (gd.chat.from !== From.OtherPop_Radio) uim.hide(VIEW);
  if (side === 1) gd.player.otherPlayer = role;
  else gd.hero.otherHero = role;
  if (gd.chat.from === From.OtherPop_Radio) (uim.getUI(VIEW) as unknown as View | undefined)?.updatePageUI();
  else uim.show(VIEW, new UIData(undefined, 0, side));
}
export const chatControl = control(Chat, { 6007: seen });
