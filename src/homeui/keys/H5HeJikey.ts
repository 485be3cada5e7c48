// The rage key: casts the combined skill of player and hero, and shows how far the rage has grown.
import { assign } from '../../engine/assign.ts';
import { grey } from '../../engine/filters.ts';
import { GlyphText } from '../../engine/glyphs.ts';
import { TP } from '../../engine/touch.ts';
import { clock, cm, gd } from '../../globals.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { constants } from '../../shell/constants.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { loopEffect } from '../../ui/loopEffect.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import type { HomeUIDownBase } from '../HomeUIDownBase.ts';
import { openPiece } from '../layout.ts';
import { grownRage, rageLeft, ragePicture } from './rage.ts';

const SKILL_ICON = 9;

const H5HeJikeySkin = skin(
  { width: 78, height: 74 },
  {
    img_bg: image('sk_hjd_bg', { width: 78, height: 74 }),
    allGroup: group(
      {},
      { img_icon: image('', { x: 10, y: 8, width: 58, height: 58 }), img_cd: image('', { width: 78, height: 74, visible: false }) },
    ),
    /** Its name, or how strong its second stroke is. */
    txt_double: label('', { y: 58, width: 78, align: 'center', size: 12, color: 'heading' }),
  },
);

export class H5HeJikey extends skinned(UIBase, H5HeJikeySkin) {
  private readonly txt_cd = assign(new GlyphText(), { font: 'y_h_jncd_', visible: false });
  private txtCDTimer = 0;
  wasGesture = () => false;

  protected override myCreated(): void {
    this.pivot.set(39, 37);
    this.touchEnabled = true;
    this.touchChildren = false;
    this.addChild(this.txt_cd);
    this.owns(() => clock.clear(this.txtCDTimer));
    const press = (size: number) => () => this.scale.set(size);
    this.on('pointerdown', press(0.9)).on('pointerup', press(1)).on('pointerupoutside', press(1));
    this.on(TP, () => this.wasGesture() || this.onClick());
  }
  protected override refr(): void {
    this.setInfo();
  }

  /** Another combined skill, or another level of it. */
  setInfo(): void {
    if (!this.isInit()) return;
    const skill = cm.skill[gd.skill.hejiskillID];
    const learned = skill && gd.skill.roleSkillObject.skillDic[skill.id];
    this.img_icon.source = skill ? ResUrl.url(skill.icon, SKILL_ICON) : '';
    this.allGroup.visible = !!learned?.level;
    const special = learned?.skillSpecIds.map((id) => constants.heji_skillspecial.indexOf(id)).find((place) => place >= 0);
    this.txt_double.text = special === undefined ? '合击' : `双倍LV.${special + 1}`;
    this.startOwnCD();
  }
  /** Without a hero it has no place on the pages; on the dial it always has one. */
  updateByChangePos(dial: boolean): void {
    this.rotation = dial ? 90 : 0;
    this.visible = dial || Logic.haveHero();
  }

  startOwnCD(): void {
    if (!this.isInit()) return;
    if (gd.player.nuqiInfo) this.startCD();
    else this.showReady(false);
  }
  startCD(): void {
    this.showReady(false);
    clock.clear(this.txtCDTimer);
    this.txtCDTimer = clock.every(1000, () => this.grow());
    this.img_cd.visible = true;
    this.draw();
  }
  /** The common cool-down does not concern it. */
  startShareCD(): void {}
  private grow(): void {
    const rage = gd.player.nuqiInfo;
    if (rage) gd.player.nuqiInfo = { ...rage, curAnger: grownRage(rage) };
    this.draw();
  }
  private draw(): void {
    const rage = gd.player.nuqiInfo;
    if (!rage) return;
    const left = Math.round(rageLeft(rage));
    const full = rageLeft(rage) <= 0;
    this.img_cd.source = ragePicture(full ? rage.curRoundAngerTop : rage.curAnger, rage.curRoundAngerTop);
    if (full) {
      gd.player.nuqiInfo = { ...rage, curAnger: rage.curRoundAngerTop };
      this.stopCD();
      return;
    }
    this.txt_cd.text = String(left);
    this.txt_cd.position.set((this.width - this.txt_cd.textWidth) >> 1, 27);
    this.txt_cd.visible = this.allGroup.visible;
  }
  stopCD(): void {
    clock.clear(this.txtCDTimer);
    this.txt_cd.visible = false;
    const { curAnger = 0, angerTop = 0 } = gd.player.nuqiInfo ?? {};
    this.showReady(curAnger > 0 && curAnger >= angerTop && gd.hero.fightstate);
  }
  private showReady(ready: boolean): void {
    this.img_icon.filters = ready ? null : [grey()];
    loopEffect(this, 'mNuQiEff', ready, -17, -16);
    const bar = openPiece<HomeUIDownBase>('bottomBar');
    if (ready) bar?.showHejiff();
    else bar?.removeHejiEff();
  }

  private onClick(): void {
    const { hejiskillID, roleSkillObject } = gd.skill;
    const way = Number(cm.global[GlobalId.combinedSkillItem]?.value);
    if (roleSkillObject.skillDic[hejiskillID]?.level) gd.player.checkUseNuQiSkill();
    else if (cm.skill[hejiskillID] && way) CommonUtils.quickGetItem(way);
  }
}
