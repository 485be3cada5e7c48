// Notices that the game runs slowly, offers to draw less, and recommends the desktop client once.
import { SETTINGS } from '../data/settings.ts';
import { alertDlgManager, clock, emIns, gameStateManager, gd, net, platformManager, zorlGame } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { page } from '../host/page.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { whenCalm } from '../ui/news.ts';
import { Logic } from '../utils/Logic.ts';
import { GameState } from './states/state.ts';

const REPORTS = 5;
/** So many milliseconds with fewer frames a second than that are one report: a single stall is none. */
const SPAN = 3000;
const SLOW = 20;
/** So long everything is loaded for the first time: that says nothing. */
const SETTLES = 60_000;
/** Only what others add can be left out: alone nobody gains by it, nor who does without it already. */
const wouldGain = () =>
  SETTINGS.some(({ id, fast }) => fast && !gd.player.getSetState(id)) &&
  Object.values(emIns.getAllPlayer()).some((one) => one !== emIns.firstPlayer && one.inView);

export class SlowRunning {
  private tishi = 0;
  private lasttime = 0;
  private shown = false;
  private frames = 0;
  private time = 0;
  private settled = 0;

  /** Counts the frames of a played map. A page for testers is slow for reasons of its own. */
  watch(): void {
    if (!gameVars.debug) clock.frame.add((ms) => this.count(ms));
  }
  private count(ms: number): void {
    const playing = zorlGame.isActivate && gameStateManager.curState?.gameState() === GameState.map;
    if (playing && this.settled < SETTLES) {
      this.settled += ms;
      return;
    }
    this.frames = playing ? this.frames + 1 : 0;
    this.time = playing ? this.time + ms : 0;
    if (this.time < SPAN) return;
    if (this.frames < (SLOW * this.time) / 1000 && wouldGain()) this.setFastState();
    this.frames = this.time = 0;
  }

  /** One report; those within a second of the last one are not counted. */
  setFastState(): void {
    if (this.shown || clock.now - this.lasttime <= 1000) return;
    this.lasttime = clock.now;
    if (++this.tishi <= REPORTS) return;
    this.shown = true;
    if (!gameVars.mGoodEquipment) page.setFrameRate?.(50);
    if (Logic.isMiniGame()) this.requestFastState();
    whenCalm(() => this.ask());
  }
  private ask(): void {
    const alert = alertDlgManager.showAlertById(QuestionId.drawLess, (answer) => {
      if (!Logic.isMiniGame() && answer === 'AGREE') this.requestFastState();
      platformManager.recommendClient('wd_bg2');
    });
    // One plays on behind it, and sees what one does.
    if (alert?.bgRect) alert.bgRect.visible = alert.bgRect.touchEnabled = false;
  }
  /** Draws less: neither effects nor minions but one's own. */
  private requestFastState(): void {
    for (const { id, fast } of SETTINGS) if (fast) net.RoleModel.ins().keepSetting(id, true, -1, -1, -1);
  }
}
