// The keys under the right thumb: a large one, a page of smaller ones or a dial that turns, and the rage key.
import type { FederatedPointerEvent, PointData } from 'pixi.js';
import type { Note } from '../data/notifications.ts';
import { SettingId } from '../data/settings.ts';
import { ease } from '../engine/ease.ts';
import { resources } from '../engine/resources.ts';
import { TP } from '../engine/touch.ts';
import { clock, emIns, gd, ncm } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { Drag } from '../shell/GameEventCenter.ts';
import type { Drop } from '../ui/DragManager.ts';
import { UIBase } from '../ui/UIBase.ts';
import { turnTo } from '../utils/degrees.ts';
import { Gesture } from './keys/Gesture.ts';
import { H5HeJikey } from './keys/H5HeJikey.ts';
import { H5Shortcutkey, H5ShortcutkeyLarge } from './keys/H5Shortcutkey.ts';
import { SEARCHES, searchTowards } from './keys/targets.ts';
import { place } from './places.ts';
import { DIAL, SkillKeysSkin } from './SkillKeys.skin.ts';

const PAGE = 9;
/** The size of a target's marker. */
const SIGN = 36;
/** Cells that are searched for a target. */
const REACH = 20;
/** The dial's rotation with its other half in reach, and how far it must be turned to go on by itself. */
const FAR_SIDE = -90;
const LITTLE = 15;
/** The lower right corner of the large key. */
const CORNER = { x: 246, y: 244 };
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

export class SkillKeys extends skinned(UIBase, SkillKeysSkin) {
  /** By hand index. */
  readonly skillBtnsDic: { [index: number]: H5Shortcutkey | H5HeJikey } = {};
  private secondPage = false;
  private readonly gesture = new Gesture(this);

  private get keys(): H5Shortcutkey[] {
    return Object.values(this.skillBtnsDic).filter((key) => key instanceof H5Shortcutkey);
  }
  get rageKey(): H5HeJikey | undefined {
    return Object.values(this.skillBtnsDic).find((key) => key instanceof H5HeJikey);
  }
  private get onDial(): boolean {
    return gd.player.getSetState(SettingId.skillDial) > 0;
  }

