import { button, group, partOf, skin } from '../kit/skin.ts';
import { AttackFigures } from './AttackFigures.ts';
import { ExpBar } from './ExpBar.ts';
import { HandItems } from './HandItems.ts';
import { NetAndTime } from './NetAndTime.ts';
import { NpcTips } from './NpcTips.ts';
import { PetOrders } from './PetOrders.ts';
import { SkillKeys } from './SkillKeys.ts';
import { SystemButtons } from './SystemButtons.ts';
import { TargetsButton } from './TargetsButton.ts';
import { UpgradeList } from './UpgradeList.ts';

/** Its pieces know their places on the stage. */
export const H5HomeUIDownCtrlSkin = skin(
  { width: 1136, height: 640 },
  {
    grp_b1: partOf(ExpBar)(),
    grp_net: partOf(NetAndTime)(),
    grp_sysBtns: partOf(SystemButtons)(),
    grp_up: partOf(UpgradeList)(),
    grp_control: partOf(SkillKeys)(),
    grp_pet: partOf(PetOrders)(),
    grp_attack: partOf(AttackFigures)(),
    grp_hand: partOf(HandItems)(),
    grp_targets: partOf(TargetsButton)(),
    btn_npcTips: partOf(NpcTips)(),
    grp_auto: button('', { width: 52, height: 52, up: 'btn_auto', down: 'btn_auto-on' }),
    img_moveState: button('', { width: 44, height: 44, up: 'walk' }),
    btn_zq: button('', { width: 44, height: 44, up: 'btn_zq' }),
    grp_liveassist: group({ width: 150, height: 32, touchEnabled: true }, {}),
    remindGro: group({ columns: Number.POSITIVE_INFINITY, gap: 8 }, {}),
  },
);
