// Recommends the desktop client to players in a browser, in the place of news; opens with the name of its picture.
import { TP } from '../engine/touch.ts';
import { closeNews, NEWS, NewsBase } from '../homeui/NewsCard.ts';
import { settings } from '../host/settings.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { openPage } from './openPage.ts';

const ClientPopSkin = skin(NEWS, {
  bg: image('card', { ...NEWS, grid: 16, touchEnabled: true }),
  img_bg: image('', { x: 12, y: 16, width: 60, height: 60 }),
  txt_title: label('桌面客户端', { x: 84, y: 10, width: 136, size: 17, bold: true, color: 'heading' }),
  txt_desc: label('登录更快，画面更流畅', { x: 84, y: 36, width: 164, size: 14 }),
  btn_go: button('前往下载', { x: 84, y: 58, width: 88, height: 24, size: 14 }),
  btn_close: closeNews(),
});
export class ClientPop extends skinned(NewsBase, ClientPopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => {
      this.closeUI();
      openPage('客户端下载', settings.desktopClient);
    });
  }
  protected override refr(): void {
    super.refr();
    this.img_bg.source = `resource/jpg/${this.opd.data ?? 'wd_bg1'}.png`;
  }
}
