// A monster that stands in a window, as it looks on the map.
import { assign } from '../engine/assign.ts';
import { clock, cm } from '../globals.ts';
import { Group } from '../kit/group.ts';
import { Image } from '../kit/image.ts';
import { partOf } from '../kit/skin.ts';
import { EffectClip } from '../world/animation/EffectClip.ts';

/** Larger than on the map: here it is looked at. */
const SIZE = 1.4;
const DAIS = { width: 180, height: 63 };

export class MonsterFigure extends Group {
  private animal: EffectClip | null = null;
  private light: Image | null = null;
  private shown = 0;

  protected override createChildren(): void {
    super.createChildren();
    this.owns(() => this.end());
  }
  /** Its feet are where the part stands; 0 is nobody. */
  stand(monsterId: number): void {
    if (monsterId === this.shown) return;
    this.end();
    this.shown = monsterId;
    const row = cm.getMonsterConfig(monsterId);
    if (!row?.model) return;
    const { width, height } = DAIS;
    const place = { x: -width / 2, y: -height / 2 };
    this.light = this.addChild(assign(new Image(), { source: 'dais', width, height, ...place, touchEnabled: false, measurable: false }));
    this.animal = this.addChild(new EffectClip(row.model));
    this.animal.scale.set((SIZE * (row.scale ?? 100)) / 100);
    clock.frame.add(this.tick);
  }
  private readonly tick = (ms: number): void => void this.animal?.advance(ms);
  private end(): void {
    clock.frame.delete(this.tick);
    this.animal?.destroy();
    this.light?.dispose();
    this.animal = this.light = null;
  }
}
export const monsterFigure = partOf(MonsterFigure);
