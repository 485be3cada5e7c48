// Digs at the nearest marked place of a treasure dig, and tells how long the dig under way still takes.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd, ncm } from '../../globals.ts';
import { partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { cellsBetween } from '../../world/ai/targets.ts';
import type { MonsterObject } from '../../world/GameObject.ts';
import { RoundButton } from '../line/RoundButton.ts';
import { place } from '../places.ts';

const SIZE = 52;
const ShovelSkin = skin(
  { width: SIZE, height: SIZE },
  { btn_dig: partOf(RoundButton)({ width: SIZE, height: SIZE, text: '挖宝', up: 'btn_shovel' }) },
);
export class ShovelBtn extends skinned(UIBase, ShovelSkin) {
  private readonly pause = new Countdown(this, (seconds) => {
    this.btn_dig.badge = seconds ? `${seconds}秒` : '';
    this.btn_dig.enabled = !seconds;
  });

  protected override myCreated(): void {
    this.btn_dig.on(TP, () => this.dig());
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst);
    this.visible = gd.cangbaotu.bookItemid !== undefined;
    this.updateDigCd();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'shovel') {
      this.visible = payload === true;
      this.updateDigCd();
      if (!payload) gd.arpgInst.sendNotif('captureBarEnds');
    } else if (id === 'digPause' || id === 'digBrokenOff') this.updateDigCd();
  }
  private updateDigCd(): void {
    this.pause.until(gd.arpgInst.digCd);
  }
  private dig(): void {
    const own = emIns.firstPlayer;
    if (!own) return;
    const marked = Object.values(emIns.getAllMonster()).filter((one) => {
      const { config } = one.gameObject as MonsterObject;
      return config && gd.cangbaotu.checkCanPick(config, one) === 1;
    });
    const [nearest] = marked.sort((a, b) => cellsBetween(own, a) - cellsBetween(own, b));
    if (nearest) own._entityAI?.workAt(nearest);
    else ncm.err('这里已经没有可挖的地方');
  }
  override onResize(): void {
    const { x, y, width } = place('lentSkill');
    this.position.set(x + (width - SIZE) / 2, y);
  }
}
