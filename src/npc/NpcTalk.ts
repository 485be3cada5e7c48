// The dialog that all NPCs share: what they say, and what one can answer. Each kind tells only that.
import { assign } from '../engine/assign.ts';
import type { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import type { DeliverRow } from '../tables/maps.ts';
import type { NpcRow } from '../tables/tasks.ts';
import { NpcDialogBase } from '../ui/NpcDialogBase.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import type { Npc } from '../world/Npc.ts';
import type { Choice } from './choices.ts';
import { NpcTalkSkin } from './NpcTalk.skin.ts';

export type Said = { title?: string | undefined; text?: string | undefined; links?: readonly Choice[]; buttons?: readonly Choice[] };

/** As high as the panel may grow, and what it needs around its text. */
const HIGHEST = 404;
const FRAME = 76;

export abstract class NpcTalk extends skinned(NpcDialogBase, NpcTalkSkin) {
  get npcCfg(): NpcRow {
    return this.data as NpcRow;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_close.on(TP, () => this.closeUI());
    for (const choices of [this.list_wayget, this.list_deliver]) choices.itemTap.on((choice) => choice.act());
  }
  protected override refr(): void {
    super.refr();
    this.greet();
  }
  /** The running main task, from whoever gave it or takes it back. */
  private tasks(): Choice[] {
    const { currentMainTask: task } = gd.task;
    const row = cm.task[task?.id ?? 0];
    const place = gd.arpgInst.mDialogNPC as Npc | undefined;
    if (!task || !row || !place || ![row.fnpc, row.tnpc].includes(place.npcObject.mapnpcid)) return [];
    const act = () => {
      this.closeUI();
      gd.task.ingTaskid = task;
      gd.task.showpanel();
    };
    return [{ text: `【任务】${row.name}`, act }];
  }
  /** What the talk begins with. */
  protected abstract greet(): void;

  /** Texts of the configuration are marked up. */
  protected say({ title = this.npcCfg.title ?? this.npcCfg.name, text = '', links = [], buttons = [] }: Said): void {
    this.txt_title.text = title;
    this.txt_desc.markup = text;
    const offers = [...this.tasks(), ...links];
    this.list_wayget.items = offers;
    const [only, other] = buttons;
    // With nothing to choose from, it is what the player has come for.
    this.list_deliver.items = only && !other ? [{ ...only, main: !only.off }] : buttons;
    const show = (part: Box, on: boolean) => assign(part, { visible: on, measurable: on });
    this.img_who.source = `model/${this.npcCfg.model}`;
    show(this.talk, text !== '');
    show(this.list_wayget, offers.length > 0);
    show(this.list_deliver, buttons.length > 0);
    this.said.arrange();
    this.scro.height = Math.min(this.said.contentHeight, HIGHEST - FRAME);
    this.scro.scrollV = 0;
    this.bg.height = this.scro.height + FRAME;
  }
  protected leave(text = '退出'): Choice {
    return { text, act: () => this.closeUI() };
  }
  protected back(): Choice {
    return { text: '返回', act: () => this.greet() };
  }
  /** A button for each teleport of the NPC's row. */
  protected deliveries(shown: (row: DeliverRow) => boolean = () => true): Choice[] {
    return splitNum(this.npcCfg.deliver, '#').flatMap((id) => {
      const row = cm.deliver[id];
      return row && shown(row) ? [{ text: row.name, act: () => this.deliver(id) }] : [];
    });
  }
  protected deliver(id: number, check = false): void {
    if (Logic.setOut(Logic.deliverToFindNpc(id, check))) this.closeUI();
  }
}
