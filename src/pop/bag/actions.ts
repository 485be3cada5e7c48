// What the player can do with an item of the bag: the first that fits is what two taps do, and each has its button in the tooltip.
import type { GridData } from '../../data/items/GridData.ts';
import { askToLose } from '../../data/items/improved.ts';
import { cm, gd, ncm, uim } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { Capability } from '../../shell/Capability.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import type { TipAction } from '../../ui/TipsManager.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

export const Beside = {
  warehouse: UIType.storage,
  trade: UIType.trade,
  inscriptions: UIType.inscriptionRecycling,
  recycle: UIType.recycling,
} as const;
const isOpen = (window: number) => !!uim.getUI(window);

type Item = Partial<GridData>;
const idOf = ({ itemId = 0 }: Item) => itemId;
const lidOf = ({ lid }: Item) => lid ?? Long.Zero;

const TRADE = 5;
export const TradeMaxCount = 10;
export function trade(item: Item): void {
  const { count = 1 } = item;
  if (Object.keys(gd.bag.myTradeItemByLid).length >= TradeMaxCount) return;
  if (count > 1) uim.show(UIType.itemQuantity, new UIData(TRADE, [idOf(item), lidOf(item), undefined, count]));
  else gd.bag.sendReqTradeItem(lidOf(item), idOf(item), count);
}
const store = (item: Item) => gd.bag.storageIn(idOf(item), lidOf(item), -1, item.count ?? 1);
const use = (item: Item) => gd.bag.useItem(item as GridData);
export function throwAway(item: Item): void {
  const give = () => gd.bag.sendReqGiveUpItem(idOf(item), lidOf(item), item.count ?? 1);
  if ((item.count ?? 1) > 1) give();
  else askToLose(gd.bag.bagDic[String(lidOf(item))] ?? item, '丢弃', give, true);
}

/** Boxes, lessons and the like, of which there are often many. */
const isForMany = ({ config, count = 1 }: Item) =>
  count > 1 && splitNum(cm.global[GlobalId.useTypes]?.value, '#').includes(config?.[ItemCol.useType] ?? 0);
/** By use type: inscriptions are set, raw stones are cut, and each has a window for that. */
const WORKSHOPS: Record<number, number | undefined> = { 228: UIType.inscriptions, 229: UIType.stoneCutting };
const workshopOf = ({ config }: Item) => WORKSHOPS[config?.[ItemCol.useType] ?? 0];
const isEquipment = ({ config }: Item) => config?.[ItemCol.kind] === ItemKind.equipment;
const isForHero = (item: Item) => Logic.wearEquipHeroType(item.config, item) === 2;
const wear = (item: Item) => gd.bag.wearEquip(item.config, lidOf(item), item);
const ACTIONS: readonly TipAction[] = [
  { label: '交 易', fits: () => isOpen(Beside.trade), run: trade },
  { label: '存仓库', fits: () => isOpen(Beside.warehouse), run: store },
  { label: '英雄穿戴', fits: (item) => isEquipment(item) && isForHero(item), run: wear },
  { label: '穿 戴', fits: (item) => isEquipment(item) && !isForHero(item), run: wear },
  { label: '置 换', fits: ({ config }) => Logic.isTrigram(config?.[ItemCol.slot]), run: () => uim.show(UIType.trigrams) },
  { label: '使 用', fits: (item) => !!workshopOf(item), run: (item) => void uim.show(workshopOf(item) ?? 0, new UIData(lidOf(item))) },
  { label: '使 用', fits: (item) => !!item.itemId && !!item.config?.[ItemCol.useType] && !workshopOf(item), run: use },
  // A material leads where it is needed.
  {
    label: '使 用',
    fits: (item) => !isEquipment(item) && !item.config?.[ItemCol.useType] && !!item.config?.[ItemCol.link],
    run: ({ config }) => Logic.checkLinkOpen2(config?.[ItemCol.link]),
  },
];
const MANY: TipAction = { label: '批量使用', fits: isForMany, run: (item) => uim.show(UIType.batchUse, new UIData(item)) };
export const BAG_ACTIONS: readonly TipAction[] = [
  ...ACTIONS.map((action) => ({ ...action, twice: true })),
  MANY,
  { label: '丢 弃', fits: ({ itemId }) => !!itemId, run: throwAway },
];
/** What nothing fits is used all the same: the server says why it can't be. With the mouse there is no button to use many at once. */
export function act(item: Item): void {
  const fitting = ACTIONS.find(({ fits }) => fits(item));
  const many = !Capability.mobileUI && fitting?.run === use && isForMany(item);
  (many ? MANY : (fitting ?? { run: use })).run(item);
}

/** Windows that act on a single tap; false when none of them is open, or wants the item. */
export function take(item: Item): boolean {
  if (isOpen(Beside.trade)) return false;
  if (isOpen(Beside.inscriptions)) {
    if (item.selected) gd.mingwen.recycleOut(item);
    else gd.mingwen.recycleIn(item);
    return true;
  }
  if (isOpen(Beside.warehouse)) {
    if (gd.bag.storageFast) store(item);
    return gd.bag.storageFast;
  }
  return isOpen(Beside.recycle) && chooseForRecycling(item);
}
/** Why a piece stays in the bag. */
function keptBecause(item: Item): string | undefined {
  if (gd.insure.isInsureEquip(lidOf(item))) return '保险状态的装备无法回收';
  if (gd.bag.getStarArmId(item.extraType, item.extraValue)) return '融合装备不能被回收';
  return gd.bag.getMohunId(item.extraType, item.extraValue) || !item.config?.[ItemCol.recycleYield] ? '该物品不能被回收' : undefined;
}
function chooseForRecycling(item: Item): boolean {
  const lid = String(lidOf(item));
  const why = keptBecause(item);
  if (why) {
    ncm.err(why);
    // Two taps still use a potion, but nobody wants to wear what she meant to recycle.
    return isEquipment(item);
  }
  const choose = (on: boolean) => {
    if (on) gd.bag.recycleLids[lid] = lidOf(item);
    else delete gd.bag.recycleLids[lid];
    gd.bag.sendNotif('recycleSelection');
  };
  if (lid in gd.bag.recycleLids) choose(false);
  else askToLose(item, '回收', () => isOpen(Beside.recycle) && choose(true));
  return true;
}
