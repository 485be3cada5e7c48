// The hero at the left edge: how the companion fares, called out and back, and how it shall fight.
import type { Note } from '../data/notifications.ts';
import { SettingId } from '../data/settings.ts';
import { TP } from '../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../globals.ts';
import type { ProgressBar } from '../kit/progress.ts';
import { skinned } from '../kit/skinned.ts';
import { loopEffect } from '../ui/loopEffect.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Countdown } from '../utils/Countdown.ts';
import { careerOf } from '../utils/careers.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { ratio } from '../utils/ratio.ts';
import { H5HeroSkin, MODES } from './H5HeroCtrl.skin.ts';
import { Unfolding } from './line/Unfolding.ts';
import { place } from './places.ts';

const EQUIPMENT = 0;
const HERO = 2;
const INNER = 117;
/** Seconds before a hero that was called out can be taken back. */
const HOLD = 2;
/** A call that the server refused is not repeated with every change of life. */
const PATIENCE = 3000;
const FILL = 500;
const SWEEP = 1000;

/** Cut, not rounded: nobody shall look stronger than he is. */
export const attackText = (value: number): string => (value > 10_000 ? `${Math.floor(value / 1000) / 10}万` : String(value));

export class H5HeroCtrl extends skinned(UIBase, H5HeroSkin) {
  curSelect = 1;
  private figures: Unfolding | null = null;
  private dial: Unfolding | null = null;
  private lastlevel = 0;
  private lastCall = Number.NEGATIVE_INFINITY;
  /** The player has sent it back: it stays there until she calls, or wants it to come by itself again. */
  private sentBack = false;
  /** The bar of experience runs up to a new level. */
  private sweeping = false;
  private readonly rest = new Countdown(
    this,
    (left) => this.showButton('召唤', left),
    () => this.autoCallharo(),
  );
  private readonly hold = new Countdown(this, (left) => this.showButton('收回', left));

  protected override myCreated(): void {
    const beside = (top: number) => () => this.toGlobal({ x: this.width + 6, y: top });
    this.figures = new Unfolding(this, this.txt_grp, beside(-24));
    this.dial = new Unfolding(this, this.round_grp, beside(-28));
    this.img_bg.on(TP, () => this.figures?.toggle());
    this.hero_head.on(TP, () => uim.has(UIType.character) && uim.show(UIType.character, new UIData(undefined, EQUIPMENT, HERO)));
    this.btn_ms.on(TP, () => this.dial?.toggle());
    this.btn_sure.on(TP, () => {
      this.sentBack = gd.hero.fightstate;
      net.HeroModel.ins().callOut(!this.sentBack);
    });
    for (const mode of [1, 2, 3] as const) this[`txt_ms${mode}`].on(TP, () => net.HeroModel.ins().setMode(mode));
    this.hero_sel.pivot.set(25);
  }
  protected override refr(): void {
    this.bindSubject(gd.hero, gd.arpgInst, gd.player);
    this.updatams();
    this.updateHeadImg();
    this.showData();
    this.updateExp();
    this.updateFight();
    this.doPowerChange();
  }
  override update(id: Note, payload?: unknown): void {
    if (new Set<Note>(['heroLife', 'heroInnerForce', 'heroAttributes', 'heroAttributesDrawn']).has(id)) this.showData();
    if (id === 'heroAttributes' || id === 'heroAttributesDrawn') this.doPowerChange();
    if (id === 'heroExperience' || id === 'heroLevel') this.updateExp();
    if (id === 'heroOut') this.updateFight();
    if (id === 'heroMode') this.updatams();
    if (id === 'heroHead') this.updateHeadImg();
    const isAsked = id === 'setting' && (payload as { key: number }).key === SettingId.callHero;
    if (isAsked) this.sentBack = false;
    if (isAsked || id === 'heroCallable' || id === 'life') this.autoCallharo();
  }

