// A lost connection: the player is asked, and the game comes back in place or starts anew.
import type { AlertDialog, Answer } from '../alert/AlertDialog.ts';
import {
  alertDlgManager,
  clock,
  emIns,
  gameEventCenter,
  gameSceneManager,
  gameStateManager,
  gd,
  net,
  netManager,
  platformManager,
  zorlGame,
} from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { reloadToRoles } from '../host/leftRole.ts';
import { reload } from '../host/page.ts';
import { platform } from '../host/platform.ts';
import { Awaited } from '../ui/Awaited.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';
import { EntityFreeFsm } from '../world/EntityFSM.ts';
import type { IGameEventHandler } from './GameEventCenter.ts';
import { GameState } from './states/state.ts';

const CLOSED = 2;
const FAILED = 3;
const CONNECTED = 5;
const MOST_RECONNECTS = 3;
/** The auto mode of whoever can't do anything. */
const WAITS = 50;
/** After a loss in a map one try is made before anything is asked. */
const [TRIES_AFTER, ASKS_AFTER] = [800, 3200];

export class Reconnection implements IGameEventHandler {
  /** A loss was reported and no connection since. */
  reconnectActivate = false;
  /** The player has asked to choose another role. */
  private leaving: Awaited | undefined;
  /** Reconnects that the player chose in this run of the page. */
  private reconnect = 0;
  private reconnectTimer = 0;
  private alertTimer = 0;
  private alert: AlertDialog | null = null;

  listen(): void {
    for (const event of [CLOSED, FAILED, CONNECTED]) gameEventCenter.addListener(event, this);
  }
  centerEventHandler(event: number): void {
    if (event === CONNECTED) this.connected();
    else this.lost();
    Logic.hideReliveDialog();
  }

  /** To the account's roles on this server. */
  leaveRole(): void {
    this.leaving ??= new Awaited(zorlGame.baseLayer.hud);
    this.leaving.begin();
    net.UserModel.ins().leaveRole();
  }

  private lost(): void {
    this.leaving?.end();
    gd.serv.stopHeartBeats();
    if (!this.reconnectActivate && zorlGame.isActivate) {
      clock.clear(this.reconnectTimer);
      this.reconnectTimer = clock.after(TRIES_AFTER, () => this.trySilently());
    }
    this.reconnectActivate = true;
    platformManager.apiLeaveGame(gameVars.username, Math.round(Date.now() / 1000));
    if (gameStateManager.curState?.gameState() !== GameState.loading) this.askSoon();
  }
  private connected(): void {
    this.clear();
    this.reconnectActivate = false;
    this.closeAlert();
  }
  private clear(): void {
    clock.clear(this.reconnectTimer);
    clock.clear(this.alertTimer);
  }
  private closeAlert(): void {
    this.alert?.dispose();
    this.alert = null;
  }

  /** What was lost while the game was loading is asked about now. */
  loadingEnded(): void {
    if (this.reconnectActivate) this.askSoon();
  }
  private askSoon(): void {
    if (!zorlGame.isActivate || this.alert) return;
    clock.clear(this.alertTimer);
    this.alertTimer = clock.after(ASKS_AFTER, () => this.ask());
  }
  private ask(): void {
    this.standStill();
    const text = Lang.get('您已断开连接，是否重新连接');
    const title = Lang.get('断开连接');
    const again = Lang.get('重 连');
    this.alert = Logic.isMiniGame()
      ? alertDlgManager.showAlert(text, title, [again], () => this.disConnectHandler2())
      : alertDlgManager.showAlert(text, title, [again, Lang.get('刷新游戏')], (answer) => this.disConnectHandler(answer));
  }
  private trySilently(): void {
    if (gameStateManager.curState?.gameState() !== GameState.map) return;
    this.standStill();
    this.doReConnect();
  }
  private disConnectHandler(answer: Answer): void {
    this.closeAlert();
    if (answer === 'AGREE' || ++this.reconnect > MOST_RECONNECTS) reload();
    else if (gameVars.isAdroid) this.doReConnect();
    else this.reconnectOrReload();
  }
  private disConnectHandler2(): void {
    this.closeAlert();
    this.reconnectOrReload();
  }
  /** Only a shown map can be taken up again where it was left. */
  private reconnectOrReload(): void {
    if (gameStateManager.curState?.gameState() === GameState.map) this.doReConnect();
    else platform.reload();
  }

  /** Coming back would send away whoever plays the role now, so this page is at its end. */
  sentAway(reason: string): void {
    if (this.leaving?.waits) {
      reloadToRoles();
      return;
    }
    gd.serv.stopHeartBeats();
    this.clear();
    this.closeAlert();
    this.standStill();
    alertDlgManager.showAlert(reason, Lang.get('断开连接'), [Lang.get('刷新游戏')], reload);
    zorlGame.disposDingHao();
  }

  /** A loss that was reported in the background is mended at once, one that shows only now within two seconds. */
  backInForeground(): void {
    clock.clear(this.reconnectTimer);
    const mend = () => {
      if (!this.reconnectActivate) return;
      this.standStill();
      this.doReConnect();
    };
    if (this.reconnectActivate) mend();
    else this.reconnectTimer = clock.after(2000, mend);
  }
  private standStill(): void {
    if (!emIns.firstPlayer) return;
    gameSceneManager.curInstance?.setsetAutoFight(WAITS);
    // What she gathers comes all the same.
    if (!gd.arpgInst.miningTargetUid) emIns.firstPlayer.changeFSMState(EntityFreeFsm.Instance);
  }
  doReConnect(): void {
    gd.serv.reconnecting = true;
    if (Logic.isMiniGame()) netManager.reconnect2();
    else {
      netManager.disconnect();
      netManager.reconnect();
    }
  }
}
