// Tempers one of the two bodies of player or hero, a level at a time.
import { itemName } from '../../controls/itemName.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TreasureRow } from '../../tables/roles.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { roleSwitch } from '../../ui/RoleSwitch.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { BODIES } from './bodies.ts';

const CHANGED = new Set<Note>(['bodyTreasures', 'lineActivated', 'bag']);

const [WIDTH, HEIGHT] = [560, 380];
const wide = { width: WIDTH, align: 'center' } as const;
const NpcTreasurePanelSkin = popSkin(
  { width: WIDTH, height: HEIGHT },
  {
    btn_rchange: roleSwitch({ x: -32, y: 60 }),
    icon: image('', { x: WIDTH / 2 - 40, y: 60, width: 80, height: 80 }),
    txt_level: label('', { ...wide, y: 148, size: 20, color: 'heading' }),
    txt_now: label('当前', { x: 70, y: 184, size: 15, color: 'caption' }),
    txt_next: label('下一级', { x: 330, y: 184, size: 15, color: 'caption' }),
    txt_attr00: label('', { x: 70, y: 208, width: 200, lineHeight: 24 }),
    txt_attr10: label('', { x: 330, y: 208, width: 200, lineHeight: 24 }),
    txt_con: label('', { ...wide, y: 284, color: 'bad' }),
    gro_get: group({ x: 400, y: 330, touchEnabled: true, width: 130, height: 30 }, { txt_get: label('如何获得材料', { color: 0x02afe8 }) }),
    btn_up: button('', { main: true, x: 200, y: 322, width: 160, height: 40 }),
  },
);
export class NpcTreasurePanel extends skinned(PopUpBase, NpcTreasurePanelSkin) {
  /** Of the material that the next level takes, 0 for none. */
  private costId = 0;
  private hid = false;

  private get curType(): number {
    return this.opd.num(0) || 1;
  }
  private get curCfg(): TreasureRow | undefined {
    return gd.trea.rowOf(this.curType, this.heroType);
  }
  protected override myCreated(): void {
    super.myCreated();
    this.hid = !!uim.getUI(UIType.treasureHunt);
    uim.hide(UIType.treasureHunt);
    this.btn_rchange.change.on((role) => {
      this.heroType = role;
      this.draw();
    });
    this.btn_up.on(TP, () => {
      const model = net.TreasureModel.ins();
      if (this.curCfg?.level) model.raise(this.heroType, this.curType);
      else model.breakThrough(this.heroType, this.curType);
    });
    this.gro_get.on(TP, () => this.costId && CommonUtils.quickGetItem(this.costId));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.trea, gd.bag, gd.player, gd.hero, gd.angler);
    this.btn_rchange.visible = Logic.haveHero();
    this.draw();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.draw();
    if (id === 'dots') this.showHints();
  }
  private draw(): void {
    const { curCfg, heroType } = this;
    const next = cm.treasure[curCfg?.newId ?? 0];
    const { name, icon } = BODIES[this.curType] ?? { name: '', icon: '' };
    const level = curCfg?.level ?? 0;
    const isHero = heroType === 2;
    this.txt_title.text = name;
    this.icon.source = icon;
    this.txt_level.text = level ? `${name}·${Logic.getLuoMaNumber(level)}` : '未激活';
    this.txt_attr00.markup = CommonUtils.getAttr(curCfg?.attribute, { isHero }) || '暂无属性';
    this.txt_attr10.markup = CommonUtils.getAttr((next ?? curCfg)?.attribute, { isHero, isCur: false });
    this.txt_con.text = next ? Logic.getDiscontentCondition(byRole(heroType, curCfg?.condition, curCfg?.condition1)) : '已满级';
    const cost = next && curCfg?.cost;
    this.costId = pairs(cost)[0]?.[0] ?? 0;
    this.gro_get.visible = !!this.costId;
    this.txt_get.text = `获取${itemName(this.costId).text}`;
    this.addUseConsumption(cost ? { cost } : null, 206, 290);
    this.btn_up.label = level ? '提 升' : '激 活';
    this.btn_up.enabled = !!next;
    this.showHints();
  }
  private showHints(): void {
    for (const button of this.btn_rchange.buttons) this.updateHint(button, gd.trea.checkAngerByType(this.curType, button.value), -6, 4);
    this.updateHint(this.btn_up, gd.trea.checkAngerByType(this.curType, this.heroType));
  }
  override onResize(): void {
    this.position.set(220, 181);
  }
  protected override closed(): void {
    if (this.hid) uim.show(UIType.treasureHunt);
    gd.player.sendNotif('treasureNpcClosed');
  }
}
