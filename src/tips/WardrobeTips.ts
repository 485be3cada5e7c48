// What the wardrobe shows beside its controls: how a piece grows, and a menu of buttons.
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, net, tipsManager } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { group, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { TipBase } from '../ui/TipBase.ts';
import { byRole } from '../utils/byRole.ts';
import { getAttr } from '../utils/common/attributes.ts';
import { Html } from '../utils/Html.ts';
import { type Pair, packPairs, pairs } from '../utils/packed.ts';
import type { Cos_selectData } from './Cos_selectData.ts';

type Grown = { data: { itemId: number; cosId?: number }; selectBoby: number };
const WIDTH = 260;
const GrowthSkin = skin(
  { width: WIDTH, height: 80 },
  {
    bg: image('card', { width: WIDTH, height: 80, grid: 16 }),
    txt: label('', { x: 16, y: 14, width: WIDTH - 32, size: 14, lineHeight: 22 }),
  },
);
/** A piece of the wardrobe at its level; asked for with 2 when something grows with it. */
export class CosplaySkillTips extends skinned(TipBase<Grown>, GrowthSkin) {
  protected override dataChanged(): void {
    if (!this.data) return;
    const { data, selectBoby: role } = this.data;
    const title = cm.title[data.itemId];
    const level = byRole(role, gd.fame.titleDic, gd.fame.heroTitleDic)[data.itemId]?.level || 1;
    const grows = this.from === 2 ? cm.attgrowup[data.cosId ?? 0] : undefined;
    const grown = byRole(role, gd.fame.cosDic, gd.fame.heroCosDic).find((one) => one?.cfgId === data.cosId);
    const gains = grown?.attrList.flatMap((one): Pair[] => (one ? [[one.type, one.value.toNumber()]] : [])) ?? [];
    const isHero = role === 2;
    const own = pairs(title?.attribute, '|').map(([id, value]) => `${id}#${value * level}`);
    this.txt.markup = [
      Html.str(title?.name ?? '', 'heading', false, 16),
      getAttr(own.join('|'), { isHero }),
      grows?.name && Html.str(grows.name, 'golden'),
      grows?.txt,
      grows && `已猎杀${grown?.killCount ?? 0}只${grown?.killCount ? '：' : ''}`,
      grows && getAttr(packPairs(gains, '|'), { isHero }),
    ]
      .filter(Boolean)
      .join('\n');
    this.height = this.bg.height = Math.ceil(this.txt.textHeight) + 2 * this.txt.y;
  }
}

const ROW = { width: 120, height: 33, pitch: 37 };
const AIR = 10;
const MenuSkin = skin(
  { width: ROW.width + 2 * AIR, height: 60 },
  { bg: image('card', { width: ROW.width + 2 * AIR, height: 60, grid: 16, touchEnabled: true }), buttons: group({ x: AIR, y: AIR }, {}) },
);
export class Cos_SelectListTips extends skinned(TipBase<Cos_selectData>, MenuSkin) {
  override readonly hasButtons = true;

  protected override dataChanged(): void {
    if (!this.data) return;
    const { btnNames, btnSkinName } = this.data;
    for (const [at, name] of btnNames.entries()) {
      const button = this.buttons.addChild(new Button());
      if (btnSkinName[at]) button.up = btnSkinName[at];
      assign(button, { label: name, y: at * ROW.pitch, width: ROW.width, height: ROW.height });
      button.on(TP, (event) => {
        event.stopPropagation();
        this.press(at);
      });
    }
    this.height = this.bg.height = 2 * AIR + ROW.pitch * btnNames.length;
  }
  protected override clear(): void {
    for (const button of [...this.buttons.children]) (button as Button).dispose();
  }
  private press(at: number): void {
    const { otherData } = this.data ?? {};
    // A second tap finds the menu closed.
    tipsManager.closeTip();
    const slot = otherData?.slots[at];
    if (otherData?.type !== 'changeTitle' || !slot) return;
    const { titleOldIndex, titleId, selectBoby } = otherData;
    if (titleOldIndex) net.TitleModel.ins().moveTitle(titleOldIndex, slot, selectBoby);
    else net.TitleModel.ins().putIntoSlot(slot, titleId, selectBoby);
  }
}
