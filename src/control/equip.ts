// What player and hero wear.
import type { EquipGridData } from '../data/items/EquipGridData.ts';
import { GridFactory } from '../data/items/GridFactory.ts';
import { cm, gd, ncm, tipsManager } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import { Equip } from '../net/modules/equip.ts';
import { ItemCol } from '../tables/items.ts';
import { UIData } from '../ui/UIData.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { control } from './control.ts';

type Change = NonNullable<Payload<typeof Equip, 13005>['equipChange'][number]>;
const roleOf = (type: number) => (type === 1 ? gd.player : gd.hero);

function recheck(): void {
  gd.angler.checkForgeReinForceAngler();
  gd.angler.checkForgeNirvanaAngler();
  gd.angler.checkForgeRefineAngler();
  gd.angler.checkMingWenHint();
}
/** Tells which pieces were put on; one that was there before has only changed. */
function tellWorn({ type, equipChange }: Payload<typeof Equip, 13005>): void {
  const { equipInfo } = roleOf(type);
  const isNew = ({ equipIndex, changeEquip }: Change) => !!changeEquip && !equipInfo[equipIndex]?.lid?.equals(changeEquip.lid);
  const who = Html.str(type === 1 ? '主角穿戴 ' : '英雄穿戴 ', Logic.getCol(50));
  const lines = equipChange.flatMap((change) =>
    change && isNew(change) ? [who + cm.item[change.changeEquip?.itemId ?? 0]?.[ItemCol.name]] : [],
  );
  if (lines.length) ncm.gain(lines);
}

/** The new piece would be stronger with what the forge has given to the one that was worn before. */
function offerInheritance(heroType: number, oldlid: Long | undefined, piece: EquipGridData | undefined): void {
  const old = gd.bag.bagDic[oldlid?.toString() ?? ''];
  if (!oldlid || !old || !piece?.lid || oldlid.equals(piece.lid)) return;
  if (Logic.heirPower(piece, old) > Logic.piecePower(piece))
    gd.bag.inheritPrompts.add(oldlid, new UIData({ oldlid, newlid: piece.lid, selindex: 1, heroType }));
}

export const equipControl = control(Equip, {
  13001: (worn) => {
    const role = roleOf(worn.type);
    role.equipBasePower = worn.fightPower;
    role.setEquipInfo(worn.equipList);
    recheck();
  },
  13005: (worn) => {
    tellWorn(worn);
    const role = roleOf(worn.type);
    const replaced = worn.equipChange.map((change) => role.equipInfo[change?.equipIndex ?? 0]?.lid);
    role.equipBasePower = worn.fightPower;
    role.changeEquip(worn.equipChange);
    recheck();
    for (const [at, change] of worn.equipChange.entries())
      offerInheritance(worn.type, replaced[at], role.equipInfo[change?.equipIndex ?? 0]);
  },
  13015: ({ itemId }) => tipsManager.showTips(0, GridFactory.createEquipGridVo(itemId), 4),
  13019: (open) => gd.player.setMhActState(open),
  13020: (worn) => gd.zhuxainpeishi.setZhuxianPeishiEquip(worn),
  13021: (worn) => gd.zhuxainpeishi.updateZhuxianPeishiEquip(worn),
  13023: (worn) => roleOf(worn.roleType).changeGodXuanEquip(worn),
  13024: (worn) => {
    const role = roleOf(worn.roleType);
    role.equipBasePower = worn.fightPower;
    role.setGodXuanEquipInfo(worn.equipList);
  },
  13026: (stars) => {
    if (stars.type) gd.bag.updateQStarNum(stars);
    else roleOf(stars.roleType).updateQStarNum(stars);
    gd.angler.checkForgeReinForceAngler();
  },
  13028: () => gd.forge.updateinherit(),
  13032: (refined) => {
    if (refined.index) gd.player.updateEquipJingLianLv(refined);
    else gd.bag.updateEquipJingLianLv(refined);
    gd.angler.checkForgeRefineAngler();
  },
  13034: (result) => gd.forge.onXiLianResult(result),
  13036: (result) => {
    gd.forge.onSaveXiLianResult(result);
    gd.angler.checkForgeXiLian();
  },
  13037: (worn) => roleOf(worn.type).changeShenQiEquip(worn),
  13038: (worn) => roleOf(worn.type).setShenQiEquip(worn),
  13039: (filling) => gd.hero.updateEquipAnger(filling),
  13040: (worn) => roleOf(worn.type).changePomoEquip(worn),
  13041: (worn) => roleOf(worn.type).setPomoEquip(worn),
});
