// The guild's quiz: whoever says the answer in the guild's channel first gets the point, and every right one brings a dish to the table.
import { Channel, type ChatMessage } from '../../data/ChatData.ts';
import type { Note } from '../../data/notifications.ts';
import type { QuizRank } from '../../data/UnionData.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, input, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { Html } from '../../utils/Html.ts';
import { escapeMarkup } from '../../utils/markup.ts';

const SAID = 20;
const RANK = { width: 180, height: 28 };
const RankSkin = skin(RANK, {
  txt_name: label('', { width: 130, height: RANK.height, valign: 'middle', size: 15 }),
  txt_score: label('', { x: 130, width: 50, height: RANK.height, valign: 'middle', align: 'right', size: 15, color: 'golden' }),
});
export class DaTiRankItem extends skinned(Renderer<QuizRank>, RankSkin) {
  protected override dataChanged(): void {
    const { name, score } = this.data;
    this.txt_name.text = `${this.itemIndex + 1}. ${name}`;
    this.txt_score.text = score;
  }
}
const LINE = { width: 380, height: 24 };
class ChatLine extends skinned(Renderer<ChatMessage>, skin(LINE, { txt: label('', { ...LINE, size: 15 }) })) {
  protected override dataChanged(): void {
    const { otherMsgBean, content } = this.data;
    this.txt.markup = `${Html.str(otherMsgBean?.sendName ?? '', 'heading')}：${escapeMarkup(content)}`;
  }
}

const DaTiSkin = popSkin(
  { title: '行会答题', width: 660, height: 400 },
  {
    bg: image('cell', { x: 20, y: 56, width: 410, height: 100, grid: 8 }),
    txt_number: label('', { x: 34, y: 66, width: 200, size: 14, color: 'quiet' }),
    txt_left: label('', { x: 300, y: 66, width: 116, size: 14, align: 'right', color: 'good' }),
    txt_question: label('', { x: 34, y: 92, width: 382, size: 18, lineHeight: 26 }),
    scro_chat: scroller({ x: 34, y: 168, width: 390, height: 160 }, { list_chat: list(ChatLine, { empty: '在行会频道说出答案' }) }),
    txt_answer: input({ x: 20, y: 344, width: 290, height: 38, limit: 20, prompt: '输入答案' }),
    btn_send: button('回 答', { x: 320, y: 344, width: 110, height: 38 }),
    txt_rank: label('答题排行', { x: 446, y: 62, width: 194, align: 'center', size: 17, color: 'heading' }),
    scro_rank: scroller({ x: 454, y: 92, width: 186, height: 236 }, { list_rank: list(DaTiRankItem, { empty: '暂无' }) }),
    txt_food: label('', { x: 446, y: 350, width: 194, align: 'center', size: 15 }),
  },
);
export class DaTi extends skinned(PopUpBase, DaTiSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_left.text = seconds > 0 ? `剩余${seconds}秒` : '';
  });

  protected override myCreated(): void {
    super.myCreated();
    // It stays closed until the player comes here again.
    this.btn_close?.on(TP, () => assign(gd.union, { closeDaTiPanel: true, closeDaTiPanelMap: gd.map.curMapId }));
    this.btn_send.on(TP, () => {
      this.answer();
      // With a keyboard the next answer follows at once.
      if (!Capability.mobileUI) this.txt_answer.focus();
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.question, gd.chat);
    this.redraw();
    this.showChat();
  }
  override update(id: Note): void {
    if (id === 'quiz') this.redraw();
    if (id === 'chatMessage') this.showChat();
  }
  private redraw(): void {
    const { quiz, quizRanks, quizFood } = gd.union;
    this.txt_number.text = quiz && `第${quiz.index}/${quiz.total}题`;
    this.txt_question.text = quiz ? quiz.question : '答题即将开始';
    this.list_rank.items = quizRanks;
    this.txt_food.text = `宴席已上${quizFood}道菜`;
    if (quiz) this.left.until(quiz.end);
    else this.left.stop();
  }
  private showChat(): void {
    this.list_chat.items = (gd.chat.chatMsgDic[Channel.guild] ?? []).slice(-SAID);
    this.scro_chat.scrollV = Number.MAX_SAFE_INTEGER;
  }
  private answer(): void {
    const text = this.txt_answer.text.trim();
    if (!text) {
      ncm.err('请输入答案');
      return;
    }
    if (!gd.chat.maySpeak()) return;
    net.ChatModel.ins().say(Long.Zero, Channel.guild, text, [], []);
    this.txt_answer.text = '';
  }
}
