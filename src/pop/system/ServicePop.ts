// Help: who the player is for those who help her, to copy and send, and the way to the customer service where there is one.
import { TP } from '../../engine/touch.ts';
import { gd, platformManager } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { page } from '../../host/page.ts';
import { button, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { copyText } from '../../ui/copyText.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';

const ServicePopSkin = popSkin(
  { title: '联系客服', width: 420, height: 280 },
  {
    txt_who: label('', { x: 32, y: 64, lineHeight: 28 }),
    txt_note: label('联系客服时请附上以上信息，便于尽快为您处理。', { x: 32, y: 160, width: 356, size: 14, color: 'quiet' }),
    btn_copy: button('复制信息', { x: 70, y: 220 }),
    btn_online: button('在线客服', { main: true, x: 230, y: 220 }),
  },
);
export class ServicePop extends skinned(PopUpBase, ServicePopSkin) {
  protected override myCreated(): void {
    super.myCreated();
    // The way to the service exists only where the surrounding page provides the function;
    // elsewhere the button is hidden.
    this.btn_online.visible = !!page.openOnlineKf;
    // Left alone, the copy button moves from 70 towards the middle of the window, which is 420
    // wide.
    if (!page.openOnlineKf) this.btn_copy.x = 150;
    this.btn_online.on(TP, () => platformManager.openOnlineKf());
    // The label's own text is copied, so the player sends exactly what she sees, line breaks
    // included.
    this.btn_copy.on(TP, () => void copyText(this.txt_who.text));
  }
  protected override refr(): void {
    const { roleName, uid } = gd.player;
    // An empty server name also falls back to the id, which `??` would not do.
    this.txt_who.text = `角色：${roleName}\n编号：${uid}\n区服：${gameVars.serverName || gameVars.serverid}`;
  }
}
