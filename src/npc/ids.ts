// The NPCs that do something of their own when they are talked to: ids of `cm.npc`.

/** In the dialogs with a menu. */
export const NpcId = { kuafuqxzl: 300101, voskhg: 300102, tujianNpc: 300103, VOSKEntrance: 300104, sfmz: 300105 } as const;

/** In the window of those who serve. */
export const NpcFunction = {
  ostel: 300201,
  qmxbsz: 300202,
  yabiao: 300203,
  yabiaoKF: 300204,
  banghui: 300205,
  shenlong: 300206,
  npcstore: 300207,
  yishi: 300208,
} as const;
