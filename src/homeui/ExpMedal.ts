// How full the store of experience is, and the way to fill it.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { gd, tipsManager, uim } from '../globals.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Html } from '../utils/Html.ts';
import { grownTo } from './growth.ts';
import { place } from './places.ts';

const STORE_ROW = 3112;
const TEXT_TIP = 5;
const FROM_SCREEN = 4;

const ExpMedalSkin = skin(
  { width: 72, height: 30 },
  {
    bg: image('glass', { width: 72, height: 30, grid: 8, touchEnabled: true }),
    txt_full: label('', { x: 2, width: 44, height: 30, align: 'center', valign: 'middle', size: 13, lineHeight: 15 }),
    btn_expMedalAdd: button('+', { x: 47, y: 3, width: 24, height: 24, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 15 }),
  },
);
export class ExpMedal extends skinned(UIBase, ExpMedalSkin) {
  protected override myCreated(): void {
    this.bg.on(TP, ({ global }) => tipsManager.showTips(TEXT_TIP, this.about(), FROM_SCREEN, global.x, global.y));
    this.btn_expMedalAdd.on(TP, () => uim.show(UIType.buyItem, new UIData({ storeId: STORE_ROW, initNum: 1 })));
  }
  protected override refr(): void {
    this.bindSubject(gd.expMedal, gd.player);
    this.updateExpMedal();
  }
  override update(id: Note, payload?: unknown): void {
    if ((id === 'medal' && payload) || id === 'level') this.updateExpMedal();
  }
  private updateExpMedal(): void {
    this.visible = grownTo('medal');
    this.txt_full.text = `经验池\n${Math.floor(gd.expMedal.share * 100)}%`;
  }
  private about(): string {
    return `储存经验：${Html.numToWan(gd.player.expPopAll.toNumber())}<br>打怪时自动存入，用经验卷轴取出`;
  }
  override onResize(): void {
    this.position.copyFrom(place('medal'));
  }
}
