// Battles of several servers: one waits for a match, fights in a round that others join, and is ranked by what was won.
import { Gamepvp } from '../../src/net/modules/gamepvp.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { challenge, enterBattle, FACING, type Battle as Known, battle as register } from '../battles/frame.ts';
import { type Outcome, Round, STAYS } from '../battles/Round.ts';
import type { Player } from '../game/Player.ts';
import { guildOf } from '../guilds/guilds.ts';
import { boxed, type Prize, prize } from '../mail/prizes.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import { needsFeet } from '../world/entering.ts';
import { Mode } from '../world/friends.ts';
import type { Person } from '../world/Person.ts';
import { visitOf } from '../world/visits.ts';
import { Battle, INSTANCES } from './plays.ts';
import { mayFight, ranking, recordOf, tellBattles, use, waiting } from './records.ts';

const { buffchoose, duplicate } = sampleTables();
const [SEARCH, CHOICE] = [3000, 10_000];
const OFFERED = [Buffs.shield.id, Buffs.breath.id, Buffs.cheer.id];
const LOST = '1#20000&3041#3';
const FELLED = 10;
const WORTH = { won: 20, lost: 2 };
type Play = (typeof Battle)[keyof typeof Battle];

// Waiting

/** Nobody is sent to fight while her connection is lost. */
const isFree = (player: Player): boolean => !player.isCutOff && !visitOf(player) && !player.game.world.person(player).dead;
const tellWaiting = (player: Player, type: number, state: number): void => player.send(Gamepvp, 126002, { type, state });
/** They want to be matched again after each fight. */
const goOn = new WeakSet<Player>();
export function match(player: Player, play: number, again = false): void {
  if (!(play in INSTANCES)) player.refuse('没有这个战场');
  if (waiting.has(player)) player.refuse('正在匹配中');
  needsFeet(player);
  if (play === Battle.guilds && !guildOf(player)) player.refuse('您还没有加入行会');
  if (!mayFight(player, play)) player.refuse('今日挑战次数已用完');
  waiting.set(player, play);
  if (again) goOn.add(player);
  else goOn.delete(player);
  tellWaiting(player, play, 1);
  const search = player.game.clock.after(SEARCH, () => {
    searches.delete(player);
    waiting.delete(player);
    if (!player.game.has(player)) return;
    tellWaiting(player, play, 0);
    if (isFree(player)) player.attempt(() => begin(player, play as Play));
  });
  searches.set(player, search);
}
const searches = new WeakMap<Player, number>();
function stopSearch(player: Player): void {
  player.game.clock.clear(searches.get(player) ?? 0);
  searches.delete(player);
  waiting.delete(player);
}
export function cancel(player: Player): void {
  const play = waiting.get(player) ?? player.refuse('当前不在匹配中');
  stopSearch(player);
  goOn.delete(player);
  tellWaiting(player, play, 0);
}
function begin(player: Player, play: Play): void {
  // Tickets may have gone while one waited.
  if (!mayFight(player, play)) player.refuse('今日挑战次数已用完');
  use(player, play);
  if (play !== Battle.contest) {
    enterBattle(player, INSTANCES[play]);
    return;
  }
  // Whoever waits for a duel at the same time is the opponent.
  const rival = [...player.game.players.values()].find((one) => waiting.get(one) === play && isFree(one) && mayFight(one, play));
  if (rival) {
    stopSearch(rival);
    tellWaiting(rival, play, 0);
    use(rival, play);
  }
  challenge(player, INSTANCES[play], undefined, rival);
}

// Fighting

export abstract class CrossBattle extends Round {
  protected abstract readonly play: Play;
  override readonly strict = true;
  override readonly worth: number = FELLED;

