// The boss that all servers strike: alone with it for two minutes, and ranked by what one has done to it today.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Worldrank } from '../../src/net/modules/worldrank.ts';
import { CAREERS } from '../../src/utils/careers.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { chore } from '../activities/chores.ts';
import { Chore } from '../activities/trialIds.ts';
import { Bag } from '../bag/Bag.ts';
import { battle, challenge } from '../battles/frame.ts';
import { Round } from '../battles/Round.ts';
import { worldPart } from '../game/answers.ts';
import { DAY, today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { postPlaces } from '../mail/places.ts';
import { boxed, prize } from '../mail/prizes.ts';
import { waiting } from '../maps/halls.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { isFamous, ranked } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';

const { activebuttons, duplicate, worldBossReward } = sampleTables();
export const BOSS = 161;
const INSTANCE = 42001;
const { limitTimes, param = '', showRewards } = duplicate[INSTANCE] ?? {};
const [, TIMES = 0] = splitNum(limitTimes, '#');
const PRICES = param.split('&').map((tier) => splitNum(tier, '#'));
const MOST_BOUGHT = PRICES.at(-1)?.[0] ?? 0;
const DIAMONDS = 2;
const PLACES = 100;

const dayStart = (time: number): number => new Date(time).setHours(0, 0, 0, 0);
type Striker = { id: string; sid: number; roleName: string; hurt: number };
/** What everybody has done to it today, and who stood where the day before. */
const world = worldPart('worldBossDay', (game) => ({
  hurts: {} as Record<string, number>,
  last: rowsOf(strikers(game, {}, dayStart(game.now) - DAY)),
}));
const attempts = today('worldBossAttempts', () => ({ left: TIMES, bought: 0 }));

/** The famous of other servers strike it too; their luck changes every day. */
const luck = (name: string, day: number): number => ([...name].reduce((sum, sign) => sum + sign.charCodeAt(0), day / DAY) % 97) / 97;
function strikers(game: Game, hurts: Readonly<Record<string, number>>, day: number): (Striker & { player: Player })[] {
  return ranked(game)
    .map((player, i) => {
      const { id, name, level } = player.role;
      const hurt = isFamous(id) ? Math.round(level ** 2 * (120 + 200 * luck(name, day))) : (hurts[id.toString()] ?? 0);
      return { player, id: id.toString(), sid: 1 + (i % 6), roleName: name, hurt };
    })
    .filter(({ hurt }) => hurt > 0)
    .sort((a, b) => b.hurt - a.hurt);
}
const rowsOf = (places: ReturnType<typeof strikers>): Striker[] => places.map(({ player: _, ...row }) => row);
/** At midnight: places are paid, and the new day begins. */
export function closeDay(game: Game, end: number): void {
  const own = world(game);
  const places = strikers(game, own.hurts, dayStart(end - 1));
  assign(own, { last: rowsOf(places), hurts: {} });
  postPlaces(places, (_, at) => ({
    title: '世界BOSS排行奖励',
    text: `您在世界BOSS当日排行中排名第${at + 1}，特此嘉奖。`,
    items: worldBossReward[Math.min(at, PLACES) + 1]?.item,
  }));
}
export function tellRanking(player: Player, panel: number): void {
  const { game } = player;
  const { hurts, last } = world(game);
  const all: readonly Striker[] = panel === 1 ? strikers(game, hurts, dayStart(game.now)) : last;
  const own = all.findIndex(({ id }) => id === player.role.id.toString());
  player.send(Worldrank, 206002, {
    ...{ panelType: panel, selfRank: own + 1, selfHurt: Long.from(all[own]?.hurt ?? 0) },
    rankBean: all.slice(0, PLACES).map(({ sid, roleName, hurt }, i) => {
      return { rank: i + 1, sid, roleName, hurt: Long.from(hurt), serverName: `翠谷${sid}区` };
    }),
  });
}
export function tellBoss(player: Player): void {
  const { game } = player;
  const { left, bought } = attempts(player);
  const day = dayStart(game.now);
  player.send(Worldrank, 206005, {
    ...{ duplicateId: INSTANCE, duplicateLeftCount: left, duplicateLeftBuyCount: MOST_BOUGHT - bought },
    ...{ historyMaxHurt: Long.from(world(game).hurts[player.role.id.toString()] ?? 0), group: Long.from(player.role.level) },
    ...{ remainingTime: (day + DAY) / 1000, career: 1 + (Math.floor(day / DAY) % CAREERS.length) },
  });
}
export function buyAttempt(player: Player): void {
  const own = attempts(player);
  if (own.bought >= MOST_BOUGHT) player.refuse('今日购买次数已用完');
  const [, price = 0] = PRICES.find(([count = 0]) => count > own.bought) ?? [];
  const bag = new Bag(player);
  bag.pay(DIAMONDS, price);
  bag.tell();
  own.bought++;
  own.left++;
  tellBoss(player);
}

/** Alone with it; draughts help here. */
class Hunt extends Round {
  override readonly sides = 1;
  override readonly size = 1;
  override readonly heals = true;
  private dealt = 0;

  /** What is healed doesn't count against anybody. */
  override hurt(boss: Monster, { player }: Person, hurt: number): void {
    this.dealt += hurt;
    const { game } = boss.scene;
    const { hurts } = world(game);
    const id = player.role.id.toString();
    // What went on past midnight was ranked the day before.
    if (dayStart(this.since) === dayStart(game.now)) hurts[id] = Math.max(hurts[id] ?? 0, this.dealt);
    player.send(Worldrank, 206003, Long.from(this.dealt));
  }
  override felled(): void {
    this.finish();
  }
  protected override end(player: Player): void {
    const worth = Math.floor(Math.log10(this.dealt + 1));
    // What its page shows for a single blow, and more for many.
    const won = worth && `${boxed(showRewards)}&1#${5000 * worth}&3041#${worth}`;
    const itemBean = prize(player, won || undefined, '世界BOSS挑战奖励');
    tellBoss(player);
    player.send(Worldrank, 206004, { duplicateId: INSTANCE, itemBean, hurt: Long.from(this.dealt) });
  }
}
battle(INSTANCE, { Round: Hunt, haunts: waiting(BOSS), enter: strike });
/** Before that no button leads to it. */
const BUTTON = 98;
const struck = chore(Chore.worldBoss, TIMES, (player) => conditionHolds(player, activebuttons[BUTTON]?.showCondition));
export function strike(player: Player): void {
  if (attempts(player).left < 1) player.refuse('今日挑战次数已用完');
  // Who it is today is known before it is seen.
  tellBoss(player);
  challenge(player, INSTANCE);
  attempts(player).left--;
  struck(player);
  tellBoss(player);
}
