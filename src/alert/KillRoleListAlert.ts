// Whom the player could strike: players, heroes or beasts around, to be picked as the target.
import { assign } from '../engine/assign.ts';
import { emIns, gd } from '../globals.ts';
import { place } from '../homeui/places.ts';
import { Renderer } from '../kit/renderer.ts';
import { image, label, list, progressBar, radio, radioGroup, scroller, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { Logic } from '../utils/Logic.ts';
import { checkContinue } from '../world/ai/targets.ts';
import type { FighterObject, MonsterObject, PlayerObject } from '../world/GameObject.ts';

const PERIOD = 1000;
const MINI_GAME_PERIOD = 2000;
const Tab = { role: 0, hero: 1, monster: 2 } as const;

const SIZE = { width: 242, height: 274 };
const ROW = { width: 214, height: 40 };
const KillRoleItem2Skin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 8, y: 3, width: 120, size: 15 }),
  txt_lv: label('', { x: 100, y: 5, width: 106, size: 13, align: 'right', color: 'quiet' }),
  pro_hp: progressBar({ x: 8, y: 25, width: 198, height: 8 }),
});
export class KillRoleItem2 extends skinned(Renderer<FighterObject>, KillRoleItem2Skin) {
  protected override dataChanged(): void {
    const { name, truehp, maxHp } = this.data;
    const level = levelOf(this.data);
    this.txt_name.text = name;
    this.txt_lv.text = `${level ? `${level}级 · ` : ''}${farFrom(this.data)}步`;
    assign(this.pro_hp, { maximum: maxHp, value: truehp });
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

const KillRoleListAlertSkin = popSkin(
  { title: '攻击目标', ...SIZE },
  {
    tabs: radioGroup(
      { x: 14, y: 48 },
      {
        btn_role: radio('玩家', Tab.role, { width: 68 }),
        btn_hero: radio('英雄', Tab.hero, { x: 73, width: 68 }),
        btn_monster: radio('怪物', Tab.monster, { x: 146, width: 68 }),
      },
    ),
    s1: scroller({ x: 14, y: 88, width: ROW.width, height: 174 }, { list: list(KillRoleItem2, { gap: 4, empty: '附近没有目标' }) }),
  },
);
export class KillRoleListAlert extends skinned(PopUpBase, KillRoleListAlertSkin) {
  /** The one that was picked. */
  private curUid: string | undefined;

  protected override myCreated(): void {
    super.myCreated();
    this.tabs.change.on((tab) => this.showOf(tab));
    this.list.itemTap.on(({ uid }) => {
      this.curUid = uid;
      emIns.selectEntity(uid);
    });
    this.every(Logic.isMiniGame() ? MINI_GAME_PERIOD : PERIOD, () => this.draw());
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.player);
    this.showOf(attackers() ?? Tab.monster);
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
    this.draw();
  }
  private draw(): void {
    if (!emIns.firstPlayer) return;
    const found = around(this.tabs.selectedValue);
    this.list.items = found;
    this.list.selectedIndex = found.findIndex(({ uid }) => uid === this.curUid);
  }
  /** Over the tasks, which wait: whoever picks a foe sees the fight. */
  override onResize(): void {
    const { x, y } = place('tasks');
    this.position.set(x, y);
  }
}

const living = ({ isDead, truehp }: FighterObject): boolean => !isDead && truehp > 0;
const own = ({ uid, userId }: PlayerObject): boolean => uid === gd.player.uid.toString() || userId?.toString() === gd.player.uid.toString();
/** Beasts have theirs in their row. */
const levelOf = (one: FighterObject): number => one.level || (one as MonsterObject).config?.showLevel || 0;
const farFrom = ({ gridX, gridY }: FighterObject): number => {
  const { gridX: x = 0, gridY: y = 0 } = emIns.firstPlayer?.gameObject ?? {};
  return Math.max(Math.abs(gridX - x), Math.abs(gridY - y));
};
const FINDS: Record<number, () => FighterObject[]> = {
  [Tab.role]: () => Object.values(emIns.getAllPlayer()).flatMap(({ playerObject: one }) => (own(one) ? [] : [one])),
  // Heroes fight heroes.
  [Tab.hero]: () =>
    emIns.firstHero ? Object.values(emIns.getAllHero()).flatMap((hero) => (hero === emIns.firstHero ? [] : [hero.fighterObject])) : [],
  // Herbs and the like are gathered, not fought.
  [Tab.monster]: () => Object.values(emIns.getAllMonster()).flatMap((one) => (checkContinue(one) ? [] : [one.fighterObject])),
};
/** The nearest first. */
const around = (tab: number): FighterObject[] => (FINDS[tab]?.() ?? []).filter(living).sort((a, b) => farFrom(a) - farFrom(b));
/** Where those stand with whom the player exchanges blows, beasts aside. */
const attackers = (): number | undefined => [Tab.role, Tab.hero].find((tab) => around(tab).some(({ uid }) => gd.arpgInst.isFoe(uid)));
