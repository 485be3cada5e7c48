// The own guild: what it announces and owns, the ways to its land, store and donations, and whom it lets in.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, ncm, net, platformManager, uim } from '../../globals.ts';
import { button, checkBox, group, image, input, label, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIEffect } from '../../ui/marks.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { memberLimit } from './UnionPopList.ts';

const FIRST_DAYS = 3;
const NOTHING = '暂无公告';
const NOTICE = { x: 12, y: 44, width: 500, height: 190 };

const fact = (y: number, caption: string) => label(caption, { x: 16, y, width: 90, color: 'caption' });
const value = (y: number) => label('', { x: 110, y, width: 170 });
const UnionPopInfoSkin = skin(
  { width: 848, height: 460 },
  {
    bg_info: image('cell', { width: 300, height: 300, grid: 8 }),
    img_flag: image('vertical-banner', { x: 118, y: 14, width: 64, height: 64 }),
    txt_name: label('', { y: 86, width: 300, align: 'center', size: 20, bold: true, color: 'heading' }),
    cap0: fact(130, '行会等级'),
    txt_level: value(130),
    cap1: fact(162, '会　　长'),
    txt_leader: value(162),
    cap2: fact(194, '行会人数'),
    txt_num: value(194),
    cap3: fact(226, '行会资金'),
    txt_funds: value(226),
    cap4: fact(258, '累计贡献'),
    txt_own: value(258),
    grp_notice: group(
      { x: 312 },
      {
        bg_gg: image('cell', { width: 536, height: 300, grid: 8 }),
        txt_head: label('行会公告', { x: 16, y: 14, size: 18, bold: true, color: 'heading' }),
        scro_gg: scroller({ ...NOTICE }, { txt_gg0: input({ ...NOTICE, x: 0, y: 0, multiline: true, limit: 200 }) }),
        txt_gg: label('', { x: 20, y: 52, width: 484, height: 174, lineHeight: 24, touchEnabled: true }),
        grp_gg: group({ x: 12, y: 244 }, { btn_save: button('保存公告', { x: 380 }) }),
      },
    ),
    grp_settings: group(
      { x: 0, y: 312 },
      {
        bg_set: image('cell', { width: 848, height: 60, grid: 8 }),
        btn_check: checkBox('自动同意入会申请', { x: 16, y: 18 }),
        btn_check0: checkBox('限制入会等级', { x: 230, y: 18 }),
        txt_nbvalue: input({ x: 372, y: 14, width: 90, height: 32, limit: 3, keys: 'numeric' }),
        txt_hint: label('符合等级的玩家可直接加入', { x: 500, y: 20, size: 14, color: 'quiet' }),
      },
    ),
    btn_enter: button('进入驻地', { main: true, x: 16, y: 404, width: 140, height: 44 }),
    btn_donate: button('行会扩建', { x: 176, y: 404, width: 140, height: 44 }),
    btn_donate_new: button('行会捐献', { x: 336, y: 404, width: 140, height: 44 }),
    btn_store: button('行会商店', { x: 496, y: 404, width: 140, height: 44 }),
    btn_leave: button('退出行会', { x: 738, y: 411, width: 94, height: 30, size: 13 }),
  },
);
export class UnionPopInfo extends skinned(UIBase, UnionPopInfoSkin) {
  /** The level for joining that the settings were last drawn with. */
  private enterLevel?: number;

