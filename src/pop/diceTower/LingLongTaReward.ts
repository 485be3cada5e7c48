// The tower from outside: its leaders, what they leave, and the way in.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { FLOORS, INSTANCE } from '../../utils/rules/diceTower.ts';

/** A leader waits on every so many floors. */
const STEP = 20;
const bossOf = (floor: number): number => splitNum(cm.duplicate[INSTANCE + floor]?.param, '#')[0] ?? 0;
const nameOf = (monsterId: number): string => cm.getMonsterConfig(monsterId)?.name ?? '';
/** Whether the player is on one of its floors. */
export const isInTower = (): boolean => {
  const { cfgId = 0 } = gd.arpgInst;
  return cfgId > INSTANCE && cfgId <= INSTANCE + FLOORS;
};

const LEFT = 420;
const RIGHT = 440;
const WIDE = 848 - RIGHT;
const arrow = (x: number) => ({ x, y: 180, width: 40, height: 56 });
const LingLongTaRewardSkin = skin(
  { width: 848, height: 460 },
  {
    bg_boss: image('cell', { width: LEFT, height: 460, grid: 8 }),
    img_floor: image('', { x: LEFT / 2 - 60, y: 14, width: 120, height: 34 }),
    figure: monsterFigure({ x: LEFT / 2, y: 300 }),
    btn_left: button('〈', arrow(12)),
    btn_right: button('〉', arrow(LEFT - 52)),
    txt_boss: label('', { y: 326, width: LEFT, align: 'center', size: 18, color: 'heading' }),
    rewards: rewardList({ x: 36, y: 372 }),
    bg_info: image('cell', { x: RIGHT, width: WIDE, height: 460, grid: 8 }),
    txt_desc: label('', { x: RIGHT + 36, y: 28, width: WIDE - 72, lineHeight: 34, size: 17 }),
    btn_title: button('称号奖励', { x: RIGHT + 36, y: 226, width: 140 }),
    txt_tower: label('', { x: RIGHT + 36, y: 294, width: WIDE - 72, size: 18 }),
    txt_count: label('', { x: RIGHT + 36, y: 328, width: WIDE - 72, size: 18 }),
    btn_start: button('进入玲珑塔', { main: true, x: RIGHT + WIDE / 2 - 90, y: 386, width: 180, height: 48, size: 18 }),
  },
);
export class LingLongTaReward extends skinned(UIBase, LingLongTaRewardSkin) {
  private floor = STEP;

  /** The next leader on the player's way up. */
  private get next(): number {
    return STEP * Math.ceil((gd.arpgInst.lltData?.curTower || 1) / STEP);
  }

  protected override myCreated(): void {
    super.myCreated();
    const floors = Array.from({ length: FLOORS / STEP }, (_, i) => (i + 1) * STEP);
    this.txt_desc.markup = floors.map((floor) => `第${floor}层\u3000${Html.str(nameOf(bossOf(floor)), Logic.getCol(252))}`).join('\n');
    this.btn_left.on(TP, () => this.showFloor(this.floor - STEP));
    this.btn_right.on(TP, () => this.showFloor(this.floor + STEP));
    this.btn_title.on(TP, () => void uim.show(UIType.diceTitle));
    this.btn_start.on(TP, () => {
      net.DuplicateModel.ins().enter(gd.arpgInst.lltData?.curDuplicateId || INSTANCE + 1);
      uim.hide(UIType.diceTower);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.showState();
    this.showFloor(this.next);
    net.DuplicateModel.ins().askDice();
  }
  override update(id: Note): void {
    if (id === 'diceTower') this.showState();
  }
  private showFloor(floor: number): void {
    this.floor = floor;
    this.btn_left.visible = floor > STEP;
    this.btn_right.visible = floor < FLOORS;
    this.img_floor.source = `llt_l${floor}`;
    this.txt_boss.text = nameOf(bossOf(floor));
    this.figure.stand(bossOf(floor));
    this.rewards.items = BoxUtil.getItemOrBox(String(cm.duplicate[INSTANCE + floor]?.showRewards ?? ''));
  }
  private showState(): void {
    const tower = gd.arpgInst.lltData;
    const marked = (text: string | number, good = true) => Html.met(text, good);
    this.btn_start.visible = !isInTower();
    this.txt_tower.markup = tower && `当前位于：${marked(`${tower.curTower}层`)}`;
    this.txt_count.markup = tower && `今日剩余骰子：${marked(tower.leftCount, tower.leftCount > 0)}`;
  }
}
