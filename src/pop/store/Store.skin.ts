import { purse } from '../../controls/purse.ts';
import { button, image, list, scroller, skin } from '../../kit/skin.ts';
import { StoreItemRender } from './StoreItemRender.ts';

const storeSkin = (height: number) =>
  skin(
    { width: 848, height },
    {
      purse: purse({ y: 2 }),
      btn_get: button('', { x: 708, width: 140 }),
      line: image('line', { y: 42, width: 848, height: 2 }),
      scroll: scroller({ y: 50, width: 848, height: height - 50 }, { storeList: list(StoreItemRender, { columns: 3, gap: 10 }) }),
    },
  );
export const StorePopSkin = storeSkin(460);
/** Below the tabs of a page. */
export const StoreTabSkin = storeSkin(418);
