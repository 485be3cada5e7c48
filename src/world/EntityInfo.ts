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
import { type Bar, LONG } from './info/bars.ts';
import { InfoBar } from './info/InfoBar.ts';
import { InfoLine } from './info/InfoLine.ts';
import { meet, type Room } from './info/rooms.ts';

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
/** So far aside a line still stands over its bar. */
const SLIP = 16;
/** Whose head is so high above the feet is a giant; the breast of one is at least that high. */
const GIANT = 120;
const BREAST = 50;
/** The size of numbers, and how much room they need. */
const SMALL = 12;
const SMALL_LINE = 10;
const FADE = 2000;
const VALUE_COLOR = 0xe8dcc0;
const CELL = { width: 48, height: 32 };
const TITLE_PICTURE = 63;
/** So much of a title's width is only a soft light to its left and right: names may stand in it. */
const SOFT = 20;
const BUBBLE = { width: 220, up: 26 };
/** Marks are as high as the text that they stand beside. */
const MARK = 20;
/** Per cent of their pictures. */
const [EMBLEM, FIRE] = [18, 50];
type Icon = 'shenmo' | 'nameRight' | 'fhLeft' | 'zhanjiang' | 'guozhan' | 'tessel' | 'ferro';
type Mark = { view: Sprite | TesselComponent; name: string; give: () => void };
type Title = { picture: Mark; light: UISceneEffectAnimation | undefined; row: Room };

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
  private readonly titles: Title[] = [];
  private huijiMc: UISceneEffectAnimation | null = null;
  private yihuoMc: UISceneEffectAnimation | null = null;
  private _nonsense: Text | null = null;
  private _eclipse: Graphics | null = null;
  private speaking = 0;
  private speechUp = 0;
  private _needSort = false;
  /** How far the lowest bar lies above the feet. */
  private _bloodY = 80;
  private _inView = true;
  private hidden = false;
  private readonly shownBars = new Set<Bar>();
  /** Nobody is named before it is known that there is room. */
  private crowded = true;
  /** Since it came into view it has been told whether there is room. */
  private judged = false;
  private sunk = 0;
  private aside = 0;
  private valued = false;
  private rank = '';
  /** What lines take about the feet, with all that stands beside them. */
  private rows: Room[] = [];

  constructor(entity: Entity) {
    this._ae = entity;
  }
  /** Texts, pictures and effects come some frames later. */
  private readonly resized = (): void => {
    this._needSort = true;
  };
  private get view(): Container {
    if (!this.holder) {
      this.holder = gameSceneManager.txtInfoLayer.addChild(new Container({ eventMode: 'none', position: { x: this.x, y: this.y } }));
      this.holder.visible = this.seen && !this.crowded;
    }
    return this.holder;
  }
  /** Goes where the figure goes. */
  place(x: number, y: number): void {
    if (this._needSort) this.locateY();
    this.x = x;
    this.y = y;
    const head = y + this.sunk;
    for (const line of this._texts.values()) line.place(x + this.aside, head);
    for (const bar of this.bars.values()) bar.place(x, head);
    this.holder?.position.set(x + this.aside, head);
    this._nonsense?.position.set(x, y - this.speechUp);
    this._eclipse?.position.set(x, y);
  }

  // Lines of text

  private line(kind: EntityInfoType, color = WHITE): InfoLine {
    let line = this._texts.get(kind);
    if (!line) {
      const size = kind === EntityInfoType.BLOODVALUE ? SMALL : undefined;
      line = new InfoLine(gameSceneManager.txtInfoLayer.texts, this.resized, this._colorSet.get(kind) ?? color, size);
      this._texts.set(kind, line);
      this._needSort = true;
    }
    return line;
  }
  getText(kind: EntityInfoType): InfoLine | undefined {
    return this._texts.get(kind);
  }
  setText(kind: EntityInfoType, text: string | undefined, color?: number): void {
    if (text === undefined || (!text && !this._texts.has(kind))) return;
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
  /** It has its place, also while others leave no room for it. */
  private counts(kind: EntityInfoType): boolean {
    return !!this._texts.get(kind)?.text && !this.hiddenLines.has(kind);
  }
  private show(kind: EntityInfoType): void {
    const line = this._texts.get(kind);
    if (!line) return;
    line.visible = this.seen && !this.crowded && this.counts(kind);
    this._needSort = true;
  }
  /** Otherwise only the bars show: others would cover the lines, or a fight leaves no time to read them. */
  get named(): boolean {
    return !this.crowded;
  }
  set named(on: boolean) {
    this.judged = this.seen;
    const crowded = !on || !this.seen;
    if (this.crowded === crowded) return;
    this.crowded = crowded;
    this.refresh();
  }
  /** What its lines take on the map, or would take, where nothing else is in their way. */
  get room(): Room[] {
    return this.seen ? this.onMap(this.rows) : [];
  }
  private onMap(rows: readonly Room[]): Room[] {
    const x = this.x + this.aside;
    const y = this.y + this.sunk;
    return rows.map(({ left, right, top, bottom }) => ({ left: x + left, right: x + right, top: y + top, bottom: y + bottom }));
  }
  /** Lines and titles, where they show. */
  private get written(): Room[] {
    return this.onMap([...this.rows, ...this.shownTitles]);
  }
  /** What its bars take, which show also where lines don't. */
  get barRoom(): Room[] {
    const { x } = this;
    const y = this.y + this.sunk;
    return [...this.bars.values()].flatMap(({ visible, up }) =>
      visible ? [{ left: x - LONG / 2, right: x + LONG / 2, top: y - up - BAR / 2, bottom: y - up + BAR / 2 }] : [],
    );
  }
  /** Whether a line that is shown lies under a point of the map. */
  hits(x: number, y: number): boolean {
    return this.named && this.written.some(({ left, right, top, bottom }) => x >= left && x <= right && y >= top && y <= bottom);
  }
  /** Where numbers begin: above the bar, and above the lines that show. Over a beast both come with the first blow. */
  get top(): number {
    const lines = this.named || !this.judged ? this.written.map(({ top }) => top) : [];
    return Math.min(this.y + this.sunk - this._bloodY - BAR, ...lines) - (this.judged ? 0 : BAR);
  }
  /** Its lines make a little room for what stands beside them. */
  slip(taken: readonly Room[]): void {
    const before = this.aside;
    if (!taken.length && !before) return;
    this.aside = 0;
    const ways = this.room.flatMap((line) =>
      taken
        .filter((other) => meet(line, other))
        .map((other) => (other.left + other.right > 2 * this.x ? other.left - line.right : other.right - line.left)),
    );
    const way = Math.min(0, ...ways) + Math.max(0, ...ways);
    this.aside = Math.max(-SLIP, Math.min(way, SLIP));
    if (this.aside !== before) this.place(this.x, this.y);
  }
  /** Titles are wide and high: each shows only where there is room for it, and takes no name with it. The answer is what they take. */
  trim(fits: (title: Room) => boolean): Room[] {
    for (const { picture, light, row } of this.titles) {
      const { view } = picture;
      const before = view.renderable;
      view.renderable = this.onMap([row]).every(fits);
      if (light?.animal) light.animal.renderable = view.renderable;
      if (view.renderable !== before) this._needSort = true;
    }
    return this.onMap(this.shownTitles);
  }
  private get shownTitles(): Room[] {
    return this.titles.filter(({ picture }) => picture.view.renderable).map(({ row }) => row);
  }
  /** What stands over a giant's head comes down as far as to that height of the map, but no lower than to its breast. */
  sink(to: number): void {
    const needed = to - (this.y - this._bloodY - BAR - 2 * LINE);
    const by = this._bloodY < GIANT ? 0 : Math.round(Math.max(0, Math.min(needed, this._bloodY - BREAST)));
    if (by === this.sunk) return;
    this.sunk = by;
    this.place(this.x, this.y);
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
    if (!bar && shown === false) return;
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
    const text = [this.valued && max ? `${Html.numToWan(hp)}/${Html.numToWan(max)}` : '', this.rank].filter(Boolean).join(' · ');
    this.setText(EntityInfoType.BLOODVALUE, text, VALUE_COLOR);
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
    if (name) this.icons.set(icon, this.mark(name, MARK));
    this._needSort = true;
  }
  private mark(name: string, height?: number): Mark {
    const view = this.view.addChild(new Sprite({ anchor: 0.5 }));
    const arrived = (texture: Texture) => {
      view.texture = texture;
      if (height) view.scale.set(height / texture.height);
      this.resized();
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

  /** A picture, which may have a light behind it. */
  setTitle(title: number, show: boolean, title1 = 0, title2 = 0): void {
    for (const { picture, light } of this.titles.splice(0)) {
      light?.die();
      free(picture);
    }
    this._needSort = true;
    if (!show) return;
    for (const id of [title, title1, title2]) {
      const row = cm.title[id];
      if (!row) continue;
      const light = row.specially ? this.effect(row.specially) : undefined;
      this.titles.push({ picture: this.mark(ResUrl.url(id, TITLE_PICTURE)), light, row: rowAt(0, 0, 0) });
    }
  }
  private effect(id: number, scale?: number): UISceneEffectAnimation {
    const effect = new UISceneEffectAnimation(this.resized);
    effect.init(this.view, id, scale);
    return effect;
  }
  setHuiJi(fashionId: number, show = true): void {
    this.huijiMc?.die();
    const id = show && cm.title[fashionId]?.specially;
    this.huijiMc = id ? this.effect(id, EMBLEM) : null;
    this._needSort = true;
  }
  /** The special fire. */
  setYihuo(rank: number, show = true): void {
    this.yihuoMc?.die();
    const id = show && cm.xhupgrade[1]?.[rank]?.effectmodel;
    this.yihuoMc = id ? this.effect(id, FIRE) : null;
  }

  // Speech, and the ground underfoot

  rolespeak(text: string, duration = 5000): void {
    if (!text) return;
    this._nonsense?.destroy();
    clock.clear(this.speaking);
    this._nonsense = gameSceneManager.txtInfoLayer.addChild(new Text({ text, style: SPEECH, anchor: { x: 0.5, y: 1 } }));
    this._nonsense.visible = this.seen;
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
    const rows = new Map<EntityInfoType, Room>();
    for (const kind of EntityInfo.SORTRULE) {
      if (!this.counts(kind)) continue;
      const line = this._texts.get(kind) as InfoLine;
      const small = kind === EntityInfoType.BLOODVALUE;
      line.up = -(small ? y + 3 : y);
      rows.set(kind, rowAt(-line.up, line.width, small ? SMALL_LINE : LINE));
      y -= small ? SMALL_LINE : LINE;
    }
    let top = y;
    for (const title of this.titles) {
      const { view } = title.picture;
      view.y = y - view.height / 2 + LINE / 2;
      title.light?.cover(view);
      // Its lower edge may touch the line below.
      title.row = rowAt(view.y, view.width - SOFT, view.height - 2);
      y -= view.height + 2;
      if (view.renderable) top = y;
    }
    if (this.yihuoMc) this.yihuoMc.y = top;
    this.speechUp = BUBBLE.up - y;
    this.updateIconX(rows);
    this.rows = [...rows.values()];
  }
  /** Several on one side of a line stand one beside the other. */
  private updateIconX(rows: Map<EntityInfoType, Room>): void {
    const beside = (view: { x: number; y: number; width: number } | null | undefined, wanted: EntityInfoType, side: -1 | 1) => {
      if (!view) return;
      // Without its own line it stands beside the name, or whatever else there is.
      const kind = [wanted, EntityInfoType.NICKNAME, ...rows.keys()].find((one) => rows.has(one)) ?? wanted;
      const row = rows.get(kind) ?? rowAt(-this._bloodY - LINE, 0, LINE);
      rows.set(kind, row);
      const end = (side < 0 ? -row.left : row.right) + 4;
      view.x = side * (end + view.width / 2);
      view.y = (row.top + row.bottom) / 2;
      if (side < 0) row.left = -end - view.width;
      else row.right = end + view.width;
    };
    const mark = (icon: Icon) => this.icons.get(icon)?.view;
    beside(mark('shenmo'), EntityInfoType.NICKNAME, -1);
    beside(mark('tessel'), EntityInfoType.NICKNAME, -1);
    beside(this.huijiMc, EntityInfoType.NICKNAME, -1);
    beside(mark('ferro'), EntityInfoType.NICKNAME, 1);
    beside(mark('fhLeft'), EntityInfoType.JUNXIANNAME, -1);
    beside(mark('nameRight'), EntityInfoType.UNIONNAME, 1);
    beside(mark('guozhan'), EntityInfoType.UNIONNAME, 1);
    beside(mark('zhanjiang'), EntityInfoType.UNIONNAME, -1);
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
    if (this.holder) this.holder.visible = this.seen && !this.crowded;
    if (this._nonsense) this._nonsense.visible = this.seen;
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

const rowAt = (y: number, width: number, height: number): Room => ({
  left: -width / 2,
  right: width / 2,
  top: y - height / 2,
  bottom: y + height / 2,
});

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
