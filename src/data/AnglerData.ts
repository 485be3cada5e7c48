// The red-dot engine: runs the rules that find dots and tells the windows, with 151, when a dot came or went.
import { assign } from '../engine/assign.ts';
import { guard } from '../engine/clock.ts';
import { clock, gd } from '../globals.ts';
import { Logic } from '../utils/Logic.ts';
import { haveHero } from '../utils/rules/roles.ts';
import { type Hints, startHints } from './angler/hints.ts';
import { QUEUED, type RuleName, rules } from './angler/rules.ts';
import { DataBase } from './DataBase.ts';

/** Every rule is an operation. It tells the windows at once, unless told not to, and answers whether its first dot is lit. */
type Checks = { readonly [R in RuleName]: (notify?: boolean, filter?: number) => boolean };
const Start = DataBase as new () => DataBase<'angler'> & Hints & Checks;

/** Full checks start at least this far apart. */
const PAUSE = 1000;

const same = (a: unknown, b: unknown) => a === b || (typeof a === 'object' && JSON.stringify(a) === JSON.stringify(b));

const OF_HERO = /hero|^sxdHint|^qiegeAnger/i;
function withoutHero(found: Partial<Hints>, off: Hints): Partial<Hints> {
  const { forgeCompoundHeroType: recipes, ...dots } = found;
  const dark = Object.fromEntries(Object.keys(dots).flatMap((key) => (OF_HERO.test(key) ? [[key, off[key as keyof Hints]]] : [])));
  return { ...dots, ...dark, ...(recipes && { forgeCompoundHeroType: recipes.hero ? { ...recipes, hero: false } : recipes }) };
}

export class AnglerData extends Start {
  readonly checkFuncQueue: RuleName[] = [];
  readonly dicFuncIsInQueue: { [R in RuleName]?: true } = {};
  /** How many waiting rules run in one logic tick. */
  readonly checkNums = 3;
  /** A full check was asked for during the pause. */
  ifcheckAll = false;
  /** The timer of the pause, 0 for none. */
  checkAllTime = 0;
  /** Dots that were seen in this run and do not come back. */
  readonly onceRedDic: { [key: number]: true } = {};
  private readonly tick = () => this.updateLogic();

  constructor() {
    super();
    assign(this as AnglerData, startHints());
  }

  checkAllAngler(fromTimer = false): void {
    this.ifcheckAll ||= !fromTimer;
    if (this.checkAllTime) return;
    this.ifcheckAll = false;
    this.checkAllTime = clock.after(PAUSE, () => {
      this.checkAllTime = 0;
      if (this.ifcheckAll) this.checkAllAngler(true);
    });
    this.prepareCheckAll();
  }
  prepareCheckAll(): void {
    this.prepareCheck(...QUEUED);
  }
  prepareCheck(...names: RuleName[]): void {
    for (const name of names) {
      if (this.dicFuncIsInQueue[name]) continue;
      this.dicFuncIsInQueue[name] = true;
      this.checkFuncQueue.push(name);
    }
    clock.logic.add(this.tick);
  }
  updateLogic(): void {
    let changed = false;
    for (const name of this.checkFuncQueue.splice(0, this.checkNums)) {
      delete this.dicFuncIsInQueue[name];
      guard(() => {
        if (this.run(name) === 'changed') changed = true;
      });
    }
    if (!this.checkFuncQueue.length) clock.logic.delete(this.tick);
    if (changed) this.sendNotif('dots');
  }

  /** Nothing is looked at before the login's data are complete. */
  run(name: RuleName, filter = 0): 'changed' | 'same' | 'nothing' {
    const rule = rules[name];
    if (!gd.serv.enterComp) return 'nothing';
    const off = startHints();
    const values = Object.fromEntries(rule.keeps.map((key) => [key, off[key]]));
    const open = !rule.gate || Logic.checkOpenLevel(...rule.gate);
    const found = open ? { ...values, ...rule.find(filter) } : values;
    if (this.setHints(haveHero() ? found : withoutHero(found, off))) return 'changed';
    return open && !rule.onlyChanges ? 'same' : 'nothing';
  }
  /** The one way in which rules write. */
  private setHints(values: Partial<Hints>): boolean {
    const changed = Object.entries(values).filter(([key, value]) => !same(this[key as keyof Hints], value));
    Object.assign(this, Object.fromEntries(changed));
    return changed.length > 0;
  }
}

for (const name of QUEUED)
  Object.defineProperty(AnglerData.prototype, name, {
    // Windows look again at their single items even when the dot of the whole stays as it is.
    value(this: AnglerData, notify = true, filter = 0) {
      if (this.run(name, filter) !== 'nothing' && notify) this.sendNotif('dots');
      const [dot] = rules[name]?.keeps ?? [];
      return !!dot && (this[dot] === 1 || this[dot] === true);
    },
  });
