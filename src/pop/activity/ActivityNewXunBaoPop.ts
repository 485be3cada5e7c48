// The treasure hunt of an activity: drawing, what was drawn, and where it lies until it is taken.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, group, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { TextId } from '../../tables/names/texts.ts';
import { ActivityPages } from '../../ui/ActivityPages.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { PAGE } from './activitySkin.ts';

type Views = Record<number, (new () => UIBase) | undefined>;
export const XunBaoNewSubType = { equipXunBao: 0, XBLog: 1, XBWarehouse3: 2 } as const;

const tab = (name: string, value: number) => radio(name, value, { x: value * 112, width: 106, height: 34 });
const ActivityNewXunBaoPopSkin = skin(PAGE, {
  occupation: radioGroup({}, { r0: tab('寻 宝', 0), r1: tab('记 录', 1), r2: tab('仓 库', 2), r3: tab('兑 换', 3) }),
  btn_tip: button('规 则', { x: PAGE.width - 84, y: 1, width: 80, height: 32 }),
  grp_subui: group({ y: 42 }, {}),
});

export class ActivityNewXunBaoPop extends skinned(UIBase, ActivityNewXunBaoPopSkin) {
  /** Its store, its rules, and what its tabs show. */
  protected readonly kind: number = 4;
  protected readonly rules: TextId = TextId.wishHunt;
  protected get views(): Views {
    return ActivityPages.hunt;
  }
  activiteId = 0;
  curpage: UIBase | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((kind) => this.onRadioSelected(kind));
    this.btn_tip.on(TP, () => showRules(this.rules));
    for (const radio of [this.r0, this.r1, this.r2, this.r3]) radio.visible = !!this.views[radio.value];
  }
  protected override refr(): void {
    super.refr();
    this.activiteId = (this.opd.data as ActivityRow).id;
    net.HuntModel.ins().askStore(this.kind);
    this.occupation.selectedValue = XunBaoNewSubType.equipXunBao;
    this.onRadioSelected(XunBaoNewSubType.equipXunBao);
    this.bindSubject(gd.bag, gd.xunbao, gd.activity);
    gd.activity.markOpened(this.activiteId);
  }
  private onRadioSelected(kind: number): void {
    this.curpage?.preDis();
    const View = this.views[kind];
    this.curpage = View ? this.grp_subui.addChild(new View()) : null;
    this.curpage?.show(kind === XunBaoNewSubType.XBWarehouse3 ? null : new UIData(this.activiteId));
  }
  /** Something lies in the warehouse. */
  override update(id: Note, payload?: unknown): void {
    const dot = (on: boolean) => this.updateHint(this.r2, on, 9, -2);
    if (id === 'huntResult') dot(true);
    if (id === 'secretStore') dot(!!(payload as { item?: readonly unknown[] } | undefined)?.item?.length);
  }
}
