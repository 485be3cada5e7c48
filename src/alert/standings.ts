// Standings and rewards of battles: each a list in a small window.
import { rewardList } from '../controls/cells.ts';
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { clock, cm, emIns, gd, zorlGame } from '../globals.ts';
import type { Label } from '../kit/label.ts';
import { Renderer } from '../kit/renderer.ts';
import { group, image, label, list, type Part, progressBar, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import type { Long } from '../net/Long.ts';
import { ItemCol } from '../tables/items.ts';
import type { ScoreRewardRow } from '../tables/shops.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { UIBase } from '../ui/UIBase.ts';
import { BoxUtil } from '../utils/BoxUtil.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';

const MET = 0x01f801;
const OWN = 158;
const OTHERS = 43;
const METALS = [0xffd24a, 0xdde4ee, 0xe0935a];

const middle = (height: number) => ({ height, valign: 'middle' }) as const;
const ground = (width: number, height: number) => image('cell', { width, height, grid: 8 });
type Heading = readonly [x: number, text: string];
/** Nobody needs them by name. */
const headingsOf = (headings: readonly Heading[]): Record<never, Part> =>
  Object.fromEntries(headings.map(([x, text], i) => [`head${i}`, label(text, { x, size: 14, color: 0xd7a53c })]));
/** A title, headings in their columns, and the rows below. */
const listPop = <T>(title: string, width: number, height: number, Row: new () => Renderer<T>, headings: readonly Heading[]) =>
  popSkin(
    { title, width, height },
    {
      heads: group({ x: 20, y: 54 }, headingsOf(headings)),
      scro: scroller({ x: 20, y: 80, width: width - 40, height: height - 98 }, { rows: list(Row, { gap: 4 }) }),
    },
  );

// Guilds that fight

type UnionRank = { rank: number; unionId: Long; unionName: string; score: number };
const WNFCRankItemRenderSkin = skin(
  { width: 340, height: 38 },
  {
    bg: ground(340, 38),
    txt_name: label('', { x: 16, ...middle(38) }),
    txt_score: label('', { x: 230, width: 94, align: 'right', ...middle(38) }),
  },
);
export class WNFCRankItemRender extends skinned(Renderer<UnionRank>, WNFCRankItemRenderSkin) {
  protected override dataChanged(): void {
    const { rank, unionId, unionName, score } = this.data;
    this.txt_name.text = `${rank}、${unionName}`;
    this.txt_score.text = score;
    this.txt_name.style = this.txt_score.style = gd.player.unionid.equals(unionId) ? OWN : OTHERS;
  }
}
/** Opens with the ranking; an empty one changes nothing. */
export class GangFightingWNFCRankDialog extends skinned(
  PopUpBase,
  listPop('行会排行', 380, 400, WNFCRankItemRender, [
    [16, '行会'],
    [290, '积分'],
  ]),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.arpgInst);
    this.showRanks(this.opd.data);
  }
  override update(id: Note, ranks?: unknown): void {
    if (id === 'guildFightRanking') this.showRanks(ranks);
  }
  private showRanks(ranks: unknown): void {
    if (Array.isArray(ranks) && ranks.length) this.rows.items = ranks as UnionRank[];
  }
}

const WNFCRewardItemRenderSkin = skin(
  { width: 480, height: 84 },
  { bg: ground(480, 84), txt_score: label('', { x: 16, ...middle(84) }), list: rewardList({ x: 200, y: 12 }) },
);
export class WNFCRewardItemRender extends skinned(Renderer<ScoreRewardRow>, WNFCRewardItemRenderSkin) {
  protected override dataChanged(): void {
    const { point, reward } = this.data;
    this.txt_score.markup = `积分达到${Html.str(point, MET)}可领取`;
    this.list.items = BoxUtil.getItemOrBox(reward);
  }
}
export class GangFightingWNFCRewardDialog extends skinned(PopUpBase, listPop('积分奖励', 520, 420, WNFCRewardItemRender, [])) {
  protected override refr(): void {
    super.refr();
    this.rows.items = Object.values(cm.gangFightingWNFCReward).flatMap((row) => (row?.reward ? [row] : []));
  }
}

// The atlas of monsters

