import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { DragonElement } from './DragonElement.ts';
import type { LongHuangEquip } from './LongHuangEquip.ts';
import type { LongHuangEquipPop } from './LongHuangEquipPop.ts';
import type { LongHuangFuLing } from './LongHuangFuLing.ts';
import type { LongHuangPuPop } from './LongHuangPuPop.ts';

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  return { me, gd: me.game.gd, uim: me.game.uim };
}

test('parts are woken and raised one by one, as far as their conditions allow; the suit counts them', () => {
  const { me, gd } = start();
  const page = me.open<LongHuangEquip>(UIType.dragonEquipment).page as LongHuangEquipPop;
  me.tap('龙心');
  expect([page.txt_attr.text, page.txt_add.text, page.btn_sj.label, me.texts.includes('已满级')]).toEqual(['未激活', '0%', '激 活', false]);
  const [stones, life] = [gd.bag.getCount(93501), gd.player.attribute[1] ?? 0];
  me.tap(page.btn_sj);
  me.wait(200);
  expect([gd.longhuang.getSuitNum(), stones - gd.bag.getCount(93501), page.txt_add.text]).toEqual([8, 3, '0.5%']);
  expect(gd.player.attribute[1]).toBeGreaterThan(life);
  const notices: string[] = [];
  me.game.ncm.err = (text) => notices.push(text);
  for (let i = 0; i < 5; i++) {
    me.tap(page.btn_sj);
    me.wait(200);
  }
  expect([gd.longhuang.getlhDataByPart(9)?.level, notices]).toEqual([5, ['等级需达到84级']]);
  me.tap(page.img_attr);
  const [, , ...suits] = page.txt_suit.text.split('\n');
  expect(suits.filter((line) => line.startsWith('('))).toEqual([
    '(3/3)件龙皇装备达到4级 ',
    '(5/5)件龙皇装备达到3级 ',
    '(8/8)件龙皇装备达到1级 ',
  ]);
  me.tap('英\n雄');
  me.wait(100);
  expect([page.txt_name.text, page.txt_attr.text, page.grp_suit.visible]).toEqual(['龙心', '未激活', false]);
});

test('an element fills until it rises; a locked one says what it waits for', () => {
  const { me, gd } = start();
  const window = me.open<LongHuangFuLing>(UIType.dragonEmpowering);
  const notices: string[] = [];
  me.game.ncm.err = (text) => notices.push(text);
  const ball = (at: number) => window.balls.row(at) as DragonElement;
  me.tap(ball(2));
  expect([notices, ball(0).txt_lv.text, ball(0).txt_sz.text]).toEqual([['沧灵2级解锁岚灵'], '炎灵3级', '80/200']);
  me.tap(ball(1));
  for (const told of ['沧灵1级 85/100', '沧灵2级 0/150']) {
    me.tap(window.btn_sj);
    me.wait(300);
    expect(`${ball(1).txt_lv.text} ${ball(1).txt_sz.text}`).toBe(told);
  }
  me.tap(ball(2));
  expect([notices.length, ball(2).selected, gd.longhuang.checkFuLingByPartXtype(1, 3)]).toEqual([1, true, true]);
});

test('the amplification tells what it adds now and then, up to its top', () => {
  const { me, gd } = start();
  gd.longhuang.setLonghuangPuInfo({ level: 0, fightPower: 0 });
  const window = me.open<LongHuangPuPop>(UIType.dragonAmplifying);
  const bonus = () => [window.txt_curAttr, window.txt_nextAttr].map(({ text }) => text.split('\n').at(-1)?.replace(/\D*/, ''));
  expect([bonus(), window.txt_use.text, window.txt_curAttr.text.includes('生　　命：0')]).toEqual([['0%', '5%'], '已使用：0', true]);
  me.tap(window.btn_lvlup);
  me.wait(200);
  expect([bonus(), gd.longhuang.getLongHuangPuInfo()?.level]).toEqual([['15%', '20%'], 3]);
  gd.longhuang.updateLongHuangPuInfo({ level: 10, fightPower: 0 });
  expect([bonus(), window.btn_lvlup.label, window.btn_lvlup.enabled]).toEqual([['50%', '50%'], '已满', false]);
});
