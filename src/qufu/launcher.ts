// The road from the start page into the game: account, server, role, then the game itself.
import { assign } from '../engine/assign.ts';
import { ports } from '../engine/ports.ts';
import { clock, mStage } from '../globals.ts';
import { callHost, onHost } from '../host/bridge.ts';
import { gameVars } from '../host/gameVars.ts';
import { takeLeftRole } from '../host/leftRole.ts';
import { page, reload } from '../host/page.ts';
import { settings } from '../host/settings.ts';
import type { ConnectionEvent } from '../net/Connection2.ts';
import { Login, type Roles } from '../net/Login.ts';
import { socketUrl } from './address.ts';
import { hasAgreed, setAgreed } from './consent.ts';
import { learnAddress } from './hostAnswers.ts';
import { type NServerData, nameOf, qufu, ServerState } from './qufu.ts';
import { MUST_AGREE, readAgreement } from './reading.ts';
import { type Scene, SceneManager } from './Scene.ts';
import { getData, getServer, whyNoLists } from './serverLists.ts';
import { Tips } from './tips.ts';
import { type CreateRoleMsg, CreateRoleView } from './views/CreateRoleView.ts';
import { LoadingView } from './views/LoadingView.ts';
import { LoginView } from './views/LoginView.ts';
import { NoticeView } from './views/NoticeView.ts';
import { SelectServerView } from './views/SelectServerView.ts';
import { SplashView } from './views/SplashView.ts';
import { StartView } from './views/StartView.ts';

/** Until who has agreed before enters by herself. */
const TO_ENTER = 30;
/** Until a new role is created by itself. */
const TO_CREATE = 120;

/** Loads the game and hands it the connection; the answer comes once it draws by itself. */
export type GameLoader = (login: Login, progress: (loaded: number, total: number) => void) => Promise<void>;

export class Launcher {
  private readonly scenes = new SceneManager();
  private readonly tips = new Tips(this.scenes);
  private readonly loadGame: GameLoader;
  private login: Login | null = null;
  private server: NServerData | null = null;
  private roles: Roles | null = null;
  /** The role is a new one: the game reports it. */
  private created = false;
  private greeted = false;
  /** The number of the server on which the player wants to choose another role. */
  private leftServer = 0;

  constructor(loadGame: GameLoader) {
    this.loadGame = loadGame;
    mStage.root.addChild(this.scenes.rootContainer);
  }

