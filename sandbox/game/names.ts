// Names of roles: which are allowed, and random ones.
import { isLegalName } from '../../src/utils/names.ts';

const SURNAMES = [...'赵钱孙李周吴郑王冯陈卫蒋沈韩杨朱秦许何吕施张孔曹严华金魏陶姜', '上官', '欧阳', '慕容', '司马', '令狐', '南宫'];
const GIVEN = [...'云风月霜雪剑星辰墨尘羽歌影川山岚松柏鹤鸣秋寒青玄清远逸轩澜'];
const TRIES = 50;

/** Why a name may not be taken, or nothing. */
export function nameFault(name: string): string | undefined {
  if (!name) return '请输入角色名称';
  if (!isLegalName(name)) return '非法字符';
  if ([...name].length > 7) return '角色名称不能超过7个字';
  return undefined;
}
/** Nearly always one that is free; in a world that is full of them whoever creates the role hears that it is taken. */
export function randomName(taken: (name: string) => boolean): string {
  const one = (from: string[]) => from[Math.floor(Math.random() * from.length)];
  const draw = () => `${one(SURNAMES)}${one(GIVEN)}${one(GIVEN)}`;
  let name = draw();
  for (let tries = TRIES; tries && taken(name); tries--) name = draw();
  return name;
}
