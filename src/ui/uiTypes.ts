// Numbers of the windows that nothing else fixes. Nobody else uses them.
export const UIType = {
  talents: 562,
  skills: 563,
  guardians: 566,
  giftBag: 684,
  randomBox: 685,
  recycleTips: 691,
  tradeMoney: 697,
  batchUse: 701,
  batchResolve: 709,
  tradeInvitation: 727,
  monsterTalent: 729,
  npcFunction: 782,
  npcDeliver: 784,
  playerMenu: 786,
  skillKeys: 787,
  trigrams: 789,
} as const;
