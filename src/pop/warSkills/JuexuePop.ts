// War skills and the bag of their books.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { Juexue } from './Juexue.ts';
import { JuexueBb } from './JuexueBb.ts';

export class JuexuePop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '战技', page: Juexue }, 1: { name: '背包', page: JuexueBb } };
}
