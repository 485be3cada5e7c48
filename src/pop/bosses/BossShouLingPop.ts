// Leaders of the wild: kinds of one or two, and the maps where they live.
import { cm, gd } from '../../globals.ts';
import { skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ChallengeRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Entry, Place } from './kinds.ts';
import { column, figure, figureName, isOffered, LeaderPage, PAGE, placeList, STAGE, stand } from './LeaderPage.ts';

const LEADERS = 6;
const ROWS = 12;

const BossShoulingSkin = skin(PAGE, {
  bg: stand(PAGE.height),
  scro: column(),
  // The tallest have horns.
  animation0: figure(92, 330),
  animation1: figure(244, 330),
  txt_name0: figureName(0, 360, 160),
  txt_name1: figureName(164, 360, 160),
  ...placeList(ROWS),
});
export class BossShouLingPop extends skinned(LeaderPage, BossShoulingSkin) {
  protected get figures() {
    return [
      [this.animation0, this.txt_name0],
      [this.animation1, this.txt_name1],
    ] as const;
  }
  /** One stands in the middle, two side by side. */
  protected override setmap(): void {
    super.setmap();
    const alone = splitNum(this.selectcfg?.showid, '#').length < 2;
    this.animation0.x = STAGE.x + (alone ? STAGE.width / 2 : 92);
    this.txt_name0.x = this.animation0.x - this.txt_name0.width / 2;
  }
  protected offered(): ChallengeRow[] {
    return Object.values(cm.bossTiaoZhan).filter((row): row is ChallengeRow => row?.type1 === LEADERS && isOffered(row));
  }
  protected entryOf({ type = 0, typeName = '', showid }: ChallengeRow): Entry {
    const { liveCount, totalCount } = gd.xuanShang.allCsNumData[type] ?? {};
    return { name: typeName, monster: splitNum(showid, '#')[0], note: totalCount ? `${liveCount}/${totalCount}` : undefined };
  }
  protected sorted(places: Place[]): Place[] {
    const first = splitNum(cm.global[GlobalId.leaderMapsFirst]?.value, '#');
    const leads = ({ mapId }: Place) => first.includes(mapId);
    return [...places.filter(leads), ...places.filter((place) => !leads(place))];
  }
}
