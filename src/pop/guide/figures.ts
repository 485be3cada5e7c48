// Figures of the scene on pages of the handbook, by their effect.
import { sceneFigure } from '../../controls/SceneFigure.ts';
import { cm } from '../../globals.ts';
import type { Image } from '../../kit/image.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';

/** This one is drawn far from where it stands. */
const FAR = 10960;
const NAMES = 62;
const place = (width: number, height: number, x: number, y: number, name: number) =>
  skin(
    { width, height },
    { bg: image('cell', { width, height, grid: 8 }), figure: sceneFigure({ x, y }), img_name: image('', { y: name }) },
  );
/** The picture of its name: it is a guardian or a spirit. */
function nameOf(effect: number): string {
  const guardian = Object.values(cm.shouhu).find((row) => row?.effect === effect);
  if (guardian) return ResUrl.url(guardian.type, NAMES);
  const [spirit] = Object.entries(cm.zhanlingTf).find(([, levels]) => levels?.[0]?.effect === effect) ?? [];
  return spirit ? `zl${spirit}` : '';
}

function showName({ img_name, width }: { img_name: Image; width: number }, effect: number): void {
  img_name.source = nameOf(effect);
  img_name.whenLoaded(() => {
    img_name.x = (width - img_name.width) / 2;
  });
}

/** Three stand side by side. */
export class GuideModelItem extends skinned(Renderer<number>, place(274, 386, 0, -190, 16)) {
  protected override dataChanged(): void {
    this.figure.stand(this.data, 137, 540);
    showName(this, this.data);
  }
}
export class GuidBothlItem extends skinned(Renderer<number>, place(280, 240, -340, -280, 200)) {
  protected override dataChanged(): void {
    const moved = this.data === FAR ? 100 : 0;
    this.figure.stand(this.data, 480 - moved, 460 - moved);
    showName(this, this.data);
  }
}
