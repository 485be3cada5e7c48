// Four minutes of undead: whoever still stands at the end has come through.
import { Visitor } from '../world/beasts.ts';
import { Hunt, hunt } from './Hunt.ts';
import { UNDEAD } from './places.ts';

/** More every so many seconds, and never more than that at once. */
const PAUSE = 15;
const MOST = 24;
const BLOWS = 4;

class Undead extends Hunt {
  override readonly size = 4;
  protected override readonly news = 71082;
  private seconds = 0;
  private wave = 0;

  protected override second(): void {
    if (this.seconds++ % PAUSE && this.beasts.size) return;
    const { born } = this.scene.map;
    this.wave++;
    this.bring(Visitor.undead, Math.min(5 + this.wave, MOST - this.beasts.size), born, 12, BLOWS);
  }
}
hunt(UNDEAD, Undead);
