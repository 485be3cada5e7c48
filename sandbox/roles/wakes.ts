// What an awakened piece does beside the attributes that its page lists.
type Wake = { slot: number; icon: string; gives: string; tips: (level: number) => string };

const critical = { gives: '12#100', tips: (level: number) => `暴击几率提高${level}%` };
const fierce = { gives: '13#500', tips: (level: number) => `暴击伤害提高${level * 5}%` };
const drain = { gives: '87#50', tips: (level: number) => `造成的伤害有${level / 2}%化为生命` };
const life = { gives: '1#400', tips: (level: number) => `生命再提高${level * 400}点` };
/** In the order of the page; `gives` is what each level adds. */
export const WAKES: readonly Wake[] = [
  { slot: 1, icon: 'tasselled-sword', ...critical },
  { slot: 5, icon: 'armor-upgrade', ...life },
  { slot: 4, icon: 'brain-freeze', ...fierce },
  { slot: 8, icon: 'heart-necklace', ...drain },
  { slot: 2, icon: 'shield-echoes', ...fierce },
  { slot: 3, icon: 'fire-ring', ...critical },
  { slot: 6, icon: 'belt', ...life },
  { slot: 7, icon: 'wingfoot', gives: '11#10', tips: (level) => `攻击速度提高${level * 10}` },
  { slot: 11, icon: 'relic-blade', gives: '50#20', tips: (level) => `每次命中额外切去${level * 20}点生命` },
  { slot: 31, icon: 'dragon-orb', ...drain },
];
