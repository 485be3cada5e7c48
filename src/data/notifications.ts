// Every notification by its subject: the id and what comes with it. An id means the same event wherever it is sent.

/** Player and hero are twins; windows look for what concerns only one of them on that one. */
interface Role {
  1: unknown;
  2: unknown;
  21: unknown;
  22: unknown;
  23: unknown;
  24: unknown;
  25: unknown;
  26: unknown;
  27: unknown;
  28: unknown;
  29: unknown;
  30: unknown;
  31: unknown;
  32: unknown;
  33: unknown;
  34: unknown;
  35: unknown;
  36: unknown;
  37: unknown;
  38: unknown;
  39: unknown;
  40: unknown;
  41: unknown;
  42: unknown;
  43: unknown;
  44: unknown;
  45: unknown;
  49: unknown;
  51: unknown;
  52: unknown;
  53: unknown;
  55: unknown;
  57: unknown;
  69: unknown;
  70: unknown;
  102: unknown;
  103: unknown;
  104: unknown;
  105: unknown;
  107: unknown;
  108: unknown;
  110: unknown;
  149: unknown;
  187: unknown;
  188: unknown;
  258: unknown;
  270: unknown;
  271: unknown;
  272: unknown;
  273: unknown;
  299: unknown;
  318: unknown;
  319: unknown;
  320: unknown;
  363: unknown;
  375: unknown;
  445: unknown;
  448: unknown;
  451: unknown;
  456: unknown;
  464: unknown;
  468: unknown;
  470: unknown;
  479: unknown;
  489: unknown;
  657: unknown;
  658: unknown;
  661: unknown;
  682: unknown;
  717: unknown;
  735: unknown;
  736: unknown;
  752: unknown;
  779: unknown;
  795: unknown;
  895: unknown;
  906: unknown;
  927: unknown;
  931: unknown;
  935: unknown;
  957: unknown;
  958: unknown;
  959: unknown;
  964: unknown;
  965: unknown;
  967: unknown;
  968: unknown;
  969: unknown;
  983: unknown;
  1006: unknown;
}
/** Footprints and wings. */
interface Appearance {
  60: unknown;
  61: unknown;
  62: unknown;
}
/** The player's and the hero's dragon-emperor equipment. */
interface DragonEmperor {
  822: unknown;
  825: unknown;
  984: unknown;
  985: unknown;
  986: unknown;
}

