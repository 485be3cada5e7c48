// The boss that all servers strike: alone with it for two minutes, and ranked by what one has done to it today.
import { assign } from '../../src/engine/assign.ts';
import { Long } from '../../src/net/Long.ts';
import { Worldrank } from '../../src/net/modules/worldrank.ts';
import { CAREERS } from '../../src/utils/careers.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { battle, challenge } from '../battles/frame.ts';
import { prize } from '../battles/prizes.ts';
import { Round } from '../battles/Round.ts';
import { part, worldPart } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { waiting } from '../maps/halls.ts';
import { everybody } from '../roles/everybody.ts';
import { sampleTables } from '../tables.ts';
import type { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';

const { duplicate, worldBossReward } = sampleTables();
export const BOSS = 161;
const INSTANCE = 42001;
const { limitTimes, param = '' } = duplicate[INSTANCE] ?? {};
const [, TIMES = 0] = splitNum(limitTimes, '#');
const PRICES = param.split('&').map((tier) => splitNum(tier, '#'));
const MOST_BOUGHT = PRICES.at(-1)?.[0] ?? 0;
const DIAMONDS = 2;
const DAY = 86_400_000;
const PLACES = 100;

const periodOf = (game: Game): number => new Date(game.now).setHours(0, 0, 0, 0);
type Hurts = Record<string, number>;
const world = worldPart('worldBoss', (game) => ({ period: periodOf(game), now: {} as Hurts, last: {} as Hurts }));
const attempts = today('worldBossAttempts', () => ({ left: TIMES, bought: 0 }));
const rewarded = part('worldBoss', () => ({ period: 0 }));

function periods(game: Game) {
  const own = world(game);
  const period = periodOf(game);
  if (own.period !== period) assign(own, { last: own.period === period - DAY ? own.now : {}, now: {}, period });
  return own;
}
/** The famous of other servers strike it too; their luck changes every day. */
const luck = (name: string, period: number): number => ([...name].reduce((sum, sign) => sum + sign.charCodeAt(0), period / DAY) % 97) / 97;
function ranking(game: Game, last: boolean) {
  const { now, last: before, period } = periods(game);
  const hurts = last ? before : now;
  const played = new Set(game.saved.accounts.flatMap(({ roles }) => roles.map(({ id }) => id.toString())));
  return everybody(game)
    .map(({ role }, i) => {
      const id = role.id.toString();
      const guest = Math.round(role.level ** 2 * (120 + 200 * luck(role.name, last ? period - DAY : period)));
      return { id, sid: 1 + (i % 6), roleName: role.name, hurt: played.has(id) ? (hurts[id] ?? 0) : guest };
    })
    .filter(({ hurt }) => hurt > 0)
    .sort((a, b) => b.hurt - a.hurt);
}
export function tellRanking(player: Player, panel: number): void {
  const all = ranking(player.game, panel !== 1);
  const own = all.findIndex(({ id }) => id === player.role.id.toString());
  player.send(Worldrank, 206002, {
    ...{ panelType: panel, selfRank: own + 1, selfHurt: Long.from(all[own]?.hurt ?? 0) },
    rankBean: all.slice(0, PLACES).map(({ sid, roleName, hurt }, i) => {
      return { rank: i + 1, sid, roleName, hurt: Long.from(hurt), serverName: `翠谷${sid}区` };
    }),
  });
}
export function tellBoss(player: Player): void {
  const { now, period } = periods(player.game);
  const { left, bought } = attempts(player);
  payPlace(player);
  player.send(Worldrank, 206005, {
    ...{ duplicateId: INSTANCE, duplicateLeftCount: left, duplicateLeftBuyCount: MOST_BOUGHT - bought },
    ...{ historyMaxHurt: Long.from(now[player.role.id.toString()] ?? 0), group: Long.from(player.role.level) },
    ...{ remainingTime: (period + DAY) / 1000, career: 1 + (Math.floor(period / DAY) % CAREERS.length) },
  });
}
/** Yesterday's place is paid by letter, once. */
function payPlace(player: Player): void {
  const { period } = periods(player.game);
  const own = rewarded(player);
  if (own.period === period) return;
  own.period = period;
  const place = 1 + ranking(player.game, true).findIndex(({ id }) => id === player.role.id.toString());
  const items = worldBossReward[Math.min(place, PLACES + 1)]?.item;
  if (place && items) post(player, { title: '世界BOSS排行奖励', text: `昨日您在世界BOSS中排名第${place}，特此嘉奖。`, items });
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
    const { now } = periods(boss.scene.game);
    const id = player.role.id.toString();
    now[id] = Math.max(now[id] ?? 0, this.dealt);
    player.send(Worldrank, 206003, Long.from(this.dealt));
  }
  override felled(): void {
    this.finish();
  }
  protected override end(player: Player): void {
    const worth = Math.floor(Math.log10(this.dealt + 1));
    const won = `1#${20_000 * (worth + 1)}&3041#${2 + 2 * worth}&3042#${1 + worth}${worth > 4 ? '&3005#3&93901#2' : ''}`;
    const itemBean = prize(player, won, '世界BOSS挑战奖励');
    tellBoss(player);
    player.send(Worldrank, 206004, { duplicateId: INSTANCE, itemBean, hurt: Long.from(this.dealt) });
  }
}
battle(INSTANCE, { Round: Hunt, haunts: waiting(BOSS), enter: strike });
export function strike(player: Player): void {
  if (attempts(player).left < 1) player.refuse('今日挑战次数已用完');
  challenge(player, INSTANCE);
  attempts(player).left--;
  tellBoss(player);
}
