import { expect, test } from 'vitest';
import { Client, SAMPLES, UIData } from '../../test/client.ts';
import type { ListsPage, PartsPage, SamplesPop } from '../../test/samples.ts';

function page<P>(tab: number): [me: Client, page: P] {
  const me = new Client();
  return [me, me.open<SamplesPop>(SAMPLES, new UIData(null, tab)).page as P];
}

test('buttons, boxes and choices answer taps; code chooses in silence', () => {
  const [me, { btn_ok, btn_off, box, ra_1, ra_2, ra_3, choices, txt_a }] = page<PartsPage>(3);
  const heard: unknown[] = [];
  btn_ok.on('pointertap', () => heard.push('ok'));
  btn_off.on('pointertap', () => heard.push('off'));
  txt_a.on('pointertap', () => heard.push('text'));
  box.change.on((on) => heard.push(on));
  choices.change.on((value) => heard.push(value));
  for (const part of [btn_ok, btn_off, box, ra_2, ra_2, '攻击', txt_a]) me.tap(part);
  expect(heard).toEqual(['ok', true, 2, 1, 'text']);
  choices.selectedValue = 3;
  expect([ra_1.selected, ra_3.selected, heard.length]).toEqual([false, true, 5]);
  choices.select(2);
  expect(heard.at(-1)).toBe(2);
});

test('a slider follows the finger in its steps and tells when it is let go', () => {
  const [me, { hslider }] = page<PartsPage>(3);
  const moved: number[] = [];
  const ended: number[] = [];
  hslider.change.on((value) => moved.push(value));
  hslider.changeEnd.on((value) => ended.push(value));
  me.drag(hslider, 400, 60);
  expect([moved.at(0), moved.at(-1), ended]).toEqual([25, 50, [50]]);
});

test('a list of 200 makes only the rows that are seen, and a tap chooses one', () => {
  const [me, { goods, scro_goods }] = page<ListsPage>(1);
  const heard: unknown[] = [];
  goods.itemTap.on((item, index) => heard.push(item.name, index, goods.selectedIndex));
  goods.row(2)?.on('pointertap', () => heard.push('the row itself'));
  me.tap('物品3 20');
  expect(heard).toEqual(['物品3', 2, 2, 'the row itself']);
  expect([goods.row(0) !== undefined, goods.row(20)]).toEqual([true, undefined]);
  scro_goods.scrollV = scro_goods.maxV;
  expect(me.texts).toContain('物品200 1990');
  expect(goods.children.length).toBeLessThan(15);
});

test('the selection stays with its item', () => {
  const [, { goods }] = page<ListsPage>(1);
  const { source } = goods.items;
  goods.selectedIndex = 5;
  goods.items.removeAt(0);
  expect([goods.selectedIndex, goods.row(4)?.selected, goods.row(5)?.selected]).toEqual([4, true, false]);
  goods.items = source.slice(10);
  expect([goods.selectedIndex, goods.selectedItem]).toEqual([-1, undefined]);
});

test('where all rows stand they follow their items; rows of new items stay where they are', () => {
  const [, { goods }] = page<ListsPage>(1);
  goods.virtual = false;
  const { source } = goods.items;
  goods.items = source.slice(0, 4);
  const rows = [0, 1, 2, 3].map((index) => goods.row(index));
  goods.items = source.slice(1, 5);
  expect([0, 1, 2].map((index) => goods.row(index))).toEqual(rows.slice(1));
  expect([goods.row(3)?.data, goods.row(3)?.itemIndex]).toEqual([source[4], 3]);
  const before = [0, 1, 2, 3].map((index) => goods.row(index));
  goods.items = source.slice(1, 4).map((item) => ({ ...item }));
  expect([0, 1, 2, 3].map((index) => goods.row(index))).toEqual([...before.slice(0, 3), undefined]);
});

test('a drag scrolls, taps nothing and runs on when it is thrown', () => {
  const [me, { goods, scro_goods }] = page<ListsPage>(1);
  let taps = 0;
  let rests = 0;
  goods.itemTap.on(() => taps++);
  scro_goods.scrollEnd.on(() => rests++);
  me.drag('物品6 50', 0, -120, 60);
  expect(scro_goods.scrollV).toBe(120);
  me.wait(700);
  expect(scro_goods.scrollV).toBeGreaterThan(200);
  me.drag('物品12 110', 0, -4);
  expect([taps, rests]).toEqual([1, 1]);
  goods.items = [];
  expect([scro_goods.scrollV, me.texts.filter((text) => text === '暂无内容').length]).toEqual([0, 2]);
});

test('long texts wrap where Chinese may, and groups make room for them', () => {
  const [, { txt_rich, txt_a, txt_b, column }] = page<PartsPage>(3);
  expect(txt_rich.textLines.map((line) => line.text)).toEqual(['行走江湖', '攻击 +120，防御 +80。点击地面行走，按住', '不放可持续前进。']);
  const before = txt_b.y;
  txt_a.text = '一\n二\n三';
  expect(txt_b.y - before).toBe(2 * 22);
  txt_a.visible = false;
  column.arrange();
  expect(txt_b.y).toBe(0);
  txt_a.text = 'a < b & <font color="#ff0000">c</font>';
  expect(txt_a.text).toBe('a < b & <font color="#ff0000">c</font>');
});