  private updateHeadImg(): void {
    this.img_head.source = `heroh_${gd.hero.sex}${gd.hero.career}`;
  }
  private showData(): void {
    const { hp, hpMax, mp, mpMax, inner, innerMax, heroName } = gd.hero;
    const rows = [
      [this.bar_hp, this.txt_hp, '生命值', hp, hpMax],
      [this.bar_mp, this.txt_mp, '法力值', mp, mpMax],
      [this.bar_inner, this.txt_inner, cm.attribute_score[INNER]?.description, inner, innerMax],
    ] as const;
    for (const [bar, text, name, value, most] of rows) {
      this.fill(bar, ratio(value, most));
      text.text = `${name}：${value}/${most}`;
    }
    this.txt_name.text = heroName;
    this.spread();
  }
  /** The plate is as wide as its longest line. */
  private spread(): void {
    this.lines.arrange();
    this.txt_grp.width = this.img_txt.width = this.lines.contentWidth + 20;
  }
  private fill(bar: ProgressBar, share: number, ms = FILL): void {
    bar.maximum = 1;
    clock.stopTweens(bar);
    clock.tween(bar).to({ value: share }, ms);
  }
  private updateExp(): void {
    if (this.sweeping) return;
    const { level, exp } = gd.hero;
    const now = exp.toNumber();
    const share = ratio(now, cm.level[level]?.heroUpgrade ?? now);
    const rose = this.lastlevel > 0 && this.lastlevel !== level;
    this.lastlevel = level;
    this.txt_lv.text = `${level}级`;
    this.txt_exp.text = `经验值：${Math.round(share * 100)}%`;
    this.spread();
    if (!rose) {
      this.fill(this.bar_exp, share);
      return;
    }
    this.sweeping = true;
    clock.stopTweens(this.bar_exp);
    clock
      .tween(this.bar_exp)
      .to({ value: 1 }, SWEEP)
      .to({ value: 0 }, 0)
      .to({ value: share }, SWEEP * share)
      .call(() => {
        this.sweeping = false;
        // It may have learnt more in the meantime.
        this.updateExp();
      });
  }

  private updateFight(): void {
    const { fightstate, fighcd } = gd.hero;
    this.rest.stop();
    this.hold.stop();
    if (fightstate) this.hold.until(DateUtil.serverNow() / 1000 + HOLD);
    else this.rest.until(fighcd);
  }
  private showButton(label: string, left: number): void {
    this.btn_sure.label = left ? `${label}(${left})` : label;
    this.btn_sure.enabled = !left;
    this.hero_head.alpha = left && !gd.hero.fightstate ? 0.5 : 1;
    loopEffect(this.btn_sure, 'qiandaoSelEff1', !left && !gd.hero.fightstate, -8, -4, 1.03, 0.46);
  }
  /** Comes out by itself when the player wants it so. */
  private autoCallharo(): void {
    const { fightstate, fighcd, uid } = gd.hero;
    if (fightstate || this.sentBack || uid.isZero() || fighcd > DateUtil.serverNow() / 1000) return;
    if (!gd.player.getSetState(SettingId.callHero) || clock.now - this.lastCall < PATIENCE) return;
    this.lastCall = clock.now;
    net.HeroModel.ins().callOut(true);
  }

  private updatams(): void {
    if (this.curSelect !== gd.hero.msstate) this.dial?.fold();
    this.curSelect = gd.hero.msstate;
    const [x, y, rotation] = MODES[this.curSelect] ?? [0, 0, 0];
    this.hero_sel.position.set(x, y);
    this.hero_sel.rotation = rotation;
    this.btn_ms.label = this[`txt_ms${this.curSelect as 1 | 2 | 3}`]?.text ?? '';
  }
  private doPowerChange(): void {
    const { career, attribute } = gd.hero;
    this.txt_attack.text = `攻击 ${attackText(attribute[CommonUtils.getMaxAttrId(careerOf(career).attack[0])] ?? 0)}`;
  }
  override onResize(): void {
    this.position.copyFrom(place('hero'));
  }
}
