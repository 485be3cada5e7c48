// Matches across servers.
import { bool, list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

const account = { matchState: varint, leftCount: varint, fights: varint, wins: varint, score: varint };
const ranked = record({
  ...{ rank: varint, roleName: text, sex: varint, career: varint, score: varint },
  ...{ cloth: varint, weapon: varint, fashionCloth: varint, fashionWeapon: varint, dunpai: varint, head: varint, veil: varint },
});

export const Gamepvp = module({
  id: 126,
  name: 'GamepvpModel',
  requests: {
    /** play */
    match: [1, varint],
    cancel: [3],
    /** buff */
    chooseBlessing: [23, varint],
    matchContest: [30],
  },
  replies: {
    /** 1 while the player waits for a match. */
    126002: record({ type: varint, state: varint }),
    /** Of the island and the guilds, by `type`. */
    126005: record({ ...account, type: varint }),
    126007: record({ type: varint, rankBean: records(ranked) }),
    126008: record({ kills: varint, score: varint }),
    126009: record({ result: varint, score: varint, itemBean: records(itemCount), rankBean: records(ranked) }),
    126010: bool,
    126016: record({ type: varint, result: varint, score: varint, itemBean: records(itemCount) }),
    /** Of the contest. */
    126018: record(account),
    /** Who fights in the contest, each with the hero's id, zero for none. */
    126021: record({ duplicateInfoBean: records(record({ rid: long, heroId: long, name: text, camp: varint })) }),
    126025: record({ rankBean: records(ranked) }),
    126027: record({ PvpTeamBean: records(record({ teamId: varint, name: text, count: varint, power: long })) }),
    /** Buffs of which one can be chosen until then, server seconds; and the one that it became. */
    126038: record({ endTime: varint, buffList: list(varint) }),
    126040: varint,
  },
});
