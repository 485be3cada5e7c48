// Overlords in groups, each with its time to come back and what it may leave; those pinned stand on top.
import { rewardList } from '../../controls/cells.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { image, label, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { reliveSeconds } from '../../utils/rules/bosses.ts';
import type { Entry, Place } from './kinds.ts';
import { column, figure, figureName, isOffered, LeaderPage, PAGE, placeList, stand } from './LeaderPage.ts';

const FIRST = 1;
const ROWS = 6;
const KINDS = 1;
const TOP = 42;

const group = (value: number) =>
  radio('', value, { x: (value - 1) * 116, width: 110, height: 34, up: 'subtab', down: 'subtab-on', visible: false });
const BossZhizunSkin = skin(PAGE, {
  bg: stand(PAGE.height - TOP, TOP),
  occupation: radioGroup({}, { btn_1: group(1), btn_2: group(2), btn_3: group(3), btn_4: group(4) }),
  scro: column(TOP),
  // The tallest have horns.
  animation: figure(168, 306, 0.84),
  txt_name: figureName(0, 346, 336),
  img_pin: image('y_boss_img5', { x: 496, y: 52, width: 28, height: 28, touchEnabled: true }),
  txt_time: label('', { x: 200, y: 378, width: 336, align: 'center', size: 15 }),
  ...placeList(ROWS),
  txt_rewards: label('奖励预览', { x: 546, y: 258, size: 16, color: 'heading' }),
  rewards: rewardList({ x: 546, y: 286, columns: 4 }),
});
export class BossZhizunPop extends skinned(LeaderPage, BossZhizunSkin) {
  private selectRadioValue = FIRST;

  protected get figures() {
    return [[this.animation, this.txt_name]] as const;
  }
  protected override myCreated(): void {
    super.myCreated();
    this.occupation.change.on((value) => this.radioClickHandler(value));
    this.img_pin.on(TP, () => this.oncheck());
  }
  protected override refr(): void {
    this.showGroups();
    this.occupation.selectedValue = this.selectRadioValue = FIRST;
    super.refr();
  }
  protected override conditionsChanged(): void {
    this.showGroups();
    super.conditionsChanged();
  }
  private showGroups(): void {
    const names = String(cm.global[GlobalId.overlordNames]?.value ?? '').split('&');
    String(cm.global[GlobalId.overlordConditions]?.value ?? '')
      .split('&')
      .forEach((entry, i) => {
        const [value, condition] = entry.split('#');
        const button = [...this.occupation.buttons].find((one) => one.value === Number(value));
        if (button) assign(button, { label: names[i]?.split('#')[1] ?? '', visible: Logic.checkCondition(condition) });
      });
  }
  private radioClickHandler(value: number): void {
    this.selectRadioValue = value;
    this.selectnum = 0;
    this.scro_map.scrollV = 0;
    this.shown = [];
    this.setlist();
    this.ask();
  }
  private get isPinned(): boolean {
    return !!gd.xuanShang.shoulingtopdic[this.selectcfg?.type ?? 0];
  }
  private oncheck(): void {
    if (this.selectcfg) net.XuanshangModel.ins().pin(KINDS, this.selectcfg.type, !this.isPinned);
  }
  protected offered(): ChallengeRow[] {
    const rows = Object.values(cm.bossTiaoZhan).filter(
      (row): row is ChallengeRow => row?.type1 === this.selectRadioValue && isOffered(row),
    );
    const { shoulingtoparr, shoulingtopdic } = gd.xuanShang;
    const pinned = shoulingtoparr.flatMap((type) => rows.find((row) => row.type === type) ?? []);
    return [...pinned, ...rows.filter(({ type = 0 }) => !shoulingtopdic[type])];
  }
  protected entryOf({ type = 0, typeName = '', showid }: ChallengeRow): Entry {
    const living = gd.xuanShang.allCsNumData[type]?.liveCount;
    return {
      name: typeName,
      monster: splitNum(showid, '#')[0],
      note: living === undefined ? undefined : living ? '已刷新' : '未刷新',
      pinned: !!gd.xuanShang.shoulingtopdic[type],
    };
  }
  protected sorted(places: Place[]): Place[] {
    return places;
  }
  protected override setmap(): void {
    super.setmap();
    this.setmodel();
  }
  private setmodel(): void {
    const { showid, showReward, mark } = this.selectcfg ?? {};
    const minutes = Math.ceil(reliveSeconds(splitNum(showid, '#')[0] ?? 0) / 60);
    this.txt_time.text = this.selectcfg ? `复活时间：${minutes}分钟` : '';
    this.rewards.items = splitNum(showReward, '#').map((itemId) => ({ itemId, count: 0, param: mark }));
    this.img_pin.source = this.isPinned ? 'y_boss_img4' : 'y_boss_img5';
    this.img_pin.visible = !!this.selectcfg;
  }
}
