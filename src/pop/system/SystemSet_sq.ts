// What is picked up and whose names show on the ground, by kinds of things; a window beside it lists the single items.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, uim } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import type { PickupRow } from '../../tables/roles.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { recordOf, SettingPage, sendSetting } from './SettingPage.ts';

const INK = 57;
/** Picked up, and named on the ground. */
type Flag = 'state1' | 'state';
/**
 * Gaps in the table are dropped and an unknown type gives an empty list, so callers need no check
 * of their own.
 */
const rowsOf = (type: number | string): PickupRow[] => Object.values(cm.pickup[type] ?? {}).flatMap((row) => row ?? []);
/**
 * One row that is on is enough for the whole kind to count as on; an empty kind counts as off.
 */
const isOn = (rows: readonly PickupRow[], flag: Flag) => rows.some(({ id }) => !!recordOf(id)[flag]);
/**
 * Both flags go out each time, so that changing one keeps the other. The computed key stands last
 * and overrides the old value: with `state` 1 and `state1` 0, switching 'state1' on sends 1 and 1.
 * One setting is sent for each row.
 */
function send(rows: readonly PickupRow[], flag: Flag, on: boolean): void {
  for (const { id } of rows) {
    const { state, state1 } = recordOf(id);
    sendSetting(id, { state, state1, [flag]: on ? 1 : 0 });
  }
}
const picture = (on: boolean) => (on ? 'hide_select' : 'hide_unselect');

const ROW = { width: 800, height: 48 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const tick = { y: 12, width: 24, height: 24, touchEnabled: true, cursor: 'pointer' } as const;
const NewShiQuSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 20, color: 'heading', ...middle }),
  img_pick: image('', { x: 310, ...tick }),
  img_name: image('', { x: 510, ...tick }),
  txt_look: label('', { x: 700, touchEnabled: true, cursor: 'pointer', ...middle }),
});
/**
 * Stands for a whole kind although its data is a single row: the rows of that type are gathered
 * again for each drawing and each tap.
 */
class NewShiQuRender extends skinned(Renderer<PickupRow>, NewShiQuSkin) {
  protected override createChildren(): void {
    super.createChildren();
    // The inner function reads `this.data` at the tap and not when it is made, because the data is
    // set, and may be replaced, after the children are created.
    const flip = (flag: Flag) => () => {
      const rows = rowsOf(this.data.type);
      // A mixed kind is switched off first: with one of three rows on, a tap sends 0 for all
      // three, and the next tap, once the records have followed, sends 1 for all three.
      send(rows, flag, !isOn(rows, flag));
    };
    this.img_pick.on(TP, flip('state1'));
    this.img_name.on(TP, flip('state'));
    this.txt_look.textFlow = [{ text: '查看', color: Logic.getCol(INK), underline: true }];
    // Only the type is handed over; the details window gathers the rows from it by itself.
    this.txt_look.on(TP, () => uim.show(UIType.pickUpDetails, new UIData(this.data.type)));
  }
  protected override dataChanged(): void {
    const rows = rowsOf(this.data.type);
    this.txt_name.text = this.data.typeName;
    this.img_pick.source = picture(isOn(rows, 'state1'));
    this.img_name.source = picture(isOn(rows, 'state'));
  }
}

const column = { y: 8, color: 'quiet', size: 15 } as const;
/**
 * The heads and the ticks are placed apart. A tick at 310 within the scroller at 24 stands at 334
 * on the page, under the head starting at 315, so a column has to be moved in both places.
 */
const SystemSet_sqSkin = skin(
  { width: 848, height: 460 },
  {
    head1: label('物品类型', { x: 44, ...column }),
    head2: label('自动拾取', { x: 315, ...column }),
    head3: label('显示名称', { x: 515, ...column }),
    scroller: scroller({ x: 24, y: 36, width: ROW.width + 8, height: 388 }, { list_types: list(NewShiQuRender, { gap: 4 }) }),
    img_down: button('', { x: 408, y: 428, width: 32, height: 32, up: 'img_down' }),
  },
);
const STEP = 100;
/**
 * Shows one line for each kind. The arrow below is both a way to scroll and a sign that more
 * follows.
 */
