// What floats over an entity's head: names, bars, titles and marks.
import { Container, Graphics, Sprite, Text, type Texture } from 'pixi.js';
import { TesselComponent } from '../controls/TesselComponent.ts';
import { SettingId } from '../data/settings.ts';
import { resources } from '../engine/resources.ts';
import { clock, cm, gameSceneManager, gd } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { CAREERS } from '../utils/careers.ts';
import { Html } from '../utils/Html.ts';
import type { Membership } from '../utils/rules/membership.ts';
import { UISceneEffectAnimation } from './animation/UISceneEffectAnimation.ts';
import type { Entity } from './Entity.ts';
import type { Bar } from './info/bars.ts';
import { InfoBar } from './info/InfoBar.ts';
import { InfoLine } from './info/InfoLine.ts';

export const EntityInfoType = {
  ALL: 0,
  BLOODBAR: 1,
  BLOODVALUE: 2,
  INNERBAR: 3,
  NICKNAME: 4,
  UNIONNAME: 5,
  NONSENSE: 6,
  JUNXIANNAME: 7,
  TIME: 8,
  TITLE: 9,
  NAMEBG: 10,
  MONSTERNAME: 11,
  NPCGS: 12,
} as const;
export type EntityInfoType = (typeof EntityInfoType)[keyof typeof EntityInfoType];

const WHITE = 0xf1f1f1;
/** Between two lines, and between two bars. */
const LINE = 16;
const BAR = 6;
/** The size of numbers, and how much room they need. */
const SMALL = 10;
const SMALL_LINE = 10;
const FADE = 2000;
const VALUE_COLOR = 0xe8dcc0;
const CELL = { width: 48, height: 32 };
const TITLE_PICTURE = 63;
const BUBBLE = { width: 220, up: 26 };
type Icon = 'shenmo' | 'nameRight' | 'fhLeft' | 'zhanjiang' | 'guozhan' | 'tessel' | 'ferro';
type Mark = { view: Sprite | TesselComponent; name: string; give: () => void };

export class EntityInfo {
  /** Lowest first. */
  static readonly SORTRULE = [
    EntityInfoType.BLOODVALUE,
    EntityInfoType.NICKNAME,
    EntityInfoType.JUNXIANNAME,
    EntityInfoType.UNIONNAME,
    EntityInfoType.MONSTERNAME,
    EntityInfoType.TIME,
    EntityInfoType.NPCGS,
  ];
  /** Holds what is neither a text nor a bar; most have nothing of that kind. */
  private holder: Container | null = null;
  private x = 0;
  private y = 0;
  protected readonly _ae: Entity;
  private readonly _texts = new Map<EntityInfoType, InfoLine>();
  private readonly hiddenLines = new Set<EntityInfoType>();
  private readonly _colorSet = new Map<EntityInfoType, number>();
  private readonly bars = new Map<Bar, InfoBar>();
  private readonly icons = new Map<Icon, Mark>();
  private readonly titles: (Mark | UISceneEffectAnimation)[] = [];
  private huijiMc: UISceneEffectAnimation | null = null;
  private yihuoMc: UISceneEffectAnimation | null = null;
  private _nonsense: Text | null = null;
  private _eclipse: Graphics | null = null;
  private speaking = 0;
  private _needSort = false;
  /** How far the lowest bar lies above the feet. */
  private _bloodY = 80;
  private _inView = true;
  private hidden = false;
  private readonly shownBars = new Set<Bar>();
  private crowded = false;
  private valued = false;
  private rank = '';

  constructor(entity: Entity) {
    this._ae = entity;
  }
  private get view(): Container {
    this.holder ??= gameSceneManager.txtInfoLayer.addChild(new Container({ eventMode: 'none', position: { x: this.x, y: this.y } }));
    return this.holder;
  }
  /** Goes where the figure goes. */
  place(x: number, y: number): void {
    if (this._needSort) this.locateY();
    this.x = x;
    this.y = y;
    for (const line of this._texts.values()) line.place(x, y);
    for (const bar of this.bars.values()) bar.place(x, y);
    this.holder?.position.set(x, y);
    this._eclipse?.position.set(x, y);
  }

  // Lines of text

