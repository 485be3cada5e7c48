// Windows that show every component, for the tests of the components and for the eye.
import { H5SkillPanel } from '../src/homeui/skills/H5SkillPanel.ts';
import { Renderer } from '../src/kit/renderer.ts';
import {
  button,
  checkBox,
  group,
  image,
  input,
  label,
  list,
  progressBar,
  radio,
  radioGroup,
  scroller,
  skin,
  slider,
} from '../src/kit/skin.ts';
import { skinned } from '../src/kit/skinned.ts';
import { UIEffect } from '../src/ui/marks.ts';
import { NpcDialogBase } from '../src/ui/NpcDialogBase.ts';
import { PopCommon } from '../src/ui/PopCommon.ts';
import { TabCommon } from '../src/ui/TabCommon.ts';
import { UIBase } from '../src/ui/UIBase.ts';
import { CellsPage } from './cells.ts';
import { CostsPage } from './costs.ts';

export const SAMPLES = 398;

export type Good = { name: string; price: number };
const GoodRowSkin = skin(
  { width: 400, height: 44 },
  {
    bg: image('cell', { width: 400, height: 44, grid: 8 }),
    txt_name: label('', { x: 12, height: 44, valign: 'middle' }),
    btn_buy: button('购 买', { x: 316, y: 6, width: 76, height: 32 }),
  },
);
export class GoodRow extends skinned(Renderer<Good>, GoodRowSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = `${this.data.name} ${this.data.price}`;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const CellSkin = skin(
  { width: 60, height: 60 },
  { bg: image('cell', { width: 60, height: 60, grid: 8 }), txt_num: label('', { x: 8, y: 32 }) },
);
class NumberCell extends skinned(Renderer<number>, CellSkin) {
  protected override dataChanged(): void {
    this.txt_num.text = String(this.data);
  }
}

const PartsPageSkin = skin(
  { width: 848, height: 460 },
  {
    btn_ok: button('确 定', {}),
    btn_off: button('不 可 用', { x: 136, enabled: false }),
    btn_icon: button('', { x: 272, width: 48, height: 48, icon: 'gems' }),
    box: checkBox('本次登录不再提示', { y: 64 }),
    choices: radioGroup({ y: 112 }, { ra_1: radio('攻击', 1, {}), ra_2: radio('防御', 2, { x: 136 }), ra_3: radio('辅助', 3, { x: 272 }) }),
    hslider: slider({ y: 176, width: 240, height: 32, maximum: 50, value: 20 }),
    bar: progressBar({ y: 224, width: 240, height: 16, value: 30, maximum: 120, label: '30/120' }),
    txt_input: input({ y: 260, width: 240, height: 36, prompt: '请输入名字' }),
    txt_rich: label('', {
      x: 440,
      width: 320,
      markup:
        "<font color='#f7d187' size='20'>行走江湖</font><br>攻击 <font color='#01f801'>+120</font>，防御 <u>+80</u>。点击地面行走，按住不放可持续前进。",
    }),
    txt_center: label('居中的文字', {
      x: 440,
      y: 160,
      width: 320,
      height: 60,
      align: 'center',
      valign: 'middle',
      size: 22,
      bold: true,
      color: 0xffb066,
    }),
    txt_right: label('右对齐', { x: 440, y: 230, width: 320, align: 'right' }),
    column: group({ x: 440, y: 280, columns: 1, gap: 6 }, { txt_a: label('一行'), txt_b: label('两行\n文字'), txt_c: label('最后') }),
  },
);
export class PartsPage extends skinned(UIBase, PartsPageSkin) {
  protected override refr(): void {
    this.addUseConsumption({ cost: '2#100&3001#3', addbol: true }, 0, 330);
    this.updateHint(this.btn_icon, true);
    this.updateUIEff(this.btn_ok, UIEffect.BUTTON_EFF_RED);
  }
}

const ListsPageSkin = skin(
  { width: 848, height: 460 },
  {
    scro_goods: scroller({ width: 410, height: 440 }, { goods: list(GoodRow, { gap: 4 }) }),
    scro_cells: scroller({ x: 440, width: 408, height: 200 }, { cells: list(NumberCell, { columns: 6, gap: 8 }) }),
    scro_none: scroller({ x: 440, y: 220, width: 408, height: 100 }, { none: list(GoodRow, {}) }),
    scro_row: scroller(
      { x: 440, y: 340, width: 408, height: 64, horizontal: true, vertical: false },
      { row: list(NumberCell, { columns: Number.POSITIVE_INFINITY, gap: 8 }) },
    ),
  },
);
export class ListsPage extends skinned(UIBase, ListsPageSkin) {
  protected override refr(): void {
    this.goods.items = Array.from({ length: 200 }, (_, i) => ({ name: `物品${i + 1}`, price: i * 10 }));
    this.cells.items = Array.from({ length: 40 }, (_, i) => i);
    this.row.items = Array.from({ length: 40 }, (_, i) => i);
    this.none.items = [];
  }
}

export class InnerTabsPage extends TabCommon {
  protected override parentType = SAMPLES;
  protected override parentIndex = 5;
  protected override tabs = {
    0: { name: '一' },
    1: { name: '二', page: PartsPage },
    2: { name: '三' },
    3: { name: '四', page: ListsPage },
  };
}

export class SamplesPop extends PopCommon {
  protected override tabs = {
    0: { name: '部件', page: PartsPage, hero: true },
    1: { name: '列表', page: ListsPage, hint: () => true },
    3: { name: '龙皇装备', page: PartsPage },
    5: { name: '分页', page: InnerTabsPage },
    6: { name: '物品', page: CellsPage },
    7: { name: '技能', page: H5SkillPanel },
    8: { name: '价格', page: CostsPage },
  };
}

export class SampleDialog extends skinned(NpcDialogBase, skin({ width: 300, height: 200 }, { txt: label('') })) {
  protected override refr(): void {
    super.refr();
    this.txt.text = String(this.data);
  }
}
