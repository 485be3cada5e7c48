// The chat strip of the touch main screen: the last three messages. A tap opens the chat window.
import type { ChatMessage } from '../../data/ChatData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, mStage, uim } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMessageParser } from '../../utils/ChatMessageParser.ts';
import { channelOfMap } from './nationWar.ts';

const SIZE = { width: 430, height: 70 };
const LINE = 20;
const AIR = 10;

/** One line, however long the message is. */
class ChatMinMsgRender extends Renderer<ChatMessage> {
  private readonly txt = Object.assign(new Label(), { size: 14, lineHeight: LINE });

  protected override createChildren(): void {
    this.width = SIZE.width - 2 * AIR;
    this.height = LINE;
    this.addChild(this.txt);
    this.crop((shape) => shape.rect(0, 0, this.width, this.height));
  }
  protected override dataChanged(): void {
    this.txt.textFlow = ChatMessageParser.brief(this.data);
  }
}
const ChatMinSkin = skin(SIZE, {
  bg: image('glass', { ...SIZE, grid: 8 }),
  list_msg: list(ChatMinMsgRender, { x: AIR, y: 5 }),
});

export class ChatMinCtrl extends skinned(UIBase, ChatMinSkin) {
  protected override myCreated(): void {
    this.touchEnabled = true;
    this.touchChildren = false;
    this.cursor = 'pointer';
    this.on(TP, () => uim.show(UIType.touchChat));
  }
  protected override refr(): void {
    this.bindSubject(gd.chat, gd.arpgInst);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'chatMessage' || id === 'messagesRemoved') this.draw();
    else if (id === 'mapChanged') gd.chat.lastEnterChannel = channelOfMap(gd.chat.lastEnterChannel) ?? gd.chat.lastEnterChannel;
  }
  private draw(): void {
    this.list_msg.items = gd.chat.chatArr;
  }
  /** Between the stick and the attack keys. */
  override onResize(width: number, height: number): void {
    const [left, right] = [mStage.safeLeft + 206, width - mStage.safeRight - 250];
    this.position.set(Math.floor((left + right - SIZE.width) / 2), height - mStage.safeBottom - SIZE.height - 10);
  }
}