  private line(kind: EntityInfoType, color = WHITE): InfoLine {
    let line = this._texts.get(kind);
    if (!line) {
      const size = kind === EntityInfoType.BLOODVALUE ? SMALL : undefined;
      line = new InfoLine(gameSceneManager.txtInfoLayer.texts, this._colorSet.get(kind) ?? color, size);
      this._texts.set(kind, line);
      this._needSort = true;
    }
    return line;
  }
  getText(kind: EntityInfoType): InfoLine | undefined {
    return this._texts.get(kind);
  }
  setText(kind: EntityInfoType, text: string | undefined, color?: number): void {
    if (text === undefined) return;
    const line = this.line(kind, color);
    line.set(text, this._colorSet.get(kind) ?? color ?? line.color);
    this.show(kind);
  }
  /** Without a text the line goes. */
  setTexts(kind: EntityInfoType, text: string, show = false, color = WHITE): void {
    this.setText(kind, text, color);
    if (show) this.showText(kind);
  }
  showText(kind: EntityInfoType): void {
    this.hiddenLines.delete(kind);
    this.show(kind);
  }
  hideText(kind: EntityInfoType): void {
    this.hiddenLines.add(kind);
    this.show(kind);
  }
  private isShown(kind: EntityInfoType): boolean {
    return this.seen && !!this._texts.get(kind)?.text && !this.hiddenLines.has(kind) && !this.crowded;
  }
  private show(kind: EntityInfoType): void {
    const line = this._texts.get(kind);
    if (!line) return;
    line.visible = this.isShown(kind);
    this._needSort = true;
  }
  /** In a crowd only some show what they are called. */
  get named(): boolean {
    return !this.crowded;
  }
  set named(on: boolean) {
    if (this.crowded !== on) return;
    this.crowded = !on;
    for (const kind of this._texts.keys()) this.show(kind);
  }
  /** The colour that a line has from now on, whatever text it gets. */
  setTxtColor(kind: EntityInfoType, color: number): void {
    this._colorSet.set(kind, color);
    const line = this._texts.get(kind);
    line?.set(line.text, color);
  }
  setNameColor(color: number): void {
    this.setTxtColor(EntityInfoType.NICKNAME, color);
  }

  // Bars

  /** The lowest bar lies so far above the feet, everything else on top of it. */
  setBloodY(y: number): void {
    if (Math.abs(y - this._bloodY) < 2) return;
    this._bloodY = y;
    this._needSort = true;
  }
  private setBar(kind: Bar, share: number, shown?: boolean): void {
    let bar = this.bars.get(kind);
    if (!bar) {
      bar = new InfoBar(gameSceneManager.txtInfoLayer.bars, kind);
      this.bars.set(kind, bar);
    }
    bar.set(share);
    if (shown !== undefined) this.showBar(kind, shown);
  }
  private showBar(kind: Bar, on: boolean): void {
    if (on) this.shownBars.add(kind);
    else this.shownBars.delete(kind);
    const bar = this.bars.get(kind);
    if (bar) bar.visible = on && this.seen;
    this._needSort = true;
  }
  /** `attach` puts the bar over the head, as far as the settings show it. */
  setBlood(hp: number, max: number, attach = false, _flag = false, showValue = false): void {
    if (!Number.isFinite(hp) || !Number.isFinite(max)) return;
    this.setBar('life', max > 0 ? hp / max : 0);
    if (attach && gd.player.getSetState(SettingId.lifeBars)) this.showBar('life', true);
    if (showValue) this.valued = true;
    this.writeValue(hp, max);
  }
  showBlood(): void {
    const { delayhp, truehp, maxHp } = this._ae.fighterObject;
    this.setBar('life', maxHp ? (delayhp || truehp) / maxHp : 0, true);
  }
  hideBlood(): void {
    this.showBar('life', false);
  }
  /** Numbers beside the bar: life, and career with level. */
  showBloadValue(on: boolean): void {
    this.valued = on;
    this.writeValue();
  }
  showOrHideCareer(_hp: number, _max: number, level: number, career: number, show: boolean | number): void {
    this.rank = show ? `${CAREERS[career - 1]?.short ?? ''}${level}` : '';
    this.writeValue();
  }
  private writeValue(hp = this._ae.fighterObject.truehp, max = this._ae.fighterObject.maxHp): void {
    const text = [this.valued && max ? `${Html.numToWan(hp)}/${Html.numToWan(max)}` : '', this.rank].filter(Boolean).join(' ');
    if (text || this._texts.has(EntityInfoType.BLOODVALUE)) this.setText(EntityInfoType.BLOODVALUE, text, VALUE_COLOR);
  }
  setInner(value: number, max: number, _animate = false, _extra = 0): void {
    this.setBar('inner', value / max, max > 0);
  }
  setHuDun(value: number, max: number): void {
    this.setBar('shield', value / max, value > 0);
  }

