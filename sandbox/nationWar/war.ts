// The nation war: hours that come round again, cities that camps take from each other, offices, and the fight for the main city.
import { Long } from '../../src/net/Long.ts';
import { Country } from '../../src/net/modules/country.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { giveAll } from '../bag/giveAll.ts';
import { tellEverybody, worldPart } from '../game/answers.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import { onceAGame, regularly } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { capital } from '../maps/capital.ts';
import { strengthOf } from '../roles/attributes.ts';
import { ranked } from '../roles/everybody.ts';
import { powerOfAll } from '../roles/growth.ts';
import { lately } from '../roles/lately.ts';
import { hunts } from '../roles/tasks.ts';
import { figureOf } from '../roles/wardrobe.ts';
import { sampleTables } from '../tables.ts';
import { letIn, measure, needsFeet } from '../world/entering.ts';
import { watchers } from '../world/Monster.ts';
import { type Fit, lasting } from '../world/suited.ts';
import { arrivals } from '../world/World.ts';
import { COMMONER, campOf, inCamp, scoreOf, soldier, soldiers } from './camps.ts';
import { CAMPS } from './errands.ts';
import { win } from './evening.ts';

const { guanzhi } = sampleTables();
const [FIRST_CITY, CITIES] = [8001, 43];
const MINUTE = 60_000;
/** Signing up, a pause, choosing a camp; then it all begins anew. */
const HOURS = { signing: 5 * MINUTE, choosing: 6 * MINUTE, whole: 10 * MINUTE };
const [EMPEROR, BY_SCORE, FIRST_GIVEN, LAST_GIVEN] = [1, 3, 4, 5];
const [RANKED, LONGEST_NOTICE] = [50, 120];
const [PER_GUARD, PER_CITY] = [10, 200];
/** Who fells it takes the city. */
const KEEPER = 151;

const world = worldPart('nationWar', () => ({
  cities: Array.from({ length: CITIES }, (_, i) => ({
    mapId: FIRST_CITY + i,
    camp: i < CAMPS.length ? i + 1 : i === CAMPS.length ? 0 : (i * 5) % (CAMPS.length + 1),
    event: i % 5 === 4 ? 1 + (i % 7) : 0,
  })),
  /** By camp, then by office: the role's decimal id. */
  given: {} as Record<number, Record<number, string>>,
  notices: {} as Record<number, string>,
}));
const salary = today('warSalary', () => ({ drawn: false }));
const members = (game: Game, camp: number): Player[] => [...game.players.values()].filter((one) => campOf(one) === camp);

// Hours

/** Whoever can't come yet hears nothing of the war. */
const RIPE = 40;
export function tellHours(player: Player): void {
  if (player.role.level < RIPE) return;
  const { attends, camp } = soldier(player);
  const { now } = player.game;
  const missed = !attends && now % HOURS.whole > HOURS.signing;
  // Whoever is too late hears of the next round.
  const begin = (Math.floor(now / HOURS.whole) + Number(missed)) * HOURS.whole;
  const at = (ms: number) => Math.floor((begin + ms) / 1000);
  player.send(Country, 201002, {
    ...{ hasAttend: attends, campNumber: camp, beginTimes: at(0), attendEndTimes: at(HOURS.signing) },
    ...{ selectCampBeginTimes: at(HOURS.choosing), selectCampEndTimes: at(HOURS.whole), endTimes: at(HOURS.whole) },
  });
}
/** Its bounds belong to the phase before, for the client as well. */
const PAST = 500;
/** Everybody hears of the next phase. */
export const keepHours = onceAGame((game) => {
  for (const begin of [0, HOURS.signing, HOURS.choosing]) regularly(game, HOURS.whole, begin + PAST, () => tellEverybody(game, tellHours));
});
export function signUp(player: Player): void {
  if (player.role.level < RIPE) player.refuse(`等级达到${RIPE}级后可参加国战`);
  if (player.game.now % HOURS.whole > HOURS.signing) player.refuse('当前不在报名时间内');
  if (soldier(player).attends) player.refuse('您已报名');
  soldier(player).attends = true;
  tellHours(player);
}
export function chooseCamp(player: Player, camp: number): void {
  const own = soldier(player);
  if (player.game.now % HOURS.whole < HOURS.choosing) player.refuse('当前不在选择阵营时间内');
  if (!own.attends) player.refuse('您尚未报名');
  if (own.camp) player.refuse('您已加入阵营');
  if (!CAMPS[camp - 1]) player.refuse('没有这个阵营');
  own.camp = camp;
  tellHours(player);
  player.game.world.find(player)?.appear();
}

