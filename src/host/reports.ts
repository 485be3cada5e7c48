// What the game tells the host: who entered, who was made, who rose, who pays, who asks for help.
import { assign } from '../engine/assign.ts';
import { clock } from '../globals.ts';
import { callHost } from './bridge.ts';
import { gameVars } from './gameVars.ts';
import { page, type Report, type Visitor, withQuery } from './page.ts';

const someone = (roleId: string) => roleId || '无';

export function installReports(): void {
  const created = ({ roleName, roleId }: Report) =>
    callHost('1004', JSON.stringify({ roleName, roleId: someone(roleId), serverName: gameVars.serverName }));
  const help =
    (code: string) =>
    (...visitor: Visitor) =>
      callHost(code, helpQuery(...visitor));
  assign(page, {
    apiEnterGame: ({ serverId, roleName, level, roleId }: Report) =>
      callHost('1001', JSON.stringify({ sid: serverId, serverName: gameVars.serverName, roleName, level, roleId: someone(roleId) })),
    apiCreateRole: created,
    apiCreateRoleBtnClick: created,
    apiRoleLevel: ({ serverId, roleName, level, roleId }: Report) =>
      callHost('1005', JSON.stringify({ roleName, serverName: gameVars.serverName, level, roleId, sid: serverId })),
  } satisfies Partial<typeof page>);
  // What nobody would answer is not offered.
  if (!page.call) return;
  assign(page, {
    apiPay: ({ roleId, serverId, goodsId, money, orderId, roleName, name }) =>
      callHost(
        '1007',
        JSON.stringify({ roleId, sid: serverId, id: goodsId, rmb: money, orderId, roleName, serverName: gameVars.serverName, name }),
      ),
    openOnlineKf: help('1014'),
    openZB: help('1015'),
  } satisfies Partial<typeof page>);
}

/** The query of the customer service; every value is encoded. */
export function helpQuery(...[user, serverId, serverName, roleName, roleId, career, now]: Visitor): string {
  const timestamp = Math.floor(now / 1000);
  return withQuery('', {
    app_id: 155,
    channel_id: gameVars.qudao,
    ip: gameVars.ip,
    jobs_id: career,
    last_login_time: Math.floor((timestamp * 1000 - clock.now) / 1000),
    ouid: user,
    plat_id: 0,
    plat_name: '安卓',
    server_id: serverId,
    server_name: serverName,
    timestamp,
    user_id: roleId,
    user_name: roleName,
  }).slice(1);
}
