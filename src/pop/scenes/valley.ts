// The escorts' valley beside the scene: what is left to earn, or the own cart on its way.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T, VALLEY } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { CountRowSkin, line, small, WIDTH } from './parts.ts';

const KINDS = { own: [403, 402, 401], cross: [409, 408, 407] } as const;
type Count = { text: string; num: number };
export class H5YsValleyRender extends skinned(Renderer<Count>, CountRowSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.text;
    this.txt_num.text = this.data.num;
  }
}
const H5YsValleyCtrlSkin = skin(ROOM, {
  scro: scroller(
    { x: 8, y: 6, width: WIDTH, height: 150 },
    {
      rows: label('今日奖励次数', { size: 14, color: 'caption' }),
      list_count: list(H5YsValleyRender, { y: 20, gap: 2 }),
      txt_killed: label('已击杀首领', { y: 134, size: 14, color: 'caption', visible: false }),
      list_num: list(H5YsValleyRender, { y: 154, gap: 2, empty: '' }),
    },
  ),
});
export class H5YsValleyCtrl extends skinned(UIBase, H5YsValleyCtrlSkin) {
  private get cross(): boolean {
    return gd.map.curMapId === VALLEY.cross;
  }
  protected override myCreated(): void {
    this.touchEnabled = true;
    this.on(TP, () => uim.showOrHide(UIType.crossHub));
  }
  protected override refr(): void {
    this.bindSubject(gd.xuanShang, gd.boss);
    net.XuanshangModel.ins().ask(this.cross ? 407 : 401);
    this.showCounts();
    this.showKilled();
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.showCounts();
    if (id === 'leadersKilled') this.showKilled();
  }
  private opens(kind: number): boolean {
    return Logic.checkCondition(cm.bossTiaoZhan[kind]?.openCondition);
  }
  private showCounts(): void {
    const kinds = (this.cross ? KINDS.cross : KINDS.own).filter((kind) => cm.bossTiaoZhan[kind] && this.opens(kind));
    this.list_count.items = kinds.map((kind) => ({ text: cm.bossTiaoZhan[kind]?.typeName ?? '', num: gd.boss.getYsValleyCount(kind) }));
  }
  private showKilled(): void {
    const killed = gd.xuanShang.typeNumData[this.cross ? 407 : 401];
    if (!killed) return;
    const greatest = this.cross ? 409 : 403;
    const from = cm.bossTiaoZhan[greatest] && !this.opens(greatest) ? 1 : 0;
    this.list_num.items = killed
      .slice(from)
      .map(({ monsterId, count }) => ({ text: cm.getMonsterConfig(monsterId)?.name ?? '', num: count }));
    this.txt_killed.visible = this.list_num.items.length > 0;
  }
}

const HomeYaBiaoCtrlSkin = skin(ROOM, {
  txt_head: line(8, { align: 'center', bold: true, size: 16, color: 'heading' }),
  txt_told: line(40, { align: 'center', lineHeight: 22 }),
  btn_go: small('寻找镖车', 50, 96),
});
export class HomeYaBiaoCtrl extends skinned(UIBase, HomeYaBiaoCtrlSkin) {
  protected override myCreated(): void {
    this.btn_go.on(TP, () => gd.yabiao.escort());
  }
  protected override refr(): void {
    this.bindSubject(gd.yabiao);
    const { emsId, emsIdKf, emsType } = gd.yabiao;
    this.txt_head.text = cm.biaoche[emsType === 2 ? emsIdKf : emsId]?.name ?? '镖车';
    this.txt_told.text = '护送途中，不要离镖车太远\n镖车会停下等你';
  }
}

export const scene: Feature = {
  scenePanels: { [T.ysValley]: () => new H5YsValleyCtrl(), [T.escort]: () => new HomeYaBiaoCtrl() },
};
