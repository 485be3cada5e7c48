// The cell of a worn piece: it can be dragged away, and what is dropped on it is worn in its slot.
import type { FederatedPointerEvent } from 'pixi.js';
import type { GridData } from '../data/items/GridData.ts';
import { cm, dragManager, gd } from '../globals.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { updateHint } from '../ui/marks.ts';
import { Logic } from '../utils/Logic.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';
import { DragCell } from './DragCell.ts';
import { lightsOf } from './pieceLights.ts';
import { WornBy } from './worn.ts';

const EMPTY = { width: 60, height: 60, align: 'center', valign: 'middle', size: 14, color: 'quiet' } as const;
const OWN: readonly number[] = [WornBy.player, WornBy.hero];

export class EquipItemRender extends DragCell {
  /** A tap shows the tooltip; else the window decides what taps do. */
  TPShowTipsFlag = false;
  /** Up to that level nirvana doesn't shine. */
  protected readonly hidden: number = 2;
  /** In percent; its effects have a size of their own. */
  protected readonly nirvanaScale: number | undefined;
  private readonly lights: UISceneEffectAnimation[] = [];
  private shining: number[] = [];

  protected override mayDrag({ from = WornBy.nobody, lid }: Partial<GridData>): boolean {
    return OWN.includes(from) && !!lid && !lid.isZero();
  }
  protected override createChildren(): void {
    super.createChildren();
    this.on('pointerup', () => {
      const slot = this.data?.index;
      if (dragManager._touchStatus && slot !== undefined) gd.player.sendNotif('droppedOnWorn', slot);
    });
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const { showHint = false, refineSoulLevel, isNull, index = 0 } = this.data ?? {};
    this.write('slot', isNull ? Logic.getPosName(index) : '', EMPTY);
    this.draw('bgImg0', refineSoulLevel ? `ngrid_${this.soulGround(refineSoulLevel)}` : '');
    updateHint(this, showHint);
    this.shine();
  }
  /** What lies behind a soul-refined piece. */
  protected soulGround(level: number): number {
    return level;
  }
  /** They hang on the icon, and go with it when that is dragged away. */
  private shine(): void {
    const { data } = this;
    const wanted = data && !data.isNull ? lightsOf(data, this.face(data), this.hidden) : [];
    if (wanted.join() === this.shining.join()) return;
    this.shining = wanted;
    for (const light of this.lights.splice(0)) light.dispose();
    for (const [at, effect] of wanted.entries()) {
      if (!effect) continue;
      const light = new UISceneEffectAnimation();
      light.init(this.icon, effect, at ? this.nirvanaScale : undefined);
      light.x = light.y = this.icon.width / 2;
      this.lights.push(light);
    }
  }
  /** A star arm lends the piece its looks. */
  protected override face(piece: Partial<GridData>): ItemRow | undefined {
    return cm.item[cm.star[piece.starArm ?? 0]?.itemid ?? 0] ?? piece.config;
  }
  override addEff(quality: number): void {
    super.addEff(Logic.isType430(this.data?.config?.[ItemCol.slot]) ? 0 : quality);
  }
  protected override doMobileTouch(event: FederatedPointerEvent): void {
    if (this.TPShowTipsFlag) this.overs(event);
  }
}
