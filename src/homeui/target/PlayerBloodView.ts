// A player or a hero as target; a tap on a player offers what can be done with her.
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { gd } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { group, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { act, makesSense, offerActions, playerActions } from '../../ui/playerActions.ts';
import type { PlayerObject } from '../../world/GameObject.ts';
import { EntityType } from '../../world/types.ts';
import { buffList, MOST_BUFFS, TargetBar, targetParts } from './TargetBar.ts';

/** Maps of this kind hide names and life, this map names alone. */
const MASKED = 65;
const NAMELESS = 4401;
/** On the desktop the buttons stand below the bar, the effects, smaller, beside it, and what lets go of the target in its corner. */
const BESIDE = { x: 256, y: 0, scale: 0.8, columns: 2 };
const CORNER = { x: 227, y: 2, scale: 0.66 };

const PlayerBloodSkin = skin(
  { width: 320, height: 100 },
  { ...targetParts, actions: group({ y: 62, columns: Number.POSITIVE_INFINITY, gap: 2 }, {}), blists: buffList() },
);
export class PlayerBloodView extends skinned(TargetBar, PlayerBloodSkin) {
  protected override myCreated(): void {
    super.myCreated();
    if (Capability.mobileUI) this.img_bg.on(TP, () => this.onTouch());
    else
      for (const action of playerActions) {
        const button = assign(new Button(), {
          width: 62,
          height: 28,
          up: 'tip-plate',
          down: 'tip-plate-on',
          size: 12,
          label: action,
        });
        button.on(TP, () => this.record && act(action, this.record.id as Long, this.record.name));
        this.actions.addChild(button);
      }
    this.actions.arrange();
    if (Capability.mobileUI) return;
    for (const [part, { scale, ...at }] of [
      [this.blists, BESIDE],
      [this.btn_close, CORNER],
    ] as const)
      assign(part, at).scale.set(scale);
    this.txt_lv.width = CORNER.x - this.txt_lv.x - 4;
  }
  private get record(): PlayerObject | undefined {
    return this.entity?.gameObject as PlayerObject | undefined;
  }
  private get isPlayer(): boolean {
    const { userId, id } = this.record ?? {};
    return this.entity?.entityType !== EntityType.HERO && (!userId || !id || userId.equals(id)) && gd.map.config?.id !== NAMELESS;
  }
  private onTouch(): void {
    if (this.record && this.isPlayer) offerActions(this.record.id as Long, this.record.name);
  }
  setHeadiInfo(): void {
    const { record } = this;
    if (!record) return;
    const { config } = gd.map;
    const masked = config?.cls === MASKED;
    this.write(this.txt_name, masked ? '蒙面人' : config?.id === NAMELESS ? '神秘人' : record.name);
    this.write(this.txt_lv, `${record.level}级`);
    this.showLife(record.truehp, record.maxHp, !masked);
    this.img_head.source = `killR_wjtx${record.career}`;
    this.actions.visible = !Capability.mobileUI && this.isPlayer;
    if (!this.actions.visible) return;
    for (const [at, action] of playerActions.entries())
      (this.actions.children[at] as Button).visible = makesSense(action, record.id as Long);
    this.actions.arrange();
  }
  protected override get room(): number {
    return this.actions.visible ? 2 * BESIDE.columns : MOST_BUFFS;
  }
}