  // Marks

  private setIcon(icon: Icon, name: string | undefined): void {
    const old = this.icons.get(icon);
    if (old?.name === name) return;
    if (old) free(old);
    this.icons.delete(icon);
    if (name) this.icons.set(icon, this.mark(name));
    this._needSort = true;
  }
  private mark(name: string): Mark {
    const view = this.view.addChild(new Sprite({ anchor: 0.5 }));
    const arrived = (texture: Texture) => {
      view.texture = texture;
      this._needSort = true;
    };
    return { view, name, give: resources.take(name, arrived) };
  }
  setShenMoIcon(name?: string): void {
    this.setIcon('shenmo', name);
  }
  /** Right of the guild's name. */
  setNameRightIcon(name?: string): void {
    this.setIcon('nameRight', name);
  }
  /** Left of the military rank. */
  setFhLeftIcon(name?: string): void {
    this.setIcon('fhLeft', name);
  }
  setZhanjiangIcon(name?: string, _line: EntityInfoType = EntityInfoType.NICKNAME): void {
    this.setIcon('zhanjiang', name);
  }
  setGuozhanIcon(name?: string, _line: EntityInfoType = EntityInfoType.NICKNAME): void {
    this.setIcon('guozhan', name);
  }
  /** Memberships of the platform and of the game's hall. */
  setTessel(member?: Membership, ferro = 0): void {
    const old = this.icons.get('tessel');
    if (old) free(old);
    this.icons.delete('tessel');
    if (member) this.icons.set('tessel', { view: this.badge(member), name: '', give: () => {} });
    this.setIcon('ferro', ferro > 0 ? `fr_icon${ferro}` : undefined);
  }
  private badge({ isMember, level, yearPay, luxury }: Membership): TesselComponent {
    const badge = this.view.addChild(new TesselComponent());
    badge.pivot.set(badge.width / 2, badge.height / 2);
    badge.setdata(isMember, level, yearPay, luxury);
    if (gameVars.qudao === '19') badge.showIcon('pqcw_icon');
    this._needSort = true;
    return badge;
  }
  setTeamIcon(): void {}

  /** A title is an effect of the scene, or a picture. */
  setTitle(title: number, show: boolean, title1 = 0, title2 = 0): void {
    for (const old of this.titles.splice(0)) old instanceof UISceneEffectAnimation ? old.die() : free(old);
    this._needSort = true;
    if (!show) return;
    for (const id of [title, title1, title2]) {
      const row = cm.title[id];
      if (row?.specially) this.titles.push(this.effect(row.specially));
      else if (row) this.titles.push(this.mark(ResUrl.url(id, TITLE_PICTURE)));
    }
  }
  private effect(id: number): UISceneEffectAnimation {
    const effect = new UISceneEffectAnimation();
    effect.init(this.view, id);
    return effect;
  }
  setHuiJi(fashionId: number, show = true): void {
    this.huijiMc?.die();
    const id = show && cm.title[fashionId]?.specially;
    this.huijiMc = id ? this.effect(id) : null;
    this._needSort = true;
  }
  /** The special fire. */
  setYihuo(rank: number, show = true): void {
    this.yihuoMc?.die();
    const id = show && cm.xhupgrade[1]?.[rank]?.effectmodel;
    this.yihuoMc = id ? this.effect(id) : null;
  }

  // Speech, and the ground underfoot

  rolespeak(text: string, duration = 5000): void {
    if (!text) return;
    this._nonsense?.destroy();
    clock.clear(this.speaking);
    this._nonsense = this.view.addChild(new Text({ text, style: SPEECH, anchor: { x: 0.5, y: 1 } }));
    this._needSort = true;
    this.speaking = clock.after(duration, () => {
      this._nonsense?.destroy();
      this._nonsense = null;
    });
  }
  /** A ring on the ground, `size` cells wide; what lies in it shines through. */
  addEclipse(size = 1, color = 0x00ff00, alpha = 0.4, fade = false): void {
    if (gameVars.isULAN || this._eclipse) return;
    const disc = new Graphics({ eventMode: 'none' })
      .ellipse(0, 0, (CELL.width * size) / 2, (CELL.height * size) / 2)
      .fill({ color, alpha: alpha / 4 })
      .stroke({ color, alpha, width: 4 });
    this._eclipse = gameSceneManager.shadowLayer.addChild(disc);
    disc.position.set(this.x, this.y);
    if (fade)
      clock
        .tween(disc)
        .to({ alpha: 0 }, FADE)
        .call(() => this.removeEclipse());
  }
  removeEclipse(): void {
    if (!this._eclipse) return;
    clock.stopTweens(this._eclipse);
    this._eclipse.destroy();
    this._eclipse = null;
  }

