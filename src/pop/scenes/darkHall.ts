// A dark hall beside the scene: whose the boss is, and who is there.
import type { OwnerInfo } from '../../data/ArpgInstanceData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, emIns, gd, ncm } from '../../globals.ts';
import { callHelp } from '../../homeui/InstanceButtons.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { UIBase } from '../../ui/UIBase.ts';
import type { Player } from '../../world/Player.ts';
import { bright, line, middle, ROW, small, WIDTH } from './parts.ts';

type Fighter = { uid: string; name: string; gui: boolean; unionId: Long | undefined };
const H5AnDianCtrlRenderSkin = skin(ROW, {
  txt_name: label('', { width: 116, ...middle }),
  img_gui: image('queen-crown', { x: 116, y: 3, width: 18, height: 18 }),
  img_bh: image('flying-flag', { x: 136, y: 3, width: 18, height: 18 }),
  img_atk: image('crossed-swords', { x: 158, y: 3, width: 18, height: 18, touchEnabled: true }),
});
export class H5AnDianCtrlRender extends skinned(Renderer<Fighter>, H5AnDianCtrlRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.img_atk.on(TP, () => attack(this.data.uid));
  }
  protected override dataChanged(): void {
    const { uid, name, gui, unionId } = this.data;
    this.txt_name.text = `${this.itemIndex + 1}、${name}`;
    this.img_atk.visible = uid !== gd.player.uid.toString();
    this.img_gui.visible = gui;
    this.img_bh.visible = !!unionId && !unionId.isZero() && unionId.equals(gd.player.unionid);
  }
}
function attack(uid: string): void {
  emIns.selectEntity(uid);
  gd.arpgInst.setAutoFight(1);
}
const H5AnDianCtrlSkin = skin(ROOM, {
  txt_name: line(4, { align: 'center', bold: true, color: 'heading' }),
  txt_owner: line(24, { align: 'center', size: 13 }),
  scro: scroller({ x: 8, y: 44, width: WIDTH, height: 76 }, { role_list: list(H5AnDianCtrlRender, { empty: '暂无他人' }) }),
  btn_atk: small('攻击首领'),
  btn_xz: small('请求协助', 102),
});
export class H5AnDianCtrl extends skinned(UIBase, H5AnDianCtrlSkin) {
  protected override myCreated(): void {
    this.btn_atk.on(TP, () => {
      const [boss] = Object.keys(emIns.getAllMonster());
      if (boss) attack(boss);
      else ncm.err('BOSS不在视野中');
    });
    this.btn_xz.on(TP, () => (cm.mapPlay[gd.map.curMapId] || !gd.union.haveUnion) && callHelp());
    this.every(1000, () => this.showFighters());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.txt_name.text = cm.getMonsterConfig(cm.mapPlay[gd.map.curMapId]?.monsterId ?? 0)?.name;
    this.showFighters();
  }
  override update(id: Note): void {
    if (id === 'bossOwner') this.showFighters();
  }
  private showFighters(): void {
    const owner: OwnerInfo | undefined = gd.arpgInst.ownerData;
    this.txt_owner.markup = `归属：${owner ? bright(owner.name, 57) : '暂无'}`;
    const all = Object.values(emIns.getAllPlayer()) as Player[];
    this.role_list.items = all
      .map(({ uid, id, playerObject: { name, unionId } }) => ({ uid, name, unionId, gui: !!owner?.lid.equals(id) }))
      .sort((a, b) => Number(b.gui) - Number(a.gui));
  }
}

export const scene: Feature = {
  scenePanels: { [T.MapType_30]: () => new H5AnDianCtrl() },
};
