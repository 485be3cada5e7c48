// Gifts that the host of a live stream sends to players.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net } from '../../globals.ts';
import { button, group, image, input, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Html } from '../../utils/Html.ts';

const PROMPT = '请输入角色名称';

const card = { width: 190, height: 170 };
const LiveAssistSkin = popSkin(
  { title: '直播助力', width: 460, height: 330 },
  {
    txt_name: input({ x: 30, y: 60, width: 400, height: 40, prompt: PROMPT, limit: 12 }),
    grp_zl: group(
      { x: 30, y: 120 },
      {
        bg_zl: image('cell', { ...card, grid: 8 }),
        img_zl: image('present', { x: 67, y: 16, width: 56, height: 56 }),
        txt_sy: label('', { y: 86, width: 190, align: 'center' }),
        btn_zl: button('普通助力', { x: 35, y: 118 }),
      },
    ),
    grp_zl1: group(
      { x: 240, y: 120 },
      {
        bg_zl1: image('cell', { ...card, grid: 8 }),
        img_zl1: image('open-treasure-chest', { x: 67, y: 16, width: 56, height: 56 }),
        txt_sy1: label('', { y: 86, width: 190, align: 'center' }),
        btn_zl1: button('豪华助力', { x: 35, y: 118 }),
      },
    ),
  },
);
export class LiveAssist extends skinned(PopUpBase, LiveAssistSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_zl.on(TP, () => this.give(1, this.btn_zl.label));
    this.btn_zl1.on(TP, () => this.give(2, this.btn_zl1.label));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.liveassist);
    this.update('liveAssistant');
  }
  override update(id: Note): void {
    if (id !== 'liveAssistant') return;
    for (const [kind, text] of [this.txt_sy, this.txt_sy1].entries()) {
      const left = gd.liveassist.leftCountList.find((one) => one?.giftType === kind + 1)?.leftCount ?? 0;
      text.markup = `剩余助力：${Html.met(`${left}个`, left > 0)}`;
    }
  }
  private give(kind: number, name: string): void {
    const whom = this.txt_name.text.trim();
    const send = () => net.AnchorModel.ins().sendGift(this.txt_name.text.trim(), kind);
    if (!whom) ncm.err('名字为空');
    else if (whom === PROMPT) ncm.err(PROMPT);
    else askOnce({ ask: QuestionId.sendGift, flag: [gd.liveassist, 'tips'] }, send, whom, name);
  }
}
