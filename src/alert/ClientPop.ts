// Recommends the desktop client to players in a browser; opens with the name of its picture.
import { TP } from '../engine/touch.ts';
import { settings } from '../host/settings.ts';
import { button, image, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { openPage } from './openPage.ts';

const ClientPopSkin = popSkin(
  { title: '桌面客户端', width: 520, height: 300 },
  {
    img_bg: image('', { x: 12, y: 48, width: 496, height: 240 }),
    txt_desc: label('使用桌面客户端，登录更快，画面更流畅', { y: 128, width: 520, align: 'center', size: 20, color: 'heading' }),
    btn_go: button('前往下载', { x: 180, y: 210, width: 160, height: 44 }),
  },
);
export class ClientPop extends skinned(PopUpBase, ClientPopSkin) {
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
