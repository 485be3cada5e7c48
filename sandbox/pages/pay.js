// Takes the game's orders in the local world: asks first, then tells the payment service that the order is paid.
window.payOrder = ({ cp_trade_sn: order, money, name }) => {
  const question = document.createElement('dialog');
  question.style.cssText =
    'background:#1b1611;color:#e1dac0;border:1px solid #c7a56d;border-radius:8px;padding:24px 32px;font:18px/1.8 sans-serif;text-align:center';
  question.innerHTML =
    '<p><b></b></p><p>这里是本地世界：用的是游戏里的假钱，不会扣真钱。</p><form method="dialog"><button value="paid">支付</button> <button>取消</button></form>';
  question.querySelector('b').textContent = `${name} ￥${money}`;
  for (const button of question.querySelectorAll('button'))
    button.style.cssText =
      'font:inherit;padding:4px 28px;margin:0 8px;background:#4a3420;color:#f7d187;border:1px solid #c7a56d;border-radius:6px';
  question.addEventListener('close', () => {
    if (question.returnValue === 'paid') void fetch(`/pay/order?${new URLSearchParams({ order })}`, { method: 'POST' });
    question.remove();
  });
  document.body.append(question);
  question.showModal();
};
