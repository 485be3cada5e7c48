// Shows tooltips by kind.
export class TipsManager {
  /** Type 0 equipment, 1 other items; `from` tells who asks. */
  showTips(_type: number, _data: unknown, _from?: number): void {}
}
