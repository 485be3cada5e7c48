// What the game's makers have to say.
import { image, label, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Lang } from '../../utils/Lang.ts';

const FuliPopAnnouncementSkin = skin(
  { width: 848, height: 418 },
  {
    bg: image('cell', { height: 418, grid: 8 }),
    scro: scroller({ x: 24, y: 20, height: 378 }, { txt_desc: label('', { lineHeight: 28 }) }),
  },
);
export class FuliPopAnnouncement extends skinned(UIBase, FuliPopAnnouncementSkin) {
  /** Beside a menu there is less. */
  protected readonly room: number = 848;

  protected override myCreated(): void {
    super.myCreated();
    this.bg.width = this.room;
    this.scro.width = this.room - 40;
    this.txt_desc.width = this.room - 64;
  }
  protected override refr(): void {
    super.refr();
    this.txt_desc.markup = Lang.getId(TextId.announcements) || '暂无公告';
    this.scro.scrollV = 0;
  }
}
