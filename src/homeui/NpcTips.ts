// Offers a talk with the NPC who stands near.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { gd } from '../globals.ts';
import { button, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import type { Npc } from '../world/Npc.ts';
import { place } from './places.ts';

const NpcTipsSkin = skin({ width: 104, height: 40 }, { btn_talk: button('', { width: 104, height: 40 }) });

export class NpcTips extends skinned(UIBase, NpcTipsSkin) {
  private npc: Npc | null = null;

  protected override myCreated(): void {
    this.btn_talk.on(TP, () => this.npc && gd.arpgInst.openNPCDialog(this.npc));
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.offer(this.npc);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'npcNear') this.offer(payload as Npc);
    else if (id === 'npcFar' || id === 'mapReady') this.offer(null);
    else if (id === 'talk') this.visible = !payload;
  }
  /** Whoever has no short name has nothing to say. */
  private offer(npc: Npc | null): void {
    const name = npc?.npcObject.config?.little;
    this.npc = name ? npc : null;
    this.btn_talk.label = name ?? '';
    this.btn_talk.visible = !!name;
  }
  override onResize(): void {
    this.position.copyFrom(place('talk'));
  }
}
