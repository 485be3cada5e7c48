// Sounds by name; the page plays them, tests read what was played.
import { mStage } from '../globals.ts';
import { resources } from './resources.ts';

/** Begins to play and calls `ended` when it is through; the answer stops it. */
export type Speaker = (name: string, bytes: Uint8Array, loop: boolean, ended: () => void) => () => void;

class Sounds {
  speaker: Speaker = () => () => {};
  private readonly playing = new Set<() => void>();
  /** Changes when everything is stopped: what was still loading then stays silent. */
  private round = 0;
  private song = '';
  private endSong = () => {};

  play(name: string): void {
    // Pages are silent until the first tap, and a burst of old sounds after it helps nobody.
    if (mStage.touched) this.start(name, false);
  }
  /** Loops until another piece, or none, is asked for. Before the first tap it waits for that. */
  music(name: string): void {
    if (name === this.song) return;
    this.endSong();
    this.song = name;
    if (!name) return;
    if (mStage.touched) this.endSong = this.start(name, true);
    else {
      this.endSong = mStage.on('pointerup', () => {
        this.endSong();
        this.endSong = this.start(name, true);
      });
    }
  }
  stopAll(): void {
    this.round++;
    this.music('');
    for (const end of [...this.playing]) end();
  }
  private start(name: string, loop: boolean): () => void {
    const { round } = this;
    let stop = () => {};
    let wanted = true;
    const end = () => {
      if (!wanted) return;
      wanted = false;
      this.playing.delete(end);
      stop();
    };
    resources.load(name, 'sound').then(
      (bytes) => {
        if (!wanted || round !== this.round) return;
        this.playing.add(end);
        stop = this.speaker(name, bytes, loop, () => this.playing.delete(end));
      },
      () => {},
    );
    return end;
  }
}
export const sounds = new Sounds();
