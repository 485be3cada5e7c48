// Attributes summed up: of all that the wardrobe holds, or of the suit that refined equipment makes.
import { cm, gd, mStage, zorlGame } from '../../globals.ts';
import { label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { RefineSuitRow } from '../../tables/forge.ts';
import { ItemCol } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Html } from '../../utils/Html.ts';
import { packPairs, pairs, splitNum } from '../../utils/packed.ts';

const [SPECIAL_SLOT, SPECIAL_USE] = [4601, 111];
const WIDTH = 420;
const TOP = 60;
const look = { perLine: 2, padTo: 25 };
const TitleInfomationSkin = popSkin(
  { title: '总属性', width: WIDTH, height: 240 },
  { txt_attr1: label('', { x: 28, y: TOP, width: WIDTH - 56, lineHeight: 26 }) },
);
type Asked = { type: number; selectBoby?: number };

export class TitleInfomation extends skinned(PopUpBase, TitleInfomationSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fame, gd.forge);
    this.draw();
  }
  override update(): void {
    this.draw();
  }
  private draw(): void {
    const { type = 1, selectBoby = 1 } = (this.opd.data ?? {}) as Partial<Asked>;
    this.txt_title.text = type === 2 ? '精炼套装属性' : '总属性';
    this.txt_attr1.markup = (type === 2 ? refined() : owned(selectBoby)) || '暂无属性';
    this.height = this.topBg.height = Math.max(160, TOP + Math.ceil(this.txt_attr1.textHeight) + 20);
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
}
export function ownedAttributes(role: number): string {
  const lists = Object.values(gd.fame.ownedBy(role)).map(({ titleId, level }) =>
    packPairs(
      pairs(cm.title[titleId]?.attribute, '|').map(([id, value]) => [id, value * (level || 1)]),
      '|',
    ),
  );
  const special = cm.item[SPECIAL_SLOT];
  const counts = byRole(role, gd.fame.caoSpecialNum, gd.fame.heroCaoSpecialNum) > 0 && special?.[ItemCol.useType] === SPECIAL_USE;
  return CommonUtils.getNewAttr([...lists, counts ? special[ItemCol.attributes] : undefined]);
}
const owned = (role: number): string => CommonUtils.getAttr(ownedAttributes(role), { ...look, isHero: role === 2 });

const levelOf = (slot: number): number => gd.forge.mineRefine.list[slot]?.level ?? 0;
function refined(): string {
  const rows = Object.values(cm.refineSuit).flatMap((row) => row ?? []);
  const worn = Object.values(gd.forge.mineRefine.list);
  const least = Math.min(100_000, ...worn.map((slot) => slot?.level ?? 0));
  const reached = rows.filter(({ level }) => level <= least).at(-1) ?? rows[0];
  if (!reached) return '';
  const next = cm.refineSuit[reached.id + 1];
  return [reached, next ?? (reached.level <= least ? reached : undefined)].flatMap((row) => (row ? suit(row) : [])).join('\n\n');
}
function suit({ name, level, equipSlot, attribute }: RefineSuitRow): string {
  const slots = splitNum(equipSlot, '#');
  const count = slots.filter((slot) => levelOf(slot) >= level).length;
  const isWhole = count === slots.length;
  const heading = `${name} (${count}/${slots.length})${isWhole ? '已激活' : '未激活'}`;
  return `${Html.met(heading, isWhole)}\n${CommonUtils.getAttr(attribute, look)}`;
}
