// Emojis and badges on a chat text, in the room that its parser leaves for them.
import type { ChatMessage } from '../data/ChatData.ts';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { NameMovieClip } from '../engine/movie.ts';
import { Image } from '../kit/image.ts';
import { Label } from '../kit/label.ts';
import { BADGE, ChatMessageParser } from '../utils/ChatMessageParser.ts';
import { Logic } from '../utils/Logic.ts';
import { type Membership, membershipOf } from '../utils/rules/membership.ts';
import { TesselComponent } from './TesselComponent.ts';

const { SIZE, EmojiWH } = ChatMessageParser;
const CODE = /^\d{3}$/;

/** The parser's pairs of place and code; the text has its final width, and lines of `pitch`. */
export function layMarks(text: Label, message: ChatMessage, marks: readonly [position: number, code: string][], pitch = EmojiWH): Box {
  const layer = new Box();
  const lines = text.textLines.map((line) => line.text);
  for (const [position, code] of marks) {
    const [x, line] = ChatMessageParser.findLineAndOffset(position, lines, SIZE) ?? [];
    if (x === undefined || line === undefined) continue;
    const made = CODE.test(code) ? emoji(message, code) : code === BADGE.rank ? rankBadge(message) : memberBadge(message);
    made.position.set(text.x + x, text.y + line * pitch + ((pitch - EmojiWH) >> 1));
    layer.addChild(made);
  }
  return layer;
}
const picture = (source: string, size = EmojiWH): Image => assign(new Image(), { source, width: size, height: size });

/** A dice shows what it has thrown. */
export function still({ diceNum = 0 }: ChatMessage, code: string, size = EmojiWH): Image {
  return picture(Logic.showEmoBool(Number(code)) ? `y_c_e_${code}${diceNum ? `-${Math.abs(diceNum)}` : ''}` : '', size);
}
function emoji(message: ChatMessage, code: string): Box {
  const shown = still(message, code);
  if (!message.diceNum || message.diceNum < 0) return shown;
  // It rolls once, wherever it is drawn first.
  message.diceNum = -message.diceNum;
  const rolling = new Box();
  const clip = assign(new NameMovieClip(), { source: 'chat_diceEff' });
  clip.scale.set(0.7);
  shown.visible = false;
  rolling.addChild(shown, clip);
  clip.complete.on(() => {
    shown.visible = true;
    clip.dispose();
  });
  clip.play(1);
  return rolling;
}

/** The first three burn, the others have their number. */
function rankBadge({ otherMsgBean }: ChatMessage): Box {
  const rank = otherMsgBean?.worldBossRank ?? 0;
  const badge = new Box();
  if (rank <= 3) {
    const flame = assign(new NameMovieClip(), { source: `shijieboss_${rank}`, x: -10, y: -11 });
    flame.scale.set(0.35);
    badge.addChild(picture('icon_worldboss10'), flame);
    flame.play();
  } else badge.addChild(picture(rank <= 10 ? 'icon_worldboss10' : 'icon_worldboss50'));
  const number = { text: String(rank), width: EmojiWH, height: EmojiWH, align: 'center', valign: 'middle', size: 13, bold: true } as const;
  badge.addChild(assign(new Label(), number));
  return badge;
}
function memberBadge(message: ChatMessage): Box {
  const badge = assign(new TesselComponent(), { width: EmojiWH, height: EmojiWH });
  const { isMember, level, yearPay, luxury } = membershipOf(message) as Membership;
  badge.setdata(isMember, level, yearPay, luxury);
  return badge;
}
