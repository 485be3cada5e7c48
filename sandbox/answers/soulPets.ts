// Soul pets wake and rise for food; whoever takes on their form is seen so by everybody.
import { SoulPet } from '../../src/net/modules/soulPet.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering } from '../game/answers.ts';
import { bonuses, gifts } from '../roles/attributes.ts';
import { demand } from '../roles/conditions.ts';
import { hasForm, lenders, turnInto } from '../roles/forms.ts';
import { tellAttributes } from '../roles/growth.ts';
import { PETS, petsOf } from '../roles/pets.ts';
import { sampleTables } from '../tables.ts';

const { huaxing } = sampleTables();
bonuses.push((player, body) =>
  body === 1 ? Object.entries(petsOf(player).levels).flatMap(([type, level]) => Array(level).fill(huaxing[type]?.attribute)) : [],
);
gifts.push((player, body) => PETS.flatMap((pet, at) => (body === 1 && petsOf(player).levels[at + 1] && 'gives' in pet ? pet.gives : [])));

lenders.push((player) => {
  const own = petsOf(player);
  if (!own.shown) return;
  own.shown = 0;
  player.send(SoulPet, 229005, 0);
});
export const soulPetAnswers = answers(SoulPet, {
  raise(player, type) {
    const row = huaxing[type] ?? player.refuse('没有这只幻兽');
    const { levels } = petsOf(player);
    const level = (levels[type] ?? 0) + 1;
    if (level > row.maxuse) player.refuse('已满级');
    demand(player, row.condition);
    spend(player, row.cost);
    levels[type] = level;
    player.send(SoulPet, 229003, { type, level });
    tellAttributes(player);
  },
  show(player, type) {
    const own = petsOf(player);
    if (type && !own.levels[type]) player.refuse('请先激活幻兽');
    turnInto(player, PETS[type - 1]?.model);
    own.shown = type;
    player.send(SoulPet, 229005, type);
  },
});
export const soulPetsEntering = entering('features', (player) => {
  const own = petsOf(player);
  if (!hasForm(player)) own.shown = 0;
  const huaXingList = Object.entries(own.levels).map(([type, level]) => ({ type: Number(type), level }));
  player.send(SoulPet, 229001, { huaXingList, curType: own.shown });
});
