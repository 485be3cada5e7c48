// Using an item: what is asked and refused before the request goes out, by item and by use type.
import { alertDlgManager, clock, cm, emIns, gd, ncm, net, sceneEffectManager, uim } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { constants } from '../../shell/constants.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { askOnce } from '../../ui/askOnce.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Html } from '../../utils/Html.ts';
import { pairs, splitNum } from '../../utils/packed.ts';
import { haveHero, itemConditon, sameCareerByHeroType } from '../../utils/rules/roles.ts';
import type { EquipGridData } from './EquipGridData.ts';
import type { GridData } from './GridData.ts';

type Use = { count: number; id: number; parameter: number; lid: Long; row: ItemRow };
type Role = 1 | 2;

const MOST_CELLS = 191;
/** Experience for the medal: no more than fits. */
const MEDAL_ITEMS = [8236, 8237];
const TITLE_KINDS = ['时装', '幻武', '足迹', '称号', '徽记'];

/** Light rises round whoever uses something. */
const USED = 10004;
function send({ count, id, lid }: Use, parameter: number): void {
  if (emIns.firstPlayer) sceneEffectManager.addEntityEffect(emIns.firstPlayer, USED, 0, 0, 1);
  net.BagModel.ins().use(count, id, lid, parameter);
}
const nameOf = (id: number | undefined): string => cm.item[id ?? 0]?.[ItemCol.name] ?? '';

/** Asks a configured question and goes on when the player agrees. */
function confirm(alert: QuestionId, args: readonly string[], then: () => void): void {
  alertDlgManager.showAlertById(alert, (answer) => answer.startsWith('AGREE') && then(), args);
}
/** For whom? Agreeing means the player, the other button the hero. Nobody is asked before there is a hero. */
function askRole(use: Use, then: (role: Role) => void): void {
  if (!haveHero()) {
    then(1);
    return;
  }
  const roles: Partial<Record<string, Role>> = { AGREE: 1, CANCEL: 2 };
  alertDlgManager.showAlertById(
    QuestionId.whoUses,
    (answer) => {
      const role = roles[answer];
      if (role) then(role);
    },
    [nameOf(use.id)],
  );
}
/** The piece that an item works on: the parameter starts with its slot. */
const target = (use: Use, role: Role): EquipGridData | undefined =>
  (role === 1 ? gd.player : gd.hero).getEquipByPos(splitNum(use.row[ItemCol.useParam]?.split(';')[0], '#')[0] ?? 0);

function dress(use: Use, role: Role): void {
  const title = cm.title[splitNum(use.row[ItemCol.useParam], '#')[0] ?? 0];
  const owned = role === 1 ? gd.fame.titleDic : gd.fame.heroTitleDic;
  send(use, role);
  gd.fame.putOnRoleOrHero = role;
  uim.show(UIType.wardrobe, new UIData(title?.id));
  if (title && owned[title.id] && !use.row[ItemCol.user])
    ncm.err(`${role === 1 ? '主角' : '英雄'}已拥有该${TITLE_KINDS[title.type] ?? ''}`);
}

