// One ranking, and how the player looks who is chosen in it.
import { seenDress } from '../../controls/dress.ts';
import type { Note } from '../../data/notifications.ts';
import { byIndex, E_LookOtherPlayer_From as From } from '../../data/viewedRole.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net, uim } from '../../globals.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Chat } from '../../net/modules/chat.ts';
import type { Rank } from '../../net/modules/rank.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Ranked } from './RankItemRender.ts';
import { RankPanelSkin } from './RankPop.skin.ts';

const REQUEST = 1;

export class RankPanel extends skinned(UIBase, RankPanelSkin) {
  protected override myCreated(): void {
    // At once: the first ranking is asked for already.
    this.bindSubject(net.RankModel.ins(), net.ChatModel.ins());
    this.secondlist.choice.on((ranked) => this.choose(ranked));
    this.btn_look.on(TP, () => this.look());
    this.btn_addF.on(TP, () => this.befriend());
    this.btn_gz.on(TP, () => showRules(TextId.rankings));
    this.owns(() => {
      if (uim.getUI(UIType.otherPlayer)) uim.hide(UIType.otherPlayer);
    });
  }
  /** Replies of the server. */
  override update(id: Note | number, payload?: unknown): void {
    if (id === 26002) this.fill((payload as Payload<typeof Rank, 26002>).rankDataBean, '排行榜每十分钟刷新一次');
    else if (id === 26006) this.fill(payload as Payload<typeof Rank, 26006>, '本排行榜实时刷新');
    else if (id === 6007) this.seen(payload as Payload<typeof Chat, 6007>);
  }
  /** Another ranking begins at its top. */
  turn(): void {
    this.scroll.stop();
    this.scroll.scrollV = 0;
    this.secondlist.selectedIndex = -1;
  }
  private fill(ranking: readonly Ranked[], note: string): void {
    this.refresh_time.text = note;
    const { selectedItem: seen } = this.secondlist;
    const at = seen ? ranking.findIndex((ranked) => ranked?.uid.equals(seen.uid)) : 0;
    this.secondlist.items = ranking;
    this.secondlist.selectedIndex = Math.max(0, at);
    this.choose(this.secondlist.selectedItem);
  }
  private choose(ranked: Ranked | undefined): void {
    this.grp_m.visible = this.txt_who.visible = false;
    if (ranked) gd.chat.sendGetPlayerInfo(ranked.uid, From.rank, this.heroType);
  }
  private seen({ roleInfoBean: role, sevenStarBeans }: Payload<typeof Chat, 6007>): void {
    const from = gd.chat.lookUp?.from;
    if (from === From.rank_look && uim.getUI(UIType.rules)) uim.hide(UIType.rules);
    if (from !== From.rank || !role) return;
    this.figure.dress(seenDress(role, byIndex(role.equipItemBeanList, 'subtype'), sevenStarBeans));
    this.txt_who.text = role.name;
    this.grp_m.visible = this.txt_who.visible = true;
  }
  private look(): void {
    const { otherPlayerUid } = gd.chat;
    if (otherPlayerUid) gd.chat.sendGetPlayerInfo(otherPlayerUid, From.rank_look, this.heroType);
    else ncm.err('查看失败！');
  }
  private befriend(): void {
    const { otherPlayerUid } = gd.chat;
    if (!otherPlayerUid) ncm.err('暂不能添加好友！');
    else if (gd.friend.isInHeiMingDan(otherPlayerUid)) ncm.err('对方在你的黑名单中，请先从黑名单中删除');
    else net.FriendModel.ins().askToBeFriends(REQUEST, otherPlayerUid);
  }
}
