// Chat messages as runs of text, with room for emojis and item cells, and where that room is once the lines are laid out.
import type { ChatMessage } from '../data/ChatData.ts';
import type { Colour } from '../engine/inks.ts';
import { lineWidth, type Run, runsOf } from '../engine/text.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from './Html.ts';
import { Logic } from './Logic.ts';
import { membershipOf } from './rules/membership.ts';

const SIZE = 16;
/** A space that no line ends at, and where a line may end instead. */
const GAP = '\u00a0';
const BREAK = '\u200b';
const room = (spaces: number) => `${BREAK}${GAP.repeat(spaces)}${BREAK}`;
const EMOJI_ROOM = room(8);
const ITEM_ROOM = room(13);
/** What is lost or added when a text is broken into lines. */
const kept = (text: string) => text.replace(/(?!\u00a0)\s|\u200b/g, '');

/** Links tell what they lead to: a player's id and name, a map and a cell, or a beast and the team that hunts it. */
export const LINK = { player: 'player', place: 'place', hunt: 'hunt' } as const;
/** Where somebody is, as `ChatMessageParser.place` writes it. */
const PLACE = /\[([^[\]()#]{1,12})\((\d{1,4}),(\d{1,4})\)\]/;
/** Marks before a name take the room of an emoji: the rank in a fight for a world boss, and the platform's membership. */
export const BADGE = { rank: 'rank', member: 'member' } as const;
const LAST_RANK = 50;

const PRIVATE = 100;
const EMOJI = /#(\d{3})/;
/** Room for an emoji in a single line, and what stands for the rest of a line that is too long. */
const SMALL_ROOM = GAP.repeat(5);
const MORE = '…';
const LETTERS = /(\u00a0+|.)/su;

export const ChatMessageParser = {
  SIZE,
  /** An emoji's square, and the height of lines with one. */
  EmojiWH: 28,
  /** The height of a line with an item cell. */
  ItemWH: 48,
  EmojiCount: 87,
  CHANNEL_CONTENT_COLOR: {
    1: 'plain',
    2: 0x7be07f,
    3: 'golden',
    4: 0xffffff,
    5: 0x8accff,
    7: 0x4ba0de,
    8: 0xff9a4a,
    11: 0xff7a6a,
    100: 0xf08cf0,
  } as Record<number, Colour>,
  colourOf: (channel: number): Colour => ChatMessageParser.CHANNEL_CONTENT_COLOR[channel] ?? 'plain',

  /** Adds to `emojis` the place of each in the text and its code, to `items` the places of item names. What players write is plain text. */
  parser(message: ChatMessage, emojis: [position: number, code: string][], items: number[], _from = 1, showChannel = false): Run[] {
    const { type, content, otherMsgBean: who } = message;
    const color = ChatMessageParser.colourOf(type);
    const channel = showChannel ? Logic.getType(type) : '';
    const runs: Run[] = channel ? [{ text: `[${channel}] `, color }] : [];
    if (!who || who.sendUid.isZero()) return [...runs, ...runsOf(content).map((run) => ({ color, ...run }))];

    const add = (run: Run) => runs.push({ color, ...run });
    const position = () => kept(runs.map((run) => run.text).join('')).length;
    const picture = (code: string) => {
      emojis.push([position(), code]);
      add({ text: EMOJI_ROOM });
    };
    for (const badge of badges(message)) picture(badge);
    runs.push(...speaker(message));
    const [name, itemColour] = shownItem(message);
    const at = name ? content.indexOf(name) : -1;
    const written = at < 0 ? [content] : [content.slice(0, at), content.slice(at + name.length)];
    for (const [i, part] of written.entries()) {
      if (i > 0) {
        items.push(position());
        add({ text: ITEM_ROOM });
        add({ text: name, color: itemColour });
      }
      // Between the codes, which stand at every other place.
      for (const [j, piece] of part.replaceAll(GAP, ' ').split(EMOJI).entries()) {
        if (j % 2 === 0) {
          for (const run of withPlaces(piece)) add(run);
        } else if (Number(piece) < ChatMessageParser.EmojiCount) picture(piece);
        else add({ text: `#${piece}` });
      }
    }
    return runs;
  },
  place: (map: string, x: number, y: number): string => `[${map}(${x},${y})]`,
  /** One line for the main screen, at most `width` wide, without badges and links. Adds to `emojis` how far to the right each stands, and its code. */
  brief(message: ChatMessage, width: number, size: number, emojis: [x: number, code: string][] = []): Run[] {
    const marks: [number, string][] = [];
    const line: Run[] = [];
    const codes: string[] = [];
    for (const { text, color } of ChatMessageParser.parser({ ...message, itemInfoBeans: [] }, marks, [], 1, true)) {
      const [, code] = text === EMOJI_ROOM ? (marks.shift() ?? []) : [];
      if (code === BADGE.rank || code === BADGE.member) continue;
      if (code) codes.push(code);
      line.push({ text: code ? SMALL_ROOM : text.replace(/[\r\n]+/g, ' '), ...(color !== undefined && { color }) });
    }
    const short = shortened(line, width, size);
    let x = 0;
    for (const { text } of short) {
      if (text === SMALL_ROOM) emojis.push([x, codes.shift() ?? '']);
      x += lineWidth(text, size);
    }
    return short;
  },
  /** Where a place of the text stands: how far to the right, and in which line. */
  findLineAndOffset(position: number, lines: readonly string[], size: number, font?: string): [x: number, line: number] | undefined {
    let left = position;
    for (const [line, text] of lines.entries()) {
      const count = kept(text).length;
      if (left < count) {
        let end = 0;
        while (kept(text.slice(0, end + 1)).length <= left) end++;
        return [lineWidth(text.slice(0, end), size, font), line];
      }
      left -= count;
    }
    return undefined;
  },
};

/** What doesn't fit is left out, letter by letter; the room of an emoji counts as one. */
function shortened(runs: Run[], width: number, size: number): Run[] {
  const widthOf = (text: string) => lineWidth(text, size);
  if (widthOf(runs.map(({ text }) => text).join('')) <= width) return runs;
  let left = width - widthOf(MORE);
  const short: Run[] = [];
  for (const run of runs) {
    let text = '';
    for (const letter of run.text.split(LETTERS)) {
      left -= widthOf(letter);
      if (left < 0) return [...short, { ...run, text: text + MORE }];
      text += letter;
    }
    short.push(run);
  }
  return short;
}
function badges(message: ChatMessage): string[] {
  const rank = message.otherMsgBean?.worldBossRank ?? 0;
  return [
    ...(rank >= 1 && rank <= LAST_RANK ? [BADGE.rank] : []),
    ...(message.type !== PRIVATE && membershipOf(message) ? [BADGE.member] : []),
  ];
}
/** Places become links; map, x and y stand at every fourth place. */
function withPlaces(text: string): Run[] {
  const pieces = text.split(PLACE);
  const runs: Run[] = [];
  for (let i = 0; i < pieces.length; i += 4) {
    if (pieces[i]) runs.push({ text: pieces[i] as string });
    const [map, x, y] = pieces.slice(i + 1, i + 4);
    if (map) runs.push({ text: `[${map}(${x},${y})]`, color: 'good', underline: true, link: [LINK.place, x, y, map].join(':') });
  }
  return runs;
}
/** Who speaks; in private also to whom. */
function speaker({ type, otherMsgBean }: ChatMessage): Run[] {
  const { sendUid, sendName = '', targetName = '' } = otherMsgBean ?? {};
  const isOwn = !!sendUid?.equals(gd.player.uid);
  const named = (name: string, uid = sendUid): Run => ({ text: name, color: 'heading', link: `${LINK.player}:${uid}:${name}` });
  if (type !== PRIVATE) return [isOwn ? { text: sendName, color: 'own' } : named(sendName), { text: '：' }];
  if (isOwn) return [{ text: '你对' }, named(targetName, otherMsgBean?.targetUid), { text: '说：' }];
  return [named(sendName), { text: '对你说：' }];
}
/** Only the first item is shown. */
function shownItem({ itemInfoBeans }: ChatMessage): [name: string, colour: number] {
  const row = cm.item[itemInfoBeans?.[0]?.itemId ?? 0];
  return [row?.[ItemCol.name] ?? '', Html.ofQuality(row?.[ItemCol.quality])];
}
