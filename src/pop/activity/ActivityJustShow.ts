// Announces what goes on in the world, and leads there.
import { rewardList } from '../../controls/cells.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { TP } from '../../engine/touch.ts';
import { button, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { ActivityPage } from './ActivityPage.ts';
import { activitySkin, PAGE } from './activitySkin.ts';

const wide = { x: 0, width: PAGE.width, align: 'center' } as const;
const ActivityJustShowSkin = activitySkin({
  img_title: image('', { x: (PAGE.width - 260) / 2, y: 136, width: 260, height: 44 }),
  txt_rewards: label('活动奖励', { ...wide, y: 216, size: 18, color: 'heading' }),
  list_hz_reward: rewardList({ y: 252 }),
  btn_go: button('前 往', { main: true, x: (PAGE.width - 160) / 2, y: 376, width: 160, height: 44, size: 18 }),
});

export class ActivityJustShow extends skinned(ActivityPage, ActivityJustShowSkin) {
  protected override get timed(): boolean {
    return false;
  }
  /** A title, the things to be won, and the teleport point of whoever holds it. */
  private get parts(): string[] {
    return (this.actMsg.param ?? '').split('|');
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      const point = Number(this.parts[2]);
      if (point) Logic.leadTo(point);
    });
  }
  protected override updateInfo(): void {
    const [title = '', rewards = '', point] = this.parts;
    const [desc, time] = ActivityTimeUtil.getActivtyDesc(this.actMsg).split('|');
    this.txt_desc.markup = desc;
    this.txt_time.markup = time;
    this.img_title.source = ResUrl.url(title, 38);
    const items = splitNum(rewards, '#');
    this.list_hz_reward.items = items.map((id) => GridFactory.createItemGridVo(id, undefined, 1));
    this.list_hz_reward.x = (PAGE.width - this.list_hz_reward.width) >> 1;
    this.txt_rewards.visible = items.length > 0;
    this.btn_go.enabled = !!point;
  }
}
