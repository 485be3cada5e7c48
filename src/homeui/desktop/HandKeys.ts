// The sixteen keys of the desktop layout in two rows. Skills and items are dropped on them.
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { gd, mStage, uim } from '../../globals.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Drag } from '../../shell/GameEventCenter.ts';
import type { Drop } from '../../ui/DragManager.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { isUsable } from '../HandItems.ts';
import { lift } from '../lift.ts';
import { HAND_KEYS } from './hotkeys.ts';
import { Shortcutkey } from './Shortcutkey.ts';

const COLUMNS = 8;
const PITCH = 46;
const SKILL = 1;
/** Between them and the bag, and what its tabs take at its right. */
const [BESIDE, TABS] = [8, 36];
/** What can be put on a key. */
const fits = (one: Drop['targetData']): boolean => one.type === SKILL || isUsable(one);
const HandKeysSkin = skin({ width: COLUMNS * PITCH, height: 2 * PITCH }, {});

export class HandKeys extends skinned(UIBase, HandKeysSkin) {
  private readonly keys = HAND_KEYS.map((letter, i) => {
    const key = assign(new Shortcutkey(), { letter, intIndex: i });
    key.position.set(((i % COLUMNS) + 0.5) * PITCH, (Math.floor(i / COLUMNS) + 0.5) * PITCH);
    return key;
  });

  /** Back among the pieces of the main screen. */
  private settle = () => {};

  protected override myCreated(): void {
    this.addChild(...this.keys);
    this.listen(...Object.values(Drag));
  }
  protected override refr(): void {
    this.bindSubject(gd.player, gd.skill, gd.hero, gd.bag);
    this.showKeys();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'keyCooldown') {
      const { param } = payload as { param: number };
      for (const key of this.keys) if (key.mid === param) key.startCD(gd.skill.skillCDs[param] ?? 0);
    } else if (id === 'bag') for (const key of this.keys) key.showCount();
    else if (new Set<Note>(['heroLook', 'heroOut', 'keyHolds', 'skills', 'keys']).has(id)) this.showKeys();
  }
  private showKeys(): void {
    for (const key of this.keys) key.setInfo(gd.player.handyKeys[key.intIndex]);
  }
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id === Drag.begins && fits((payload as Drop).targetData)) this.rise();
    if (id === Drag.ends) {
      this.settle();
      this.settle = () => {};
    }
    if (id !== Drag.dropped) return;
    const { over, targetData } = payload as Drop;
    if (over instanceof Shortcutkey && targetData.id && fits(targetData))
      gd.player.setHandKey(over.intIndex, targetData.type, targetData.id);
  }
  /** Above the windows, and beside the bag, whose money and buttons stand where the keys are. */
  private rise(): void {
    this.settle = lift(this);
    const bag = uim.getUI(UIType.bag);
    if (!bag) return;
    const [left, right] = [bag.x - this.width - BESIDE, bag.x + bag.width + TABS + BESIDE];
    this.x = left >= 0 ? Math.min(this.x, left) : Math.min(Math.max(this.x, right), mStage.stageWidth - this.width);
  }
}
