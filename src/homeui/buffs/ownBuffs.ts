// What works on somebody for a while, from everywhere that knows of some.
import { cm, emIns, gd } from '../../globals.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import type { FighterObject } from '../../world/GameObject.ts';

/** `endTime` and `cdTime`, the end of its cool-down, are server seconds; `fullCd` is the whole of that in seconds. */
export type Buff = { name: string; text: string; icon: string; endTime?: number | undefined; cdTime?: number | undefined; fullCd?: number };
type Known = { buffId: number; endTime?: number; cdTime?: number };

/** Where the icons of items and of skills lie. */
const ITEMS = 8;
const SKILLS = 9;

const buffOf = ({ buffId, endTime, cdTime }: Known): Buff => {
  const { name = '状态', txt = '', icon = '', cdTime: full = 0 } = cm.buff[buffId] ?? {};
  return { name, text: txt, icon: icon && ResUrl.url(icon, SKILLS), endTime, cdTime, fullCd: full / 1000 };
};
export const buffsOf = (who: FighterObject | undefined): Buff[] => Object.values(who?.arpgBuffList ?? {}).map(buffOf);

function states(): Buff[] {
  const now = Math.floor(DateUtil.serverNow() / 1000);
  const { player, arpgInst, operData } = gd;
  const newcomers = Number.parseInt(String(cm.global[GlobalId.newcomerLevel]?.value), 10);
  const prison = arpgInst.Slaveinfo?.endTime ?? 0;
  const { shenlong = 0, endTime = 0 } = player.slBuff ?? {};
  const told: [holds: unknown, buff: Buff][] = [
    [newcomers >= player.level, { name: '新手守护', text: `${newcomers}级及以下，怪物造成的伤害减少两成`, icon: 'skill/shield' }],
    [prison > now, { name: '契约', text: '契约期间与伙伴同行', icon: 'skill/manacles', endTime: prison }],
    [operData.operBuffId, buffOf({ buffId: operData.operBuffId })],
    [shenlong && endTime > now, { name: '神龙庇佑', text: '神龙在侧，所向披靡', icon: 'skill/dragon-head', endTime }],
    [player.getMaxGMTQ(), { name: '特权', text: '特权卡的加成生效中', icon: 'skill/vip' }],
  ];
  return told.filter(([holds]) => holds).map(([, buff]) => buff);
}
/** Those of items that wait while the player is away. */
const stalled = (): Buff[] =>
  Object.entries(gd.stall.stallTime).flatMap(([itemId, seconds]) => {
    const item = cm.item[itemId];
    const icon = ResUrl.url(item?.[ItemCol.icon] ?? '', ITEMS);
    return seconds ? [{ name: item?.[ItemCol.name] ?? '增益', text: `剩余${DateUtil.getLeftTimeStr6(seconds)}`, icon }] : [];
  });

export const ownBuffs = (): Buff[] => [
  ...states(),
  ...stalled(),
  ...Object.values(gd.player.spBuff).map(buffOf),
  ...buffsOf(emIns.firstPlayer?.fighterObject),
];
