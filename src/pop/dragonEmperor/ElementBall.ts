// A ball that fills with its element, lit on top by a moving surface.
import { assign } from '../../engine/assign.ts';
import { Box } from '../../engine/box.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { clock } from '../../globals.ts';
import { Group } from '../../kit/group.ts';
import { partOf } from '../../kit/skin.ts';

const [FULL, EMPTY] = [85, 90];
const RISES = 200;

export class ElementBall extends Group {
  /** The liquid is seen from its surface down: the frame sinks, what it holds stays. */
  private readonly frame = new Box();
  private readonly still = new Box();
  private readonly ball = assign(new NameMovieClip(), { blendMode: 'add' });
  private readonly line = assign(new NameMovieClip(), { blendMode: 'add', visible: false });

  protected override createChildren(): void {
    super.createChildren();
    this.crop((shape) => shape.circle(45, 45, 40));
    this.frame.crop((shape) => shape.rect(0, 0, 88, 91));
    this.still.addChild(this.ball);
    this.frame.addChild(this.still);
    this.addChild(this.frame, this.line);
    this.frame.y = EMPTY;
    this.still.y = -EMPTY;
    this.line.y = -45;
  }
  private shown = 0;
  /** 0 to 2. */
  get element(): number {
    return this.shown;
  }
  set element(element: number) {
    this.shown = element;
    this.ball.source = `lh_eff/lh_Ball${element}`;
    this.line.source = `lh_eff/lh_Line${element}`;
    this.ball.play();
    this.line.play();
  }
  /** From 0 to 1. */
  fill(share: number): void {
    const top = FULL - FULL * share;
    for (const part of [this.frame, this.still, this.line]) clock.stopTweens(part);
    clock.tween(this.frame).to({ y: top }, RISES);
    clock.tween(this.still).to({ y: -top }, RISES);
    clock.tween(this.line).to({ y: -45 - FULL * share }, RISES);
    this.line.visible = share > 10 / 95 && share < 100 / 95;
  }
}
export const elementBall = partOf(ElementBall);
