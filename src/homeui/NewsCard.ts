// News that leads somewhere. It stands in the one place for news, can be put away, and goes by itself.
import { TP } from '../engine/touch.ts';
import type { Button } from '../kit/button.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { tellNews } from '../ui/news.ts';
import { UIBase, type WindowTraits } from '../ui/UIBase.ts';
import { place } from './places.ts';

export const NEWS = { width: 260, height: 92 };
/** In its upper right corner. */
export const closeNews = () => button('', { x: 228, y: 4, width: 28, height: 28, up: 'btn-close' });

export abstract class NewsBase extends UIBase {
  static override readonly traits: WindowTraits = { isPrompt: true };
  declare readonly btn_close?: Button;
  protected readonly lasts: number = 15_000;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_close?.on(TP, () => this.putAway());
    this.after(this.lasts, () => this.putAway());
  }
  /** Some are windows with a number of their own. */
  protected putAway(): void {
    if (this.uiType) this.closeUI();
    else this.dispose();
  }
  override onResize(): void {
    this.position.copyFrom(place('news'));
  }
}

/** A picture, what it is, and what it brings. */
export type News = { picture: string; title: string; text: string; open: () => void };
const NewsCardSkin = skin(NEWS, {
  bg: image('panel', { ...NEWS, grid: 48, touchEnabled: true, cursor: 'pointer' }),
  img_news: image('', { x: 16, y: 20, width: 52, height: 52 }),
  txt_title: label('', { x: 80, y: 18, width: 140, size: 17, bold: true, color: 0xf7d187 }),
  txt_text: label('', { x: 80, y: 46, width: 168, size: 14 }),
  btn_close: closeNews(),
});
export class NewsCard extends skinned(NewsBase, NewsCardSkin) {
  news: News | null = null;

  protected override myCreated(): void {
    super.myCreated();
    const { picture = '', title = '', text = '', open } = this.news ?? {};
    this.img_news.source = picture;
    this.txt_title.text = title;
    this.txt_text.text = text;
    this.bg.on(TP, () => {
      this.putAway();
      open?.();
    });
  }
}
/** `host` is the piece that it belongs to. */
export const tell = (host: UIBase, news: News): void => announce(host, () => Object.assign(new NewsCard(), { news }));
/** Makes it when its turn has come, or nothing when it is out of date. */
export function announce(host: UIBase, make: () => UIBase | null): void {
  tellNews(() => {
    const card = host.destroyed ? null : make();
    if (card) host.addChild(card).show();
    return card;
  });
}
