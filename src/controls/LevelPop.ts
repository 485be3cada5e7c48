// A level that belongs to a whole equipment line: one item for each step.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { gd } from '../globals.ts';
import { button, image, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { Table } from '../tables/tables.ts';
import { UIEffect } from '../ui/marks.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { type AttrLook, getAttr } from '../utils/common/attributes.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { itemCell } from './cells.ts';

const WIDTH = 560;
const column = { y: 186, width: 216, lineHeight: 26 } as const;
const heading = { y: 156, size: 17, color: 'heading' } as const;
export const LevelPopSkin = popSkin(
  { width: WIDTH, height: 440 },
  {
    bg: image('cell', { x: 20, y: 148, width: WIDTH - 40, height: 196, grid: 8 }),
    bag_item: itemCell({ x: WIDTH / 2 - 30, y: 56 }),
    img_mask: image('shade', { x: WIDTH / 2 - 30, y: 56, width: 60, height: 60, visible: false }),
    txt_use: label('', { y: 120, width: WIDTH, align: 'center', size: 15, color: 'caption' }),
    txt_now: label('当前属性', { x: 44, ...heading }),
    txt_curAttr: label('', { x: 44, ...column }),
    txt_then: label('下级属性', { x: 304, ...heading }),
    txt_nextAttr: label('', { x: 304, ...column }),
    txt_cost: label('', { y: 354, width: WIDTH, align: 'center' }),
    btn_lvlup: button('使用', { x: WIDTH / 2 - 75, y: 384, width: 150, height: 40 }),
  },
);
export type WholeRow = { cost?: string | undefined; attribute: string; add?: number; txt?: string };
/** Where the line stands: its own row, the next one, and the first. */
export type Standing = { level: number; row: WholeRow | undefined; next: WholeRow | undefined; first: WholeRow | undefined };

export abstract class LevelPop extends skinned(PopUpBase, LevelPopSkin) {
  /** What tells that the level has changed. */
  protected abstract readonly changes: Note;
  protected abstract title(): string;
  protected abstract rows(): Table<WholeRow>;
  protected abstract level(): number;
  protected abstract raise(): void;
  /** The texts at the left and the right. */
  protected abstract tell(standing: Standing): void;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_lvlup.on(TP, () => this.raise());
  }
  protected override refr(): void {
    this.bindSubject(gd.herolonghuang, gd.longhuang, gd.thor, gd.bag);
    this.setinfo();
  }
  override update(id: Note): void {
    if (id === this.changes) CommonUtils.showonceEffect('upgradeSuccess', this, WIDTH / 2 - 120, 10);
    if (id === this.changes || id === 'bag') this.setinfo();
  }
  protected listed(attributes: string | undefined, look: AttrLook = {}): string {
    return getAttr(attributes, look);
  }

  private setinfo(): void {
    const rows = this.rows();
    const level = this.level();
    const [row, next, first] = [rows[level], rows[level + 1], rows[1]];
    this.txt_title.text = this.title();
    const [item] = pairs(first?.cost);
    this.bag_item.data = item ? { itemId: item[0], count: 1 } : null;
    this.txt_use.text = `已使用：${level}`;
    const [cost] = pairs(next?.cost);
    const owned = cost ? gd.bag.getCount(cost[0], { merge: true }) : 0;
    this.txt_cost.text = '';
    if (cost) CommonUtils.showCostInfo0(Logic.priceName(cost[0]), owned, cost[1], this.txt_cost);
    this.btn_lvlup.label = next ? '使用' : '已满';
    this.btn_lvlup.enabled = !!next;
    this.updateUIEff(this.btn_lvlup, cost && owned >= cost[1] ? UIEffect.BUTTON_EFF_RED : null);
    this.tell({ level, row, next, first });
  }
}
