// Boxes on a track that fills with points.
import { Renderer } from '../kit/renderer.ts';
import { image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { loopEffect } from '../ui/loopEffect.ts';

export type Milestone = { readonly id?: number; readonly needPoints: number };

const SIZE = { width: 48, height: 70 };
const MilestoneSkin = skin(SIZE, {
  icon: image('', { width: 48, height: 48 }),
  txt_points: label('', { y: 50, width: 48, align: 'center', size: 14 }),
  img_ylq: image('com_txt_ylq', { x: -14, y: 6 }),
});
export abstract class MilestoneBox extends skinned(Renderer<Milestone>, MilestoneSkin) {
  protected abstract look(row: Milestone): { icon: string; reached: boolean; claimed: boolean };

  protected override dataChanged(): void {
    const { icon, reached, claimed } = this.look(this.data);
    this.icon.source = icon;
    this.txt_points.style = 57;
    this.txt_points.text = this.data.needPoints;
    this.img_ylq.visible = claimed;
    loopEffect(this, 'tgGetRewEff', reached && !claimed, -42, -44);
  }
}

/** How far the points fill a track whose boxes stand at equal distances. */
export function trackFill(points: number, boxes: readonly Milestone[], width: number): number {
  const parts = boxes.map(({ needPoints }, at) => {
    const before = boxes[at - 1]?.needPoints ?? 0;
    return points >= needPoints ? 1 : Math.max(0, (points - before) / (needPoints - before));
  });
  return boxes.length ? (width * parts.reduce((sum, part) => sum + part, 0)) / boxes.length : 0;
}
/** Where the boxes stand: each at the end of its part. */
export const trackPlaces = (boxes: readonly Milestone[], width: number) =>
  boxes.map((_, at) => [Math.round((width * (at + 1)) / boxes.length - SIZE.width / 2), 0] as const);