  start(): void {
    const left = takeLeftRole();
    if (left) {
      const { username, token, serverid } = left;
      this.leftServer = serverid;
      gameVars.splashs = '';
      // A host that tells who plays tells it anew.
      if (!gameVars.waitname) assign(gameVars, { username, token, loginout: false });
    }
    void this.next();
  }
  /** What the page's publisher and others hear of a player waits for her consent as well, and for her name. */
  private greet(): void {
    if (this.greeted || gameVars.loginout) return;
    this.greeted = true;
    const { username, platform, serverid } = gameVars;
    page.startGame?.(username, platform, serverid);
    if (gameVars.qufuType === 4) page.pushServerInfo?.(username, platform, serverid);
    void learnAddress(settings.whoAmI, async (address) => (await ports.http(address)).text());
  }
  /** From what is known of account, host and consent to the next scene. Whoever has come `back` is led nowhere by herself. */
  private async next(back = false): Promise<void> {
    if (!gameVars.username) {
      this.askAccount();
      return;
    }
    const agreed = hasAgreed();
    if (agreed) this.greet();
    const given = (await this.chosenByHost()) ?? (agreed && !gameVars.loginout ? await this.left() : null);
    if (agreed && !given && !gameVars.loginout) {
      this.loading('正在获取服务器列表…');
      await this.persist(getData);
    }
    const server = given ?? this.forNewcomers;
    if (agreed && server && !back && !gameVars.loginout) this.enterGame(server);
    else this.showStart(given, back, back && !given ? await this.asBefore() : null);
  }
  /** The server from which the player has come back, as it is now. */
  private async asBefore(): Promise<NServerData | null> {
    const { server } = this;
    return server && getServer(server.qufu_id).catch(() => server);
  }
  private async left(): Promise<NServerData | null> {
    const { leftServer } = this;
    this.leftServer = 0;
    if (!leftServer) return null;
    this.loading('正在获取服务器列表…');
    // Without it she begins at the start page.
    return getServer(leftServer).catch(() => null);
  }
  /** Its list names no account: it may be read before the player has agreed. */
  private async chosenByHost(): Promise<NServerData | null> {
    const { serverid, sNum, serverHost, serverPort, cdn_version } = gameVars;
    if (gameVars.qufuType === 4) {
      this.loading('正在连接服务器。。。。。');
      return this.persist(() => getServer(serverid));
    }
    if (!(serverid && sNum && serverHost && serverPort)) return null;
    gameVars.resver = qufu.resver = `?v=${Date.now()}`;
    const place = { qufu_id: serverid, gamePort: Number(serverPort), sNum, cdn_version };
    return { ...place, qufu_name: serverHost, show_state: ServerState.busy, Recently_login: false };
  }
  /** Editions for grown-ups send them straight into the recommended server. */
  private get forNewcomers(): NServerData | null {
    const { lastLoginList, refer } = qufu;
    if (lastLoginList.length || gameVars.isChild || gameVars.debug || gameVars.qufuType !== 3) return null;
    return refer?.show_state === ServerState.maintenance ? null : refer;
  }
  private loading(text: string): LoadingView {
    const { current } = this.scenes;
    const view = current instanceof LoadingView ? current : this.scenes.changeScene(new LoadingView());
    view.setText(text);
    return view;
  }
  private askAccount(): void {
    if (gameVars.waitname) {
      this.loading('正在等待登录…');
      this.hearAccount();
      callHost('ReqGetUserName');
    } else
      this.scenes.changeScene(new LoginView()).named.on((username) => {
        assign(gameVars, { username, token: '', loginout: false });
        void this.next();
      });
  }
  /** The host's first answer counts, for as long as the scene stays that waits for it. */
  private hearAccount(): void {
    const { current } = this.scenes;
    let waiting = true;
    onHost('2002', (answer) => {
      const [name, token = ''] = answer.split('___');
      if (!name || !waiting || current !== this.scenes.current) return;
      waiting = false;
      assign(gameVars, { username: name, token, loginout: false });
      if (current instanceof StartView && current.loggingIn) setAgreed(true);
      void this.next();
    });
  }
  /** Whoever breaks off the host's login stays who she was. */
  private changeAccount(): void {
    if (page.call) {
      this.hearAccount();
      callHost('1010');
      return;
    }
    assign(gameVars, { username: '', token: '' });
    this.askAccount();
  }
  /** What fails is told, and tried again when the player wants it. */
  private async persist<T>(run: () => Promise<T>): Promise<T> {
    for (;;) {
      try {
        return await run();
      } catch (error) {
        console.warn('launcher', error);
        await this.tips.ask(whyNoLists(error), '重 试');
      }
    }
  }

  private showStart(given: NServerData | null, back: boolean, before: NServerData | null): void {
    const view = new StartView();
    view.given = given;
    this.scenes.changeScene(view);
    if (before) view.pick(before);
    if (gameVars.loginout) this.hearAccount();
    view.enter.on((server) => this.enterGame(server));
    view.selectview.on(() => this.selectServer(view));
    view.noticeview.on(() => void this.scenes.rootContainer.addChild(new NoticeView()));
    view.told.on((text) => this.tips.tell(text));
    view.read.on((name) => readAgreement(this.tips, name));
    view.anotherAccount.on(() => this.changeAccount());
    view.agreed.on(() => {
      this.greet();
      // The account's list carries its name; before the login there is none.
      if (!given && !gameVars.loginout) view.lists = this.persist(getData).then(() => view.destroyed || view.refresh());
    });
    if (hasAgreed() && !gameVars.debug && !back) view.setTimeLimit(TO_ENTER);
  }
  private selectServer(start: StartView): void {
    const view = this.scenes.rootContainer.addChild(new SelectServerView());
    view.chosen.on((server) => {
      view.dispose();
      start.pick(server);
    });
  }

