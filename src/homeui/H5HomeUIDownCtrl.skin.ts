import { group, partOf, skin } from '../kit/skin.ts';
import { AttackFigures } from './AttackFigures.ts';
import { ExpBar } from './ExpBar.ts';
import { ExpMedal } from './ExpMedal.ts';
import { HandItems } from './HandItems.ts';
import { ButtonLine } from './line/ButtonLine.ts';
import { RoundButton } from './line/RoundButton.ts';
import { NetAndTime } from './NetAndTime.ts';
import { NpcTips } from './NpcTips.ts';
import { PetOrders } from './PetOrders.ts';
import { SkillKeys } from './SkillKeys.ts';
import { SystemButtons } from './SystemButtons.ts';
import { UpgradeList } from './UpgradeList.ts';

const round = partOf(RoundButton);
const size = { width: 42, height: 42 };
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
    grp_expMedal: partOf(ExpMedal)(),
    btn_npcTips: partOf(NpcTips)(),
    grp_fight: partOf(ButtonLine)({ pitch: 56, size: size.width }),
    grp_auto: round({ text: '自动', up: 'btn_auto', down: 'btn_auto-on' }),
    btn_targets: round({ text: '目标', up: 'btn_targets' }),
    btn_cbtPanel: round({ ...size, text: '宝藏', up: 'btn_xb' }),
    grp_pace: group(
      { columns: Number.POSITIVE_INFINITY, gap: 12 },
      { img_moveState: round({ ...size, text: '步行', up: 'walk' }), btn_zq: round({ ...size, text: '坐骑', up: 'btn_zq' }) },
    ),
    grp_liveassist: group({ width: 128, height: 18, touchEnabled: true }, {}),
    remindGro: partOf(ButtonLine)({ pitch: 52, size: 40 }),
  },
);
