// Fame: the own level and what it gives, who leads, and where fame is earned.
import { ZWayGetOfWayItemRender } from '../../alert/wayRows.ts';
import { strips } from '../../controls/nowAndNext.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, group, image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Title } from '../../net/modules/title.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';

const FAME = 19;
export const BADGE = 64;
/** Where the leader's pieces are worn. */
const Slot = { weapon: 1, cloth: 5, hat: 401, helmet: 4, shield: 402, ornament: 406 } as const;

const [LEFT, MIDDLE] = [260, 360];
const X = LEFT + 8;
const RIGHT = X + MIDDLE + 8;
const inner = { x: X + 24, width: MIDDLE - 48 } as const;
const heading = { y: 18, align: 'center', size: 17, color: 'heading' } as const;
const FamePopSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: LEFT, height: 460, grid: 8 }),
    txt_first: label('威望第一人', { width: LEFT, ...heading }),
    group_down: group({ x: LEFT / 2, y: 300 }, {}),
    img_title: image('', { x: (LEFT - 132) / 2, y: 60, width: 132, height: 44 }),
    txt_playername: label('', { y: 340, width: LEFT, align: 'center', size: 17 }),
    txt_nobody: label('虚位以待', { y: 220, width: LEFT, align: 'center', color: 'faded' }),
    bg_level: image('cell', { x: X, width: MIDDLE, height: 460, grid: 8 }),
    img_level: image('', { x: X + (MIDDLE - 198) / 2, y: 20, width: 198, height: 66 }),
    txt_power: label('', { x: X, y: 96, width: MIDDLE, align: 'center', size: 17, color: 'heading' }),
    img_bar: progressBar({ x: X + (MIDDLE - 224) / 2, y: 132, width: 224, height: 18 }),
    txt_progress: label('', { x: X, y: 132, width: MIDDLE, align: 'center', size: 13 }),
    total_attribute0: label('', { x: X + 80, y: 176, width: 200, lineHeight: 30 }),
    txt_skillDesc: label('', { ...inner, y: 300, align: 'center', color: 'caption' }),
    img_desc: button('规 则', { x: X + 40, y: 404, width: 120, height: 40 }),
    btn_yulan: button('等级预览', { x: X + MIDDLE - 160, y: 404, width: 120, height: 40 }),
    bg_ways: image('cell', { x: RIGHT, width: 848 - RIGHT, height: 460, grid: 8 }),
    txt_ways: label('获取威望', { x: RIGHT, width: 848 - RIGHT, ...heading }),
    scro: scroller(
      { x: RIGHT + 9, y: 52, width: 190, height: 396 },
      { mapList1: list(ZWayGetOfWayItemRender, { gap: 8, virtual: false }) },
    ),
  },
);
export class FamePop extends skinned(UIBase, FamePopSkin) {
  private figure: UIPlayerAnimation | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_yulan.on(TP, () => uim.show(UIType.rankLevels));
    this.img_desc.on(TP, () => showRules(TextId.fame));
    this.asksAgain(() => net.TitleModel.ins().askFame());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fame, gd.bag);
    this.txt_power.text = '战力 0';
    net.TitleModel.ins().askFame();
    this.mapList1.items = Logic.getWayVos(cm.wayGeter[cm.item[FAME]?.[ItemCol.ways] ?? 0]);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'fameRecord' && payload) this.showRecord(payload as Payload<typeof Title, 33001>);
    if (id === 'currencies') this.showProgress();
  }
  private showRecord(record: Payload<typeof Title, 33001>): void {
    const row = cm.fame[record.level];
    if (row) {
      this.txt_power.text = `战力 ${row.value}`;
      this.txt_skillDesc.markup = Lang.getId(TextId.fameSkill, Math.round(row.skillParam / 100));
      this.img_level.source = ResUrl.url(row.level, BADGE);
      this.total_attribute0.markup = CommonUtils.getAttr(row.attribute);
      strips(this.total_attribute0);
    }
    this.showProgress();
    this.showLeader(record);
  }
  private showProgress(): void {
    const { level } = gd.fame;
    const { needExp = 0 } = cm.fame[level + 1] ?? cm.fame[level] ?? {};
    const amount = gd.bag.getCount(FAME);
    assign(this.img_bar, { maximum: Math.max(1, needExp), value: amount });
    this.txt_progress.text = `${amount}/${needExp}`;
  }
  private showLeader({ roleName, firstRoleLevel, sex, equipmentList, fashionCloth, fashionWeapon }: Payload<typeof Title, 33001>): void {
    this.txt_playername.text = roleName;
    this.img_title.visible = !!roleName;
    this.txt_nobody.visible = !roleName;
    if (!roleName) return;
    const badge = cm.fame[firstRoleLevel];
    this.img_title.source = badge ? ResUrl.url(badge.level, BADGE) : '';
    const worn = (slot: number) => equipmentList.find((id) => cm.item[id]?.[ItemCol.slot] === slot) ?? 0;
    this.figure ??= new UIPlayerAnimation(this.group_down);
    const hat = worn(Slot.hat) || worn(Slot.helmet);
    const pieces = [worn(Slot.weapon), worn(Slot.cloth), worn(Slot.shield), hat, worn(Slot.ornament)] as const;
    this.figure.init2(sex, ...pieces, fashionCloth, fashionWeapon, 1.44);
  }
}