  /** Nobody's name goes to a game server before she has agreed. */
  enterGame(server: NServerData): void {
    if (!hasAgreed()) {
      this.tips.tell(MUST_AGREE);
      return;
    }
    let url: string;
    try {
      url = socketUrl(server);
    } catch (error) {
      console.warn('server refused', error);
      void this.failed('该服务器暂时无法进入，请选择其他服务器');
      return;
    }
    this.server = server;
    if (gameVars.qufuType === 4) page.pushServerInfo2?.(gameVars.username, gameVars.platform, server.qufu_id);
    const name = nameOf(server);
    assign(gameVars, { qufunameshow: name, serverName: name, serverid: server.qufu_id, sNum: server.sNum });
    this.loading('服务器连接中...');
    this.login?.close();
    this.roles = null;
    this.login = new Login(clock);
    this.login.on = {
      roles: (roles) => this.showRoles(roles),
      randomName: (name) => this.creating?.updateName(name),
      refused: (reason) => this.refused(reason),
      uninvited: (reason) => this.creating?.invitetips(reason),
      entered: () => void this.play(),
      lost: (event) => void this.lost(event),
    };
    const find = async () => socketUrl(await getServer(server.qufu_id));
    this.login.open({ url, account: gameVars.username, token: gameVars.token, serverId: server.qufu_id, find });
  }
  private get creating(): CreateRoleView | null {
    const { current } = this.scenes;
    return current instanceof CreateRoleView ? current : null;
  }
  private refused(reason: string): void {
    // With the same token the host's account would be refused for ever.
    if (page.call && !this.roles) gameVars.loginout = true;
    if (this.creating) this.creating.errtips(reason);
    else void this.failed(reason);
  }
  private async lost(event: ConnectionEvent): Promise<void> {
    qufu.qufuOffLine = true;
    await this.failed(this.creating && event === 'closed' ? '您已掉线' : '服务器没有响应，请稍后再试');
  }
  /** Says why, then back to the choice of a server. */
  private async failed(reason: string): Promise<void> {
    if (this.login) this.login.on = {};
    this.login?.close();
    await this.tips.ask(reason, '返 回');
    qufu.qufuOffLine = false;
    await this.next(true);
  }

  private showRoles(roles: Roles): void {
    this.roles = roles;
    if (gameVars.splashs) this.scenes.changeScene(new SplashView()).over.on(() => this.showCreate());
    else this.showCreate();
  }
  private showCreate(): void {
    const { login, roles } = this;
    if (!login || !roles) return;
    const [first, second] = roles.roleList;
    const info: CreateRoleMsg = {
      roleName1: first?.name ?? '',
      roleId1: first?.roleId,
      career1: first?.career ?? 0,
      sex1: first?.sex ?? 0,
      level1: first?.level ?? 0,
      rebirth1: first?.rebirth ?? 0,
      roleName2: second?.name ?? '',
      roleId2: second?.roleId,
      career2: second?.career ?? 0,
      sex2: second?.sex ?? 0,
      level2: second?.level ?? 0,
      rebirth2: second?.rebirth ?? 0,
      randomRoleName: roles.randomName,
    };
    gameVars.createRoleMsg = info;
    qufu.isCreateRoleScene = true;
    const view = this.scenes.changeScene(new CreateRoleView());
    view.enterRole.on((roleId) => {
      this.created = false;
      login.enter(roleId);
    });
    view.createRole.on((name, sex, career, code) => {
      this.created = true;
      login.create(name, sex, career, code);
    });
    view.anotherName.on(() => login.anotherName());
    view.back.on(() => {
      callHost('1008');
      login.on = {};
      login.close();
      void this.next(true);
    });
    view.read.on((name) => readAgreement(this.tips, name));
    view.setinfo(info);
    if (gameVars.newCreateRole && !first) view.setTimeLimit(TO_CREATE);
  }

  private async play(): Promise<void> {
    const { login, server } = this;
    if (!login || !server) return;
    qufu.isCreateRoleScene = false;
    gameVars.createRolequfu = this.created;
    if (this.created) await this.creating?.flash();
    const view = this.loading('正在进入翠谷…');
    keepAgreements();
    try {
      await this.loadGame(login, (loaded, total) => view.showPregress(loaded, total));
    } catch (error) {
      console.error('launcher', error);
      // A script that has failed once fails until the page is loaded anew, maybe with the next release's scripts.
      await this.tips.ask('游戏未能载入，请重试', '重 试');
      reload();
      return;
    }
    this.scenes.rootContainer.dispose();
  }
  /** Whatever is shown now. */
  get scene(): Scene | null {
    return this.scenes.current;
  }
}

/** The game's settings show what the player has agreed to here. */
function keepAgreements(): void {
  gameVars.userProtect ||= qufu.yhxyStr;
  gameVars.privacyProtect ||= qufu.yszcStr;
  gameVars.childPrivacyProtect ||= qufu.etbhxyStr;
  gameVars.thirdParty ||= qufu.dsfxxStr;
}
