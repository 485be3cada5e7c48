// The keys under the right thumb: a large one, a page of smaller ones or a dial that turns, and the rage key.
import type { FederatedPointerEvent } from 'pixi.js';
import { ease } from '../engine/ease.ts';
import { TP } from '../engine/touch.ts';
import { clock, emIns, gameEventCenter, gd, mStage, ncm } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import type { Drop } from '../ui/DragManager.ts';
import { UIBase } from '../ui/UIBase.ts';
import type { Entity } from '../world/Entity.ts';
import { H5HeJikey } from './keys/H5HeJikey.ts';
import { H5Shortcutkey, H5ShortcutkeyLarge } from './keys/H5Shortcutkey.ts';
import { DIAL, SkillKeysSkin } from './SkillKeys.skin.ts';

/** The setting that lays the keys on a dial; without it there are two pages. */
const DIAL_SETTING = 1174;
const PAGE = 9;
const DROPPED = 13;
/** A finger that has moved further is no tap. */
const TAP = 8;
/** The dial's rotation with its other half in reach, and how far it must be turned to go on by itself. */
const FAR_SIDE = -90;
const LITTLE = 15;
type Places = readonly (readonly [x: number, y: number])[];
const NEAR: Places = [
  [30, 190],
  [50, 111],
  [116, 52],
  [192, 11],
];
/** The other four keys: behind the first, or on the far side of the dial. */
const FAR: Places = [
  [-65, 192],
  [-47, 99],
  [10, 21],
  [90, -42],
];
const FAR_ON_DIAL: Places = [
  [278, 30],
  [357, 50],
  [416, 116],
  [457, 192],
];

type Search = { find: () => Entity | undefined; none: string };
const ai = () => emIns.firstPlayer?._entityAI;
const SEARCH: Record<'monster' | 'hero' | 'player', Search> = {
  monster: { find: () => ai()?.tabSelectMonster(), none: '当前没有可攻击目标！！！' },
  hero: { find: () => ai()?.tabSelectHero(), none: '当前没有可攻击英雄！！！' },
  player: { find: () => ai()?.tabSelectPlayer(), none: '当前没有可攻击玩家！！！' },
};

export class SkillKeys extends skinned(UIBase, SkillKeysSkin) {
  /** By hand index. */
  readonly skillBtnsDic: { [index: number]: H5Shortcutkey | H5HeJikey } = {};
  private secondPage = false;

  private get keys(): H5Shortcutkey[] {
    return Object.values(this.skillBtnsDic).filter((key) => key instanceof H5Shortcutkey);
  }
  private get rageKey(): H5HeJikey | undefined {
    return Object.values(this.skillBtnsDic).find((key) => key instanceof H5HeJikey);
  }
  private get onDial(): boolean {
    return gd.player.getSetState(DIAL_SETTING) > 0;
  }

