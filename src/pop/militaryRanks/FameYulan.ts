// All levels of fame, with what each takes.
import { cm } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { FameRow } from '../../tables/wardrobe.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BADGE } from './FamePop.ts';

const [WIDTH, HEIGHT] = [380, 440];
const ROW = { width: WIDTH - 40, height: 52 };
const column = { width: ROW.width / 2, align: 'center' } as const;
const FameYulanRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_level: image('', { x: (ROW.width / 2 - 120) / 2, y: 6, width: 120, height: 40 }),
  txt_need: label('', { x: ROW.width / 2, y: 16, ...column, size: 16 }),
});
export class FameListItemRender extends skinned(Renderer<FameRow>, FameYulanRenderSkin) {
  protected override dataChanged(): void {
    const { needExp, level } = this.data;
    this.txt_need.text = needExp;
    this.img_level.source = ResUrl.url(level, BADGE);
    this.bg.visible = this.itemIndex % 2 === 0;
  }
}
const caption = { y: 54, ...column, color: 'caption' } as const;
const FameYulanSkin = popSkin(
  { title: '威望等级', width: WIDTH, height: HEIGHT },
  {
    txt_level: label('等级', { x: 20, ...caption }),
    txt_asked: label('所需威望', { x: WIDTH / 2, ...caption }),
    scro: scroller({ x: 20, y: 82, width: ROW.width, height: HEIGHT - 98 }, { levels: list(FameListItemRender) }),
  },
);
export class FameYulan extends skinned(PopUpBase, FameYulanSkin) {
  protected override refr(): void {
    super.refr();
    this.levels.items = Object.values(cm.fame).flatMap((row) => row ?? []);
  }
}
