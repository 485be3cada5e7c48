// Sound effects by id and background music by map.
export class AudioManager {
  playSound(_id: number): void {}
}
