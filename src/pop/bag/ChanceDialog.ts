// A ring of prizes round which a light runs until it stops at the one that the server has drawn.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { itemCell } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, ncm, net } from '../../globals.ts';
import { button, checkBox, group, label, list } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Bag } from '../../net/modules/bag.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { prizesOf } from './prizes.ts';

const DRAWN = 10015;
/** Between two steps of the light. */
const STEP = 100;
/** An answer that never came. */
const PATIENCE = 3000;

const [WIDTH, HEIGHT] = [600, 540];
const MIDDLE = { x: WIDTH / 2 - 30, y: 214 };
/** From the top, clockwise; wider than high. */
export const ring = (count: number): [x: number, y: number][] =>
  Array.from({ length: count }, (_, at) => {
    const angle = (at / count) * 2 * Math.PI;
    return [Math.round(MIDDLE.x + 222 * Math.sin(angle)), Math.round(MIDDLE.y - 150 * Math.cos(angle))];
  });

export const ChanceSkin = popSkin(
  { width: WIDTH, height: HEIGHT },
  {
    list_reward: list(BagEquipRender),
    effGroup: group({ touchChildren: false }, {}),
    item: itemCell({ ...MIDDLE }),
    txt_left: label('', { x: WIDTH / 2 - 100, y: MIDDLE.y + 72, width: 200, align: 'center', size: 14, color: 'quiet' }),
    checkbox: checkBox('跳过动画', { x: 24, y: HEIGHT - 66 }),
    btn_open: button('开 启', { x: (WIDTH - 150) / 2, y: HEIGHT - 60, width: 150, height: 40 }),
  },
);

export abstract class ChanceDialog extends skinned(PopUpBase, ChanceSkin) {
  protected override modal = true;
  /** Where the prize of this opening lies, -1 while none is pending. */
  targetIndex = -1;
  protected drawn: Payload<typeof Bag, 10015> | null = null;
  private light: NameMovieClip | null = null;
  private timer = 0;
  private askedAt = Number.NEGATIVE_INFINITY;

  /** Whether the light runs, which the player may switch off. */
  protected abstract showsEffect: boolean;
  protected abstract readonly again: string;

  protected get box(): number {
    return (this.opd.data as { id: number }).id;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_open.on(TP, () => this.next());
    this.checkbox.change.on((on) => {
      this.showsEffect = !on;
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(net.BagModel.ins(), gd.bag);
    this.txt_title.text = cm.item[this.box]?.[ItemCol.name];
    this.checkbox.selected = !this.showsEffect;
    const prizes = prizesOf(this.box);
    this.list_reward.places = ring(prizes.length);
    this.list_reward.items = prizes;
    this.item.data = { isNull: true };
    this.showLeft();
  }
  override update(id: Note | number, payload?: unknown): void {
    if (id === 'bag') this.showLeft();
    const drawn = payload as Payload<typeof Bag, 10015>;
    if (id !== DRAWN || drawn.itemId !== this.box) return;
    this.askedAt = Number.NEGATIVE_INFINITY;
    this.drawn = drawn;
    this.targetIndex = drawn.cfgId - 1;
    this.doTween();
  }
  private showLeft(): void {
    this.txt_left.text = `剩余：${gd.bag.getCount(this.box, { merge: true })}`;
  }
  protected get spins(): boolean {
    return this.targetIndex >= 0 || clock.now - this.askedAt < PATIENCE;
  }
  /** Opens one more; false when there is none. */
  protected next(): boolean {
    if (this.spins) return true;
    if (!gd.bag.getCount(this.box, { merge: true })) {
      ncm.err(`${cm.item[this.box]?.[ItemCol.name]}不足`);
      return false;
    }
    this.clearPrize();
    this.askedAt = clock.now;
    gd.bag.storageCostItems(this.box);
    net.BagModel.ins().use(1, this.box, undefined, 0);
    return true;
  }
  protected clearPrize(): void {
    this.item.data = { isNull: true };
    loopEffect(this, 'openBoxEff2', false);
  }

  private doTween(): void {
    this.btn_open.enabled = false;
    clock.clear(this.timer);
    this.light ??= this.effGroup.addChild(assign(new NameMovieClip(), { source: 'openBoxEff1', blendMode: 'add' }));
    this.light.play();
    this.light.visible = true;
    if (!this.showsEffect) {
      this.shine(this.targetIndex);
      this.endEff();
      return;
    }
    const { length } = this.list_reward.items;
    let at = 0;
    const step = () => {
      this.shine(at % length);
      // Once round at least.
      if (at++ < length + this.targetIndex) return;
      this.endEff();
    };
    this.timer = this.every(STEP, step);
    step();
  }
  private shine(at: number): void {
    const cell = this.list_reward.row(at);
    if (cell) this.light?.position.set(cell.x - 16, cell.y - 18);
  }
  private endEff(): void {
    clock.clear(this.timer);
    const cell = this.list_reward.row(this.targetIndex);
    const prize = cell?.data as Cell;
    this.targetIndex = -1;
    if (this.light) this.light.visible = false;
    if (this.drawn && prize?.itemId) this.announce(this.drawn, prize.itemId);
    this.item.data = Object.assign({}, prize, { hidebg: true });
    this.btn_open.enabled = true;
    this.btn_open.label = this.again;
    if (cell) loopEffect(this, 'openBoxEff2', true, cell.x + 26, cell.y + 22);
  }
  protected announce({ announceId, cfgId }: Payload<typeof Bag, 10015>, prize: number): void {
    if (announceId) net.ChatModel.ins().announce(announceId, prize, cfgId);
    net.BagModel.ins().takePrize();
  }
  /** What was drawn is the player's, also when she does not wait for the light. */
  protected override closed(): void {
    super.closed();
    if (this.targetIndex >= 0) net.BagModel.ins().takePrize();
  }
}