  private get isFixed(): boolean {
    return platformManager.isCurPlatform(cm.global[GlobalId.fixedAnnouncements]?.value);
  }
  private get isEditable(): boolean {
    return gd.serv.openDay > FIRST_DAYS && !this.isFixed;
  }
  protected override myCreated(): void {
    this.txt_gg.on(TP, () => this.edit());
    this.btn_save.on(TP, () => this.save());
    this.btn_enter.on(TP, () => {
      net.UnionModel.ins().goHome();
      uim.hide(UIType.guild);
    });
    this.btn_donate.on(TP, () => {
      if (gd.union.getUnionPosition() === gd.union.UNION_HZ) uim.show(UIType.guildExpansion);
      else ncm.err('权限不足，只有会长才可进行扩建！');
    });
    this.btn_donate_new.on(TP, () => uim.show(UIType.guildDonation));
    this.owns(() => uim.hide(UIType.guildDonation));
    this.btn_store.on(TP, () => uim.show(UIType.guildStore));
    this.btn_leave.on(TP, () => this.leave());
    for (const box of [this.btn_check, this.btn_check0]) box.change.on(() => this.sendSettings());
    this.txt_nbvalue.change.on((text) => {
      if (/\D/.test(text)) this.txt_nbvalue.text = text.replace(/\D/g, '');
    });
    this.txt_nbvalue.focusChange.on((on) => {
      if (!on) this.sendSettings();
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.union, gd.angler);
    this.turnEditing(false);
    this.draw();
    this.updaRedHint();
  }
  override update(id: Note): void {
    if (id === 'guild' || id === 'guildGrowth') this.draw();
    if (id === 'dots') this.updaRedHint();
  }
  private updaRedHint(): void {
    this.updateUIEff(this.btn_donate_new, gd.angler.unionDonateHint ? UIEffect.BUTTON_EFF_RED : null);
  }
  private draw(): void {
    const { unionInfo, unionMemberList, isOfficer } = gd.union;
    if (!unionInfo) return;
    this.txt_name.text = unionInfo.unionName;
    this.txt_level.text = `${unionInfo.unionLevel}级`;
    this.txt_leader.text = unionInfo.leaderName;
    this.txt_num.text = `${unionMemberList.length}/${memberLimit(unionInfo)}`;
    const next = cm.union[unionInfo.unionLevel + 1]?.funds;
    this.txt_funds.text = next ? `${unionInfo.funds}/${next}` : unionInfo.funds;
    this.txt_own.text = unionMemberList.find(({ id }) => id.equals(gd.player.uid))?.contribution ?? 0;
    this.txt_gg.text = unionInfo.announce || NOTHING;
    this.grp_settings.visible = isOfficer;
    const { autoEnter, enterLevel } = unionInfo;
    this.btn_check.selected = this.txt_hint.visible = autoEnter === 1;
    // Whoever sets another one may have ticked the box and not written the number yet.
    if (enterLevel === this.enterLevel) return;
    this.enterLevel = enterLevel;
    this.btn_check0.selected = enterLevel > 1;
    if (!this.txt_nbvalue.focused) this.txt_nbvalue.text = String(enterLevel);
  }

  private edit(): void {
    if (this.isFixed || !gd.union.isOfficer) return;
    if (!this.isEditable) {
      ncm.err('开服前三天不允许修改公告');
      return;
    }
    this.txt_gg0.text = gd.union.unionInfo?.announce ?? '';
    this.turnEditing(true);
  }
  private save(): void {
    this.txt_gg0.blur();
    this.turnEditing(false);
    net.UnionModel.ins().announce(this.txt_gg0.text || NOTHING);
  }
  private turnEditing(on: boolean): void {
    this.grp_gg.visible = this.scro_gg.visible = on;
    this.txt_gg.visible = !on;
    this.scro_gg.scrollV = 0;
  }
  private sendSettings(): void {
    const level = this.btn_check0.selected ? Number(this.txt_nbvalue.text) || 1 : 1;
    const { autoEnter, enterLevel } = gd.union.unionInfo ?? {};
    const automatic = this.btn_check.selected ? 1 : 0;
    if (automatic !== autoEnter || level !== enterLevel) net.UnionModel.ins().setAdmission(automatic, level);
  }
  private leave(): void {
    alertDlgManager.showAlert('是否退出行会？', '行会', undefined, (answer) => {
      if (answer.startsWith('AGREE')) net.UnionModel.ins().leave();
    });
  }
}
