// Sound effects by id and background music by map.
import { resources } from '../engine/resources.ts';
import { sounds } from '../engine/sounds.ts';
import { cm } from '../globals.ts';

const MUSIC = 3;

export class AudioManager {
  private song = '';
  /** Music that is still held, though another is played now. */
  private readonly old = new Set<string>();

  playSound(id: number): void {
    sounds.play(String(id));
  }
  /** The configured sound of a kind: 1 putting on a slot, 3 a map's music, 6 the start dialog of a platform. */
  playNormal(kind: number, key: number): void {
    const id = cm.soundnormal[kind]?.[key]?.id;
    if (kind === MUSIC) this.music(id ? String(id) : '');
    else if (id) this.playSound(id);
  }
  private music(song: string): void {
    if (this.song) this.old.add(this.song);
    this.old.delete(song);
    this.song = song;
    sounds.music(song);
  }
  stopAllSound(): void {
    sounds.stopAll();
  }
  checkClearOldBgm(): void {
    for (const song of this.old) resources.release(song);
    this.old.clear();
  }
}
