// The cell of bag and warehouse: an arrow tells what is better than the worn piece, and locked places are cells too.
import { BagEquipGridData, type GridData } from '../data/items/GridData.ts';
import type { Note } from '../data/notifications.ts';
import { clock, gd } from '../globals.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { updateHint } from '../ui/marks.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { DragCell } from './DragCell.ts';

/** What is worn and the levels say what is better. */
export const COMPARED: ReadonlySet<Note> = new Set<Note>(['worn', 'heroWorn', 'level', 'heroLevel']);
const DRAGGED_FROM = [2, 3, 4, 7, 39, 45];
const WAREHOUSE = 3;

export class RealBagEquipRender extends DragCell {
  canDragFrom(): boolean {
    return DRAGGED_FROM.includes(this.data?.from ?? -1);
  }
  protected override mayDrag(): boolean {
    return this.canDragFrom();
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const { data } = this;
    const item = data?.config && !data.isNull ? data : null;
    if (data?.bagSuo) this.draw('bgImg', 'storageSuo');
    this.write('state', data?.handItem ? '快捷栏\n已占用' : '', {
      width: 60,
      height: 60,
      align: 'center',
      valign: 'middle',
      color: 'quiet',
    });
    const better = item instanceof BagEquipGridData && isBetter(item);
    const forHero = better && Logic.wearEquipHeroType(item.config, item) === 2;
    this.write('kept', item && isKept(item) ? '无损' : forHero ? '英雄' : '', { x: 4, y: 2, color: 'good' });
    this.draw('powerChange', better ? 'c_bg17' : '');
    updateHint(this, !!item?.showRed && !!item.lid && Logic.check_item_can_be_use(item.config, item.lid));
    this.pulse(!!item?.itemId && gd.bag.checkIsCostByItemId(item.itemId));
  }
  /** What is being used up swells and shrinks. */
  private pulse(on: boolean): void {
    clock.stopTweens(this.icon);
    this.icon.scale.set(1);
    if (on) clock.tween(this.icon).to({ scaleX: 0.8, scaleY: 0.8 }, 300).to({ scaleX: 1, scaleY: 1 }, 300).loop();
  }
}

/** A running buff keeps the item when it is used. */
function isKept({ from, itemId = 0 }: Partial<GridData>): boolean {
  const until = gd.player.lwBuffStaticByItemid[itemId]?.endTime ?? 0;
  return from !== WAREHOUSE && (until === -1 || until > DateUtil.serverNow() / 1000);
}
/** Whether wearing it would gain something. */
export function isBetter(piece: Partial<GridData>): boolean {
  const slot = piece.config?.[ItemCol.slot] ?? 0;
  if (piece.config?.[ItemCol.kind] === ItemKind.item) return false;
  if (Logic.isShenBing(slot)) return CommonUtils.judge9(piece);
  if (Logic.isMhSystem(slot) && !gd.player.mhIsAct) return false;
  return (CommonUtils.judge7(piece)[0] ?? 0) > 0;
}
