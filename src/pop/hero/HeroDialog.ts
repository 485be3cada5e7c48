// The chosen hero wakes: three seconds of light, then it is called into life.
import { Graphics } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { clock, mStage, net, zorlGame } from '../../globals.ts';
import type { ProgressBar } from '../../kit/progress.ts';
import { group, image, label, progressBar, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { Logic } from '../../utils/Logic.ts';

const WAKES = 3000;
const SIZE = { width: 480, height: 400 };
const HeroDialogSkin = skin(SIZE, {
  img_hero: image('', { x: 120, y: 20, width: 240, height: 284 }),
  grou_jx: group({ x: SIZE.width / 2 - 20, y: 110 }, {}),
  txt_name: label('', { y: 316, width: SIZE.width, align: 'center', size: 22, color: 'heading' }),
  show_pro: progressBar({ x: 90, y: 356, width: 300, height: 16, maximum: 1 }),
});

export class HeroDialog extends skinned(PopUpBase, HeroDialogSkin) {
  protected override modal = true;
  private sex = 1;
  private career = 1;
  private readonly proeff = new NameMovieClip();
  private readonly rect = new Graphics();

  protected override myCreated(): void {
    super.myCreated();
    this.addChildAt(this.rect, 0);
    this.rect.measurable = false;
    assign(this.proeff, { measurable: false, touchEnabled: false });
    this.proeff.position.set(-11, 35);
    this.grou_jx.addChild(this.proeff);
  }
  protected override refr(): void {
    super.refr();
    Object.assign(this, this.opd.data);
    const { sex, career, show_pro } = this;
    this.txt_name.text = `${Logic.getCareerName(career)}英雄觉醒中`;
    this.img_hero.source = `nimg_carrer${career}_${sex}`;
    this.proeff.source = 'hero/hero_stareff';
    this.proeff.play();
    show_pro.value = 0;
    clock.stopTweens(show_pro);
    clock
      .tween<ProgressBar>(show_pro)
      .to({ value: 1 }, WAKES)
      .call(() => {
        net.HeroModel.ins().summon(career, sex);
        this.closeUI();
      });
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    super.onResize(stageWidth, stageHeight);
    this.rect.clear().rect(-this.x, -this.y, stageWidth, stageHeight).fill({ color: 0, alpha: 0.5 });
  }
}
