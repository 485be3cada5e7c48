// The cell of bag and warehouse: its item can be dragged elsewhere, and an arrow tells what is better than the worn piece.
import type { FederatedPointerEvent } from 'pixi.js';
import { BagEquipGridData, type GridData } from '../data/items/GridData.ts';
import { TP } from '../engine/touch.ts';
import { clock, dragManager, gd, mStage } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { BagEquipRender } from './BagEquipRender.ts';

const DRAGGED_FROM = [2, 3, 4, 7, 39, 45];
const WAREHOUSE = 3;
/** A touch that moves farther is a drag. */
const REACH = 8;
/** The icon comes back so long after a drag, when the server has had time to move the item. */
const BACK = 150;

export class RealBagEquipRender extends BagEquipRender {
  private back = 0;

  protected override createChildren(): void {
    super.createChildren();
    if (Capability.mobileUI) this.on('pointerdown', (event) => this.touchBegin(event));
    else this.on(TP, () => this.mouseDown());
  }
  canDragFrom(): boolean {
    return DRAGGED_FROM.includes(this.data?.from ?? -1);
  }
  private touchBegin({ global }: FederatedPointerEvent): void {
    const { x, y } = global;
    const end = this.owns(() => listeners.forEach((stop) => void stop()));
    const listeners = [
      mStage.on('pointerup', end),
      mStage.on('pointermove', ({ global: to }) => {
        if (Math.hypot(to.x - x, to.y - y) < REACH) return;
        end();
        this.mouseDown();
      }),
    ];
  }
  private mouseDown(): void {
    const { data } = this;
    if (!data?.config || data.isNull || dragManager._touchStatus || !this.canDragFrom()) return;
    const { heroType, itemId: id, lid, count, index, from = 0 } = data;
    this.outs();
    dragManager.on(this, { type: 2, heroType, id, lid, count, index }, from, this.icon.source);
    clock.clear(this.back);
    this.icon.visible = false;
  }
  /** The drag is over, or there is something else in the cell. */
  clearMouseUp(restore = false): void {
    clock.clear(this.back);
    if (restore) this.back = this.after(BACK, () => this.clearMouseUp());
    else this.icon.visible = true;
  }

  protected override dataChanged(): void {
    const { data } = this;
    super.dataChanged();
    this.clearMouseUp();
    const item = data?.config && !data.isNull ? data : null;
    this.write('state', data?.handItem ? '快捷栏已占用' : '', { width: 60, y: 12, align: 'center', color: Html.New111 });
    if (data?.bagSuo) this.draw('bgImg', 'storageSuo');
    this.write('kept', item && this.isKept(item) ? '无损' : '', { x: 3, y: 2, color: Html.New161 });
    this.draw('powerChange', item instanceof BagEquipGridData && isBetter(item) ? 'c_bg17' : '');
    this.pulse(!!item?.itemId && gd.bag.checkIsCostByItemId(item.itemId));
  }
  /** A running buff keeps the item when it is used. */
  private isKept({ from, itemId = 0 }: GridData): boolean {
    const until = gd.player.lwBuffStaticByItemid[itemId]?.endTime ?? 0;
    return from !== WAREHOUSE && (until === -1 || until > DateUtil.serverNow() / 1000);
  }
  private pulse(on: boolean): void {
    clock.stopTweens(this.icon);
    this.icon.scale.set(1);
    if (on) clock.tween(this.icon).to({ scaleX: 0.8, scaleY: 0.8 }, 300).to({ scaleX: 1, scaleY: 1 }, 300).loop();
  }
}

function isBetter(piece: GridData): boolean {
  const slot = piece.config?.[ItemCol.slot] ?? 0;
  if (!piece.config || piece.config[ItemCol.kind] === ItemKind.item) return false;
  if (Logic.isShenBing(slot)) return CommonUtils.judge9(piece);
  if (Logic.isMhSystem(slot) && !gd.player.mhIsAct) return false;
  return (CommonUtils.judge7(piece)[0] ?? 0) > 0;
}
