// The world map: the current map with everybody's place. A tap sends the player there, on foot or at once.
import type { FederatedPointerEvent } from 'pixi.js';
import type { Note } from '../../data/notifications.ts';
import type { Place as Goal } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, emIns, gd, net } from '../../globals.ts';
import type { Group } from '../../kit/group.ts';
import { skinned } from '../../kit/skinned.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { type MapRow, NO_DROPS } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { MapMark } from './MapMark.ts';
import { MAP, MapPanelSkin } from './MapPanel.skin.ts';
import { type Mark, marksOf } from './marks.ts';

const MAP_PICTURE = 6;
const REDRAW = 2000;
const ARRIVED = 200;
/** Taps so many cells apart mean the same place. */
const FINGER = 2;
/** A flight that was refused is forgotten after so long. */
const FLIGHT = 1500;
/** Taps are reported at most once in so many milliseconds. */
const REPORT = 10_000;
const CANYON = 61;
const TELEPORTS = 407;
/** Whoever holds what all fight for, by the notification that says where. */
const HOLDERS: { [id in Note]?: [name: string, picture: string] } = {
  prizePlace: ['鸿蒙灵气', 'mark/sparkles'],
  godsWarCommander: ['魔族统帅', 'mark/crown'],
};
/** The team: gone, another one, or elsewhere. */
const TEAM = new Set<Note>(['team', 'teamGone', 'teamPlaces']);
/** What changes the marks of the map. */
const MARKS = new Set<Note>(['mapMarkers', 'bossRevivals', 'raceStrongholds', 'calledMonsters']);

type Place = { x: number; y: number };
export const cellAt = ({ width, height }: MapRow, { x, y }: Place): Place => ({
  x: Math.floor(x / (MAP.width / width) / GameDefine.MAP_GRID_WIDTH),
  y: Math.floor(y / (MAP.height / height) / GameDefine.MAP_GRID_HEIGHT),
});

const isNear = (a: Place, b: Place): boolean => Math.max(Math.abs(a.x - b.x), Math.abs(a.y - b.y)) <= FINGER;
/** At that side of somebody: on her place one would hide her. */
const beside = ({ x, y }: Place, side: number): Goal => ({ mapId: gd.map.curMapId, x: x + (side > x ? FINGER : -FINGER), y });
/** Whoever taps on somebody's mark comes to her side, and to a talk. On a leader's mark it is a fight. */
function goalAt(cell: Place, side: number): Goal {
  const mapId = gd.map.curMapId;
  const person = Object.values(cm.mapnpc).find((one) => one?.mapId === mapId && isNear(one, cell));
  if (person) return { ...beside(person, side), npc: person.id };
  const [monster] = Object.entries(cm.monzdxl[mapId] ?? {}).find(([, at]) => at && isNear(at, cell)) ?? [];
  return { mapId, ...cell, ...(monster && { monster: Number(monster), freely: true }) };
}
/** Somebody awaits her there. */
function meet(goal: Goal): void {
  if (goal.npc || goal.monster) gd.task.setOutFor(goal);
}
const isHere = (place: Place): boolean => {
  const { gridX = 0, gridY = 0 } = emIns.firstPlayer?.gameObject ?? {};
  return isNear({ x: gridX, y: gridY }, place);
};

export class MapPanel extends skinned(PopUpBase, MapPanelSkin) {
  readonly itemsId = [8277, 404, 405, 8276, TELEPORTS];
  private watches = false;
  /** Where the player is just flying to. */
  private flight: Place | undefined;
  /** Where the last tap led her on foot. */
  private goal: Place = { x: 0, y: 0 };
  /** When the last tap was reported. */
  times = Number.NEGATIVE_INFINITY;
  private holders: { [id in Note]?: Mark } = {};

