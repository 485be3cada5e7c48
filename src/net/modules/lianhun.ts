// Soul-refined equipment of the player.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { wornChange, wornPieces } from './items.ts';

export const Lianhun = module({
  id: 232,
  name: 'LianhunModel',
  requests: {},
  replies: {
    232001: records(record({ fightPower: varint, equips: wornPieces })),
    232002: record({ type: varint, fightPower: varint, equipChange: wornChange }),
  },
});
