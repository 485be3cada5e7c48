// A beast as target: whose prey it is, what it can do, what it leaves behind, and when it will be well again.

import { BagEquipRender42 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, emIns, gd, mStage, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { MonsterTalentRow } from '../../tables/monsters.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Entity } from '../../world/Entity.ts';
import type { MonsterObject } from '../../world/GameObject.ts';
import { buffList, TargetBar, targetParts } from './TargetBar.ts';

const HEADS = 57;
const SKILLS = 9;
const TEXT_TIP = 5;
/** Monsters of this type are called by their own names. */
const OWN_NAME = 6;
const GUILD_BOSSES = 69;
const CLOSE = { plain: 260, besideDrops: 300 };

const TalentSkin = skin(
  { width: 26, height: 26 },
  { img_bg: image('tip-plate', { width: 26, height: 26, grid: 8 }), img_icon: image('', { x: 2, y: 2, width: 22, height: 22 }) },
);
class TalentRender extends skinned(Renderer<MonsterTalentRow>, TalentSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, ({ global }) => {
      const { name, desc } = this.data;
      tipsManager.showTips(TEXT_TIP, `${Html.str(name, Html.New113)}<br>${desc}`, undefined, global.x, global.y);
    });
  }
  protected override dataChanged(): void {
    this.img_icon.source = ResUrl.url(this.data.icon, SKILLS);
  }
}

const BossBloodSkin = skin(
  { width: 252, height: 64 },
  {
    ...targetParts,
    txt_owner: label('', { x: 62, y: 47, width: 184, size: 12, color: 0xffb066 }),
    img_look: button('', { x: 258, y: 18, width: 36, height: 36, up: 'drops' }),
    btn_close: button('', { x: CLOSE.plain, y: 20, width: 32, height: 32, up: 'btn-close' }),
    talents: list(TalentRender, { y: 68, columns: 9, gap: 2, virtual: false }),
    blists: buffList(68),
    item_grp: group(
      { y: 68, visible: false, touchEnabled: true },
      {
        img_items: image('glass', { width: 300, grid: 8 }),
        txt_items: label('可能掉落', { x: 12, y: 8, size: 14, color: 0xf7d187 }),
        items: list(BagEquipRender42, { x: 12, y: 32, columns: 6, gap: 4, virtual: false }),
      },
    ),
    remind_grp: group(
      { x: -44, width: 340, visible: false },
      {
        img_remind: image('glass', { width: 340, height: 32, grid: 8 }),
        txt_remind: label('', { width: 340, height: 32, align: 'center', valign: 'middle', size: 15, color: 0xff8a7a }),
      },
    ),
  },
);

export class BossBloodView extends skinned(TargetBar, BossBloodSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_close.on(TP, () => emIns.selectEntity());
    this.img_look.on(TP, () => this.showItems(!this.item_grp.visible));
    this.owns(
      mStage.on('pointerdown', ({ global: { x, y } }) => {
        if (!this.item_grp.hitTest(x, y) && !this.img_look.hitTest(x, y)) this.showItems(false);
      }),
    );
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'bossOwner') this.setowner();
  }
  private get monster(): MonsterObject | undefined {
    return this.entity?.gameObject as MonsterObject | undefined;
  }
  override setselect(entity: Entity): void {
    super.setselect(entity);
    const { config } = this.monster ?? {};
    this.img_head.source = config ? ResUrl.url(config.head, HEADS) : '';
    this.img_look.visible = !!config?.bossDrop;
    this.btn_close.x = config?.bossDrop ? CLOSE.besideDrops : CLOSE.plain;
    this.items.items = splitNum(config?.bossDrop, '#').map((itemId) => ({ itemId }));
    this.showItems(false);
    this.initTalent();
    this.setowner();
  }
  setHeadiInfo(): void {
    const { monster } = this;
    const { config } = monster ?? {};
    if (!monster || !config) return;
    this.write(this.txt_name, config.type === OWN_NAME ? monster.name : config.name);
    this.write(this.txt_lv, config.showLevel ? `lv${config.showLevel}` : '');
    const hp = gd.map.config?.cls === GUILD_BOSSES && gd.union.checkIsUnionLzBoss(config.id);
    this.showLife(hp ? gd.union.getUnionBossTrueHp(monster.maxHp) : monster.truehp, monster.maxHp);
    this.setRenewInfo(monster, splitNum(config.fightRec, '#')[1] ?? 0);
  }
  /** Shortly before it recovers whoever fights it is warned. */
  private setRenewInfo({ nextRecoverHpTime }: MonsterObject, lead: number): void {
    const left = nextRecoverHpTime - Math.floor(DateUtil.serverNow() / 1000);
    this.remind_grp.visible = left > 0 && left <= lead;
    if (this.remind_grp.visible) this.write(this.txt_remind, `${left}秒后首领将恢复全部生命`);
  }
  private setowner(): void {
    const owner = gd.arpgInst.ownerDic[this.entity?.uid ?? ''];
    this.txt_owner.text = owner?.name ? `归属：${owner.name}` : '';
  }
  private initTalent(): void {
    this.talents.items = splitNum(this.monster?.config?.talent, '#').flatMap((id) => cm.monstertalent[id] ?? []);
    this.blists.y = this.talents.items.length ? 98 : 68;
  }
  private showItems(on: boolean): void {
    this.item_grp.visible = on;
    this.talents.visible = this.blists.visible = !on;
    this.img_items.height = this.items.y + this.items.contentHeight + 12;
  }
  override onResize(_width: number, height: number): void {
    this.remind_grp.y = height - 32 - 260 - (this.parent?.y ?? 0);
  }
}
