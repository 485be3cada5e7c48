// Friends, recent contacts, enemies and the blacklist, each with what can be done there.
import { PersonRow, personSkin } from '../../controls/PersonRow.ts';
import type { Acquaintance } from '../../data/FriendData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net, uim } from '../../globals.ts';
import { button, group, image, input, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { act, offerActions, type PlayerAction } from '../../ui/playerActions.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';

const MOST = 100;
const REQUEST = 1;
const WIDTH = 690;

/** What the menu of a row offers, in the order in which it is shown. */
export class Friend_selectData {
  readonly btnNames: readonly PlayerAction[];
  constructor(btnNames: readonly PlayerAction[]) {
    this.btnNames = btnNames;
  }
}
const ofFriends: readonly PlayerAction[] = ['查看信息', '私聊', '删除好友', '邀请组队', '申请入队', '邀请入会', '拉黑'];
/** Of them some are friends, others strangers. */
const ofContacts: readonly PlayerAction[] = ['查看信息', '私聊', '添加好友', '邀请组队', '申请入队', '邀请入会', '拉黑'];
const VIEWS = {
  1: { people: 'friendList', menu: ofFriends, adds: true, group: true, height: 346 },
  2: { people: 'zuijinList', menu: ofContacts, adds: false, group: false, height: 458 },
  3: { people: 'choudiList', menu: ['查看信息', '添加好友', '拉黑', '删仇敌'], adds: false, group: false, height: 395 },
  4: { people: 'hmdList', menu: ['查看信息', '删黑名单'], adds: false, group: true, height: 346 },
} as const;
const BLACKLIST = 4;

const FriendItemSkin = personSkin(WIDTH, '私 聊');
export class FriendItemRender extends PersonRow<Acquaintance> {
  protected override get skin() {
    return FriendItemSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.on(TP, (event) => {
      event.stopPropagation();
      const { uid, name } = this.someone;
      act('私聊', uid, name);
    });
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.btn_zs.visible = !gd.friend.isInHeiMingDan(this.someone.uid);
  }
}

const tab = (text: string, value: number) => radio(text, value, { y: (value - 1) * 52, width: 132, height: 46 });
const FriendPop_hySkin = skin(
  { width: 848, height: 460 },
  {
    lists: radioGroup({}, { radio1: tab('好友', 1), radio2: tab('最近联系', 2), radio3: tab('仇敌', 3), radio4: tab('黑名单', 4) }),
    scro: scroller(
      { x: 146, width: WIDTH + 12, height: 346 },
      { friends: list<unknown>(FriendItemRender, { gap: 4, empty: '这里还没有人' }) },
    ),
    group1: group(
      { x: 146, y: 356 },
      {
        bg1: image('cell', { width: WIDTH, height: 102, grid: 8 }),
        txt_num: label('', { x: 20, y: 40 }),
        btn_add: button('添加好友', { x: WIDTH - 150, y: 32, width: 130 }),
        noFriend: image('', { x: 145, y: 31, width: 400, height: 40 }),
      },
    ),
  },
);
export class FriendPop_hy extends skinned(UIBase, FriendPop_hySkin) {
  private menu = new Friend_selectData(ofFriends);

  protected override myCreated(): void {
    this.lists.change.on(() => {
      this.scro.scrollV = 0;
      this.showFriendList();
    });
    this.lists.selectedValue = 1;
    this.friends.itemTap.on((one) => {
      const { uid, name } = one as Acquaintance;
      offerActions(uid, name, this.menu.btnNames);
    });
    this.btn_add.on(TP, () => uim.show(UIType.friendSearch));
  }
  protected override refr(): void {
    this.bindSubject(gd.friend);
    this.showFriendList();
  }
  override update(id: Note): void {
    if (id === 'friends') this.showFriendList();
  }
  private showFriendList(): void {
    const chosen = this.lists.selectedValue;
    const { people, menu, adds, group: below, height } = VIEWS[chosen as keyof typeof VIEWS] ?? VIEWS[1];
    this.menu = new Friend_selectData(menu);
    this.group1.visible = below;
    this.txt_num.visible = this.btn_add.visible = adds;
    this.showNum();
    this.noFriend.source = chosen === BLACKLIST ? 'fd_desc2' : '';
    this.scro.height = height;
    // Who can answer comes first, then the strongest.
    gd.friend[people].sort((a, b) => Number(b.online) - Number(a.online) || b.level - a.level);
    this.friends.items = [...gd.friend[people]];
  }
  private showNum(): void {
    const all = gd.friend.friendList;
    this.txt_num.text = `好友数量：${all.length}/${MOST}　在线：${all.filter(({ online }) => online).length}`;
  }
}

const FoundSkin = personSkin(488, '添 加');
class FoundRow extends PersonRow<Acquaintance> {
  protected override get skin() {
    return FoundSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.on(TP, () => {
      net.FriendModel.ins().askToBeFriends(REQUEST, this.someone.uid);
      this.btn_zs.enabled = false;
    });
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.btn_zs.enabled = true;
  }
}
const FriendPop_ssSkin = popSkin(
  { title: '添加好友', width: 536, height: 460 },
  {
    txt_find: input({ x: 20, y: 58, width: 360, height: 38, prompt: '请输入玩家名称', limit: 12 }),
    btn_find: button('搜 索', { x: 396, y: 58, width: 112 }),
    scro: scroller({ x: 20, y: 108, width: 500, height: 334 }, { found: list<unknown>(FoundRow, { gap: 4, empty: '没有找到该玩家' }) }),
  },
);
/** Finds players by their names; at first it offers some. */
export class FriendPop_ss extends skinned(PopUpBase, FriendPop_ssSkin) {
  /** The name that was looked for last, or nobody's. */
  private wanted = '';

  protected override myCreated(): void {
    super.myCreated();
    this.btn_find.on(TP, () => this.search(this.txt_find.text));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.friend);
    this.found.items = [];
    this.search('');
  }
  override update(id: Note): void {
    if (id === 'friendsFound') this.found.items = gd.friend.found;
    // Whoever is a friend by now isn't offered any more.
    if (id === 'friends' && gd.friend.found.some(({ uid }) => gd.friend.isFriend(uid))) this.search(this.wanted);
  }
  private search(name: string): void {
    this.wanted = name;
    net.FriendModel.ins().search(name);
  }
}

const AskingSkin = personSkin(488, '同 意', '拒 绝');
export class FriendApplyRender extends PersonRow<Acquaintance> {
  protected override get skin() {
    return AskingSkin;
  }
  protected override createChildren(): void {
    super.createChildren();
    this.btn_zs.main = true;
    this.btn_zs.on(TP, () => net.FriendModel.ins().answer(this.someone.uid, true));
    this.btn_no.on(TP, () => net.FriendModel.ins().answer(this.someone.uid, false));
  }
  protected override dataChanged(): void {
    super.dataChanged();
    this.txt_state.text = '';
  }
}
const FriendPop_applySkin = popSkin(
  { title: '好友申请', width: 536, height: 360 },
  {
    scro: scroller(
      { x: 20, y: 56, width: 500, height: 260 },
      { people: list<unknown>(FriendApplyRender, { gap: 4, empty: '暂无好友申请' }) },
    ),
    txt_desc: label('同意后双方互为好友', { y: 326, width: 536, align: 'center', size: 14, color: 'quiet' }),
  },
);
export class FriendPop_apply extends skinned(PopUpBase, FriendPop_applySkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.friend);
    this.update('friends');
  }
  override update(id: Note): void {
    if (id === 'friends') this.people.items = gd.friend.applyList;
  }
}
