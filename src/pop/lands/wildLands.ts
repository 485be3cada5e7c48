// The three places of the wild lands: what lies there, and the way.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { splitNum } from '../../utils/packed.ts';
import { goTo, PAGE, showTitle, title, winsLeft } from './place.ts';

const WildSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_title: image('', title),
  grp_left: group({ x: 90, y: 150 }, {}),
  grp_right: group({ x: 390, y: 150 }, {}),
  figure: monsterFigure({ x: 240, y: 340 }),
  txt_desc: label('', { x: 500, y: 96, width: 320, size: 17, lineHeight: 28 }),
  txt_line: label('', { x: 500, y: 176, width: 320, size: 17 }),
  rewards: rewardList({ x: 500, y: 226 }),
  btn_go: button('立即前往', { main: true, x: 557, y: 346, width: 150, height: 44 }),
});
abstract class WildPage extends skinned(UIBase, WildSkin) {
  protected abstract readonly fallback: number;

  protected get row(): ChallengeRow | undefined {
    return (this.opd.data as ChallengeRow | undefined) ?? cm.bossTiaoZhan[this.fallback];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.btn_go.on(TP, () => goTo(this.row));
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss);
    const { type, txt, showReward = '' } = this.row ?? {};
    showTitle(this.img_title, type);
    this.txt_desc.markup = txt?.split('#')[0];
    this.figure.stand(this.leader);
    this.update('dropsAdded');
    this.rewards.items = showReward.split('&').map((entry) => ({ itemId: splitNum(entry, '#')[0] ?? 0 }));
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.txt_line.markup = winsLeft(this.leader);
  }
  private get leader(): number {
    return splitNum(this.row?.showid, '#')[0] ?? 0;
  }
}
export class MHBingZhong extends WildPage {
  protected override readonly fallback = 410;
  protected override refr(): void {
    super.refr();
    loopEffect(this.grp_left, 'mh1_eff', true, -80, -50);
    loopEffect(this.grp_right, 'mh2_eff', true, -80, -50);
  }
}
export class MHBaoKu extends WildPage {
  protected override readonly fallback = 411;
}
export class MHDunvek extends WildPage {
  protected override readonly fallback = 412;
}
