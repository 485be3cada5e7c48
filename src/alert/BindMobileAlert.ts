// Binds the player's phone on the operator's page, and redeems the code that she gets for it.
import { rewardList } from '../controls/cells.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { cm, gd, ncm, net } from '../globals.ts';
import { gameVars } from '../host/gameVars.ts';
import { button, image, input, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { GlobalId } from '../tables/names/global.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Lang } from '../utils/Lang.ts';
import { md5 } from '../utils/md5.ts';
import { openPage } from './openPage.ts';

const PROMPT = '请输入激活码序列号';

/** The values of a channel's page, in the order of its placeholders. */
function valuesFor(channel: number): readonly (string | number)[] {
  const { serverid, username, roleid } = gameVars;
  const time = Math.round(DateUtil.serverNow() / 1000);
  const { phoneKey, phonePartner } = gameVars;
  if (channel === 2) return [serverid, username, '', time, md5(`${serverid}${username}${time}${phoneKey}`)];
  if (channel === 26) return [username, serverid, time, md5(['1', phonePartner, username, serverid, time, phonePartner].join('|'))];
  return [serverid, username, roleid];
}
/** The operator's page for this player; none when the channel has none. */
export function phonePage(): string | undefined {
  const channel = Math.trunc(Number(gameVars.channel));
  const row = Object.values(cm.supervip).find((one) => one?.channel === channel && one.phone);
  return row?.phone && Lang.get(row.phone, ...valuesFor(channel).map((value) => encodeURIComponent(value)));
}

const BindMobileSkin = popSkin(
  { title: '绑定手机', width: 680, height: 514 },
  {
    img_bg: image('resource/jpg/bphoneBg.png', { x: 12, y: 48, width: 656, height: 454 }),
    txt_desc: label('绑定手机即可获得激活码，输入激活码领取好礼', { y: 96, width: 680, align: 'center', size: 18, color: 'heading' }),
    list: rewardList({ x: 172, y: 160, gap: 24 }),
    textinput: input({ x: 140, y: 272, width: 400, height: 44, limit: 50, prompt: PROMPT }),
    btn_bind: button('绑定手机', { main: true, x: 160, y: 370, width: 160, height: 44 }),
    btn_get: button('领取奖励', { x: 360, y: 370, width: 160, height: 44 }),
  },
);
export class BindMobileAlert extends skinned(PopUpBase, BindMobileSkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_get.on(TP, () => {
      const code = this.textinput.text.trim();
      if (!code || code === PROMPT) ncm.err('输入内容不能为空');
      else net.WelfareModel.ins().redeem(code, true);
    });
    this.btn_bind.on(TP, () => {
      this.closeUI();
      openPage('手机绑定', phonePage());
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    this.list.items = BoxUtil.getItemOrBox(cm.global[GlobalId.phoneReward]?.value);
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'phoneBound' && payload === 1) this.closeUI();
  }
}
