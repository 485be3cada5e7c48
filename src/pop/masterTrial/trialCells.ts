// Cells of the master's trial: its days, its groups of goals and what its store sells.
import { fastBuySkin, StoreFastBuyRender } from '../../controls/StoreFastBuyRender.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';

const DaySkin = skin(
  { width: 96, height: 44 },
  {
    img_day: image('tab', { width: 96, height: 44, grid: 8 }),
    img_day_sel: image('tab-on', { width: 96, height: 44, grid: 8, visible: false }),
    txt_day: label('', { y: 13, width: 96, align: 'center' }),
    img_suo: image('lock', { x: 73, y: 12, width: 20, height: 20 }),
    img_hint: image('hint', { x: 84, y: -4, width: 16, height: 16, visible: false }),
  },
);
export class ActivityMasterTrialBtnRender extends skinned(Renderer<{ day: number; suo: boolean }>, DaySkin) {
  protected override dataChanged(): void {
    this.img_suo.visible = this.data.suo;
    this.txt_day.text = `第${Logic.SectionToChinese1(this.data.day)}天`;
    this.txt_day.style = 260;
  }
  showhint(on: boolean): void {
    this.img_hint.visible = on;
  }
  selectday(on: boolean): void {
    this.img_day_sel.visible = on;
    this.img_day.visible = !on;
  }
}

const GroupSkin = skin(
  { width: 97, height: 34 },
  {
    bg: image('subtab', { width: 97, height: 34, grid: 8 }),
    img_sel: image('subtab-on', { width: 97, height: 34, grid: 8, visible: false }),
    txt_name: label('', { width: 97, height: 34, align: 'center', valign: 'middle' }),
    img_hint: image('hint', { x: 80, y: -4, width: 16, height: 16, visible: false }),
  },
);
export class ActivityMasterTrialBtn2Render extends skinned(Renderer<{ name: string; group: number }>, GroupSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
    this.selectBtn(this.img_sel.visible);
  }
  showhint(on: boolean): void {
    this.img_hint.visible = on;
  }
  selectBtn(on: boolean): void {
    this.img_sel.visible = on;
  }
}

export class ActivityMasterStoreRender extends skinned(StoreFastBuyRender, fastBuySkin(348)) {}
