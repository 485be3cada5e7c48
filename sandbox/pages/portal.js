// The portal around the game: says who plays, and has orders paid.
const game = document.querySelector('iframe');
const ACCOUNT = 'portal___sample';
addEventListener('message', ({ source, origin, data }) => {
  if (source !== game.contentWindow || origin !== location.origin) return;
  const { code, text } = data;
  if (code === 'ReqGetUserName' || code === '1010') source.postMessage({ name: '2002', text: ACCOUNT }, origin);
  if (code === '1007') {
    const { orderId, rmb, name } = JSON.parse(text);
    window.payOrder({ cp_trade_sn: orderId, money: rmb, name });
  }
  if (code === '1011') void navigator.clipboard.writeText(text);
  if (code === '1012') window.open(text, '_blank', 'noopener');
});
