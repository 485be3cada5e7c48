// The rows of the tracker: a task with its goals, and below the tasks what still has attempts.
import { assign } from '../../engine/assign.ts';
import type { Box } from '../../engine/box.ts';
import type { Run } from '../../engine/text.ts';
import { gd } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TaskGuideRow } from '../../tables/tasks.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { enlarge, readable } from '../letters.ts';
import type { Tracked } from './taskRows.ts';

const WIDE = 196;
/** A row's height without its goals, and what each adds: with one each, three rows are whole on the lowest stage. */
const BASE = 33;
const GOAL = 19;
const AIR = 10;
/** Between two rows. */
export const GAP = 3;
const MET = 'good';

/** Larger letters keep the middle of their line. */
const FIRST = { y: 6, height: 22, size: 15, valign: 'middle' } as const;
const SECOND = { height: GOAL, size: 13, valign: 'middle' } as const;

const plate = (height: number) => ({
  bg: image('tip-plate', { width: WIDE, height, grid: 8 }),
  bg0: image('tip-plate-on', { width: WIDE, height, grid: 8, visible: false }),
});
/** Lights up from the touch's begin to its end, wherever that is. */
abstract class TrackerRow<T> extends Renderer<T> {
  declare readonly bg0: Box;
  protected override createChildren(): void {
    super.createChildren();
    const lit = (on: boolean) => () => {
      this.bg0.visible = on;
    };
    this.on('pointerdown', lit(true)).on('pointerup', lit(false)).on('pointerupoutside', lit(false));
  }
}

const TaskRowSkin = skin(
  { width: WIDE, height: BASE + GOAL },
  {
    ...plate(BASE + GOAL),
    txt_tag: label('', { ...FIRST, x: AIR, style: 28 }),
    txt_name: label('', { ...FIRST, style: 29 }),
    grp_goals: group({ x: AIR, y: 28, columns: 1 }, {}),
  },
);
export class MobileTaskViewItem extends skinned(TrackerRow<Tracked>, TaskRowSkin) {
  protected override dataChanged(): void {
    const { tag, name, goals, done } = this.data;
    const { txt_tag, txt_name } = this;
    txt_tag.text = tag;
    txt_name.text = name;
    enlarge([txt_tag, txt_name], FIRST.size, readable(FIRST.size), () => {
      txt_tag.followedBy(txt_name);
      return txt_name.x + txt_name.textWidth <= WIDE - AIR;
    });
    this.height = this.bg.height = this.bg0.height = BASE + GOAL * Math.max(1, goals.length);
    for (const line of [...this.grp_goals.children] as Label[]) line.dispose();
    for (const { text, count = '', met, until } of goals) {
      const runs = (count: string): Run[] => [{ text: `${text} ` }, { text: count, color: met ? MET : 'heading' }];
      const line = assign(new Label(), { ...SECOND, color: met ? MET : 0xc7bfa6, textFlow: runs(count) });
      this.grp_goals.addChild(line);
      const show = (seconds: number) => {
        line.textFlow = runs(DateUtil.getTimeLeft(seconds));
      };
      if (until) new Countdown(line, show, () => gd.task.sendNotif('warTasksShown')).until(until);
      enlarge([line], SECOND.size, readable(SECOND.size), () => line.textWidth <= WIDE - 2 * AIR);
    }
    this.grp_goals.arrange();
    loopEffect(this, 'y_task_complete', done, -14, -13, 0.75, 0.8);
  }
}

const GuideRowSkin = skin(
  { width: WIDE, height: BASE + GOAL },
  {
    ...plate(BASE + GOAL),
    txt_name: label('', { ...FIRST, x: AIR, style: 28 }),
    txt_desc: label('', { ...SECOND, x: AIR, y: 28, width: WIDE - 2 * AIR, color: 0xc7bfa6 }),
  },
);
export class MobileTaskSecondView extends skinned(TrackerRow<TaskGuideRow>, GuideRowSkin) {
  protected override dataChanged(): void {
    const { txt_name, txt_desc } = this;
    txt_name.text = this.data.name;
    txt_desc.text = this.data.desc;
    enlarge([txt_name], FIRST.size, readable(FIRST.size), () => txt_name.textWidth <= WIDE - 2 * AIR);
    enlarge([txt_desc], SECOND.size, readable(SECOND.size), () => txt_desc.textWidth <= WIDE - 2 * AIR);
  }
}
