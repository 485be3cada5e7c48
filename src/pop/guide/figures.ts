// Figures of the scene on pages of the handbook, by their effect.
import { sceneFigure } from '../../controls/SceneFigure.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

/** This one is drawn far from where it stands. */
const FAR = 10960;
const place = (width: number, height: number, x: number, y: number) =>
  skin({ width, height }, { bg: image('cell', { width, height, grid: 8 }), figure: sceneFigure({ x, y }) });

export class GuideModelItem extends skinned(Renderer<number>, place(300, 386, 0, -190)) {
  protected override dataChanged(): void {
    this.figure.stand(this.data, 150, 540);
  }
}
export class GuidBothlItem extends skinned(Renderer<number>, place(280, 240, -340, -260)) {
  protected override dataChanged(): void {
    const moved = this.data === FAR ? 100 : 0;
    this.figure.stand(this.data, 480 - moved, 460 - moved);
  }
}