  // Places

  /** Bars first, then the lines, then the titles; marks stand beside their lines. */
  locateY(): void {
    this._needSort = false;
    let y = -this._bloodY;
    for (const kind of ['shield', 'inner', 'life'] as const) {
      const bar = this.bars.get(kind);
      if (!bar || !this.shownBars.has(kind)) continue;
      bar.up = -y;
      y -= BAR;
    }
    y -= LINE / 2 - 2;
    for (const kind of EntityInfo.SORTRULE) {
      if (!this.isShown(kind)) continue;
      const small = kind === EntityInfoType.BLOODVALUE;
      (this._texts.get(kind) as InfoLine).up = -(small ? y + 3 : y);
      y -= small ? SMALL_LINE : LINE;
    }
    for (const title of this.titles) {
      if (title instanceof UISceneEffectAnimation) {
        title.y = y;
        y -= 2 * LINE;
      } else {
        title.view.y = y - title.view.height / 2 + LINE / 2;
        y -= title.view.height + 2;
      }
    }
    if (this._nonsense) this._nonsense.y = y - BUBBLE.up;
    this.updateIconX();
  }
  updateIconX(): void {
    // Several on one side of a line stand one beside the other.
    const ends: { [place: string]: number } = {};
    const beside = (icon: Icon, kind: EntityInfoType, side: -1 | 1) => {
      const view = this.icons.get(icon)?.view;
      if (!view) return;
      const line = this._texts.get(kind);
      const shown = line && this.isShown(kind);
      const place = `${kind} ${side}`;
      const end = (ends[place] ?? (shown ? line.width : 30) / 2) + 4;
      ends[place] = end + view.width;
      view.x = side * (end + view.width / 2);
      view.y = shown ? -line.up : -this._bloodY - LINE;
    };
    beside('shenmo', EntityInfoType.NICKNAME, -1);
    beside('tessel', EntityInfoType.NICKNAME, -1);
    beside('ferro', EntityInfoType.NICKNAME, 1);
    beside('fhLeft', EntityInfoType.JUNXIANNAME, -1);
    beside('nameRight', EntityInfoType.UNIONNAME, 1);
    beside('guozhan', EntityInfoType.UNIONNAME, 1);
    beside('zhanjiang', EntityInfoType.UNIONNAME, -1);
    if (!this.huijiMc) return;
    const name = this._texts.get(EntityInfoType.NICKNAME);
    this.huijiMc.x = -(ends[`${EntityInfoType.NICKNAME} -1`] ?? (name?.width ?? 30) / 2) - 14;
    this.huijiMc.y = name ? -name.up : -this._bloodY;
  }

  // Shown or not

  private get seen(): boolean {
    return this._inView && !this.hidden;
  }
  get inView(): boolean {
    return this._inView;
  }
  set inView(on: boolean) {
    this._inView = on;
    this.refresh();
  }
  hideInfo(hidden: boolean): void {
    this.hidden = hidden;
    this.refresh();
  }
  private refresh(): void {
    for (const kind of this._texts.keys()) this.show(kind);
    for (const kind of this.bars.keys()) this.showBar(kind, this.shownBars.has(kind));
    if (this.holder) this.holder.visible = this.seen;
  }
  dispose(): void {
    this.removeEclipse();
    clock.clear(this.speaking);
    this.setTitle(0, false);
    this.huijiMc?.die();
    this.yihuoMc?.die();
    for (const mark of this.icons.values()) free(mark);
    for (const line of this._texts.values()) line.dispose();
    for (const bar of this.bars.values()) bar.visible = false;
    this._nonsense?.destroy();
    this.holder?.destroy({ children: true });
  }
}

const SPEECH = {
  fontSize: 14,
  fill: '#fdf6e0',
  stroke: { color: '#120d08', width: 3 },
  align: 'center',
  wordWrap: true,
  wordWrapWidth: BUBBLE.width,
  breakWords: true,
} as const;

function free({ view, give }: Mark): void {
  if (view instanceof TesselComponent) view.dispose();
  else view.destroy();
  give();
}

/** Over an NPC: its name always shows. */
export class NpcInfo extends EntityInfo {}
