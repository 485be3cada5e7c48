// The picture of the world: its layers, the ground, the camera and the current map.
import { Container, type PointData, Rectangle, Texture } from 'pixi.js';
import { resources } from '../engine/resources.ts';
import { audioManager, cm, emIns, gd, mStage, ncm, sceneEffectManager, uim, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { MapRow } from '../tables/maps.ts';
import { Logic } from '../utils/Logic.ts';
import type { ARPGInstanceBase } from './ARPGInstanceBase.ts';
import { AnimationPlayer } from './animation/AnimationPlayer.ts';
import { createInstance } from './instances/createInstance.ts';
import { InfoLayer, MapLayer, RoleLayer, ShadowLayer } from './layers.ts';
import { MapTileManager } from './tiles/MapTileManager.ts';
import { OriginalMapTileManager } from './tiles/OriginalMapTileManager.ts';
import type { GameClock } from './types.ts';

type Atlas = { frames: Record<string, { x: number; y: number; w: number; h: number }> };
/** The atlas's picture for maps that have none of their own in it. */
const ANY_MAP = '43005_png';
const ARRIVAL = 10;
/** The kind of configured sounds that maps have. */
const MUSIC = 3;

/** Takes the touches of the whole screen, so that no picture in it is ever asked. */
class SceneRoot extends Container {
  containsPoint(): boolean {
    return true;
  }
}

export class GameSceneManager {
  readonly root: Container = new SceneRoot({ eventMode: 'static', interactiveChildren: false });
  // Bottom first. What streams in redraws only itself: figures that come, go and pass each other leave the ground alone.
  readonly tilesLayer = this.addLayer(new MapLayer(0, { isRenderGroup: true }));
  readonly smallTilesLayer = this.addLayer(new MapLayer(1, { isRenderGroup: true }));
  readonly objectsLayer = this.addLayer(new MapLayer(8, { isRenderGroup: true }));
  readonly sceneEffectLayer = this.addLayer(new MapLayer(2));
  readonly staticLayer = this.addLayer(new MapLayer(3));
  readonly shadowLayer = this.addLayer(new ShadowLayer(4));
  readonly effectBelowLayer = this.addLayer(new MapLayer(5));
  readonly roleLayer = this.addLayer(new RoleLayer(6));
  readonly effectAboveLayer = this.addLayer(new MapLayer(7));
  readonly infoLayer = this.addLayer(new InfoLayer(9));
  readonly txtInfoLayer = this.addLayer(new InfoLayer(10));
  readonly hurtEffectLayer = this.addLayer(new MapLayer(11));

  mapConfig: MapRow | null = null;
  /** The open land where the player fought by herself before a battle, and whether she has just come back to it. */
  private calledFrom = 0;
  private isBack = false;
  /** Absent between maps. */
  curInstance: ARPGInstanceBase | null = null;
  /** The current map is drawn from its cells, not by the older tile set. */
  isOriginal = false;
  readonly nbtiles = new OriginalMapTileManager();
  readonly mapTiles = new MapTileManager();
  private _screenX = 0;
  private _screenY = 0;
  private _curscaleX = 1;
  private _miniTexture: Texture | null = null;
  private _miniJson: Atlas | null = null;

  /** The world's offset in unscaled screen units: map x = stage x / scale − scrollX. */
  get scrollX(): number {
    return this._screenX;
  }
  get scrollY(): number {
    return this._screenY;
  }
  get curscale(): number {
    return this._curscaleX;
  }
  /** So much of the map is in view, in its pixels. */
  get view(): { width: number; height: number } {
    return { width: mStage.stageWidth / this._curscaleX, height: zorlGame.getStageHeight() / this._curscaleX };
  }
  /** The map pixel under a point of the stage. */
  mapPoint(stageX: number, stageY: number): PointData {
    return this.root.toLocal({ x: stageX, y: stageY });
  }
  getLayer(id: number): MapLayer {
    return this.root.children.find((layer) => (layer as MapLayer).id === id) as MapLayer;
  }

  /** Once, before the first map. */
  init(): void {
    resources.load('minimap', 'image').then((texture) => this.loadImgCompFunc(texture), console.error);
    resources.load('data/minimap.json', 'json').then((json) => this.loadJsonCompFunc(json as Atlas), console.error);
  }
  loadImgCompFunc(texture: Texture): void {
    this._miniTexture = texture;
    this.checkMinimap();
  }
  loadJsonCompFunc(json: Atlas): void {
    this._miniJson = json;
    this.checkMinimap();
  }
  /** Picture, description and map arrive in any order; with the last of them the ground gets its blurred double. */
  checkMinimap(): void {
    const { _miniTexture: texture, _miniJson: json, mapConfig } = this;
    const frame = mapConfig && (json?.frames[`${mapConfig.img}_png`] ?? json?.frames[ANY_MAP]);
    if (!texture || !frame) return;
    const { x, y, w, h } = frame;
    this.tiles.addMinimap(new Texture({ source: texture.source, frame: new Rectangle(x, y, w, h) }));
  }

  /** All the ground in view is there, with what stands on it. */
  get isComplete(): boolean {
    const tiles = [...this.tilesLayer.childrenTile, ...this.objectsLayer.childrenTile];
    return tiles.length > 0 && tiles.every(({ bitmap }) => bitmap.texture.width > 1);
  }
  /** A map that this client does not know leaves the player where she is. */
  changeMap(mapId: number): ARPGInstanceBase | null {
    const row = cm.map[mapId];
    if (!row) {
      ncm.err('无法进入该地图，请刷新后重试');
      return this.curInstance;
    }
    const isSame = mapId === gd.map.curMapId;
    gd.arpgInst.resumes &&= isSame;
    const { resumes } = gd.arpgInst;
    gd.map.enterMap(mapId);
    if (emIns.firstPlayer) emIns.firstPlayer._entityTargetId = null;
    const { lastSelect } = emIns;
    const { mDialogNPC } = gd.arpgInst;
    if (resumes) gd.arpgInst.mDialogNPC = undefined;
    this.destroy();
    // After a lost connection the player reads and talks on.
    if (!resumes) this.closeWindows(mapId);
    this.enterMapAfterhandle(mapId);
    const instance = this.initMap(row);
    instance.returns = isSame && !resumes;
    const { miningTargetUid, workplace } = gd.arpgInst;
    if (resumes) instance.before = { chosen: lastSelect, talker: mDialogNPC?.uid, work: miningTargetUid ?? workplace };
    this.checkMinimap();
    audioManager.playSound(ARRIVAL);
    audioManager.playNormal(MUSIC, mapId);
    gd.weeklyBoss.updateNpcView();
    gd.arpgInst.sendNotif('mapChanged');
    gd.arpgInst.resumes = false;
    return instance;
  }
  destroy(): void {
    this.curInstance?.dispose();
    this.curInstance = null;
    this.exit();
    sceneEffectManager.destoryAllEffect();
    emIns.destoryAllEntity();
  }
  exit(): void {
    this.nbtiles.clear();
    this.mapTiles.clear();
  }
  initMap(row: MapRow): ARPGInstanceBase {
    this.mapConfig = row;
    this.exit();
    this.isOriginal = !!row.fmap;
    if (this.isOriginal) {
      const { fmap, width, height } = row;
      this.nbtiles.initTiles(fmap, width, height, this.tilesLayer, this.smallTilesLayer, this.objectsLayer);
      cm.readOriginal(fmap, this.nbtiles);
    } else this.mapTiles.setMap(row, this.tilesLayer);
    gd.arpgInst.sendNotif('mapEntered');
    this.curInstance = createInstance(row);
    this.curInstance.init();
    return this.curInstance;
  }

  /** The map that is shown, or was until now, is an instance. */
  private get isInside(): boolean {
    return !!this.mapConfig && gd.map.isInstance(this.mapConfig.id);
  }
  private closeWindows(mapId: number): void {
    uim.hideArpgEnterUI();
    // Whoever enters a battle sees the battle.
    if (gd.map.isInstance(mapId)) Logic.hideAllPopup();
  }
  enterMapAfterhandle(mapId: number): void {
    this.checkActBtnState(mapId);
    if (!this.isInside) this.calledFrom = gd.arpgInst.autoFightType === 1 ? (this.mapConfig?.id ?? 0) : 0;
    this.isBack = this.isInside && mapId === this.calledFrom;
  }
  /** The bar of activity buttons is out of the way in instances, and as it was before afterwards. */
  checkActBtnState(mapId: number): void {
    const { boss, player, map } = gd;
    if (mapId === 62001 || mapId === 53001) player.sendNotif('buttonsHide');
    else if (map.isInstance(mapId)) {
      if (!this.isInside) boss.oldActBtnState = boss.actBtnState;
      player.sendNotif('buttonsFold', false);
    } else if (this.isInside) player.sendNotif('buttonsFold', boss.oldActBtnState);
  }

  setRootScale(scale = 1): void {
    const near = Logic.isMiniGame() && !gameVars.mGoodEquipment;
    const chosen = near ? 1.45 : scale === 1 ? 1.05 : scale;
    if (chosen === this._curscaleX) return;
    this._curscaleX = chosen;
    this.root.scale.set(chosen);
    this.resize();
  }
  /** 1 lays the whole view anew, 2 follows its movement. */
  updateMap(kind: 1 | 2): void {
    if (kind === 1) this.tiles.initSize(this._screenX, this._screenY);
    else this.tiles.update(this._screenX, this._screenY);
  }
  /** The controlled player stands on the map: show the place around it. */
  enter(): void {
    this.follow();
    this.updateMap(1);
    gd.map.goOn();
    gd.task.arrived();
    if (this.isBack) gd.task.huntOn();
    // Whoever rises on the same map comes through here, too.
    this.isBack = false;
    gd.arpgInst.sendNotif('mapStands');
  }
  resize(): void {
    this.follow();
    this.updateMap(1);
  }
  /** After the entities have moved. */
  update(_time: GameClock): void {
    if (!this.mapConfig || !emIns.firstPlayer) return;
    this.follow();
    this.updateMap(2);
  }

  updateLogic(_time: GameClock): void {
    this.roleLayer.sortByDepth();
    const figure = emIns.firstPlayer?.display;
    if (figure instanceof AnimationPlayer) this.roleLayer.showThrough(figure);
  }

  private get tiles(): OriginalMapTileManager | MapTileManager {
    return this.isOriginal ? this.nbtiles : this.mapTiles;
  }
  /** The own player in the middle, but never beyond the map's edge; fractions stay, the renderer rounds them for all alike. */
  private follow(): void {
    if (!this.mapConfig || !emIns.firstPlayer) return;
    const { width, height } = this.mapConfig;
    // A correction moves the player at once and its picture smoothly: the world goes with the picture.
    const seen = emIns.firstPlayer.display ?? emIns.firstPlayer;
    const { view } = this;
    this._screenX = -within(seen.x, view.width, width);
    this._screenY = -within(seen.y, view.height, height);
    this.root.pivot.set(-this._screenX, -this._screenY);
  }
  private addLayer<L extends MapLayer>(layer: L): L {
    return this.root.addChild(layer);
  }
}

/** Where a view of that size begins that has the middle in it; a map smaller than the view stands in its middle. */
function within(middle: number, view: number, map: number): number {
  return map < view ? (map - view) / 2 : Math.min(Math.max(middle - view / 2, 0), map - view);
}
