// A beast as target: whose prey it is, what it can do, what it leaves behind, and when it will be well again.
import { BagEquipRender42 } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, tipsManager } from '../../globals.ts';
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
import { Unfolding } from '../line/Unfolding.ts';
import { buffList, TargetBar, targetParts } from './TargetBar.ts';

const HEADS = 57;
const SKILLS = 9;
const TEXT_TIP = 5;
/** Monsters of this type are called by their own names. */
const OWN_NAME = 6;
const GUILD_BOSSES = 69;
const CLOSE = { plain: 256, besideDrops: 288 };
/** A talent's icon with the gap after it, an effect's with its own. */
const PITCH = { talent: 28, buff: 38 };

const TalentSkin = skin(
  { width: 26, height: 26 },
  { img_bg: image('tip-plate', { width: 26, height: 26, grid: 8 }), img_icon: image('', { x: 2, y: 2, width: 22, height: 22 }) },
);
class TalentRender extends skinned(Renderer<MonsterTalentRow>, TalentSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.on(TP, ({ global }) => {
      const { name, desc } = this.data;
      tipsManager.showTips(TEXT_TIP, `${Html.str(name, 'heading')}<br>${desc}`, undefined, global.x, global.y);
    });
  }
  protected override dataChanged(): void {
    this.img_icon.source = ResUrl.url(this.data.icon, SKILLS);
  }
}

const BossBloodSkin = skin(
  { width: 320, height: 100 },
  {
    ...targetParts,
    txt_owner: label('', { x: 62, y: 39, width: 184, size: 12, color: 0xffb066 }),
    img_look: button('', { x: 256, y: 12, width: 32, height: 32, up: 'drops', visible: false }),
    talents: list(TalentRender, { y: 66, columns: 5, gap: 2, virtual: false }),
    blists: buffList(),
    item_grp: group(
      { width: 300 },
      {
        img_items: image('glass', { width: 300, grid: 8 }),
        txt_items: label('可能掉落', { x: 12, y: 8, size: 14, color: 'heading' }),
        items: list(BagEquipRender42, { x: 12, y: 32, columns: 6, gap: 4, virtual: false }),
      },
    ),
    remind_grp: group(
      { y: 62, visible: false },
      {
        img_remind: image('glass', { width: 320, height: 32, grid: 8 }),
        txt_remind: label('', { width: 320, height: 32, align: 'center', valign: 'middle', size: 15, color: 0xff8a7a }),
      },
    ),
  },
);

export class BossBloodView extends skinned(TargetBar, BossBloodSkin) {
  private drops: Unfolding | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.drops = new Unfolding(this, this.item_grp, () => this.toGlobal({ x: 0, y: 62 }));
    this.img_look.on(TP, () => this.drops?.toggle());
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'bossOwner') this.setowner();
  }
  private get monster(): MonsterObject | undefined {
    return this.entity?.gameObject as MonsterObject | undefined;
  }
  override setselect(entity: Entity): void {
    this.entity = entity;
    this.initTalent();
    super.setselect(entity);
    const { config } = this.monster ?? {};
    this.img_head.source = config ? ResUrl.url(config.head, HEADS) : '';
    this.img_look.visible = !!config?.bossDrop;
    this.btn_close.x = config?.bossDrop ? CLOSE.besideDrops : CLOSE.plain;
    this.items.items = splitNum(config?.bossDrop, '#').map((itemId) => ({ itemId }));
    this.item_grp.height = this.img_items.height = this.items.y + this.items.contentHeight + 12;
    this.drops?.fold();
    this.setowner();
  }
  setHeadiInfo(): void {
    const { monster } = this;
    const { config } = monster ?? {};
    if (!monster || !config) return;
    this.write(this.txt_name, config.type === OWN_NAME ? monster.name : config.name);
    this.write(this.txt_lv, config.showLevel ? `${config.showLevel}级` : '');
    const hp = gd.map.config?.cls === GUILD_BOSSES && gd.union.checkIsUnionLzBoss(config.id);
    this.showLife(hp ? gd.union.getUnionBossTrueHp(monster.maxHp) : monster.truehp, monster.maxHp);
    this.setRenewInfo(monster, splitNum(config.fightRec, '#')[1] ?? 0);
  }
  /** Shortly before it recovers whoever fights it is warned. */
  private setRenewInfo({ nextRecoverHpTime }: MonsterObject, lead: number): void {
    const left = nextRecoverHpTime - Math.floor(DateUtil.serverNow() / 1000);
    this.remind_grp.visible = left > 0 && left <= lead;
    this.talents.visible = this.blists.visible = !this.remind_grp.visible;
    if (this.remind_grp.visible) this.write(this.txt_remind, `${left}秒后首领将恢复全部生命`);
  }
  private setowner(): void {
    const owner = gd.arpgInst.ownerDic[this.entity?.uid ?? ''];
    this.txt_owner.text = owner?.name ? `归属：${owner.name}` : '';
  }
  private initTalent(): void {
    this.talents.items = splitNum(this.monster?.config?.talent, '#')
      .flatMap((id) => cm.monstertalent[id] ?? [])
      .slice(0, 5);
    this.blists.x = this.talents.items.length * PITCH.talent;
  }
  protected override get room(): number {
    return Math.floor((this.width - this.blists.x) / PITCH.buff);
  }
}
