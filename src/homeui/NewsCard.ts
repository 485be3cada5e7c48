// News that leads somewhere. It stands in the one place for news, can be put away, and goes by itself.
import { TP } from '../engine/touch.ts';
import { uim } from '../globals.ts';
import type { Button } from '../kit/button.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { type News, tellNews } from '../ui/news.ts';
import { UIBase, type WindowTraits } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { NEWS, place } from './places.ts';

export { NEWS };

const SECOND = 1000;
/** In its upper right corner. */
export const closeNews = () => button('', { x: 224, y: 8, width: 28, height: 28, up: 'btn-close' });

export abstract class NewsBase extends UIBase {
  static override readonly traits: WindowTraits = { isPrompt: true };
  declare readonly btn_close?: Button;
  protected readonly lasts: number = 15_000;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_close?.on(TP, () => this.putAway());
    let left = this.lasts;
    this.every(SECOND, () => {
      // Behind a window nobody reads it.
      if (!uim.isCovered(this.getBounds().rectangle)) left -= SECOND;
      if (left <= 0) this.putAway();
    });
  }
  /** Some are windows with a number of their own. */
  putAway(): void {
    if (this.uiType) this.closeUI();
    else this.dispose();
  }
  override onResize(): void {
    const { right, bottom } = place('news');
    this.position.set(right - NEWS.width, bottom - NEWS.height);
  }
}

const NewsCardSkin = skin(NEWS, {
  bg: image('card', { ...NEWS, grid: 16, touchEnabled: true, cursor: 'pointer' }),
  img_news: image('', { x: 16, y: 20, width: 52, height: 52 }),
  txt_title: label('', { x: 80, y: 18, width: 140, size: 17, bold: true, color: 'heading' }),
  txt_text: label('', { x: 80, y: 46, width: 168, size: 14 }),
  btn_close: closeNews(),
});
export class NewsCard extends skinned(NewsBase, NewsCardSkin) {
  protected get news(): News {
    return this.opd.data as News;
  }
  protected override myCreated(): void {
    super.myCreated();
    const { picture, title, text, opens, args = [] } = this.news;
    this.img_news.source = picture;
    this.txt_title.text = title;
    this.txt_text.text = text;
    this.bg.on(TP, () => {
      this.putAway();
      if (typeof opens === 'function') opens();
      else uim.show(opens, new UIData(undefined, ...args));
    });
  }
}
/** Makes it when its turn has come, or nothing when it is out of date. */
export function announce(host: UIBase, make: () => UIBase | null): void {
  tellNews(() => {
    const card = host.destroyed ? null : make();
    if (card) host.addChild(card).show();
    return card;
  });
}
