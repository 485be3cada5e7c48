// The team in the side panel: who is in it, or the way to one.
import type { TeamMember } from '../../data/GroupData.ts';
import type { Note } from '../../data/notifications.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { emIns, gd, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, image, label, list, progressBar, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { offerActions } from '../../ui/playerActions.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

/** The page of teams in the social window. */
const TEAM = 2;
const CHANGED = new Set<Note>(['team', 'teamGone']);

const MemberSkin = skin(
  { width: 196, height: 38 },
  {
    bg: image('tip-plate', { width: 196, height: 38, grid: 8 }),
    img_head: image('', { x: 4, y: 3, width: 32, height: 32 }),
    txt_name: label('', { x: 42, height: 28, valign: 'middle', size: 14 }),
    txt_lv: label('', { x: 108, width: 80, height: 28, align: 'right', valign: 'middle', size: 13, color: 'heading' }),
    bar_hp: progressBar({ x: 42, y: 28, width: 146, height: 6, back: 'hud-bar', fill: 'hp-fill', visible: false }),
  },
);
/** How faint whoever has lost the connection is. */
const AWAY = 0.5;
/** How often a row looks at its member's life: no message tells that of others. */
const LOOK = 500;
export class H5TeamPopZdItem extends skinned(Renderer<TeamMember>, MemberSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.every(LOOK, () => this.showLife());
  }
  protected override dataChanged(): void {
    const { uid, name, level, career, online } = this.data;
    this.img_head.source = `killR_wjtx${career}`;
    this.txt_name.text = name;
    const leads = gd.group.myTeam?.captainId?.equals(uid) ?? false;
    this.txt_lv.text = !online ? '离线' : leads ? `队长 ${level}级` : `${level}级`;
    this.alpha = online ? 1 : AWAY;
    this.showLife();
  }
  /** Of whoever is in view. */
  private showLife(): void {
    const fighter = emIns.getEntity(this.data.uid.toString())?.fighterObject;
    this.bar_hp.visible = !!fighter;
    if (fighter) assign(this.bar_hp, { maximum: fighter.maxHp, value: fighter.truehp });
  }
}

const H5TeamPopZdSkin = skin(
  { width: 196, height: 162 },
  {
    scro: scroller({ width: 196, height: 120 }, { members: list(H5TeamPopZdItem, { gap: 2, empty: '尚未加入队伍' }) }),
    btn_team: button('队伍', { x: 50, y: 126, width: 96, height: 32, up: 'tip-plate', down: 'tip-plate-on', size: 14 }),
  },
);
export class H5TeamPopZd extends skinned(UIBase, H5TeamPopZdSkin) {
  protected override myCreated(): void {
    this.members.itemTap.on((one) => {
      const { uid, name } = one as TeamMember;
      if (!uid.equals(gd.player.uid)) offerActions(uid, name);
    });
    this.btn_team.on(TP, () => uim.showOrHide(UIType.social, new UIData(undefined, TEAM)));
  }
  protected override refr(): void {
    this.bindSubject(gd.group);
    this.showMembers();
  }
  override update(id: Note): void {
    if (CHANGED.has(id)) this.showMembers();
  }
  private showMembers(): void {
    this.members.items = Object.values(gd.group.teamMember);
  }
}
