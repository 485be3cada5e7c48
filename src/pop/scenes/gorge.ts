// Where the bosses of all servers are, beside the scene.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { bright, line, nowSeconds, small } from './parts.ts';

const H5KuafuBxgdCtrlSkin = skin(ROOM, {
  txt_head: line(6, { align: 'center', bold: true, size: 16, color: 'heading' }),
  txt_there: line(40, { align: 'center' }),
  btn_list: small('首领信息'),
  btn_atk: small('自动战斗', 102),
});
export class H5KuafuBxgdCtrl extends skinned(UIBase, H5KuafuBxgdCtrlSkin) {
  protected override myCreated(): void {
    this.btn_list.on(TP, () => uim.showOrHide(UIType.crossBosses));
    this.btn_atk.on(TP, () => gd.arpgInst.setAutoFight(1));
    this.owns(() => uim.hide(UIType.crossBosses));
    this.every(1000, () => this.count());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.txt_head.text = cm.mapPlay[gd.map.curMapId]?.name;
    this.count();
    net.MapModel.ins().askBossTimes(gd.map.curMapId);
  }
  override update(id: Note): void {
    if (id === 'bossRevivals') this.count();
  }
  private count(): void {
    const times = Object.values(gd.xuanShang.mapMonster1Time);
    const there = times.filter((one) => one && one.reliveTime <= nowSeconds());
    this.txt_there.markup = `在场首领：${bright(`${there.length}/${times.length}`)}`;
  }
}
export const scene: Feature = { scenePanels: { [T.BXGD]: () => new H5KuafuBxgdCtrl() } };
