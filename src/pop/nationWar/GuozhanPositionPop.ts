// The offices of the own camp: who holds them, what they bring, and the emperor's word to all.
import { rewardList } from '../../controls/cells.ts';
import { EMPEROR, type Member } from '../../data/GuozhanData.ts';
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, input, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { UIPlayerAnimation } from '../../world/animation/UIPlayerAnimation.ts';
import { campName } from './campName.ts';

const NOBODY = '虚位以待';
/** Given by rank, and then by the emperor. */
const BY_RANK = 3;
const givenAt = (place: number) => BY_RANK + place;

const ROW = { width: 520, height: 44 };
const middle = { height: ROW.height, valign: 'middle' } as const;
const GuozhanPositionRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  txt_name: label('', { x: 14, width: 130, ...middle }),
  txt_lv: label('', { x: 146, width: 60, align: 'center', ...middle }),
  txt_career: label('', { x: 206, width: 60, align: 'center', ...middle }),
  txt_pos: label('', { x: 266, width: 80, align: 'center', color: 'heading', ...middle }),
  txt_state: label('', { x: 346, width: 60, align: 'center', ...middle }),
  btn_pos: button('任 命', { x: 424, y: 6, width: 84, height: 32 }),
});
export class GuozhanPositionRender extends skinned(Renderer<Member>, GuozhanPositionRenderSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.btn_pos.on(TP, () => {
      const { KingUid, curPos } = gd.guozhan;
      if (KingUid?.equals(gd.player.uid)) net.CountryModel.ins().appoint(this.data.rid, givenAt(curPos));
      else ncm.err('皇帝才有权任命！');
    });
  }
  protected override dataChanged(): void {
    const { na, lv, ca, po, ol } = this.data;
    this.txt_name.text = na;
    this.txt_lv.text = `${lv}级`;
    this.txt_career.text = Logic.getCareerName(ca);
    this.txt_pos.text = cm.guanzhi[po]?.name;
    this.txt_state.text = ol ? '在线' : '离线';
    this.txt_state.color = ol ? 'good' : 'quiet';
    this.btn_pos.enabled = (!po || po > BY_RANK) && po !== givenAt(gd.guozhan.curPos);
  }
}

const PAGE = { width: 848, height: 460 };
/** The first stands in the middle. */
const STANDS = [220, 64, 376];
const stand = (place: number) => {
  const x = STANDS[place] ?? 0;
  return group({ x, y: place ? 56 : 24, width: 120, height: 170 }, {});
};
const seat = (place: number, office: string, y: number) => ({
  [`head${place}`]: label(office, { x: (STANDS[place - 1] ?? 0) - 20, y, width: 160, align: 'center', size: 14, color: 'caption' }),
});
const name = (place: number, y: number) => label(NOBODY, { x: (STANDS[place - 1] ?? 0) - 20, y, width: 160, align: 'center', size: 17 });
const lower = (x: number) => ({ x, y: 296, width: 150, align: 'center', size: 16 }) as const;
const GuozhanPositionPopSkin = skin(PAGE, {
  bg: image('cell', { width: 560, height: 460, grid: 8 }),
  bg_side: image('cell', { x: 568, width: 280, height: 460, grid: 8 }),
  img_dais0: image('dais', { x: 200, y: 176 }),
  img_dais1: image('dais', { x: 44, y: 206 }),
  img_dais2: image('dais', { x: 356, y: 206 }),
  grp_role0: stand(0),
  grp_role1: stand(1),
  grp_role2: stand(2),
  heads: group({}, { ...seat(1, '皇 帝', 216), ...seat(2, '丞 相', 244), ...seat(3, '大将军', 244) } as Record<never, never>),
  txt_name1: name(1, 236),
  txt_name2: name(2, 264),
  txt_name3: name(3, 264),
  cap4: label('御 史', { ...lower(40), y: 316, width: 70, color: 'caption', size: 15 }),
  cap5: label('先 锋', { ...lower(304), y: 316, width: 70, color: 'caption', size: 15 }),
  img_none1: image('gz_none', { x: 114, y: 314 }),
  img_none2: image('gz_none', { x: 378, y: 314 }),
  txt_name4: label('', { ...lower(104), y: 315, width: 96 }),
  txt_name5: label('', { ...lower(368), y: 315, width: 96 }),
  btn_pos1: button('任 命', { x: 206, y: 308, width: 72, height: 32, size: 15 }),
  btn_pos2: button('任 命', { x: 470, y: 308, width: 72, height: 32, size: 15 }),
  cap_rewards: label('官职俸禄', { x: 16, y: 360, color: 'caption' }),
  rewards: rewardList({ x: 16, y: 386 }),
  btn_reward: button('领取奖励', { x: 424, y: 396, width: 120, height: 40 }),
  txt_country: label('', { x: 584, y: 16, size: 17 }),
  txt_king: label('', { x: 584, y: 46, size: 17 }),
  btn_gz: button('规 则', { x: 764, y: 12, width: 72, height: 32, size: 15 }),
  cap_notice: label('国家公告', { x: 584, y: 86, color: 'caption' }),
  txt_gg: input({ x: 580, y: 112, width: 256, height: 332, multiline: true, limit: 120, prompt: '暂无公告' }),
  /** Over everything while the notice is written: a tap beside it sends it. */
  grp_gg: group({ ...PAGE, visible: false, touchEnabled: true }, {}),
  grp_members: group(
    { x: 130, y: 20, width: 560, height: 420, visible: false, touchEnabled: true },
    {
      bg_members: image('panel', { width: 560, height: 420, grid: 48, touchEnabled: true }),
      txt_members: label('', { y: 14, width: 560, align: 'center', size: 19, bold: true, color: 'heading' }),
      btn_pos_close: button('', { x: 516, y: 8, width: 36, height: 36, up: 'btn-close' }),
      scro: scroller({ x: 20, y: 52, width: ROW.width, height: 350 }, { members: list(GuozhanPositionRender, { gap: 4 }) }),
    },
  ),
});
export class GuozhanPositionPop extends skinned(UIBase, GuozhanPositionPopSkin) {
  private readonly figures: UIPlayerAnimation[] = [];

