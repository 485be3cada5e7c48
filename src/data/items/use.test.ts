import { expect, test } from 'vitest';
import { itemRows } from '../../../sandbox/tables/itemRow.ts';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { Bag } from '../../net/modules/bag.ts';
import { Equip } from '../../net/modules/equip.ts';
import { Role } from '../../net/modules/role.ts';

const kind = 3;
const item = itemRows([
  { id: 1, kind: 1, name: '金币' },
  { id: 100, kind: 2, name: '铁剑', slot: 1 },
  { id: 102, kind: 2, name: '强剑', slot: 1, needLevel: 80, needRebirth: 2, link: '1#501#0#3' },
  { id: 103, kind: 2, name: '花环', slot: 4, sex: 2 },
  { id: 105, kind: 2, name: '高帽', slot: 4, needLevel: 80 },
  { id: 106, kind: 2, name: '仙衣', slot: 5, needRebirth: 3 },
  { id: 3001, kind, name: '金创药', useType: 1 },
  { id: 410, kind, name: '扩充券', useType: 7 },
  { id: 4732, kind, name: '英雄令' },
  { id: 8236, kind, name: '勋章经验' },
  { id: 51, kind, name: '转盘', useType: 51, useParam: '1#30000;1#5000' },
  { id: 201, kind, name: '替换', useType: 201, useParam: '1' },
  { id: 243, kind, name: '分离符', useType: 243, useParam: '1' },
  { id: 244, kind, name: '分离符', useType: 243, useParam: '4' },
  { id: 249, kind, name: '分离星', useType: 249, useParam: '1' },
  { id: 4, kind, name: '时装', useType: 4, useParam: '77' },
  { id: 5, kind, name: '英雄时装', useType: 4, useParam: '77', user: 2 },
  { id: 206, kind, name: '窗口物品', useType: 206 },
]);
const started = () => {
  const data = new Data({ item, title: { 77: { id: 77, type: 0, model: '9' } } });
  data.receive(Role, 8001, { uid: Long.from(1), career: 1, sex: 1, level: 70 });
  data.receive(Bag, 10002, { maxGridCount: 191 });
  data.receive(Equip, 13001, { type: 1, equipList: [{ index: 1, itemId: 100, extraType: [5], extraVlaue: [9] }] });
  return data;
};
const asked = (count: number, id: number, parameter = 0) => [['BagModel.use', count, id, Long.Zero, parameter]];

test('an item is used, refused, asked about or opens its window', () => {
  type Outcome = { sent?: unknown[][]; notices?: string[]; questions?: number[]; windows?: number[]; answer?: 'CANCEL'; alone?: true };
  const cases: [id: number, Outcome][] = [
    [3001, { sent: asked(5, 3001) }],
    [410, { notices: ['背包上限已满！'] }],
    [4732, { alone: true, notices: ['当前未激活英雄'] }],
    [51, { questions: [144], windows: [680] }],
    [201, { questions: [155], sent: asked(5, 201) }],
    [201, { questions: [155], answer: 'CANCEL' }],
    [243, { questions: [198], sent: asked(5, 243) }],
    [244, { notices: ['当前部位未穿戴装备'] }],
    [249, { questions: [199], notices: ['当前部位穿戴装备未融合强散'] }],
    [4, { questions: [199], sent: asked(5, 4, 1), windows: [545] }],
    [4, { questions: [199], sent: asked(5, 4, 2), windows: [545], answer: 'CANCEL' }],
    [4, { alone: true, sent: asked(5, 4, 1), windows: [545] }],
    [5, { sent: asked(5, 5, 2), windows: [545] }],
    [206, { sent: asked(5, 206) }],
    [99999, {}],
  ];
  for (const [id, outcome] of cases) {
    const data = started();
    data.answer = outcome.answer ?? 'AGREE';
    if (!outcome.alone) data.gd.hero.uid = Long.from(2);
    data.gd.bag.sendReqUseItem(5, id);
    const { sent, notices, questions, windows } = data;
    expect([id, { sent, notices, questions, windows }]).toEqual([
      id,
      { sent: outcome.sent ?? [], notices: outcome.notices ?? [], questions: outcome.questions ?? [], windows: outcome.windows ?? [] },
    ]);
  }
});

test('a question is silenced only when the answer was yes', () => {
  const data = started();
  for (const answer of ['CANCEL_SELECT', 'AGREE_SELECT', 'AGREE'] as const) {
    data.answer = answer;
    data.gd.bag.sendReqUseItem(1, 51);
  }
  expect([data.questions, data.windows]).toEqual([
    [144, 144],
    [680, 680],
  ]);
});

test('a role wears what its level, its rebirth or its sex allow, and follows the link', () => {
  const cases: [itemId: number, level: number, rebirth: number, refusal?: string][] = [
    [102, 70, 1, '等级不足'],
    [102, 70, 3],
    [102, 80, 0],
    [105, 79, 9, '等级不足'],
    [106, 99, 2, '转生等级不足'],
    [103, 99, 9, '性别不符'],
  ];
  for (const [itemId, level, rebirth, refusal] of cases) {
    const data = started();
    data.receive(Role, 8004, { roleType: 1, curLevel: level });
    data.receive(Role, 8005, { roleType: 1, cfgId: rebirth });
    const lid = Long.from(9);
    data.receive(Bag, 10003, { action: 141, itemList: [{ lid, itemId, count: 1 }] });
    const ids = data.heard('player');
    data.gd.bag.wearEquip(item[itemId], lid, { itemId });
    expect([itemId, level, rebirth, data.notices, data.sent.length]).toEqual([
      itemId,
      level,
      rebirth,
      refusal ? [refusal] : [],
      refusal ? 0 : 1,
    ]);
    expect(ids).toEqual(refusal ? [] : ['characterTab']);
  }
});

test('what is insured neither leaves the bag nor goes into a trade; several pieces are counted first', () => {
  const data = started();
  const { bag, insure } = data.gd;
  const [lid, insured] = [Long.from(7), Long.from(8)];
  insure.insureEquip[8] = 1;
  bag.sendReqGiveUpItem(100, insured, 5);
  bag.sendReqTradeItem(insured, 100, 1);
  expect(data.notices).toEqual(['保险状态的装备无法丢弃', '保险状态的装备无法交易']);
  bag.sendReqGiveUpItem(3001, lid, 5);
  bag.storageIn(3001, lid, -1, 2);
  expect(data.windows).toEqual([683, 683]);
  expect(data.openData).toEqual([
    [3, [3001, lid, -1, 5]],
    [1, [3001, lid, -1, 2]],
  ]);
  bag.sendReqGiveUpItem(3001, lid, 1);
  bag.storageOut(3001, lid, 4, 1);
  expect(data.sent).toEqual([
    ['MapModel.drop', lid, 1],
    ['BagModel.store', lid, 4, 1],
  ]);
});
