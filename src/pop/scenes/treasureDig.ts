// Digging with a treasure book: beside the scene what the next dig costs, and a window with the nine prizes.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import type { DigPrize } from '../../data/CangBaoTuData.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, uim } from '../../globals.ts';
import { place } from '../../homeui/places.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { currentInstance, leaveScene, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { label, list, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { bright, instanceEnd, line, small, toggles } from './parts.ts';

const MAP_STORE = 23;
const PLACES = 9;
const H5CbtDugBookCtrlSkin = skin(ROOM, {
  mapLabel: line(4, { align: 'center', bold: true, size: 16, color: 'heading' }),
  txt_dug: line(30),
  txt_cost: line(52),
  txt_time: line(74),
  buyBtn: small('购 买', 8, 56),
  btn_jl: small('奖 励', 70, 56),
  exitBtn: small('离 开', 132, 56),
});
export class H5CbtDugBookCtrl extends skinned(UIBase, H5CbtDugBookCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.buyBtn.on(TP, () => void uim.show(UIType.buyItem, new UIData({ storeId: MAP_STORE, initNum: 1 })));
    toggles(this.btn_jl, UIType.digPrizes);
    this.btn_jl.visible &&= !Capability.mobileUI;
    this.exitBtn.on(TP, () => gd.cangbaotu.bookItemid && leaveScene(T.dugBook));
  }
  protected override refr(): void {
    this.bindSubject(gd.cangbaotu);
    this.left.until(instanceEnd());
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    const { bookDugIndexs: dug, nextCost } = gd.cangbaotu;
    this.mapLabel.text = cm.map[currentInstance()?.mapId ?? 0]?.name;
    this.txt_dug.markup = `已挖掘：${bright(`${dug.length}/${PLACES}`)}`;
    const [[coin = 0, count = 0] = []] = pairs(nextCost);
    this.txt_cost.markup =
      dug.length < PLACES ? `下次挖掘：${bright(coin ? `${count}${Logic.priceName(coin)}` : '免费')}` : '宝物已全部找到';
  }
}

const CELL = { width: 66, height: 84 };
const H5DugSkillSkin = skin(CELL, {
  cell: partOf(BagEquipRender)({ x: 3 }),
  txt_state: label('已获得', { x: 0, y: 62, width: CELL.width, align: 'center', size: 13, color: 'good', touchEnabled: false }),
});
export class H5DugSkillRender extends skinned(Renderer<DigPrize>, H5DugSkillSkin) {
  protected override dataChanged(): void {
    const { itemid, count, state } = this.data;
    this.cell.data = { itemId: itemid, count };
    this.cell.alpha = state ? 0.5 : 1;
    this.txt_state.visible = !!state;
  }
}
const H5CbtRewardSkin = popSkin(
  { title: '宝藏', width: 246, height: 328 },
  { prizes: list(H5DugSkillRender, { x: 18, y: 52, columns: 3, gap: 6, virtual: false }) },
);
/** It stands aside: one digs on while it is open. */
export class H5CbtRewardDialog extends skinned(PopUpBase, H5CbtRewardSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.cangbaotu);
    this.update();
  }
  override update(): void {
    this.prizes.items = gd.cangbaotu.prizes;
  }
  override onResize(): void {
    const { x, y } = place('scene');
    this.position.set(x - 18, y + 36);
  }
}

export const scene: Feature = {
  windows: { [UIType.digPrizes]: H5CbtRewardDialog },
  scenePanels: { [T.dugBook]: () => new H5CbtDugBookCtrl() },
};
