// Encouragement for the fights of this map: bought with gold or with diamonds.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, net } from '../globals.ts';
import { button, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';

/** What the server is asked for; with 0 it only tells how often there was encouragement. */
const Kind = { state: 0, gold: 1, diamond: 2 } as const;

const GuwuAlertSkin = popSkin(
  { title: '鼓 舞', width: 420, height: 256 },
  {
    txt_desc: label('每次鼓舞提升10%伤害，离开当前地图后消失。', { x: 32, y: 64, width: 356, align: 'center' }),
    txt_times: label('', { x: 32, y: 96, width: 356, align: 'center', color: 'heading' }),
    txt_jb: label('', { x: 52, y: 204, width: 136, align: 'center', size: 14, color: 'quiet' }),
    txt_zs: label('', { x: 232, y: 204, width: 136, align: 'center', size: 14, color: 'quiet' }),
    btn_jb: button('金币鼓舞', { main: true, x: 52, y: 160, width: 136 }),
    btn_zs: button('灵符鼓舞', { x: 232, y: 160, width: 136 }),
  },
);
export class GuwuAlert extends skinned(PopUpBase, GuwuAlertSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_jb.on(TP, () => net.MapModel.ins().encourage(Kind.gold));
    this.btn_zs.on(TP, () => net.MapModel.ins().encourage(Kind.diamond));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst, gd.bag);
    net.MapModel.ins().encourage(Kind.state);
    this.showCount();
  }
  override update(id: Note): void {
    if (id === 'encouragement' || id === 'currencies') this.showCount();
  }
  private showCount(): void {
    const { guwuTimes, myGoldTimes, myDiamondCount } = gd.arpgInst;
    this.txt_times.text = `当前伤害+${guwuTimes * 10}%`;
    this.txt_jb.text = `已鼓舞${myGoldTimes}次`;
    this.txt_zs.text = `已鼓舞${myDiamondCount}次`;
    const row = cm.guwu[gd.map.curMapId];
    if (!row) return;
    for (const [slot, cost, one] of [[1, row.diamond, this.btn_zs] as const, [2, row.gold, this.btn_jb] as const]) {
      const [[itemId, count] = [0, 0]] = pairs(cost);
      if (itemId) one.label = `${Logic.priceName(itemId)}鼓舞`;
      this.addUseConsumption({ cost: `${itemId}#${count}` }, one.x + 12, one.y - 28, true, 0, slot);
    }
  }
}
