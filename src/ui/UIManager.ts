// Opens, closes and finds windows by their number.
import { ncm, zorlGame } from '../globals.ts';
import type { UIBase } from './UIBase.ts';
import type { UIData } from './UIData.ts';

export type WindowTable = Record<number, new () => UIBase>;

export class UIManager {
  private readonly _views = new Map<number, UIBase>();
  private readonly table: WindowTable;
  constructor(table: WindowTable) {
    this.table = table;
  }
  /** Whether the window is built at all: whoever opens it by a button hides the button when it isn't. */
  has(uiType: number): boolean {
    return uiType in this.table;
  }
  show(uiType: number, data: UIData | null = null): UIBase | null {
    let window = this._views.get(uiType);
    if (!window) {
      const made = this.table[uiType];
      if (!made) {
        ncm.err(`没有id为${uiType}的面板`);
        return null;
      }
      window = new made();
      window.uiType = uiType;
      this._views.set(uiType, window);
    }
    zorlGame.baseLayer.getLayerByUIType(uiType).addChild(window);
    window.show(data);
    return window;
  }
  hide(uiType: number): void {
    const window = this._views.get(uiType);
    if (!window) return;
    this._views.delete(uiType);
    window.dispose();
  }
  showOrHide(uiType: number, data: UIData | null = null): UIBase | null {
    if (!this._views.has(uiType)) return this.show(uiType, data);
    this.hide(uiType);
    return null;
  }
  getUI(uiType: number): UIBase | undefined {
    return this._views.get(uiType);
  }
}
