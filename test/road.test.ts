// The road that every player takes, in real browsers and with real touches.
import { expect, vi } from 'vitest';
import { Bag } from '../sandbox/bag/Bag.ts';
import type { Player } from '../sandbox/game/Player.ts';
import { gainExp, growth } from '../sandbox/roles/growth.ts';
import { equipmentId } from '../sandbox/tables/tiers.ts';
import { lying } from '../sandbox/world/drops.ts';
import type { Person } from '../sandbox/world/Person.ts';
import { place } from '../sandbox/world/place.ts';
import { MapModule } from '../src/net/modules/map.ts';
import { type Door, journey, PATIENCE, part, tipButton, type Visitor } from './browser.ts';

/** Experience for all that can be worn. */
const GROWN = 1e8;
const SWORD = equipmentId(1, 1, 1);
const POTION = 3001;

function personOf({ site: { game } }: Door, account: string): Person {
  const roles = game.saved.accounts.find(({ name }) => name === account)?.roles ?? [];
  const player = [...game.players.values()].find(({ role }) => roles.includes(role)) as Player;
  return game.world.person(player);
}
/** As if a beast had fallen beside her. */
function drop({ player, scene, spot, id: owner }: Person, itemId: number): void {
  const at = scene.emptyNear(spot);
  const one = { lid: player.game.nextId(), itemId, count: 1, spot: at, from: at, owner, at: player.game.now };
  scene.drops.set(one.lid.toString(), one);
  scene.tell(MapModule, 67002, { addItems: [lying(one)] });
}
function fell(person: Person): void {
  person.life.hp = 0;
  person.scene.bury([person], person);
}
/** Stands before a portal and walks into it with the finger held. */
async function travel(
  visitor: Visitor,
  person: Person,
  from: { x: number; y: number },
  [dx, dy]: [number, number],
  to: number,
): Promise<void> {
  const { player } = person;
  const { mapId, x, y } = place(player);
  if (x !== from.x || y !== from.y) player.game.world.travel(player, { ...from, mapId });
  await visitor.until(`(({ gridX, gridY } = {}) => gridX === ${from.x} && gridY === ${from.y})(client.emIns.firstPlayer?.gameObject)`);
  await pressGround(visitor, dx, dy);
  await vi.waitFor(() => expect(place(player).mapId).toBe(to), PATIENCE);
  await visitor.page.mouse.up();
  await visitor.until(`client.gd.map.curMapId === ${to} && client.emIns.firstPlayer`);
}
const bagCell = (itemId: number) => `(() => {
  const item = Object.values(client.gd.bag.bagDic).find((one) => one.itemId === ${itemId});
  return item && client.uim.getUI(541)?.itemList.row(item.gridIndex);
})()`;
/** A place of the map, so many cells from the own one. */
async function pressGround({ page }: Visitor, dx: number, dy: number): Promise<void> {
  const { x, y } = (await page.evaluate(`(() => {
    const { scrollX, scrollY, curscale } = client.gameSceneManager, { gridX, gridY } = client.emIns.firstPlayer.gameObject;
    const scale = (curscale * stage.pixels) / devicePixelRatio;
    return { x: ((gridX + ${dx} + 0.5) * 48 + scrollX) * scale, y: ((gridY + ${dy} + 0.5) * 32 + scrollY) * scale };
  })()`)) as { x: number; y: number };
  await page.mouse.move(x, y);
  await page.mouse.down();
}

journey('walks, fights by herself, gathers, wears, drinks, travels, falls and goes on', async (visitor, door) => {
  const { page } = visitor;
  await visitor.enter();
  const person = personOf(door, 'traveller');
  const { player } = person;

  // Past the fence, with the finger held on the other side of it.
  const from = { ...person.spot };
  await pressGround(visitor, -4, -3);
  await vi.waitFor(() => expect(Math.hypot(person.spot.x - from.x, person.spot.y - from.y)).toBeGreaterThan(3), PATIENCE);
  await page.mouse.up();

  const before = new Bag(player).items.length;
  await visitor.tapOn(part('grp_auto'));
  await visitor.until('client.uim.getUI(220).isFighting');
  gainExp(person.player, GROWN);
  drop(person, SWORD);
  await vi.waitFor(() => expect(new Bag(player).count(SWORD)).toBe(1), PATIENCE);
  await vi.waitFor(() => expect(new Bag(player).items.length).toBeGreaterThan(before), PATIENCE);
  await visitor.tapOn(part('grp_auto'));

  await visitor.tapOn(part('btn_bag'));
  const plain = await page.evaluate('JSON.stringify(client.emIns.firstPlayer.models)');
  await visitor.tapOn(bagCell(SWORD));
  await visitor.tapOn(tipButton('穿戴'));
  await visitor.until(`client.gd.player.equipInfo[1]?.itemId === ${SWORD}`);
  expect(await page.evaluate('JSON.stringify(client.emIns.firstPlayer.models)')).not.toBe(plain);
  person.life.hp = 5;
  person.tellLife();
  const potions = new Bag(player).count(POTION);
  await visitor.tapOn(bagCell(POTION));
  await visitor.tap('使用');
  await vi.waitFor(() => expect(new Bag(player).count(POTION)).toBeLessThan(potions), PATIENCE);

  // Through the portal behind her and back again.
  await visitor.tapOn('client.uim.getUI(541)?.btn_close');
  await travel(visitor, person, { x: 50, y: 84 }, [0, 4], 1);
  // In town she is told of the tasks that now have a time.
  await visitor.tapOn('client.uim.getUI(525)?.btn_close');
  await travel(visitor, person, { x: 36, y: 12 }, [0, -3], 2);

  fell(person);
  await visitor.tap('原地复活');
  await vi.waitFor(() => expect(person.dead).toBe(false), PATIENCE);
  await visitor.tapOn(part('grp_auto'));
  const { exp } = growth(player);
  await vi.waitFor(() => expect(growth(player).exp).not.toBe(exp), PATIENCE);
});

