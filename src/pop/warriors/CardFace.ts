// What a warrior card shows: its figure on the ground of its quality, name, badge, level and stars.
import { itemName } from '../../controls/itemName.ts';
import { sceneFigure } from '../../controls/SceneFigure.ts';
import type { WarriorCard } from '../../data/WarriorData.ts';
import { assign } from '../../engine/assign.ts';
import { cm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';

export const CARD = { width: 132, height: 190 };
const WarriorSjRenderSkin = skin(CARD, {
  img_bg: image('', CARD),
  animalGro: sceneFigure({ x: CARD.width / 2, y: 138 }),
  img_zy: image('', { x: 6, y: 6, width: 28, height: 28 }),
  txt_name: label('', { y: 146, width: CARD.width, align: 'center', bold: true }),
  txt_level: label('', { x: 60, y: 8, width: 66, align: 'right', size: 14, color: 0xffffff, stroke: 4 }),
  group_xing: group({}, { font_star1: label('', { y: 168, width: CARD.width, align: 'center', size: 13, color: 0xffd24a }) }),
  bit_select: image('com_selectImg3', { ...CARD, grid: 8, visible: false }),
});
/** An owned card, or only its item: then without level and stars. */
export type Face = Pick<WarriorCard, 'itemId' | 'level' | 'star'> | { itemId: number } | undefined;

export class WarriorSjRender extends skinned(Renderer<Face>, WarriorSjRenderSkin) {
  protected override dataChanged(): void {
    const { data } = this;
    this.visible = !!data;
    if (!data) return;
    const row = cm.item[data.itemId];
    const owned = 'star' in data ? data : null;
    this.img_bg.source = `resource/jpg/warrior/warrior_pz${row?.[ItemCol.quality] ?? 60}.png`;
    this.img_zy.source = `war_zy${row?.[ItemCol.slot] ?? 1}`;
    this.animalGro.stand(row?.[ItemCol.cardModel] ?? 0, 0, 0);
    assign(this.txt_name, itemName(data.itemId));
    this.txt_level.text = owned ? `${owned.level}级` : '';
    this.font_star1.text = owned ? '★'.repeat(cm.cardStar[owned.itemId]?.[owned.star]?.star ?? 0) : '';
  }
  onClickBol(selected: boolean): void {
    this.bit_select.visible = selected;
  }
}
export const cardFace = partOf(WarriorSjRender);