export class SystemSet_sq extends skinned(SettingPage, SystemSet_sqSkin) {
  protected override myCreated(): void {
    this.img_down.on(TP, () => {
      this.scroller.scrollV += STEP;
    });
    // Dragging changes the position too, so the arrow follows the scroller itself and not just its
    // own taps.
    this.scroller.scroll.on(() => this.showArrow());
    // The window is looked up first, so `hide` is called only when there is one.
    this.owns(() => uim.getUI(UIType.pickUpDetails) && uim.hide(UIType.pickUpDetails));
  }
  protected override refr(): void {
    super.refr();
    // Goes back to the top before the arrow is judged, since the arrow depends on the position.
    this.scroller.scrollV = 0;
    this.showArrow();
  }
  private showArrow(): void {
    // Hidden once the end is reached, and also when everything fits and there is nothing to
    // scroll.
    this.img_down.visible = this.scroller.scrollV < this.scroller.maxV;
  }
  /** The first row of a kind stands for all of it. */
  protected override draw(): void {
    this.list_types.items = Object.keys(cm.pickup).flatMap((type) => rowsOf(type)[0] ?? []);
  }
}

const ITEM = { width: 326, height: 34 };
/**
 * Width left for the name. It ends before the first tick, which starts at 180.
 */
const NAME = 166;
const NewShiquTipsSkin = skin(ITEM, {
  img_pick: image('', { ...tick, x: 180, y: 4 }),
  img_name: image('', { ...tick, x: 259, y: 4 }),
  line: image('com_line', { y: ITEM.height - 1, width: ITEM.width }),
});
/**
 * Unlike the line for a kind, this one reads and switches just its own row.
 */
class NewShiquTipsRender extends skinned(Renderer<PickupRow>, NewShiquTipsSkin) {
  private readonly frame = new Box();
  private readonly txt = assign(new Label(), { x: 4, height: ITEM.height, valign: 'middle' });

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(this.frame).addChild(this.txt);
    // Cuts the name at its width; a longer one would otherwise run under the ticks, above all
    // while it moves.
    this.frame.crop((shape) => shape.rect(0, 0, NAME, ITEM.height));
    // `send` takes a list, so the single row is wrapped in one. The other flag of the row is sent
    // along unchanged.
    this.img_pick.on(TP, () => send([this.data], 'state1', !recordOf(this.data.id).state1));
    this.img_name.on(TP, () => send([this.data], 'state', !recordOf(this.data.id).state));
  }
  protected override dataChanged(): void {
    const { itemid, id } = this.data;
    this.txt.text = cm.item[itemid]?.[ItemCol.name] ?? '未知道具';
    this.img_pick.source = picture(!!recordOf(id).state1);
    this.img_name.source = picture(!!recordOf(id).state);
  }
  /** The chosen one's name runs through its place, so that a long one can be read. */
  protected override selectedChanged(): void {
    // Stopping and resetting come before the early return, so that a name which loses the
    // selection halfway stands still at its start again.
    clock.stopTweens(this.txt);
    this.txt.x = 4;
    if (!this.selected || this.txt.textWidth <= NAME) return;
    const back = () => {
      // The right edge of the visible part: the name leaves on the left and comes in again from
      // the right.
      this.txt.x = NAME;
    };
    // A name 240 wide moves from 4 to -238 in two seconds, when just its last 2 are left in view.
    // It then jumps to 166, slides back to 4 in another two seconds and starts over.
    clock
      .tween(this.txt)
      .to({ x: 2 - this.txt.textWidth }, 2000)
      .call(back)
      .to({ x: 4 }, 2000)
      .loop();
  }
}
const NewShiquTipsDialogSkin = popSkin(
  { title: '拾取设置', width: 366, height: 420 },
  {
    head1: label('自动拾取', { x: 176, y: 52, size: 13, color: 'quiet' }),
    head2: label('显示名称', { x: 256, y: 52, size: 13, color: 'quiet' }),
    scroller: scroller({ x: 20, y: 76, width: ITEM.width + 6, height: 328 }, { list_items: list(NewShiquTipsRender) }),
  },
);
/**
 * The type arrives as the window's data, from the line that was tapped. Title and rows are both
 * derived from it at each drawing.
 */
export class NewShiquTipsDialog extends skinned(PopUpBase, NewShiquTipsDialogSkin) {
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.draw();
  }
  override update(id: Note): void {
    // Taps do not repaint the ticks themselves; they change when this note reports the setting.
    if (id === 'setting') this.draw();
  }
  private draw(): void {
    const rows = rowsOf(Number(this.opd.data));
    // The rows of a kind carry its name, so the first serves as title; a kind without rows leaves
    // it empty.
    this.txt_title.text = rows[0]?.typeName ?? '';
    this.list_items.items = rows;
  }
}