  protected override welcome(player: Player): void {
    this.tellScore(player);
  }
  protected override scored(): void {
    for (const player of this.players) this.tellScore(player);
  }
  private tellScore(player: Player): void {
    const { felled = 0, points = 0 } = this.entry(player.game.world.person(player)) ?? {};
    player.send(Gamepvp, 126008, { kills: felled, score: points });
  }
  protected override end(player: Player, { won, fled }: Outcome): void {
    const { points = 0 } = this.entry(player.game.world.person(player)) ?? {};
    const record = recordOf(player, this.play);
    const score = points + (won ? WORTH.won : WORTH.lost);
    record.fights++;
    record.wins += Number(won);
    record.score += score;
    // Whoever runs away takes nothing along.
    const itemBean = fled ? [] : prize(player, won ? boxed(duplicate[INSTANCES[this.play]]?.showRewards) : LOST, '跨服战场奖励');
    tellBattles(player);
    if (fled) player.send(Gamepvp, 126016, { type: this.play, result: 0, score, itemBean });
    else this.tellEnd(player, Number(won), score, itemBean);
    if (goOn.has(player) && !fled && mayFight(player, this.play))
      player.game.clock.after(STAYS + SEARCH, () => player.game.has(player) && player.attempt(() => match(player, this.play, true)));
  }
  protected tellEnd(player: Player, result: number, score: number, itemBean: readonly Prize[]): void {
    player.send(Gamepvp, 126016, { type: this.play, result, score, itemBean });
  }
}
/** A battle is entered by being matched for it. */
export const matched = (play: Play, what: Omit<Known, 'enter'>): void =>
  register(INSTANCES[play], { ...what, enter: (player) => match(player, play) });

class Contest extends CrossBattle {
  protected readonly play = Battle.contest;
  override readonly size = 1;
  override readonly duel = true;
}
matched(Battle.contest, { Round: Contest, entrances: FACING });

class GuildWar extends CrossBattle {
  protected readonly play = Battle.guilds;
  override readonly mode = Mode.guild;
}
matched(Battle.guilds, { Round: GuildWar, entrances: FACING });

/** Everybody against everybody: whoever has struck down three has won. */
const TO_WIN = 3;
class Island extends CrossBattle {
  protected readonly play = Battle.island;
  override readonly sides = 0;
  /** Whoever may still choose a blessing, and until when; then which it was. */
  private readonly offers = new Map<Player, number>();
  private readonly blessings = new Map<Player, number>();

  protected override welcome(player: Player): void {
    super.welcome(player);
    const { game } = this.scene;
    const entry = this.entry(game.world.person(player));
    const blessing = this.blessings.get(player);
    if (blessing) player.send(Gamepvp, 126040, blessing);
    if (blessing || !entry) return;
    const known = this.offers.get(player);
    const until = known ?? game.now + CHOICE;
    this.offers.set(player, until);
    // The three seconds begin with the choice.
    entry.since = until;
    player.send(Gamepvp, 126038, { endTime: Math.ceil(until / 1000), buffList: OFFERED });
    if (!known) game.clock.after(CHOICE, () => this.offers.has(player) && this.bless(player, OFFERED[0] ?? 0));
  }
  bless(player: Player, buffId: number): void {
    const { game } = this.scene;
    const spell = this.offers.has(player) && OFFERED.includes(buffId) && Object.values(Buffs).find(({ id }) => id === buffId);
    if (!spell) player.refuse('现在不能选择祝福');
    this.offers.delete(player);
    this.blessings.set(player, buffId);
    player.send(Gamepvp, 126040, buffId);
    const person = game.world.find(player);
    const entry = person?.scene === this.scene && this.entry(person);
    if (!entry) return;
    entry.since = game.now;
    const { skillId: lent, lasts } = buffchoose[buffId] ?? {};
    person.put({ ...spell, stays: !lasts, lasts: lasts ? lasts * 1000 : this.until - game.now }, person);
    const [skillId = 0, level = 0] = splitNum(lent, '#');
    person.lent = { scene: this.scene, skillId, level };
  }
  protected override fell(_victim: Person, by: Person): void {
    const entry = this.entry(by);
    if (entry && entry.felled >= TO_WIN) this.finish(entry.team);
  }
  protected override tellEnd(player: Player, result: number, score: number, itemBean: readonly Prize[]): void {
    player.send(Gamepvp, 126009, { result, score, itemBean, rankBean: ranking(player, this.play) });
  }
}
matched(Battle.island, {
  Round: Island,
  entrances: [
    { x: 14, y: 14 },
    { x: 10, y: 15 },
    { x: 18, y: 14 },
    { x: 14, y: 17 },
  ],
});

/** One of three blessings on the island. */
export function choose(player: Player, buffId: number): void {
  const { round } = player.game.world.person(player).scene;
  if (round instanceof Island) round.bless(player, buffId);
  else player.refuse('现在不能选择祝福');
}
