// A chat emoji to choose, by its three-digit name.
import { assign } from '../engine/assign.ts';
import { Image } from '../kit/image.ts';
import { Renderer } from '../kit/renderer.ts';
import { ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { Logic } from '../utils/Logic.ts';

export type Emoji = { emojiName: string };

/** Those that this platform offers; in a text one is written as "#" and its name. */
export const offeredEmojis = (): Emoji[] =>
  Array.from({ length: ChatMessageParser.EmojiCount }, (_, n) => n)
    .filter((n) => Logic.showEmoBool(n))
    .map((n) => ({ emojiName: String(n).padStart(3, '0') }));

const CELL = 44;
export class ChatEmojiItemRender extends Renderer<Emoji> {
  private readonly face = assign(new Image(), { x: 4, y: 4, width: 36, height: 36 });
  protected override createChildren(): void {
    this.width = this.height = CELL;
    this.cursor = 'pointer';
    this.addChild(this.face);
  }
  protected override dataChanged(): void {
    this.face.source = `y_c_e_${this.data.emojiName}`;
  }
}
