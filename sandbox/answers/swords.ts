// The sword array: stages, strengths and stars of a sword, each for its price.
import { MapModule } from '../../src/net/modules/map.ts';
import { SevenStar } from '../../src/net/modules/sevenStar.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES } from '../bag/worn.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { tellAttributes } from '../roles/growth.ts';
import { heroOf } from '../roles/hero.ts';
import { type Sword, swordsOf } from '../roles/swords.ts';
import { sampleTables } from '../tables.ts';

const { qixingjianzhen, qixingjianzhenStrengthen, qixingjianzhenJuexing } = sampleTables();
type Grows = 'level' | 'strength' | 'awakeLevel';
const tables = { level: qixingjianzhen, strength: qixingjianzhenStrengthen, awakeLevel: qixingjianzhenJuexing };

function grow(player: Player, role: number, index: number, what: Grows): void {
  const body = bodyOf(player, role);
  const sword: Sword = swordsOf(player)[body].find((one) => one.index === index) ?? player.refuse('没有这把剑');
  if (what !== 'level' && !sword.level) player.refuse('请先激活这把剑');
  const next = tables[what][index]?.[sword[what] + 1] ?? player.refuse('已满级');
  spend(player, next.cost);
  sword[what]++;
  player.send(SevenStar, 142002, { roleType: body, bean: sword });
  // Those around see it.
  const lid = body === 1 ? player.role.id : heroOf(player).id;
  player.game.world.find(player)?.scene.tell(MapModule, 67009, { lid, sevenStarBeans: swordsOf(player)[body] });
  tellAttributes(player, body);
}
export const swordAnswers = answers(SevenStar, {
  raise: (player, role, part) => grow(player, role, part, 'level'),
  strengthen: (player, role, part) => grow(player, role, part, 'strength'),
  awaken: (player, role, part) => grow(player, role, part, 'awakeLevel'),
});
export const swordsEntering = entering('features', (player) => {
  for (const body of BODIES) player.send(SevenStar, 142003, { roleType: body, beans: swordsOf(player)[body] });
});
