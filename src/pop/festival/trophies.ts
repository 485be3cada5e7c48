// First kills of leaders, and equipment that is bought back.
import { BagEquipRender48, itemCell } from '../../controls/cells.ts';
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { FirstKillRow } from '../../tables/activities.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below } from '../activity/activitySkin.ts';
import type { ActivityGoal } from '../activity/GoalRow.ts';
import { GoalRow, goalsOf } from '../activity/GoalRow.ts';
import type { Offer } from '../activity/OfferRow.ts';

const FIRST_KILLS = 142;
const NAME = 69;
type Kill = { cfg: FirstKillRow; info: { num: number; playerName: string } };

const KillSkin = skin(
  { width: 704, height: 76 },
  {
    bg: image('cell', { width: 704, height: 76, grid: 8 }),
    txt_bossName: label('', { x: 20, y: 28, width: 170, size: 18 }),
    txt_num: label('', { x: 190, y: 29, width: 90 }),
    cell: itemCell({ x: 322, y: 8 }),
    txt_name: label('', { x: 556, y: 29, width: 140, align: 'center' }),
    btn: button('前往击杀', { x: 580, y: 20, width: 108 }),
  },
);
export class ActivityFirstKill3Render extends skinned(Renderer<Kill>, KillSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn.on(TP, () => Logic.checkLinkOpen(this.data.cfg.link));
  }
  protected override dataChanged(): void {
    const { cfg, info } = this.data;
    const monster = cm.getMonsterConfig(cfg.target);
    this.txt_bossName.text = monster?.name;
    this.txt_bossName.color = monster?.color ? `#${monster.color}` : Logic.getCol(NAME);
    this.txt_num.markup = Html.str(`剩余${info.num}份`, info.num ? 'good' : 'plain');
    this.btn.visible = !info.playerName && !!cfg.link;
    this.txt_name.visible = !this.btn.visible;
    this.txt_name.markup = Html.str(info.playerName || '尚未获得', info.playerName ? 'plain' : 'good');
    const [[itemId, count] = [0, 0]] = pairs(cfg.showReward);
    this.cell.data = { itemId, count };
  }
}
const FirstKillSkin = activitySkin({ scrListHeros: scroller(below(), { bossList: list(ActivityFirstKill3Render, { gap: 8 }) }) });
export class ActivityFirstKill3 extends skinned(ActivityPage, FirstKillSkin) {
  protected override readonly redraws = new Set<Note>(['activityGroup']);

  protected override refr(): void {
    super.refr();
    net.ActivityModel.ins().askOwn(this.actMsg.id);
  }
  /** Those of which most is left come first. */
  protected override updateInfo(): void {
    const beans = gd.activity.KillBossInfo?.rewardBeans;
    const rows = beans ? Object.values(cm.firstKill) : [];
    const kills = rows.flatMap((cfg): Kill[] => {
      if (!cfg || cfg.activityId !== FIRST_KILLS || !Logic.checkCondition(cfg.condition)) return [];
      return [{ cfg, info: beans?.findLast((bean) => bean?.monsterId === cfg.target) ?? { num: 0, playerName: '' } }];
    });
    this.bossList.items = kills.sort((a, b) => b.info.num - a.info.num || a.cfg.id - b.cfg.id);
  }
}

/** Pieces in the bag can be handed in: the first of them stands before the words. */
export class ActivityRecycleRender extends GoalRow {
  private readonly piece = new BagEquipRender48();

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(this.piece).position.set(14, 15);
    for (const text of [this.txt_goal, this.txt_note]) Object.assign(text, { x: 72, width: 200 });
  }
  protected override dataChanged(): void {
    super.dataChanged();
    const [[itemId, count] = [0, 0]] = pairs(this.data.config.cost);
    this.piece.data = { itemId, count };
  }
  protected override offer(goal: ActivityGoal): Offer {
    const offer = super.offer(goal);
    if (offer.state === Reward.claimed) return { ...offer, done: '已回收' };
    const held = Logic.checkCostItems(goal.config.cost);
    return { ...offer, state: held ? Reward.ready : Reward.unmet, ready: '回 收', unmet: { label: '未获得' } };
  }
  protected override noteOf({ config }: ActivityGoal): string {
    const pieces = pairs(config.cost);
    const owned = pieces.filter(([id, count]) => gd.bag.getCount(id, { merge: true, plain: true }) >= count).length;
    return `背包拥有：${Html.share(owned, pieces.length)}`;
  }
}
const RecycleSkin = activitySkin({ scrListHeros: scroller(below(), { bossList: list(ActivityRecycleRender, { gap: 8 }) }) });
export class ActivityRecycle extends skinned(ActivityPage, RecycleSkin) {
  protected override readonly redraws = new Set<Note>(['activityGroup', 'activityGoal', 'goalProgress', 'bag']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
  }
  protected override updateInfo(): void {
    this.bossList.items = goalsOf(this.actMsg);
  }
}
