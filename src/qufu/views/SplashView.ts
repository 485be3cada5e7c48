// Pictures that fade in and out before the roles are shown.
import type { Box } from '../../engine/box.ts';
import { Signal } from '../../engine/signal.ts';
import { clock } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Scene } from '../Scene.ts';

export class SplashView extends skinned(Scene, skin({ width: 1136, height: 640 }, { bg: image('') })) {
  readonly over = new Signal();
  private readonly imgs = gameVars.splashs.split('&').filter(Boolean);
  private readonly addimgs = gameVars.isAddSplashs ? gameVars.addSplashs.split('&').filter(Boolean) : [];

  protected override created(): void {
    this.showImg();
  }
  private showImg(): void {
    const own = this.imgs.pop();
    const added = own ? '' : this.addimgs.pop();
    if (!own && !added) {
      gameVars.splashs = '';
      this.over.emit();
      return;
    }
    const root = gameVars.resUrl.split('assets')[0] ?? '';
    const { bg } = this;
    bg.source = own ? `img/${own}` : `${root}img/${added}`;
    bg.alpha = 0;
    clock
      .tween(bg as Box)
      .to({ alpha: 1 }, 800)
      .wait(600)
      .to({ alpha: 0 }, 800)
      .call(() => this.showImg());
  }
  override onResize(width: number, height: number): void {
    this.bg.whenLoaded(() => this.bg.position.set((width - this.bg.contentWidth) >> 1, (height - this.bg.contentHeight) >> 1));
  }
}
