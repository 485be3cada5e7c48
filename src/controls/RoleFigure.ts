// A dressed role in a window, on its formation, in the light of its wings and swords.
import { Box } from '../engine/box.ts';
import { grey } from '../engine/filters.ts';
import { cm, gd } from '../globals.ts';
import { partOf } from '../kit/skin.ts';
import { Slot } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { UIPlayerAnimation } from '../world/animation/UIPlayerAnimation.ts';
import { UISceneEffectAnimation } from '../world/animation/UISceneEffectAnimation.ts';
import type { Dress } from './dress.ts';

const SCALE = 1.8;
/** From the feet to the lower edge. */
const FOOT = 44;
const SWORDS = 7;
/** The light of a whole sword array, by how awake it is. */
const SWORD_LIGHT = [656, 654, 653];

export class RoleFigure extends Box {
  private readonly light = new Box();
  private readonly lights = [new UISceneEffectAnimation(), new UISceneEffectAnimation(), new UISceneEffectAnimation()] as const;
  private animal: UIPlayerAnimation | null = null;
  private drawn = '';

  protected override createChildren(): void {
    this.animal = new UIPlayerAnimation(this, this.width / 2, this.height - FOOT);
    this.light.position.set(this.width / 2, this.height - FOOT);
    this.addChild(this.light);
    this.owns(() => {
      for (const effect of this.lights) effect.dispose();
    });
  }
  /** Whoever is dressed as before goes on breathing. */
  dress({ sex, worn, cloth, weapon, ring, awaited, swords }: Dress): void {
    const looks = (slot: number) => Logic.getStarItemIdByEquip(worn[slot]);
    const plain = (slot: number) => worn[slot]?.itemId ?? 0;
    const body = [sex, looks(1), looks(5), plain(402), plain(401) || looks(4), plain(406), cloth, weapon, SCALE] as const;
    const wings = cm.ring[ring];
    const complete = gd.jianzhen.getSuitNum(swords) === SWORDS;
    const light = [
      [plain(Slot.formation) && Logic.getEquipId(sex, plain(Slot.formation), 6), 100],
      [wings?.group ? wings.showeffect : 0, 135],
      [complete ? SWORD_LIGHT[Math.min(gd.jianzhen.getJuexingLevel(swords), 2)] : 0, 100],
    ] as const;
    const now = JSON.stringify([body, light, awaited]);
    if (now === this.drawn) return;
    this.drawn = now;
    this.light.filters = awaited ? [grey()] : null;
    this.animal?.init2(...body);
    for (const [at, [effect = 0, scale]] of light.entries()) this.lights[at]?.init(this.light, effect, scale);
  }
}
export const roleFigure = partOf(RoleFigure);
