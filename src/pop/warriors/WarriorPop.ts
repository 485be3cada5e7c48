// Warrior cards. It always opens on the line-up.
import { costIcon } from '../../controls/costIcon.ts';
import { PagedBag } from '../../controls/PagedBag.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { gd, net } from '../../globals.ts';
import { Group } from '../../kit/group.ts';
import { Label } from '../../kit/label.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { levelsRise, starsRise, WarriorSjPop, WarriorSxPop } from './growth.ts';
import { WarriorZbPop } from './WarriorZbPop.ts';
import { WarriorZzPop } from './WarriorZzPop.ts';

const SOULS = 48;
class WarriorBbPop extends PagedBag {
  protected readonly columns = 9;
  protected readonly size = 35;
  protected readonly changed = 'cardBag';
  private readonly txt_money0 = new Label();

  protected override myCreated(): void {
    super.myCreated();
    const money = assign(new Group(), { x: 40, y: 412, columns: Number.POSITIVE_INFINITY, gap: 6 });
    money.addChild(costIcon(SOULS), this.txt_money0);
    this.addChild(money);
  }
  protected override refr(): void {
    super.refr();
    this.showMoney();
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'bag' || id === 'currencies') this.showMoney();
  }
  private showMoney(): void {
    this.txt_money0.text = String(gd.bag.getCount(SOULS, { merge: true }));
  }
  protected get bag() {
    return gd.warrior;
  }
  protected tidy(): void {
    net.BagModel.ins().tidyCards();
  }
}

export class WarriorPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '战将助战', page: WarriorZzPop },
    1: { name: '战将装备', page: WarriorZbPop },
    2: { name: '战将升级', page: WarriorSjPop, hint: levelsRise },
    3: { name: '战将升星', page: WarriorSxPop, hint: starsRise },
    6: { name: '战将背包', page: WarriorBbPop },
  };
  protected override refr(): void {
    this.opd.args.length = 0;
    super.refr();
    this.bindSubject(gd.bag, gd.warrior);
  }
  override update(id: Note): void {
    super.update(id);
    if (id === 'bag' || id === 'currencies' || id === 'cardsInUse') this.updaRedHint();
  }
}