export interface Notifications {
  activity: {
    119: unknown;
    125: unknown;
    127: unknown;
    133: unknown;
    146: unknown;
    147: unknown;
    220: unknown;
    221: unknown;
    222: unknown;
    223: unknown;
    224: unknown;
    225: unknown;
    226: unknown;
    231: unknown;
    237: unknown;
    238: unknown;
    240: unknown;
    241: unknown;
    255: unknown;
    831: unknown;
    864: unknown;
    885: unknown;
    925: unknown;
    926: unknown;
    932: unknown;
    934: unknown;
    942: unknown;
    962: unknown;
  };
  aegis: {
    912: unknown;
    913: unknown;
    916: unknown;
  };
  angler: {
    151: unknown;
  };
  arpgInst: {
    363: unknown;
    364: unknown;
    365: unknown;
    366: unknown;
    369: unknown;
    431: unknown;
    433: unknown;
    438: unknown;
    443: unknown;
    444: unknown;
    484: unknown;
    485: unknown;
    489: unknown;
    513: unknown;
    514: unknown;
    515: unknown;
    516: unknown;
    566: unknown;
    567: unknown;
    571: unknown;
    572: unknown;
    618: unknown;
    688: unknown;
    689: unknown;
    692: unknown;
    693: unknown;
    695: unknown;
    696: unknown;
    711: unknown;
    919: unknown;
    936: unknown;
    943: unknown;
    944: unknown;
    945: unknown;
    950: unknown;
    951: unknown;
    952: unknown;
    953: unknown;
    954: unknown;
    955: unknown;
    956: unknown;
    975: unknown;
    1007: unknown;
  };
  asuram: NonNullable<unknown>;
  awake: {
    4: unknown;
  };
  bag: {
    12: unknown;
    13: unknown;
    14: unknown;
    16: unknown;
    20: unknown;
    452: unknown;
    468: unknown;
    470: unknown;
    480: unknown;
    589: unknown;
    591: unknown;
    592: unknown;
    698: unknown;
    702: unknown;
    703: unknown;
    716: unknown;
    750: unknown;
    873: unknown;
    895: unknown;
    937: unknown;
    938: unknown;
    939: unknown;
    940: unknown;
    941: unknown;
  };
  baoshi: {
    746: unknown;
    747: unknown;
    748: unknown;
    749: unknown;
  };
  boss: {
    158: unknown;
    557: unknown;
    862: unknown;
    887: unknown;
    907: unknown;
    908: unknown;
  };
  cangbaotu: NonNullable<unknown>;
  chat: {
    166: unknown;
    168: unknown;
    169: unknown;
    172: unknown;
    173: unknown;
    177: unknown;
    179: unknown;
  };
  cure: NonNullable<unknown>;
  devourdata: {
    974: unknown;
  };
  email: NonNullable<unknown>;
  equiptask: NonNullable<unknown>;
  expMedal: NonNullable<unknown>;
  fame: {
    192: unknown;
    193: unknown;
    472: unknown;
    678: unknown;
    679: unknown;
    680: unknown;
    963: unknown;
  };
  fcm: {
    191: unknown;
    457: unknown;
  };
  foot: Appearance;
  forge: {
    162: unknown;
    163: unknown;
    164: unknown;
    165: unknown;
    674: unknown;
    675: unknown;
    676: unknown;
    677: unknown;
    892: unknown;
    900: unknown;
    902: unknown;
    903: unknown;
    904: unknown;
    905: unknown;
  };
  friend: NonNullable<unknown>;
  fuli: {
    211: unknown;
    212: unknown;
    213: unknown;
    214: unknown;
    217: unknown;
  };
  funcopen: NonNullable<unknown>;
  gmsz: {
    929: unknown;
  };
  goalVipData: {
    785: unknown;
    786: unknown;
    787: unknown;
  };
  group: {
    635: unknown;
    637: unknown;
    638: unknown;
    640: unknown;
    641: unknown;
  };
  guozhan: {
    991: unknown;
    992: unknown;
    993: unknown;
    994: unknown;
    995: unknown;
    996: unknown;
    997: unknown;
  };
  hero: Role;
  herolonghuang: DragonEmperor;
  hongbao: NonNullable<unknown>;
  honourbattle: {
    529: unknown;
    535: unknown;
    547: unknown;
    553: unknown;
    755: unknown;
    769: unknown;
  };
  illustration: {
    494: unknown;
    495: unknown;
    496: unknown;
    497: unknown;
    498: unknown;
    499: unknown;
  };
  inst: {
    315: unknown;
    329: unknown;
    353: unknown;
  };
  insure: NonNullable<unknown>;
  jianzhen: {
    815: unknown;
  };
  juexue: {
    577: unknown;
    578: unknown;
    579: unknown;
    580: unknown;
    581: unknown;
    582: unknown;
    583: unknown;
    584: unknown;
    585: unknown;
  };
  kuafu: NonNullable<unknown>;
  liandan: {
    1000: unknown;
    1001: unknown;
    1002: unknown;
  };
  lianhunEq: {
    586: unknown;
  };
  lilian: {
    290: unknown;
    573: unknown;
    574: unknown;
  };
  lingbao: {
    280: unknown;
  };
  lingqi: NonNullable<unknown>;
  liveassist: {
    1013: unknown;
  };
  longhuang: DragonEmperor;
  map: NonNullable<unknown>;
  material: NonNullable<unknown>;
  medal: NonNullable<unknown>;
  mingwen: {
    476: unknown;
  };
  mining: {
    1009: unknown;
  };
  nest: {
    622: unknown;
    623: unknown;
    624: unknown;
  };
  newFakeVipData: {
    789: unknown;
    790: unknown;
    791: unknown;
    792: unknown;
  };
  newTianfu: {
    970: unknown;
    971: unknown;
    972: unknown;
    973: unknown;
  };
  niepan: {
    609: unknown;
    612: unknown;
    613: unknown;
  };
  operData: {
    721: unknown;
    722: unknown;
    723: unknown;
    724: unknown;
    725: unknown;
    726: unknown;
  };
  paimai: {
    74: unknown;
    76: unknown;
    78: unknown;
    79: unknown;
    80: unknown;
  };
  player: Role;
  qiege: {
    50: unknown;
    779: unknown;
  };
  question: NonNullable<unknown>;
  recharge: {
    248: unknown;
    844: unknown;
  };
  ronglian: {
    834: unknown;
  };
  secondaryCode: NonNullable<unknown>;
  serv: {
    668: undefined;
  };
  setting: {
    478: unknown;
  };
  shenbao: {
    990: unknown;
  };
  shenbing: {
    733: unknown;
    734: unknown;
  };
  shenxuan: {
    827: unknown;
    828: unknown;
    829: unknown;
  };
  shouhu: NonNullable<unknown>;
  shuxingdan: {
    654: unknown;
    655: unknown;
  };
  skill: {
    66: unknown;
    67: unknown;
    662: unknown;
  };
  soulPet: NonNullable<unknown>;
  spiritPet: NonNullable<unknown>;
  sprint: NonNullable<unknown>;
  stall: NonNullable<unknown>;
  store: {
    116: unknown;
    117: unknown;
  };
  superPromote: NonNullable<unknown>;
  surprise: NonNullable<unknown>;
  task: {
    197: unknown;
    599: unknown;
    600: unknown;
    601: unknown;
    602: unknown;
    603: unknown;
    605: unknown;
    606: unknown;
    607: unknown;
    998: unknown;
    999: unknown;
  };
  thor: {
    799: unknown;
    800: unknown;
    821: unknown;
  };
  tianfuData: {
    458: unknown;
    459: unknown;
    460: unknown;
  };
  tianti: {
    506: unknown;
    507: unknown;
    508: unknown;
  };
  trade: NonNullable<unknown>;
  trea: {
    48: unknown;
    291: unknown;
  };
  union: {
    83: unknown;
    85: unknown;
    95: unknown;
    96: unknown;
    268: unknown;
    667: unknown;
    835: unknown;
    836: unknown;
    837: unknown;
    838: unknown;
    852: unknown;
    853: unknown;
    855: unknown;
  };
  warrior: {
    896: unknown;
    897: unknown;
    899: unknown;
  };
  weeklyBoss: {
    946: unknown;
    947: unknown;
    948: unknown;
  };
  wing: Appearance;
  xdRace: {
    987: unknown;
    988: unknown;
    989: unknown;
  };
  xuanShang: {
    278: unknown;
  };
  xunbao: {
    128: unknown;
    129: unknown;
    130: unknown;
    131: unknown;
    132: unknown;
    133: unknown;
    135: unknown;
    136: unknown;
    140: unknown;
    141: unknown;
  };
  yabiao: {
    615: unknown;
  };
  yihuo: NonNullable<unknown>;
  zhanling: {
    979: unknown;
    980: unknown;
    981: unknown;
    982: unknown;
  };
  zhuxainpeishi: {
    587: unknown;
  };
}
