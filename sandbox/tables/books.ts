// War-skill books: six arts of three levels each.
import { byCareer } from '../roles/lines.ts';

const ARTS = [
  { name: '破军诀', icon: 'tasselled-sword', gains: { attack: 30 } },
  { name: '铁衣功', icon: 'breastplate', gains: { defence: 24 } },
  { name: '长生诀', icon: 'healing', gains: { hp: 900 } },
  { name: '追风步', icon: 'running-ninja', gains: { attack: 14, defence: 10 } },
  { name: '燃血术', icon: 'bleeding-wound', gains: { hp: 400, attack: 16 } },
  { name: '龟息法', icon: 'turtle', gains: { hp: 500, defence: 12 } },
];
const GRADES = ['初阶', '中阶', '高阶'];
export const bookId = (cls: number, lv: number): number => 921_000 + cls * 10 + lv;
export const books = ARTS.flatMap(({ name, icon, gains }, i) =>
  GRADES.map((grade, j) => {
    const [cls, lv] = [i + 1, j + 1];
    const attributes = byCareer(Object.fromEntries(Object.entries(gains).map(([gain, value]) => [gain, value * lv])));
    return { id: bookId(cls, lv), cls, lv, name: `${grade}${name}`, icon, attributes, power: 120 * lv * lv };
  }),
);
