// Sounds by name; the page plays them, tests read what was played.
import { mStage } from '../globals.ts';
import { resources } from './resources.ts';

/** Loudness is a share of 1. */
export type Playing = { stop(): void; setVolume(share: number): void };
/** Begins to play and calls `ended` when it is through. */
export type Speaker = (name: string, bytes: Uint8Array, loop: boolean, volume: number, ended: () => void) => Playing;
/** What is heard once, and what goes on. */
type Kind = 'effects' | 'music';

class Sounds {
  speaker: Speaker = () => ({ stop: () => {}, setVolume: () => {} });
  private readonly playing = new Map<() => void, { kind: Kind; sound: Playing }>();
  private readonly volumes: Record<Kind, number> = { effects: 1, music: 1 };
  /** Changes when everything is stopped: what was still loading then stays silent. */
  private round = 0;
  private song = '';
  private endSong = () => {};

  /** Also of what plays already. */
  setVolume(kind: Kind, share: number): void {
    this.volumes[kind] = share;
    for (const one of this.playing.values()) if (one.kind === kind) one.sound.setVolume(share);
  }
  play(name: string): void {
    // Pages are silent until the first tap, and a burst of old sounds after it helps nobody.
    if (mStage.touched && this.volumes.effects) this.start(name, false);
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
    for (const end of [...this.playing.keys()]) end();
  }
  private start(name: string, loop: boolean): () => void {
    const { round } = this;
    let wanted = true;
    const end = () => {
      if (!wanted) return;
      wanted = false;
      this.playing.get(end)?.sound.stop();
      this.playing.delete(end);
    };
    resources.load(name, 'sound').then(
      (bytes) => {
        if (!wanted || round !== this.round) return;
        const kind = loop ? 'music' : 'effects';
        this.playing.set(end, { kind, sound: this.speaker(name, bytes, loop, this.volumes[kind], () => this.playing.delete(end)) });
      },
      () => {},
    );
    return end;
  }
}
export const sounds = new Sounds();
