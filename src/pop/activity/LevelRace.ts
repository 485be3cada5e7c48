// The level race: goals that are reached by growing, with a reward each.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { label, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Html } from '../../utils/Html.ts';
import { ActivityPage } from './ActivityPage.ts';
import { activitySkin, PAGE, PAGE_TOP } from './activitySkin.ts';
import { GoalRow, goalsOf } from './GoalRow.ts';
import { offerSkin } from './OfferRow.ts';

/** Variants of the page, by activity type. */
const Race = { noLimit: 7, grown: 509, grownLong: 19826 } as const;
const MINE = 28;

export class LevelAlthleticsRender extends GoalRow {}
export class LevelAlthleticsNoLimitRender extends LevelAlthleticsRender {}
/** Rewards have a line of their own. */
export class LevelAlthleticsRenderLong extends skinned(LevelAlthleticsRender, offerSkin({ tall: true })) {}
export class LevelAlthleticsNewRender extends LevelAlthleticsRenderLong {}

export const ActivityLevelAlthleticsSkin = activitySkin({
  txt_mine: label('', { x: 4, y: PAGE_TOP, width: 700 }),
  scro: scroller(
    { y: PAGE_TOP + MINE, width: PAGE.width, height: PAGE.height - PAGE_TOP - MINE },
    { list: list(LevelAlthleticsRender, { gap: 8 }) },
  ),
});

export class ActivityLevelAlthletics extends skinned(ActivityPage, ActivityLevelAlthleticsSkin) {
  protected override get timed(): boolean {
    const { activityType = 0 } = this.actMsg;
    return activityType !== Race.noLimit && activityType !== Race.grown;
  }
  protected get row(): typeof LevelAlthleticsRender {
    const { activityType = 0 } = this.actMsg;
    if (activityType === Race.grown || activityType === Race.grownLong) return LevelAlthleticsNewRender;
    return activityType === Race.noLimit ? LevelAlthleticsNoLimitRender : LevelAlthleticsRender;
  }
  protected override refr(): void {
    this.list.itemRenderer = this.row;
    super.refr();
    this.bindSubject(gd.player, gd.recharge);
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'level' || id === 'playerRebirth') this.updateMineInfo();
  }
  protected override updateInfo(): void {
    this.list.items = goalsOf(this.actMsg);
    this.updateMineInfo();
  }
  private updateMineInfo(): void {
    const { reinLevel, level } = gd.player;
    this.txt_mine.markup = `我的等级：${Html.str(`${reinLevel ? `${reinLevel}转` : ''}${level}级`, 'good')}`;
  }
}
export class ActivityLevelAlthleticsLong extends ActivityLevelAlthletics {
  protected override get row(): typeof LevelAlthleticsRender {
    return LevelAlthleticsRenderLong;
  }
}
