import { expect, test } from 'vitest';
import { Client } from '../../test/client.ts';
import { QuestionId } from '../tables/names/questions.ts';

test('each button gives its answer, once, and the box is told with it', () => {
  const me = new Client();
  const { alertDlgManager, zorlGame, clock } = me.game;
  const cases: [button: string, ticked: boolean, answer: string][] = [
    ['取 消', false, 'CANCEL'],
    ['确 定', false, 'AGREE'],
    ['取 消', true, 'CANCEL_SELECT'],
    ['确 定', true, 'AGREE_SELECT'],
    ['x', true, 'CLOSE_SELECT'],
  ];
  for (const [button, ticked, answer] of cases) {
    const answers: string[] = [];
    const dialog = alertDlgManager.showAlert('打开宝箱？', '提示', undefined, (it) => answers.push(it), true);
    if (!dialog) throw new Error('no dialog');
    if (ticked) me.tap('本次登录不再提示');
    me.tap(button === 'x' ? dialog.btn_close : button);
    expect([answers, dialog.destroyed]).toEqual([[answer], true]);
  }
  zorlGame.dinghaoing = true;
  expect(alertDlgManager.showAlert('')).toBeNull();
  expect(clock.pending).toBe(0);
});

test('a configured question takes its values and shows what it costs; a long one has room', () => {
  const me = new Client();
  me.game.cm.land({ tipsBox: { [QuestionId.buy]: { zhushi: '花费{0}{1}？'.repeat(20), buttons: '再 想 想#花 费' } } });
  const dialog = me.game.alertDlgManager.showAlertById(QuestionId.buy, undefined, ['5', '金币'], false, '2#5');
  if (!dialog) throw new Error('no dialog');
  expect(me.texts.join()).toContain('花费5金币？');
  const { txt_decs, group_cost, btn_agree, btn_cancel, bg } = dialog;
  expect([btn_cancel.label, btn_agree.label]).toEqual(['再 想 想', '花 费']);
  expect(group_cost.y).toBeGreaterThanOrEqual(txt_decs.y + txt_decs.height);
  expect(btn_agree.y).toBeGreaterThanOrEqual(group_cost.y + group_cost.height);
  expect(bg.height).toBeGreaterThan(btn_agree.y + btn_agree.height);
});
