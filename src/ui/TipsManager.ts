// Shows tooltips by kind.
export class TipsManager {
  /** Type 0 equipment, 1 other items; `from` tells who asks, `x` and `y` are the pointer's. Mode 2 and 3 stand beside the first, to compare. */
  showTips(_type: number, _data?: unknown, _from?: number, _x = 0, _y = 0, _mode: 1 | 2 | 3 = 1): void {}
  closeTip(): void {}
}
