import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { PROMPT, Prompt } from '../../homeui/Prompt.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, checkBox, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { MapPlayRow } from '../../tables/maps.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { goToBoss } from '../../utils/rules/bosses.ts';

const MET = 'good';
const WAITS = 82;
const THERE = 83;

const BossPromptDialogSkin = skin(PROMPT, {
  img_bg: image('card', { ...PROMPT, grid: 16, touchEnabled: true }),
  txt_title: label('复活提醒', { x: 14, y: 9, color: 'heading' }),
  btn_close: button('', { x: 168, y: 8, width: 28, height: 28, up: 'btn-close' }),
  txt_name: label('', { x: 10, y: 34, width: 184, align: 'center', size: 14 }),
  cbox_quiet: checkBox('本次登录不再提示', { x: 26, y: 58, size: 13 }),
  btn_go: button('前往挑战', { x: 46, y: 90, width: 112, height: 26 }),
});
/** Opens with the map of the boss; of several the greatest is shown. */
export class BossPromptDialog extends skinned(Prompt, BossPromptDialogSkin) {
  protected override get stays(): boolean {
    return true;
  }
  private mapId = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => this.doTouch());
    this.btn_close.on(TP, () => this.closeUI());
    this.cbox_quiet.selected = !gd.boss.isbossRemin;
    this.cbox_quiet.change.on((on) => {
      gd.boss.isbossRemin = !on;
    });
  }
  protected override refr(): void {
    super.refr();
    this.setInfoByMapId(Number(this.opd.data));
  }
  private rowOf(mapId: number): MapPlayRow | undefined {
    return gd.boss.arpgBossInfoDic[mapId]?.mapcfg ?? cm.mapPlay[mapId];
  }
  private setInfoByMapId(mapId: number): void {
    const rank = (id: number) => this.rowOf(id)?.nbValue ?? 0;
    if (!this.mapId || rank(mapId) > rank(this.mapId)) this.mapId = mapId;
    const row = this.rowOf(this.mapId);
    const name = cm.getMonsterConfig(row?.monsterId ?? 0)?.name ?? '';
    this.txt_name.markup = `${name}${Html.str('已复活', MET)}`;
    Object.assign(gd.boss, { mapPlayType: row?.mapType ?? 0, mapPlayId: this.mapId });
  }
  private doTouch(): void {
    const { mapPlayType, mapPlayId } = gd.boss;
    this.closeUI();
    goToBoss(mapPlayType, mapPlayId);
  }
  protected override closed(): void {
    super.closed();
    Object.assign(gd.boss, { mapPlayType: 0, mapPlayId: 0 });
  }
}

const ROW = { width: 410, height: 40 };
const BossRowSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_select: image('cell-on', { ...ROW, grid: 8, visible: false }),
  txt_name: label('', { x: 16, height: ROW.height, valign: 'middle' }),
  txt_num: label('', { x: 200, height: ROW.height, valign: 'middle', visible: false }),
  txt_time: label('', { x: 250, width: 144, height: ROW.height, align: 'right', valign: 'middle' }),
});
/** A boss by its monster, and how long until it is back. */
abstract class BossTimeRender extends skinned(Renderer<{ data: number }>, BossRowSkin) {
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_time.text = DateUtil.getTimeStrHMS(seconds);
    },
    () => this.there(),
  );
  /** Server seconds. */
  protected abstract get reliveTime(): number;

  doSelect(selected: boolean): void {
    this.img_select.visible = selected;
  }
  protected override selectedChanged(): void {
    this.doSelect(this.selected);
  }
  private there(): void {
    this.txt_time.text = '已复活';
    this.txt_time.style = THERE;
  }
  protected override dataChanged(): void {
    const { reliveTime, txt_name, txt_time } = this;
    const { name = '', showLevel = 0 } = cm.getMonsterConfig(this.data.data) ?? {};
    txt_name.markup = showLevel ? `${name} ${Html.met(`${showLevel}级`, gd.player.level >= showLevel)}` : name;
    txt_time.style = WAITS;
    this.left.until(reliveTime);
  }
}
export class TongYongBossRender extends BossTimeRender {
  protected get reliveTime(): number {
    return gd.arpgInst.mapComMonsterTime?.[this.data.data] ?? 0;
  }
}
export class KuafuBxgdBossRender extends BossTimeRender {
  protected get reliveTime(): number {
    return gd.xuanShang.mapMonster1Time[this.data.data]?.reliveTime ?? 0;
  }
}

const bossList = (Row: new () => BossTimeRender) =>
  popSkin(
    { title: '首领信息', width: 450, height: 256 },
    {
      txt_tip: label('点击boss信息即可自动前往', { y: 54, width: 450, align: 'center', size: 14, color: 'quiet' }),
      scro: scroller({ x: 20, y: 80, width: ROW.width, height: 160 }, { bossList: list(Row, { gap: 4 }) }),
    },
  );

/** `times` holds those that are shown, by monster. */
const bossDialog = (Row: new () => BossTimeRender, times: () => object | undefined) =>
  class extends skinned(PopUpBase, bossList(Row)) {
    protected override myCreated(): void {
      super.myCreated();
      this.bossList.itemTap.on(({ data }) => {
        const { curMapId: mapId } = gd.map;
        const row = cm.monzdxl[mapId]?.[data];
        if (!row) return;
        const { x, y } = row;
        Logic.venture({ mapId, x, y }, () => Logic.setOutToFight(x, y, data) && this.closeUI());
      });
    }
    protected override refr(): void {
      super.refr();
      this.bindSubject(gd.arpgInst);
      this.showList();
    }
    override update(id: Note): void {
      if (id === 'bossRevivals') this.showList();
    }
    private showList(): void {
      const there = times();
      if (there) this.bossList.items = Object.keys(there).map((id) => ({ data: Number(id) }));
    }
  };
/** The bosses of this map. */
export class TongYongBossDialog extends bossDialog(TongYongBossRender, () =>
  gd.map.config && gd.arpgInst.mapComMonsterTime ? cm.monzdxl[gd.map.curMapId] : undefined,
) {}
/** Those of the map across servers. */
export class KuafuBxgdBossDialog extends bossDialog(KuafuBxgdBossRender, () => gd.xuanShang.mapMonster1Time) {}
