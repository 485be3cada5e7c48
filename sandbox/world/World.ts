// The maps of the server and who stands on them.
import { Long } from '../../src/net/Long.ts';
import type { Module, Reply } from '../../src/net/module.ts';
import { MapModule } from '../../src/net/modules/map.ts';
import { looksOf } from '../bag/worn.ts';
import { part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { field } from '../maps/field.ts';
import { maps } from '../maps/maps.ts';

/** New roles begin at the edge of the hunting field. */
export const place = part('place', () => ({ mapId: field.id, ...field.born }));

export class World {
  private readonly present = new Set<Player>();

  /** The role has all its data and comes onto its map. */
  enter(player: Player): void {
    this.present.add(player);
    player.send(MapModule, 67001, place(player));
    player.send(MapModule, 67002, {
      addPlayers: [...this.present].filter((other) => this.near(player, other)).map(figure),
      addEvents: portals(place(player).mapId),
    });
    this.broadcast(player, MapModule, 67002, { addPlayers: [figure(player)] });
  }
  leave(player: Player): void {
    this.broadcast(player, MapModule, 67003, player.role.id);
    this.present.delete(player);
  }
  /** To another place, be it on the same map. */
  travel(player: Player, to: { mapId: number; x: number; y: number }): void {
    this.leave(player);
    Object.assign(place(player), to);
    this.enter(player);
  }
  /** To all others on the player's map. */
  broadcast<M extends Module, Id extends keyof M['replies'] & number>(from: Player, module: M, id: Id, payload: Reply<M, Id>): void {
    for (const other of this.present) if (other !== from && this.near(from, other)) other.send(module, id, payload);
  }
  private near(one: Player, other: Player): boolean {
    return place(one).mapId === place(other).mapId;
  }
}

const figure = (player: Player) => {
  const { id, name, level, career, sex } = player.role;
  return { lid: id, name, level, career, sex, x: place(player).x, y: place(player).y, equips: looksOf(player) };
};

/** Portals shine: an event on the ground, the same for everybody. */
const portals = (mapId: number) =>
  (maps[mapId]?.portals ?? []).map(({ x, y }, i) => ({ eventId: 1, lid: Long.from(mapId * 10 + i), x, y }));
