// A card of the carousel: a rank's emblem and its name for a career.
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { JunxianRow } from '../../tables/looks.ts';
import { byRole } from '../../utils/byRole.ts';
import { careerPart } from '../../utils/packed.ts';

const CARD = { width: 110, height: 140 };
const FenghaoRenderSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  img_icon: image('', { x: 19, y: 14, width: 72, height: 72 }),
  txt_name: label('', { y: 100, width: CARD.width, align: 'center', color: 'heading' }),
});
/** From 41 on the pictures begin anew in another colour. */
export const emblem = (rank: number): string => `word_fehicon_${rank < 10 ? `0${rank}` : rank > 40 ? `3${rank % 10}` : rank}`;

export class FenghaoRender extends skinned(Renderer<JunxianRow>, FenghaoRenderSkin) {
  m_herotype = 1;

  protected override dataChanged(): void {
    const { lv, name } = this.data;
    this.img_icon.source = emblem(lv);
    this.txt_name.text = careerPart(name, byRole(this.m_herotype, gd.player, gd.hero).career);
  }
}
export const rankCard = partOf(FenghaoRender);
