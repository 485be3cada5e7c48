// Shows tooltips by kind.
export class TipsManager {}
