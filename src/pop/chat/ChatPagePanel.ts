// Beside the open chat window: whom to mention, emojis, and what the player has to show.
import { BagEquipRender, type Cell } from '../../controls/BagEquipRender.ts';
import { ChatEmojiItemRender, offeredEmojis } from '../../controls/ChatEmojiItemRender.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd } from '../../globals.ts';
import { openPiece } from '../../homeui/layout.ts';
import { place } from '../../homeui/places.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { UIBase } from '../../ui/UIBase.ts';
import type { ChatWindow } from './ChatWindow.ts';
import { Page } from './pages.ts';

/** The list that shows the cells of the bag page. */
const FROM_CHAT = 20;
/** From its lower edge to the stage's, where the chat is a window. */
const ABOVE = 204;
const AIR = 6;

const NAME = { width: 170, height: 34 };
const ChatAtSkin = skin(NAME, {
  bg: image('cell', { ...NAME, grid: 8 }),
  txt: label('', { ...NAME, align: 'center', valign: 'middle', color: 'heading' }),
});
class ChatAtRender extends skinned(Renderer<string>, ChatAtSkin) {
  protected override dataChanged(): void {
    this.txt.text = this.data;
  }
}

const SIZE = { width: 392, height: 300 };
const view = { x: 14, y: 58, width: SIZE.width - 24, height: SIZE.height - 70, visible: false };
const tab = { width: 76, height: 36 };
const ChatPagePanelSkin = skin(SIZE, {
  bg: image('panel', { ...SIZE, grid: 48, touchEnabled: true }),
  pageTabs: radioGroup(
    { x: 14, y: 14, columns: Number.POSITIVE_INFINITY, gap: 4 },
    {
      radio_at: radio('@玩家', Page.at, tab),
      radio_emoji: radio('表情', Page.emoji, tab),
      radio_bag: radio('物品', Page.bag, tab),
      radio_pos: radio('位置', Page.position, tab),
    },
  ),
  btn_close: button('', { x: SIZE.width - 48, y: 14, width: 36, height: 36, up: 'btn-close' }),
  scroller_at: scroller(view, { list_at: list(ChatAtRender, { columns: 2, gap: 6, empty: '附近没有其他玩家' }) }),
  scroller_emoji: scroller(view, { list_emoji: list(ChatEmojiItemRender, { columns: 8 }) }),
  scroller_bag: scroller(view, { list_bag: list(BagEquipRender, { columns: 5, gap: 10, empty: '没有可展示的物品' }) }),
});

export class ChatPagePanel extends skinned(UIBase, ChatPagePanelSkin) {
  page: number = Page.emoji;

  protected override myCreated(): void {
    this.fold();
    this.pageTabs.change.on((page) => this.turnTo(page));
    this.btn_close.on(TP, () => this.fold());
    this.list_emoji.items = offeredEmojis();
    this.list_emoji.itemTap.on(({ emojiName }) => {
      this.fold();
      this.chat?.setInputTxt(emojiName);
    });
    this.list_at.itemTap.on((name) => {
      this.fold();
      this.chat?.addText(`@${name} `);
    });
    this.list_bag.itemTap.on((piece) => this.showPiece(piece));
  }
  private get chat(): ChatWindow | undefined {
    return openPiece<ChatWindow>('chat');
  }
  get grpPageIsShow(): boolean {
    return this.visible;
  }
  showOrHideGrpPage(page: number): void {
    if (this.grpPageIsShow && page === this.page) this.fold();
    else this.turnTo(page);
  }
  private fold(): void {
    this.visible = false;
  }
  private turnTo(page: number): void {
    if (page === Page.position) {
      this.fold();
      this.chat?.onShowPos();
      return;
    }
    this.page = this.pageTabs.selectedValue = page;
    this.scroller_at.visible = page === Page.at;
    this.scroller_emoji.visible = page === Page.emoji;
    this.scroller_bag.visible = page === Page.bag;
    if (page === Page.at) this.list_at.items = names();
    if (page === Page.bag) this.list_bag.items = pieces();
    this.visible = true;
    this.parent?.addChild(this);
  }
  /** Says the item's name at once, with the piece itself. */
  private showPiece(piece: Cell): void {
    const { config, lid, index } = piece ?? {};
    if (!config) return;
    this.fold();
    const isWorn = config[ItemCol.kind] === ItemKind.equipment && !!index;
    const lids: Long[] = !isWorn && lid ? [lid] : [];
    this.chat?.doSend(config[ItemCol.name], lids, isWorn ? [index] : []);
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    const { right, y } = place('chat');
    if (Capability.mobileUI) this.position.set(stageWidth - SIZE.width, stageHeight - SIZE.height - ABOVE);
    else this.position.set(right - SIZE.width, y - SIZE.height - AIR);
  }
}

/** Who was heard last, and who stands near. */
function names(): string[] {
  const heard = (gd.chat.chatMsgDic[0] ?? []).toReversed().flatMap(({ otherMsgBean }) => otherMsgBean?.sendName || []);
  const near = Object.values(emIns.getAllPlayer()).map((player) => player.gameObject.name);
  return [...new Set([...heard, ...near])].filter((name) => name !== gd.player.roleName).slice(0, 30);
}
/** What is worn, then what lies in the bag. */
function pieces(): Cell[] {
  const worn = Object.entries(gd.player.equipInfo).flatMap(([slot, piece]) =>
    piece?.itemId ? [GridFactory.createEquipGridVoBag(piece.itemId, piece.lid, 1, FROM_CHAT, { index: Number(slot) })] : [],
  );
  const carried = Object.values(gd.bag.bagDic).flatMap((record) =>
    record ? [GridFactory.createEquipGridVoBag(record.itemId, record.lid, record.count, FROM_CHAT)] : [],
  );
  return [...worn, ...carried];
}