// Cities

export const tellCities = (player: Player): void => player.send(Country, 201005, world(player.game).cities);
export function tellCamps(player: Player): void {
  const { cities } = world(player.game);
  const people = soldiers(player.game);
  player.send(
    Country,
    201007,
    CAMPS.map((_, i) => {
      const cityCount = cities.filter(({ camp }) => camp === i + 1).length;
      const totalScore = 100 * cityCount + inCamp(player.game, i + 1, people).reduce((sum, one) => sum + scoreOf(one), 0);
      return { camp: i + 1, cityCount, totalScore };
    }),
  );
}
/** Guards fall in seconds, but stand together; the keeper takes his time. */
const defending: Fit = (beast, who) => (beast.leads ? lasting(1.5, 40) : lasting(0.1, 60))(beast, who);
export function enterWar(player: Player): void {
  if (!campOf(player)) player.refuse('请先报名并加入一个阵营');
  needsFeet(player);
  measure(player, capital.id, defending);
  letIn(player, capital.id);
}
hunts.push((player) => {
  if (player.game.world.find(player)?.scene.map.id === capital.id) win(player, PER_GUARD);
});
watchers.push(({ id, dead, scene, beast }, owner) => {
  if (!dead || !owner || scene.map.id !== capital.id || beast.look.id !== KEEPER) return;
  const camp = campOf(owner.player);
  const city = world(scene.game).cities.find(({ mapId }) => mapId === capital.id);
  if (!city || !camp) return;
  city.camp = camp;
  win(owner.player, PER_CITY);
  scene.tell(Country, 201017, { lid: id, ownerCamp: camp });
  for (const { player } of scene.people) {
    tellCities(player);
    tellCamps(player);
  }
});

// Offices

/** The three who have won most, then whom the emperor has chosen. */
function officesOf(game: Game, camp: number, all = inCamp(game, camp)): Map<string, number> {
  const offices = new Map(all.slice(0, BY_SCORE).map(({ role }, i) => [role.id.toString(), i + 1]));
  for (const [office, id] of Object.entries(world(game).given[camp] ?? {})) if (!offices.has(id)) offices.set(id, Number(office));
  return offices;
}
const officeOf = (player: Player): number => officesOf(player.game, campOf(player)).get(player.role.id.toString()) ?? COMMONER;
const soldierOf = (player: Player): number => campOf(player) || player.refuse('您尚未加入阵营');
const emperorOf = (player: Player): number => {
  const camp = soldierOf(player);
  return officeOf(player) === EMPEROR ? camp : player.refuse('皇帝才有权操作');
};

