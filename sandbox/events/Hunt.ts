// Whoever comes, and a few whom nobody plays, against beasts that are as strong as suits them.
import { Duplicate } from '../../src/net/modules/duplicate.ts';
import type { DuplicateRow } from '../../src/tables/maps.ts';
import { battle } from '../battles/frame.ts';
import { type Field, type Outcome, Round, type Team } from '../battles/Round.ts';
import type { Player } from '../game/Player.ts';
import { prize } from '../mail/prizes.ts';
import type { Spot } from '../maps/types.ts';
import { demand } from '../roles/conditions.ts';
import { sampleTables } from '../tables.ts';
import { type Beast, beastOf } from '../world/beasts.ts';
import { distance, type Fighter } from '../world/Fighter.ts';
import { Mode } from '../world/friends.ts';
import { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import type { Scene } from '../world/Scene.ts';
import { suited } from '../world/suited.ts';

const { duplicate } = sampleTables();
/** How long a corpse lies; what it has left lies longer. */
const CORPSE = 2500;
/** The beasts have won. */
const NOBODY: Team = { number: 0, entrance: { x: 0, y: 0 }, people: new Set(), points: 0 };
export type Bred = new (scene: Scene, beast: Beast, haunt: Spot & { monsterId: number; count: number; radius: number }) => Monster;

export abstract class Hunt extends Round {
  override readonly mode = Mode.peace;
  override readonly sides = 1;
  override readonly heals = true;
  protected readonly beasts = new Set<Monster>();
  /** By which message everybody hears how many beasts are left. */
  protected readonly news: 71080 | 71082 = 71080;
  private leader: Person | undefined;

  protected get row(): DuplicateRow {
    return duplicate[this.field.id] as DuplicateRow;
  }
  protected override begin(first: Person): void {
    this.leader = first;
  }
  protected override welcome(player: Player): void {
    player.send(Duplicate, this.news, this.beasts.size);
  }
  protected suited(beast: Beast, blows: number): Beast {
    return suited(blows)(beast, this.leader as Person);
  }
  protected bring(monsterId: number, count: number, at: Spot, radius: number, blows: number, Kind: Bred = Monster): void {
    const beast = beastOf(monsterId);
    if (!beast) return;
    const suited = this.suited(beast, blows);
    for (let i = 0; i < count; i++) this.beasts.add(this.scene.add(new Kind(this.scene, suited, { monsterId, ...at, radius, count: 1 })));
    this.tellLeft();
  }
  protected tellLeft(): void {
    this.tell(Duplicate, this.news, this.beasts.size);
  }
  override aim({ spot }: Person): Fighter | Spot | undefined {
    return this.nearest(spot);
  }
  protected nearest(spot: Spot): Monster | undefined {
    return [...this.beasts].sort((a, b) => distance(a.spot, spot) - distance(b.spot, spot))[0];
  }
  override felled(beast: Monster, by: Person): void {
    if (!this.beasts.delete(beast)) return;
    this.score(by, 1);
    this.tellLeft();
    this.scene.after(CORPSE, () => this.scene.dismiss(beast));
  }
  protected lost(): void {
    this.finish(NOBODY);
  }
  /** Whoever has done nothing gets nothing. */
  protected override end(player: Player, outcome: Outcome): void {
    const { points = 0 } = this.entry(player.game.world.person(player)) ?? {};
    const { param = '', name = '' } = this.row;
    const won = outcome.won && points > 0;
    this.tellResult(player, { ...outcome, won }, won ? prize(player, param, `${name}奖励`) : []);
  }
}

export function hunt(id: number, Kind: new (scene: Scene, field: Field, since?: number) => Hunt, entrances?: readonly Spot[]): void {
  const admits = (player: Player) => {
    demand(player, duplicate[id]?.condition);
  };
  battle(id, { Round: Kind, admits, ...(entrances && { entrances }) });
}
