// A key of the touch layout: casts the skill or uses the item that lies on it, and shows how long that has to rest.
import type { HandKey } from '../../data/PlayerActions.ts';
import { assign } from '../../engine/assign.ts';
import { ease } from '../../engine/ease.ts';
import { GlyphText } from '../../engine/glyphs.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, emIns, gd } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { constants } from '../../shell/constants.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { CdSweep } from './CdSweep.ts';

const SKILL = 1;
const Folder = { item: 8, skill: 9 } as const;
/** So small a key is while it is pressed. */
const PRESSED = 0.9;
const TICK = 100;
/** The size of the flash that answers a press. */
const CLICK = 100;
/** The size of the ring around a skill that waits for its place. */
const SELECTED = 92;
const EMPTY = 0.4;
/** Left free beside the time. */
const AIR = 4;
/** Names may be a little wider than their key. */
const WIDER = 8;

export class H5Shortcutkey extends Renderer<HandKey | undefined> {
  /** Its place among the keys of a page. */
  intIndex = 0;
  /** The skill that it shows, 0 for none. */
  mid = 0;
  private itemId = 0;
  startcdTime = 0;
  endcdTime = 0;
  /** A touch that begins here may become a gesture: then the key acts only when the finger is lifted, and not after one. */
  waits = () => false;
  wasGesture = () => false;
  /** Something is carried that could be laid on it: it shows even when nothing lies there. */
  awaits = false;
  protected readonly named: boolean = true;
  protected readonly size: number = 72;
  protected readonly ground: string = 'y_h5h_img20';
  private readonly icon = new Image();
  private readonly txt_cd = new GlyphText();
  private readonly txt_num = new Label();
  private readonly txt_name = new Label();
  private sweep: CdSweep | null = null;
  private ticks = 0;

  protected override createChildren(): void {
    const { size, icon, txt_cd, txt_num, txt_name } = this;
    this.width = this.height = size;
    this.pivot.set(size / 2);
    this.touchEnabled = true;
    this.touchChildren = false;
    const inner = Math.round(size * 0.66);
    assign(icon, { width: inner, height: inner, x: (size - inner) / 2, y: (size - inner) / 2 });
    assign(txt_num, { width: size - 12, y: this.named ? 8 : size - 24, align: 'right', size: 13 });
    assign(txt_name, { width: size + 2 * WIDER, x: -WIDER, y: size - 19, align: 'center', size: 14, measurable: false });
    assign(txt_cd, { font: 'y_h_jncd_', visible: false });
    this.sweep = new CdSweep(size / 2 - 4);
    this.sweep.position.set(size / 2);
    this.addChild(assign(new Image(), { source: this.ground, width: size, height: size }), icon, this.sweep, txt_cd, txt_num, txt_name);
    this.owns(() => clock.clear(this.ticks));
    this.on('pointerdown', () => this.press());
    this.on('pointerup', () => this.lift()).on('pointerupoutside', () => this.lift());
    this.on(TP, () => this.waits() && !this.wasGesture() && this.use());
    this.dataChanged();
  }
  private press(): void {
    clock.stopTweens(this.scale);
    this.scale.set(PRESSED);
    if (!this.waits()) this.use();
  }
  private lift(): void {
    clock.tween(this.scale as { x: number; y: number }).to({ x: 1, y: 1 }, 90, ease.quadOut);
  }
  protected use(): void {
    if (!this.data?.param) return;
    gd.player.usehandyKey(this.data.index);
    this.showClickEff();
  }
  showClickEff(): void {
    CommonUtils.showonceEffect('h5ShortCut_eff2', this, (this.size - CLICK) / 2, (this.size - CLICK) / 2);
  }
  /** The time left as it is shown, "2d5" for 2.5 seconds. */
  get cdText(): string {
    return this.txt_cd.visible ? this.txt_cd.text : '';
  }
  /** What lies on the key. */
  setInfo(entry: HandKey | undefined): void {
    this.data = entry;
  }
  protected override dataChanged(): void {
    if (!this.assembled) return;
    const { type = 0, param = 0 } = this.data ?? {};
    const skill = type === SKILL ? cm.skill[param] : undefined;
    const item = type === SKILL ? undefined : cm.item[param];
    const [mid, itemId] = [skill?.id ?? 0, item ? param : 0];
    const isOther = mid !== this.mid || itemId !== this.itemId;
    this.mid = mid;
    this.itemId = itemId;
    this.icon.source = skill ? ResUrl.url(skill.icon, Folder.skill) : item ? ResUrl.url(item[ItemCol.icon] ?? '', Folder.item) : '';
    this.txt_name.text = this.named ? (skill?.name ?? item?.[ItemCol.name] ?? '') : '';
    this.showEmpty();
    this.showCount();
    // Else the common cool-down goes on.
    if (isOther) this.startCD((mid ? gd.skill.skillCDs[mid] : gd.bag.itemCDs[itemId]) ?? 0);
  }
  showEmpty(): void {
    const holds = this.mid > 0 || this.itemId > 0;
    this.alpha = holds ? 1 : EMPTY;
    this.visible = holds || this.awaits;
  }
  /** How many there are of an item, and whether it can be used again. */
  showCount(): void {
    if (!this.itemId && !this.txt_num.text) return;
    const count = this.itemId ? gd.bag.getCount(this.itemId, { merge: true }) : 0;
    this.txt_num.text = this.itemId ? Html.numToWan(count) : '';
    this.icon.alpha = this.itemId && !count ? 0.4 : 1;
    const rests = gd.bag.itemCDs[this.itemId] ?? 0;
    if (rests > this.endcdTime) this.startCD(rests);
  }
  /** The skill waits for a tap on the map. */
  showWaiting(on: boolean): void {
    loopEffect(this, 'keySelectEff', on, (this.size - SELECTED) / 2, (this.size - SELECTED) / 2);
  }

