// Alchemy: condensing always succeeds, gold pills are fused up to what the level takes.
import { Alchemy } from '../../src/net/modules/alchemy.ts';
import { UIType } from '../../src/ui/uiTypes.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { spend } from '../bag/pay.ts';
import { bodyOf } from '../bag/pieces.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { pillsOf } from '../roles/alchemy.ts';
import { demand } from '../roles/conditions.ts';
import { tellAttributes } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const { liandan, open_level } = sampleTables();

function tell(player: Player, body: 1 | 2): void {
  const alchemyBeanList = Object.entries(pillsOf(player)[body]).map(([type, { level, gold }]) => ({
    type: Number(type),
    level,
    goldUsedNum: gold,
  }));
  player.send(Alchemy, 203002, { roleType: body, alchemyBeanList });
}
const pillOf = (player: Player, body: 1 | 2, type: number) => pillsOf(player)[body][type] ?? player.refuse('没有这种丹药');

export const alchemyAnswers = answers(Alchemy, {
  ask: (player, role) => tell(player, bodyOf(player, role)),
  condense(player, role, type) {
    const body = bodyOf(player, role);
    const pill = pillOf(player, body, type);
    const gate = open_level[UIType.alchemy]?.[type];
    demand(player, body === 1 ? gate?.openCondition : gate?.openCondition1);
    const next = liandan[type]?.[pill.level + 1] ?? player.refuse('已完成所有丹眼凝练');
    spend(player, body === 1 ? next.cost : next.cost1);
    pill.level++;
    player.send(Alchemy, 203004, { roleType: body, type, level: pill.level });
    tellAttributes(player, body);
  },
  fuse(player, role, type) {
    const body = bodyOf(player, role);
    const pill = pillOf(player, body, type);
    const row = liandan[type]?.[pill.level];
    const [item = 0, most = 0] = splitNum(body === 1 ? row?.jindanmax : row?.jindanmax1, '#');
    if (pill.gold >= most) player.refuse('已达融合上限');
    const bag = new Bag(player);
    bag.take(item, 1);
    bag.tell();
    pill.gold++;
    player.send(Alchemy, 203006, { roleType: body, type, goldUsedNum: pill.gold });
    tellAttributes(player, body);
  },
});
export const alchemyEntering = entering('features', (player) => {
  tell(player, 1);
  tell(player, 2);
});
