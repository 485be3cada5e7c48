// What testers type into their console. Only a server that was started for them answers.
import { User } from '../../src/net/modules/user.ts';
import { Bag } from '../bag/Bag.ts';
import { answers } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { places } from '../npcs/places.ts';
import { From, gainExp } from '../roles/growth.ts';
import { pay, rechargeRow } from '../roles/payments.ts';

type Command = { about: string; run: (player: Player, ...numbers: number[]) => void };
const COMMANDS: Readonly<Record<string, Command>> = {
  item: {
    about: 'item 编号 数量：获得物品或货币',
    run(player, id = 0, count = 1) {
      const bag = new Bag(player);
      bag.give(id, Math.max(1, Math.min(count, 1_000_000)));
      bag.tell();
    },
  },
  exp: { about: 'exp 数量：获得经验', run: (player, amount = 0) => gainExp(player, amount, From.item) },
  go: {
    about: 'go 传送点：前往该处',
    run: (player, id = 1) => player.game.world.travel(player, places[id] ?? player.refuse('没有这个传送点')),
  },
  pay: { about: 'pay 编号：充值', run: (player, id = 1) => pay(player, rechargeRow(player, id)) },
};

const HELP = Object.values(COMMANDS)
  .map(({ about }) => about)
  .join('\n');

export const consoleAnswers = answers(User, {
  command(player, line) {
    if (!player.game.testers) player.refuse('这里没有控制台');
    const [name = '', ...numbers] = line.trim().split(/\s+/);
    const known = Object.hasOwn(COMMANDS, name) && numbers.every((one) => /^\d+$/.test(one));
    const command = (known ? COMMANDS[name] : undefined) ?? player.refuse(HELP);
    command.run(player, ...numbers.map(Number));
  },
});
