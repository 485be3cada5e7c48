// Calls for help among the members of a guild, until their monster has fallen.
import { Long } from '../../src/net/Long.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Union } from '../../src/net/modules/union.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { departures } from '../game/presence.ts';
import { prize } from '../mail/prizes.ts';
import { needsRoad } from '../npcs/places.ts';
import { DOMAINS } from '../tables/mapPlay/domains.ts';
import { sampleTables } from '../tables.ts';
import { beastOf } from '../world/beasts.ts';
import { letBeside } from '../world/entering.ts';
import { helps, watchers } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { place } from '../world/place.ts';
import type { Scene } from '../world/Scene.ts';
import { visitOf } from '../world/visits.ts';
import { arrivals } from '../world/World.ts';
import { areBrothers, guildOf, onlineOf, partings } from './guilds.ts';

const { global, mapPlay } = sampleTables();
/** Of each item, for one help. */
const GAIN = 20;
/** Milliseconds until a call is over. */
const LASTS = 600_000;

/** Whoever answers these is taken there; others walk. */
const TAKEN = [6, 7, 8, 9];
const Kind = { field: 1, altar: 2, rescue: 8, hall: 10 } as const;
const ALTAR = 11;
/** Instances from which the guild can be called: whoever may not come is refused. */
export const rescues = new Map<number, (player: Player) => void>();
/** The kind of call that fits where the seeker stands. */
function kindOf(player: Player): number {
  const { duplicateId = 0 } = visitOf(player) ?? {};
  if (duplicateId) return rescues.has(duplicateId) ? Kind.rescue : player.refuse('此处无法求援');
  const play = mapPlay[place(player).mapId];
  if (!play || play.mapType === DOMAINS) return Kind.field;
  return play.mapType === ALTAR ? Kind.altar : Kind.hall;
}

type Call = { recordId: Long; kind: number; seeker: Person; mapId: number; monsterId: number; monster: Long; x: number; y: number } & {
  scene: Scene;
  helpers: Player[];
};
const calls = new WeakMap<Game, Call[]>();
const callsOf = (game: Game): Call[] => calls.get(game) ?? [];
const helped = today('helped', (): Record<number, number> => ({}));
const renownOf = (player: Player) => Object.entries(helped(player)).map(([kind, n]) => ({ assistType: Number(kind), AlreadyCount: n }));
const view = ({ recordId, kind, seeker, mapId, monsterId, monster, x, y }: Call) => ({
  ...{ recordId, assistType: kind, seekerId: seeker.id, seekerName: seeker.name, assistMapId: mapId },
  ...{ assistMonsterId: monsterId, x, y, uniqueMid: monster },
});
/** Nobody is called to a beast so many levels above her own. */
const ABOVE = 10;
const canHelp = (player: Player, { seeker, monsterId }: Call): boolean =>
  seeker.player === player || (beastOf(monsterId)?.level ?? 0) - player.role.level < ABOVE;
const change = (call: Call, type: number): void => {
  const { player } = call.seeker;
  const guild = guildOf(player);
  for (const one of guild ? onlineOf(guild, player.game) : []) if (canHelp(one, call)) one.send(Union, 23091, { type, infos: view(call) });
};

