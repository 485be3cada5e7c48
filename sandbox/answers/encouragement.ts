// Encouragement on maps that offer it: each time one strikes a tenth harder, until one leaves.
import { MapModule } from '../../src/net/modules/map.ts';
import { spend } from '../bag/pay.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';
import { Buffs } from '../world/buffs.ts';
import type { Scene } from '../world/Scene.ts';

const MOST = 5;
const GOLD = 1;
const DIAMOND = 2;
const { guwu } = sampleTables();
type Cheers = { scene: Scene; gold: number; diamond: number };
const cheers = new WeakMap<Player, Cheers>();

export const encouragementAnswers = answers(MapModule, {
  encourage(player, kind) {
    const person = player.game.world.person(player);
    const { scene } = person;
    const known = cheers.get(player);
    const had = known?.scene === scene ? known : { scene, gold: 0, diamond: 0 };
    if (kind === GOLD || kind === DIAMOND) {
      const row = guwu[scene.map.id] ?? player.refuse('当前地图无法鼓舞');
      const way = kind === GOLD ? 'gold' : 'diamond';
      if (had[way] >= MOST) player.refuse('鼓舞次数已满');
      spend(player, row[way]);
      had[way]++;
      person.put({ ...Buffs.cheer, deals: 100 + 10 * (had.gold + had.diamond) }, person);
    }
    cheers.set(player, had);
    player.send(MapModule, 67080, { guwuTimes: had.gold + had.diamond, myGoldTimes: had.gold, myDiamondCount: had.diamond });
  },
});
