// A player or a hero as target; a tap on a player offers what can be done with her.
import { TP } from '../../engine/touch.ts';
import { gd, uim } from '../../globals.ts';
import { Button } from '../../kit/button.ts';
import { group, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { playerActions } from '../../ui/playerActions.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { PlayerObject } from '../../world/GameObject.ts';
import { EntityType } from '../../world/types.ts';
import { buffList, TargetBar, targetParts } from './TargetBar.ts';

/** Maps of this kind hide names and life, this map names alone. */
const MASKED = 65;
const NAMELESS = 4401;
/** On maps of these kinds the bar stands lower. */
const LOWER_MAPS = [61, 57];
const LOWER = 70;
const BUFFS = { alone: 68, belowButtons: 98 };

const PlayerBloodSkin = skin(
  { width: 252, height: 64 },
  { ...targetParts, actions: group({ y: 68, columns: Number.POSITIVE_INFINITY, gap: 4 }, {}), blists: buffList(BUFFS.alone) },
);
export class PlayerBloodView extends skinned(TargetBar, PlayerBloodSkin) {
  protected override myCreated(): void {
    super.myCreated();
    if (Capability.mobileUI) this.img_bg.on(TP, () => this.onTouch());
    else
      for (const { name, run } of playerActions) {
        const button = Object.assign(new Button(), { width: 80, height: 26, up: 'tip-plate', down: 'tip-plate-on', size: 13, label: name });
        button.on(TP, () => this.record && run(this.record.id as Long, this.record.name));
        this.actions.addChild(button);
      }
    this.actions.arrange();
  }
  private get record(): PlayerObject | undefined {
    return this.entity?.gameObject as PlayerObject | undefined;
  }
  private get isPlayer(): boolean {
    const { userId, id } = this.record ?? {};
    return this.entity?.entityType !== EntityType.HERO && (!userId || !id || userId.equals(id)) && gd.map.config?.id !== NAMELESS;
  }
  private onTouch(): void {
    if (this.record && this.isPlayer) uim.show(UIType.playerMenu, new UIData(this.entity, this.record.id, this.record.name));
  }
  setHeadiInfo(): void {
    const { record } = this;
    if (!record) return;
    const { config } = gd.map;
    const masked = config?.cls === MASKED;
    this.write(this.txt_name, masked ? '蒙面人' : config?.id === NAMELESS ? '神秘人' : record.name);
    this.write(this.txt_lv, `lv${record.level}`);
    this.showLife(record.truehp, record.maxHp, !masked);
    this.img_head.source = `killR_wjtx${record.career}`;
    this.y = uim.getUI(UIType.oldAbove) && !LOWER_MAPS.includes(config?.cls ?? 0) ? LOWER : 0;
    this.actions.visible = !Capability.mobileUI && this.isPlayer;
    this.blists.y = this.actions.visible ? BUFFS.belowButtons : BUFFS.alone;
  }
}