export function tellCalls(player: Player): void {
  const guild = guildOf(player);
  const infos = callsOf(player.game).filter((call) => guild && guildOf(call.seeker.player) === guild && canHelp(player, call));
  player.send(Union, 23087, { infos: infos.map(view), renownList: renownOf(player) });
}
export function callForHelp(player: Player, _kind: number, mapId: number, monsterId: number, monster: Long): void {
  const { game } = player;
  if (!guildOf(player)) player.refuse('您还没有行会');
  if (place(player).mapId !== mapId) player.refuse('请在当前地图求援');
  const kind = kindOf(player);
  const answered = callsOf(game).find(({ helpers }) => helpers.includes(player));
  // There the button that calls also takes one's help back.
  if (answered && (kind === Kind.altar || kind === Kind.rescue)) {
    leave(player, answered);
    return;
  }
  if (callsOf(game).some(({ seeker }) => seeker.player === player)) player.refuse('已经发出求援，请稍候');
  call(game.world.person(player), kind, monsterId, monster);
  player.notice('已向行会成员求援');
}
export function call(seeker: Person, kind: number, monsterId: number, monster: Long): void {
  const { scene, spot } = seeker;
  const { game, map } = scene;
  const { x, y } = scene.find(monster)?.spot ?? spot;
  const made: Call = { recordId: game.nextId(), kind, seeker, mapId: map.id, scene, monsterId, monster, x, y, helpers: [] };
  calls.set(game, [...callsOf(game), made]);
  change(made, 1);
  game.clock.after(LASTS, () => end(game, made));
}
function end(game: Game, call: Call): void {
  if (!callsOf(game).includes(call)) return;
  calls.set(
    game,
    callsOf(game).filter((one) => one !== call),
  );
  change(call, 2);
  if (call.helpers.length) for (const mark of marksOf(call, true)) call.scene.tell(MapModule, 67014, mark);
  for (const helper of call.helpers) release(helper);
}
/** She strikes for herself again. */
function release(helper: Player): void {
  const person = helper.game.world.find(helper);
  if (person) helps.delete(person);
  tellState(helper);
}
/** Whoever leaves the game or the guild neither calls nor helps any more. */
function withdraw(player: Player): void {
  for (const call of callsOf(player.game)) {
    if (call.seeker.player === player) end(player.game, call);
    else if (call.helpers.includes(player)) leave(player, call);
  }
}
for (const leaving of [departures, partings]) leaving.push(withdraw);
function tellState(helper: Player, call?: Call): void {
  helper.send(Union, 23089, {
    ...{ seekerId: call?.seeker.id ?? Long.Zero, seekerName: call?.seeker.name ?? '', recordId: call?.recordId ?? Long.Zero },
    ...{ assisType: call ? 1 : 0, renownList: renownOf(helper) },
  });
}
/** Who calls, and who helps; nobody any more once it is over. */
const marksOf = ({ seeker, helpers }: Call, over = false) => [
  { lid: seeker.id, state: over ? 0 : 2, assistTargetId: Long.Zero },
  ...helpers.map(({ role }) => ({ lid: role.id, state: over ? 0 : 1, assistTargetId: over ? Long.Zero : seeker.id })),
];
arrivals.push(({ id, scene, player }) => {
  for (const call of callsOf(scene.game)) {
    // Whoever has gone elsewhere needs no help there any more.
    if (call.seeker.player === player && call.scene !== scene) end(scene.game, call);
    if (call.scene !== scene || !call.helpers.length) continue;
    const marks = marksOf(call);
    // Those who are there see only now who has come.
    const takesPart = marks.some(({ lid }) => lid.equals(id));
    for (const mark of marks)
      if (takesPart) scene.tell(MapModule, 67014, mark);
      else player.send(MapModule, 67014, mark);
  }
});
function join(player: Player, call: Call): void {
  const before = callsOf(player.game).find(({ helpers }) => helpers.includes(player));
  if (before && before !== call) leave(player, before);
  if (!call.helpers.includes(player)) call.helpers.push(player);
  for (const mark of marksOf(call)) call.scene.tell(MapModule, 67014, mark);
  helps.set(player.game.world.person(player), call.seeker);
  tellState(player, call);
}
function leave(player: Player, call: Call): void {
  call.helpers.splice(call.helpers.indexOf(player), 1);
  const marks = [{ lid: player.role.id, state: 0, assistTargetId: Long.Zero }, ...(call.helpers.length ? [] : marksOf(call, true))];
  for (const mark of marks) call.scene.tell(MapModule, 67014, mark);
  release(player);
  player.notice('已取消协助');
}
function callThat(player: Player, is: (call: Call) => boolean): Call {
  const call = callsOf(player.game).find(is) ?? player.refuse('该求援已结束');
  const { seeker, scene } = call;
  if (seeker.player === player) player.refuse('您无法协助自己');
  if (!areBrothers(seeker.player, player)) player.refuse('您不在对方的行会中');
  if (!scene.people.has(seeker)) player.refuse('对方已离开求援地点');
  return call;
}
export function help(player: Player, recordId: Long): void {
  const call = callThat(player, (one) => one.recordId.equals(recordId));
  if (place(player).mapId !== call.mapId) player.refuse('请先前往求援地图');
  join(player, call);
}
export function helpBeside(player: Player, seekerId: Long, _mapId: number, _monster: Long, kind: number): void {
  const call = callThat(player, (one) => one.seeker.id.equals(seekerId) && one.kind === kind && TAKEN.includes(kind));
  const admits = rescues.get(visitOf(call.seeker.player)?.duplicateId ?? 0);
  if (admits) admits(player);
  else needsRoad(player, call.mapId);
  letBeside(player, call.seeker);
  join(player, call);
}
/** So many helps of a kind bring something each day. */
function reward(helper: Player, kind: number): void {
  const rule = String(global[GlobalId.assistRewards]?.value ?? '')
    .split('&')
    .map((entry) => splitNum(entry, '#'))
    .find(([one]) => one === kind);
  const [, itemId = 0, most = 0] = rule ?? [];
  const done = helped(helper)[kind] ?? 0;
  if (done >= most) return;
  helped(helper)[kind] = done + 1;
  helper.send(Union, 23108, { itemBean: prize(helper, `${itemId}#${GAIN}`, '协助奖励') });
}
watchers.push((monster) => {
  if (!monster.dead) return;
  const { game } = monster.scene;
  const call = callsOf(game).find((one) => one.monster.equals(monster.id) || (one.monster.isZero() && one.scene === monster.scene));
  if (!call) return;
  for (const helper of call.helpers) if (game.world.find(helper)?.scene === call.scene) reward(helper, call.kind);
  end(game, call);
});
