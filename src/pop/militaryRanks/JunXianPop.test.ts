import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import type { FamePop } from './FamePop.ts';
import type { JunXianPanel } from './JunXianPanel.ts';
import type { JunXianPop } from './JunXianPop.ts';

test('one looks no further than a rank above the own, and is promoted for merit', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, emIns } = me.game;
  const page = me.open<JunXianPop>(UIType.militaryRank).page as JunXianPanel;
  const tap = (part: Parameters<typeof me.tap>[0]) => {
    me.tap(part);
    me.wait(600);
  };
  const middle = () => page.img_fhIcon.source;
  const start = middle();
  tap(page.btn_right);
  const above = middle();
  tap(page.btn_right);
  expect([start, above, middle()]).toEqual(['word_fehicon_05', 'word_fehicon_06', 'word_fehicon_06']);
  tap(page.btn_left);
  tap(page.btn_active);
  expect([gd.lilian.junxian_lev, middle(), emIns.firstPlayer?.gameObject && me.texts.includes('旅帅')]).toEqual([6, above, true]);
  // What she looks at stays, also when the server tells her rank again.
  tap(page.btn_right);
  me.wait(31_000, 100);
  expect(middle()).toBe('word_fehicon_07');
  tap(page.btn_left);

  // Also while the ranks still move.
  me.tap(page.btn_left);
  me.wait(100);
  page.heroType = 2;
  page.btnChangeHero();
  me.wait(600);
  expect([middle(), page.fhRender0.scale.x]).toEqual(['word_fehicon_01', 0]);
});

test('fame shows the own level, how far the next one is, and who leads', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const page = me.open<JunXianPop>(UIType.militaryRank, new UIData(undefined, 1)).page as FamePop;
  me.wait(100);
  const { gd } = me.game;
  expect([gd.fame.level, page.txt_progress.text, page.txt_playername.text]).toEqual([3, '2600/4500', player.role.name]);
  // A leader falls while one looks.
  (player.role.parts.bag as { coins: Record<number, number> }).coins[19] = 4490;
  const person = player.game.world.person(player);
  person.scene.monsters.find(({ beast }) => beast.leads)?.fell(person);
  me.wait(100);
  expect([gd.fame.level, page.txt_progress.text]).toEqual([4, '4510/8000']);
  gd.fame.update({ ...(gd.fame.fameInfo as NonNullable<typeof gd.fame.fameInfo>), roleName: '', level: 12 });
  expect([page.txt_progress.text, page.img_title.visible]).toEqual(['4510/60500', false]);
});

test('the first in fame goes on breathing while the page asks again who it is', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<JunXianPop>(UIType.militaryRank, new UIData(undefined, 1)).page as FamePop;
  const figure = () => (page as unknown as { figure: UIPlayerAnimation | null }).figure?.animal;
  const restarts: number[] = [];
  for (let second = 0, before = 0; second < 12; second += 0.1) {
    me.wait(100);
    const { elapsed } = figure() as unknown as { elapsed: number };
    if (elapsed < before) restarts.push(Math.round(second));
    before = elapsed;
  }
  expect(restarts).toEqual([]);
});
