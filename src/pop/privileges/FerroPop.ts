// The game hall's membership: points and tier, and what each of the four tiers gives.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { GiftState, giftsOf, LINKS, tierOf } from '../../data/OperData.ts';
import { TP } from '../../engine/touch.ts';
import { gd, net } from '../../globals.ts';
import { page as host, openLink } from '../../host/page.ts';
import { settings } from '../../host/settings.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { HalcorRewardRow } from '../../tables/activities.ts';
import { UIEffect, updateGlow } from '../../ui/marks.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { mayBuy } from '../../utils/rules/payment.ts';
import { channel, tierName } from './channels.ts';
import { claim } from './PrivilegePage.ts';

type Tier = { name: string; needs: number; enjoyed: string };
const TIERS: Record<number, Tier> = {
  43: { name: '金牌会员', needs: 5, enjoyed: '金牌会员特权享受中' },
  44: { name: '钻石会员', needs: 6, enjoyed: '钻石会员特权享受中' },
  45: { name: '新秀会员', needs: 3, enjoyed: '新秀会员特权享受中' },
  46: { name: '银牌会员', needs: 4, enjoyed: '银牌会员特权享受中' },
};
const reached = (page: number): boolean => tierOf(gd.operData.ferroLv) >= (TIERS[page]?.needs ?? 3);
const pages = (): number[] => gd.operData.getPages(3).flat();

const recharge = () => Logic.checkOpenRecharge(false);
/** A page of the membership's site: its own client shows it in a dialog. */
function visit(key: string, caption: string): void {
  const address = `${settings.membershipSite}/daferro2/#/${key}`;
  const dialog = [`Caption=${caption}`, 'Width=700', 'Height=500', 'New=1', `Url=${address}`].map((one) => `\u00a0${one}`).join('');
  if (gd.operData.checkIsHeZi() && host.call) host.call('1012', `jvgameprotocol:///openembedwebdialog${dialog}`);
  else openLink(address);
}

/** Entries that lead somewhere: what they promise by page, 0 for all others, and the page of the site. */
type Entry = { logo: string; limits?: Record<number, string>; site?: readonly [key: string, caption: string] };
const ENTRIES: Record<string, Entry> = {
  充值加赠: {
    logo: 'ferro_btn2',
    limits: {
      0: '充值任意金额\n额外赠送5%',
      43: '充值任意金额\n额外赠送10%',
      44: '充值任意金额\n额外赠送20%',
      45: '充值任意金额\n额外赠送5%\n每月3次',
    },
  },
  游劵礼包: {
    logo: 'ferro_btn4',
    limits: Object.fromEntries(
      [
        [0, 2],
        [43, 3],
        [44, 8],
        [45, 1],
      ].map(([page, n]) => [page, `50元游卷\n(满250可用)*${n}\n每月一次`]),
    ),
    site: ['yqlbtq', '游券礼包特权'],
  },
  专属服务: {
    logo: 'ferro_btn5',
    limits: { 0: '游戏专属客服\n和节日关怀服务', 44: '平台专属1v1客服\n及节日关怀' },
    site: ['zsfwtq', '专属服务特权'],
  },
  充值共享: { logo: 'ferro_btn1', limits: { 0: '绑定好友共享充值\n加赠20%' }, site: ['czgxtq', '充值共享特权'] },
  生日专属: { logo: 'ferro_btn8', limits: { 0: '每年可领取一次\n生日当天解锁特权\n领取你的专属礼包' }, site: ['srzstq', '生日专属特权'] },
  高阶会员: { logo: 'ferro_bt7', limits: { 0: '可领取特权卡*1\n体验一下等级权益' }, site: ['gjfrtq', '高阶会员特权'] },
  每周礼包: { logo: 'ferro_btn6' },
  绝版专属: { logo: 'ferro_btn3' },
};
const OTHER: Entry = { logo: 'ferro_btn6' };

