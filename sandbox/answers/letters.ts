// Reading letters, taking what lies in them, throwing them away.
import type { Long } from '../../src/net/Long.ts';
import { Email } from '../../src/net/modules/email.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { isFull, letters, State, tellLetters } from '../mail/letters.ts';

const find = (player: Player, id: Long) => letters(player).list.find((one) => one.id.equals(id)) ?? player.refuse('该邮件已删除');

export const letterAnswers = answers(Email, {
  read(player, id) {
    const letter = find(player, id);
    if (letter.state !== State.unread) return;
    letter.state = State.read;
    tellLetters(player);
  },
  take(player, ids) {
    const full = ids.map((id) => find(player, id)).filter(isFull);
    if (!full.length) player.refuse('没有可领取的附件');
    const bag = new Bag(player);
    for (const { items, pieces } of new Set(full)) {
      if (pieces) for (const piece of pieces) bag.put({ ...piece, gridIndex: -1 });
      else for (const [itemId, count] of pairs(items)) bag.give(itemId, count);
    }
    bag.tell();
    for (const letter of full) letter.state = State.taken;
    tellLetters(player);
  },
  throwAway(player, ids) {
    const own = letters(player);
    const gone = ids.map((id) => find(player, id));
    if (gone.some(isFull)) player.refuse('请先领取附件');
    own.list = own.list.filter((one) => !gone.includes(one));
    tellLetters(player);
  },
});
export const lettersEntering = entering('features', tellLetters);