type IllRank = { rank: number; name: string; value: number };
const RANK = { width: 240, height: 34 };
const TuJianRenderSkin = skin(RANK, {
  bg: ground(RANK.width, RANK.height),
  txt_rank: label('', { x: 4, width: 36, align: 'center', bold: true, ...middle(RANK.height) }),
  txt_name: label('', { x: 46, width: 120, size: 15, ...middle(RANK.height) }),
  txt_value: label('', { x: 166, width: 64, align: 'right', size: 15, color: 0xf7d187, ...middle(RANK.height) }),
});
export class TuJianRender extends skinned(Renderer<IllRank>, TuJianRenderSkin) {
  protected override dataChanged(): void {
    const { rank, name, value } = this.data;
    showRank(this.txt_rank, rank);
    this.txt_name.text = name;
    this.txt_value.text = Html.numToWan(value);
  }
}
const showRank = (target: Label, rank: number): void => {
  Object.assign(target, { text: rank, color: METALS[rank - 1] ?? 0x958d76 });
};
const RANKS_CHANGED: readonly Note[] = ['atlasGroups', 'atlasRanking'];
/** Stands beside the window of the atlas; opens with 1 for players, 2 for heroes. */
export class TuJianRankDialog extends skinned(
  PopUpBase,
  listPop('图鉴排行', RANK.width + 40, 340, TuJianRender, [
    [8, '排名'],
    [46, '名字'],
    [186, '战力'],
  ]),
) {
  private role = 1;
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.illustration);
    this.scro.bar = false;
    this.role = Number(this.opd.data) || 1;
    this.showRanks();
  }
  override update(id: Note, payload?: unknown): void {
    if (id === 'atlasRole') this.role = Number(payload);
    if (id === 'atlasRole' || RANKS_CHANGED.includes(id)) this.showRanks();
  }
  private showRanks(): void {
    const { IllRank } = gd.illustration;
    if (IllRank) this.rows.items = (this.role === 1 ? IllRank.rankData : IllRank.heroRankData).flatMap((one) => one ?? []);
  }
  override onResize(): void {
    this.position.set(Logic.getMiniGameSafeAreaTop(), 180);
  }
}

// Gods and demons

type WarRank = { rank: number; name: string; killCount?: number; score: number };
const WAR = { width: 500, height: 44 };
const ShenMoOverRenderRenderSkin = skin(WAR, {
  bg: ground(WAR.width, WAR.height),
  txt_rank: label('', { x: 8, width: 52, align: 'center', ...middle(WAR.height) }),
  img_rank: image('', { x: 16, y: 4, width: 36, height: 36 }),
  txt_name: label('', { x: 90, width: 180, ...middle(WAR.height) }),
  txt_kill: label('', { x: 280, width: 80, align: 'center', ...middle(WAR.height) }),
  txt_score: label('', { x: 390, width: 96, align: 'center', color: 0xf7d187, ...middle(WAR.height) }),
});
export class ShenMoOverRender extends skinned(Renderer<WarRank>, ShenMoOverRenderRenderSkin) {
  protected override dataChanged(): void {
    const { rank, name, killCount = 0, score } = this.data;
    const first = rank <= METALS.length;
    this.img_rank.source = first ? `acti_rank${rank}` : '';
    this.txt_rank.text = first ? '' : rank;
    this.txt_name.text = name;
    this.txt_kill.text = killCount;
    this.txt_score.text = score;
  }
}
/** How the war has ended. */
export class ShenMoOverDialog extends skinned(
  PopUpBase,
  listPop('神魔大战', 540, 440, ShenMoOverRender, [
    [18, '排名'],
    [90, '名字'],
    [304, '击杀'],
    [420, '积分'],
  ]),
) {
  protected override modal = true;
  protected override refr(): void {
    super.refr();
    this.rows.items = gd.arpgInst.shenmoRankData;
  }
}

// Strongholds

