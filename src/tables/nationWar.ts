// The nation war's camps, offices and rewards, and those of other battles across servers. Rewards are "id#n&id#n".

export type CampRow = { id: number; name: string };
export type OfficeRow = { name: string; reward: string };
/** The camp's whole reward, or those of three tiers of players joined by "|". */
export type WarRewardRow = { reward: string };
/** `id` is the place; rank 101 stands for all behind the hundredth. */
export type BossRewardRow = { id: number; rank: number; item: string };
/** A stronghold of the canyon. */
export type SiteRow = { txt: string; x: number; y: number };
/** A step of the island race: the score that it needs. */
export type RaceRewardRow = { id: number; param: number; reward: string };
