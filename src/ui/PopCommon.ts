// The tabbed window: a title bar, a column of tabs and one page at a time.
import type { Button } from '../kit/button.ts';
import type { Group } from '../kit/group.ts';
import type { Image } from '../kit/image.ts';
import type { Label } from '../kit/label.ts';
import { RadioButton, RadioGroup } from '../kit/radio.ts';
import { button, group, image, label, type Part, skin } from '../kit/skin.ts';
import { UIBase } from './UIBase.ts';

export const popSkin = <P extends Record<string, Part>>(width: number, height: number, parts: P) =>
  skin(
    { width, height },
    {
      topBg: image('panel', { width, height, grid: 48 }),
      txt_title: label('', {
        x: 16,
        y: 12,
        width: width - 32,
        style: { fontSize: 22, lineHeight: 28, fill: 0xf7d187, align: 'center', fontWeight: 'bold' },
      }),
      btn_close: button('×', { x: width - 44, y: 10, width: 32, height: 30 }),
      group_page: group({ x: 12, y: 52 }, {}),
      ...parts,
    },
  );

export abstract class PopCommon extends UIBase {
  declare readonly topBg: Image;
  declare readonly txt_title: Label;
  declare readonly btn_close: Button;
  declare readonly group_page: Group;
  protected radioName: string[] = [];
  protected occupation = new RadioGroup();
  protected page: UIBase | null = null;

  protected override myCreated(): void {
    this.btn_close.on('pointertap', () => this.closeUI());
    let y = 65;
    for (const [tab, name] of this.radioName.entries()) {
      const made = new RadioButton();
      Object.assign(made, { value: tab, width: 36, height: 92, x: this.width - 2, y, label: [...name].join('\n') });
      this.occupation.add(made);
      this.addChild(made);
      y += 92 - 14 + 18;
    }
    this.occupation.changed = (tab) => this.onRadioSelected(tab as number);
  }
  protected override refr(): void {
    const tab = (this.opd?.args[0] as number) || 0;
    this.occupation.selectedValue = tab;
    this.onRadioSelected(tab);
  }
  protected pageOf(_tab: number): UIBase | null {
    return null;
  }
  protected onRadioSelected(tab: number): void {
    this.page?.dispose();
    this.txt_title.text = this.radioName[tab] ?? this.txt_title.text;
    this.page = this.pageOf(tab);
    if (!this.page) return;
    this.group_page.addChild(this.page);
    this.page.show(this.opd);
  }
  protected override onResize(width: number, height: number): void {
    this.x = (width - this.width) >> 1;
    this.y = (height - this.height) >> 1;
  }
}
