// The slots of titles are strengthened step by step; at the end there is one more.
import { CostComponent } from '../../controls/CostComponent.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, group, image, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { explains } from '../../ui/explains.ts';
import { UIEffect } from '../../ui/marks.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { byRole } from '../../utils/byRole.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';

const CHANGED = new Set<Note>(['titleSlotStrength', 'bag']);
/** What the steps bring. */
const [SLOTS_TIP, FROM_SLOTS] = [23, 25];
const WIDTH = 340;
const wide = { width: WIDTH, align: 'center' } as const;
/** The middle of the icon, and how far the cover reaches. */
const [CENTRE, RADIUS] = [34, 60];
const TitleCaoDialogSkin = popSkin(
  { title: '称号强化', width: WIDTH, height: 300 },
  {
    grp_skill: group(
      { x: WIDTH / 2 - CENTRE, y: 64, width: 68, height: 68, touchEnabled: true },
      {
        bg_skill: image('cell-on', { width: 68, height: 68, grid: 8 }),
        img_skill: image('laurel-crown', { x: 8, y: 8, width: 52, height: 52 }),
        img_mask: image('shade', { width: 68, height: 68 }),
      },
    ),
    txt_level: label('', { ...wide, y: 142, size: 17, color: 'heading' }),
    txt_about: label('', { ...wide, y: 170, size: 14, color: 'faded' }),
    gp_cost: group({ x: 100, y: 202 }, {}),
    btn: button('强 化', { x: (WIDTH - 140) / 2, y: 242, width: 140, height: 40 }),
  },
);
export class TitleCaoDialog extends skinned(PopUpBase, TitleCaoDialogSkin) {
  private selectBoby = 1;
  private cost: CostComponent | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.cost = new CostComponent(this.gp_cost);
    explains(this.grp_skill, SLOTS_TIP, () => ({ type: this.selectBoby }), FROM_SLOTS);
    this.btn.on(TP, () => net.TitleModel.ins().strengthenSlot(this.selectBoby));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.fame, gd.bag);
    this.selectBoby = (this.opd.data as { selectBoby?: number } | undefined)?.selectBoby || 1;
    this.draw();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.draw();
  }
  private draw(): void {
    const level = byRole(this.selectBoby, gd.fame.titleCaoLv, gd.fame.heroTitleCaoLv);
    const last = Math.max(...Object.keys(cm.chenghaoStrengthen).map(Number), 1);
    const next = cm.chenghaoStrengthen[level + 1];
    this.cover(level / last);
    this.txt_level.text = `${level}/${last}级`;
    this.txt_about.markup = Lang.get(cm.chenghaoStrengthen[last]?.txt ?? '', level);
    this.gp_cost.visible = !!next;
    this.cost?.setCost(next?.cost);
    assign(this.btn, { enabled: !!next && level > 0, label: next ? '强 化' : '已 满' });
    this.updateUIEff(this.btn, next && level > 0 && Logic.checkCostItems(next.cost) ? UIEffect.BUTTON_EFF_RED : null);
  }
  /** What is still missing of the full turn is dark. */
  private cover(done: number): void {
    this.img_mask.visible = done > 0 && done < 1;
    const from = -Math.PI / 2 + done * 2 * Math.PI;
    this.img_mask.crop(
      this.img_mask.visible
        ? (shape) =>
            shape
              .moveTo(CENTRE, CENTRE)
              .arc(CENTRE, CENTRE, RADIUS, from, 1.5 * Math.PI)
              .closePath()
              .fill(0xffffff)
        : null,
    );
  }
}
