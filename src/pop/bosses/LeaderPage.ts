// What the pages of leaders and overlords share: a column of kinds, who they are, and a list of the places where they live.
import type { MonsterFigure } from '../../controls/MonsterFigure.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import type { Label } from '../../kit/label.ts';
import type { List } from '../../kit/list.ts';
import type { Scroller } from '../../kit/scroller.ts';
import { button, image, label, list, scroller } from '../../kit/skin.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import {
  BossYeWaiLevelRender,
  type Entry,
  followMore,
  goTo,
  isReachable,
  type Place,
  pageDown,
  placesOf,
  ShoulingMapRender,
} from './kinds.ts';

export const PAGE = { width: 848, height: 460 };
export const STAGE = { x: 200, width: 336 };
const LIST = { x: 546, width: 300 };
const ROW = 36;

/** The middle of the page, where those stand who are spoken of. */
export const stand = (height: number, y = 0) => image('cell', { x: STAGE.x, y, width: STAGE.width, height, grid: 8 });
export const figure = (x: number, y: number, scale = 1) => monsterFigure({ x: STAGE.x + x, y, scaleX: scale, scaleY: scale });
export const figureName = (x: number, y: number, width: number) =>
  label('', { x: STAGE.x + x, y, width, align: 'center', size: 17, bold: true, color: 'heading' });
export const column = (y = 0) =>
  scroller({ y, width: 190, height: PAGE.height - y }, { kinds: list<Entry>(BossYeWaiLevelRender, { gap: 4, empty: '暂无首领' }) });
/** So many places can be seen at once; an arrow tells of more. */
export const placeList = (rows: number) => ({
  txt_places: label('点击地图即可前往', { ...LIST, align: 'center', size: 14, color: 'quiet' }),
  scro_map: scroller(
    { ...LIST, y: 24, height: rows * ROW - 1 },
    { places: list<Place>(ShoulingMapRender, { gap: 1, empty: '暂无可前往的地图' }) },
  ),
  btn_more: button('', { x: LIST.x + 138, y: 20 + rows * ROW - 18, width: 24, height: 24, up: 'more_down', visible: false }),
});

export abstract class LeaderPage extends UIBase {
  declare readonly kinds: List<Entry>;
  declare readonly places: List<Place>;
  declare readonly scro_map: Scroller;
  declare readonly btn_more: Button;
  protected shown: ChallengeRow[] = [];
  protected selectnum = 0;
  /** The kind and the monster that were asked for when the page was opened. */
  private selType = 0;
  private selMon = 0;

  protected abstract readonly figures: readonly (readonly [MonsterFigure, Label])[];
  /** The kinds that the column offers, in its order. */
  protected abstract offered(): ChallengeRow[];
  protected abstract entryOf(row: ChallengeRow): Entry;
  protected abstract sorted(places: Place[]): Place[];

  get selectcfg(): ChallengeRow | undefined {
    return this.shown[this.selectnum] ?? this.shown[0];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.kinds.itemTap.on((_entry, index) => this.choose(index));
    this.places.itemTap.on(goTo);
    this.btn_more.on(TP, () => pageDown(this.scro_map));
    const follow = () => followMore(this.scro_map, this.btn_more);
    this.scro_map.scroll.on(follow);
    this.scro_map.scrollEnd.on(follow);
    this.asksAgain(() => this.askAll());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xuanShang);
    this.selType = this.opd.num(1);
    this.selMon = this.opd.num(2);
    this.selectnum = 0;
    this.setlist();
    this.askAll();
  }
  /** The chosen kind stays. */
  protected override conditionsChanged(): void {
    this.setlist();
  }
  private askAll(): void {
    net.XuanshangModel.ins().askPins();
    this.ask();
  }
  override update(id: Note): void {
    if (id === 'pinnedKinds') this.setlist();
    if (id === 'leaderStates') {
      this.kinds.items = this.shown.map((row) => this.entryOf(row));
      this.kinds.selectedIndex = this.selectnum;
      this.setmap();
    }
  }
  protected choose(index: number): void {
    this.selectnum = index;
    this.scro_map.scrollV = 0;
    this.setmap();
    this.ask();
  }
  protected ask(): void {
    if (this.selectcfg) net.XuanshangModel.ins().ask(this.selectcfg.type);
  }
  protected setlist(): void {
    const before = this.selectcfg;
    this.shown = this.offered();
    const wanted = this.shown.findIndex(({ type, showid }) => type === this.selType || splitNum(showid, '#').includes(this.selMon));
    const same = before ? this.shown.indexOf(before) : -1;
    this.selectnum = Math.max(0, wanted >= 0 ? wanted : same);
    this.selType = this.selMon = 0;
    this.kinds.items = this.shown.map((row) => this.entryOf(row));
    this.kinds.selectedIndex = this.selectnum;
    this.setmap();
  }
  protected setmap(): void {
    const ids = splitNum(this.selectcfg?.showid, '#');
    this.figures.forEach(([one, name], i) => {
      one.stand(ids[i] ?? 0);
      name.text = cm.getMonsterConfig(ids[i] ?? 0)?.name ?? '';
    });
    this.showMapList();
  }
  private showMapList(): void {
    const places = this.selectcfg ? placesOf(this.selectcfg) : [];
    const open = places.filter(isReachable);
    const locked = places.filter((place) => !isReachable(place));
    this.places.items = [...this.sorted(open), ...this.sorted(locked)];
    followMore(this.scro_map, this.btn_more);
  }
}
/** Of a kind that can be met anywhere at all. */
export const isOffered = (row: ChallengeRow): boolean => Logic.checkCondition(row.condition) && placesOf(row).length > 0;
