// The leaders of a lost land: how often a day each can still be won, and the way to it.
import { rewardList } from '../../controls/cells.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { recordLine } from './DragonShenXuanBoss.ts';
import { PAGE, showTitle, title, winsLeft } from './place.ts';

const LEADERS = 402;
/** Wherever they live, one title is theirs. */
const DEMONS = { name: '魔神', title: 403 };
const HEADS = 57;
/** So few stand far apart. */
const FEW = 4;
const [WIDE, NARROW] = [100, 6];
const MOST_DROPS = 10;

const CARD = { width: 150, height: 156 };
const DragonVillaBossItemSkin = skin(CARD, {
  bg: image('cell', { ...CARD, grid: 8 }),
  img_select: image('cell-on', { ...CARD, grid: 8, visible: false }),
  img_head: image('', { x: 30, y: 16, width: 90, height: 90 }),
  txt_name: label('', { y: 120, width: CARD.width, align: 'center', size: 16, color: 'heading' }),
});
class DragonVillaBossRender extends skinned(Renderer<number>, DragonVillaBossItemSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const monster = cm.getMonsterConfig(this.data);
    this.txt_name.text = monster?.name ?? '';
    this.img_head.source = monster ? ResUrl.url(monster.head, HEADS) : '';
  }
}

const DragonVillaBossSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_title: image('', title),
  txt_desc: label('', { y: 62, width: PAGE.width, align: 'center', size: 15, color: 'quiet' }),
  bosses: list(DragonVillaBossRender, { y: 90, columns: Number.POSITIVE_INFINITY }),
  txt_count: label('', { y: 250, width: PAGE.width, align: 'center', size: 17 }),
  drops: rewardList({ y: 280 }),
  btn_go: button('立即前往', { main: true, x: 349, y: 358, width: 150, height: 44 }),
});
export class DragonVillaBoss extends skinned(UIBase, DragonVillaBossSkin) {
  private chosen = 0;

  private get row(): ChallengeRow | undefined {
    return (this.opd.data as ChallengeRow | undefined) ?? cm.bossTiaoZhan[LEADERS];
  }
  protected override myCreated(): void {
    super.myCreated();
    this.bosses.choice.on((_id, index) => this.selectBoss(index));
    this.btn_go.on(TP, () => this.goTo());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss);
    const { type, typeName, showid, txt } = this.row ?? {};
    showTitle(this.img_title, typeName?.includes(DEMONS.name) ? DEMONS.title : type);
    this.txt_desc.markup = txt;
    const ids = splitNum(showid, '#');
    this.bosses.gap = ids.length < FEW ? WIDE : NARROW;
    this.bosses.items = ids;
    this.bosses.x = (PAGE.width - this.bosses.contentWidth) / 2;
    this.selectBoss(0);
  }
  override update(id: Note): void {
    if (id === 'dropsAdded') this.selectBoss(this.chosen);
  }
  private selectBoss(index: number): void {
    this.chosen = index;
    this.bosses.selectedIndex = index;
    const monsterId = this.bosses.items.source[index] ?? 0;
    this.txt_count.markup = recordLine(this.row?.type) ?? winsLeft(monsterId);
    this.drops.items = splitNum(cm.getMonsterConfig(monsterId)?.bossDrop, '#')
      .slice(0, MOST_DROPS)
      .map((itemId) => ({ itemId }));
    this.drops.x = (PAGE.width - this.drops.contentWidth) / 2;
  }
  /** Each leader has its own teleport, or all have one. */
  private goTo(): void {
    const delivers = splitNum(this.row?.deliver, '#');
    Logic.setOut(Logic.deliverToFindNpc(delivers[this.chosen] ?? delivers[0] ?? 0));
  }
}
