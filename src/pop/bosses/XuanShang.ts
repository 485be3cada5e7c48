// Bounties: kinds with two leaders each, and the reward for whoever has felled both.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TaskState } from '../../data/TaskData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { BountyRow } from '../../tables/tasks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

const HEADS = 57;
const [DONE, OPEN] = [46, 49];
/** The main tasks that ask for a bounty: their guide points at the reward whenever one looks. */
const LESSONS = [25, 49];

const RADIO = { width: 190, height: 64 };
const XSRadioItemSkin = skin(RADIO, {
  bg: image('cell', { ...RADIO, grid: 8 }),
  img_select: image('cell-on', { ...RADIO, grid: 8, visible: false }),
  txt_name: label('', { x: 16, y: 10, size: 17, color: 'heading' }),
  txt_state: label('', { x: 16, y: 36, size: 14 }),
  img_hint: image('hint', { x: RADIO.width - 24, y: 8, width: 16, height: 16, visible: false }),
});
class XSRadioItem extends skinned(Renderer<BountyRow>, XSRadioItemSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const { killInfoList = [], hasDraw = false } = gd.xuanShang.allTypeData[this.data.id] ?? {};
    const killed = killInfoList.filter((one) => one === 1).length;
    const all = killed === killInfoList.length;
    this.txt_name.text = this.data.typeName;
    this.txt_state.text = hasDraw ? '已完成' : all ? '可领取奖励' : `已击杀 ${killed}/${killInfoList.length}`;
    this.txt_state.color = hasDraw ? 'faded' : all ? 'good' : 'plain';
    this.img_hint.visible = !hasDraw && all;
  }
}

const SLOT = { width: 312, height: 270 };
type Target = { monsterId: number; text: string; killed: boolean; deliver: number };
const MonsterSkin = skin(SLOT, {
  bg: image('cell', { ...SLOT, grid: 8 }),
  img_head: image('', { x: 106, y: 24, width: 100, height: 100 }),
  rect: image('shade', { x: 106, y: 24, width: 100, height: 100 }),
  img_dead: image('img_killed', { x: 116, y: 56 }),
  txt: label('', { y: 138, width: SLOT.width, align: 'center', size: 16, lineHeight: 26 }),
  btn_go: button('前 往', { x: 106, y: 222, width: 100, height: 36 }),
});
class MonsterSlot extends skinned(Renderer<Target>, MonsterSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_go.on(TP, () => Logic.leadTo(this.data.deliver, this.data.monsterId));
  }
  protected override dataChanged(): void {
    const { monsterId, text, killed } = this.data;
    const monster = cm.getMonsterConfig(monsterId);
    const count = killed ? Html.str('1', Logic.getCol(DONE)) : Html.str('0/1', Logic.getCol(OPEN));
    this.txt.markup = `${monster?.name ?? ''}<br>${text}<br>击杀数量 ${count}`;
    this.img_head.source = monster ? ResUrl.url(monster.head, HEADS) : '';
    this.img_dead.visible = this.rect.visible = killed;
    this.btn_go.visible = !killed;
  }
}
const XuanShangSkin = skin(
  { width: 848, height: 460 },
  {
    types: list(XSRadioItem, { gap: 8 }),
    targets: list(MonsterSlot, { x: 206, columns: 2, gap: 10 }),
    txt_rewards: label('悬赏奖励', { x: 206, y: 288, size: 17, color: 'heading' }),
    rewards: rewardList({ x: 206, y: 320 }),
    btn_draw: button('领取奖励', { main: true, x: 690, y: 328, width: 140, height: 42 }),
    txt_tip: label('击杀两名悬赏目标后即可领取奖励', { x: 206, y: 424, size: 14, color: 'quiet' }),
  },
);
export class XuanShang extends skinned(UIBase, XuanShangSkin) {
  private type = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.types.choice.on(({ id }) => {
      this.type = id;
      this.updateInfo();
    });
    this.btn_draw.on(TP, () => net.XuanshangModel.ins().claim(this.type));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xuanShang);
    const lesson = gd.task.currentMainTask;
    if (lesson && LESSONS.includes(lesson.id) && lesson.state === TaskState.Accepted) gd.task.sendNotif('guide', lesson);
    const { minType } = gd.xuanShang;
    this.type = Number.isFinite(minType) ? minType : (Object.values(cm.xuanShang)[0]?.id ?? 0);
    this.updateRadio();
  }
  override update(id: Note): void {
    if (id === 'bounties') this.updateRadio();
  }
  private updateRadio(): void {
    const rows = Object.values(cm.xuanShang).filter((row): row is BountyRow => !!row && row.id in gd.xuanShang.allTypeData);
    this.types.items = rows;
    this.types.selectedIndex = rows.findIndex(({ id }) => id === this.type);
    this.updateInfo();
  }
  private updateInfo(): void {
    const row = cm.xuanShang[this.type];
    const { killInfoList = [], hasDraw = false } = gd.xuanShang.allTypeData[this.type] ?? {};
    const texts = (row?.txt ?? '').split('&');
    const places = splitNum(row?.deliver, '#');
    this.targets.items = (row?.monsterId ?? '').split('&').map((one, n) => ({
      ...{ monsterId: splitNum(one, '#')[0] ?? 0, text: texts[n] ?? '', killed: killInfoList[n] === 1, deliver: places[n] ?? 0 },
    }));
    this.rewards.items = BoxUtil.getItemOrBox(row?.rewards);
    const done = killInfoList.length > 0 && killInfoList.every((killed) => killed === 1);
    this.btn_draw.enabled = done && !hasDraw;
    this.btn_draw.label = hasDraw ? '已领取' : '领取奖励';
    this.updateHint(this.btn_draw, done && !hasDraw);
  }
}

/** The same in a window of its own. */
export class XuanShangPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '悬赏', page: XuanShang, hint: () => gd.xuanShang.checkHint() } };
}
