// The four sacred beasts: their domains, the equipment that they lend, and their souls.
import type { Note } from '../../data/notifications.ts';
import { cm, gd } from '../../globals.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { DragonShenXuanBoss } from '../lands/DragonShenXuanBoss.ts';
import { RolePop_shenxuan } from './RolePop_shenxuan.ts';
import { shenxuan_soul } from './shenxuan_soul.ts';

const CHANGES = new Set<Note>(['bag', 'beastAmplified']);
const strengthens = (role: number): boolean => byRole(role, gd.angler.shenxuanqhHint, gd.angler.shenxuanqhHeroHint);
const soulRises = (role: number): boolean => byRole(role, gd.angler.shenxuanhzHint, gd.angler.shenxuanhzHeroHint);

/** `row` of `cm.bossTiaoZhan` describes the domain. */
type BeastTab = Tab & { row?: number };
export class SpiritEquipPop extends TabCommon {
  protected override readonly parentType = UIType.beastEquipment;
  /** The window keeps the role in front of it. */
  protected override readonly tabArgument = 2;
  protected override tabs: Record<number, BeastTab> = {
    0: { name: '青龙领域', page: DragonShenXuanBoss, row: 8001 },
    1: { name: '朱雀领域', page: DragonShenXuanBoss, row: 8002 },
    2: { name: '玄武领域', page: DragonShenXuanBoss, row: 8003 },
    3: { name: '白虎领域', page: DragonShenXuanBoss, row: 8004 },
    4: { name: '圣兽魂将', page: RolePop_shenxuan, hint: () => strengthens(this.heroType) },
    5: { name: '圣兽魂元', page: shenxuan_soul, hint: () => soulRises(this.heroType) },
    6: { name: '四圣绝境', page: DragonShenXuanBoss, row: 8005 },
    ...activityTab(UIType.beastEquipment, 1, this.tabKey),
  };

  protected override refr(): void {
    super.refr();
    gd.activity.markOpened(UIType.beastEquipment);
    this.bindSubject(gd.bag, gd.shenxuan);
  }
  protected override onRadioSelected(tab: number): void {
    this.opd.data = cm.bossTiaoZhan[this.tabs[tab]?.row ?? 0];
    super.onRadioSelected(tab);
  }
  override btnChangeHero(): void {
    if (!this.page) return;
    this.page.heroType = this.heroType;
    this.page.btnChangeHero();
    this.updaRedHint();
  }
  override update(id: Note): void {
    if (CHANGES.has(id)) this.updaRedHint();
  }
}

/** Round the page: whoever opens it names the page's tab. */
export class SpiritEquip extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '', page: SpiritEquipPop, hero: true, roleHint: (role) => strengthens(role) || soulRises(role) },
  };
  protected override refr(): void {
    this.opd.args.splice(0, 3, 0, 1, this.opd.num(1) || this.opd.num(0));
    super.refr();
  }
}
