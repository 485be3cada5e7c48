// Sound effects by id and background music by map.
export class AudioManager {
  playSound(_id: number, _flag = 0): void {}
  /** The configured sound of a kind: 1 putting on a slot, 3 a map's music, 6 the start dialog of a platform. */
  playNormal(_kind: number, _key: number): void {}
  stopAllSound(): void {}
  /** Frees music that is no longer played. */
  checkClearOldBgm(): void {}
}
