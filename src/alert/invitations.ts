// Small windows that call the player: to start, to a task that ends soon, to a boss that waits.

import { inBattle } from '../data/battlefields.ts';
import { assign } from '../engine/assign.ts';
import { NameMovieClip } from '../engine/movie.ts';
import { TP } from '../engine/touch.ts';
import { alertDlgManager, audioManager, clock, cm, gd, guim } from '../globals.ts';
import { NewsCard } from '../homeui/NewsCard.ts';
import { gameVars } from '../host/gameVars.ts';
import { button, group, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { GlobalId } from '../tables/names/global.ts';
import { QuestionId } from '../tables/names/questions.ts';
import type { News } from '../ui/news.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Countdown } from '../utils/Countdown.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';

const STARTS_AFTER = 5000;
/** Whoever touches the picture while it fades still means it, and nothing behind it. */
const FADES = 500;
const SOUND = 6;
/** Platforms with a picture of their own. */
const OTHER_PICTURE = [2, 31];
const EFFECTS = [
  ['startEff1', -33, 15],
  ['startEff2', 717, 15],
  ['startEff3', 486, 373],
] as const;

const GameStartDialogSkin = skin(
  { width: 1136, height: 640 },
  {
    gp_classic: group({ width: 1136, height: 640 }, { img_bg: image('', { width: 1136, height: 640 }) }),
    txt_go: label('点击任意处开始', { y: 560, width: 1136, align: 'center', size: 24 }),
  },
);
/** Goes at a touch, or by itself. */
export class GameStartDialog extends skinned(PopUpBase, GameStartDialogSkin) {
  protected override modal = true;
  private timeid = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.gp_classic.touchEnabled = true;
    this.gp_classic.on('pointerup', () => this.closeUI());
    this.img_bg.source = `resource/jpg/bg_fuguhy_01_${OTHER_PICTURE.includes(Number(gameVars.platform)) ? 2 : 1}.png`;
    for (const [name, x, y] of EFFECTS) {
      const clip = assign(new NameMovieClip(), { source: name, touchEnabled: false, measurable: false });
      if (name === 'startEff3') clip.blendMode = 'add';
      clip.position.set(x, y);
      this.gp_classic.addChild(clip).play();
    }
  }
  /** The picture fills the stage; what is too much of it stands outside. */
  override onResize(stageWidth: number, stageHeight: number): void {
    super.onResize(stageWidth, stageHeight);
    const { gp_classic, width, height } = this;
    const scale = Math.max(stageWidth / width, stageHeight / height);
    gp_classic.scale.set(scale);
    gp_classic.position.set((width * (1 - scale)) / 2, (height * (1 - scale)) / 2);
  }
  protected override refr(): void {
    super.refr();
    this.timeid ||= this.after(STARTS_AFTER - FADES, () => this.fade());
    const sound = cm.soundnormal[SOUND]?.[Number(gameVars.platform)];
    if (sound) audioManager.playSound(sound.id);
  }
  private fade(): void {
    clock
      .tween<GameStartDialog>(this)
      .to({ alpha: 0 }, FADES)
      .call(() => this.closeUI());
  }
  protected override closed(): void {
    super.closed();
    clock.clear(this.timeid);
    if (!gd.player.waitToStart) return;
    gd.player.waitToStart = false;
    guim.goOn();
  }
}

export class LimitTimeAlert extends NewsCard {
  protected override get news(): News {
    return { picture: 'stopwatch', title: '限时任务', text: '已经开启，逾期不候！', opens: UIType.timedTasks, args: [0] };
  }
}

const SpecialActivityAlertSkin = popSkin(
  { title: '首领来袭', width: 440, height: 220 },
  {
    txt_desc: label('', { x: 32, y: 68, width: 376, align: 'center', lineHeight: 28 }),
    btn_cancel: button('', { x: 64, y: 160, width: 144 }),
    btn_agree: button('', { x: 232, y: 160, width: 144 }),
  },
);
export class SpecialActivityAlert extends skinned(PopUpBase, SpecialActivityAlertSkin) {
  private readonly left = new Countdown(
    this,
    (seconds) => this.draw(seconds),
    () => this.closeUI(),
  );
  protected override myCreated(): void {
    super.myCreated();
    const entries = String(cm.global[GlobalId.specialBossButtons]?.value ?? '').split('&');
    for (const [at, one] of [this.btn_cancel, this.btn_agree].entries()) {
      const [name = '', deliver] = (entries[at] ?? '').split('#', 2);
      one.label = name;
      one.on(TP, () => {
        const go = () => {
          Logic.leadTo(Number(deliver));
          this.closeUI();
        };
        if (!gd.arpgInst.cfgId && !inBattle()) go();
        else alertDlgManager.showAlertById(QuestionId.leave, (answer) => answer === 'AGREE' && go());
      });
    }
  }
  protected override refr(): void {
    super.refr();
    this.left.stop();
    if (gd.activity.specialActivityBossAlive) this.left.until(gd.activity.specialActivityBossEndTime);
    else this.draw(0);
  }
  private draw(seconds: number): void {
    this.txt_desc.markup = Lang.get(cm.global[GlobalId.specialBossText]?.value ?? '', DateUtil.getLeftTimeStr3(seconds));
  }
}
