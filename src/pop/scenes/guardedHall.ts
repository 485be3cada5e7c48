// Rewards that the boss of a map still has.
import type { Note } from '../../data/notifications.ts';
import type { Feature } from '../../features.ts';
import { cm, gd } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { splitNum } from '../../utils/packed.ts';
import { CountRowSkin, WIDTH } from './parts.ts';

export class H5BxwdRender extends skinned(Renderer<{ bossid: number }>, CountRowSkin) {
  protected override dataChanged(): void {
    const { bossid } = this.data;
    this.txt_name.text = '剩余奖励次数  :';
    this.txt_num.text = cm.getMonsterConfig(bossid) ? gd.boss.getLeftCount(bossid) : 0;
  }
}
const H5BxwdCtrlSkin = skin(ROOM, {
  bosses: list(H5BxwdRender, { x: 8, y: 10, width: WIDTH, height: 100, gap: 4, empty: '此地暂无首领' }),
});
export class H5BxwdCtrl extends skinned(UIBase, H5BxwdCtrlSkin) {
  protected override refr(): void {
    this.bindSubject(gd.xuanShang, gd.boss);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.draw();
  }
  private draw(): void {
    const entries = String(cm.global[GlobalId.hallBosses]?.value ?? '').split('|');
    const [, bosses] = entries.map((entry) => entry.split('&')).find(([map]) => Number(map) === gd.map.curMapId) ?? [];
    const [bossid] = splitNum(bosses, '#');
    this.bosses.items = bossid ? [{ bossid }] : [];
  }
}

export const scene: Feature = {
  scenePanels: { [T.BXWD]: () => new H5BxwdCtrl() },
};
