// The item cell: icon, quality, count and marks of what it is given. A tap or the resting pointer shows the item's tooltip.
import type { FederatedPointerEvent } from 'pixi.js';
import type { GridData } from '../data/items/GridData.ts';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import type { Colour } from '../engine/inks.ts';
import { NameMovieClip } from '../engine/movie.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, mStage, tipsManager } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { Renderer } from '../kit/renderer.ts';
import { Capability } from '../shell/Capability.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { ItemCol, ItemKind, type ItemRow } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { ASKS, From, WornBy } from './worn.ts';

const CELL = 60;
/** Only better things sparkle. */
export const showEffQuality = 21;
/** There is a ground for each quality up to this one. */
const BEST_GROUND = 9;
/** Kinds of things that have a mark in the corner. */
const TYPE_MARKS: Record<number, string> = {
  5: 'grid_shen',
  10: 'grid_suipian',
  11: 'grid_jie',
  12: 'grid_zhi',
  14: 'grid_zhuo',
  15: 'grid_shou',
  16: 'grid_wu',
  26: 'grid_long',
  27: 'grid_sheng',
  110: 'grid_wuhun',
  111: 'grid_lei',
};
const [BAG, WAREHOUSE] = [2, 3];
/** Lists that handle taps on their cells themselves. */
const OWN_TAPS = new Set([2, 3, 4, 10, 11, 19, 20, 25, 27, 28, 29, 30, 32, 33, 37, 39, 40, 43, 44]);

/** From bottom to top. Each is made when it first has something to show. */
const PICTURES = {
  bgImg: { width: CELL, height: CELL },
  bgImg0: { width: CELL, height: CELL },
  icon: { x: 30, y: 30, pivot: 24, width: 48, height: 48 },
  img_type: { x: 3, y: 39 },
  powerChange: { x: 41, y: 35 },
  img_insure: { x: 46, y: -3 },
  img_jueban: { x: -1, y: -3 },
  rect: { width: CELL, height: CELL, source: 'shade' },
  img_taken: { x: 0, y: 17, width: CELL, height: 26 },
  select: { x: -1, y: -1, width: CELL + 2, height: CELL + 2, source: 'com_selectImg3' },
};
type Name = keyof typeof PICTURES;
const ORDER = Object.keys(PICTURES);

/** Whatever is known of an item, at least `{ itemId, count }`; `{ isNull: true }` is an empty place. */
export type Cell = Partial<GridData> | null | undefined;

export class BagEquipRender extends Renderer<Cell> {
  /** Everything but the texts. */
  readonly mainGroup = new Box();
  /** How much smaller than 60 pixels it is drawn. */
  protected readonly shrink: number = 1;
  /** Its frame stands on what its list has chosen. */
  protected readonly framed: boolean = false;
  /** Who asks for its tooltip, by the list that shows the piece: what lies in the bag is compared with what is worn. */
  protected readonly asks: Record<number, number> = { ...ASKS, [BAG]: From.bag, [WAREHOUSE]: From.bag };
  private readonly texts: Record<string, Label | undefined> = {};
  private sparkle: NameMovieClip | null = null;
  private tipEnds = () => {};
  /** Whose tooltip is shown. */
  private told: Partial<GridData> | null = null;

  get bgImg(): Image {
    return this.picture('bgImg');
  }
  get icon(): Image {
    return this.picture('icon');
  }
  /** Darkens what cannot be used here. */
  get rect(): Image {
    return this.picture('rect');
  }
  /** The frame of what is chosen. */
  get select(): Image {
    return this.picture('select');
  }
  private find(name: Name): Image | undefined {
    return this.mainGroup.children.find((child) => (child as Box).name === name) as Image | undefined;
  }
  private picture(name: Name): Image {
    const made = this.find(name);
    if (made) return made;
    const above = this.mainGroup.children.findIndex((child) => ORDER.indexOf((child as Box).name) > ORDER.indexOf(name));
    const at = above < 0 ? this.mainGroup.children.length : above;
    return this.mainGroup.addChildAt(Object.assign(new Image(), PICTURES[name], { name }), at);
  }
  /** Nothing to show makes no part. */
  protected draw(name: Name, source = ''): void {
    if (source || this.find(name)) this.picture(name).source = source;
  }
  protected show(name: 'rect' | 'select', on = false): void {
    if (on || this.find(name)) this.picture(name).visible = on;
  }
  /** What changes with the item stands in `color`. */
  protected write(name: string, text: string | number, look: Partial<Label>, color?: Colour): void {
    if (!text && !this.texts[name]) return;
    this.texts[name] ??= this.addChild(Object.assign(new Label(), { size: 13, name }, look));
    this.texts[name].text = text;
    if (color !== undefined) this.texts[name].color = color;
  }

