// A page that carries tabs of its own, along its top; their pages have 848 × 418.
import { uim } from '../globals.ts';
import type { Skin } from '../kit/skin.ts';
import { group, skin } from '../kit/skin.ts';
import { PopCommon } from './PopCommon.ts';
import { TabHost } from './TabHost.ts';

const TabCommonSkin = skin({ width: 848, height: 460 }, { group_page: group({ y: 42 }, {}) });

export abstract class TabCommon extends TabHost {
  /** The window that holds the page, and the page's tab in it when the tables list its tabs apart. */
  protected parentType = 0;
  protected parentIndex = 0;
  protected override readonly tabArgument: number = 1;
  protected override readonly tabsOnTop = true;

  protected override get skin(): Skin {
    return TabCommonSkin;
  }
  protected get tabKey(): number {
    return this.parentIndex ? this.parentType * 100 + this.parentIndex : this.parentType;
  }
  /** Open tabs first. */
  override get tabNumbers(): number[] {
    const tabs = super.tabNumbers;
    return [...tabs.filter((tab) => this.isOpen(tab)), ...tabs.filter((tab) => !this.isOpen(tab))];
  }
  protected setLabelTitle(text: string): void {
    const window = uim.getUI(this.parentType);
    if (window instanceof PopCommon) window.setLabelTitle(text);
  }
}
