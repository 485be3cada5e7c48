// What growth gives beside the attributes that its pages list. Words and effect are made together, so that no page promises what no fight knows.
import { Buffs, type Spell, venom } from '../world/buffs.ts';

/** Put on somebody by chance, in per cent. */
export type Chance = { readonly spell: Spell; readonly percent: number };
export type Gift = {
  readonly says: string;
  readonly attributes?: string;
  /** In per cent: how much harder it strikes, how much less it is hurt, and how much more its rests give back. */
  readonly deals?: number;
  readonly spares?: number;
  readonly rests?: number;
  /** The chance to bear a hurt that would fell it. */
  readonly clings?: number;
  /** What its blows may leave on whom they meet. */
  readonly leaves?: Chance;
  /** What may catch whoever strikes it. */
  readonly catches?: Chance;
  /** What may then come to its own help. */
  readonly wards?: Chance;
};

const fraction = (n: number): number => Number(n.toFixed(1));
const hundredths = (n: number): number => Math.round(n * 100);
/** `what` happens to whom it strikes. */
const leaving = (what: string, spell: Spell) => (percent: number) => ({
  says: `攻击时有${fraction(percent)}%几率${what}`,
  leaves: { spell, percent },
});
const catching = (what: string, spell: Spell) => (percent: number) => ({
  says: `受到攻击时有${fraction(percent)}%几率${what}`,
  catches: { spell, percent },
});
/** Each by its measure, most of them per cent. */
export const gift = {
  deals: (n: number) => ({ says: `造成的伤害提高${fraction(n)}%`, deals: n }),
  spares: (n: number) => ({ says: `受到的伤害降低${fraction(n)}%`, spares: n }),
  rests: (n: number) => ({ says: `恢复生命的速度提高${fraction(n)}%`, rests: n }),
  clings: (n: number) => ({ says: `受到致命伤害时有${fraction(n)}%几率保留一线生机`, clings: n }),
  critical: (n: number) => ({ says: `暴击几率提高${fraction(n)}%`, attributes: `12#${hundredths(n)}` }),
  fierce: (n: number) => ({ says: `暴击伤害提高${fraction(n)}%`, attributes: `13#${hundredths(n)}` }),
  drain: (n: number) => ({ says: `造成的伤害有${fraction(n)}%化为生命`, attributes: `87#${hundredths(n)}` }),
  life: (n: number) => ({ says: `生命再提高${n}点`, attributes: `1#${n}` }),
  speed: (n: number) => ({ says: `攻击速度提高${n}`, attributes: `11#${n}` }),
  cut: (n: number) => ({ says: `每次命中额外切去${n}点生命`, attributes: `50#${n}` }),
  wounds: leaving('使目标流血', Buffs.wound),
  poisons: leaving('使目标中毒', venom),
  burns: leaving('灼烧目标', Buffs.blaze),
  numbs: leaving('使目标麻痹', Buffs.numb),
  thunders: leaving('召来落雷', Buffs.thunder),
  poisonsBack: catching('使敌人中毒', venom),
  burnsBack: catching('灼伤敌人', Buffs.blaze),
  /** A shield of its own. */
  wards: (spell: Spell, percent: number) => ({ says: `受到攻击时有${percent}%几率获得${spell.name}`, wards: { spell, percent } }),
} satisfies Record<string, (...measure: never[]) => Gift>;
