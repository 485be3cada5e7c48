// Leads to the spot of a treasure map, and digs there.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, emIns, gd, net, zorlGame } from '../../globals.ts';
import { place } from '../../homeui/places.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Logic } from '../../utils/Logic.ts';

const [GO, DIG, DIGGING] = ['前往寻宝', '挖宝', '正在挖宝'];
/** Cells from the spot. */
const NEAR = 2;

const WIDTH = 280;
const centred = { width: WIDTH, align: 'center' } as const;
export const CangBaoTuSkin = popSkin(
  { title: '藏宝图', width: WIDTH, height: 230 },
  {
    img_map: image('treasure-map', { x: (WIDTH - 56) / 2, y: 54, width: 56, height: 56 }),
    mapLabel: label('', { y: 118, ...centred, color: 'heading' }),
    posLabel: label('', { y: 142, ...centred }),
    btn: button(GO as string, { x: (WIDTH - 140) / 2, y: 176, width: 140, height: 38 }),
  },
);
type Spot = { deliverId: number; x: number; y: number };

export class CangBaoTuCtrl extends skinned(PopUpBase, CangBaoTuSkin) {
  private timekey = 0;
  /** On the way to the spot's map, by its own button. */
  private travels = false;
  /** A lost connection has broken off the digging. */
  private isInterrupted = false;

  private get posData(): Spot {
    return this.opd.data as Spot;
  }
  private get mapid(): number {
    return cm.deliver[this.posData.deliverId]?.toMapId ?? 0;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn.on(TP, () => this.press());
    this.owns(() => clock.clear(this.timekey));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.arpgInst);
    const { x, y } = this.posData;
    clock.clear(this.timekey);
    this.btn.label = GO as string;
    this.travels = this.isInterrupted = false;
    this.posLabel.text = `(${x},${y})`;
    this.mapLabel.text = cm.map[this.mapid]?.name;
  }
  override update(id: Note): void {
    if (id === 'mapStands' && this.travels) this.walk();
    else if (id === 'mapStands' && this.isInterrupted) this.dig();
    else if (id === 'captureBarEnds') {
      // The ring shows other work, too.
      if (this.btn.label === DIGGING) this.isInterrupted = zorlGame.connection.reconnectActivate;
      this.btn.label = GO as string;
    }
  }
  private press(): void {
    const label = this.btn.label.replace(/\s/g, '');
    if (label === DIG) this.dig();
    else if (label !== GO) return;
    else if (this.mapid === gd.map.curMapId) this.walk();
    else {
      this.travels = true;
      Logic.setOut(Logic.deliverToFindNpc(this.posData.deliverId));
    }
  }
  private walk(): void {
    this.travels = false;
    this.btn.label = GO as string;
    clock.clear(this.timekey);
    if (this.mapid !== gd.map.curMapId) return;
    Logic.setOut(gd.map.gotoStagePoint(this.posData.x, this.posData.y, this.mapid));
    this.timekey = clock.every(1000, () => this.look());
    this.look();
  }
  private look(): void {
    const own = emIns.firstPlayer?.gameObject;
    const { x, y } = this.posData;
    if (!own || Math.max(Math.abs(own.gridX - x), Math.abs(own.gridY - y)) > NEAR) return;
    clock.clear(this.timekey);
    this.btn.label = DIG as string;
  }
  /** Above the ring that shows the digging, with room for a notice between them. */
  override onResize(): void {
    const { x, y, width } = place('digging');
    this.position.set(Math.floor(x + (width - this.width) / 2), Math.max(0, y - this.height - 34));
  }
  /** Right here: the way ends with the step that she is on. */
  private dig(): void {
    const player = emIns.firstPlayer;
    if (!player) return;
    this.btn.label = DIGGING as string;
    this.isInterrupted = false;
    player.pathArr = null;
    if (player.isMove) {
      this.timekey = clock.after(50, () => this.dig());
      return;
    }
    gd.arpgInst.startDigging(player, () => {
      if (this.isInterrupted) return;
      this.closeUI();
      net.MapModel.ins().dig();
    });
  }
}
