// Beasts that somebody calls: they come once, and only for her.
import type { Player } from '../game/Player.ts';
import type { Spot } from '../maps/types.ts';
import type { Beast } from '../world/beasts.ts';
import { beastOf } from '../world/beasts.ts';
import type { Fighter } from '../world/Fighter.ts';
import { distance } from '../world/Fighter.ts';
import { Monster } from '../world/Monster.ts';
import type { Person } from '../world/Person.ts';
import { people } from './people.ts';

/** Longer than it lies there. */
const GONE = 5000;
/** So long it waits for a fight. */
const WAITS = 180_000;
const REACH = 6;
const AROUND = 5;
/** Cells within which its caller is still there. */
const NEAR = 12;

class Called extends Monster {
  private readonly caller: Person;
  private readonly until: number;

  constructor(caller: Person, beast: Beast, { x, y }: Spot) {
    // Whoever passes by is none of its business.
    super(caller.scene, { ...beast, sight: 0 }, { monsterId: beast.look.id, x, y, count: 1, radius: AROUND });
    this.caller = caller;
    this.until = caller.scene.game.now + WAITS;
  }
  /** It goes away when nobody fights it any more. */
  protected override roam(now: number): void {
    if (now < this.until && this.canHunt(this.caller) && distance(this.spot, this.caller.spot) <= NEAR) super.roam(now);
    else this.scene.dismiss(this);
  }
  override fell(by: Fighter): void {
    super.fell(by);
    this.scene.after(GONE, () => this.scene.dismiss(this));
  }
}

export function call(player: Player, monsterId: number): void {
  const person = player.game.world.person(player);
  const { scene, spot } = person;
  const caller = people.find(({ mapId, param = '', ...at }) => {
    return mapId === scene.map.id && param.split('#').includes(String(monsterId)) && distance(at, spot) <= REACH;
  });
  const beast = beastOf(monsterId);
  if (!caller || !beast) player.refuse('附近没有引兽人');
  if (scene.monsters.some((one) => one instanceof Called)) player.refuse('上一只还没打完呢');
  scene.add(new Called(person, beast, caller));
}
