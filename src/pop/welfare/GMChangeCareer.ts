// Another career, as often as the server grants it, with a pause after each change.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net } from '../../globals.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { otherCareers } from '../../utils/careers.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';

const GMChangeCareerSkin = popSkin(
  { title: '职业转换', width: 460, height: 340 },
  {
    txt_desc_top: label('', { x: 32, y: 62, width: 396, lineHeight: 26 }),
    txt_now: label('当前职业', { x: 32, y: 136, color: 'quiet' }),
    txt_career: label('', { x: 112, y: 130, size: 22, color: 'heading' }),
    txt_left: label('剩余次数', { x: 232, y: 136, color: 'quiet' }),
    txt_times: label('', { x: 312, y: 136 }),
    line: image('line', { x: 32, y: 172, width: 396, height: 2 }),
    btn_career0: button('', { main: true, x: 60, y: 196, width: 150, height: 42 }),
    btn_career1: button('', { x: 250, y: 196, width: 150, height: 42 }),
    txt_desc_bottom: label('', { x: 32, y: 260, width: 396, size: 14, lineHeight: 22, color: 'quiet' }),
  },
);
export class GMChangeCareer extends skinned(PopUpBase, GMChangeCareerSkin) {
  private readonly pause = new Countdown(this, (seconds) => this.drawTimes(seconds));
  private get targets(): number[] {
    return otherCareers(gd.player.career);
  }

  protected override myCreated(): void {
    super.myCreated();
    this.bindSubject(gd.player);
    this.txt_desc_top.markup = Lang.getId(TextId.careerChange);
    this.txt_desc_bottom.markup = Lang.getId(TextId.careerChangePause);
    for (const [at, one] of [this.btn_career0, this.btn_career1].entries()) one.on(TP, () => this.change(this.targets[at] ?? 0));
    net.RoleModel.ins().askCareerChange();
  }
  override update(id: Note): void {
    if (id === 'careerPrice') this.draw();
  }
  private draw(): void {
    const { gmChangeCareerInfo: info, career } = gd.player;
    if (!info) return;
    this.txt_career.text = Logic.getCareerName(career);
    for (const [at, one] of [this.btn_career0, this.btn_career1].entries()) one.label = `转职${Logic.getCareerName(this.targets[at] ?? 0)}`;
    this.pause.until(info.cdEndTime);
  }
  private drawTimes(seconds: number): void {
    const times = `${gd.player.gmChangeCareerInfo?.leftConvertCount ?? 0}次`;
    this.txt_times.markup = seconds ? `${times}${Html.str(` (${DateUtil.getTimeLeft(seconds)})`, 'bad')}` : times;
  }
  private change(career: number): void {
    const info = gd.player.gmChangeCareerInfo;
    if (!info) return;
    if (!info.leftConvertCount) ncm.err('剩余转职次数不足！');
    else if (info.cdEndTime && DateUtil.serverNow() < info.cdEndTime * 1000) ncm.err('还在冷却中！');
    else net.RoleModel.ins().changeCareer(career);
  }
}
