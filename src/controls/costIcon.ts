// The small icon of something that is paid or used up; it shows the item's tooltip.
import type { FederatedPointerEvent } from 'pixi.js';
import { GridFactory } from '../data/items/GridFactory.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm, tipsManager } from '../globals.ts';
import { Image } from '../kit/image.ts';
import { Capability } from '../shell/Capability.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';

export function costIcon(itemId: number): Image {
  const icon = assign(new Image(), { source: CommonUtils.getMoneyIcon(itemId), width: 20, height: 20, touchEnabled: true });
  const type = cm.item[itemId]?.[ItemCol.kind] === ItemKind.equipment ? 0 : 1;
  const show = ({ global }: FederatedPointerEvent) => {
    tipsManager.closeTip();
    tipsManager.showTips(type, GridFactory.createItemGridVo(itemId), undefined, global.x, global.y);
  };
  if (Capability.mobileUI) {
    icon.on(TP, (event) => {
      event.stopPropagation();
      show(event);
    });
    return icon;
  }
  let hide = () => {};
  icon.on('pointerover', (event) => {
    show(event);
    // The icon may go while the pointer rests on it.
    hide = icon.owns(() => tipsManager.closeTip());
  });
  icon.on('pointerout', () => hide());
  return icon;
}
