// The account's roles on this server, and the making of a new one: career, sex, name.
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import { NameMovieClip } from '../../engine/movie.ts';
import { Signal } from '../../engine/signal.ts';
import { TP } from '../../engine/touch.ts';
import { clock } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { page } from '../../host/page.ts';
import { button, checkBox, group, image, input, label, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { cover } from '../../ui/cover.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { careerOf } from '../../utils/careers.ts';
import { isLegalName } from '../../utils/names.ts';
import { hasAgreed, setAgreed } from '../consent.ts';
import { CONSENT, MUST_AGREE } from '../reading.ts';
import { Scene } from '../Scene.ts';

export type CreateRoleMsg = {
  roleName1: string;
  roleId1?: Long | undefined;
  career1: number;
  sex1: number;
  level1: number;
  rebirth1: number;
  roleName2: string;
  roleId2?: Long | undefined;
  career2: number;
  sex2: number;
  level2: number;
  rebirth2: number;
  randomRoleName: string;
};

/** Career by career. */
const MOTTOES = [
  '身披铁甲，站在最前。三职业中生命最厚，最扛得住首领。',
  '呼风唤雷，一扫成片。三职业中杀怪最快，擅长群攻。',
  '执扇行医，召灵相伴。攻守兼备，治愈自己也守护同伴。',
];
const career = (id: number) => radio(careerOf(id).name, id, { x: (id - 1) * 94, width: 84, height: 44 });
const MAX_NAME = 7;
const FLASH = 700;
const CreateSkin = skin(
  { width: 1136, height: 640 },
  {
    bg: image(''),
    txt_title: label('', { x: 136, y: 24, height: 36, valign: 'middle', size: 24, bold: true, color: 'heading', stroke: 5 }),
    btn_back: button('返 回', { x: 24, y: 24, width: 96, height: 36 }),
    eff_grp0: group({ width: 480, height: 480 }, { img_nan: image('') }),
    titles: group({ x: 72, width: 120, height: 220 }, {}),
    slots: radioGroup(
      { width: 248, height: 320 },
      { btn_role1: radio('', 1, { width: 248, height: 68 }), btn_role2: radio('', 2, { y: 80, width: 248, height: 68 }) },
    ),
    create_grp: group(
      { width: 320, height: 460 },
      {
        pane: image('panel', { width: 320, height: 396, grid: 32 }),
        careers: radioGroup({ x: 24, y: 28 }, { ra_career1: career(1), ra_career2: career(2), ra_career3: career(3) }),
        txt_motto: label('', { x: 24, y: 88, width: 272, height: 76, size: 15, lineHeight: 24 }),
        sexes: radioGroup(
          { x: 24, y: 172 },
          { ra_sex1: radio('男', 1, { width: 131, height: 40 }), ra_sex2: radio('女', 2, { x: 141, width: 131, height: 40 }) },
        ),
        txt_input: input({ x: 24, y: 232, width: 216, height: 42, limit: MAX_NAME, proposal: true, prompt: '角色名', size: 18 }),
        btn_random: button('', { x: 248, y: 232, width: 48, height: 42, icon: 'dice' }),
        txt_jhm: input({ x: 24, y: 286, width: 272, height: 34, prompt: '邀请码（选填）', limit: 20, size: 14 }),
        gro_fcm: group(
          { x: 24, y: 328, width: 272, height: 56 },
          {
            txt_fcm: label('您的账号属于未成年人，游戏时间与消费受防沉迷规则限制。', {
              width: 272,
              size: 13,
              lineHeight: 20,
              color: 0xffb066,
            }),
          },
        ),
      },
    ),
    gro_xyys: group(
      { width: 360, height: 32 },
      {
        plate: image('glass', { x: -6, width: 324, height: 32, grid: 8 }),
        img_cbox: checkBox('', { width: 32, height: 32 }),
        txt_agree: label('', { x: 36, width: 324, height: 32, valign: 'middle', size: 14, stroke: 3, markup: CONSENT }),
      },
    ),
    btn_start: button('开 始 游 戏', { main: true, width: 240, height: 60, size: 24 }),
    bg_limitTime: image('cell', { width: 160, height: 24, grid: 8, visible: false }),
    txt_limitTime: label('', { width: 240, align: 'center', size: 13 }),
    bg_err: image('cell', { height: 32, grid: 8, visible: false }),
    text_err: label('', { width: 420, align: 'center', size: 17, color: 0xff8a70 }),
  },
);

/** Both editions of the view; `newCreateRole` counts down and then creates by itself. */
export class CreateRoleView extends skinned(Scene, CreateSkin) {
  readonly enterRole = new Signal<[roleId: Long]>();
  readonly createRole = new Signal<[name: string, sex: number, career: number, code: string]>();
  readonly anotherName = new Signal();
  readonly back = new Signal();
  readonly read = new Signal<[agreement: string]>();
  /** The picture, breathing; it takes its place as soon as it has come. */
  private readonly film = new NameMovieClip();
  private readonly light = assign(new NameMovieClip(), { source: 'create_eff', blendMode: 'add', visible: false });
  private info: CreateRoleMsg | null = null;
  private nowsex = 1;
  private nowcarrer = 1;
  private hiding = 0;

  protected override created(): void {
    this.bg.source = 'ncrer_bgi1.jpg';
    loopEffect(this.btn_start, 'startbtn_eff', true, -30, -30);
    // Read from the right.
    loopEffect(this.titles, 'txt_eff3', true, 68);
    loopEffect(this.titles, 'txt_eff4', true);
    this.txt_title.text = gameVars.qufunameshow;
    this.eff_grp0.addChild(this.film, this.light);
    this.film.ready.on(() => {
      this.film.visible = true;
      this.img_nan.visible = false;
    });
    this.careers.change.on((career) => this.choose(career, this.nowsex));
    this.sexes.change.on((sex) => this.choose(this.nowcarrer, sex));
    this.slots.change.on((slot) => this.select(slot));
    this.btn_random.on(TP, () => this.anotherName.emit());
    this.btn_start.on(TP, () => this.startgame());
    this.btn_back.on(TP, () => this.back.emit());
    this.img_cbox.selected = hasAgreed();
    this.img_cbox.change.on((on) => setAgreed(on));
    this.txt_agree.on(TP, (touch) => this.img_cbox.emit(TP, touch));
    this.txt_agree.link.on((name) => this.read.emit(name));
    this.gro_fcm.visible = this.isChild;
  }

  /** Shows the account's roles; a free place makes a new one. */
  setinfo(info: CreateRoleMsg): void {
    this.info = info;
    this.fillSlot(this.btn_role1, info.roleName1, info.career1, info.rebirth1, info.level1);
    this.fillSlot(this.btn_role2, info.roleName2, info.career2, info.rebirth2, info.level2);
    const first = !info.roleName1 && !info.roleName2;
    this.slots.visible = !first;
    this.titles.y = first ? 92 : 292;
    this.txt_input.text = info.randomRoleName;
    this.careers.selectedValue = 1;
    this.sexes.selectedValue = 1;
    this.slots.selectedValue = 1;
    this.select(1);
  }
  private fillSlot(slot: { label: string }, name: string, career: number, rebirth: number, level: number): void {
    slot.label = name ? `${name}\n${careerOf(career).name}  ${rebirth ? `${rebirth}转` : ''}${level}级` : '＋ 创建角色';
  }
  /** The role in the chosen place. */
  private get chosen(): { id: Long; career: number; sex: number } | null {
    const { info, slots } = this;
    if (!info) return null;
    const [id, career, sex] = slots.selectedValue === 2 ? [info.roleId2, info.career2, info.sex2] : [info.roleId1, info.career1, info.sex1];
    return id ? { id, career, sex } : null;
  }
  private select(_slot: number): void {
    const { chosen } = this;
    this.create_grp.visible = !chosen;
    this.btn_start.label = chosen ? '进 入 游 戏' : '创 建 角 色';
    if (chosen) this.show(chosen.career, chosen.sex);
    else this.choose(this.nowcarrer, this.nowsex);
  }
  private choose(career: number, sex: number): void {
    this.nowcarrer = career;
    this.nowsex = sex;
    this.txt_motto.text = MOTTOES[career - 1] ?? '';
    this.show(career, sex);
  }
  private show(career: number, sex: number): void {
    const { img_nan: picture, film } = this;
    film.visible = false;
    picture.visible = true;
    picture.source = `nimg_carrer${career}_${sex}`;
    film.source = `carrer${career}_${sex}`;
    film.play();
    picture.whenLoaded(() => {
      picture.position.set((480 - picture.width) >> 1, 480 - picture.height);
      film.position.copyFrom(picture.position);
      picture.alpha = 0;
      clock.stopTweens(picture);
      clock.tween(picture as Box).to({ alpha: 1 }, 200);
    });
  }
  updateName(name: string): void {
    if (this.info) this.info.randomRoleName = name;
    this.txt_input.text = name;
  }
  /** An error of the server, for two seconds. */
  errtips(text: string): void {
    this.text_err.text = text;
    this.text_err.visible = this.bg_err.visible = true;
    this.bg_err.width = this.text_err.textWidth + 32;
    this.bg_err.x = this.text_err.x + (420 - this.bg_err.width) / 2;
    clock.clear(this.hiding);
    this.hiding = this.after(2000, () => {
      this.text_err.visible = this.bg_err.visible = false;
    });
  }
  /** Stands until the server answers: then the next scene comes, or an error in its place. */
  private waits(): void {
    this.errtips('请稍候，正在进入…');
    clock.clear(this.hiding);
  }
  /** Light marks that the role has been made. */
  flash(): Promise<void> {
    this.light.visible = true;
    this.light.play(1);
    return new Promise((over) => this.after(FLASH, over));
  }
  /** What is wrong with the invitation code. */
  invitetips(text: string): void {
    this.errtips(text);
    this.txt_jhm.focus();
  }
  /** The host knows it. */
  private get isChild(): boolean {
    return gameVars.is_adult === '0';
  }
  private startgame(): void {
    const { chosen } = this;
    if (!chosen) this.make();
    else if (this.hasTick) {
      this.waits();
      this.enterRole.emit(chosen.id);
    }
  }
  /** Nothing is made or entered without it. */
  private get hasTick(): boolean {
    const { selected } = this.img_cbox;
    if (!selected) this.errtips(MUST_AGREE);
    return selected;
  }
  private make(): void {
    if (!this.hasTick) return;
    const name = this.txt_input.text.trim();
    if (!name) this.errtips('请输入角色名');
    else if (!isLegalName(name)) this.errtips('非法字符');
    else {
      const go = () => {
        gameVars.createRoleName = name;
        page.apiCreateRoleBtnClick?.({ serverId: gameVars.serverid, roleId: '', roleName: name, level: 1 });
        this.waits();
        this.createRole.emit(name, this.nowsex, this.nowcarrer, this.txt_jhm.text.trim());
      };
      // Hosts that check texts call back only when the name passes.
      if (page.msgCheck) page.msgCheck(name, go);
      else go();
    }
  }
  /** Creates by itself once the time is over, if everything for it is there. */
  setTimeLimit(seconds: number): void {
    if (this.isChild) return;
    let time = seconds;
    const count = () => {
      const { create_grp, txt_limitTime, bg_limitTime } = this;
      txt_limitTime.text = create_grp.visible && time > 0 ? `${time}秒后自动创建` : '';
      bg_limitTime.visible = !!txt_limitTime.text;
      if (time-- > 0) return;
      clock.clear(timer);
      if (create_grp.visible) this.make();
    };
    const timer = this.every(1000, count);
    count();
  }
  override onResize(width: number, height: number): void {
    cover(this.bg, width, height);
    this.eff_grp0.position.set((width - 480) >> 1, height - 590);
    this.slots.position.set(40, 120);
    this.create_grp.position.set(width - 360, 84);
    this.btn_start.position.set((width - 240) >> 1, height - 108);
    this.txt_limitTime.position.set((width - 240) >> 1, height - 136);
    this.bg_limitTime.position.set((width - 160) >> 1, height - 138);
    this.text_err.position.set((width - 420) >> 1, height - 170);
    this.bg_err.position.set((width - this.bg_err.width) >> 1, height - 174);
    this.gro_xyys.position.set((width - 360) >> 1, height - 42);
  }
}
