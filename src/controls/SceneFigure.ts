// Something of the scene that stands in a window: a spirit, a guardian.
import { grey } from '../engine/filters.ts';
import { Group } from '../kit/group.ts';
import { partOf } from '../kit/skin.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';

export class SceneFigure extends Group {
  private readonly animation = new UISceneEffectAnimation();
  private shown = 0;

  protected override createChildren(): void {
    super.createChildren();
    this.owns(() => this.animation.dispose());
  }
  /** `effect` is a row of `cm.effect`; it stands at x, y. Asleep it is grey. */
  stand(effect: number, x: number, y: number, awake = true): void {
    this.filters = awake ? null : [grey()];
    this.alpha = awake ? 1 : 0.6;
    if (effect === this.shown) return;
    this.shown = effect;
    this.animation.init(this, effect);
    this.animation.x = x;
    this.animation.y = y;
  }
}
export const sceneFigure = partOf(SceneFigure);
