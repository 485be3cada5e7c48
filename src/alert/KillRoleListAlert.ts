// Whom the player could strike: players, heroes or beasts around, to be picked as the target.
import { assign } from '../engine/assign.ts';
import { clock, emIns, gd } from '../globals.ts';
import { Renderer } from '../kit/renderer.ts';
import { image, label, list, progressBar, radio, radioGroup, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import type { FighterObject, PlayerObject } from '../world/GameObject.ts';

const PERIOD = 1000;
const MINI_GAME_PERIOD = 2000;
const Tab = { role: 0, hero: 1, monster: 2 } as const;

const ROW = { width: 208, height: 48 };
const KillRoleItem2Skin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 10, y: 5, width: 130, size: 15 }),
  txt_lv: label('', { x: 140, y: 6, width: 58, size: 13, align: 'right', color: 'quiet' }),
  pro_hp: progressBar({ x: 10, y: 30, width: 188, height: 10 }),
});
export class KillRoleItem2 extends skinned(Renderer<FighterObject>, KillRoleItem2Skin) {
  protected override dataChanged(): void {
    const { name, level, truehp, maxHp } = this.data;
    this.txt_name.text = name;
    this.txt_lv.text = level ? `${level}级` : '';
    assign(this.pro_hp, { maximum: maxHp, value: truehp });
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const KillRoleListAlertSkin = popSkin(
  { title: '攻击目标', width: 240, height: 330 },
  {
    tabs: radioGroup(
      { x: 16, y: 52 },
      {
        btn_role: radio('玩家', Tab.role, { width: 66 }),
        btn_hero: radio('英雄', Tab.hero, { x: 71, width: 66 }),
        btn_monster: radio('怪物', Tab.monster, { x: 142, width: 66 }),
      },
    ),
    s1: scroller({ x: 16, y: 96, width: ROW.width, height: 220 }, { list: list(KillRoleItem2, { gap: 4 }) }),
  },
);
export class KillRoleListAlert extends skinned(PopUpBase, KillRoleListAlertSkin) {
  private timeKey = 0;
  /** The one that was picked. */
  private curUid: string | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.tabs.change.on((tab) => (tab === Tab.monster ? this.showMonsterInfo() : this.showOf(tab)));
    this.list.itemTap.on(({ uid }) => {
      this.curUid = uid;
      emIns.selectEntity(uid);
      const entity = emIns.getEntity(uid);
      if (entity && CommonUtils.checkIsCJ(entity)) emIns.firstPlayer?._entityAI?.workAt(entity);
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    this.showOf(gd.player.killMonsterSet ? Tab.monster : Tab.role);
  }
  showRoleInfo(): void {
    this.showOf(Tab.role);
  }
  showMonsterInfo(): void {
    this.showOf(Tab.monster);
  }
  private showOf(tab: number): void {
    this.curUid = undefined;
    this.list.selectedIndex = -1;
    this.tabs.selectedValue = tab;
    gd.player.killMonsterSet = tab === Tab.monster;
    this.draw();
    clock.clear(this.timeKey);
    this.timeKey = this.every(Logic.isMiniGame() ? MINI_GAME_PERIOD : PERIOD, () => this.draw());
  }
  private draw(): void {
    if (!emIns.firstPlayer) return;
    const found = FINDS[this.tabs.selectedValue]?.() ?? [];
    this.list.items = found;
    this.list.selectedIndex = found.findIndex(({ uid }) => uid === this.curUid);
  }
  override onResize(stageWidth: number, stageHeight: number): void {
    // Neither on the own character nor on the keys.
    this.position.set(stageWidth / 2 + 40, Math.max(8, (stageHeight - this.height) / 2 - 60));
  }
}

const living = ({ isDead, truehp }: FighterObject): boolean => !isDead && truehp > 0;
const own = ({ uid, userId }: PlayerObject): boolean => uid === gd.player.uid.toString() || userId?.toString() === gd.player.uid.toString();
const farFrom = ({ gridX, gridY }: FighterObject): number => {
  const { gridX: x = 0, gridY: y = 0 } = emIns.firstPlayer?.gameObject ?? {};
  return Math.max(Math.abs(gridX - x), Math.abs(gridY - y));
};
const FINDS: Record<number, () => FighterObject[]> = {
  [Tab.role]: () => Object.values(emIns.getAllPlayer()).flatMap(({ playerObject: one }) => (living(one) && !own(one) ? [one] : [])),
  // Heroes fight heroes.
  [Tab.hero]: () =>
    emIns.firstHero
      ? Object.values(emIns.getAllHero()).flatMap((hero) =>
          hero === emIns.firstHero || hero.fighterObject.isDead ? [] : [hero.fighterObject],
        )
      : [],
  [Tab.monster]: () =>
    Object.values(emIns.getAllMonster())
      .flatMap(({ fighterObject: one }) => (living(one) ? [one] : []))
      .sort((a, b) => farFrom(a) - farFrom(b)),
};
