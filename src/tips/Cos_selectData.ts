// A small menu of buttons, for tip type 36: `new Cos_selectData(['替换1称号'], ['btn'])`, then where it opens and what its buttons change.
export class Cos_selectData {
  readonly btnNames: readonly string[];
  /** The picture of each button. */
  readonly btnSkinName: readonly string[];
  readonly isOnline = true;
  /** On the stage. */
  p = { x: 0, y: 0 };
  /** A title goes into the slot of the button, from another slot or anew. */
  otherData?: { type: 'changeTitle'; slots: readonly number[]; titleOldIndex?: number; titleId?: number; selectBoby: number };

  constructor(btnNames: readonly string[], btnSkinName: readonly string[] = []) {
    this.btnNames = btnNames;
    this.btnSkinName = btnSkinName;
  }
  get xx(): number {
    return this.p.x;
  }
  get yy(): number {
    return this.p.y;
  }
}
