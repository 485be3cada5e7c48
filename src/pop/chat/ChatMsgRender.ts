// One message: who says what, with emojis, badges and the first item that it shows.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { layMarks } from '../../controls/chatMarks.ts';
import type { ChatMessage } from '../../data/ChatData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { Join } from '../../data/WeeklyBossData.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd, uim } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { Long } from '../../net/Long.ts';
import { offerActions } from '../../ui/playerActions.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChatMessageParser, LINK } from '../../utils/ChatMessageParser.ts';
import { Logic } from '../../utils/Logic.ts';

const { SIZE, EmojiWH, ItemWH } = ChatMessageParser;
const SPACING = 7;
const CAMP = 9;
const CAMP_WIDTH = 258;

class ChatItem extends BagEquipRender {
  protected override readonly shrink = 44 / 60;
}

export abstract class ChatMsgBaseRender extends Renderer<ChatMessage> {
  /** The width of the text. */
  protected abstract readonly TW: number;
  /** Whether each line names its channel. */
  protected readonly SHOW_CHANNELIMG: boolean = true;
  private readonly txt = assign(new Label(), { size: SIZE });
  private drawn: ChatMessage | null = null;
  private extras: { dispose(): void }[] = [];

  protected override createChildren(): void {
    this.addChild(this.txt);
    this.txt.link.on((link) => follow(link));
  }
  protected override dataChanged(): void {
    const { data, txt } = this;
    // Lists are made anew for each arrival; most of their lines stay.
    if (data === this.drawn) return;
    this.drawn = data;
    for (const extra of this.extras.splice(0)) extra.dispose();

    const marks: [number, string][] = [];
    const items: number[] = [];
    const runs = ChatMessageParser.parser(data, marks, items, 1, this.SHOW_CHANNELIMG);
    const pitch = items.length ? ItemWH : marks.length ? EmojiWH : SIZE + SPACING;
    this.width = txt.width = data.type === CAMP ? CAMP_WIDTH : this.TW;
    txt.lineHeight = pitch;
    txt.textFlow = runs;
    const lines = txt.textLines.map(({ text }) => text);
    this.height = Math.max(1, lines.length) * pitch;
    if (items.length) this.showItem(items[0] ?? 0, lines);
    if (marks.length) this.extras.push(this.addChild(layMarks(txt, data, marks, pitch)));
  }
  private showItem(position: number, lines: string[]): void {
    const [x, line] = ChatMessageParser.findLineAndOffset(position, lines, SIZE) ?? [];
    const [item] = this.data.itemInfoBeans ?? [];
    if (x === undefined || line === undefined || !item) return;
    const cell = this.addChild(new ChatItem());
    this.extras.push(cell);
    cell.position.set(x, line * ItemWH + 2);
    cell.data = GridFactory.createEquipGridVoBag(item.itemId, item.lid, 0, -1, item.extraValue[0] ? item : { ...item, extraValue: [] });
  }
}
/** A name opens what can be done with its player, a place leads there, an invitation into its team. */
function follow(link: string): void {
  const [kind, first = '', second = '', ...rest] = link.split(':');
  if (kind === LINK.player) offerActions(Long.parse(first), [second, ...rest].join(':'));
  if (kind === LINK.hunt) {
    gd.weeklyBoss.doJionIn(Join.team, Number(first), Long.parse(second));
    uim.show(UIType.huntTeam, new UIData({ dupId: Number(first), lookOtherTeam: false }));
  }
  if (kind !== LINK.place) return;
  const map = Object.values(cm.map).find((row) => row?.name === rest.join(':'));
  const [x, y] = [Number(first), Number(second)];
  if (map) Logic.venture({ mapId: map.id, x, y }, () => Logic.setOut(gd.map.gotoStagePoint(x, y, map.id)));
}

export class H5ChatMsgRender extends ChatMsgBaseRender {
  protected override readonly TW = 332;
}
export class ChatMsgRender extends ChatMsgBaseRender {
  protected override readonly TW = 530;
}
