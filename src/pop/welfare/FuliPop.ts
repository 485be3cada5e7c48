// The welfare window: a menu, and one page at a time.
import { FuliData } from '../../data/FuliData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { FuliPopAnnouncement } from '../guide/FuliPopAnnouncement.ts';
import { FuliPopSign } from './FuliPopSign.ts';
import { FuliPopNewSuperMember, FuliPopSuperMember, superVip } from './superMembers.ts';

const MENU = 112;
class Announcements extends FuliPopAnnouncement {
  protected override readonly room = 720;
}
type Kind = { type: number; name: string; page: new () => UIBase; offered?: () => boolean; hint?: () => boolean };
const KINDS: readonly Kind[] = [
  { type: FuliData.TYPE_QD, name: '每日签到', page: FuliPopSign, hint: () => gd.fuli.signable > 0 || gd.fuli.checkLeiji() },
  { type: FuliData.TYPE_GG, name: '游戏公告', page: Announcements },
  { type: FuliData.TYPE_CJ, name: '超级会员', page: FuliPopSuperMember, offered: () => !!superVip()?.number },
  { type: FuliData.TYPE_XCJ, name: '专属客服', page: FuliPopNewSuperMember, offered: () => !!superVip()?.number1 },
];

const KindRowSkin = skin(
  { width: MENU, height: 44 },
  {
    bg: image('subtab', { width: MENU, height: 44, grid: 8 }),
    txt_name: label('', { width: MENU, height: 44, align: 'center', valign: 'middle' }),
  },
);
class KindRow extends skinned(Renderer<Kind>, KindRowSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    updateHint(this, !!this.data.hint?.());
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}

const FuliPopSkin = popSkin(
  { title: '福利' },
  {
    list_radio: list<Kind>(KindRow, { x: 16, y: 56, gap: 6 }),
    btn_invite: button('邀请码', { main: false, x: 16, y: 472, width: MENU, height: 38 }),
  },
);
export class FuliPop extends skinned(PopUpBase, FuliPopSkin) {
  typeArr: number[] = [];
  page: UIBase | null = null;
  private chosen = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.group_page.x = 16 + MENU + 16;
    this.list_radio.choice.on(({ type }) => this.choose(type));
    this.btn_invite.on(TP, () => net.UserModel.ins().askInvitationCode());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fuli);
    const kinds = KINDS.filter(({ offered }) => offered?.() ?? true);
    this.typeArr = kinds.map(({ type }) => type);
    this.list_radio.items = kinds;
    const wanted = this.opd.num(0);
    this.choose(this.typeArr.includes(wanted) ? wanted : (this.typeArr[0] ?? 0));
  }
  override update(id: Note): void {
    if (id === 'signInCalendar') this.list_radio.items = [...this.list_radio.items.source];
  }
  private choose(type: number): void {
    const kind = KINDS.find((one) => one.type === type);
    if (!kind) return;
    if (type !== this.chosen || !this.page) {
      this.page?.preDis();
      this.page = this.group_page.addChild(new kind.page());
    }
    this.chosen = type;
    this.page.show(this.opd);
    this.list_radio.selectedIndex = this.typeArr.indexOf(type);
  }
}
