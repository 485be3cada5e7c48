// The cells of guardians and of what they learn.
import { guardianLearns, guardianRises } from '../../data/angler/cultivation.ts';
import { grey } from '../../engine/filters.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, mStage, tipsManager } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ShouhuSkillRow } from '../../tables/items.ts';

const [ITEM, SKILL] = [8, 9];
const TIP = 12;

const ShouHuRenderSkin = skin(
  { width: 60, height: 60 },
  {
    bg: image('cell', { width: 60, height: 60, grid: 8 }),
    icon: image('', { x: 6, y: 6, width: 48, height: 48 }),
    select: image('com_selectImg4', { width: 60, height: 60, visible: false }),
    hint: image('h_hint', { x: 43, y: 3, width: 14, height: 14 }),
  },
);
export class ShouHuRender extends skinned(Renderer<{ type: number }>, ShouHuRenderSkin) {
  protected override dataChanged(): void {
    const { type } = this.data;
    const row = gd.shouhu.rowOf(type);
    const pictured = Object.values(cm.shouhu).find((one) => one?.type === type && one.icon);
    this.icon.source = pictured?.icon ? ResUrl.url(pictured.icon, ITEM) : '';
    this.icon.filters = row?.level || row?.xlevel ? null : [grey()];
    // Without a price the dot stays as it was.
    if (row?.cost) this.hint.visible = guardianRises(type) || guardianLearns(type);
  }
  protected override selectedChanged(): void {
    this.select.visible = this.selected;
  }
}

const ShouHuSkillRenderSkin = skin(
  { width: 60, height: 60 },
  {
    bg: image('hc_buffBg', { width: 60, height: 60 }),
    icon: image('', { x: 9, y: 9, width: 42, height: 42 }),
  },
);
export class ShouHuSkillRender extends skinned(Renderer<{ cfg: ShouhuSkillRow; type: number }>, ShouHuSkillRenderSkin) {
  private tipEnds = () => {};

  protected override createChildren(): void {
    super.createChildren();
    const explain = (x: number, y: number) => {
      tipsManager.showTips(TIP, { id: this.data.cfg.skillid }, 0, x, y);
      this.tipEnds = this.owns(() => tipsManager.closeTip());
    };
    if (Capability.mobileUI) this.on(TP, () => explain((mStage.stageWidth - 340) / 2, (mStage.stageHeight - 400) / 2));
    else this.on('pointerover', ({ global }) => explain(global.x, global.y)).on('pointerout', () => this.tipEnds());
  }
  protected override dataChanged(): void {
    const { cfg, type } = this.data;
    this.icon.source = ResUrl.url(cfg.icon, SKILL);
    const known = gd.shouhu.shouhulist[type]?.skillIds.includes(cfg.skillid);
    this.icon.filters = known ? null : [grey()];
    this.icon.alpha = known ? 1 : 0.5;
  }
}
