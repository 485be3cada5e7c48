// The top bar of the touch layout: who the player is, life and magic, whom attacks may hit, and the effects that run.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, ncm, net, tipsManager, uim } from '../globals.ts';
import { Button } from '../kit/button.ts';
import type { ProgressBar } from '../kit/progress.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { ownBuffs } from './buffs/ownBuffs.ts';
import { FIGHT_MODES, nameOfMode } from './fightModes.ts';
import { grownTo } from './growth.ts';
import { H5HomeUIUpCtrlSkin } from './H5HomeUIUpCtrl.skin.ts';
import { Unfolding } from './line/Unfolding.ts';
import { place } from './places.ts';

const NATION_WAR = 188;

export class H5HomeUIUpCtrl extends skinned(UIBase, H5HomeUIUpCtrlSkin) {
  private modes: Unfolding | null = null;
  /** What each notification draws anew. */
  private readonly draws: { [id in Note]?: (payload?: unknown) => void } = {
    power: () => this.doPowerChange(),
    experienceDrawn: () => this.updateRoleBaseInfo(),
    playerRebirth: () => this.updateRoleBaseInfo(),
    level: () => {
      this.updateLv();
      this.showChips();
      // The protection of newcomers ends with it.
      this.showBuffNum();
    },
    head: () => this.showHeadImg(),
    life: () => this.showHp(),
    innerForce: () => this.showInter(),
    fightMode: () => this.changeMoshi(),
    buffCame: (buff) => this.isOwn(buff) && this.showBuffNum(),
    buffWent: (buff) => this.isOwn(buff) && this.showBuffNum(),
    ...Object.fromEntries(
      (['shownBuffCame', 'shownBuffWent', 'privilegeBuffs', 'privilegeBuff', 'privilegeCard', 'privilegeCards'] satisfies Note[]).map(
        (id) => [id, () => this.showBuffNum()],
      ),
    ),
  };

  protected override myCreated(): void {
    this.initUI();
    this.role_head.on(TP, () => uim.has(UIType.character) && uim.show(UIType.character, new UIData(undefined, 0)));
    this.modes = new Unfolding(this, this.msGro, () => this.btn_ms.toGlobal({ x: 0, y: this.btn_ms.height + 4 }));
    this.btn_ms.on(TP, () => this.showMoshi(!this.msGro.visible));
    this.btn_state.on(TP, () => uim.showOrHide(UIType.buffs));
    this.btn_recharge.on(TP, () => Logic.openPay());
    this.owns(this.luck.changed.on(() => this.row.arrange()));
  }
  private showChips(): void {
    this.btn_ms.visible = grownTo('modes');
    this.btn_state.visible = grownTo('modes') && uim.has(UIType.buffs) && ownBuffs().length > 0;
    this.btn_recharge.visible = grownTo('recharge') && uim.has(UIType.store) && Logic.mayBuy();
    this.row.arrange();
  }
  private initUI(): void {
    for (const { mode, name } of FIGHT_MODES) {
      const choice = assign(new Button(), {
        width: 64,
        height: 36,
        up: 'tip-plate',
        down: 'tip-plate-on',
        grid: 8,
        size: 14,
        label: name,
      });
      choice.on(TP, () => net.MapModel.ins().setFightMode(mode));
      this.choices.addChild(choice);
    }
    this.choices.arrange();
  }
  protected override refr(): void {
    this.luck.show();
    this.showChips();
    this.doPowerChange();
    this.updateRoleBaseInfo();
    this.changeMoshi();
    this.showHeadImg();
    this.showBuffNum();
    this.showHp();
    this.showInter();
    const { player, arpgInst, group, bag, stall, angler, surprise, operData, goalVipData, activity, expMedal } = gd;
    this.bindSubject(player, arpgInst, group, bag, stall, angler, surprise, operData, goalVipData, activity, expMedal);
  }
  override update(id: Note, payload?: unknown): void {
    this.draws[id]?.(payload);
  }
  private isOwn(buff: unknown): boolean {
    return !!emIns.firstPlayer && (buff as { entity?: unknown } | undefined)?.entity === emIns.firstPlayer;
  }

  private updateRoleBaseInfo(): void {
    this.updateLv();
  }
  protected updateLv(): void {
    this.txt_name.text = gd.player.roleName;
    this.txt_lv.text = `${Logic.getReinLvStr(gd.player.reinId)}${gd.player.level}级`;
  }
  private doPowerChange(): void {
    this.txt_power.text = `战力 ${Html.numToWan(gd.player.power)}`;
  }
  private showHeadImg(): void {
    const { career, sex } = gd.player;
    this.img_head.source = career ? `role-head${career}_${sex}` : '';
  }
  showBuffNum(): void {
    this.btn_state.label = `增益 ${ownBuffs().length}`;
    this.showChips();
  }
  private showHp(): void {
    const own = emIns.firstPlayer?.fighterObject;
    if (!own) return;
    fill(this.bar_hp, own.delayhp, own.maxHp);
    fill(this.bar_mp, own.delayMp, own.maxMp);
  }
  private showInter(): void {
    const own = emIns.firstPlayer?.fighterObject;
    if (!own) return;
    this.bar_inner.visible = own.maxInner > 0;
    fill(this.bar_inner, own.delayInner, own.maxInner);
  }

  private changeMoshi(): void {
    this.btn_ms.label = nameOfMode(gd.arpgInst.fightModel);
  }
  showMoshi(on: boolean): void {
    if (on && gd.map.config?.cls === NATION_WAR) ncm.err('该地图无法切换模式!');
    else if (on) {
      // What explains the button would lie on them.
      tipsManager.closeTip();
      this.modes?.open();
    } else this.modes?.fold();
  }
  override onResize(): void {
    this.position.copyFrom(place('head'));
  }
}

function fill(bar: ProgressBar, value: number, maximum: number): void {
  assign(bar, { maximum, value, label: maximum > 0 ? `${value}/${maximum}` : '' });
}
