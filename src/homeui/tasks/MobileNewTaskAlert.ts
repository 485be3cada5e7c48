// The tracker: what there is to do, and what else has attempts left. A tap leads there.
import type { Note } from '../../data/notifications.ts';
import { Signal } from '../../engine/signal.ts';
import { cm, gd } from '../../globals.ts';
import { group, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ItemCol } from '../../tables/items.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { checkWayIcon } from '../../utils/rules/ways.ts';
import { attemptsLeft } from './attemptsLeft.ts';
import { GAP, MobileTaskSecondView, MobileTaskViewItem } from './rows.ts';
import { trackedTasks } from './taskRows.ts';

/** A row that was tapped rests so long. */
const REST = 1000;
/** Whatever changes tasks, or how many attempts are left. */
const REBUILDS = new Set<Note>([
  'tasks',
  'bounties',
  'ladderFights',
  'playBosses',
  'dropsAdded',
  'dailyRewards',
  'escortsLeft',
  'books',
  'towerPrizes',
  'holyPlaces',
  'callsForHelp',
  'guild',
  'rebirth',
  'lairEnd',
  'warTasksShown',
  'warTasks',
  'task',
  'level',
]);

/** The type of the row, and the use type of what it reads. */
const TREASURE_MAPS = { type: 1, use: 55 } as const;
/** Reads the first map that the player has, or leads to where others dig. */
function usexunlongtu(link: string): void {
  const map = Object.values(gd.bag.bagDic).find(({ itemId }) => cm.item[itemId]?.[ItemCol.useType] === TREASURE_MAPS.use);
  if (map) gd.bag.sendReqUseItem(1, map.itemId, 0, map.lid);
  else Logic.checkLinkOpen2(link);
}

const MobileNewTaskSkin = skin(
  { width: 196, height: 162 },
  {
    scro: scroller(
      { width: 196, height: 162 },
      {
        rows: group(
          { columns: 1, gap: GAP },
          {
            tasks: list(MobileTaskViewItem, { virtual: false, gap: GAP }),
            guides: list(MobileTaskSecondView, { gap: GAP }),
          },
        ),
      },
    ),
    txt_none: label('暂无任务', { width: 196, height: 162, align: 'center', valign: 'middle', size: 14, color: 'quiet' }),
  },
);

export class MobileNewTaskAlert extends skinned(UIBase, MobileNewTaskSkin) {
  /** The rows stand. */
  readonly listed = new Signal();
  private readonly resting = new Set<number>();

  protected override myCreated(): void {
    this.tasks.itemTap.on(({ type, tap }) => {
      gd.task.stopAutoTask = false;
      if (this.resting.has(type)) return;
      this.resting.add(type);
      this.after(REST, () => this.resting.delete(type));
      tap();
    });
    this.guides.itemTap.on(({ type, link }) => (type === TREASURE_MAPS.type ? usexunlongtu(link) : Logic.checkLinkOpen2(link)));
  }
  protected override refr(): void {
    const { player, task, xuanShang, yabiao, cangbaotu, boss, lilian, group: team, setting, union, tianti, nest } = gd;
    this.bindSubject(player, task, xuanShang, yabiao, cangbaotu, boss, lilian, team, setting, union, tianti, nest);
    this.addZhuXianTask();
  }
  override update(id: Note, payload?: unknown): void {
    if (REBUILDS.has(id) || (id === 'playBoss' && payload === 35)) this.addZhuXianTask();
    if (id !== 'taskWalksOn') return;
    this.addZhuXianTask();
    if (gd.task.isAutoGoTask) gd.task.gotask();
  }

  private addZhuXianTask(): void {
    this.tasks.items = trackedTasks();
    this.guides.items = Object.values(cm.taskguide)
      .filter((row) => !!row)
      .filter((row) => checkWayIcon(row) && Logic.checkCondition(row.condition) && (row.disappear !== 1 || attemptsLeft(row.type)))
      .sort((a, b) => a.index - b.index);
    this.txt_none.visible = !this.tasks.items.length && !this.guides.items.length;
    this.rows.arrange();
    this.listed.emit();
  }
}
