// The fight in the starting town: four minutes, everybody alone, points for whoever is felled.
import { Ostel } from '../../src/net/modules/ostel.ts';
import { placePrize } from '../../src/utils/rules/prizes.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import type { Person } from '../world/Person.ts';
import { battle } from './frame.ts';
import { type Outcome, Round } from './Round.ts';

export const TOWN_FIGHT = 41801;
const { guozhanRwd } = sampleTables();
const PRIZES = 5;
/** Whoever is among them has won. */
const BEST = 3;
const SHOWN = 5;

/** In per cent. */
const HEART = { each: 5, most: 50 };

class TownFight extends Round {
  override readonly sides = 0;
  override readonly size = 6;
  override readonly worth = 10;

  protected override welcome(player: Player): void {
    this.tellRanks(player);
    player.send(Ostel, 234002, Math.floor(this.until / 1000));
  }
  /** Each one who was felled gives heart for the rest of the fight. */
  protected override fell(_victim: Person, by: Person): void {
    const { felled = 0 } = this.entry(by) ?? {};
    by.put({ ...Buffs.cheer, deals: 100 + Math.min(HEART.most, HEART.each * felled) }, by);
  }
  protected override scored(): void {
    for (const player of this.players) this.tellRanks(player);
  }
  private tellRanks(player: Player): void {
    const ranks = this.standings.map(({ person, points }, i) => ({
      rank: i + 1,
      name: person.name,
      score: points,
      self: Number(person.player === player),
    }));
    player.send(
      Ostel,
      234001,
      ranks.filter(({ rank, self }) => rank <= SHOWN || self),
    );
  }
  protected override end(player: Player, outcome: Outcome): void {
    const won = outcome.place <= BEST;
    this.tellResult(player, { ...outcome, won }, prize(player, placePrize(guozhanRwd[PRIZES], outcome.place), '起始镇乱战奖励'));
  }
}
battle(TOWN_FIGHT, {
  Round: TownFight,
  entrances: [
    { x: 35, y: 31 },
    { x: 28, y: 24 },
    { x: 44, y: 24 },
    { x: 30, y: 36 },
    { x: 42, y: 36 },
    { x: 35, y: 20 },
  ],
});
