// The skills of a role. From here they are dragged onto keys, and one of the combined skills is chosen.
import { From } from '../../controls/worn.ts';
import { someBreaks, someRises } from '../../data/angler/skills.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, dragManager, gd, mStage, net, tipsManager, uim } from '../../globals.ts';
import { FROM_SKILLS } from '../../homeui/skills/H5SkillShortCutRender.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { onDrag } from '../../ui/finger.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { PAGE } from './RolePop_zb.skin.ts';

const ICON = 9;
const TIP = 6;
const NOT_LISTED = 3;
/** Of player and hero together. */
const isCombined = (cls: number) => cls >= 101 && cls <= 106;

type Skill = {
  info: { skillId: number; level: number; skillState: number };
  heroType: number;
  own: boolean;
  isHeji: boolean;
};

const HEIGHT = 64;
const NewheroPop_jnRenderSkin = skin(
  { width: PAGE.width - 12, height: HEIGHT },
  {
    bg: image('cell', { width: PAGE.width - 12, height: HEIGHT, grid: 8 }),
    img_icon: image('', { x: 8, y: 8, width: 48, height: 48, touchEnabled: true }),
    txt_name: label('', { x: 70, y: 10, size: 17 }),
    txt_state: label('', { x: 70, y: 36, size: 13, color: 'quiet' }),
    btn_use: button('使 用', { x: PAGE.width - 96, y: 15, width: 72, height: 34 }),
  },
);
export class RolePop_jnRender extends skinned(Renderer<Skill>, NewheroPop_jnRenderSkin) {
  private tipEnds = () => {};

  protected override createChildren(): void {
    super.createChildren();
    this.btn_use.on(TP, (event) => {
      event.stopPropagation();
      net.SkillModel.ins().activate(this.data.heroType, this.data.info.skillId);
      tipsManager.closeTip();
    });
    if (Capability.mobileUI) this.on(TP, () => this.explain());
    else {
      this.img_icon.on('pointerover', () => this.explain()).on('pointerout', () => this.tipEnds());
      // The touch layout has a window for its keys.
      onDrag(this.img_icon, () => this.drag());
    }
  }
  protected override dataChanged(): void {
    const { info, own, isHeji } = this.data;
    const row = cm.skill[info.skillId];
    const inUse = isHeji && info.skillState === 1;
    this.img_icon.source = row ? ResUrl.url(row.icon, ICON) : '';
    this.txt_name.text = row?.name;
    this.txt_state.text = [`${info.level}级`, row?.passive && '被动', isHeji && '合击', inUse && '使用中'].filter(Boolean).join('　');
    this.btn_use.visible = own && isHeji && !inUse;
  }
  private explain(): void {
    const { info, own, heroType } = this.data;
    const { x, y } = mStage.pointer;
    const from = own ? byRole(heroType, From.player, From.hero) : byRole(heroType, From.viewedPlayer, From.viewedHero);
    tipsManager.showTips(TIP, { id: info.skillId, info }, from, x + 30, y + 10);
    this.tipEnds = this.owns(() => tipsManager.closeTip());
  }
  private drag(): void {
    const { info, own } = this.data;
    if (own && info.level > 0 && !cm.skill[info.skillId]?.passive)
      dragManager.on(this, { type: 1, id: info.skillId }, FROM_SKILLS, this.img_icon.source);
  }
}

/** The first button beside the second, or alone in the middle. */
const [BESIDE, ALONE] = [PAGE.width / 2 - 146, PAGE.width / 2 - 70];
const RolePop_jnSkin = skin(PAGE, {
  scro: scroller({ width: PAGE.width, height: PAGE.height - 46 }, { skills: list(RolePop_jnRender, { gap: 6 }) }),
  btn_raise: button('技能提升', { main: true, y: PAGE.height - 36, width: 140 }),
  btn_keys: button('技能键位', { x: PAGE.width / 2 + 6, y: PAGE.height - 36, width: 140 }),
});
/** Of the player or the hero: a skill can rise or break through. */
export const skillsGrow = (role: number) => someRises(role) || someBreaks(role);
export class RolePop_jn extends skinned(UIBase, RolePop_jnSkin) {
  protected readonly own: boolean = true;

  protected override myCreated(): void {
    this.btn_raise.on(TP, () => {
      uim.show(UIType.skills, new UIData(undefined, 0, this.heroType));
      // Side by side they would cover each other's tabs.
      if (!Capability.mobileUI) uim.hide(UIType.character);
    });
    this.btn_keys.on(TP, () => uim.showOrHide(UIType.skillKeys));
  }
  protected override refr(): void {
    this.bindSubject(gd.skill, gd.angler);
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'skills' || id === 'dots') this.draw();
  }
  private get known(): readonly (Skill['info'] | undefined)[] {
    const { roleSkillObject, heroSkillObject } = gd.skill;
    if (this.own) return byRole(this.heroType, roleSkillObject, heroSkillObject).skilArr;
    return byRole(this.heroType, gd.player.otherPlayer, gd.hero.otherHero)?.skillList ?? [];
  }
  /** Combined skills come last. */
  private draw(): void {
    const { own, heroType } = this;
    const skills = this.known.flatMap((info): Skill[] => {
      const row = cm.skill[info?.skillId ?? 0];
      return info && row && row.isshow !== NOT_LISTED ? [{ info, own, heroType, isHeji: isCombined(row.cls) }] : [];
    });
    this.skills.items = skills.sort((a, b) => Number(a.isHeji) - Number(b.isHeji));
    this.btn_raise.visible = own;
    this.updateHint(this.btn_raise, skillsGrow(heroType));
    // The desktop's keys lie on the main screen, where skills can be dropped on them.
    this.btn_keys.visible = own && heroType === 1 && Capability.mobileUI;
    this.btn_raise.x = this.btn_keys.visible ? BESIDE : ALONE;
  }
}
export class OtherRolePop_jn extends RolePop_jn {
  protected override readonly own = false;
}