const SITE = { width: 480, height: 44 };
/** Points a minute for each of its points. */
const MINUTE = 12;
const XianDaoStrongholdRenderSkin = skin(SITE, {
  bg: ground(SITE.width, SITE.height),
  txt_name: label('', { x: 16, width: 110, ...middle(SITE.height) }),
  txt_time: label('', { x: 130, width: 120, ...middle(SITE.height) }),
  txt_gs: label('', { x: 260, width: 130, ...middle(SITE.height) }),
  txt_go: label('', { x: 410, ...middle(SITE.height), touchEnabled: true }),
});
export class XianDaoStrongholdRender extends skinned(Renderer<number>, XianDaoStrongholdRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.txt_go.markup = Html.str('前往', MET, true);
    this.txt_go.on(TP, () => {
      const row = cm.xiandao[this.data];
      if (row) gd.map.gotoStagePoint(row.posX, row.posY);
    });
  }
  protected override dataChanged(): void {
    const row = cm.xiandao[this.data];
    const owner = gd.xdRace.XdRaceInfo[this.data];
    if (!row) return;
    Object.assign(this.txt_name, { text: row.name, color: Number.parseInt(row.coulour, 16) });
    this.txt_time.text = `${MINUTE * (row.score ?? 0)}分/每分钟`;
    this.txt_gs.text = owner?.state === TAKEN ? owner.unionName : '无归属';
  }
}
const TAKEN = 2;
export class XianDaoStrongholdAlert extends skinned(
  PopUpBase,
  listPop('据点信息', 520, 380, XianDaoStrongholdRender, [
    [16, '据点'],
    [130, '积分'],
    [260, '归属'],
  ]),
) {
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.xdRace);
    this.update('raceStrongholds');
  }
  override update(id: Note): void {
    if (id === 'raceStrongholds') this.rows.items = Object.keys(cm.xiandao).map(Number);
  }
}

const XianDaoProgressSkin = skin({ width: 200, height: 18 }, { img_pro: progressBar({ width: 200, height: 18, maximum: 1 }) });
/** Over the player while a stronghold is being taken; opens with its state. */
export class XianDaoProgress extends skinned(UIBase, XianDaoProgressSkin) {
  private ticks = 0;
  protected override refr(): void {
    super.refr();
    const { cfgId, occupyTime } = this.opd.data as { cfgId: number; occupyTime: Long };
    const end = occupyTime.toNumber();
    const whole = (cm.xiandao[cfgId]?.time ?? 0) * 1000;
    clock.clear(this.ticks);
    const draw = () => {
      const left = end - DateUtil.serverNow();
      this.img_pro.value = whole ? 1 - left / whole : 1;
      if (left <= 0) clock.clear(this.ticks);
    };
    if (end > DateUtil.serverNow()) this.ticks = this.every(1000 / 30, draw);
    draw();
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    const figure = emIns.firstPlayer?.display;
    if (figure) {
      const { x, y } = zorlGame.offsetView.toLocal(figure.getGlobalPosition());
      this.position.set(x - this.width / 2, y - 20 - 250);
    } else this.position.set((stageWidth - this.width) / 2, (stageHeight - this.height) / 5);
  }
}

// Help in the guild

export const assistType = { emjt: 2, wzad: 10 } as const;
const KINDS: Record<number, string> = { [assistType.emjt]: '恶魔祭坛', [assistType.wzad]: '王者暗殿' };
/** "kind#item#times a day", joined by "&". */
const RENOWN = 16803;
type Assist = { itemId: number; name: string; nowCount: number; maxCount: number };
const AssistRewardRenderSkin = skin(
  { width: 340, height: 40 },
  {
    bg: ground(340, 40),
    txt_name: label('', { x: 16, ...middle(40) }),
    txt_num: label('', { x: 240, width: 84, align: 'right', ...middle(40) }),
  },
);
export class AssistRewardRender extends skinned(Renderer<Assist>, AssistRewardRenderSkin) {
  protected override dataChanged(): void {
    const { itemId, name, nowCount, maxCount } = this.data;
    const item = cm.item[itemId];
    this.txt_name.text = item ? `${item[ItemCol.name]}(${name})` : '';
    this.txt_num.text = item ? `${nowCount}/${maxCount}` : '';
  }
}
/** What helping others has brought today. */
export class AssistRewardDialog extends skinned(PopUpBase, listPop('协助奖励', 380, 260, AssistRewardRender, [])) {
  protected override refr(): void {
    super.refr();
    this.rows.items = String(cm.global[RENOWN]?.value ?? '')
      .split('&')
      .map((entry) => splitNum(entry, '#'))
      .map(([kind = 0, itemId = 0, maxCount = 0]) => ({
        itemId,
        name: KINDS[kind] ?? '',
        nowCount: gd.union.renownList[kind] ?? 0,
        maxCount,
      }));
  }
}
