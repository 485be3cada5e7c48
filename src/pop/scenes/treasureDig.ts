// Digging by a treasure map beside the scene.
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { leaveScene, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { line, small, toggles } from './parts.ts';

const MAP_STORE = 23;
const H5CbtDugBookCtrlSkin = skin(ROOM, {
  mapLabel: line(8, { align: 'center', bold: true, size: 16, color: Html.New113 }),
  txt_dug: line(40, { align: 'center' }),
  buyBtn: small('购 买', 8, 56),
  btn_jl: small('奖 励', 70, 56),
  exitBtn: small('离 开', 132, 56),
});
export class H5CbtDugBookCtrl extends skinned(UIBase, H5CbtDugBookCtrlSkin) {
  protected override myCreated(): void {
    this.buyBtn.on(TP, () => void uim.show(UIType.buyItem, new UIData({ storeId: MAP_STORE, initNum: 1 })));
    toggles(this.btn_jl, UIType.digPrizes);
    this.btn_jl.visible &&= !Capability.mobileUI;
    this.exitBtn.on(TP, () => gd.cangbaotu.bookItemid && leaveScene(T.dugBook));
  }
  protected override refr(): void {
    this.bindSubject(gd.cangbaotu);
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    this.mapLabel.text = cm.map[cm.duplicate[gd.arpgInst.cfgId ?? 0]?.mapId ?? 0]?.name;
    this.txt_dug.text = `已挖掘：${gd.cangbaotu.bookDugIndexs.length}处`;
  }
}

export const scene: Feature = {
  scenePanels: { [T.dugBook]: () => new H5CbtDugBookCtrl() },
};
