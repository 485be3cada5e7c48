// What an emblem gives by itself, and how to get it.
import { label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { TitleRow } from '../../tables/items.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';

const [WIDTH, HEIGHT] = [360, 280];
const wide = { x: 28, width: WIDTH - 56 } as const;
const HuijiInfoSkin = popSkin(
  { title: '徽记信息', width: WIDTH, height: HEIGHT },
  {
    txt_name: label('', { ...wide, y: 60, size: 18, color: 'heading', align: 'center' }),
    txt_attr1: label('', { ...wide, y: 98, lineHeight: 26 }),
    txt_way: label('', { ...wide, y: 220, lineHeight: 22, size: 14, color: 'faded' }),
  },
);
export class HuijiInfo extends skinned(PopUpBase, HuijiInfoSkin) {
  protected override refr(): void {
    super.refr();
    const row = this.opd.data as TitleRow | undefined;
    this.txt_name.text = row?.name ?? '';
    this.txt_attr1.markup = CommonUtils.getAttr(row?.attribute, { padTo: 25 });
    this.txt_way.markup = row?.showText ?? '';
  }
}
