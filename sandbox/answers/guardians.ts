// Guardians rise star by star and learn; whoever takes on their form is seen so by everybody.
import { Shouhu } from '../../src/net/modules/shouhu.ts';
import { ItemCol } from '../../src/tables/items.ts';
import { effects, UseType } from '../bag/effects.ts';
import { payStep } from '../bag/pay.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { powerGiven } from '../roles/attributes.ts';
import { guardianBean, guardiansGive, guardiansOf } from '../roles/cultivation.ts';
import { hasForm, lenders, turnInto } from '../roles/forms.ts';
import { tellAttributes } from '../roles/growth.ts';
import { guardians } from '../roles/spirits.ts';
import { sampleTables } from '../tables.ts';

const { shouhu, shouhutf } = sampleTables();

lenders.push((player) => {
  const own = guardiansOf(player);
  if (!own.shown) return;
  own.shown = 0;
  player.send(Shouhu, 19007, 0);
});
const powerOfGuardians = (player: Player) => powerGiven(player, 1, guardiansGive(player));
const guardianOf = (player: Player, type: number) => guardiansOf(player).list[type] ?? player.refuse('没有这个守护');
function rise(player: Player, type: number): void {
  const own = guardianOf(player, type);
  own.shouHuId = shouhu[own.shouHuId]?.newid ?? own.shouHuId;
  own.talentId ||= shouhu[own.shouHuId]?.tianfu ?? 0;
  player.send(Shouhu, 19003, { shouHu: guardianBean(type, own), totalPower: powerOfGuardians(player) });
  tellAttributes(player);
}
/** Called by its item, it wakes. */
effects.set(UseType.guardian, (player, row, count) => {
  const type = Number(row[ItemCol.useParam]);
  if (shouhu[guardianOf(player, type).shouHuId]?.level || count > 1) player.refuse('该守护已激活');
  rise(player, type);
});
export const guardianAnswers = answers(Shouhu, {
  raise(player, type) {
    payStep(player, shouhu[guardianOf(player, type).shouHuId]?.cost);
    rise(player, type);
  },
  raiseTalent(player, type) {
    const own = guardianOf(player, type);
    if (!own.talentId) player.refuse('请先激活守护');
    payStep(player, shouhutf[own.talentId]?.cost);
    own.talentId++;
    player.send(Shouhu, 19005, { type, talentId: own.talentId, totalPower: powerOfGuardians(player) });
    tellAttributes(player);
  },
  transform(player, type) {
    const own = guardiansOf(player);
    if (!shouhu[guardianOf(player, type).shouHuId]?.level) player.refuse('请先激活守护');
    const shown = own.shown === type ? 0 : type;
    turnInto(player, guardians[shown - 1]?.model);
    own.shown = shown;
    player.send(Shouhu, 19007, shown);
  },
});
export const guardiansEntering = entering('features', (player) => {
  const own = guardiansOf(player);
  if (!hasForm(player)) own.shown = 0;
  const shouHuList = Object.entries(own.list).map(([type, one]) => guardianBean(Number(type), one));
  player.send(Shouhu, 19001, { shouHuList, hhType: own.shown, totalPower: powerOfGuardians(player) });
});
