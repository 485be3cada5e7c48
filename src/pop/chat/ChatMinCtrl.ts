// The chat strip of the touch main screen: the last three messages. A tap opens the chat window.
import { still } from '../../controls/chatMarks.ts';
import { Channel, type ChatMessage, MOST_ON_SCREEN } from '../../data/ChatData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { readable } from '../../homeui/letters.ts';
import { place } from '../../homeui/places.ts';
import type { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMessageParser } from '../../utils/ChatMessageParser.ts';
import { channelOfMap } from './nationWar.ts';

const LINE = 20;
const SIZE = 14;
const AIR = 10;

/** Lines are not broken, but shortened to the strip's width. */
class ChatMinMsgRender extends Renderer<ChatMessage> {
  private readonly txt = assign(new Label(), { lineHeight: LINE });
  private emojis: Image[] = [];

  protected override createChildren(): void {
    this.height = LINE;
    this.addChild(this.txt);
  }
  protected override dataChanged(): void {
    const places: [x: number, code: string][] = [];
    this.txt.size = readable(SIZE);
    this.txt.textFlow = ChatMessageParser.brief(this.data, place('chat').width - 2 * AIR, this.txt.size, places);
    for (const old of this.emojis) old.dispose();
    this.emojis = places.map(([x, code]) => this.addChild(assign(still(this.data, code, LINE), { x })));
  }
}
const ChatMinSkin = skin({ width: 0, height: 0 }, { bg: image('glass', { grid: 8 }), list_msg: list(ChatMinMsgRender, { x: AIR, y: 3 }) });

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
    const { chatArr, chatMsgDic } = gd.chat;
    // Before anything new is said, what was said last stands there.
    this.list_msg.items = chatArr.length ? chatArr : (chatMsgDic[Channel.all] ?? []).slice(-MOST_ON_SCREEN);
  }
  override onResize(): void {
    const { x, y, width, height } = place('chat');
    this.position.set(x, y);
    assign(this as ChatMinCtrl, { width, height });
    assign(this.bg, { width, height });
    this.draw();
  }
}
