// The role itself: attributes, experience, settings.
import { SettingId } from '../../src/data/settings.ts';
import { Long } from '../../src/net/Long.ts';
import { Role } from '../../src/net/modules/role.ts';
import { Vip } from '../../src/net/modules/vip.ts';
import { ItemCol, Slot } from '../../src/tables/items.ts';
import { effects, UseType } from '../bag/effects.ts';
import { bodyOf } from '../bag/pieces.ts';
import { BODIES, hidden, tellLook } from '../bag/worn.ts';
import { answers, daily, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { guildOf } from '../guilds/guilds.ts';
import { changeCareer, checkCareer, payCard } from '../roles/career.ts';
import { cardsOf, hasRight } from '../roles/grown.ts';
import { attributesRead, From, gainExp, giftOf, growth, measure } from '../roles/growth.ts';
import { ennobled } from '../roles/nobleLevel.ts';
import { settings } from '../roles/settings.ts';
import { wages } from './wages.ts';

const tellWages = (player: Player) =>
  player.send(
    Vip,
    225001,
    cardsOf(player).map((cardId) => ({ cardId, paid: wages(player).paid })),
  );
export const wagesDaily = daily(tellWages);
ennobled.push(tellWages);
export const roleEntering = entering('role', (player) => {
  const { id, name, career, sex, level } = player.role;
  const { exp, rein, points, vip } = growth(player);
  player.send(Role, 8001, {
    uid: id,
    name,
    career,
    sex,
    level,
    exp: Long.from(exp),
    power: Long.from(measure(player)),
    attr: attributesRead(player),
    unionId: guildOf(player)?.id,
  });
  player.send(Role, 8005, { roleType: 1, cfgId: rein, reinNum: points });
  player.send(Role, 8007, { level: vip });
  tellWages(player);
});
export const settingsEntering = entering('settings', (player) => player.send(Role, 8008, Object.values(settings(player))));

const CAREER_CARD = 4611;
/** Ids that the client keeps something under. */
const KNOWN = { from: 1000, to: 4999 };
/** Who rides shows the mount that is worn. */
hidden.push((player, slot) => slot === Slot.mount && !settings(player)[SettingId.ride]?.state);

export const roleAnswers = answers(Role, {
  keepSetting(player, id, ...parts) {
    if (id < KNOWN.from || id > KNOWN.to) player.refuse('没有这个设置');
    // The cloud trader buys by himself from the holders of a card.
    if (id === SettingId.autoSale && parts[0] === 1 && !hasRight(player, 'ronglian')) player.refuse('需要霸主会员');
    const all = settings(player);
    const old = all[id] ?? { id, state: 0, state1: 0, value: 0, value2: 0 };
    const [state, state1, value, value2] = parts;
    const kept = (part: number, before: number) => (part === -1 ? before : part);
    const setting = {
      id,
      state: kept(state, old.state),
      state1: kept(state1, old.state1),
      value: kept(value, old.value),
      value2: kept(value2, old.value2),
    };
    all[id] = setting;
    player.send(Role, 8024, setting);
    if (id === SettingId.ride) for (const body of BODIES) tellLook(player, body);
  },
  changeCareerByCard(player, career) {
    checkCareer(player, 1, career);
    payCard(player, CAREER_CARD);
    changeCareer(player, 1, career);
  },
});

effects.set(UseType.learn, (player, row, count) =>
  gainExp(player, giftOf(player, Number(row[ItemCol.useParam]), undefined, count), From.item),
);
effects.set(UseType.sharedPill, (player, row, count, _bag, role = 1) => {
  const body = bodyOf(player, role);
  gainExp(player, giftOf(player, Number(row[ItemCol.useParam]), undefined, count, body), From.item, body);
});
