// The experience bank: what fights teach is stored as well, and scrolls bring it back.
import { Long } from '../../src/net/Long.ts';
import { Role } from '../../src/net/modules/role.ts';
import { GlobalId } from '../../src/tables/names/global.ts';
import { pairs } from '../../src/utils/packed.ts';
import { Bag } from '../bag/Bag.ts';
import { effects, UseType } from '../bag/effects.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { earned, From, gainExp } from '../roles/growth.ts';
import { sampleTables } from '../tables.ts';

const PORTION = 50_000_000;
/** Below it a single portion would be dozens of levels. */
const FROM = 80;
const { global } = sampleTables();
const MOST = Number(global[GlobalId.experienceCap]?.value);
const SCROLLS = new Map(pairs(global[GlobalId.experienceScrolls]?.value, '|'));

const bank = part('expBank', ({ role }) => ({ stored: role.level < 80 ? 0 : 120_000_000 }));
const tell = (player: Player) => player.send(Role, 8058, Long.from(bank(player).stored));
earned.push((player, amount) => {
  const own = bank(player);
  own.stored = Math.min(MOST, own.stored + Math.round(amount));
  tell(player);
});

effects.set(UseType.medal, (player, _row, count) => {
  const own = bank(player);
  if (own.stored >= MOST) player.refuse('经验池已满');
  own.stored = Math.min(MOST, own.stored + (count * MOST) / 10);
  tell(player);
});

export const expBankEntering = entering('features', tell);
export const expBankAnswers = answers(Role, {
  drawExperience(player, times, rate) {
    const own = bank(player);
    const scroll = SCROLLS.get(rate);
    if (player.role.level < FROM) player.refuse(`${FROM}级起可提取经验`);
    if (!scroll || (times !== 1 && times !== 10)) return player.refuse('请选择提取倍数');
    if (own.stored < PORTION) player.refuse('存储经验不足');
    // The last one of ten takes what is left.
    const used = Math.min(times, Math.ceil(own.stored / PORTION));
    const taken = Math.min(own.stored, used * PORTION);
    const bag = new Bag(player);
    bag.take(scroll, used);
    bag.tell();
    own.stored -= taken;
    tell(player);
    gainExp(player, taken * rate, From.item);
  },
});