const BY_ITEM: Record<number, (use: Use) => void> = {
  403: () => void uim.show(UIType.horn),
  410(use) {
    if (gd.bag.maxItemGridCount >= MOST_CELLS) ncm.err('背包上限已满！');
    else plain(use);
  },
  4611: () => void uim.show(UIType.careerCard, new UIData({ type: 1 })),
  4732: () => void (haveHero() ? uim.show(UIType.careerCard, new UIData({ type: 2 })) : ncm.err('当前未激活英雄')),
};
const BY_TYPE: Record<number, (use: Use) => void> = {
  4(use) {
    const user = use.row[ItemCol.user];
    if (user === 1 || user === 2) dress(use, user);
    else askRole(use, (role) => dress(use, role));
  },
  /** A lucky wheel. */
  51(use) {
    const open = () => void uim.show(UIType.luckyWheel, new UIData({ id: use.id, lid: use.lid }));
    const prizes = (use.row[ItemCol.useParam] ?? '').split(';').flatMap((prize) => pairs(prize));
    const sum = prizes.reduce((all, [, count]) => all + count, 0);
    askOnce({ ask: QuestionId.openWheel, flag: [gd.bag, 'luckWheelUseTip2'] }, open, Html.numToWan1(sum) + nameOf(prizes[0]?.[0]));
  },
  /** One reward of a list, for several boxes or for this one. */
  52: (use) => void uim.show(UIType.giftBag, new UIData([use.id])),
  53: (use) => void uim.show(UIType.boxPreview, new UIData(gd.bag.bagDic[use.lid.toString()] ?? { itemId: use.id, lid: use.lid })),
  /** One by chance. */
  54: (use) => void uim.show(UIType.randomBox, new UIData({ id: use.id, lid: use.lid })),
  /** A treasure map: "teleport#x#y". */
  55(use) {
    const [deliverId, x, y] = splitNum(use.row[ItemCol.useParam], '#');
    uim.show(UIType.treasureMap, new UIData({ deliverId, x, y }));
  },
  67(use) {
    const [item, text = ''] = (use.row[ItemCol.useParam] ?? '').split('#');
    confirm(QuestionId.useItem, [text, nameOf(Number(item))], () => send(use, use.parameter));
  },
  111: (use) => askRole(use, (role) => send(use, role)),
  112: (use) =>
    askRole(use, (role) => {
      send(use, role);
      uim.show(UIType.titleSlots, new UIData({ selectBoby: role }));
    }),
  201(use) {
    const worn = target(use, 1);
    if (worn) confirm(QuestionId.replaceWorn, [nameOf(worn.itemId)], () => send(use, use.parameter));
    else send(use, use.parameter);
  },
  243(use) {
    const worn = target(use, 1);
    if (!worn) return ncm.err('当前部位未穿戴装备');
    if (!gd.bag.getMohunId(worn.extraType, worn.extraValue)) return ncm.err('当前部位穿戴装备未附魔');
    confirm(QuestionId.removeEnchant, [nameOf(worn.itemId)], () => send(use, use.parameter));
  },
  249: (use) =>
    askRole(use, (role) => {
      const worn = target(use, role);
      if (!worn) return ncm.err('当前部位未穿戴装备');
      if (!gd.bag.getStarArmId(worn.extraType, worn.extraValue)) return ncm.err('当前部位穿戴装备未融合强散');
      confirm(QuestionId.removeBurden, [nameOf(worn.itemId)], () => send(use, role));
    }),
  252: (use) => askRole(use, (role) => send(use, role)),
  253: () => void uim.show(UIType.worldMap, new UIData(true)),
  254: (use) => askRole(use, (role) => send(use, role)),
};

export function sendReqUseItem(count: number, id: number, parameter = 0, lid = Long.Zero): void {
  const row = cm.item[id];
  if (!row) return;
  const special = BY_ITEM[id] ?? BY_TYPE[row[ItemCol.useType] ?? 0] ?? plain;
  special({ count, id, parameter, lid, row });
}
function plain(use: Use): void {
  const room = MEDAL_ITEMS.includes(use.id) ? gd.expMedal.getNumToFull() : 0;
  startCoolDown(use.id);
  send(room > 0 && room < use.count ? { ...use, count: room } : use, use.parameter);
}
/** Potions share the pause that is configured for their list. */
function startCoolDown(id: number): void {
  const list = constants.chiyaoItem.findIndex((potions) => potions.includes(id));
  if (list >= 0) gd.bag.itemCDs[id] = clock.now + (constants.chiyaoCD[list] ?? 0);
}

/** Books of war skills and of talents are learned by whoever meets their needs. */
export const checkSkillBookCanUse = (id: number, role: number): boolean =>
  itemConditon(cm.item[id], role) && sameCareerByHeroType(cm.item[id]?.[ItemCol.career], role);

/** The bag's own action on an item that is not worn. */
export function useItem(cell: GridData): void {
  if (cell.itemId) sendReqUseItem(1, cell.itemId, 0, cell.lid);
}
