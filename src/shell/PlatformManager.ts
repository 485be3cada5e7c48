// What the game asks of the program that carries it: reports, purchases, clipboard, links.
import { ports } from '../engine/ports.ts';
import type { Stage } from '../engine/stage.ts';
import { cm, gd, ncm, net, uim } from '../globals.ts';
import { ClientKind, gameVars } from '../host/gameVars.ts';
import { openLink, orderAt, page, type Report, type Visitor } from '../host/page.ts';
import { settings } from '../host/settings.ts';
import type { RechargeRow } from '../tables/rules.ts';
import { tellNews } from '../ui/news.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { splitNum } from '../utils/packed.ts';

const ReportKind = { createRole: 2, enterGame: 3 } as const;

export class PlatformManager {
  /** Whether a row's platform field names the current platform; what the row is about is closed then. */
  isCurPlatform(platforms: string | number | undefined): boolean {
    return splitNum(platforms, '#').includes(Number(gameVars.platform));
  }

  /** The customer service, and what else the host offers its players. */
  openOnlineKf(): void {
    this.visit(page.openOnlineKf);
  }
  openZB(): void {
    this.visit(page.openZB);
  }
  private visit(open: ((...visitor: Visitor) => void) | undefined): void {
    const { roleName, career } = gd.player;
    if (open) open(gameVars.username, gameVars.serverid, gameVars.serverName, roleName, gameVars.roleid, career, DateUtil.serverNow());
    else this.missing();
  }
  private missing(): void {
    ncm.err('功能未开启，敬请期待！');
  }

  /** The page on the web where purchases are paid. */
  openWindowsUrl(row: RechargeRow): void {
    if (!gameVars.payPage || !openLink(orderAt(gameVars.payPage, row))) this.missing();
  }
  /** Offers the desktop client to whoever plays in a browser, unless the channel has none. */
  recommendClient(picture = 'wd_bg1'): void {
    const row = Object.values(cm.supervip).find((one) => one?.channel === Math.trunc(Number(gameVars.channel)));
    if (gameVars.client === ClientKind.browser && settings.desktopClient && row?.terminal !== 1)
      tellNews(() => uim.show(UIType.desktopClient, new UIData(picture)));
  }
  showModal(title: string, text: string): void {
    page.showModal?.(title, text, '我知道了', () => {});
  }
  /** Whether it worked. */
  async setClipboardData(text: string): Promise<boolean> {
    if (!page.call) return ports.copy(text);
    page.call('1011', text);
    return true;
  }
  addBox(width: number, height: number, stage: Stage): void {
    page.addBox?.(width, height, stage);
  }

  /** Asks the server for an order; what is in it belongs in no log. */
  reqOrderInfo(goodsId: number, order: string): void {
    console.info('---预下单---', goodsId);
    net.PlatformModel.ins().order(goodsId, order);
  }
  /** The server's answer: only the host can pay it. */
  payOrder(order: object): void {
    if (page.payOrder) page.payOrder(order);
    else ncm.err('暂未开放');
  }
  /** The program around the page is told what to pay. */
  apiPay(orderId: string, money: number, goodsId: string): void {
    const { serverId, roleId, roleName } = this.report();
    page.apiPay?.({ serverId, roleId, roleName, goodsId, money, name: cm.recharge[Number(goodsId)]?.name ?? '', orderId });
  }
  /** The host's own purchase begins with an order, too. */
  buyGoods(goodsId: number, count: number): void {
    this.reqOrderInfo(goodsId, JSON.stringify({ count, channel: gameVars.channel }));
  }
  getPaySwitch(): void {
    page.getPaySwitch?.();
  }

  apiLeaveGame(user: string, seconds: number): void {
    page.apiLeaveGame?.(user, seconds);
  }
  dataReport(kind: number): void {
    if (kind === ReportKind.createRole) page.apiCreateRole?.(this.report());
    else if (kind === ReportKind.enterGame) page.apiEnterGame?.(this.report());
  }
  apiRoleLevel(): void {
    page.apiRoleLevel?.(this.report());
  }
  private report(): Report {
    const { roleName, level } = gd.player;
    return { serverId: gameVars.serverid, roleId: gameVars.roleid, roleName, level };
  }
  chatSDK(content: string, channel: number, channelName: string, targetUid: string): void {
    page.apiChat?.(content, channel, channelName, targetUid);
  }
  /** Calls back when the host finds nothing wrong with the text. */
  msgCheck(text: string, passed: () => void): void {
    if (page.msgCheck) page.msgCheck(text, passed);
    else passed();
  }

  /** Screen recording; `ended` when the host ends it by itself. */
  startRecord(started: () => void, ended: () => void): void {
    if (page.startRecord) page.startRecord(started, ended);
    else this.missing();
  }
  stopRecord(ready: () => void): void {
    page.stopRecord?.(ready);
  }
  videoShare(): void {
    page.videoShare?.();
  }
}
