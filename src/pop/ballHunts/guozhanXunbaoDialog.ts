// The warrior cards that a pool can give.
import type { FederatedPointerEvent } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, tipsManager } from '../../globals.ts';
import { image, list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { fitPrizes } from '../../ui/fitPrizes.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { WarriorSjRender } from '../warriors/CardFace.ts';

const CARDS = 7;
const [ITEM_TIP, FROM] = [1, 26];

const runs = (id: number): boolean => {
  const row = cm.activitys[id];
  return !!row && ActivityTimeUtil.checkActivityState(row);
};
export function cardsOf(pool: number): { itemId: number; level: number; star: number }[] {
  const source = Object.values(cm.fortreasures).find(
    (row) => row?.type === CARDS && row.pool === pool && Logic.checkCondition(row.condition) && (!row.activityId || runs(row.activityId)),
  );
  const cards = source ? (BoxUtil.getBoxList(source.showBoxid) ?? []) : [];
  return cards.map(({ itemId = 0 }) => ({ itemId, level: 1, star: 1 }));
}

/** A tap, or the resting pointer, tells about the card. */
export class WarriorSjRender1 extends WarriorSjRender {
  protected override createChildren(): void {
    super.createChildren();
    assign(this as WarriorSjRender1, { touchEnabled: true, cursor: 'pointer' });
    const tell = ({ global }: FederatedPointerEvent) =>
      tipsManager.showTips(ITEM_TIP, { itemId: this.data?.itemId }, FROM, global.x, global.y);
    if (Capability.mobileUI) this.on(TP, tell);
    else {
      this.on('pointerover', tell);
      this.on('pointerout', () => tipsManager.closeTip());
    }
  }
  protected override selectedChanged(): void {
    this.onClickBol(this.selected);
  }
}
const xunbaoGZRewardSkin = popSkin(
  {},
  {
    img_title: image('', { x: 380, y: 12, width: 120, height: 30 }),
    scro: scroller(
      { x: 20, y: 58, width: 844, height: 456 },
      { list_card: list(WarriorSjRender1, { columns: 6, gap: 8, virtual: false }) },
    ),
  },
);
export class guozhanXunbaoDialog extends skinned(PopCommon, xunbaoGZRewardSkin) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xunbao, gd.activity);
    const pool = this.opd.num(0);
    if (!this.opd.data && !pool) return;
    this.img_title.source = pool === 2 ? 'gzxb_txt_lj' : 'gzxb_txt_mj';
    this.list_card.items = cardsOf(pool);
    fitPrizes(this, this.scro, this.list_card, 456);
  }
}
