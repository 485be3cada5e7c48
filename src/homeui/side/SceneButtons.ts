// The buttons of the scene that the player is in, on both layouts: the way out, its rules, and what else it offers.
import { inBattle } from '../../data/battlefields.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { button, group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { grownTo } from '../growth.ts';
import { Unfolding } from '../line/Unfolding.ts';
import * as scenes from './scenes.ts';

/** Maps of these kinds: one with a buff to read about, and the nation war, which has a way out of its own. */
const MapKind = { buff: 55, war: 188 } as const;
const WAR_EXIT = 2001;
const small = { width: 64, height: 30, up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 };

const SceneButtonsSkin = skin(
  { width: 280, height: 30 },
  {
    row: group(
      { columns: Number.POSITIVE_INFINITY, gap: 6 },
      {
        btn_question: button('规 则', small),
        btn_buff: button('增 益', small),
        btn_bossInfo: button('首 领', small),
        // The last one: when it goes, no other takes its place under the finger.
        btn_exit: button('退 出', small),
      },
    ),
    buffGro: group(
      { width: 260, height: 96 },
      { img_buff: image('glass', { width: 260, height: 96, grid: 8 }), txt_des: label('', { x: 12, y: 10, width: 236, size: 14 }) },
    ),
  },
);
export class SceneButtons extends skinned(UIBase, SceneButtonsSkin) {
  private kind = scenes.NO_SCENE;
  private about: Unfolding | null = null;

  private get isWar(): boolean {
    return gd.map.config?.cls === MapKind.war;
  }
  protected override myCreated(): void {
    this.btn_exit.on(TP, () => {
      if (this.isWar) net.DeliverModel.ins().travel(WAR_EXIT);
      else scenes.leaveScene(this.kind);
    });
    this.btn_question.on(TP, () => uim.show(UIType.rules, new UIData(scenes.RULES[this.kind])));
    this.about = new Unfolding(this, this.buffGro, () => this.btn_buff.toGlobal({ x: 0, y: this.btn_buff.height + 4 }));
    this.btn_buff.on(TP, () => {
      this.txt_des.markup = cm.lang[TextId.startingTownStrength]?.text;
      this.about?.toggle();
    });
    this.btn_bossInfo.on(TP, () => {
      net.MapModel.ins().askBossTimes(gd.map.curMapId);
      uim.showOrHide(UIType.bossDetails);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.arpgInst, gd.player);
    this.showBosses();
  }
  override update(id: Note): void {
    // Others live on another map.
    if (id === 'mapEntered' && !gd.arpgInst.resumes) uim.hide(UIType.bossDetails);
    if (id === 'mapEntered' || id === 'scenePlay' || id === 'level') this.showBosses();
  }
  /** What a scene of this kind offers. */
  offer(kind: number): void {
    this.kind = kind;
    const leaves = !!scenes.EXITS[kind] || this.isWar;
    this.btn_exit.visible = leaves;
    this.btn_question.visible = scenes.RULES[kind] !== undefined;
    this.btn_buff.visible = leaves && gd.map.config?.cls === MapKind.buff;
    if (!this.btn_buff.visible) this.about?.fold();
    this.row.arrange();
  }
  /** They go with the panel when it is folded away. */
  shown(on: boolean): void {
    this.visible = on;
    if (!on) this.about?.fold();
  }
  private showBosses(): void {
    this.btn_bossInfo.visible = grownTo('bossDetails') && !inBattle() && uim.has(UIType.bossDetails) && !!cm.monzdxl[gd.map.curMapId];
    if (!this.btn_bossInfo.visible) uim.hide(UIType.bossDetails);
    this.row.arrange();
  }
}
