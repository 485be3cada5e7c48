// The choice of a hero: sex and career, with the skill that it will share with the player. Whoever doesn't choose gets what is shown.
import { assign } from '../../engine/assign.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CAREERS } from '../../utils/careers.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Choice, HeroSummonPageSkin } from './HeroSummonPage.skin.ts';

const SECONDS = 30;
/** Frames a second. */
const [SKILL_PACE, FIGURE_PACE] = [12, 8];

type Pair = readonly [skill: number, effect: number, x: number, y: number];
/** By both careers, the lower one first. */
const PAIRS: Record<string, Pair> = {
  11: [45041, 11, -130, -30],
  12: [45011, 12, 0, -30],
  13: [45021, 13, 0, -80],
  22: [45051, 22, 0, -60],
  23: [45031, 23, -50, -180],
  33: [45061, 33, 0, -60],
};
const UNKNOWN: Pair = [44041, 11, 0, -30];
const pairOf = (a: number, b: number): Pair => PAIRS[`${Math.min(a, b)}${Math.max(a, b)}`] ?? UNKNOWN;

export class HeroSummonPage extends skinned(UIBase, HeroSummonPageSkin) {
  private sex = 1;
  private career = 1;
  private time = SECONDS;
  private timeOut = 0;
  private clips: NameMovieClip[] = [];
  /** Those of this round that are through. */
  private count = 0;

  protected override myCreated(): void {
    this.sexes.change.on((sex) => {
      this.sex = sex;
      this.showList();
    });
    this.herolist.choice.on(([, career]) => {
      this.career = career;
      this.showData();
    });
    this.btn_sure.on(TP, () => this.confirm());
  }
  protected override refr(): void {
    this.sex = gd.player.sex === 1 ? 2 : 1;
    this.sexes.selectedValue = this.sex;
    this.showList(true);
  }
  private showList(random = false): void {
    const at = random ? Math.floor(CAREERS.length * Math.random()) : 0;
    this.herolist.items = CAREERS.map(({ id }): Choice => [this.sex, id]);
    this.herolist.selectedIndex = at;
    this.career = at + 1;
    this.showData();
  }
  private showData(): void {
    const [skill, effect, x, y] = pairOf(gd.player.career, this.career);
    this.txt_desc.markup = cm.skills_condition[skill]?.[1]?.show;
    this.img_skill.source = `shj_${effect}`;
    this.setTimeLimit();
    this.addeff(effect, x, y);
  }

  private setTimeLimit(): void {
    clock.clear(this.timeOut);
    this.time = SECONDS;
    this.tellTime();
    this.timeOut = this.every(1000, () => {
      this.tellTime();
      if (this.time < 0) this.confirm();
    });
  }
  private tellTime(): void {
    this.txt_time.markup = `${Html.str(`${this.time}秒`, Logic.getCol(168))}后自动选择`;
    this.time--;
  }
  private confirm(): void {
    const { sex, career } = this;
    uim.show(UIType.heroAwakening, new UIData({ sex, career }));
    uim.hide(UIType.summoning);
  }

  private addeff(effect: number, x: number, y: number): void {
    this.removeEff();
    this.hj_img.source = `hj_${effect}`;
    const { sex, career } = gd.player;
    this.addClip(`hero_mheff${sex}${career}`, 20, 120, FIGURE_PACE);
    this.addClip(`hero_heff${this.sex}${this.career}`, 300, 120, FIGURE_PACE);
    this.addClip(`hero_hjeff${effect}`, x, y, SKILL_PACE);
    if (effect === 11) this.addClip(`hero_hjeffz${effect}`, 150, -30);
    for (const clip of this.clips) clip.play(1);
  }
  private addClip(name: string, x: number, y: number, pace = 0): void {
    const clip = assign(new NameMovieClip(), { source: `hero/${name}`, x, y, blendMode: 'add', measurable: false });
    if (pace) clip.setFrame(pace);
    clip.complete.on(() => this.countEff());
    this.clips.push(this.group.addChild(clip));
  }
  /** All begin again when the last one has ended. */
  private countEff(): void {
    this.count++;
    if (this.count < this.clips.length) return;
    this.count = 0;
    for (const clip of this.clips) clip.play(1);
  }
  private removeEff(): void {
    this.count = 0;
    for (const clip of this.clips.splice(0)) clip.dispose();
  }
}