  /** Taps teleport. */
  get select(): boolean {
    return this.sel5.visible && this.sel5.selected;
  }
  private get mapCfg(): MapRow | undefined {
    return gd.map.config;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.mapImg.on(TP, (event: FederatedPointerEvent) => this.clickHandler(this.mapImg.toLocal(event.global)));
    this.sel5.change.on((on) => {
      this.opd.data = on;
    });
    this.items.itemTap.on((id) => {
      if (id === TELEPORTS) this.opd.data = this.sel5.selected = !this.sel5.selected;
      else if (gd.bag.getCount(id, { merge: true })) gd.bag.sendReqUseItem(1, id);
      else CommonUtils.quickGetItem(id);
    });
    this.every(REDRAW, () => {
      this.showMarks();
      this.showMe();
    });
    this.every(ARRIVED, () => this.checkArrival());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player, gd.bag, gd.honourbattle, gd.group, gd.xdRace, gd.guozhan, gd.arpgInst);
    this.sel5.visible = Logic.checkCondition(cm.global[GlobalId.mapTeleports]?.value);
    this.sel5.selected = this.opd.data === true;
    this.showItems();
    this.enterMap();
  }
  private enterMap(): void {
    const { mapCfg } = this;
    this.watchCanyon();
    this.holders = {};
    this.draw(this.grp_endP, []);
    this.showMap();
    gd.group.askPlaces();
    if (mapCfg && cm.monzdxl[mapCfg.id]) net.MapModel.ins().askBossTimes(mapCfg.id);
  }
  /** There the server tells how things stand for as long as somebody looks. */
  private watchCanyon(on = this.mapCfg?.cls === CANYON): void {
    if (on === this.watches) return;
    this.watches = on;
    if (on) net.CanyonHegemonyModel.ins().openMap();
    else net.CanyonHegemonyModel.ins().closeMap();
  }
  override update(id: Note, payload?: unknown): void {
    const holder = HOLDERS[id];
    if (id === 'mapStands' && this.flight) this.closeUI();
    else if (id === 'mapStands') this.enterMap();
    else if (id === 'playerMoved') this.showMe();
    else if (id === 'bag') this.showItems();
    else if (TEAM.has(id)) this.showTeam();
    else if (holder) this.holders[id] = { ...(payload as Place), text: holder[0], picture: holder[1] };
    if (holder || MARKS.has(id)) this.showMarks();
  }

  private showItems(): void {
    this.items.items = this.itemsId.filter((id) => cm.item[id] && (id !== TELEPORTS || this.sel5.visible));
  }
  private showMap(): void {
    const { mapCfg } = this;
    if (!mapCfg) return;
    this.mapImg.source = ResUrl.url(mapCfg.img, MAP_PICTURE);
    this.txt_mapName.text = mapCfg.name;
    const safe = mapCfg.deathDrop === NO_DROPS;
    this.txt_0.style = safe ? 50 : 49;
    this.txt_0.text = safe ? '此地死亡不会掉落装备' : '此地死亡可能掉落装备';
    this.showMarks();
    this.showTeam();
    this.showMe();
  }
  private showMarks(): void {
    this.draw(this.grp_icon, [...marksOf(gd.map.curMapId), ...Object.values(this.holders)]);
  }
  private showTeam(): void {
    const mates = gd.group.matesHere.map(({ x, y, name }): Mark => ({ x, y, text: name, picture: 'mark/person', color: 'sky' }));
    this.draw(this.grp_team, mates);
  }
  private showMe(): void {
    const own = emIns.firstPlayer?.gameObject;
    this.draw(this.grp_me, own ? [{ x: own.gridX, y: own.gridY, picture: 'mark/position-marker', color: 'golden' }] : []);
  }
  private draw(layer: Group, marks: readonly Mark[]): void {
    for (const old of [...layer.children] as MapMark[]) old.dispose();
    for (const { x, y, picture, text, color } of marks) {
      const mark = layer.addChild(new MapMark()).showInfo(picture, text, color);
      mark.stand(this.changeCellToMiniXY(x, y), MAP.width);
      mark.cell = { x, y };
    }
  }
  private changeCellToMiniXY(x: number, y: number): Place {
    const { width, height } = this.mapCfg ?? MAP;
    return { x: (x * GameDefine.MAP_GRID_WIDTH * MAP.width) / width, y: (y * GameDefine.MAP_GRID_HEIGHT * MAP.height) / height };
  }

  private clickHandler(point: Place): void {
    const { mapCfg } = this;
    if (!mapCfg) return;
    const [mark, mate] = [this.grp_icon, this.grp_team].map(({ children }) =>
      (children as MapMark[]).findLast((one) => one.isMeant(point)),
    );
    const cell = cellAt(mapCfg, point);
    const goal = mate ? beside(mate.cell, cell.x) : goalAt(mark?.cell ?? cell, cell.x);
    if (clock.now - this.times > REPORT) {
      this.times = clock.now;
      net.CheatcheckModel.ins().report(1);
    }
    if (this.select) this.fly(goal);
    else this.showTrans(goal);
  }
  /** A second tap on the same place, or on where one stands, costs nothing. */
  private fly(to: Goal): void {
    if (isHere(to) || (this.flight && isNear(this.flight, to))) return;
    const begin = () => {
      net.DeliverModel.ins().travelTo(to.mapId, to.x, to.y);
      meet(to);
    };
    if (!Logic.venture(to, begin)) return;
    this.flight = to;
    this.after(FLIGHT, () => {
      if (this.flight === to) this.flight = undefined;
    });
  }
  private showTrans(to: Goal): void {
    const { x, y } = to;
    const begin = () => void (Logic.chooseWay(gd.map.gotoStagePoint(x, y)) && meet(to));
    // Whoever was asked first has no map before her any more.
    Logic.venture(to, begin, () => {
      this.goal = to;
      begin();
      this.draw(this.grp_endP, [{ x, y, picture: 'mark/flag-objective', color: 'bad' }]);
    });
  }
  /** The flag has done its work. Whoever has come where she wanted sees what awaits her there. */
  private checkArrival(): void {
    const player = emIns.firstPlayer;
    if (!this.grp_endP.children.length || player?.isMove || player?.pathArr?.length) return;
    this.draw(this.grp_endP, []);
    if (isHere(this.goal)) this.closeUI();
  }
  protected override closed(): void {
    this.flight = undefined;
    this.watchCanyon(false);
  }
}
