// The payment service of the local world: nobody's money, but a page that asks before an order is paid.
import type { Game } from './game/Game.ts';
import { type Source, text } from './host.ts';
import PAY from './pages/pay.js?raw';
import { pay, settle } from './roles/payments.ts';
import { sampleTables } from './tables.ts';

const rows = sampleTables().recharge;
const inPage = (
  words: string,
) => `<!doctype html><html lang="zh"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>支付</title>
<style>body{margin:0;padding:1.5em;background:#1b1611;color:#e1dac0;font:18px/1.8 sans-serif;text-align:center}b{color:#f7d187;font-size:1.6em}button{font:inherit;padding:.4em 2em}</style>${words}`;

export const paying =
  (game: Game): Source =>
  (path, { home, query, sent }) => {
    if (path === 'pay/code') {
      // What the code says is where the phone goes.
      return text(JSON.stringify({ errno: 0, data: { url: `${home}pay?${query}` } }), 'application/json');
    }
    if (path === 'pay/order')
      return sent && settle(game, query.get('order') ?? '') ? text('{"errno":0}', 'application/json') : text(inPage('<p>订单不存在。</p>'));
    if (path === 'pay.js') return text(PAY, 'text/javascript; charset=utf-8');
    if (path !== 'pay') return null;
    const row = rows[Number(query.get('goods'))];
    const player = game.players.get(query.get('role') ?? '');
    const owner = game.saved.accounts.find(({ roles }) => player && roles.includes(player.role));
    if (!row || !player || owner?.name !== query.get('user')) return text(inPage('<p>订单不存在，请在游戏中重新购买。</p>'));
    if (!sent) return text(inPage(`<p>${row.name}</p><p><b>￥${row.money}</b></p><form method="post"><button>确认支付</button></form>`));
    player.attempt(() => pay(player, row));
    return text(inPage('<p>支付成功，请返回游戏。</p>'));
  };
