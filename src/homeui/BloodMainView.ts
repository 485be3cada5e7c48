// The target at the upper edge: its face, name, level and life, and whose prey a boss is.

import { gd } from '../globals.ts';
import { group, image, label, progressBar, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { ResUrl } from '../shell/ResUrl.ts';
import { UIBase } from '../ui/UIBase.ts';
import type { Entity } from '../world/Entity.ts';
import type { FighterObject, MonsterObject } from '../world/GameObject.ts';
import { EntityType } from '../world/types.ts';

const HEADS = 57;
const REDRAW = 200;
/** Maps of these kinds, and this map, hide who somebody is. */
const MASKED = 65;
const NAMELESS = 4401;

const BloodMainSkin = skin(
  { width: 280, height: 64 },
  {
    p_group: group(
      {},
      {
        img_bg: image('glass', { y: 8, width: 280, height: 56, grid: 8 }),
        img_head: image('', { x: 8, y: 14, width: 44, height: 44 }),
        img_frame: image('head-frame', { x: 4, y: 10, width: 52, height: 52 }),
        txt_name: label('', { x: 62, y: 12, size: 14, bold: true }),
        txt_lv: label('', { x: 182, y: 13, width: 88, align: 'right', size: 13, color: 0xf7d187 }),
        bar_hp: progressBar({ x: 62, y: 33, width: 208, height: 14, back: 'hud-bar', fill: 'boss-fill' }),
        txt_owner: label('', { x: 62, y: 46, width: 208, size: 12, color: 0xffb066 }),
      },
    ),
  },
);

export class BloodMainView extends skinned(UIBase, BloodMainSkin) {
  private entity: Entity | undefined;

  protected override myCreated(): void {
    this.every(REDRAW, () => this.setHeadiInfo());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.setinfo(this.opd.data as Entity | undefined);
  }
  override update(id: number): void {
    if (id === 433) this.setowner();
  }
  /** Another target, or none. */
  setinfo(entity?: Entity): void {
    this.entity = entity;
    this.p_group.visible = !!entity;
    if (!entity?.gameObject) return;
    const { name, career, level } = entity.fighterObject;
    const { config } = entity.gameObject as MonsterObject;
    const isMonster = entity.entityType === EntityType.MONSTER;
    this.txt_name.text = isMonster ? (config?.name ?? name) : this.nameOf(name);
    this.txt_lv.text = level ? `lv${level}` : '';
    this.img_head.source = isMonster ? (config ? ResUrl.url(config.head, HEADS) : '') : `killR_wjtx${career}`;
    this.setHeadiInfo();
    this.setowner();
  }
  private nameOf(name: string): string {
    const { config } = gd.map;
    return config?.cls === MASKED ? '蒙面人' : config?.id === NAMELESS ? '神秘人' : name;
  }
  /** Life in per cent, rounded up: nobody is at 0 % and alive. */
  setHeadiInfo(): void {
    const who = this.entity?.gameObject as FighterObject | undefined;
    if (!who) return;
    const { truehp, maxHp } = who;
    const label = maxHp > 0 ? `${Math.ceil((Math.max(0, truehp) / maxHp) * 100)}%` : '';
    if (this.bar_hp.label !== label) Object.assign(this.bar_hp, { maximum: maxHp, value: truehp, label });
  }
  private setowner(): void {
    const owner = gd.arpgInst.ownerDic[this.entity?.uid ?? ''];
    this.txt_owner.text = owner?.name ? `归属：${owner.name}` : '';
  }
  /** In the middle; the shell has put it as high as the map wants it. */
  override onResize(width: number): void {
    this.x = (width - this.width) >> 1;
  }
}
