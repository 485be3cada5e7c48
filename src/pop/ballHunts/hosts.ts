// The hunts as pages of the activity window.
import type { ItemGridData } from '../../data/items/GridData.ts';
import type { Note } from '../../data/notifications.ts';
import type { RecordMsg } from '../../data/XunBaoData.ts';
import { gd, net, uim } from '../../globals.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityNewXunBaoPop } from '../activity/ActivityNewXunBaoPop.ts';
import { PAGE } from '../activity/activitySkin.ts';
import { ActivityNewXunBaoPanel } from '../hunt/ActivityNewXunBaoPanel.ts';
import { XunBaoLog2 } from '../hunt/XunBaoLog2.ts';
import { XunBaoPopNewWarehouse3 } from '../hunt/XunBaoPopNewWarehouse3.ts';
import { ActivityDragonBallAct } from './ActivityDragonBallAct.ts';
import { CrystaleXunBaoAct } from './CrystaleXunBaoAct.ts';
import { XunBaoExchange } from './XunBaoExchange.ts';
import { XunBaoGZPopAct } from './XunBaoGZPopAct.ts';

const STORE = 5;

class DragonXBLog extends XunBaoLog2 {
  protected override readonly changed = 'huntRecords';
  protected override get finds(): [all: RecordMsg[], own: RecordMsg[]] {
    const { records } = gd.xunbao;
    return [records, records.filter(({ playerName }) => playerName === gd.player.roleName)];
  }
}
class XBWarehouse extends XunBaoPopNewWarehouse3 {
  protected override readonly kind = STORE;
  protected override readonly changed = 'huntStore';
  protected override get stored(): ItemGridData[] {
    return gd.xunbao.xunlongck;
  }
}
export const DragonBallXunBaoSubType = { DragonBallxunbao: 0, DragonXBLog: 1, XBWarehouse: 2 } as const;
const T = DragonBallXunBaoSubType;
export class ActivityDragonBallXunbaoPop extends ActivityNewXunBaoPop {
  protected override readonly kind = STORE;
  protected override readonly rules = TextId.ballHunt;
  protected override get views() {
    return { [T.DragonBallxunbao]: ActivityDragonBallAct, [T.DragonXBLog]: DragonXBLog, [T.XBWarehouse]: XBWarehouse };
  }
}

const TREASURES = 1;
class XunBaoPopAct extends ActivityNewXunBaoPanel {
  protected override refr(): void {
    super.refr();
    net.HuntModel.ins().askFinds(this.activityId);
  }
  protected override send(count: number): void {
    net.HuntModel.ins().hunt(this.activityId, count);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'specialHuntResult') uim.show(UIType.ballHuntResult, new UIData(payload));
  }
}
class XunBaoPopWarehouse extends XunBaoPopNewWarehouse3 {
  protected override readonly kind = TREASURES;
  protected override readonly changed = 'huntStore';
}
/** The hunt for treasures: what it finds can be exchanged, too. */
export class XunBaoPop extends ActivityNewXunBaoPop {
  protected override readonly kind = TREASURES;
  protected override get views() {
    return { 0: XunBaoPopAct, 1: DragonXBLog, 2: XunBaoPopWarehouse, 3: XunBaoExchange };
  }
}

/** A hunt that fills the whole page. */
const hostOf = (Page: new () => UIBase) =>
  class extends UIBase {
    private readonly page = new Page();

    protected override myCreated(): void {
      Object.assign(this, PAGE);
      this.addChild(this.page);
    }
    protected override refr(): void {
      const { id } = this.opd.data as ActivityRow;
      this.page.show(new UIData(id));
      gd.activity.markOpened(id);
    }
  };
export const ActiveCrystalXunbaoPop = hostOf(CrystaleXunBaoAct);
export const XunBaoGZPop = hostOf(XunBaoGZPopAct);
