// Asks who plays, where neither the address nor a host says it.
import { Signal } from '../../engine/signal.ts';
import { TP } from '../../engine/touch.ts';
import { gameVars } from '../../host/gameVars.ts';
import { button, group, image, input, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { cover } from '../../ui/cover.ts';
import { Scene } from '../Scene.ts';

const LoginSkin = skin(
  { width: 1136, height: 640 },
  {
    bg: image(''),
    box: group(
      { width: 400, height: 220 },
      {
        pane: image('panel', { width: 400, height: 220, grid: 32 }),
        txt_title: label('登 录', { y: 20, width: 400, align: 'center', size: 22, bold: true, color: 'heading' }),
        txt_name: input({ x: 50, y: 76, width: 300, height: 42, prompt: '请输入账号', limit: 32 }),
        btn_ok: button('登 录', { main: true, x: 130, y: 146, width: 140, height: 44 }),
      },
    ),
  },
);
export class LoginView extends skinned(Scene, LoginSkin) {
  readonly named = new Signal<[account: string]>();

  protected override created(): void {
    this.bg.source = gameVars.bgImg || 'img/bg.png';
    this.btn_ok.on(TP, () => {
      const name = this.txt_name.text.trim();
      if (name) this.named.emit(name);
      else this.txt_name.focus();
    });
  }
  override onResize(width: number, height: number): void {
    cover(this.bg, width, height);
    this.box.position.set((width - 400) >> 1, (height - 220) >> 1);
  }
}
