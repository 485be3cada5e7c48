// What floats over an entity's head: names, bars, titles and marks.
export const EntityInfoType = {
  ALL: 0,
  BLOODBAR: 1,
  BLOODVALUE: 2,
  INNERBAR: 3,
  NICKNAME: 4,
  UNIONNAME: 5,
  NONSENSE: 6,
  JUNXIANNAME: 7,
  TIME: 8,
  TITLE: 9,
  NAMEBG: 10,
  MONSTERNAME: 11,
  NPCGS: 12,
} as const;
export type EntityInfoType = (typeof EntityInfoType)[keyof typeof EntityInfoType];

export class EntityInfo {
  setTexts(_kind: EntityInfoType, _text: string, _show = false, _color = 0xf1f1f1): void {}
  setTitle(_title: number, _show: boolean, _title1 = 0, _title2 = 0): void {}
  setHuiJi(_fashionId: number, _show = true): void {}
  setFhLeftIcon(_name?: string): void {}
  setGuozhanIcon(_name?: string, _line: EntityInfoType = EntityInfoType.NICKNAME): void {}
  setZhanjiangIcon(_name?: string, _line: EntityInfoType = EntityInfoType.NICKNAME): void {}
}
