// The game in Node: step the clock, tap by text, read what is shown, take its picture.
import { writeFileSync } from 'node:fs';
import type { Canvas } from '@napi-rs/canvas';
import {
  autoDetectRenderer,
  type CanvasRenderer,
  CanvasSource,
  type Container,
  FederatedPointerEvent,
  Texture,
  updateRenderGroupTransforms,
} from 'pixi.js';
import { activitiesNow } from '../sandbox/activities/weeks.ts';
import { draw } from '../sandbox/art/draw.ts';
import { moving } from '../sandbox/art/moving.ts';
import { MOVIE } from '../sandbox/art/named.ts';
import { byLot } from '../sandbox/art/topics.ts';
import { dataFile, mapBlocks } from '../sandbox/files.ts';
import { Game as Server } from '../sandbox/game/Game.ts';
import { line } from '../sandbox/game/line.ts';
import type { Player } from '../sandbox/game/Player.ts';
import { settle } from '../sandbox/roles/payments.ts';
import { VETERAN } from '../sandbox/roles/samples.ts';
import { sampleTables } from '../sandbox/tables.ts';
import { TextInput } from '../src/engine/input.ts';
import { ports, remembering } from '../src/engine/ports.ts';
import { resources } from '../src/engine/resources.ts';
import { type Game, startGame } from '../src/game.ts';
import { bind } from '../src/globals.ts';
import { gameVars } from '../src/host/gameVars.ts';
import { page } from '../src/host/page.ts';
import { Label } from '../src/kit/label.ts';
import { sockets } from '../src/net/Connection2.ts';
import { Login, type Roles } from '../src/net/Login.ts';
import type { Long } from '../src/net/Long.ts';
import { Capability } from '../src/shell/Capability.ts';
import { constants } from '../src/shell/constants.ts';
import { ActivityPages } from '../src/ui/ActivityPages.ts';
import type { UIBase } from '../src/ui/UIBase.ts';
import { UIData } from '../src/ui/UIData.ts';
import { CommonUtils } from '../src/utils/CommonUtils.ts';
import { freshen } from '../src/utils/fresh.ts';
import { SampleTip } from './cells.ts';
import { clashes } from './clashes.ts';
import { Other } from './other.ts';
import { surface } from './renderer.ts';
import { SAMPLES, SampleDialog, SamplesPop } from './samples.ts';

export { drawFeature, FEATURES } from './gallery.ts';
export { byLot, clashes, SAMPLES, UIData };

/** Forgets what the game has kept on the device. */
export const newDevice = (): unknown => Object.assign(ports, { storage: remembering(), session: remembering() });

/** Stands for any animation: one small picture in each direction. */
const STILL = new TextEncoder().encode(
  JSON.stringify({
    width: 60,
    height: 100,
    ox: 30,
    oy: 90,
    count: 1,
    time: 100,
    frames: Array.from({ length: 5 }, () => ({ x: 0, y: 0, w: 8, h: 8, left: 26, top: 10 })),
  }),
);

/** Rows are the same for all games of a thread. Whoever wants another one puts it into the tables of her own game. */
function freeze(value: unknown): void {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  Object.values(Object.freeze(value)).forEach(freeze);
}
for (const table of Object.values(sampleTables())) Object.values(table).forEach(freeze);

/** What has been drawn of what moves. */
const films = new Map<string, ReturnType<typeof moving>>();

