// The small map: the surroundings of the own player, the map's name and the cell; on some hosts also the button that records the screen.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, uim } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { skinned } from '../kit/skinned.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { HomeSmallMapSkin } from './HomeSmallMapCtrl.skin.ts';
import { place } from './places.ts';
import { currentInstance } from './side/scenes.ts';

const REDRAW = 100;
/** How often the team is looked for. */
const LOOK = 2000;
/** The dark line around a point. */
const RIM = 2;
/** Where pictures of maps lie. */
const MAP_PICTURE = 6;
type Place = { x: number; y: number };
type Point = Place & { picture: string };

export class HomeSmallMapCtrl extends skinned(UIBase, HomeSmallMapSkin) {
  /** The whole map's picture, of which a part is seen. */
  readonly _mapW = 604;
  readonly _mapH = 442;
  /** A point's side, and its middle. */
  readonly PWH = 5;
  readonly PANCHOR = 2.5;
  private readonly points: Image[] = [];

  protected override myCreated(): void {
    const { width, height } = this.grp_view;
    this.grp_view.crop((shape) => shape.roundRect(0, 0, width, height, 4));
    assign(this.img_0, { width: this._mapW, height: this._mapH, touchEnabled: uim.has(UIType.worldMap) });
    this.img_0.on(TP, () => uim.showOrHide(UIType.worldMap));
    this.every(REDRAW, () => this.showPlace());
    this.every(LOOK, () => gd.group.askPlaces());
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.group, gd.arpgInst);
    this.grp_lp.show();
    this.showBase();
  }
  override update(id: Note): void {
    if (id === 'mapReady') this.showBase();
  }

  /** The current map's picture; nothing between maps. */
  showBase(): void {
    const { config } = gd.map;
    this.img_0.source = config ? ResUrl.url(config.img, MAP_PICTURE) : '';
    this.showPlace();
  }
  /** The own player stands in the middle, as far as the map's edge lets it. */
  private showPlace(): void {
    const { config } = gd.map;
    const own = emIns.firstPlayer;
    const { MAP_GRID_WIDTH, MAP_GRID_HEIGHT } = GameDefine;
    const mates = gd.group.matesHere.map(({ x, y }) => ({
      x: (x + 0.5) * MAP_GRID_WIDTH,
      y: (y + 0.5) * MAP_GRID_HEIGHT,
      picture: 'map-mate',
    }));
    const { gridX, gridY } = own?.gameObject ?? {};
    const name = currentInstance()?.name ?? config?.name ?? '';
    this.write(config && own ? `${name} (${gridX}, ${gridY})` : name);
    const { x, y } = this.pointOf(own ?? { x: 0, y: 0 });
    const { width, height } = this.grp_view;
    const from = (middle: number, view: number, whole: number) => -Math.round(Math.min(Math.max(middle - view / 2, 0), whole - view));
    this.grp_map.position.set(from(x, width, this._mapW), from(y, height, this._mapH));
    this.showPoints(own ? [...mates, { x: own.x, y: own.y, picture: 'map-own' }] : mates);
  }
  private write(text: string): void {
    if (text !== this.txt_place.text) this.txt_place.text = text;
  }
  private showPoints(places: readonly Point[]): void {
    while (this.points.length < places.length) {
      const size = this.PWH + 2 * RIM;
      const point = Object.assign(new Image(), { width: size, height: size, pivot: this.PANCHOR + RIM });
      this.points.push(this.grp_points.addChild(point));
    }
    for (const [i, point] of this.points.entries()) {
      const place = places[i];
      point.visible = !!place;
      if (!place) continue;
      point.source = place.picture;
      point.position.copyFrom(this.inSight(this.pointOf(place)));
    }
  }
  /** Mates who are further away stand at the edge of what is seen, on their side. */
  private inSight({ x, y }: Place): Place {
    const { grp_view, grp_map, PWH } = this;
    const within = (at: number, from: number, view: number) => Math.min(Math.max(at, PWH - from), view - PWH - from);
    return { x: within(x, grp_map.x, grp_view.width), y: within(y, grp_map.y, grp_view.height) };
  }
  /** A place of the map in its picture. */
  private pointOf({ x, y }: Place): Place {
    const { width, height } = gd.map.config ?? { width: GameDefine.MAP_GRID_WIDTH, height: GameDefine.MAP_GRID_HEIGHT };
    return { x: (x / width) * this._mapW, y: (y / height) * this._mapH };
  }
  override onResize(): void {
    this.position.copyFrom(place('map'));
  }
}
