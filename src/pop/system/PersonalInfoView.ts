// How often each kind of personal data was used, over the settings page.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { button, image, label, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Payload } from '../../net/module.ts';
import type { Privacy } from '../../net/modules/privacy.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { PAGE } from './layers.ts';

/**
 * The keys are the values of the radio buttons in `kinds`, and the answer's `group` uses the same
 * numbers. A new kind needs an entry here and a button there.
 */
const personalInfoobj: Record<number, readonly [item: string, content: string, purpose: string]> = {
  1: ['第三方账号', '渠道账号的用户账号uid，token', '用户帐号登录'],
  2: ['设备信息、IP地址', '设备名称、IP地址', '保障网络安全，账号安全'],
  3: ['游戏日志信息', '登录日志、物品日志、游戏信息、交友记录', '游戏运营统计分析、客服投诉处理及其他游戏安全分析'],
  4: ['充值信息', '角色名，角色id，区服名，区服id', '完成用户充值，维护玩家的权益，用户退款'],
  5: ['角色信息、聊天信息', '文字、图片', '过滤色情、暴力、政治、辱骂、恶意广告等不当内容'],
};
/** By number, from 1. */
const dayarr = ['', '最近1天', '最近7天', '最近1个月', '最近3个月', '最近1年'];

const kind = { width: 220, height: 40 };
const range = { width: 102, height: 32, size: 14 };

const PersonalInfoSkin = skin(PAGE, {
  bg_info: image('panel', { ...PAGE, grid: 48, touchEnabled: true }),
  txt_infoTitle: label('个人信息收集与使用情况', { x: 24, y: 18, size: 18, bold: true, color: 'heading' }),
  btn_close0: button('', { x: 800, y: 10, width: 36, height: 36, up: 'btn-close' }),
  kinds: radioGroup(
    { x: 24, y: 64, columns: 1, gap: 10 },
    {
      btn_pi1: radio('第三方账号', 1, kind),
      btn_pi2: radio('设备信息、IP地址', 2, kind),
      btn_pi3: radio('游戏日志信息', 3, kind),
      btn_pi4: radio('充值信息', 4, kind),
      btn_pi5: radio('角色信息、聊天信息', 5, kind),
    },
  ),
  txt_count: label('', { x: 276, y: 70, width: 540, size: 18, color: 'heading' }),
  txt_content: label('', { x: 276, y: 116, width: 540, lineHeight: 28 }),
  btn_pishowday: button('', { x: 276, y: 300, width: 150 }),
  ranges: radioGroup(
    { x: 276, y: 346, columns: 5, gap: 6, visible: false },
    {
      btn_piday1: radio('最近1天', 1, range),
      btn_piday7: radio('最近7天', 2, range),
      btn_piday30: radio('最近1个月', 3, range),
      btn_pimonth3: radio('最近3个月', 4, range),
      btn_piyear1: radio('最近1年', 5, range),
    },
  ),
});

/**
 * Each choice is stored in a field and then asked for; nothing is counted here. The texts on the
 * right change only when the answer comes back through update.
 */
export class PersonalInfoView extends skinned(UIBase, PersonalInfoSkin) {
  /**
   * The kind asked for, a key of personalInfoobj.
   */
  private typecj = 1;
  /**
   * An index into dayarr; 2 starts with the last 7 days.
   */
  private typeday = 2;

  protected override myCreated(): void {
    this.btn_close0.on(TP, () => this.hide());
    this.kinds.change.on((chosen) => {
      this.typecj = chosen;
      this.ask();
    });
    // The button only folds the row of ranges out and in; a request goes out when a range is
    // chosen.
    this.btn_pishowday.on(TP, () => {
      this.ranges.visible = !this.ranges.visible;
    });
    this.ranges.change.on((chosen) => {
      this.typeday = chosen;
      this.ranges.visible = false;
      this.ask();
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    // The buttons are set from the fields, so a view shown again keeps the player's last choice.
    this.kinds.selectedValue = this.typecj;
    this.ranges.selectedValue = this.typeday;
    this.ask();
  }
  private ask(): void {
    // The arrow stays on the button until the answer arrives, as answered() writes the label
    // without it.
    this.btn_pishowday.label = `${dayarr[this.typeday]} ▾`;
    net.PrivacyModel.ins().ask(this.typecj, this.typeday);
  }
  override update(id: Note, payload?: unknown): void {
    // The payload is untyped in the notification; its id alone vouches for the shape that the cast
    // assumes.
    if (id === 'personalDataUsed') this.answered(payload as Payload<typeof Privacy, 205002>);
  }
  private answered({ group: asked, daysType, count }: Payload<typeof Privacy, 205002>): void {
    // The numbers in the answer decide the text, not the fields, so a late answer to an earlier
    // choice still describes itself correctly. An unknown group yields empty texts instead of an
    // error.
    const [item, content, purpose] = personalInfoobj[asked] ?? ['', '', ''];
    // Group 3, daysType 1 and a count of 24 give 游戏日志信息最近1天使用24次.
    this.txt_count.text = `${item}${dayarr[daysType] ?? ''}使用${count}次`;
    this.txt_content.text = `收集内容：${content}\n使用目的：${purpose}`;
    // This one follows the current choice, not the range in the answer.
    this.btn_pishowday.label = dayarr[this.typeday] ?? '';
  }
}
