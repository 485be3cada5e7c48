// Agreements to read, over the settings page. The end of the privacy policy offers to withdraw the consent.
import { TP } from '../../engine/touch.ts';
import { gameVars } from '../../host/gameVars.ts';
import { page } from '../../host/page.ts';
import { button, group, image, label, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Html } from '../../utils/Html.ts';
import { CONFIRM, PAGE } from './layers.ts';

const textOf = (text: string | Record<string, string>): string => (typeof text === 'string' ? text : (text[gameVars.qudao] ?? ''));
const LIST = '《第三方信息共享清单》';
/** The texts of the page's configuration by the name that links have for them. */
export const AGREEMENTS = {
  userProtect: () => gameVars.userProtect,
  privacyProtect: () => textOf(gameVars.privacyProtect).replaceAll(LIST, `<a href='event:thirdParty'>${Html.str(LIST, 'good', true)}</a>`),
  childPrivacyProtect: () => gameVars.childPrivacyProtect,
  thirdParty: () => gameVars.thirdParty,
};
export type Agreement = keyof typeof AGREEMENTS;

const WITHDRAW = '1097';
/** The consent can be withdrawn by who has read so far. */
const NEAR_END = 100;

const AgreementSkin = skin(PAGE, {
  bg_xy: image('panel', { ...PAGE, grid: 48, touchEnabled: true }),
  scro_xy: scroller({ x: 20, y: 20, width: 768, height: 372 }, { txt_xy: label('', { width: 752, lineHeight: 26 }) }),
  btn_close: button('', { x: 800, y: 10, width: 36, height: 36, up: 'btn-close' }),
  btn9: button('撤回隐私授权', { x: 344, y: 404, width: 160, visible: false }),
  gro_disagree: group(
    { x: 224, y: 130, ...CONFIRM, visible: false },
    {
      bg_disagree: image('panel', { ...CONFIRM, grid: 48, touchEnabled: true }),
      txt_disagree: label('撤回后将无法继续使用本游戏，直到您再次同意隐私政策。确认撤回吗？', { x: 24, y: 50, width: 352, lineHeight: 26 }),
      btn_closeDisagree: button('', { x: 356, y: 8, width: 36, height: 36, up: 'btn-close' }),
      btn_keepPrivacy: button('取 消', { x: 60, y: 144 }),
      btn_disagreePrivacy: button('确认撤回', { x: 220, y: 144 }),
    },
  ),
});

export class AgreementView extends skinned(UIBase, AgreementSkin) {
  private isShowPrivacyProtect = false;
  /** The list was opened from the privacy policy: closing it leads back there. */
  private isPrivacyInThird = false;

  protected override myCreated(): void {
    this.txt_xy.link.on((name) => {
      if (name !== 'thirdParty') return;
      this.read('thirdParty');
      this.isPrivacyInThird = true;
    });
    this.btn_close.on(TP, () => {
      if (this.isPrivacyInThird) this.read('privacyProtect');
      else this.visible = false;
    });
    this.scro_xy.scrollEnd.on(() => this.offerWithdrawal());
    this.btn9.on(TP, () => this.confirm(true));
    for (const close of [this.btn_closeDisagree, this.btn_keepPrivacy]) close.on(TP, () => this.confirm(false));
    this.btn_disagreePrivacy.on(TP, () => {
      this.confirm(false);
      page.call?.(WITHDRAW, '');
    });
  }
  /** An agreement without a text stays closed. */
  read(name: Agreement): void {
    const text = AGREEMENTS[name]();
    if (!text) return;
    this.isShowPrivacyProtect = name === 'privacyProtect';
    this.isPrivacyInThird = false;
    this.txt_xy.markup = text;
    this.scro_xy.scrollV = 0;
    this.confirm(false);
    this.offerWithdrawal();
    this.visible = true;
  }
  /** Only the program around the page can carry it out. */
  private offerWithdrawal(): void {
    const { scrollV, maxV } = this.scro_xy;
    this.btn9.visible = !!page.call && this.isShowPrivacyProtect && scrollV >= maxV - NEAR_END;
  }
  private confirm(on: boolean): void {
    this.gro_disagree.visible = on;
  }
}
