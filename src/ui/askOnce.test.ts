import { expect, test } from 'vitest';
import type { AnswerHandler } from '../alert/AlertDialog.ts';
import { bind } from '../globals.ts';
import { askOnce } from './askOnce.ts';

test('a question is silenced by a yes with the box ticked, never by a no', () => {
  const asked: string[] = [];
  let bought = 0;
  const buy = (cost: number, answer: string) => {
    const showAlert = (text: string, _title: string, _buttons: undefined, answered: AnswerHandler) => {
      asked.push(text);
      answered(answer as 'AGREE');
    };
    bind({ alertDlgManager: { showAlert } as never });
    askOnce('花费{0}元宝？', () => bought++, cost);
  };
  buy(5, 'CANCEL_SELECT');
  buy(5, 'AGREE');
  buy(6, 'AGREE_SELECT');
  buy(7, 'CANCEL');
  expect([asked, bought]).toEqual([['花费5元宝？', '花费5元宝？', '花费6元宝？'], 3]);
});

test('questions with the same flag are silenced together; a no is heard', () => {
  const asked: string[] = [];
  const answers = ['CANCEL_SELECT', 'AGREE_SELECT'];
  const showAlert = (text: string, _title: string, _buttons: undefined, answered: AnswerHandler) => {
    asked.push(text);
    answered((answers.shift() ?? 'CANCEL') as 'AGREE');
  };
  bind({ alertDlgManager: { showAlert } as never });
  const data = { asks: true };
  const done: string[] = [];
  for (const ask of ['甲？', '甲？', '乙？'])
    askOnce({ ask, flag: [data, 'asks'] }, { yes: () => done.push(`${ask}是`), no: () => done.push(`${ask}否`) });
  expect([asked, done, data.asks]).toEqual([['甲？', '甲？'], ['甲？否', '甲？是', '乙？是'], false]);
});
