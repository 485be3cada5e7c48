// A piece of the wardrobe in its list: how it looks, whether it is worn, and for how long it stays.
import { title_type } from '../../data/FameData.ts';
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { TitleRow } from '../../tables/items.ts';
import { updateHint } from '../../ui/marks.ts';
import { byRole } from '../../utils/byRole.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { getCol } from '../../utils/rules/wording.ts';

export type Piece = { config: TitleRow; selectBoby: number };
export const DAY = 86_400;
const [OWNED, MISSING, LIMITED] = [46, 48, 49];
const CELL = { width: 260, height: 72 };
/** Figures stand upright, honours lie. */
const UPRIGHT = { x: 24, y: 4, width: 52, height: 64 };
const LYING = { x: 6, y: 22, width: 84, height: 28 };
const KINDS: { readonly [type: number]: readonly [folder: number, place: typeof UPRIGHT] | undefined } = {
  [title_type.title]: [21, LYING],
  [title_type.foot]: [55, LYING],
  [title_type.zuoqi]: [22, UPRIGHT],
};

/** Whole hours from a day on, before that whole minutes. */
export function leftTime(seconds: number): string {
  const unit = seconds < DAY ? 60 : 3600;
  return seconds < 60 ? '1分' : DateUtil.getLeftTimeStr6(seconds - (seconds % unit));
}
const FashionItemSkin = skin(CELL, {
  bg: image('cell', { ...CELL, grid: 8, touchEnabled: true }),
  frame: image('cell-on', { ...CELL, grid: 8, visible: false }),
  img_icon: image('', UPRIGHT),
  txt_name: label('', { x: 98, y: 12, width: 120, size: 16, color: 'heading' }),
  txt_time: label('', { x: 98, y: 40, width: 156, size: 13 }),
  img_outTime: image('tag_xianshi', { x: 4, y: 4, width: 24, height: 22 }),
  img_on: image('mark_worn', { x: 226, y: 12, width: 24, height: 22 }),
  img_slot: image('', { x: 226, y: 12, width: 24, height: 22 }),
});
export class FashionItem extends skinned(Renderer<Piece>, FashionItemSkin) {
  private readonly countdown = new Countdown(
    this,
    (seconds) => this.showTime(seconds),
    () => {
      this.txt_time.text = '已过期';
    },
  );

  protected override dataChanged(): void {
    const { config, selectBoby: role } = this.data;
    const [folder, place] = KINDS[config.type] ?? [55, UPRIGHT];
    // Titles that are effects on the map have a picture by their number only.
    const [model] = config.model.split('/');
    Object.assign(this.img_icon, place, { source: model ? ResUrl.url(model, folder) : ResUrl.url(config.id, 63) });
    this.txt_name.text = config.name ?? '';
    const owned = gd.fame.ownedBy(role)[config.id];
    const worn = !!owned && gd.fame.isWorn(config.id, role);
    const slots = gd.fame.slotsOf(role);
    const slot = Object.keys(slots).length > 1 ? slots[config.id]?.index : 0;
    this.img_slot.source = slot ? `xg_${slot}` : '';
    this.img_on.visible = worn && !slot;
    this.countdown.stop();
    this.img_outTime.visible = false;
    const isLent = !!owned && owned.timeout * 1000 > DateUtil.serverNow();
    if (isLent) this.countdown.until(owned.timeout);
    else assign(this.txt_time, owned ? { text: '已激活', color: getCol(OWNED) } : { text: '未获得', color: getCol(MISSING) });
    this.updateHint();
  }
  protected override selectedChanged(): void {
    this.frame.visible = this.selected;
  }
  private showTime(seconds: number): void {
    this.img_outTime.visible = seconds < DAY;
    assign(this.txt_time, { text: `剩余：${leftTime(seconds)}`, color: getCol(LIMITED) });
  }
  updateHint(): void {
    const { config, selectBoby } = this.data;
    updateHint(this, raisable(config, selectBoby), -4, 8);
  }
}
/** Whether the bag holds what raises it. */
export const raisable = ({ id, type }: TitleRow, role: number): boolean =>
  !!byRole(role, gd.angler.cosPlayRedHit, gd.angler.cosPlayRedHitHero)[type]?.includes(id);
