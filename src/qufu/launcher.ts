// The road from the start page into the game: account, server, role, then the game itself.
import { clock, mStage } from '../globals.ts';
import { callHost, onHost } from '../host/bridge.ts';
import { gameVars } from '../host/gameVars.ts';
import { Login, type Roles } from '../net/Login.ts';
import { socketUrl } from './address.ts';
import { hasAgreed } from './consent.ts';
import { type NServerData, qufu } from './qufu.ts';
import { type Scene, SceneManager } from './Scene.ts';
import { getData, getServer } from './serverLists.ts';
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
  private readonly tips = new Tips(this.scenes.rootContainer);
  private readonly loadGame: GameLoader;
  private login: Login | null = null;
  private server: NServerData | null = null;
  private roles: Roles | null = null;
  /** The role is a new one: the game reports it. */
  private created = false;

  constructor(loadGame: GameLoader) {
    this.loadGame = loadGame;
    mStage.root.addChild(this.scenes.rootContainer);
  }

  /** Which way the player goes depends on what the page and its host have said already. */
  start(): void {
    if (gameVars.qufuType === 4) void this.enterChosen();
    else if (gameVars.serverid && gameVars.sNum && gameVars.serverHost && gameVars.serverPort) this.enterDirectly();
    else if (gameVars.username) void this.fetchData();
    else this.askAccount();
  }

  private loading(text: string): LoadingView {
    const { current } = this.scenes;
    const view = current instanceof LoadingView ? current : this.scenes.changeScene(new LoadingView());
    view.setText(text);
    return view;
  }
  private async enterChosen(): Promise<void> {
    this.loading('正在连接服务器。。。。。');
    const server = await this.persist(() => getServer(gameVars.serverid));
    this.enterGame(server);
  }
  private enterDirectly(): void {
    gameVars.resver = qufu.resver = `?v=${Date.now()}`;
    this.enterGame({
      qufu_name: gameVars.serverHost,
      qufu_id: gameVars.serverid,
      show_state: 2,
      gamePort: Number(gameVars.serverPort),
      sNum: gameVars.sNum,
      cdn_version: gameVars.cdn_version,
      Recently_login: false,
    });
  }
  private askAccount(): void {
    if (gameVars.waitname) {
      this.loading('正在等待登录…');
      onHost('2002', (answer) => {
        const [name, token = ''] = answer.split('___');
        if (name) this.named(name, token);
      });
      callHost('ReqGetUserName');
    } else this.scenes.changeScene(new LoginView()).named.on((name) => this.named(name, ''));
  }
  private named(username: string, token: string): void {
    Object.assign(gameVars, { username, token });
    void this.fetchData();
  }
  private async fetchData(): Promise<void> {
    this.loading('正在获取服务器列表…');
    await this.persist(getData);
    const { refer } = qufu;
    // Editions for grown-ups send newcomers straight into the recommended server.
    if (!qufu.lastLoginList.length && !gameVars.isChild && !gameVars.debug && gameVars.qufuType === 3 && refer && refer.show_state !== 4)
      this.enterGame(refer);
    else this.showStart();
  }
  /** What fails is told, and tried again when the player wants it. */
  private async persist<T>(run: () => Promise<T>): Promise<T> {
    for (;;) {
      try {
        return await run();
      } catch (error) {
        console.warn('launcher', error);
        await this.tips.ask(qufu.commonTips0, '重 试');
      }
    }
  }

  private showStart(): StartView {
    const view = this.scenes.changeScene(new StartView());
    view.enter.on((server) => this.enterGame(server));
    view.selectview.on(() => this.selectServer(view));
    view.noticeview.on(() => void this.scenes.rootContainer.addChild(new NoticeView()));
    view.told.on((text) => this.tips.tell(text));
    view.read.on((text) => void this.tips.read(text));
    if (hasAgreed() && !gameVars.debug) view.setTimeLimit(TO_ENTER);
    return view;
  }
  private selectServer(start: StartView): void {
    const view = this.scenes.rootContainer.addChild(new SelectServerView());
    view.chosen.on((server) => {
      view.dispose();
      start.choose(server);
    });
  }

  enterGame(server: NServerData): void {
    let url: string;
    try {
      url = socketUrl(server);
    } catch (error) {
      console.warn('server refused', error);
      void this.failed('该服务器暂时无法进入，请选择其他服务器');
      return;
    }
    this.server = server;
    Object.assign(gameVars, { qufunameshow: server.qufu_name, serverName: server.qufu_name, serverid: server.qufu_id, sNum: server.sNum });
    this.loading('服务器连接中...');
    this.login?.close();
    this.login = new Login(clock);
    this.login.on = {
      roles: (roles) => this.showRoles(roles),
      randomName: (name) => this.creating?.updateName(name),
      refused: (reason) => this.refused(reason),
      entered: () => void this.play(),
      lost: () => void this.lost(),
    };
    const find = async () => socketUrl(await getServer(server.qufu_id));
    this.login.open({ url, account: gameVars.username, token: gameVars.token, serverId: server.qufu_id, find });
  }
  private get creating(): CreateRoleView | null {
    const { current } = this.scenes;
    return current instanceof CreateRoleView ? current : null;
  }
  private refused(reason: string): void {
    if (this.creating) this.creating.errtips(reason);
    else void this.failed(reason);
  }
  private async lost(): Promise<void> {
    qufu.qufuOffLine = true;
    await this.failed(this.creating ? '您已掉线' : '服务器没有响应，请稍后再试');
  }
  /** Says why, then back to the choice of a server. */
  private async failed(reason: string): Promise<void> {
    if (this.login) this.login.on = {};
    this.login?.close();
    await this.tips.ask(reason, '返 回');
    qufu.qufuOffLine = false;
    if (gameVars.username) await this.fetchData();
    else this.start();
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
      roleName2: second?.name ?? '',
      roleId2: second?.roleId,
      career2: second?.career ?? 0,
      sex2: second?.sex ?? 0,
      level2: second?.level ?? 0,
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
      this.showStart();
    });
    view.setinfo(info);
    if (gameVars.newCreateRole && !first) view.setTimeLimit(TO_CREATE);
  }

  private async play(): Promise<void> {
    const { login, server } = this;
    if (!login || !server) return;
    qufu.isCreateRoleScene = false;
    gameVars.createRolequfu = this.created;
    const view = this.loading('正在进入翠谷…');
    keepAgreements();
    await this.persist(() => this.loadGame(login, (loaded, total) => view.showPregress(loaded, total)));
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
