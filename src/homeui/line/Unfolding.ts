// A list that unfolds over the main screen: it lies above all pieces, and the next touch elsewhere folds it.
import type { Container, FederatedPointerEvent, PointData } from 'pixi.js';
import type { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { mStage, zorlGame } from '../../globals.ts';

const AIR = 4;
const within = (at: number, from: number, to: number) => Math.round(Math.max(from, Math.min(at, to)));

export class Unfolding {
  private readonly list: Box;
  private readonly at: () => PointData;

  /** `at` is where the list would like to stand on the stage; it stays within the safe area. */
  constructor(owner: Box, list: Box, at: () => PointData) {
    this.list = list;
    this.at = at;
    list.visible = false;
    list.touchEnabled = true;
    // Whatever was chosen, the list has done its work.
    list.on(TP, ({ target }) => target !== list && this.fold());
    // A tap comes after its touch has ended: what is tapped must still be there.
    owner.owns(mStage.on('pointerup', (touch) => this.isOpen && !this.holds(touch) && owner.after(0, () => this.fold())));
    owner.owns(mStage.on('resize', () => this.place()));
    owner.owns(() => list.destroyed || list.dispose());
  }
  get isOpen(): boolean {
    return this.list.visible;
  }
  private holds({ target }: FederatedPointerEvent): boolean {
    for (let at: Container | null = target; at; at = at.parent) if (at === this.list) return true;
    return false;
  }
  toggle(): void {
    if (this.isOpen) this.fold();
    else this.open();
  }
  open(): void {
    const { list } = this;
    zorlGame.baseLayer.unfolded.addChild(list);
    list.visible = true;
    this.place();
  }
  fold(): void {
    if (!this.list.destroyed) this.list.visible = false;
  }
  /** Its size or its owner's place has changed. */
  place(): void {
    if (!this.isOpen) return;
    const { stageWidth, safeLeft, safeTop, safeRight, safeBottom } = mStage;
    const { width, height } = this.list;
    const { x, y } = this.at();
    this.list.position.set(
      within(x, safeLeft + AIR, stageWidth - safeRight - AIR - width),
      within(y, safeTop + AIR, zorlGame.getStageHeight() - safeBottom - AIR - height),
    );
  }
}
