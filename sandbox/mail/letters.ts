// The letters of a role. Features that send one call `post`.
import type { Long } from '../../src/net/Long.ts';
import { Email } from '../../src/net/modules/email.ts';
import type { Item } from '../bag/Bag.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { manual, welcome } from './samples.ts';

export const Kind = { mail: 1, manual: 2 } as const;
export const State = { unread: 0, read: 1, taken: 2 } as const;
/** `items`: "id#n&id#n". `pieces` are things of their own, which keep what was done to them. */
export type Text = { title: string; text: string; items?: string; sender?: string; pieces?: readonly Item[] };
type Letter = Text & { id: Long; kind: number; state: number; time: number };
const MOST = 60;
const FAR = 80;

const letter = (player: Player, kind: number, text: Text, ago = 0): Letter => {
  return { ...text, id: player.game.nextId(), kind, state: State.unread, time: Math.floor(player.game.now / 1000) - ago };
};
export const letters = part('letters', (player): { list: Letter[] } => ({
  list: [
    ...(player.role.level < FAR ? welcome.slice(0, 1) : welcome).map((text, i) => letter(player, Kind.mail, text, i * 40_000)),
    // A newcomer looks things up there; nothing of it waits.
    ...manual.map(({ items, ...text }, i) =>
      player.role.level < FAR
        ? { ...letter(player, Kind.manual, text, i), state: State.read }
        : letter(player, Kind.manual, { ...text, ...(items && { items }) }, i),
    ),
  ],
}));
export const tellLetters = (player: Player): void => player.send(Email, 228002, letters(player).list);
/** Something lies in it that nobody has taken. */
export const isFull = ({ items, state }: Pick<Letter, 'items' | 'state'>): boolean => !!items && state !== State.taken;
/** The oldest letters make room, but none with a gift in it. */
export function post(player: Player, text: Text): void {
  const own = letters(player);
  const items = text.pieces?.map(({ itemId, count }) => `${itemId}#${count}`).join('&') ?? text.items;
  own.list = [letter(player, Kind.mail, { ...text, ...(items && { items }) }), ...own.list];
  for (let at = own.list.length - 1; at > 0 && own.list.length > MOST; at--) {
    if (!isFull(own.list[at] as Letter)) own.list.splice(at, 1);
  }
  tellLetters(player);
}
