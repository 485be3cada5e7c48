// War skills: books learned into the slots of pages, one of which a role applies; and the bag in which books lie.
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Bag } from '../net/modules/bag.ts';
import type { Wushu } from '../net/modules/wushu.ts';
import { ItemCol } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { DataBase } from './DataBase.ts';

type Book = NonNullable<Payload<typeof Wushu, 80008>['wuShuPracticeBean']>;
export type BookItem = NonNullable<Payload<typeof Bag, 10063>['wuShuList'][number]>;
/** A slot: `bool` says whether it is open, `id` 0 that it is empty. */
export type JuexueVo = { pos: number; id: number; isLock: boolean; lv: number; cls: number; bool: boolean; desc: string };
type Pages = Record<number, Record<number, JuexueVo>>;

const ROLE = 1;
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8];
const BOOK = 4;
const learned = ({ solt, wuShuId, isLocking }: Book): JuexueVo => ({
  ...{ pos: solt, id: wuShuId, isLock: isLocking > 0, bool: true, desc: '' },
  ...{ lv: cm.wushu[wuShuId]?.lv ?? 0, cls: cm.wushu[wuShuId]?.cls ?? 0 },
});
const powerOf = (slots: Record<number, JuexueVo> = {}) =>
  Object.values(slots).reduce((sum, { id }) => sum + (cm.item[id]?.[ItemCol.power] ?? 0), 0);

export class JuexueData extends DataBase<'juexue'> {
  /** By page and slot. */
  roleObj: Pages = {};
  heroObj: Pages = {};
  /** The applied pages. */
  useType = 0;
  herouseType = 0;
  /** War-skill books, by instance. */
  bagDic: Record<string, BookItem> = {};
  emptyItemGridCount = 0;
  maxItemGridCount = 0;
  private chosen = 0;

  get selStudyId(): number {
    return this.chosen;
  }
  set selStudyId(id: number) {
    this.chosen = id;
    this.sendNotif('studyChosen');
  }
  private pages(role: number): Pages {
    return role === ROLE ? this.roleObj : this.heroObj;
  }
  applied(role: number): number {
    return role === ROLE ? this.useType : this.herouseType;
  }
  private apply(page: number, role: number): void {
    if (role === ROLE) this.useType = page;
    else this.herouseType = page;
  }
  /** What the books of the applied page are worth. */
  getJuexueNbValue(role: number): number {
    return powerOf(this.pages(role)[this.applied(role)]);
  }

  setJuexueBagInfo({ emptyGridCount, maxGridCount, wuShuList }: Payload<typeof Bag, 10063>): void {
    this.emptyItemGridCount = emptyGridCount;
    this.maxItemGridCount = maxGridCount;
    this.bagDic = Object.fromEntries(wuShuList.flatMap((book) => (book ? [[book.lid.toString(), book]] : [])));
    this.sendNotif('bookBag');
  }
  changejx({ wuShuList, removedIdList }: Payload<typeof Bag, 10062>): void {
    for (const lid of removedIdList) delete this.bagDic[lid.toString()];
    for (const book of wuShuList) if (book) this.bagDic[book.lid.toString()] = book;
    this.emptyItemGridCount = this.maxItemGridCount - Object.keys(this.bagDic).length;
    this.sendNotif('bookBag');
  }
  getDataFromBag(): BookItem[] {
    return Object.values(this.bagDic).filter(({ itemId }) => cm.item[itemId]?.[ItemCol.subKind] === BOOK);
  }

  setInfo({ roleType, applyType, roleWuShuBean }: Payload<typeof Wushu, 80002>): void {
    const pages: Pages = {};
    for (const page of roleWuShuBean) {
      if (page) pages[page.type] = Object.fromEntries(page.wuShuInfoBeans.flatMap((book) => (book ? [[book.solt, learned(book)]] : [])));
    }
    if (roleType === ROLE) this.roleObj = pages;
    else this.heroObj = pages;
    this.apply(applyType, roleType);
    this.sendNotif('booksInUse');
  }
  updateInfo(result: Payload<typeof Wushu, 80008>): void {
    const { state, type, roleType, wuShuPracticeBean: book } = result;
    this.selStudyId = 0;
    if (!state || !book) {
      this.sendNotif('studyFailed', result);
      return;
    }
    const pages = this.pages(roleType);
    const page = pages[type] ?? {};
    const isReplaced = !!page[book.solt];
    pages[type] = { ...page, [book.solt]: learned(book) };
    this.sendNotif(isReplaced ? 'bookReplaced' : 'bookPlaced', result);
  }
  resultInfo(result: number): void {
    this.sendNotif('studyResult', result);
  }
  updateLock({ type, roleType, solt }: Payload<typeof Wushu, 80007>): void {
    const slot = this.pages(roleType)[type]?.[solt];
    if (!slot) return;
    slot.isLock = !slot.isLock;
    this.sendNotif('bookSlotLocked', slot);
  }
  updateApply({ roleType, type }: Payload<typeof Wushu, 80010>): void {
    this.apply(type, roleType);
    this.sendNotif('bookPage');
  }

  getJuexueList(page: number, role: number): Record<number, JuexueVo> {
    return this.pages(role)[page] ?? {};
  }
  /** All eight slots: those that are not open yet, and the empty ones too. */
  getJuexueIconList(page: number, role: number): JuexueVo[] {
    const slots = this.getJuexueList(page, role);
    return SLOTS.map((pos) => {
      const bool = Logic.checkCondition(cm.wushuslot[pos]?.condition);
      return slots[pos] ?? { pos, id: 0, isLock: false, lv: 0, cls: 0, bool, desc: '' };
    });
  }
  getJuexueClsLv(page: number, cls: number, role: number): number {
    return Object.values(this.getJuexueList(page, role)).find((slot) => slot.cls === cls)?.lv ?? 0;
  }
  /** Whether practice can fill or replace any slot. */
  checkisAllLock(page: number, role: number): boolean {
    return this.getJuexueIconList(page, role).some(({ bool, isLock }) => bool && !isLock);
  }
  /** Not when the page has such a book that is at least as good, or one that is locked. */
  checkCanXiulian(page: number, cls: number, lv: number, role: number): boolean {
    const same = Object.values(this.getJuexueList(page, role)).find((slot) => slot.cls === cls);
    return !same || (!same.isLock && same.lv !== lv);
  }
}