export class Client {
  readonly game: Game;
  /** There once the game has entered it. */
  server: Server | undefined;
  /** The settings of this run. */
  readonly gameVars = gameVars;
  readonly capability = Capability;
  readonly constants = constants;
  readonly page = page;
  readonly activityPages = ActivityPages;
  /** What the game gets under an address; a test may give something else. */
  file: (address: string) => Uint8Array | undefined = (address) => dataFile(address, this.server);
  /** Of the mouse: 0 the left one, 2 the right one. */
  button = 0;
  /** However little time passes in the game, nobody taps in haste. */
  private taps = 0;
  /** Figures and effects are drawn too, and not only stood in for. */
  figures = false;
  constructor() {
    resources.source.image = (name) => {
      const { canvas: resource, fine: resolution = 1 } = films.get(name) ?? { canvas: draw(name) };
      return new Texture({ source: new CanvasSource({ resource: resource as never, resolution }) });
    };
    resources.source.bytes = async (address, kind) => {
      if (kind === 'sound') return new Uint8Array();
      const body = this.file(address) ?? (kind === 'sheet' && !address.startsWith('map/') ? this.sheet(address) : undefined);
      if (!body) throw new Error(`there is no file ${address}`);
      return body;
    };
    freshen();
    // Nobody writes in the last game any more.
    TextInput.active = null;
    // The renderer's pools would hold what it has drawn, with the whole game around it.
    screen?.renderer.destroy({ releaseGlobalResources: true });
    screen = undefined;
    this.game = startGame();
    this.game.cm.land(sampleTables());
    this.game.cm.mapDatas = mapBlocks();
    CommonUtils.setGlobalConfigValue();
    this.game.uim.bindingrelation[SAMPLES] = SamplesPop;
    this.game.tipsManager.classes[SAMPLES] = SampleTip;
    this.game.npcDialogManager.classes[SAMPLES] = SampleDialog;
  }
  private sheet(address: string): Uint8Array {
    if (!this.figures) return STILL;
    const image = address.startsWith('action/') ? address : MOVIE + address;
    const film = films.get(image) ?? moving(image, true);
    if (!film) return STILL;
    films.set(image, film);
    return new TextEncoder().encode(JSON.stringify({ ...film.frames, image }));
  }
  /** Game and server move on together, by so long a frame. */
  wait(ms: number, frame = 1000 / 60): void {
    for (let left = ms; left > 0; left -= frame) {
      const step = Math.min(left, frame);
      this.server?.clock.step(step);
      this.game.clock.step(step);
    }
  }
  /** Lets time pass until that text is shown: notices come one after the other. */
  read(text: string, most = 6000): void {
    for (let waited = 0; !this.texts.some((one) => one.includes(text)); waited += 100) {
      if (waited > most) throw new Error(`nothing tells "${text}"; shown: ${this.texts.slice(-30).join(' | ')}`);
      this.wait(100);
    }
  }
  /** Lets time pass until that holds, for what waits for files or other threads. */
  async until(holds: () => boolean): Promise<void> {
    for (const end = performance.now() + 60_000; !holds(); ) {
      if (performance.now() > end) throw new Error(`it never came to that; shown: ${this.texts.join(' | ')}`);
      this.wait(1000 / 60);
      await new Promise((go) => setImmediate(go));
    }
  }
  /** Enters a server in this process as a new role; what the server knows of it is the answer. */
  enter(name = '测试员', career = 1, sex = 1): Player {
    return this.login('test', (login) => login.create(name, sex, career));
  }
  /** Enters the server of somebody else who plays; from then on `waitTogether` moves them on. */
  enterBeside({ server }: Client, name: string, career = 1, sex = 1): Player {
    return this.login(name, (login) => login.create(name, sex, career), server);
  }
  /** Enters with a hero at level 80, who has something of everything: role 0 is a warrior, 1 a mage. */
  enterVeteran(role = 0): Player {
    return this.login(VETERAN, (login, { roleList }) => login.enter(roleList[role]?.roleId as Long));
  }
  /** To open ground without beasts, where nobody stands in the way of what is tested. */
  toOpenGround(player: Player): void {
    const { world } = player.game;
    world.person(player).scene.monsters.length = 0;
    world.travel(player, { mapId: 2, x: 58, y: 16 });
    this.wait(300);
  }
  /** Another player comes to the same server. */
  meet(name: string, career = 1, sex = 1): Other {
    if (!this.server) throw new Error('enter first');
    return new Other(this.server, name, career, sex);
  }
  private login(account: string, choose: (login: Login, roles: Roles) => void, shared?: Server): Player {
    const server = shared ?? new Server(undefined, true);
    this.server = server;
    this.game.cm.land({ activitys: activitiesNow(server) });
    sockets.dial = () => line(server, shared && this.game.clock);
    const login = new Login(this.game.clock);
    login.on = { roles: (roles) => choose(login, roles) };
    login.open({ url: '', account, token: '', serverId: 1 });
    this.wait(100);
    this.game.netManager.takeOver(login);
    // Whatever is ordered is paid at once.
    page.payOrder ??= (order) => void settle(server, (order as { cp_trade_sn: string }).cp_trade_sn);
    // Whoever tests has seen the opening.
    this.game.gd.player.waitToStart = false;
    this.game.netManager.start();
    const player = [...server.players.values()].at(-1);
    if (!player) throw new Error('the server lets nobody in');
    // Tests run at any hour: the day's events are not announced.
    this.game.gd.union.closeActivityAvce = true;
    // Nor do offers introduce themselves.
    this.game.gd.activity.xsjxShow = true;
    return player;
  }
  /** Opens a window as the game does, and waits for its first drawing and its page's. */
  open<W extends UIBase>(uiType: number, data?: UIData): W {
    const window = this.game.uim.show(uiType, data);
    if (!window) throw new Error(`window ${uiType} does not open`);
    this.wait(50);
    return window as W;
  }
  private *shown(at: Container = this.game.mStage.root): Generator<Container> {
    if (!at.visible) return;
    yield at;
    for (const child of at.children) yield* this.shown(child);
  }
  private get labels(): Label[] {
    return [...this.shown()].filter((at): at is Label => at instanceof Label && at.text !== '');
  }
  /** Everything that a player can read. */
  get texts(): string[] {
    return this.labels.map((at) => at.text);
  }
  find(text: string): Container {
    const wanted = text.replace(/\s/g, '');
    const hit = this.labels.find((at) => at.text.replace(/\s/g, '').includes(wanted));
    if (!hit) throw new Error(`nothing shows "${text}"; shown: ${this.texts.slice(0, 30).join(' | ')}`);
    return hit;
  }
  /** A real tap in the middle of a text or part; what lies over it gets it instead. */
  tap(target: string | Container): void {
    this.drag(target, 0, 0);
  }
  /** A touch that begins on a text or part and moves on from there, within `ms`. */
  drag(target: string | Container, dx: number, dy: number, ms = 0): void {
    const { x, y } = this.middle(typeof target === 'string' ? this.find(target) : target);
    this.taps++;
    this.pointer('pointerdown', x, y);
    for (let step = 1; step <= 4 && (dx || dy); step++) {
      this.wait(ms / 4);
      this.pointer('pointermove', x + (dx * step) / 4, y + (dy * step) / 4);
    }
    this.pointer('pointerup', x + dx, y + dy);
  }
  private middle(target: Container): { x: number; y: number } {
    updateRenderGroupTransforms(this.game.mStage.root.renderGroup, true);
    const { x, y, width, height } = target.getBounds();
    // A text is tapped where its letters are, a part within its own size: children may stand out.
    if (target instanceof Label) return { x: x + width / 2, y: y + height / 2 };
    return target.toGlobal({ x: target.width / 2, y: target.height / 2 });
  }
  /** `finger` tells apart those that touch at the same time. */
  pointer(type: string, x: number, y: number, finger = 1): void {
    const { root, boundary } = this.game.mStage;
    updateRenderGroupTransforms(root.renderGroup, true);
    const event = new FederatedPointerEvent(boundary);
    Object.assign(event, {
      type,
      pointerId: finger,
      pointerType: 'touch',
      button: this.button,
      isPrimary: finger === 1,
      nativeEvent: { timeStamp: this.game.clock.now + 1000 * this.taps },
    });
    event.global.set(x, y);
    event.screen.set(x, y);
    boundary.mapEvent(event);
  }
  /** What is on the screen; the next picture is drawn over it. */
  async screen(): Promise<Canvas> {
    screen ??= await makeScreen();
    const { canvas, renderer } = screen;
    renderer.render(this.game.mStage.root);
    return canvas;
  }
  async picture(file: string): Promise<void> {
    writeFileSync(file, (await this.screen()).toBuffer('image/png'));
  }
}

/** The server and several who play on it move on; the first of them is the one who entered first. */
export function waitTogether([first, ...others]: readonly [Client, ...Client[]], ms: number, frame = 1000 / 60): void {
  for (let left = ms; left > 0; left -= frame) {
    const step = Math.min(left, frame);
    for (const { game } of others) {
      bind(game);
      game.clock.step(step);
    }
    bind(first.game);
    first.wait(step, step);
  }
}

let screen: Awaited<ReturnType<typeof makeScreen>> | undefined;
async function makeScreen() {
  const canvas = surface(1136, 640);
  const size = { width: 1136, height: 640 };
  const options = { preference: 'canvas', manageImports: false, background: '#46582f', canvas: canvas as never } as const;
  const renderer = await autoDetectRenderer({ ...options, ...size });
  // It remembers the last blend mode beyond the end of what it drew with it.
  const context = (renderer as CanvasRenderer).canvasContext;
  context.setBlendMode = (mode) => {
    context.activeContext.globalCompositeOperation = context.blendModes[mode] ?? 'source-over';
  };
  return { canvas, renderer };
}

export { OpenPages, spendAll } from './anew.ts';
