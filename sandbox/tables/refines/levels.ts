import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, MAIN, SPECIAL } from '../gains.ts';

const CRYSTAL = 92003;
const CHARM = 92004;
/** The special slots open later. */
const opens = (slot: number, level: number) => (slot > 10 ? 60 : Math.min(80, 20 + level * 4));

export const rows: Rows<'refines'> = bySlot([...MAIN, ...SPECIAL], (slot) =>
  levels(15, (level) => {
    const needs = opens(slot, level);
    const attribute = gains(slot, 5 * level);
    const cost = `${CRYSTAL}#${1 + Math.floor(level / 2)}`;
    const choiceCost = `${CHARM}#1`;
    return {
      ...{ attribute, attribute1: attribute, cost, cost1: cost, chance: Math.max(2500, 10_000 - Math.max(0, level - 2) * 700) },
      ...{ condition: `${10000 + needs}`, condition1: `${70000 + needs}` },
      ...{ showCondition: `等级达到${needs}级可继续淬炼`, showCondition1: `英雄等级达到${needs}级可继续淬炼` },
      ...(level > 5 && { choiceCost, choiceCost1: choiceCost }),
    };
  }),
);
