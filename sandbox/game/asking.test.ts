import { expect, test } from 'vitest';
import { Other } from '../../test/other.ts';
import { admit, type Guild, guildsOf } from '../guilds/guilds.ts';
import { Team } from '../teams/teams.ts';
import { askersOf, type Question } from './asking.ts';
import { Game } from './Game.ts';

type Way = (asker: Other, other: Other) => void;
const idOf = ({ player }: Other) => player.role.id;
const asking: Record<Question, Way> = {
  team: (asker, other) => asker.say('GroupModel.invite', idOf(other)),
  trade: (asker, other) => asker.say('BagModel.askForTrade', idOf(other)),
  application(asker, other) {
    new Team(other.player);
    asker.say('GroupModel.askToJoin', idOf(other));
  },
  guild(asker, other) {
    admit(asker.player, guildsOf(asker.player.game).find(({ autoEnter }) => autoEnter) as Guild);
    asker.say('UnionModel.invite', idOf(other));
  },
  lair(asker, other) {
    new Team(asker.player).add(other.player);
    asker.say('NestModel.found', 6001);
  },
};
const ends: Record<string, Way> = {
  'a minute has passed': ({ player }) => player.game.clock.step(60_000),
  'the other has left': (_, other) => other.leave(),
  'the other has blocked her': (asker, other) => other.say('FriendModel.block', idOf(asker)),
};
test.each(Object.entries(asking).flatMap(([what, ask]) => Object.entries(ends).map(([when, end]) => ({ what, when, ask, end }))))(
  'whoever has asked ($what) hears that it is over when $when',
  ({ what, ask, end }) => {
    const game = new Game();
    const [asker, other] = [new Other(game, '甲'), new Other(game, '乙')];
    for (const { player } of [asker, other]) player.role.level = 60;
    const waits = () => askersOf(other.player, what as Question).includes(asker.player);
    ask(asker, other);
    expect(waits()).toBe(true);
    end(asker, other);
    game.clock.step(500);
    expect(waits()).toBe(false);
    expect(asker.heard(7001)).toContain('您向乙发出的请求已失效');
  },
);
