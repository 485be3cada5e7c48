// What a guild gets from its people: gifts that raise it, and room for more members from its leader.
import { CostComponent } from '../../controls/CostComponent.ts';
import { itemMarkup } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { THING } from '../../data/UnionData.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GuildContributionRow } from '../../tables/guilds.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { updateHint } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { openForm } from '../../utils/rules/prices.ts';
import { memberLimit } from './UnionPopList.ts';

const UnionDonateSkin = popSkin(
  { title: '行会扩建', width: 440, height: 260 },
  {
    txt_now: label('', { y: 70, width: 440, align: 'center', size: 18 }),
    txt_desc: label('', { y: 104, width: 440, align: 'center', color: 'quiet' }),
    grp_cost: group({ x: 150, y: 146 }, {}),
    btn_sure: button('扩 建', { x: 160, y: 196 }),
  },
);
export class UnionDonate extends skinned(PopUpBase, UnionDonateSkin) {
  private cost!: CostComponent;
  protected override myCreated(): void {
    super.myCreated();
    this.cost = new CostComponent(this.grp_cost);
    this.btn_sure.on(TP, () => net.UnionModel.ins().expand());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union, gd.bag);
    this.draw();
  }
  override update(id: Note): void {
    if (new Set<Note>(['bag', 'guild', 'guildGrowth']).has(id)) this.draw();
  }
  private draw(): void {
    const { unionInfo } = gd.union;
    if (!unionInfo) return;
    const [more = '0', cost] = String(cm.global[GlobalId.guildExpansion]?.value ?? '').split('&');
    this.txt_now.text = `当前人数上限：${memberLimit(unionInfo)}`;
    this.txt_desc.text = `每次扩建增加${splitNum(more, '#')[0]}个成员名额`;
    this.cost.setCost(cost);
  }
}

const ROW = { width: 180, height: 250 };
const centre = { width: ROW.width, align: 'center' } as const;
const DonationSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { ...centre, y: 18, size: 18, bold: true, color: 'heading' }),
  txt_cost: label('', { ...centre, y: 62 }),
  txt_funds: label('', { ...centre, y: 106, size: 14 }),
  txt_reward: label('', { ...centre, y: 134, size: 14 }),
  txt_times: label('', { ...centre, y: 166, size: 14, color: 'quiet' }),
  btn_give: button('捐 献', { x: 35, y: 200, width: 110 }),
});
class UnionDonateRender extends skinned(Renderer<GuildContributionRow & { left: number }>, DonationSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_give.on(TP, () => net.UnionModel.ins().donate(this.data.id));
  }
  protected override dataChanged(): void {
    const { id, name, cost, funds, reward, times, left } = this.data;
    const list = (packed: string, named = (id: number) => id) =>
      pairs(packed)
        .map(([id, count]) => `${itemMarkup(named(id))} ×${count}`)
        .join('\n');
    this.txt_name.text = name;
    this.txt_cost.markup = list(cost, openForm);
    this.txt_funds.text = `行会资金 +${funds}`;
    this.txt_reward.markup = list(reward);
    this.txt_times.text = `今日还可捐献${left}/${times}次`;
    this.btn_give.enabled = left > 0;
    updateHint(this.btn_give, id === THING && gd.angler.unionDonateHint);
  }
}
const UnionDonateNewSkin = popSkin(
  { title: '行会捐献', width: 620, height: 344 },
  { gifts: list(UnionDonateRender, { x: 24, y: 66, columns: 3, gap: 16, virtual: false }) },
);
export class UnionDonateNew extends skinned(PopUpBase, UnionDonateNewSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.union, gd.angler);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'guild' || id === 'dots') this.draw();
  }
  private draw(): void {
    const rows = Object.values(cm.unionContribution) as GuildContributionRow[];
    this.gifts.items = rows.map((row, i) => ({ ...row, left: gd.union.leftDonations[i] ?? row.times }));
  }
}