  protected override myCreated(): void {
    this.grp_skills.pivot.set(DIAL);
    this.btn_cskill.on(TP, () => this.turnPage());
    this.grp_skillBtn0.on('pointerdown', (touch) => this.btn0Begin(touch));
    this.grp_skills.on('pointerdown', (touch) => this.circleBegin(touch));
    gameEventCenter.addListener(DROPPED, this);
    this.owns(() => gameEventCenter.removeListener(DROPPED, this));
  }
  protected override refr(): void {
    this.initSkillBtns();
    this.bindSubject(gd.player, gd.skill, gd.hero, gd.bag);
  }
  override update(id: number, payload?: unknown): void {
    if (id === 662) this.updatekeycd((payload as { param: number }).param);
    else if (id === 968) this.rageKey?.startOwnCD();
    else if (id === 272) this.changeSkillBtnsPos();
    else if ([661, 38, 969, 66, 12].includes(id)) {
      if (gd.player.isfirstHandyKey) this.initSkillBtns();
      else this.updateSkillInfo();
    }
  }
  /** A skill or an item was dropped on a key. */
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id !== DROPPED) return;
    const { over, targetData } = payload as Drop;
    if (over instanceof H5Shortcutkey && this.keys.includes(over) && targetData.id)
      gd.player.setHandKey(this.indexOf(over), targetData.type, targetData.id);
  }

  private initSkillBtns(): void {
    for (const key of Object.values(this.skillBtnsDic)) key.dispose();
    const { mSkillHandKeyStartIndex: start, mSkillHandCount: count } = gd.player;
    for (let index = start; index < start + count; index++) {
      if (index === gd.player.getHjHandKeyIndex()) {
        const rage = this.grp_skills.addChild(new H5HeJikey());
        this.skillBtnsDic[index] = rage;
        rage.show();
        continue;
      }
      const first = index === start;
      const key = first ? new H5ShortcutkeyLarge() : new H5Shortcutkey();
      key.intIndex = index - start;
      // What may become a gesture acts when the finger is lifted.
      key.waits = () => first || this.onDial;
      this.skillBtnsDic[index] = key;
      (first ? this.grp_skillBtn0 : this.grp_skills).addChild(key);
    }
    gd.player.isfirstHandyKey = false;
    this.changeSkillBtnsPos();
  }
  private changeSkillBtnsPos(): void {
    const { onDial } = this;
    this.btn_cskill.visible = !onDial;
    if (onDial) this.secondPage = false;
    this.grp_skills.rotation = 0;
    const places = [...NEAR, ...(onDial ? FAR_ON_DIAL : FAR)];
    for (const [index, key] of Object.entries(this.skillBtnsDic)) {
      const offset = Number(index) - gd.player.mSkillHandKeyStartIndex;
      const place = places[offset - 1];
      if (!place) continue;
      key.position.set(...place);
      key.updateByChangePos(onDial && offset > NEAR.length);
    }
    this.updateSkillInfo();
  }
  private turnPage(): void {
    this.secondPage = !this.secondPage;
    this.updateSkillInfo();
  }
  private indexOf(key: H5Shortcutkey): number {
    return gd.player.mSkillHandKeyStartIndex + key.intIndex + (this.secondPage ? PAGE : 0);
  }
  private updateSkillInfo(): void {
    this.btn_cskill.label = this.secondPage ? '二' : '一';
    for (const key of this.keys) key.setInfo(gd.player.mSkillHandDic[this.indexOf(key)]);
    this.rageKey?.updateByChangePos(this.onDial);
    this.rageKey?.setInfo();
  }
  /** A skill was cast, or the server has corrected its cool-down. */
  private updatekeycd(skillId: number): void {
    const end = gd.skill.skillCDs[skillId] ?? 0;
    for (const key of this.keys) {
      if (key.mid === skillId) key.startCD(end);
      if (end > clock.now) key.startShareCD();
    }
  }

  /** Follows the finger from where it began; `end` gets how far it went. */
  private follow(from: FederatedPointerEvent, move: (at: FederatedPointerEvent) => void, end: (dx: number, dy: number) => void): void {
    const { x, y } = from.global.clone();
    const { pointerId } = from;
    const stop = this.owns(() => listeners.forEach((listener) => void listener()));
    const listeners = [
      mStage.on('pointermove', (touch) => touch.pointerId === pointerId && move(touch)),
      mStage.on('pointerup', ({ pointerId: id, global }) => {
        if (id !== pointerId) return;
        stop();
        end(global.x - x, global.y - y);
      }),
    ];
  }
  private btn0Begin(from: FederatedPointerEvent): void {
    this.follow(
      from,
      () => {},
      (dx, dy) => {
        if (Math.hypot(dx, dy) > 3 * TAP) this.btn0End(dx, dy);
      },
    );
  }
  /** Down to the right the next monster, down to the left the next hero, any other way the next player. */
  private btn0End(dx: number, dy: number): void {
    const { find, none } = SEARCH[dy > 0 && dx > 0 ? 'monster' : dy > 0 && dx < 0 ? 'hero' : 'player'];
    const found = find();
    if (found) emIns.selectEntity(found.uid);
    else ncm.err(none);
  }
  /** Turns the dial with the finger; it comes to rest with one half of the keys in reach. */
  private circleBegin(from: FederatedPointerEvent): void {
    if (!this.onDial) return;
    const dial = this.grp_skills;
    const angle = ({ global }: FederatedPointerEvent) => {
      const { x, y } = this.toLocal(global);
      return (Math.atan2(y - DIAL, x - DIAL) * 180) / Math.PI;
    };
    const [began, start] = [angle(from), dial.rotation];
    clock.stopTweens(dial);
    this.follow(
      from,
      (touch) => {
        dial.rotation = Math.min(0, Math.max(FAR_SIDE, start + angle(touch) - began));
      },
      () => {
        const turned = dial.rotation - start;
        clock.tween(dial).to({ rotation: turned < -LITTLE ? FAR_SIDE : turned > LITTLE ? 0 : start }, 160, ease.quadOut);
      },
    );
  }

  override onResize(width: number, height: number): void {
    this.position.set(width - mStage.safeRight - 24 - DIAL, height - 20 - DIAL);
  }
}