  protected override createChildren(): void {
    this.width = this.height = CELL * this.shrink;
    this.mainGroup.scale.set(this.shrink);
    this.addChildAt(this.mainGroup, 0);
    this.touchEnabled = true;
    if (Capability.mobileUI) this.on(TP, (event) => this.doMobileTouch(event));
    else {
      this.cursor = 'pointer';
      this.on('pointerover', (event) => this.overs(event));
      this.on('pointerout', () => this.outs());
    }
  }
  protected override dataChanged(): void {
    const { data, told } = this;
    if (told && (told.itemId !== data?.itemId || String(told.lid) !== String(data?.lid))) this.outs();
    const item = data?.isNull ? undefined : data;
    const row = item ? this.face(item) : undefined;
    const quality = row?.[ItemCol.quality] ?? 0;
    this.draw('bgImg', row ? `ngrid_${Math.min(quality, BEST_GROUND)}` : 'cell');
    this.draw('icon', row && ResUrl.url(row[ItemCol.icon] ?? '', 8));
    this.draw('img_type', TYPE_MARKS[row?.[ItemCol.subKind] ?? 0]);
    this.draw('img_insure', item?.lid && gd.insure.isInsureEquip(item.lid) ? 'grid_ic_tb' : '');
    this.draw('img_jueban', item?.jueban ? 'grid_jueban' : '');
    this.draw('img_taken', item?.taken ? 'com_txt_ylq2' : '');
    this.show('rect', item?.showRect);
    this.show('select', item?.selected);
    const count = item?.count ?? 0;
    // Wide to the left: in a small cell a long number may stand out there.
    const place = { x: this.width - 83, y: this.height - 19, width: 80, align: 'right' } as const;
    this.write('count', count > 1 ? Html.numToWan(count) : '', place);
    const param = item?.param;
    this.write('param', typeof param === 'string' ? param : '', { x: 4, y: 2, color: 'golden' });
    this.addEff(row && !item?.hideGridEff ? quality : 0);
  }
  protected override selectedChanged(): void {
    if (this.framed) this.show('select', this.selected);
  }
  /** The item that it shows; pieces may look like what was built into them. */
  protected face(item: Partial<GridData>): ItemRow | undefined {
    return item.config ?? cm.item[item.itemId ?? 0];
  }
  /** What is better than most sparkles in the way of its quality. */
  addEff(quality: number): void {
    if (quality <= showEffQuality || quality === 60 || quality === 62) {
      this.sparkle?.dispose();
      this.sparkle = null;
      return;
    }
    this.sparkle ??= this.mainGroup.addChild(assign(new NameMovieClip(), { blendMode: 'add' }));
    const [x, y] = quality > 29 ? [20, 20] : quality > 24 ? [-11, -14] : [quality === 23 ? 25 : 26, 25];
    this.sparkle.position.set(x - 31, y - 31);
    this.sparkle.source = `grid_eff/qualitys${quality}`;
    this.sparkle.play();
  }

  /** On the touch layout a tap shows the tooltip, unless the window uses taps for something else. */
  protected doMobileTouch(event: FederatedPointerEvent): void {
    if (!OWN_TAPS.has(this.data?.from ?? WornBy.nobody)) this.overs(event);
  }
  protected overs({ global }: FederatedPointerEvent): void {
    this.showTips(global.x, global.y);
  }
  protected outs(): void {
    this.told = null;
    this.tipEnds();
  }
  showTips(x = mStage.pointer.x, y = mStage.pointer.y): void {
    const { data } = this;
    const config = data?.config ?? cm.item[data?.itemId ?? 0];
    if (!data || !config || data.isNull) return;
    const type = config[ItemCol.kind] === ItemKind.equipment ? 0 : 1;
    this.tipEnds();
    tipsManager.showTips(type, assign(Logic.getEquipCopy(data, x, y), { config }), this.asks[data.from ?? WornBy.nobody]);
    // The cell may go while the pointer rests on it.
    this.tipEnds = this.owns(() => tipsManager.closeTip());
    this.told = data;
  }
}
