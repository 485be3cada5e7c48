// The wage of members: once a day, that of their highest card.
import { Vip } from '../../src/net/modules/vip.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers } from '../game/answers.ts';
import { today } from '../game/days.ts';
import { cardsOf } from '../roles/grown.ts';
import { sampleTables } from '../tables.ts';

const { monthCard } = sampleTables();
export const wages = today('wages', () => ({ paid: 0 }));

export const wageAnswers = answers(Vip, {
  claimWage(player, cardId) {
    if (!cardsOf(player).includes(cardId)) player.refuse('您还没有这张会员卡');
    const wage = monthCard[cardId]?.dailyreward ?? player.refuse('这张卡没有工资');
    if (wages(player).paid) player.refuse('今天的工资已经领过了');
    giveAll(player, wage);
    wages(player).paid = 1;
    player.send(Vip, 225003, { cardId, paid: 1 });
  },
});
