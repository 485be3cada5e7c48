// What the role has earned while the player was away.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { flyItems } from '../../controls/flyItems.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { openService, RECYCLE } from '../bag/services.ts';

const HEAD = 57;
const [LEFT, SIDE] = [520, 316];

type Kill = { monsterId: number; count: number };
const FuLiGuaJiItemSkin = skin(
  { width: SIDE - 24, height: 60 },
  {
    bg: image('cell', { width: SIDE - 24, height: 60, grid: 8 }),
    img_head: image('', { x: 8, y: 6, width: 48, height: 48 }),
    txt_name: label('', { x: 68, y: 20, width: 130 }),
    txt_count: label('', { x: 200, y: 20, width: 80, align: 'right', color: 'golden' }),
  },
);
export class FuLiGuaJiItem extends skinned(Renderer<Kill>, FuLiGuaJiItemSkin) {
  protected override dataChanged(): void {
    const row = cm.monster[this.data.monsterId];
    this.img_head.source = ResUrl.url(row?.model ?? '', HEAD);
    this.txt_name.text = row?.name;
    this.txt_count.text = `×${this.data.count}`;
  }
}

const FuliUnderLinePopSkin = skin(
  { width: 848, height: 460 },
  {
    bg0: image('cell', { width: LEFT, height: 460, grid: 8 }),
    txt_away: label('离线时长', { x: 24, y: 20, color: 'quiet' }),
    txt_time: label('', { x: 104, y: 16, width: 260, size: 20, color: 'golden' }),
    img_tx: button('', { x: LEFT - 52, y: 12, width: 36, height: 36, up: 'help' }),
    txt_bonus: label('特权加成', { x: 24, y: 52, color: 'quiet' }),
    txt_time0: label('', { x: 104, y: 52, width: 390 }),
    scroll0: scroller(
      { x: 24, y: 92, width: LEFT - 36, height: 294 },
      { reward_list: list<Cell>(BagEquipRender, { columns: 7, gap: 8, empty: '还没有离线收益' }) },
    ),
    txt_tips: label('', { x: 24, y: 412, width: 140, height: 24, touchEnabled: true }),
    btn_get: button('领 取', { main: true, x: (LEFT - 160) / 2, y: 402, width: 160, height: 42 }),
    bg1: image('cell', { x: LEFT + 12, width: SIDE, height: 460, grid: 8 }),
    txt_kills: label('击败怪物', { x: LEFT + 12, y: 16, width: SIDE, align: 'center', size: 18, color: 'heading' }),
    scroll1: scroller(
      { x: LEFT + 24, y: 52, width: SIDE - 16, height: 396 },
      { boss_list: list<Kill>(FuLiGuaJiItem, { gap: 6, empty: '风平浪静' }) },
    ),
  },
);
export class FuliUnderLinePop extends skinned(UIBase, FuliUnderLinePopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.txt_tips.markup = Html.str('收益加成说明', Logic.getCol(50), true);
    this.btn_get.on(TP, () => this.claim());
    this.img_tx.on(TP, () => showRules(TextId.offlineGains));
    this.txt_tips.on(TP, () => showRules(TextId.offlineBonuses));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fuli, gd.player);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'offlineEarnings') {
      if (!gd.fuli.offline.rewards.length) flyItems(this.reward_list);
      this.draw();
    }
    if (id === 'privilegeCard' || id === 'privilegeCards') this.draw();
  }
  private claim(): void {
    if (gd.bag.fits(...gd.fuli.offline.rewards.flatMap((one) => one?.itemId ?? []))) net.RoleModel.ins().claimOffline();
    else
      alertDlgManager.showAlert('背包空间不足，现在去回收吗？', '提示', undefined, (answer) => answer === 'AGREE' && openService(RECYCLE));
  }
  private draw(): void {
    const { seconds, rewards, kills } = gd.fuli.offline;
    const buff = cm.buff[gd.player.TQGlobel[gd.player.getMaxGMTQ()] ?? 0];
    const waits = rewards.length > 0;
    this.txt_time.text = DateUtil.getLeftTimeStr6(seconds);
    this.txt_time0.markup = Html.str(buff?.txt ?? Lang.getId(TextId.noOfflineCard), Logic.getCol(48));
    this.reward_list.items = rewards.filter((one) => !!one);
    this.boss_list.items = kills.filter((one) => !!one);
    this.btn_get.enabled = waits;
    this.updateUIEff(this.btn_get, waits ? UIEffect.BUTTON_EFF_RED : null);
  }
}