const ROW = { width: 352, height: 112 };
const FerroGrownItemSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_logo: image('', { x: 12, y: 12, width: 48, height: 48 }),
  txt_name: label('', { x: 72, y: 12, width: 160, color: 'heading' }),
  txt_limit: label('', { x: 72, y: 38, width: 160, size: 14, lineHeight: 20, color: 'quiet' }),
  rewards: rewardList({ x: 72, y: 40 }),
  btn_get: button('', { x: 240, y: 40, width: 100 }),
});
class FerroGrownItem extends skinned(Renderer<HalcorRewardRow>, FerroGrownItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_get.on(TP, () => {
      const { id, name } = this.data;
      const { site } = ENTRIES[name] ?? OTHER;
      if (!LINKS.includes(name)) claim(id);
      else if (site) visit(...site);
      else recharge();
    });
  }
  protected override dataChanged(): void {
    const { id, group, name, reward } = this.data;
    const { logo, limits, site } = ENTRIES[name] ?? OTHER;
    const leads = LINKS.includes(name);
    const state = gd.operData.getRewardState(group, id);
    this.img_logo.source = logo;
    this.txt_name.text = name;
    this.txt_limit.text = limits?.[group] ?? limits?.[0] ?? '';
    this.rewards.items = leads ? [] : BoxUtil.getItemOrBox(reward);
    this.btn_get.visible = reached(group) && (!site || !!settings.membershipSite);
    this.btn_get.label = leads ? '前  往' : state === GiftState.claimed ? '已领取' : '领  取';
    this.btn_get.enabled = leads || state === GiftState.ready;
    updateGlow(this.btn_get, !leads && state === GiftState.ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
const PAGE = { width: 720, height: 396 };
class FerroGrownCtrl extends skinned(
  UIBase,
  skin(PAGE, { scro: scroller(PAGE, { gifts: list<HalcorRewardRow>(FerroGrownItem, { columns: 2, gap: 8 }) }) }),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.operData);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'platformGift' || id === 'ferroLevel') this.draw();
  }
  private draw(): void {
    this.gifts.items = giftsOf(pages()[this.opd.num(0) - 1] ?? 0);
  }
}

const FerroPopSkin = popSkin(
  {},
  {
    txt_points: label('', { x: 132, y: 62, width: 170 }),
    txt_level: label('', { x: 302, y: 62, width: 190 }),
    txt_state: label('', { x: 500, y: 62, width: 220, color: 0x7be07f, align: 'right' }),
    btn_recharge: button('前往充值', { x: 612, y: 54, width: 120, main: false }),
    txt_link: label('', { x: 740, y: 62, width: 120, align: 'right' }),
  },
);
export class FerroPop extends skinned(PopCommon, FerroPopSkin) {
  protected override readonly tabsInside = true;

  protected override myCreated(): void {
    this.tabs = Object.fromEntries(
      pages().flatMap((page, i) => {
        const tier = TIERS[page];
        const title = channel().tiers ?? '会员特权';
        const hint = () => gd.operData.checkHintByGroup(page);
        return tier ? [[i + 1, { name: tier.name, title, page: FerroGrownCtrl, hint }] as [number, Tab]] : [];
      }),
    );
    super.myCreated();
    this.group_page.y = 100;
    this.txt_link.on(TP, () => visit('tqhqsm', '特权获取说明'));
    this.btn_recharge.on(TP, recharge);
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.operData);
    if (gd.operData.ferroFirst) {
      gd.operData.ferroFirst = false;
      net.PlatformgiftModel.ins().askMembership();
    }
    this.drawTier();
  }
  override update(id: Note): void {
    if (id === 'ferroLevel') this.drawTier();
  }
  protected override onRadioSelected(tab: number): void {
    super.onRadioSelected(tab);
    this.drawTier();
  }
  private drawTier(): void {
    const { ferroExp } = gd.operData;
    const told = (caption: string, value: string | number) => Html.str(caption, Logic.getCol(57)) + Html.str(value, Logic.getCol(50));
    this.txt_points.markup = told('我的会员值：', ferroExp);
    this.txt_level.markup = told('我的等级：', tierName());
    this.txt_link.markup = Html.str('特权获取说明', Logic.getCol(50), true);
    this.txt_link.visible = !!settings.membershipSite;
    const page = pages()[this.currSelectRadioIndex - 1] ?? 0;
    this.txt_state.text = TIERS[page]?.enjoyed ?? '';
    this.txt_state.visible = !!page && reached(page);
    this.btn_recharge.visible = mayBuy() && !!page && !reached(page);
  }
}
