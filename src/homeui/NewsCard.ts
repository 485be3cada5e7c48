// A piece of news that leads somewhere: a picture, what it is, and what it brings. It goes by itself.
import { TP } from '../engine/touch.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { tellNews } from './news.ts';
import { place } from './places.ts';

export type News = { picture: string; title: string; text: string; open: () => void };
const STAYS = 15_000;

const NewsCardSkin = skin(
  { width: 260, height: 88 },
  {
    bg: image('panel', { width: 260, height: 88, grid: 48, touchEnabled: true, cursor: 'pointer' }),
    img_news: image('', { x: 16, y: 18, width: 52, height: 52 }),
    txt_title: label('', { x: 80, y: 18, width: 140, size: 17, bold: true, color: 0xf7d187 }),
    txt_text: label('', { x: 80, y: 46, width: 164, size: 14 }),
    btn_close: button('', { x: 226, y: 6, width: 28, height: 28, up: 'btn-close' }),
  },
);
class NewsCard extends skinned(UIBase, NewsCardSkin) {
  news: News | null = null;

  protected override myCreated(): void {
    const { picture = '', title = '', text = '', open } = this.news ?? {};
    this.img_news.source = picture;
    this.txt_title.text = title;
    this.txt_text.text = text;
    this.bg.on(TP, () => {
      this.dispose();
      open?.();
    });
    this.btn_close.on(TP, () => this.dispose());
    this.after(STAYS, () => this.dispose());
  }
  override onResize(): void {
    this.position.copyFrom(place('news'));
  }
}
/** `host` is the piece that it belongs to. */
export function tell(host: UIBase, news: News): void {
  tellNews(() => {
    if (host.destroyed) return null;
    const card = host.addChild(Object.assign(new NewsCard(), { news }));
    card.show();
    return card;
  });
}
