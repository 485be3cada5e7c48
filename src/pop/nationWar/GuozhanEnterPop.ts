// The way into the nation war, and what it brings to camps and players.
import { BagEquipRender48 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showPlace } from '../../ui/listPop.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Lang } from '../../utils/Lang.ts';
import { raiseFlags, tellSigning } from './BaomingPanel.ts';

/** Who gets the prizes, by the chosen list. */
const FOR = [TextId.warPrizesForAll, TextId.warPrizesFirstTenth, TextId.warPrizesThreeTenths, TextId.warPrizesSixTenths] as const;

type Prize = { reward: string; place: number };
const ROW = { width: 500, height: 60 };
const RewardSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_rank: image('', { x: 18, y: 10, width: 40, height: 40 }),
  txt_rank: label('', { x: 8, width: 60, height: ROW.height, align: 'center', valign: 'middle', size: 20, bold: true, color: 'heading' }),
  rewards: list(BagEquipRender48, { x: 84, y: 6, columns: Number.POSITIVE_INFINITY, gap: 8 }),
});
export class GuozhenRwdRender extends skinned(Renderer<Prize>, RewardSkin) {
  protected override dataChanged(): void {
    showPlace(this, this.data.place);
    this.rewards.items = BoxUtil.getItemOrBox(this.data.reward);
  }
}

const PAGE = { width: 848, height: 418 };
const tier = (text: string, value: number) => radio(text, value, { x: 12 + 132 * (value - 1), y: 52, width: 126, height: 34, size: 15 });
const GuozhanEnterPopSkin = skin(PAGE, {
  img_bg: image('resource/jpg/bg_zhenying.jpg', PAGE),
  txt_head: label('巅峰争霸', { y: 12, width: PAGE.width, align: 'center', size: 40, bold: true, color: 'heading' }),
  txt_told: label('七国争一城，城在天下在。', { y: 64, width: PAGE.width, align: 'center', size: 18 }),
  grp_camps: group({ x: 24, y: 110 }, {}),
  txt_when: label('', { y: 272, width: PAGE.width, align: 'center' }),
  btn_enter: button('进入国战', { main: true, x: 344, y: 310, width: 160, height: 50, size: 20 }),
  img_rank: button('奖 励', { x: 668, y: 12, width: 80, height: 34, size: 15 }),
  img_gz: button('规 则', { x: 756, y: 12, width: 80, height: 34, size: 15 }),
  grp_rank: group(
    { x: 150, y: 8, width: 548, height: 402, touchEnabled: true },
    {
      bg_rank: image('panel', { width: 548, height: 402, grid: 48, touchEnabled: true }),
      txt_rank: label('国战奖励', { y: 14, width: 548, align: 'center', size: 19, bold: true, color: 'heading' }),
      btn_close_rank: button('', { x: 504, y: 8, width: 36, height: 36, up: 'btn-close' }),
      tiers: radioGroup(
        {},
        {
          radio_camp: tier('国家奖励', 1),
          radio_top1: tier('一等功勋', 2),
          radio_top2: tier('二等功勋', 3),
          radio_top3: tier('三等功勋', 4),
        },
      ),
      txt_desc: label('', { x: 24, y: 94, width: 500, size: 14, color: 'caption' }),
      scro: scroller({ x: 24, y: 120, width: ROW.width, height: 264 }, { prizes: list(GuozhenRwdRender, { gap: 4 }) }),
    },
  ),
});
export class GuozhanEnterPop extends skinned(UIBase, GuozhanEnterPopSkin) {
  protected override myCreated(): void {
    raiseFlags(this.grp_camps);
    this.tiers.change.on((value) => this.showTier(value));
    this.btn_enter.on(TP, () => {
      // Only soldiers get in: others sign up first.
      if (gd.guozhan.zhengyinNum) net.CountryModel.ins().enterWar();
      else uim.show(UIType.warSignUp);
    });
    this.img_gz.on(TP, () => showRules(TextId.nationWar));
    this.img_rank.on(TP, () => {
      this.grp_rank.visible = true;
    });
    this.btn_close_rank.on(TP, () => {
      this.grp_rank.visible = false;
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.guozhan);
    this.grp_rank.visible = false;
    this.update('warBegins');
    this.tiers.selectedValue = 1;
    this.showTier(1);
  }
  override update(id: Note): void {
    if (id === 'warBegins') this.txt_when.text = gd.guozhan.zhengyinNum ? '' : tellSigning();
  }
  private showTier(value: number): void {
    const rows = Object.values(cm.guozhanRwd[value === 1 ? 1 : 2] ?? {}).flatMap((row) => row ?? []);
    this.prizes.items = rows.map(({ reward }, i) => ({
      place: i + 1,
      reward: value === 1 ? reward : (reward.split('|')[value - 2] ?? ''),
    }));
    this.txt_desc.markup = Lang.getId(FOR[value - 1] ?? TextId.warPrizesForAll);
    this.scro.scrollV = 0;
  }
}
