// Skills, what lies on the ground, and the ways back to life.
import { Fight } from '../../src/net/modules/fight.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { Revival } from '../../src/tables/maps.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { post } from '../mail/letters.ts';
import { hasRight } from '../roles/grown.ts';
import { revivals } from '../roles/life.ts';
import { sampleTables } from '../tables.ts';
import { bossTimes } from '../world/bossTimes.ts';
import { cast } from '../world/casting.ts';
import { gather, pickUp } from '../world/drops.ts';
import { gatherAt } from '../world/gathering.ts';
import { fallen } from '../world/Person.ts';

const { map: rows } = sampleTables();
const DIAMONDS = 2;
const ON_THE_SPOT = 2;

function revive(player: Player, way: number): void {
  const { world } = player.game;
  const person = world.person(player);
  // Her page has missed that she stands.
  if (!person.dead) person.tellStanding();
  // In a battle one stands up by itself.
  if (!person.dead || person.round) return;
  const { revival } = person.scene.map;
  if (revival === Revival.entrance) player.refuse('请等待复活');
  if (revival === Revival.town && way === ON_THE_SPOT) player.refuse('此地只能回城复活');
  if (way !== ON_THE_SPOT) {
    world.wake(person);
    return;
  }
  const today = revivals(player);
  if (!person.freeRevivals) {
    const [first = 0, more = 0, most = 0] = splitNum(rows[person.scene.map.id]?.hereReliveCost, '#');
    const bag = new Bag(player);
    bag.pay(DIAMONDS, Math.min(first + more * today.taken, most));
    bag.tell();
  }
  today.taken++;
  person.stand();
}

fallen.push(({ player, killer, scene }) => {
  if (player.isCutOff) post(player, { title: '连接中断', text: `连接中断时，您在${scene.map.name}被${escapeMarkup(killer)}击倒。` });
});

export const fightAnswers = answers(Fight, {
  cast: (player, skillId, target, x, y) => void cast(player.game.world.person(player), skillId, target, x, y),
  /** The client fights by itself; the server judges each strike all the same. */
  tellAutoFight: () => {},
});
export const mapAnswers = answers(MapModule, {
  pickUp: (player, lid) => pickUp(player.game.world.person(player), lid),
  revive,
  gather: gatherAt,
  setFightMode(player, mode) {
    if (![0, 1, 2, 4, 6, 7].includes(mode)) player.refuse('没有这个模式');
    const person = player.game.world.person(player);
    if (person.imposedMode !== undefined) player.refuse('该地图无法切换模式!');
    person.life.mode = mode;
    player.send(MapModule, 67022, mode);
  },
  askBossTimes(player, mapId) {
    const { scene } = player.game.world.person(player);
    if (scene.map.id !== mapId) player.refuse('不在该地图');
    player.send(MapModule, 67075, bossTimes(scene));
  },
  letPetPickUp(player, lids) {
    if (!hasRight(player, 'pet')) player.refuse('宠物尚不能拾取');
    gather(player.game.world.person(player), lids);
  },
});
