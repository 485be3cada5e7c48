// The formation: light on the ground, and wings from its first stage on.
import { cm, gd, net } from '../../globals.ts';
import type { FootprintRow } from '../../tables/items.ts';
import { byRole } from '../../utils/byRole.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { type Line, StagePage } from './StagePage.ts';

export class LightRingPop extends StagePage {
  private figure: UIPlayerAnimation | null = null;

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.wing);
  }
  override btnChangeHero(): void {
    super.btnChangeHero();
    this.figure ??= new UIPlayerAnimation(this.animalGro);
    this.figure.init(byRole(this.heroType, gd.player, gd.hero), 1.44);
  }
  protected override get line(): Line {
    const { heroType: role } = this;
    const { wingId, count, canActivity } = byRole(role, gd.wing.roleWing, gd.wing.heroWing);
    return {
      ...{ rows: cm.ring, first: 8001, own: wingId, blessing: count, canActivity, word: 'word_zfmz', from: 1 },
      shown: byRole(role, gd.wing.wingGroup, gd.wing.heroWingGroup),
      rises: byRole(role, gd.angler.wingLvlUp, gd.angler.wingHeroLvUp) === 1,
    };
  }
  protected override cost(row: FootprintRow): string | undefined {
    return row.cost;
  }
  protected override step(buys: number): void {
    net.WingModel.ins().raise(buys, this.heroType);
  }
  protected override choose(id: number): void {
    net.WingModel.ins().choose(id, this.heroType);
  }
}