  /** Until `end` on our clock; an end that has passed stops it. */
  startCD(end: number): void {
    if (end <= clock.now) {
      this.stopCD();
      return;
    }
    if (end === this.endcdTime) return;
    this.startcdTime = clock.now;
    this.endcdTime = end;
    this.sweep?.run(this.shown(end - clock.now));
    this.setCdTxt();
  }
  /** For how long the shade runs. */
  protected shown(rest: number): number {
    return rest;
  }
  /** The common cool-down after any skill; a longer one of its own goes on. */
  startShareCD(): void {
    if (this.mid && cm.skill[this.mid]?.commonCd !== 1) return;
    if (!emIns.firstPlayer) return;
    const common = constants.CarrerCommonCd[gd.player.career - 1] ?? 0;
    if ((gd.skill.skillCDs[this.mid] ?? 0) - clock.now <= common) this.startCD(clock.now + common);
  }
  /** Seconds, the last ten with one decimal; the letter d stands for the point. It stays within the key. */
  private setCdTxt(): void {
    clock.clear(this.ticks);
    const tick = () => {
      if (clock.now >= this.endcdTime) {
        this.stopCD();
        return;
      }
      const { txt_cd, size } = this;
      const left = (this.endcdTime - clock.now) / 1000;
      txt_cd.text = left < 10 ? left.toFixed(1).replace('.', 'd') : String(Math.ceil(left));
      const { textWidth } = txt_cd;
      const scale = Math.min(1, (size - 2 * AIR) / Math.max(1, textWidth));
      txt_cd.scale.set(scale);
      txt_cd.position.set((size - textWidth * scale) >> 1, (size - 20) >> 1);
      // A small key has no room for it beside the count.
      txt_cd.visible = this.named || !this.itemId;
    };
    this.ticks = clock.every(TICK, tick);
    tick();
  }
  stopCD(): void {
    clock.clear(this.ticks);
    this.endcdTime = 0;
    this.txt_cd.visible = false;
    this.sweep?.stop();
  }
  /** Keys on the far side of the dial stand upright once it is turned. */
  updateByChangePos(turned: boolean): void {
    this.rotation = turned ? 90 : 0;
  }
}

/** The first key of the page. */
export class H5ShortcutkeyLarge extends H5Shortcutkey {
  protected override readonly size = 108;
  protected override readonly ground = 'y_h5h_img18';
}