  protected override myCreated(): void {
    this.grp_skills.pivot.set(DIAL);
    for (const { marker } of SEARCHES) this[marker].pivot.set(SIGN / 2);
    // Every tenth of a second shows another digit: all are there before the first.
    for (const sign of '0123456789d') resources.load(`y_h_jncd_${sign}`, 'image').catch(() => {});
    this.btn_cskill.on(TP, () => this.turnPage());
    this.listen(...Object.values(Drag));
  }
  protected override refr(): void {
    this.initSkillBtns();
    this.bindSubject(gd.player, gd.skill, gd.hero, gd.bag);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'keyCooldown') this.updatekeycd((payload as { param: number }).param);
    else if (id === 'skillWaits' || id === 'skillWaitsNoLonger')
      for (const key of this.keys) key.showWaiting(key.mid === payload && id === 'skillWaits');
    else if (id === 'bag') for (const key of this.keys) key.showCount();
    else if (id === 'rage') this.rageKey?.startOwnCD();
    else if (id === 'keys') this.changeSkillBtnsPos();
    else if (new Set<Note>(['heroLook', 'heroOut', 'keyHolds', 'skills']).has(id)) {
      if (gd.player.isfirstHandyKey) this.initSkillBtns();
      else this.updateSkillInfo();
    }
  }
  /** Empty keys show as long as something could be laid on them. */
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id === Drag.begins || id === Drag.ends) this.await(id === Drag.begins);
    if (id !== Drag.dropped) return;
    const { over, targetData } = payload as Drop;
    if (over instanceof H5Shortcutkey && this.keys.includes(over) && targetData.id)
      gd.player.setHandKey(this.indexOf(over), targetData.type, targetData.id);
  }

  private initSkillBtns(): void {
    for (const key of Object.values(this.skillBtnsDic)) key.dispose();
    const { mSkillHandKeyStartIndex: start, mSkillHandCount: count } = gd.player;
    for (let index = start; index < start + count; index++) {
      const first = index === start;
      const key = index === gd.player.getHjHandKeyIndex() ? new H5HeJikey() : first ? new H5ShortcutkeyLarge() : new H5Shortcutkey();
      key.wasGesture = () => this.gesture.moved;
      this.skillBtnsDic[index] = (first ? this.grp_skillBtn0 : this.grp_skills).addChild(key);
      const charges = () => !first && key instanceof H5Shortcutkey && gd.player.isSmartCharge(key.mid);
      key.on('pointerdown', (touch) => {
        if (first) this.btn0Begin(touch);
        else if (charges()) this.chargeBegin(touch);
        else this.circleBegin(touch);
      });
      if (key instanceof H5HeJikey) key.show();
      else {
        key.intIndex = index - start;
        key.waits = () => first || this.onDial || charges();
      }
    }
    gd.player.isfirstHandyKey = false;
    this.changeSkillBtnsPos();
  }
  private changeSkillBtnsPos(): void {
    const { onDial } = this;
    // A dial stays as it was turned.
    if (onDial) this.secondPage = false;
    else this.grp_skills.rotation = 0;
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
  private await(on: boolean): void {
    for (const key of this.keys) {
      key.awaits = on;
      key.showEmpty();
    }
    this.showPages();
  }
  /** The second page is offered when something lies on it, or may be laid there. */
  private showPages(): void {
    const { keys } = this;
    const { mSkillHandDic, mSkillHandKeyStartIndex } = gd.player;
    const lies = keys.some(({ intIndex }) => mSkillHandDic[mSkillHandKeyStartIndex + PAGE + intIndex]?.param);
    this.btn_cskill.visible = !this.onDial && (this.secondPage || lies || keys.some(({ awaits }) => awaits));
  }
  private turnPage(): void {
    this.secondPage = !this.secondPage;
    this.updateSkillInfo();
  }
  private indexOf(key: H5Shortcutkey): number {
    return gd.player.mSkillHandKeyStartIndex + key.intIndex + (this.secondPage ? PAGE : 0);
  }
  private updateSkillInfo(): void {
    this.btn_cskill.label = `技能\n${this.secondPage ? 2 : 1}/2`;
    for (const key of this.keys) key.setInfo(gd.player.mSkillHandDic[this.indexOf(key)]);
    this.showPages();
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

  /** Drawn away from the large key, the finger chooses a target instead of striking. */
  private btn0Begin(from: FederatedPointerEvent): void {
    const show = () => {
      this.grp_seek.visible = true;
    };
    this.gesture.begin(from, show, (dx, dy) => this.btn0End(dx, dy));
  }
  private btn0End(dx: number, dy: number): void {
    const { marker, rest, lit, find, none } = searchTowards(dx, dy);
    const found = find();
    if (found) emIns.selectEntity(found.uid);
    else {
      ncm.err(none);
      emIns.firstPlayer?._entityInfo?.addEclipse(REACH, 0x00ff00, 0.6, true);
    }
    const sign = this[marker];
    sign.source = lit;
    clock
      .tween(sign)
      .to({ scaleX: 1.4, scaleY: 1.4 }, 100)
      .to({ scaleX: 1, scaleY: 1 }, 100)
      .wait(200)
      .call(() => {
        sign.source = rest;
        this.grp_seek.visible = false;
      });
  }
  /** Up: into line with the target first. */
  private chargeBegin(from: FederatedPointerEvent): void {
    this.gesture.begin(
      from,
      () => {},
      (_dx, dy) => gd.player.charge(dy < 0),
    );
  }
  /** Turns the dial with the finger; it comes to rest with one half of the keys in reach. */
  private circleBegin(from: FederatedPointerEvent): void {
    if (!this.onDial) return;
    const dial = this.grp_skills;
    const angle = (global: PointData) => {
      const { x, y } = this.toLocal(global);
      return (Math.atan2(y - DIAL, x - DIAL) * 180) / Math.PI;
    };
    const [began, start] = [angle(from.global), dial.rotation];
    const turn = (at: PointData) => {
      dial.rotation = Math.min(0, Math.max(FAR_SIDE, start + turnTo(began, angle(at))));
    };
    clock.stopTweens(dial);
    this.gesture.begin(from, turn, () => {
      const turned = dial.rotation - start;
      clock.tween(dial).to({ rotation: turned < -LITTLE ? FAR_SIDE : turned > LITTLE ? 0 : start }, 160, ease.quadOut);
    });
  }

  override onResize(): void {
    const { right, bottom } = place('keys');
    this.position.set(right - CORNER.x, bottom - CORNER.y);
  }
}
