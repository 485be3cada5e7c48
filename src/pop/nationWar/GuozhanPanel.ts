// The map of the nation war: who holds each city, what happens there, and how the camps stand.
import type { CampRank } from '../../data/GuozhanData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { clock, gd, net } from '../../globals.ts';
import { Image } from '../../kit/image.ts';
import { Label } from '../../kit/label.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';

const [FIRST, LAST_HOME, MAIN, LAST] = [8001, 8007, 8008, 8043];
const PAGE = { width: 848, height: 460 };
const SLIDE = 300;
const RANKS = 218;
/** From the flag to the sign of what happens in a city: above its left tower, where nothing else is. */
const SIGN = { x: -19, y: 1 };
/** Cities stand in rows, each between those above it: the homes of the camps on their rim, the main city in the middle, and all others around it from within. */
const ROWS = [6, 7, 6, 5, 6, 7, 6];
const [ACROSS, DOWN] = [112, 62];
const RIM = [2, 12, 23, 36, 39, 30, 6];
const PLACES = ROWS.flatMap((count, row) =>
  Array.from({ length: count }, (_, at) => ({ x: PAGE.width / 2 + (at - (count - 1) / 2) * ACROSS, y: 36 + row * DOWN })),
);
const CENTRE = PLACES.length >> 1;
const fromCentre = (at: number) => Math.hypot((PLACES[at]?.x ?? 0) - PAGE.width / 2, 2 * ((PLACES[at]?.y ?? 0) - PAGE.height / 2));
const others = [...PLACES.keys()].filter((at) => at !== CENTRE && !RIM.includes(at)).sort((a, b) => fromCentre(a) - fromCentre(b) || a - b);
const placeOf = (city: number) => PLACES[[...RIM, CENTRE, ...others][city - FIRST] ?? 0] ?? { x: 0, y: 0 };
/** In the order of their numbers. */
const NAMES = [
  ...['咸阳', '郢都', '临淄', '蓟城', '邯郸', '大梁', '新郑', '皇城'],
  ...['函谷', '洛邑', '安邑', '晋阳', '长平', '宜阳', '宛城', '阳翟', '濮阳', '定陶', '陈留', '睢阳', '上党', '河内'],
  ...['雍城', '陈仓', '汉中', '武关', '上庸', '襄城', '寿春', '彭城', '琅琊', '即墨', '历下', '平原', '巨鹿', '中山', '代郡', '云中'],
  ...['雁门', '渔阳', '上谷', '辽西', '九原'],
];
/** Their flags bear the camp's letter. */
const isCapital = (city: number): boolean => city <= LAST_HOME || city === MAIN;
const CITIES = Array.from({ length: LAST - FIRST + 1 }, (_, i) => FIRST + i);

const ROW = { width: 202, height: 46 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const GuozhanRankRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_flag: image('', { x: 6, y: 3, width: 36, height: 40 }),
  txt_count: label('', { x: 46, width: 40, align: 'center', ...middle }),
  txt_score: label('', { x: 86, width: 78, align: 'center', color: 'heading', ...middle }),
  img_main: image('gz_emperor', { x: 168, y: 10 }),
});
export class GuozhanRankRender extends skinned(Renderer<CampRank>, GuozhanRankRenderSkin) {
  protected override dataChanged(): void {
    const { camp, cityCount, totalScore } = this.data;
    this.img_flag.source = `gz_f${camp}`;
    this.txt_count.text = cityCount;
    this.txt_score.text = totalScore;
    this.img_main.visible = camp === GuozhanPanel.mainCityBelong;
  }
}

const head = (text: string, x: number, width: number) => label(text, { x, y: 12, width, align: 'center', size: 14, color: 'caption' });
const GuozhanSkin = skin(PAGE, {
  bg: image('gz_map', PAGE),
  grp_keeps: group({}, {}),
  grp_cities: group({}, {}),
  eventGro: group({}, {}),
  img_here: image('gz_here', { visible: false }),
  btn_checkrank: button('国家排行', { x: 8, y: 8, width: 96, height: 34, size: 15 }),
  btn_gz: button('规 则', { x: 760, y: 8, width: 80, height: 34, size: 15 }),
  rankGro: group(
    { x: -RANKS, width: RANKS, height: PAGE.height, touchEnabled: true },
    {
      bg_rank: image('panel', { width: RANKS, height: PAGE.height, grid: 48 }),
      head0: head('国家', 14, 36),
      head1: head('城池', 54, 40),
      head2: head('积分', 94, 78),
      scro: scroller({ x: 8, y: 36, width: ROW.width, height: 372 }, { ranks: list(GuozhanRankRender, { gap: 4 }) }),
      btn_closerank: button('收 起', { x: 59, y: 416, width: 100, height: 34, size: 15 }),
    },
  ),
});
export class GuozhanPanel extends skinned(UIBase, GuozhanSkin) {
  /** The camp that holds the main city, 0 for none. */
  static mainCityBelong = 0;
  private readonly flags: Record<number, Image> = {};