  protected override myCreated(): void {
    for (const place of [1, 2] as const) this[`btn_pos${place}`].on(TP, () => this.showMembers(place));
    this.btn_pos_close.on(TP, () => this.closeMembers());
    this.btn_reward.on(TP, () => net.CountryModel.ins().drawSalary());
    this.btn_gz.on(TP, () => showRules(TextId.warOffices));
    this.txt_gg.on(TP, () => {
      this.grp_gg.visible = true;
    });
    this.grp_gg.on(TP, () => {
      this.grp_gg.visible = false;
      net.CountryModel.ins().publish(this.txt_gg.text);
    });
    for (const stand of [this.grp_role0, this.grp_role1, this.grp_role2]) {
      const figure = new UIPlayerAnimation(stand, 60, 166);
      this.figures.push(figure);
      this.owns(() => figure.dispose());
    }
    net.CountryModel.ins().askCamp();
  }
  protected override refr(): void {
    this.bindSubject(gd.guozhan);
    this.updateInfo();
  }
  override update(id: Note): void {
    if (id === 'warNotice') this.showNotice();
    if (id === 'warOffices') this.updateInfo();
  }
  /** What the emperor is writing stays. */
  private showNotice(): void {
    if (!this.grp_gg.visible) this.txt_gg.text = gd.guozhan.notice;
  }
  private showMembers(place: number): void {
    gd.guozhan.curPos = place;
    this.txt_members.text = `任命${cm.guanzhi[givenAt(place)]?.name ?? ''}`;
    this.members.items = [...gd.guozhan.myCampList].sort((a, b) => a.po - b.po);
    this.scro.scrollV = 0;
    this.grp_members.visible = true;
  }
  private closeMembers(): void {
    this.grp_members.visible = false;
  }

  private updateInfo(): void {
    const { myCamp, myKing, myCampList, isTakeRwd } = gd.guozhan;
    const own = myCampList.find(({ rid }) => rid.equals(gd.player.uid));
    this.txt_gg.touchEnabled = own?.po === EMPEROR;
    this.grp_gg.visible &&= this.txt_gg.touchEnabled;
    this.btn_reward.enabled = !!myCamp && !isTakeRwd;
    if (!myCamp) return;
    this.closeMembers();
    this.showNotice();
    this.txt_country.text = `国家：${campName(myCamp)}`;
    this.txt_king.text = `皇帝：${myKing}`;
    const holder = (office: number) => myCampList.find(({ po }) => po === office)?.na;
    this.txt_name1.text = holder(1) ?? NOBODY;
    this.txt_name2.text = holder(2) ?? NOBODY;
    this.txt_name3.text = holder(3) ?? NOBODY;
    for (const place of [1, 2] as const) {
      const text = this[`txt_name${place === 1 ? 4 : 5}`];
      text.text = holder(givenAt(place)) ?? '';
      text.visible = !!text.text;
      this[`img_none${place}`].visible = !text.text;
    }
    this.rewards.items = BoxUtil.getItemOrBox(cm.guanzhi[own?.po ?? 0]?.reward ?? '');
    this.btn_reward.label = isTakeRwd ? '已领取' : '领取奖励';
    this.showLeaders();
  }
  private showLeaders(): void {
    for (const [i, figure] of this.figures.entries()) {
      const look = gd.guozhan.top3Info[i];
      if (!look) figure.dispose();
      else {
        const { sex, weapon, cloth, dunPai, douLi, veil, fashionCloth, fashionWeapon } = look;
        figure.init2(sex, weapon, cloth, dunPai, douLi, veil, fashionCloth, fashionWeapon, 1.1);
      }
    }
  }
}
