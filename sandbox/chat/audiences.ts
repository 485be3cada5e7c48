// Who hears what is said on a channel. Features whose members have a channel of their own say here who they are; whoever may not speak is refused.
import { Bag } from '../bag/Bag.ts';
import type { Player } from '../game/Player.ts';

/** Those who hear what was said on a channel. */
export const said: ((player: Player, channel: number, text: string) => void)[] = [];

export type Audience = (speaker: Player) => Iterable<Player>;

const everybody: Audience = ({ game }) => game.players.values();
const onMap: Audience = (speaker) => [...speaker.game.world.person(speaker).scene.people].map(({ player }) => player);
const closed =
  (reason: string): Audience =>
  (speaker) =>
    speaker.refuse(reason);

const HORN = 403;
const NATION_WAR = 188;

export const audiences = new Map<number, Audience>([
  [1, everybody],
  [2, closed('您还没有加入行会')],
  [4, onMap],
  [7, closed('您的行会还没有同盟')],
  [
    8,
    (speaker) => {
      const bag = new Bag(speaker);
      bag.take(HORN, 1);
      bag.tell();
      return everybody(speaker);
    },
  ],
  [
    11,
    (speaker) =>
      speaker.game.world.person(speaker).scene.map.cls === NATION_WAR ? onMap(speaker) : speaker.refuse('国战地图才能使用国家频道'),
  ],
]);