  protected override myCreated(): void {
    this.crop((shape) => shape.rect(0, 0, PAGE.width, PAGE.height));
    for (const city of CITIES) {
      const { x, y } = placeOf(city);
      const keep = assign(new Image(), { source: city === MAIN ? 'gz_capital' : 'gz_city' });
      keep.position.set(x - (city === MAIN ? 26 : 15), y - (city === MAIN ? 16 : 2));
      const name = assign(new Label(), { text: NAMES[city - FIRST], size: 13, width: 80, align: 'center', stroke: 3 });
      name.position.set(x - 40, y + (city === MAIN ? 26 : 22));
      this.grp_keeps.addChild(keep, name);
      const flag = assign(new Image(), { name: `map_${city}` });
      if (isCapital(city)) flag.position.set(x - 12, y - (city === MAIN ? 52 : 34));
      else flag.position.set(x - 4, y - 22);
      this.flags[city] = this.grp_cities.addChild(flag);
    }
    this.btn_checkrank.on(TP, () => this.slide(true));
    this.btn_closerank.on(TP, () => this.slide(false));
    this.btn_gz.on(TP, () => showRules(TextId.warMap));
    this.asksAgain(() => this.ask());
  }
  private ask(): void {
    net.CountryModel.ins().askCities();
    net.CountryModel.ins().askCamps();
  }
  protected override refr(): void {
    this.bindSubject(gd.guozhan);
    clock.stopTweens(this.rankGro);
    this.rankGro.x = -RANKS;
    this.showButtons(false);
    this.updateCityInfo();
    this.updateCampRank();
    this.updateHere();
    this.ask();
  }
  override update(id: Note): void {
    if (id === 'warCities') this.updateCityInfo();
    if (id === 'warCamps') this.updateCampRank();
  }

  private slide(opens: boolean): void {
    const tapped = opens ? this.btn_checkrank : this.btn_closerank;
    tapped.touchEnabled = false;
    clock.stopTweens(this.rankGro);
    clock
      .tween(this.rankGro)
      .to({ x: opens ? 0 : -RANKS }, SLIDE)
      .call(() => this.showButtons(opens));
  }
  private showButtons(open: boolean): void {
    this.btn_checkrank.visible = !open;
    this.btn_closerank.visible = open;
    this.btn_checkrank.touchEnabled = this.btn_closerank.touchEnabled = true;
  }

  private updateCityInfo(): void {
    for (const flag of Object.values(this.flags)) flag.source = '';
    for (const icon of [...this.eventGro.children] as Image[]) icon.dispose();
    GuozhanPanel.mainCityBelong = 0;
    for (const { mapId, camp, event } of gd.guozhan.cityInfoList) {
      const flag = this.flags[mapId];
      if (!flag) continue;
      if (camp) flag.source = `${isCapital(mapId) ? 'gz_f' : 'gz_f_s'}${camp}`;
      if (mapId === MAIN) GuozhanPanel.mainCityBelong = camp;
      if (mapId <= LAST_HOME || !event) continue;
      const icon = assign(new Image(), { source: `gz_e${event}` });
      icon.position.set(flag.x + SIGN.x, flag.y + SIGN.y);
      this.eventGro.addChild(icon);
    }
    this.updateCampRank();
  }
  private updateCampRank(): void {
    this.ranks.items = [...gd.guozhan.campRankList].sort((a, b) => b.totalScore - a.totalScore);
  }
  /** Marks the city in which the player stands. */
  private updateHere(): void {
    const city = gd.map.curMapId;
    const flag = this.flags[city];
    const { img_here } = this;
    clock.stopTweens(img_here);
    img_here.visible = !!flag;
    if (!flag) return;
    const y = flag.y - 2;
    img_here.position.set(flag.x + (city <= LAST_HOME ? 17 : 10), y);
    const hop = () =>
      clock
        .tween(img_here)
        .to({ y: y + 10 }, 200)
        .to({ y: y + 5 }, 200)
        .to({ y: y + 10 }, 200)
        .to({ y }, 200)
        .wait(200)
        .call(hop);
    hop();
  }
}
