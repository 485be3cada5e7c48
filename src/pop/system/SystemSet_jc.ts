// What is shown and heard, and the player's own data: agreements, consent and account.
import type { Note } from '../../data/notifications.ts';
import { settingsIn } from '../../data/settings.ts';
import { TP } from '../../engine/touch.ts';
import { cm, net, uim } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { openLink, page, reload } from '../../host/page.ts';
import { settings } from '../../host/settings.ts';
import type { Button } from '../../kit/button.ts';
import type { Group } from '../../kit/group.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { askToLeave } from '../../ui/askToLeave.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { splitNum } from '../../utils/packed.ts';
import { AGREEMENTS, type Agreement } from './AgreementView.ts';
import { flipped, SettingPage, sendSetting } from './SettingPage.ts';
import { jichuSkin } from './SystemSet_jc.skin.ts';

const DELETE_ACCOUNT = '1098';

/**
 * What can change while playing is worked out again in `refr`; the handlers, the agreement buttons
 * and the account button are set up once in `myCreated`.
 */
export class SystemSet_jc extends skinned(SettingPage, jichuSkin) {
  protected override myCreated(): void {
    this.list_switches.itemTap.on(({ id }) => sendSetting(id, { state: flipped(id) }));
    // Pairs each button with the agreement it opens. A button whose agreement yields nothing is
    // hidden, and the grid closes the gap when `refr` arranges it.
    const reads: [Button, Agreement][] = [
      [this.btn1, 'thirdParty'],
      [this.btn4, 'userProtect'],
      [this.btn5, 'childPrivacyProtect'],
      [this.btn7, 'privacyProtect'],
    ];
    for (const [button, name] of reads) {
      button.visible = !!AGREEMENTS[name]();
      button.on(TP, () => this.agreement.read(name));
    }
    this.btn1_1.on(TP, () => this.info.show());
    this.btn0.on(TP, () => uim.show(UIType.customerService));
    this.btn2.on(TP, () => reload());
    this.btn3.on(TP, askToLeave);
    this.agreement.show();
    this.agreement.visible = false;
    this.setUpAccount();
    this.setUpPanel(this.btn8, this.gro_per, this.btn_closeper);
    this.grp_useBtn.on(TP, () => {
      // The consent lives in `gameVars` and not in the page, so `drawUse` must follow each change
      // to show it.
      gameVars.perState = !gameVars.perState;
      this.drawUse();
    });
    this.setUpPanel(this.btn10, this.gro_ba, this.btn_closebah);
    this.btn_bah.on(TP, () => openLink(settings.filing));
  }
  /**
   * The opening button works as a switch: a second tap on it closes the panel again. Panels know
   * nothing of each other, so opening one does not close another.
   */
  private setUpPanel(opens: Button, panel: Group, ...closes: Button[]): void {
    opens.on(TP, () => {
      panel.visible = !panel.visible;
    });
    for (const close of closes)
      close.on(TP, () => {
        panel.visible = false;
      });
  }
  /** The program around the page deletes accounts; without one nobody could. */
  private setUpAccount(): void {
    // Needs both a way to call the surrounding program and a text to show before confirming.
    // `placeFiling` reads this visibility later, so it has to be settled before the first `refr`.
    this.btn6.visible = !!page.call && !!gameVars.logoutTxt;
    this.txt_logout.text = gameVars.logoutTxt;
    this.setUpPanel(this.btn6, this.gro_logout, this.btn_closelogout, this.btn_closeqx);
    this.btn_logout.on(TP, () => {
      // The panel is put away before the call goes out, so it does not stay open whatever the call
      // leads to.
      this.gro_logout.visible = false;
      page.call?.(DELETE_ACCOUNT, '');
    });
  }

  /**
   * Each step decides which buttons are visible, so the grid is arranged last; done earlier, it
   * would be laid out for buttons that then appear or vanish.
   */
  protected override refr(): void {
    super.refr();
    this.btn8.visible = gameVars.showPersonBtn;
    this.drawUse();
    this.offerService();
    this.placeFiling();
    this.grp_account.arrange();
  }
  /**
   * Anything but exactly `true` as payload hides the service button, and so does a missing service
   * window. The button is part of the grid, which must be arranged again.
   */
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id !== 'platformOption') return;
    this.btn0.visible = payload === true && uim.has(UIType.customerService);
    this.grp_account.arrange();
  }
  protected override draw(): void {
    this.list_switches.items = settingsIn('basic');
    this.list_sliders.items = settingsIn('sliders');
  }
  private drawUse(): void {
    const on = gameVars.perState;
    this.img_use.source = on ? 'bg_jnkan_02' : 'bg_jnkan_01';
    this.img_knob.source = on ? 'btn_jnkan_02' : 'btn_jnkan_01';
    // The track is 60 wide and the knob 30, so 30 puts it at the right end and 0 at the left.
    this.img_knob.x = on ? 30 : 0;
  }

  /** Some platforms have their own service, one says only on demand whether it has. */
  private offerService(): void {
    // Turned into numbers first, because the strict comparisons below would fail on strings such
    // as '14'.
    const [platform, sub, channel] = [Number(gameVars.platform), Number(gameVars.qudao), Number(gameVars.channel)];
    const asks = platform === 14 && sub === 529 && channel === 529;
    const none = platform === 142 || (platform === 9 && sub === 516 && channel === 565);
    // A platform that has to be asked starts without the button; a later 'platformOption' note can
    // bring it back in `update`. For 14, 529 and 529 it is hidden and the question is sent; for 9,
    // 516 and 565 it is hidden and nothing is asked.
    this.btn0.visible = !asks && !none && uim.has(UIType.customerService);
    if (asks) net.PlatformModel.ins().askService();
  }
  private placeFiling(): void {
    const { btn6, btn10 } = this;
    // The table holds channel numbers joined by '#'. With a value of '516#529', a `qudao` of '529'
    // would show the button.
    btn10.visible = splitNum(cm.global[GlobalId.filedChannels]?.value, '#').includes(Number(gameVars.qudao));
    const both = btn10.visible && btn6.visible;
    // Together the two are stacked: the upper ends at 359 + 36 = 395 and the lower starts at 402.
    // Alone, either one takes 384.
    btn6.y = both ? 359 : 384;
    btn10.y = both ? 402 : 384;
    // Without an address the panel can still be opened and read, only the button leading out is
    // gone.
    this.btn_bah.visible = !!settings.filing;
  }
}
