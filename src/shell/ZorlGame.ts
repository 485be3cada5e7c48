// The game's root: start-up order, update lists, background and foreground, loss of the connection.
import { clock, mStage } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import type { MainLayer } from '../ui/MainLayer.ts';

export interface IUpdateable {
  update(time: GameTime): void;
}
export interface IUpdateLogicable {
  updateLogic(time: GameTime): void;
}
/** The clock as members of the update lists get it. */
export type GameTime = { readonly totalGameTime: number };

export class ZorlGame {
  readonly baseLayer: MainLayer;
  /** The app is in the foreground. */
  isActivate = true;
  /** A loss was reported and no connection since. */
  reconnectActivate = false;
  /** Reconnects that the player chose in this run of the page. */
  reconnect = 0;
  /** The game has ended for good on this page: no alert may appear any more. */
  dinghaoing = false;
  /** The world's entities stand. */
  eminsInit = false;

  constructor(baseLayer: MainLayer) {
    this.baseLayer = baseLayer;
  }
  /** The height that windows may use. */
  getStageHeight(): number {
    const { gameHeight } = gameVars;
    return gameHeight > 0 && gameHeight < mStage.stageHeight ? gameHeight : mStage.stageHeight;
  }

  private readonly frames = new Map<IUpdateable, (ms: number) => void>();
  private readonly logics = new Map<IUpdateLogicable, (ms: number) => void>();
  addUpdate(member: IUpdateable): void {
    if (this.frames.has(member)) return;
    const run = () => member.update({ totalGameTime: clock.now });
    this.frames.set(member, run);
    clock.frame.add(run);
  }
  removeUpdate(member: IUpdateable): void {
    const run = this.frames.get(member);
    if (run) clock.frame.delete(run);
    this.frames.delete(member);
  }
  addUpdateLogic(member: IUpdateLogicable): void {
    if (this.logics.has(member)) return;
    const run = () => member.updateLogic({ totalGameTime: clock.now });
    this.logics.set(member, run);
    clock.logic.add(run);
  }
  removeUpdateLogic(member: IUpdateLogicable): void {
    const run = this.logics.get(member);
    if (run) clock.logic.delete(run);
    this.logics.delete(member);
  }

  doReConnect(): void {}
  /** The client noticed that it runs slowly. */
  setFastState(): void {}
  /** Ends the game for good on this page. */
  disposDingHao(): void {
    this.dinghaoing = true;
  }
}
