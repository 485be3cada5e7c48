// The rows of the boss window: what stands in a column on the left, and the places where a kind of leaders lives.
import { cm, gd } from '../../globals.ts';
import type { Button } from '../../kit/button.ts';
import { Renderer } from '../../kit/renderer.ts';
import type { Scroller } from '../../kit/scroller.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';

/** `monster` lends its head, `note` stands below the name; what is not `open` is grey. */
export type Entry = { name: string; monster?: number; note?: string | undefined; pinned?: boolean; open?: boolean };
const ENTRY = { width: 190, height: 56 };
const HEADS = 57;
const BossYeWaiLevelRenderSkin = skin(ENTRY, {
  btn: image('cell', { ...ENTRY, grid: 8 }),
  img_select: image('cell-on', { ...ENTRY, grid: 8, visible: false }),
  img_head: image('', { x: 6, y: 6, width: 44, height: 44 }),
  img_top: image('y_boss_img4', { x: 166, y: 6, width: 18, height: 18, visible: false }),
  txt_name: label('', { x: 58, y: 8, width: 126, size: 15 }),
  txt_note: label('', { x: 58, y: 31, width: 126, size: 13, color: 'quiet' }),
});
export class BossYeWaiLevelRender extends skinned(Renderer<Entry>, BossYeWaiLevelRenderSkin) {
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
  protected override dataChanged(): void {
    const { name, monster = 0, note = '', pinned = false, open = true } = this.data;
    this.img_head.source = ResUrl.url(cm.getMonsterConfig(monster)?.head ?? '', HEADS);
    this.txt_name.text = name;
    this.txt_name.color = open ? 'plain' : 'faded';
    this.txt_note.text = note;
    this.txt_name.y = note ? 8 : 18;
    this.img_top.visible = pinned;
  }
}

export type Place = { deliver: number; mapId: number; kind: ChallengeRow };
/** Where a kind lives, as far as the player may know of it. */
export function placesOf(kind: ChallengeRow): Place[] {
  const maps = splitNum(kind.mapid, '#');
  return splitNum(kind.deliver, '#')
    .map((deliver, i) => ({ deliver, mapId: maps[i] ?? 0, kind }))
    .filter(({ deliver }) => Logic.checkCondition(cm.deliver[deliver]?.showCondition));
}
export const isReachable = ({ deliver }: Place): boolean => Logic.checkCondition(cm.deliver[deliver]?.condition);

const PLACE = { width: 300, height: 35 };
const ShoulingMapRenderSkin = skin(PLACE, {
  bg: image('cell', { ...PLACE, grid: 8 }),
  txt_name: label('', { x: 12, width: 150, height: PLACE.height, valign: 'middle', size: 15 }),
  txt_count: label('', { x: 164, width: 44, height: PLACE.height, valign: 'middle', size: 14, color: 'quiet' }),
  txt_state: label('', { x: 150, width: 138, height: PLACE.height, align: 'right', valign: 'middle', size: 14 }),
});
/** A tap leads there. */
export class ShoulingMapRender extends skinned(Renderer<Place>, ShoulingMapRenderSkin) {
  private readonly left = new Countdown(
    this,
    (seconds) => {
      this.txt_state.text = DateUtil.getTimeStrHMS(seconds);
    },
    () => this.alive(),
  );
  private alive(): void {
    this.txt_state.text = '已刷新';
    this.txt_state.color = 'good';
  }
  protected override dataChanged(): void {
    const { deliver, mapId, kind } = this.data;
    const row = cm.deliver[deliver];
    const open = isReachable(this.data);
    this.txt_name.text = row?.name ?? '';
    this.txt_name.color = open ? 'plain' : 'faded';
    this.left.stop();
    this.txt_state.color = 'bad';
    this.txt_state.text = '';
    // Where several live, one of them may have fallen.
    const { count = 0, isAlive = 0 } = gd.xuanShang.mapMonsterNum[kind.type ?? 0]?.[mapId] ?? {};
    this.txt_count.text = open && count > 1 ? `${isAlive}/${count}` : '';
    if (!open) {
      this.txt_state.text = Logic.getDiscontentCondition(row?.condition);
      return;
    }
    // Of several the first one counts that can be fought.
    const times = splitNum(kind.showid, '#').flatMap((id) => gd.xuanShang.mapMonsterTime[mapId]?.[id] ?? []);
    if (times.length) this.left.until(Math.min(...times));
  }
}
/** Leads to the one of them who lives there, of several to whoever is back first, and into the fight. */
export function goTo({ deliver, mapId, kind }: Place): void {
  const backAt = (id: number) => gd.xuanShang.mapMonsterTime[mapId]?.[id] ?? 0;
  const there = splitNum(kind.showid, '#').filter((id) => cm.monzdxl[mapId]?.[id]);
  const [monster] = there.sort((a, b) => backAt(a) - backAt(b));
  Logic.leadTo(deliver, monster);
}

const STEP = 100;
/** The arrow under a list that is longer than its place. */
export function followMore(scro: Scroller, arrow: Button): void {
  arrow.visible = scro.scrollV < scro.maxV;
}

export const pageDown = (scro: Scroller): void => {
  scro.scrollV += STEP;
};
