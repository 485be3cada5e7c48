import { button, group, image, partOf, progressBar, skin } from '../../kit/skin.ts';
import { ExpBar } from '../ExpBar.ts';
import { H5HeJikey } from '../keys/H5HeJikey.ts';
import { NpcTips } from '../NpcTips.ts';
import { UpgradeList } from '../UpgradeList.ts';
import { HandKeys } from './HandKeys.ts';

const WIDTH = 576;
const tool = { width: 40, height: 40, grid: 0 };
export const HomeUiDownCtrlSkin = skin(
  { width: 1136, height: 640 },
  {
    grp_b1: partOf(ExpBar)(),
    grp_up: partOf(UpgradeList)(),
    btn_npcTips: partOf(NpcTips)(),
    remindGro: group({ columns: Number.POSITIVE_INFINITY, gap: 8 }, {}),
    gro_bottom: group(
      { width: WIDTH, height: 204 },
      {
        grp_sysBtns: group({ width: WIDTH, height: 84 }, {}),
        bg: image('glass', { y: 88, width: WIDTH, height: 110, grid: 8, touchEnabled: true }),
        grp_heji: group({ x: 48, y: 146 }, { hejiBtn: partOf(H5HeJikey)() }),
        bar_hp: progressBar({ x: 96, y: 91, width: 180, height: 10, back: 'hud-bar', fill: 'hp-fill' }),
        bar_inner: progressBar({ x: 282, y: 91, width: 180, height: 10, back: 'hud-bar', fill: 'exp-fill' }),
        keys: partOf(HandKeys)({ x: 95, y: 102 }),
        grp_auto: button('', { x: 474, y: 98, ...tool, up: 'btn_auto', down: 'btn_auto-on' }),
        btn_targets: button('', { x: 522, y: 98, ...tool, up: 'btn_targets' }),
        btn_zq: button('', { x: 474, y: 146, ...tool, up: 'btn_zq' }),
        btn_out: button('', { x: 522, y: 146, ...tool, up: 'exit-door' }),
      },
    ),
  },
);
