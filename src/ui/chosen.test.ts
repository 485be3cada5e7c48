import type { Container } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { ActivityPop } from '../pop/activity/ActivityPop.ts';
import type { NewForgePop_jl } from '../pop/forge/NewForgePop_jl.ts';
import type { UnionBatchDelPop } from '../pop/guilds/members.ts';
import type { GoalVipPanel } from '../pop/nobility/GoalVipPanel.ts';
import type { Activitycharge3to4 } from '../pop/recharges/rewards.ts';
import type { SkillPage } from '../pop/skills/SkillPage.ts';
import type { TianGuanPanel } from '../pop/towers/TianGuanPop.ts';
import type { JuexueComposeDialog } from '../pop/warSkills/dialogs.ts';
import type { Juexue } from '../pop/warSkills/Juexue.ts';
import type { PopCommon } from './PopCommon.ts';
import { UIType } from './uiTypes.ts';

/** What is tapped on a page, and how the choice shows. */
const choice = <Page>(
  name: string,
  uiType: number,
  row: (page: Page) => Container | undefined,
  shows: (page: Page) => unknown,
  ...data: number[]
) => [name, { uiType, data, row: row as (page: unknown) => Container, shows: shows as (page: unknown) => unknown }] as const;
test.each([
  choice<Juexue>(
    'a book to practise',
    UIType.warSkills,
    ({ list }) => list.row(1),
    ({ list }) => (list.row(1) as unknown as { img_on: Container }).img_on.visible,
  ),
  choice<JuexueComposeDialog>(
    'a book to exchange',
    UIType.warSkillExchange,
    ({ list }) => list.row(1),
    ({ item0 }) => item0.data?.itemId,
  ),
  choice<TianGuanPanel>(
    'a stage of the tower',
    UIType.trialTower,
    ({ points }) => points.row(9),
    ({ centre }) => centre.txt_name.text,
  ),
  choice<Activitycharge3to4>(
    'the goal of a recharge',
    UIType.activities,
    ({ list }) => list.row(1),
    ({ txt_chosen }) => txt_chosen.text,
    ...[5, 2203],
  ),
  choice<UnionBatchDelPop>(
    'a member to send away',
    UIType.batchRemoval,
    ({ members }) => (members.row(1) as unknown as { cb_del: Container }).cb_del,
    ({ members }) => (members.row(1) as unknown as { cb_del: { selected: boolean } }).cb_del.selected,
  ),
  choice<GoalVipPanel>(
    'a level of nobility',
    UIType.vip,
    ({ list_radio }) => list_radio.row(1),
    ({ img_vip }) => img_vip.source,
  ),
  choice<SkillPage>(
    'a skill',
    UIType.skills,
    ({ skillList }) => skillList.row(2),
    ({ txt_before }) => txt_before.text,
  ),
])('what one has chosen stays at a new level, and when the server tells everything again: %s', (_, { uiType, data, row, shows }) => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const window = me.open<PopCommon & ActivityPop>(uiType, new UIData(undefined, ...data));
  me.wait(300);
  const page = window.basePop ?? window.page ?? window;
  const before = shows(page);
  me.tap(row(page));
  me.wait(100);
  const chosen = shows(page);
  me.game.net.UserModel.ins().command('exp 3000000000');
  player.told.forget();
  me.wait(31_000, 100);
  expect(chosen).not.toEqual(before);
  expect(shows(page)).toEqual(chosen);
});

test('a page that is drawn anew shows the chosen row again, and nothing is tapped without a finger', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<PopCommon>(UIType.tempering).page as NewForgePop_jl & { conditionsChanged(): void };
  const first = page.txt_part.text;
  me.tap(page.lists.row(1) as Container);
  const chosen = page.txt_part.text;
  const sounds = vi.spyOn(me.game.audioManager, 'playSound');
  page.conditionsChanged();
  expect([chosen === first, page.txt_part.text]).toEqual([false, chosen]);
  expect(sounds).not.toHaveBeenCalled();
});