journey('another player sees her walk, fight, fall and change clothes; her name is shown as it is written', async (visitor, door) => {
  const { site, visit } = door;
  await visitor.enter();
  const person = personOf(door, 'traveller');
  const name = '<font color="#ff0000">x</font>';
  Object.assign(person.player.role, { name });
  const witness = await visit('witness');
  await witness.enter();
  const her = `client.emIns.getEntity('${person.id}')`;
  const sees = (what: string) => witness.until(`${her} && ${what}`);
  await sees(`${her}.playerObject.name === ${JSON.stringify(name)}`);

  const { x } = person.spot;
  await pressGround(visitor, -3, 0);
  await vi.waitFor(() => expect(person.spot.x).toBeLessThan(x - 1), PATIENCE);
  await visitor.page.mouse.up();
  await vi.waitFor(async () => expect(Number(await witness.page.evaluate(`${her}.gameObject.gridX`)) - person.spot.x).toBe(0), PATIENCE);

  const looks = await witness.page.evaluate(`JSON.stringify(${her}.models)`);
  gainExp(person.player, GROWN);
  const bag = new Bag(person.player);
  bag.give(SWORD, 1);
  bag.tell();
  await visitor.tapOn(part('btn_bag'));
  await visitor.tapOn(bagCell(SWORD));
  await visitor.tapOn(tipButton('穿戴'));
  await sees(`JSON.stringify(${her}.models) !== ${JSON.stringify(looks)}`);

  fell(person);
  await sees(`${her}.fighterObject.isDead`);
  site.game.world.wake(person);
  await witness.until(`!${her}`);
});

journey('a lost connection, nonsense from the server, a server that stays away: a sentence and a way on', async (visitor, door) => {
  const { site } = door;
  await visitor.enter();
  const person = personOf(door, 'traveller');
  const { player } = person;
  await visitor.tapOn(part('grp_auto'));
  await vi.waitFor(() => expect(growth(player).exp).toBeGreaterThan(0), PATIENCE);

  for (const frame of [[0, 1], [0, 1, 5, 193, 3, 200, 1], [127, 0, 0, 0, 1], Array.from({ length: 300 }, (_, i) => (i * 97) % 256)])
    player.sendRaw(new Uint8Array(frame));

  const { role } = player;
  const worth = () => JSON.stringify([new Bag(player).items, new Bag(player).coins].map((all) => Object.keys(all).length));
  player.leave();
  const left = worth();
  const { x, y, mapId } = place(player);
  // One loss is mended before anything is asked.
  await vi.waitFor(() => expect(site.game.players.get(role.id.toString())?.role).toBe(role), PATIENCE);
  const back = personOf(door, 'traveller');
  const now = place(back.player);
  expect([worth(), now.mapId]).toEqual([left, mapId]);
  // She fights on at once, and may have taken a step.
  expect(Math.hypot(now.x - x, now.y - y)).toBeLessThan(4);
  await visitor.until('client.emIns.firstPlayer && client.gd.arpgInst.autoFightType');

  site.game.trouble.away = true;
  back.player.leave();
  await visitor.find('您已断开连接，是否重新连接');
  await visitor.tap('重连');
  await visitor.find('您已断开连接，是否重新连接');
  site.game.trouble.away = false;
  await visitor.tap('重连');
  await vi.waitFor(() => expect(site.game.players.size).toBe(1), PATIENCE);
  // The page has told the developer of the nonsense and of the server that was away.
  visitor.errors.splice(0);
});
