// What all pages of the platform's privileges share: the banner with levels, links and buttons, and how a gift is claimed.

import type { Note } from '../../data/notifications.ts';
import { LINKS } from '../../data/OperData.ts';
import { TP } from '../../engine/touch.ts';
import { gd, ncm, net } from '../../globals.ts';
import { gameVars } from '../../host/gameVars.ts';
import { openLink } from '../../host/page.ts';
import type { Button } from '../../kit/button.ts';
import type { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';
import { button, image, label, type SkinParts, skin } from '../../kit/skin.ts';
import type { HalcorRewardRow } from '../../tables/activities.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { channel, type Look } from './channels.ts';

export const PAGE = { width: 720, height: 418 } as const;
export const PAGE_TOP = 92;
/** Opening them tells the server the platform's level. */
const TELLS = [8, 10, 30, 31, 49, 50, 51];

const link = (y: number) => label('', { x: 440, y, width: 264, size: 14, align: 'right' });
const action = (text: string, x: number) => button(text, { x, y: 12, width: 120, main: false });
export const privilegeSkin = <P extends SkinParts>(parts: P) =>
  skin(PAGE, {
    img_banner: image('', { width: PAGE.width, height: PAGE_TOP - 8 }),
    txt_told: label('', { x: 20, y: 16, width: 420, lineHeight: 26 }),
    txt_link: link(56),
    txt_vip: link(34),
    btn_member: action('成为会员', 584),
    btn_badge: action('开通徽章', 452),
    btn_yearBadge: action('年费徽章', 584),
    btn_download: action('', 584),
    ...parts,
  });

const open = (address: string | undefined) => {
  if (!address || !openLink(address)) ncm.show('敬请期待');
};
export const toPlatform = (): void => open(gd.operData.getSuperVipCfg()?.link);
const toMembership = (): void => open(gd.operData.getSuperVipCfg()?.vipLink);

/** What a gift asks for that is not there yet. */
export function lacking(gift: HalcorRewardRow): string {
  if (gd.operData.needsBox(gift)) return '需在游戏盒子中领取';
  const level = gd.operData.missingLevel(gift);
  return level && !LINKS.includes(gift.name) ? `VIP${level}可领取` : '';
}
export function claim(giftId: number, mayWait = false): void {
  if (mayWait && channel().waits) gd.operData.sendLQCorbRewardMsg(giftId);
  else net.PlatformgiftModel.ins().claim(giftId);
}

export abstract class PrivilegePage extends UIBase {
  declare readonly img_banner: Image;
  declare readonly txt_told: Label;
  declare readonly txt_link: Label;
  declare readonly txt_vip: Label;
  declare readonly btn_member: Button;
  declare readonly btn_badge: Button;
  declare readonly btn_yearBadge: Button;
  declare readonly btn_download: Button;

  /** The page's number: the host has it as the number of the tab. */
  get group(): number {
    return this.opd.num(1);
  }
  protected abstract look(): Look;
  protected abstract draw(): void;

  protected override myCreated(): void {
    super.myCreated();
    for (const part of [this.txt_link, this.btn_download]) part.on(TP, toPlatform);
    for (const part of [this.txt_vip, this.btn_member, this.btn_badge, this.btn_yearBadge]) part.on(TP, toMembership);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.operData);
    if ([...TELLS, ...(channel().tells ?? [])].includes(this.group))
      net.PlatformgiftModel.ins().tellLevel(Number(gameVars.otherneedmsg) || 0);
    this.drawBanner();
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'ferroLevel' || id === 'memberLevel') this.drawBanner();
    if (id === 'platformGift' || id === 'onlineRewards' || id === 'memberLevel') this.draw();
  }
  private drawBanner(): void {
    const { banner, told, link, vipLink, member, badges, download } = this.look();
    this.img_banner.source = `resource/jpg/pellow/${banner}`;
    const line = ([caption, value]: (typeof told)[number]) => Html.str(caption, Logic.getCol(57)) + Html.str(value, Logic.getCol(50));
    this.txt_told.markup = told.map(line).join('\n');
    this.txt_link.markup = link && Html.str(link, Logic.getCol(50), true);
    this.txt_vip.markup = vipLink && Html.str(vipLink, Logic.getCol(50), true);
    this.btn_member.visible = member && !badges && !download;
    this.btn_badge.visible = this.btn_yearBadge.visible = badges;
    this.btn_download.label = download;
    this.btn_download.visible = !!download;
  }
}
