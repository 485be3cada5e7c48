// A group of the monster atlas: souls raise its level, for the player or the hero.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd, net, uim } from '../../globals.ts';
import { button, image, label, list, progressBar, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TujianRow } from '../../tables/atlas.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';
import { type Entry, TujianGroupItem } from './TujianGroupItem.ts';

const LINK = 57;
const [WIDTH, HEIGHT] = [720, 470];
/** The ranking stands there. */
const BESIDE = 292;
/** The list of groups, and what stands beside it. */
const LEFT = 260;
const PANE = WIDTH - LEFT;
const CENTRE = LEFT + PANE / 2;

const wide = { x: LEFT, width: PANE, align: 'center' } as const;
const TujianPopSkin = popSkin(
  { title: '怪物图鉴', width: WIDTH, height: HEIGHT },
  {
    scro: scroller({ x: 18, y: 56, width: 244, height: 396 }, { groups: list(TujianGroupItem, { gap: 6 }) }),
    bg: image('cell', { x: LEFT + 20, y: 56, width: PANE - 40, height: 150, grid: 8 }),
    icon: image('', { x: CENTRE - 44, y: 60, width: 88, height: 110 }),
    txt_name: label('', { ...wide, y: 172, size: 18, color: 'heading' }),
    exp: progressBar({ x: LEFT + 90, y: 218, width: PANE - 180, height: 16 }),
    txt_exp: label('', { ...wide, y: 216, size: 13 }),
    txt_now: label('当前', { x: LEFT + 50, y: 246, size: 15, color: 'caption' }),
    txt_next: label('下一级', { x: LEFT + 260, y: 246, size: 15, color: 'caption' }),
    txt_attr: label('', { x: LEFT + 50, y: 270, width: 190, lineHeight: 24 }),
    txt_attr1: label('', { x: LEFT + 260, y: 270, width: 190, lineHeight: 24 }),
    txt_con: label('', { ...wide, y: 324, color: 'bad', size: 15 }),
    rect_btn1: button('注入灵魂', { main: true, x: CENTRE - 80, y: 372, width: 160, height: 40 }),
    img_red: image('hint', { x: CENTRE + 70, y: 366, width: 16, height: 16 }),
    rect_btn0: button('', { x: LEFT + 30, y: 424, width: 160, height: 30, up: 'cell' }),
    txt_link: label('', { x: LEFT + 30, y: 424, width: 160, height: 30, align: 'center', valign: 'middle' }),
    bg_qh: image('cell', { x: LEFT + 270, y: 424, width: 160, height: 30, grid: 8 }),
    txt_qh: label('', { x: LEFT + 270, y: 424, width: 160, height: 30, align: 'center', valign: 'middle', touchEnabled: true }),
    img_ored: image('hint', { x: LEFT + 408, y: 422, width: 16, height: 16 }),
  },
);
export class TujianPop extends skinned(PopUpBase, TujianPopSkin) {
  private hgroup = 1;
  /** Whose level is raised. */
  private herotype = 1;

  private rowOf(role: number): TujianRow | undefined {
    return gd.illustration.getTujianCfgByGroup(this.hgroup, role);
  }
  private nextOf(role: number): TujianRow | undefined {
    return cm.tujianGroup[this.hgroup]?.[(this.rowOf(role)?.id ?? 0) + 1];
  }
  protected override myCreated(): void {
    super.myCreated();
    const link = (text: string) => Html.getHTML(text, Logic.getCol(LINK), true);
    this.txt_link.textFlow = link('查看灵魂共鸣');
    this.txt_qh.textFlow = link('英雄图鉴升级');
    this.groups.itemTap.on(({ group }) => this.chooseGroup(group));
    this.rect_btn1.on(TP, () => {
      const row = this.rowOf(this.herotype);
      if (row) net.IllustrationModel.ins().raise(this.herotype, row.id);
    });
    this.rect_btn0.on(TP, () => uim.show(UIType.atlasSuits, new UIData(undefined, 0, this.herotype)));
    this.txt_qh.on(TP, () => {
      this.herotype = this.herotype === 1 ? 2 : 1;
      this.txt_qh.textFlow = link(byRole(this.herotype, '英雄图鉴升级', '主角图鉴升级'));
      this.updateInfo();
      net.IllustrationModel.ins().askRanking(this.hgroup);
      gd.illustration.sendNotif('atlasRole', this.herotype);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.illustration, gd.bag);
    const { param } = (this.opd.data ?? {}) as { param?: string | number };
    this.hgroup = Number(param) || this.hgroup;
    uim.show(UIType.atlasRanking, new UIData(this.herotype));
    this.txt_qh.visible = Logic.haveHero();
    this.chooseGroup(this.hgroup);
  }
  private chooseGroup(group: number): void {
    this.hgroup = group;
    net.IllustrationModel.ins().askRanking(group);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'atlasGroupActive' || id === 'atlasGroups' || id === 'atlasGroup') this.updateInfo();
    if (id === 'bag') this.updaCost();
  }
  private updateInfo(): void {
    const groups = Object.keys(cm.tujianGroup).map(Number);
    this.groups.items = groups.map((group): Entry => ({ group, role: this.herotype }));
    this.groups.selectedIndex = groups.indexOf(this.hgroup);
    const row = this.rowOf(this.herotype);
    const next = this.nextOf(this.herotype);
    const isHero = this.herotype === 2;
    const levels = Object.keys(cm.tujianGroup[this.hgroup] ?? {}).length - 1;
    const level = row?.level ?? 0;
    this.icon.source = row?.icon ?? '';
    this.txt_name.text = `${row?.name ?? ''}  ${level ? `${level}级` : '未激活'}`;
    this.txt_attr.markup = CommonUtils.getAttr(row?.attribute, { isHero }) || '暂无属性';
    this.txt_attr1.markup = next ? CommonUtils.getAttr(next.attribute, { isHero, isCur: false }) : '已满级';
    this.txt_con.text = Logic.getDiscontentCondition(byRole(this.herotype, next?.condition, next?.condition2));
    this.txt_exp.text = `${level}/${levels}`;
    this.exp.maximum = Math.max(1, levels);
    clock.stopTweens(this.exp);
    clock.tween(this.exp).to({ value: level }, 300);
    this.rect_btn1.enabled = !!next;
    this.updaCost();
  }
  private updaCost(): void {
    const cost = this.nextOf(this.herotype) && this.rowOf(this.herotype)?.cost;
    this.addUseConsumption(cost ? { cost } : null, CENTRE - 60, 346);
    this.img_red.visible = this.canRise(this.herotype);
    this.img_ored.visible = this.txt_qh.visible && this.canRise(3 - this.herotype);
  }
  private canRise(role: number): boolean {
    const next = this.nextOf(role);
    const [[item, count] = [0, 0]] = pairs(this.rowOf(role)?.cost);
    return (
      !!next &&
      !!cm.item[item] &&
      Logic.checkCondition(byRole(role, next.condition, next.condition2)) &&
      gd.bag.getCount(item, { merge: true }) >= count
    );
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    super.onResize(stageWidth, stageHeight);
    this.x = Math.max(this.x, BESIDE);
  }
  protected override closed(): void {
    uim.hide(UIType.atlasRanking);
    clock.stopTweens(this.exp);
  }
}
