// What comes by the clock and is told to everybody: a leader from outside at half past, a shop for a while at each full hour.
import { assign } from '../../src/engine/assign.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { CALLED_SHOP, RAIDER } from '../activities/announced.ts';
import { selling } from '../activities/sold.ts';
import { entering, tellEverybody } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import { hourly } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { places } from '../npcs/places.ts';
import { sampleTables } from '../tables.ts';
import { type Monster, watchers } from '../world/Monster.ts';

const { activitys, global } = sampleTables();
const OPEN = 20 * 60;
const seconds = Number(global[GlobalId.specialBossStay]?.value);
/** Where the second button of the call leads. */
const [, teleport = 0] = splitNum(global[GlobalId.specialBossButtons]?.value?.split('&')[1], '#');
const lair = places[teleport] ?? places[7];

/** `born` and `closes` in server seconds, 0 for nothing. */
type Now = { born: number; raider: Monster | undefined; closes: number };
const states = new WeakMap<Game, Now>();
selling.push((player, { id }) => {
  const closes = states.get(player.game)?.closes ?? 0;
  if (String(activitys[CALLED_SHOP]?.param) === String(id) && closes * 1000 <= player.game.now) player.refuse('集市尚未开张');
});
/** Only to those who may follow the call. */
function tellRaid(player: Player, born: number): void {
  if (lair && player.role.level >= lair.level) player.send(Activity, 4017, born);
}
const tellShop = (player: Player, endTime: number) => player.send(Activity, 4016, [{ activityId: CALLED_SHOP, endTime }]);

function raid(game: Game, state: Now): void {
  if (!lair) return;
  const scene = game.world.sceneOf(lair.mapId);
  const raider = scene.call(RAIDER, lair);
  assign(state, { raider, born: Math.floor(game.now / 1000) });
  tellEverybody(game, (one) => tellRaid(one, state.born));
  game.clock.after(seconds * 1000, () => {
    if (raider) scene.dismiss(raider);
    if (state.raider === raider) state.born = 0;
  });
}
watchers.push((leader) => {
  const { game } = leader.scene;
  const state = states.get(game);
  if (!leader.dead || !state?.born || state.raider !== leader) return;
  state.born = 0;
  tellEverybody(game, (one) => tellRaid(one, 0));
});
function begin(game: Game): Now {
  const state: Now = { born: 0, raider: undefined, closes: 0 };
  states.set(game, state);
  hourly(game, 30, () => raid(game, state));
  hourly(game, 0, () => {
    state.closes = Math.floor(game.now / 1000) + OPEN;
    tellEverybody(game, (one) => tellShop(one, state.closes));
  });
  return state;
}
export const announcedEntering = entering('features', (player) => {
  const { game } = player;
  const { born, closes } = states.get(game) ?? begin(game);
  if (born) tellRaid(player, born);
  if (closes * 1000 > game.now) tellShop(player, closes);
});
