// Those who stand about: they lead elsewhere, heal, and call beasts.
import { Cheatcheck } from '../../src/net/modules/cheatcheck.ts';
import { Cure } from '../../src/net/modules/cure.ts';
import { Deliver } from '../../src/net/modules/deliver.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Npc } from '../../src/net/modules/npc.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering } from '../game/answers.ts';
import { domains, wilds } from '../maps/halls.ts';
import { call } from '../npcs/calling.ts';
import { healForMoney, healFree, tellCures } from '../npcs/healing.ts';
import { places } from '../npcs/places.ts';
import { rooms } from '../npcs/rooms.ts';
import { train } from '../npcs/training.ts';
import { door } from '../world/doors.ts';
import { letIn, letToLeaders, measure, needsFeet } from '../world/entering.ts';
import { groundOf } from '../world/ground.ts';
import { led } from '../world/suited.ts';

/** One is used up by each teleport over the map. */
const TOKEN = 407;
/** One is let into them, and out to where one came from. */
const LANDS = [...domains, ...wilds].map(({ id }) => id);

/** Whoever answers a call of her guild comes right in. */
door(
  domains.map(({ id }) => id),
  (player, id) => letToLeaders(player, id),
);

export const deliverAnswers = answers(Deliver, {
  travel(player, id) {
    const place = places[id];
    if (!place) return player.refuse('没有这个传送点');
    if (player.game.world.person(player).dead) player.refuse('死亡状态无法传送');
    if (player.role.level < place.level) player.refuse(`等级达到${place.level}级才能前往`);
    const room = rooms.find((one) => one.place === id);
    if (room) train(player, room);
    else if (LANDS.includes(place.mapId)) {
      needsFeet(player);
      if (wilds.some(({ id }) => id === place.mapId)) measure(player, place.mapId, led);
      letIn(player, place.mapId, 0, place);
    } else player.game.world.travel(player, place);
  },
  travelTo(player, mapId, x, y) {
    const { scene, spot, dead } = player.game.world.person(player);
    const grid = groundOf(mapId)?.grid;
    if (dead) player.refuse('死亡状态无法传送');
    if (mapId !== scene.map.id || !grid?.isFree(x, y) || !grid.connected(grid.at(spot.x, spot.y), grid.at(x, y)))
      player.refuse('无法传送到那里');
    const bag = new Bag(player);
    bag.take(TOKEN, 1);
    bag.tell();
    player.game.world.travel(player, { mapId, x, y });
  },
});
export const cureAnswers = answers(Cure, { healFree });
export const paidCureAnswers = answers(MapModule, { healForMoney });
export const curesEntering = entering('features', tellCures);
export const callAnswers = answers(Npc, { callBoss: call });
/** The server judges each step anyway. */
export const reportAnswers = answers(Cheatcheck, { report: () => {} });
