// The guild's beasts: members feed one until it can be called, then fight it.
import { rewardList } from '../../controls/cells.ts';
import { itemMarkup } from '../../controls/itemName.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { GuildBeastRow } from '../../tables/guilds.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIEffect } from '../../ui/marks.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { splitNum } from '../../utils/packed.ts';

const LOW = { monster: 3304, y: 240 };
const FEET = 200;
const SUMMONED = 1;

const ROW = { width: 190, height: 56 };
const UnionBossRenderSkin = skin(ROW, {
  bg: image('subtab', { ...ROW, grid: 8 }),
  txt_name: label('', { ...ROW, align: 'center', valign: 'middle', size: 17 }),
});
export class UnionBossRender extends skinned(Renderer<GuildBeastRow>, UnionBossRenderSkin) {
  protected override dataChanged(): void {
    this.txt_name.text = this.data.name;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
const BAR = { width: 335, height: 20 };
const UnionBossPopSkin = skin(
  { width: 848, height: 460 },
  {
    scro: scroller({ width: 202, height: 460 }, { beasts: list(UnionBossRender, { gap: 6 }) }),
    bg_stage: image('cell', { x: 212, width: 636, height: 310, grid: 8 }),
    grp_model: group({ x: 430, y: 50 }, { figure: monsterFigure({ x: 100, y: FEET }) }),
    txt_name: label('', { x: 212, y: 14, width: 636, align: 'center', size: 20, bold: true, color: 'heading' }),
    img_desc: button('', { x: 804, y: 12, width: 32, height: 32, up: 'help' }),
    bar: progressBar({ x: 362, y: 284, ...BAR }),
    txt_rewards: label('神兽掉落', { x: 226, y: 324, color: 'caption' }),
    rewards: rewardList({ x: 226, y: 352 }),
    txt_cost: label('', { x: 620, y: 350, width: 228, align: 'center' }),
    btn_fight: button('', { main: true, x: 664, y: 380, width: 140, height: 44 }),
  },
);
export class UnionBossPop extends skinned(UIBase, UnionBossPopSkin) {
  protected override myCreated(): void {
    this.beasts.items = Object.values(cm.unionBoss) as GuildBeastRow[];
    this.beasts.itemTap.on(() => this.choose());
    this.btn_fight.on(TP, () => this.act?.());
    this.img_desc.on(TP, () => showRules(TextId.guildBeasts));
    this.beasts.selectedIndex = 0;
  }
  private act: (() => void) | undefined;

  protected override refr(): void {
    this.bindSubject(gd.union, gd.bag);
    this.choose();
  }
  override update(id: Note): void {
    if (id === 'guildBeasts' || id === 'bag') this.showInfo();
  }
  private choose(): void {
    const { monsterId = 0, name } = this.beasts.selectedItem ?? {};
    this.txt_name.text = name;
    this.figure.y = monsterId === LOW.monster ? LOW.y : FEET;
    this.figure.stand(monsterId);
    this.showInfo();
  }
  private showInfo(): void {
    const row = this.beasts.selectedItem;
    const beast = row && gd.union.unionBossDic[row.id];
    this.act = undefined;
    this.btn_fight.visible = this.bar.visible = !!beast;
    if (!beast) return;
    const entry = String(cm.global[GlobalId.guildBeastFood]?.value ?? '').split('&')[this.beasts.selectedIndex];
    const [, itemId = 0, need = 0] = splitNum(entry, '#');
    const { state, process } = beast;
    const owned = gd.bag.getCount(itemId, { merge: true });
    this.txt_cost.markup = `${itemMarkup(itemId)} ${Html.share(owned, 1)}`;
    assign(this.bar, { maximum: need, value: Math.min(process, need), label: `${process}/${need}` });
    this.rewards.items = BoxUtil.getItemOrBox(String(row.showRewards));
    const [label, act] =
      state === SUMMONED
        ? ['进入副本', () => net.DuplicateModel.ins().fightBeast(row.id)]
        : process >= need
          ? ['召唤神兽', () => net.UnionModel.ins().callBeast(row.id)]
          : ['喂养神兽', () => net.UnionModel.ins().feedBeast(row.id)];
    const ready = state === SUMMONED || process >= need;
    this.btn_fight.label = label as string;
    this.act = act as () => void;
    this.txt_cost.visible = !ready;
    this.updateUIEff(this.btn_fight, ready ? UIEffect.BUTTON_EFF_RED : null);
  }
}
