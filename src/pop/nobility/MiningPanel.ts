// The mine: spots to dig, the luck that grows with it, and more digs and new spots for money.
import { rewardList } from '../../controls/cells.ts';
import { type Milestone, MilestoneBox, trackFill, trackPlaces } from '../../controls/Milestone.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { splitNum } from '../../utils/packed.ts';

const TRACK = 432;
/** Price and limit of more, the question, and whether it is still asked. */
const PURCHASES = {
  refresh: { kind: 2, price: GlobalId.mineSpots, question: QuestionId.buyMineSpots, asks: 'miningShowAlert', bought: 'buyRefreshNum' },
  dig: { kind: 1, price: GlobalId.mineDigs, question: QuestionId.buyMineDig, asks: 'miningShowAlert1', bought: 'buyDigNum' },
} as const;

type Spot = { index: number; mineId: number; digState: number };
const MiningPanelRenderSkin = skin(
  { width: 128, height: 168 },
  {
    bg: image('cell', { width: 128, height: 168, grid: 8 }),
    img_mine: image('', { x: 16, y: 20, width: 96, height: 96 }),
    txt_name: label('', { y: 130, width: 128, align: 'center' }),
    img_ywc: image('img_ywc', { x: 26, y: 50 }),
    img_select1: image('com_selectImg4', { width: 128, height: 168, grid: 8, visible: false }),
  },
);
export class MiningPanelRender extends skinned(Renderer<Spot>, MiningPanelRenderSkin) {
  protected override dataChanged(): void {
    const { mineId, digState } = this.data;
    const row = cm.wakuangDaily[mineId];
    this.img_mine.source = row ? `resource/jpg/mining/mining_now${row.level}.png` : '';
    this.txt_name.text = row?.name;
    this.img_ywc.visible = digState === 1;
  }
  protected override selectedChanged(): void {
    this.img_select1.visible = this.selected;
  }
}
export class MiningPanelBoxItem extends MilestoneBox {
  protected look({ needPoints }: Milestone) {
    const reached = (gd.mining.miningdata?.luckyValue ?? 0) >= needPoints;
    return { icon: `mining_box${this.itemIndex}`, reached, claimed: reached };
  }
}

const MiningPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: 848, height: 104, grid: 8 }),
    img_luck: image('clover', { x: 28, y: 32, width: 36, height: 36 }),
    txt_val: label('', { x: 70, y: 40, width: 112, size: 17, bold: true, color: 'golden' }),
    img_track: image('bar', { x: 190, y: 42, width: TRACK, height: 14, grid: 6 }),
    img_progress: image('bar-fill', { x: 190, y: 42, height: 14, grid: 6 }),
    list_huoyue: list<Milestone>(MiningPanelBoxItem, { x: 190, y: 22 }),
    img_desc: button('', { x: 792, y: 16, width: 36, height: 36, up: 'help' }),
    list: list<Spot>(MiningPanelRender, { y: 116, columns: 6, gap: 16, virtual: false }),
    txt_reward: label('挖矿可得', { x: 4, y: 300, color: 'quiet' }),
    reward_list: rewardList({ x: 92, y: 292 }),
    txt_sx: label('', { x: 126, y: 376 }),
    jiaBtn: button('', { width: 28, height: 28, up: 'btn_add' }),
    btn_sx: button('刷新矿点', { x: 146, y: 410, width: 160, height: 42 }),
    txt_wk: label('', { x: 518, y: 376 }),
    jiaBtn0: button('', { width: 28, height: 28, up: 'btn_add' }),
    btn_wk: button('挖 矿', { main: true, x: 538, y: 410, width: 160, height: 42 }),
  },
);
export class MiningPanel extends skinned(UIBase, MiningPanelSkin) {
  /** The spot to dig, and its place in the list. */
  private spot = 1;
  private place = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.list.itemTap.on((_, at) => this.choose(at));
    this.img_desc.on(TP, () => showRules(TextId.mine));
    this.btn_sx.on(TP, () => net.MiningModel.ins().refresh());
    this.btn_wk.on(TP, () => net.MiningModel.ins().dig(this.spot));
    this.jiaBtn.on(TP, () => this.buy('refresh'));
    this.jiaBtn0.on(TP, () => this.buy('dig'));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.mining);
    net.MiningModel.ins().ask();
    this.reward_list.items = BoxUtil.getItemOrBox(cm.global[GlobalId.mineRewards]?.value);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'mine') this.draw();
  }
  private draw(): void {
    const mine = gd.mining.miningdata;
    if (!mine) return;
    const boxes = Object.values(cm.wakuangBoxreward).filter((row) => !!row);
    const left = (count: number) => Html.met(count);
    this.txt_val.text = `幸运值 ${mine.luckyValue}`;
    this.img_progress.width = trackFill(mine.luckyValue, boxes, TRACK);
    this.img_progress.visible = this.img_progress.width > 0;
    this.list_huoyue.places = trackPlaces(boxes, TRACK);
    this.list_huoyue.items = boxes;
    this.txt_sx.markup = `刷新矿点次数: ${left(mine.refreshNum)}次`;
    this.txt_sx.followedBy(this.jiaBtn);
    this.txt_wk.markup = `剩余挖矿次数: ${left(mine.digNum)}次`;
    this.txt_wk.followedBy(this.jiaBtn0);
    this.list.items = mine.mineList.filter((spot) => !!spot);
    this.choose(this.place);
  }
  private choose(at: number): void {
    this.place = at;
    this.list.selectedIndex = at;
    this.spot = this.list.selectedItem?.index ?? 1;
  }
  private buy(what: keyof typeof PURCHASES): void {
    const { kind, price, question, asks, bought } = PURCHASES[what];
    const send = () => net.MiningModel.ins().buy(kind);
    const [cost, most = 0] = String(cm.global[price]?.value ?? '').split('&');
    const left = Number(most) - (gd.mining.allbuydata?.[bought] ?? 0);
    askOnce({ ask: question, flag: [gd.mining, asks] }, send, splitNum(cost, '#')[1] ?? 0, left, Number(most));
  }
}
