// What emblems, divine outfits and the stages of formations and footprints look like, by number.
export const STAGES = 6;
export const LEVELS = 5;
/** Rows of `cm.title`. */
export const stageLook = (stage: number): number => 1350 + stage;
/** The light of a stage, each in a colour of its own; that of footprints is a row of `cm.effect`. */
export const formationLight = (stage: number): number => 10_019 + (stage % 10) * 1000;
export const footLight = (stage: number): number => 750 + stage;

export const emblems = [
  { id: 1501, name: '青龙徽记', icon: 'dragon-head', effect: 12_019 },
  { id: 1502, name: '白虎徽记', icon: 'tiger-head', effect: 13_019 },
  { id: 1503, name: '朱雀徽记', icon: 'eagle-emblem', effect: 15_019 },
  { id: 1504, name: '玄武徽记', icon: 'turtle', effect: 14_019 },
  { id: 1505, name: '麒麟徽记', icon: 'qilin', effect: 16_019 },
] as const;
/** `models` of cloth and weapon, and the `light` round the weapon; windows also show one on the `ground`. */
export const outfits = [
  { name: '破军', cloth: 1601, weapon: 1602, models: ['9491/9492', '8870'], light: 51_001, ground: 15_019 },
  { name: '天机', cloth: 1603, weapon: 1604, models: ['9501/9502', '8880'], light: 51_002, ground: 18_019 },
  { name: '长生', cloth: 1605, weapon: 1606, models: ['9511/9512', '8890'], light: 51_003, ground: 16_019 },
] as const;
