// The hunt for crystals: two ways to pay, and a bar that fills with each hunt.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { button, checkBox, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { splitNum } from '../../utils/packed.ts';
import { HuntAct } from './HuntAct.ts';

const BAR = 148;
const way = (at: number) => ({ x: 190 + at * 180, y: 366, width: 160, height: 42 });
const price = (at: number) => label('', { x: 190 + at * 180, y: 342, width: 160, align: 'center', size: 14 });
const ActiveCryStalXunbaoSkin = skin(
  { width: 720, height: 460 },
  {
    bg: image('cell', { width: 720, height: 460, grid: 8 }),
    img_crystal: image('large/crystal-cluster', { x: 280, y: 40, width: 160, height: 160 }),
    txt_time: label('', { x: 16, y: 10, width: 300, size: 14 }),
    txt_left: label('', { x: 16, y: 32, width: 300, size: 14, color: 'golden' }),
    txt_hunts: label('', { x: 260, y: 206, width: 200, align: 'center', size: 15 }),
    bar: image('bar', { x: (720 - BAR) / 2, y: 230, width: BAR, height: 14, grid: 6 }),
    img_bar: image('bar-fill', { x: (720 - BAR) / 2, y: 230, height: 14, grid: 6 }),
    list_item: rewardList({ x: 60, y: 264 }),
    ...{ txt_cost0: price(0), txt_cost1: price(1), btn_yc: button('', way(0)), btn_sc: button('', way(1)) },
    btn_check: checkBox('不显示结果', { x: 300, y: 420, width: 120, height: 26 }),
    img_desc: button('规 则', { x: 610, y: 12, width: 94, height: 32 }),
  },
);
export class CrystaleXunBaoAct extends skinned(HuntAct, ActiveCryStalXunbaoSkin) {
  protected readonly prices = GlobalId.crystalHuntPrices;
  protected readonly question = TextId.crystalHuntQuestion;
  protected readonly rules = TextId.crystalHunt;
  protected get ways() {
    return [
      [this.btn_yc, this.txt_cost0],
      [this.btn_sc, this.txt_cost1],
    ] as const;
  }
  protected override refr(): void {
    super.refr();
    const prizes = Object.values(cm.xunbaoAct[this.activityId] ?? {}).flatMap((row) => (row ? [row] : []));
    this.list_item.items = prizes.sort((a, b) => a.index - b.index).map(({ itemid }) => ({ itemId: itemid, count: 1 }));
    this.list_item.x = (this.width - this.list_item.width) >> 1;
    for (const [at, [count]] of splitPrices(this.prices).entries()) {
      const button = this.ways[at]?.[0];
      if (button) button.label = `寻宝${count}次`;
    }
    this.showProgress();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'specialHuntResult') this.found(payload);
    if (id !== 'specialHunts' && id !== 'specialHuntResult') return;
    this.showPrices();
    this.showProgress();
  }
  private showProgress(): void {
    const hunts = gd.xunbao.Xunbao8888Info?.huntCount;
    const [target = 0] = splitNum(this.row?.param, '#');
    if (hunts === undefined || !target) return;
    this.txt_hunts.text = `寻宝进度：${hunts}/${target}`;
    this.img_bar.width = Math.min(BAR, (hunts / target) * BAR);
    this.img_bar.visible = hunts > 0;
  }
}
const splitPrices = (id: GlobalId) =>
  String(cm.global[id]?.value ?? '')
    .split('&')
    .map((entry) => splitNum(entry, '#'));
