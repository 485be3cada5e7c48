// Experience that was won: it swells where it comes from, flies to the line of experience and bursts there.
import type { PointData } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { NameMovieClip } from '../engine/movie.ts';
import { clock } from '../globals.ts';

const FLIGHT = 1000;
const SLOW = 9;

export class ExpFlight extends Box {
  private movie: NameMovieClip | null = null;

  /** Anew from its place to another; `at` and `burst` are where its pictures lie on it at first and in the end. */
  fly(from: PointData, to: PointData, at: PointData, burst: PointData): void {
    clock.stopTweens(this);
    this.position.copyFrom(from);
    this.play('exp/expEff_big', at, () => {
      this.play('exp/expEff_small', at).setFrame(SLOW);
      clock
        .tween(this as { x: number; y: number })
        .to({ x: to.x, y: to.y }, FLIGHT)
        .call(() => {
          this.play('exp/expEff_boom', burst, () => this.movie?.dispose()).blendMode = 'add';
        });
    });
  }
  /** One after the other, each once. */
  private play(source: string, { x, y }: PointData, next = () => {}): NameMovieClip {
    this.movie?.dispose();
    this.movie = this.addChild(assign(new NameMovieClip(), { source, x, y }));
    this.movie.complete.on(next);
    this.movie.play(1);
    return this.movie;
  }
}
