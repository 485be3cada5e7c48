import { group, image, partOf, progressBar, skin } from '../../kit/skin.ts';
import { ExpBar } from '../ExpBar.ts';
import { ExpMedal } from '../ExpMedal.ts';
import { HandItems } from '../HandItems.ts';
import { H5HeJikey } from '../keys/H5HeJikey.ts';
import { ButtonLine } from '../line/ButtonLine.ts';
import { RoundButton } from '../line/RoundButton.ts';
import { NpcTips } from '../NpcTips.ts';
import { SystemButtons } from '../SystemButtons.ts';
import { UpgradeList } from '../UpgradeList.ts';
import { HandKeys } from './HandKeys.ts';
import { ShovelBtn } from './ShovelBtn.ts';

const WIDTH = 576;
const round = partOf(RoundButton);
const tool = { width: 36, height: 36 };
export const HomeUiDownCtrlSkin = skin(
  { width: 1136, height: 640 },
  {
    grp_b1: partOf(ExpBar)(),
    grp_sysBtns: partOf(SystemButtons)(),
    grp_up: partOf(UpgradeList)(),
    btn_npcTips: partOf(NpcTips)(),
    grp_hand: partOf(HandItems)(),
    grp_expMedal: partOf(ExpMedal)(),
    btn_wa: partOf(ShovelBtn)(),
    remindGro: partOf(ButtonLine)({ pitch: 52, size: 38 }),
    gro_bottom: group(
      { width: WIDTH, height: 110 },
      {
        bg: image('glass', { width: WIDTH, height: 110, grid: 8, touchEnabled: true }),
        grp_heji: group({ x: 48, y: 58 }, { hejiBtn: partOf(H5HeJikey)() }),
        bar_hp: progressBar({ x: 96, y: 3, width: 180, height: 10, back: 'hud-bar', fill: 'hp-fill' }),
        bar_inner: progressBar({ x: 282, y: 3, width: 180, height: 10, back: 'hud-bar', fill: 'exp-fill' }),
        keys: partOf(HandKeys)({ x: 95, y: 14 }),
        grp_auto: round({ x: 476, y: 3, ...tool, text: '自动', up: 'btn_auto', down: 'btn_auto-on' }),
        btn_targets: round({ x: 526, y: 3, ...tool, text: '目标', up: 'btn_targets' }),
        btn_zq: round({ x: 476, y: 56, ...tool, text: '坐骑', up: 'btn_zq' }),
        btn_out: round({ x: 526, y: 56, ...tool, text: '退出', up: 'exit-door' }),
      },
    ),
  },
);
