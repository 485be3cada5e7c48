// The leaders of the maps: whether they live, and how often a day they leave something to the same role.
import { Bossdrop } from '../../src/net/modules/bossdrop.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { maps } from '../maps/maps.ts';
import { beastOf } from '../world/beasts.ts';
import { limits, type Monster } from '../world/Monster.ts';

export const leadersOn = (game: Game, mapId: number): Monster[] =>
  maps[mapId] ? game.world.sceneOf(mapId).monsters.filter(({ beast }) => beast.leads) : [];
/** In server seconds, 0 while it lives: a map that nobody watches sleeps, but its leaders are back in time. */
export const backAt = ({ back, scene }: Monster): number => (back > scene.game.now ? Math.ceil(back / 1000) : 0);

const groupOf = (monsterId: number) => splitNum(beastOf(monsterId)?.look.group, '#');
const won = today('bossDrops', (): Record<number, number> => ({}));
export function dropsLeft(player: Player, monsterId: number): { left: number; all: number } {
  const [group = 0, all = 0] = groupOf(monsterId);
  return { left: all - (won(player)[group] ?? 0), all };
}
limits.push(({ beast: { look } }, { player }) => {
  const [group] = groupOf(look.id);
  if (!group) return true;
  if (dropsLeft(player, look.id).left < 1) {
    player.notice('今日该首领的奖励次数已用完');
    return false;
  }
  const count = (won(player)[group] ?? 0) + 1;
  won(player)[group] = count;
  player.send(Bossdrop, 30004, { group, count });
  return true;
});
export const tellDrops = (player: Player): void =>
  player.send(
    Bossdrop,
    30003,
    Object.entries(won(player)).map(([group, count]) => ({ group: Number(group), count })),
  );
