// The first screen: the game's name, the server, the agreements and one large button.
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { ease } from '../../engine/ease.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { Signal } from '../../engine/signal.ts';
import { TP } from '../../engine/touch.ts';
import { clock, mStage } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { button, checkBox, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { cover } from '../../ui/cover.ts';
import { hasAgreed, setAgreed } from '../consent.ts';
import { type NServerData, nameOf, qufu, ServerState } from '../qufu.ts';
import { CONSENT, MUST_AGREE } from '../reading.ts';
import { Scene } from '../Scene.ts';
import { stateColor } from './serverState.ts';

/** So much smaller than the screen they are painted. */
const LIGHTS = 3;
/** The start button does not answer twice within this time. */
const COOL_DOWN = 2000;

const StartSkin = skin(
  { width: 1136, height: 640 },
  {
    bg: image(''),
    logo: image('img/logo.png'),
    column: group(
      { width: 420, height: 240 },
      {
        btn_server: button('', { x: 50, width: 320, height: 44, up: 'plate-server', down: 'plate-server-on', grid: 12 }),
        txt_state: label('●', { x: 68, height: 44, valign: 'middle' }),
        txt_change: label('点击换区', { x: 290, height: 44, valign: 'middle', size: 13, color: 0xc7a56d }),
        btn_start: button('进 入 游 戏', { main: true, x: 90, y: 64, width: 240, height: 64, size: 26 }),
        txt_tips: label('请稍候，正在连接…', { y: 134, width: 420, align: 'center', size: 14, visible: false }),
        txt_agreeFirst: label(MUST_AGREE, { y: 134, width: 420, align: 'center', size: 16, color: 0xffb066, stroke: 3, visible: false }),
        txt_limitTime: label('', { y: 134, width: 420, align: 'center', size: 14 }),
        gro_xyys2: group(
          { y: 166, width: 420, height: 32 },
          {
            plate: image('glass', { x: 8, y: -6, width: 404, height: 62, grid: 8 }),
            img_cbox2: checkBox('', { x: 24, width: 32, height: 32 }),
            txt_agree: label('', {
              x: 60,
              width: 360,
              height: 32,
              valign: 'middle',
              size: 14,
              markup: CONSENT,
            }),
            txt_children: label('', {
              x: 60,
              y: 28,
              width: 360,
              size: 12,
              markup:
                '<a href="event:childPrivacyProtect_1"><font color="#c7a56d">《儿童隐私保护规则》</font></a> <a href="event:thirdPartyProtect_1"><font color="#c7a56d">《第三方信息共享清单》</font></a>',
            }),
          },
        ),
      },
    ),
    btn_notice: button('公 告', { width: 88, height: 36 }),
    btn_account: button('切换账号', { width: 100, height: 36 }),
    txt_age: label('适龄提示 16+', { width: 400, size: 13, lineHeight: 20, color: 0xffe4c7 }),
  },
);
export class StartView extends skinned(Scene, StartSkin) {
  readonly enter = new Signal<[server: NServerData]>();
  readonly selectview = new Signal();
  readonly noticeview = new Signal();
  readonly told = new Signal<[text: string]>();
  readonly read = new Signal<[agreement: string]>();
  readonly agreed = new Signal();
  readonly anotherAccount = new Signal();
  /** The host has chosen it: there is no other. */
  given: NServerData | null = null;
  /** Kept once it is known where the account has played. */
  lists: Promise<unknown> = Promise.resolve();
  /** She has agreed and tapped, and the host asks who she is. */
  loggingIn = false;
  /** Lights that move over the picture. */
  private readonly lights = assign(new NameMovieClip(), { source: 'android_qufu', blendMode: 'add', measurable: false });
  /** Which the player has picked from the list. */
  private picked: NServerData | null = null;
  private resting = 0;
  private counting = 0;

  protected override created(): void {
    this.bg.source = gameVars.bgImg || 'img/bg.png';
    this.addChildAt(this.lights, 1).play();
    this.img_cbox2.selected = hasAgreed();
    this.img_cbox2.change.on((on) => {
      setAgreed(on);
      this.txt_agreeFirst.visible = false;
      if (on) this.agreed.emit();
    });
    this.txt_agree.on(TP, (touch) => this.img_cbox2.emit(TP, touch));
    this.btn_start.on(TP, () => void this.onStart());
    this.btn_server.on(TP, () => void this.onChnageQu());
    this.btn_notice.on(TP, () => this.noticeview.emit());
    this.btn_account.on(TP, () => this.anotherAccount.emit());
    this.btn_account.visible = gameVars.canChangeId;
    if (gameVars.android_copyright) this.txt_age.text = gameVars.android_copyright;
    for (const text of [this.txt_agree, this.txt_children]) text.link.on((name) => this.read.emit(name));
    this.refresh();
    clock
      .tween(this.btn_start as Box)
      .to({ alpha: 0.86 }, 900, ease.sineInOut)
      .to({ alpha: 1 }, 900, ease.sineInOut)
      .loop();
  }
  /** The server played last, else the recommended one, unless she has picked another. */
  private get server(): NServerData | null {
    return this.given ?? this.picked ?? qufu.lastLoginList[0] ?? qufu.refer;
  }
  /** Shows what has become known. */
  refresh(): void {
    this.btn_notice.visible = qufu.notices.length > 0;
    this.txt_change.visible = !this.given;
    const { server } = this;
    this.btn_server.label = server ? nameOf(server) : '选择服务器';
    this.txt_state.visible = !!server;
    if (server) this.txt_state.color = stateColor(server);
  }
  private get hasTick(): boolean {
    if (this.img_cbox2.selected) return true;
    this.txt_agreeFirst.visible = true;
    const box = this.img_cbox2 as Box;
    clock.stopTweens(box);
    box.alpha = 1;
    const blink = clock.tween(box);
    for (let i = 0; i < 4; i++) blink.to({ alpha: 0.2 }, 160).to({ alpha: 1 }, 160);
    return false;
  }
  private get hasAccount(): boolean {
    if (!gameVars.loginout) return true;
    this.loggingIn = true;
    this.anotherAccount.emit();
    return false;
  }
  private async onStart(): Promise<void> {
    if (!this.hasTick || !this.hasAccount) return;
    if (this.resting) {
      this.txt_tips.visible = true;
      return;
    }
    await this.lists;
    if (this.destroyed || this.resting || !this.img_cbox2.selected) return;
    const { server } = this;
    if (server) this.choose(server);
    else this.selectview.emit();
  }
  pick(server: NServerData): void {
    this.picked = server;
    this.refresh();
  }
  /** Under maintenance the notices tell why, and only testers go on. */
  private choose(server: NServerData): void {
    if (server.show_state === ServerState.maintenance && !qufu.isInWhiteList) {
      this.noticeview.emit();
      this.told.emit('服务器正在维护，请选择其他服务器');
      return;
    }
    this.resting = this.after(COOL_DOWN, () => {
      this.resting = 0;
      this.txt_tips.visible = false;
    });
    this.enter.emit(server);
  }
  private async onChnageQu(): Promise<void> {
    if (this.given || !this.hasTick || !this.hasAccount) return;
    await this.lists;
    if (!this.destroyed && this.img_cbox2.selected) this.selectview.emit();
  }
  /** Enters by itself once the seconds are over, as if the player had tapped; any other touch ends that. */
  setTimeLimit(seconds: number): void {
    let time = seconds;
    const count = () => {
      this.txt_limitTime.text = `${time}秒后自动进入`;
      if (time-- > 0) return;
      this.stopCounting();
      void this.onStart();
    };
    this.counting = this.every(1000, count);
    this.owns(mStage.on('pointerdown', () => this.stopCounting()));
    count();
  }
  private stopCounting(): void {
    clock.clear(this.counting);
    this.txt_limitTime.text = '';
  }
  override onResize(width: number, height: number): void {
    cover(this.bg, width, height);
    this.lights.scale.set(LIGHTS * Math.max(width / 1136, height / 640));
    this.logo.whenLoaded(() => this.logo.position.set((width - this.logo.width) >> 1, height * 0.13));
    this.column.position.set((width - 420) >> 1, height - 264);
    this.btn_notice.position.set(width - 112, 24);
    this.btn_account.position.set(width - 224, 24);
    this.txt_age.position.set(24, 24);
  }
}