export function tellCamp(player: Player): void {
  const { game } = player;
  const camp = campOf(player);
  if (!camp) return;
  const all = inCamp(game, camp);
  const offices = officesOf(game, camp, all);
  player.send(Country, 201010, {
    ...{ ca: camp, kn: all[0]?.role.name, an: world(game).notices[camp], hasDraw: salary(player).drawn },
    topPlayerInfoList: all.slice(0, 3).map((one) => {
      const { shield, hat, ...look } = figureOf(one);
      return { ...look, level: one.role.level, dunPai: shield, douLi: hat };
    }),
    playerList: all.slice(0, RANKED).map(({ role }) => ({
      ...{ rid: role.id, na: role.name, lv: role.level, ca: role.career },
      ...{ po: offices.get(role.id.toString()) ?? COMMONER, ol: [...game.players.values()].some((one) => one.role.id.equals(role.id)) },
    })),
  });
}
export function appoint(player: Player, id: Long, office: number): void {
  const camp = emperorOf(player);
  if (office < FIRST_GIVEN || office > LAST_GIVEN) player.refuse('该官职不可任命');
  const chosen = inCamp(player.game, camp).find(({ role }) => role.id.equals(id)) ?? player.refuse('该玩家不在本国');
  if (officeOf(chosen) <= BY_SCORE) player.refuse('该玩家已有更高官职');
  const all = world(player.game).given;
  all[camp] ??= {};
  const given = all[camp];
  const before = inCamp(player.game, camp).find(({ role }) => role.id.toString() === given[office]);
  if (before === chosen) player.refuse('该玩家已担任此官职');
  for (const [other, holder] of Object.entries(given)) if (holder === id.toString()) delete given[Number(other)];
  given[office] = id.toString();
  const old = before && { rid2: before.role.id, po2: officeOf(before) };
  for (const one of members(player.game, camp)) one.send(Country, 201012, { rid1: id, po1: office, ...old });
  const scene = player.game.world.sceneOf(capital.id);
  const worn = signs(player.game);
  for (const { role } of [chosen, ...(before ? [before] : [])])
    scene.tell(MapModule, 67013, { lid: role.id, campType: worn.get(role.id.toString()) ?? 0 });
}
export function drawSalary(player: Player): void {
  soldierOf(player);
  if (salary(player).drawn) player.refuse('今日奖励已领取');
  giveAll(player, guanzhi[officeOf(player)]?.reward);
  salary(player).drawn = true;
  player.send(Country, 201016, undefined);
}
export function publish(player: Player, text: string): void {
  const camp = emperorOf(player);
  if (text.length > LONGEST_NOTICE) player.refuse('公告过长');
  world(player.game).notices[camp] = text;
  for (const one of members(player.game, camp)) one.send(Country, 201015, text);
}
/** The general's sign that officers wear in the war: the camp of each, by the role's decimal id. */
function signs(game: Game): Map<string, number> {
  const people = soldiers(game);
  return new Map(
    CAMPS.flatMap((_, i) => [...officesOf(game, i + 1, inCamp(game, i + 1, people)).keys()].map((id) => [id, i + 1] as const)),
  );
}
arrivals.push(({ id: own, scene, player }) => {
  if (scene.map.id !== capital.id) return;
  const all = signs(scene.game);
  for (const { id } of scene.people) {
    const campType = all.get(id.toString());
    if (!campType) continue;
    if (id.equals(own)) scene.tell(MapModule, 67013, { lid: id, campType });
    else player.send(MapModule, 67013, { lid: id, campType });
  }
});
const power = lately((one) => powerOfAll(one));
const attack = lately((one) => strengthOf(one).attack[1]);
/** Whoever holds an office, camp by camp. */
export function tellOfficers(player: Player): void {
  const { game } = player;
  const people = soldiers(game);
  const all = CAMPS.flatMap((_, i) => {
    const own = inCamp(game, i + 1, people);
    const offices = officesOf(game, i + 1, own);
    return own.flatMap((one) => {
      const office = offices.get(one.role.id.toString());
      return office ? [{ ca: i + 1, po: office, na: one.role.name, lv: one.role.level, power: Long.from(power(one)) }] : [];
    });
  });
  player.send(
    Country,
    201024,
    all.sort((a, b) => a.ca - b.ca || a.po - b.po),
  );
}
/** By the strength of each; the headlines name the first three. */
export function tellRanking(player: Player): void {
  const all = ranked(player.game)
    .map((one) => ({ one, value: attack(one) }))
    .sort((a, b) => b.value - a.value || b.one.role.level - a.one.role.level);
  const wire = ({ one, value }: (typeof all)[number]) => {
    const { shield, hat, fashionCloth, fashionWeapon, ...look } = figureOf(one);
    return {
      ...{ ...look, dp: shield, douLi: hat, fc: fashionCloth, fwea: fashionWeapon },
      ...{ rid: one.role.id, name: one.role.name, lv: one.role.level, atkValue: Long.from(value) },
    };
  };
  const ranking = all.slice(0, RANKED).map(wire);
  player.send(Country, 201022, { rankInfoList: ranking, officeHistoryList: ranking.slice(0, 3) });
}
