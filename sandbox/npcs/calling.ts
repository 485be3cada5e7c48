// Beasts that somebody calls: they come once.
import { MapModule } from '../../src/net/modules/map.ts';
import type { Player } from '../game/Player.ts';
import type { Beast } from '../world/beasts.ts';
import { beastOf } from '../world/beasts.ts';
import type { Fighter } from '../world/Fighter.ts';
import { distance } from '../world/Fighter.ts';
import { Monster } from '../world/Monster.ts';
import type { Scene } from '../world/Scene.ts';
import { people } from './people.ts';

/** Longer than it lies there. */
const GONE = 5000;
const REACH = 6;
const AROUND = 5;

class Called extends Monster {
  constructor(scene: Scene, beast: Beast, x: number, y: number) {
    super(scene, beast, { monsterId: beast.look.id, x, y, count: 1, radius: AROUND });
  }
  override fell(by: Fighter): void {
    super.fell(by);
    this.scene.after(GONE, () => this.scene.monsters.splice(this.scene.monsters.indexOf(this), 1));
  }
}

export function call(player: Player, monsterId: number): void {
  const { scene, spot } = player.game.world.person(player);
  const caller = people.find(({ mapId, param = '', ...at }) => {
    return mapId === scene.map.id && param.split('#').includes(String(monsterId)) && distance(at, spot) <= REACH;
  });
  const beast = beastOf(monsterId);
  if (!caller || !beast) player.refuse('附近没有引兽人');
  if (scene.monsters.some((one) => one instanceof Called)) player.refuse('上一只还没打完呢');
  const one = new Called(scene, beast, caller.x, caller.y);
  scene.monsters.push(one);
  scene.tell(MapModule, 67002, { addMonsters: [one.figure] });
}
