// The game's root: start-up, update lists, the area that the game may use, background and foreground.
import { Container, Graphics } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Pass } from '../engine/clock.ts';
import {
  audioManager,
  clock,
  emIns,
  gameEventCenter,
  gameSceneManager,
  gameStateManager,
  gd,
  mStage,
  secondTimerUtil,
} from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { LocalCache } from '../host/LocalCache.ts';
import { platform } from '../host/platform.ts';
import { safeInsets } from '../host/safeArea.ts';
import type { MainLayer } from '../ui/MainLayer.ts';
import type { GameClock } from '../world/types.ts';
import { GameDefine } from './GameDefine.ts';
import { Reconnection } from './Reconnection.ts';
import { SlowRunning } from './SlowRunning.ts';
import { takeSettings } from './takeSettings.ts';

export interface IUpdateable {
  update(time: GameClock): void;
}
export interface IUpdateLogicable {
  updateLogic(time: GameClock): void;
}

const time: GameClock = {
  get totalGameTime() {
    return clock.now;
  },
};

export class ZorlGame {
  readonly baseLayer: MainLayer;
  /** Holds the layers; moved down when the game is lower than the stage. */
  readonly offsetView = new Container({ eventMode: 'passive' });
  readonly connection = new Reconnection();
  readonly slowRunning = new SlowRunning();
  /** The app is in the foreground. */
  isActivate = true;
  /** The game has ended for good on this page: no alert may appear any more. */
  dinghaoing = false;
  /** The world's entities are being driven. */
  eminsInit = false;
  private readonly _renders = new Pass<IUpdateable>();
  private readonly _renderLogics = new Pass<IUpdateLogicable>();
  private readonly edges = new Graphics();
  private endActivation = () => {};

  constructor(baseLayer: MainLayer) {
    this.baseLayer = baseLayer;
  }

  /** Once, when every singleton is bound. */
  init(): void {
    takeSettings();
    mStage.root.addChild(this.offsetView, this.edges);
    this.baseLayer.initContainer(this.offsetView);
    LocalCache.initGlobal();
    clock.frame.add(() => this._renders.run((member) => member.update(time)));
    clock.logic.add(() => this._renderLogics.run((member) => member.updateLogic(time)));
    this.addUpdateLogic(secondTimerUtil);
    this.addUpdateLogic(gameStateManager);
    this.connection.listen();
    this.slowRunning.watch();
    mStage.on('resize', () => this.onResizeHandler());
    const ends = [mStage.on('activate', () => this.activateHandler()), mStage.on('deactivate', () => this.unactivateHandler())];
    this.endActivation = () => ends.forEach((end) => void end());
    this.onResizeHandler();
  }

  /** Whoever joins during a pass waits for the next; whoever leaves is not called any more. */
  addUpdate(member: IUpdateable): void {
    this._renders.add(member);
  }
  removeUpdate(member: IUpdateable): void {
    this._renders.delete(member);
  }
  addUpdateLogic(member: IUpdateLogicable): void {
    this._renderLogics.add(member);
  }

  /** The height that windows may use. */
  getStageHeight(): number {
    const { gameHeight } = gameVars;
    return gameHeight > 0 && gameHeight < mStage.stageHeight ? gameHeight : mStage.stageHeight;
  }
  private onResizeHandler(): void {
    this.updateStageSafeArea();
    gameSceneManager.resize();
    this.offsetView.y = (mStage.stageHeight - this.getStageHeight()) / 2;
    this.checkOffsetbg();
    gameEventCenter.dispatcher(1, { w: mStage.stageWidth, h: this.getStageHeight() });
  }
  updateStageSafeArea(): void {
    const { stageWidth, stageHeight } = mStage;
    const { left, top, right, bottom } = safeInsets(stageWidth, stageHeight);
    // The short-video host keeps the game off the sides by itself.
    const [safeLeft, safeRight] = gameVars.isRKSafeAdapte ? [0, 0] : [left, right];
    const safeWidth = stageWidth - safeLeft - safeRight;
    assign(mStage, { safeLeft, safeTop: top, safeRight, safeBottom: bottom, safeWidth, safeHeight: stageHeight - top - bottom });
  }
  /** Black over whatever lies outside the game: above and below a limited height, and behind a notch. */
  private checkOffsetbg(): void {
    const { stageWidth, stageHeight } = mStage;
    const band = this.offsetView.y;
    const notch = gameVars.isRK ? 0 : gameVars.adaptationBang;
    this.edges.clear();
    if (band) this.edges.rect(0, 0, stageWidth, band).rect(0, stageHeight - band, stageWidth, band);
    if (notch > 0) this.edges.rect(0, 0, notch, stageHeight);
    if (band || notch > 0) this.edges.fill(0x000000);
  }

  private unactivateHandler(): void {
    this.isActivate = false;
    audioManager.stopAllSound();
  }
  private activateHandler(): void {
    this.isActivate = true;
    if (!emIns.firstPlayer) {
      // Whoever came back before the game had begun lost nothing.
      if (gameStateManager.curState) platform.reload();
      return;
    }
    const { MAP_GRID_WIDTH, MAP_GRID_HEIGHT } = GameDefine;
    for (const player of Object.values(emIns.getAllPlayer())) {
      player.x = (player.gameObject.gridX + 0.5) * MAP_GRID_WIDTH;
      player.y = (player.gameObject.gridY + 0.5) * MAP_GRID_HEIGHT;
    }
    secondTimerUtil.resetTime();
    this.connection.backInForeground();
    audioManager.playNormal(3, gd.map.curMapId);
  }

  /** Ends the game for good on this page. */
  disposDingHao(): void {
    this.dinghaoing = true;
    this.endActivation();
  }
}
