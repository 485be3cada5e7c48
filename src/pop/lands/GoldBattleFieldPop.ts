// The altar of the demons: its maps, who rules each, and the seals that are left for today.
import { rewardList } from '../../controls/cells.ts';
import { monsterFigure } from '../../controls/MonsterFigure.ts';
import { TP } from '../../engine/touch.ts';
import { alertDlgManager, cm, gd, net, uim } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { MapPlayRow } from '../../tables/maps.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { QuestionId } from '../../tables/names/questions.ts';
import { TextId } from '../../tables/names/texts.ts';
import { showRules } from '../../ui/showRules.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import { PAGE } from './place.ts';

const ALTAR = 11;

const ROW = { width: 230, height: 56 };
const AltarSkin = skin(ROW, {
  bg: image('subtab', { ...ROW, grid: 8 }),
  txt_name: label('', { y: 8, width: ROW.width, align: 'center', size: 17 }),
  txt_level: label('', { y: 33, width: ROW.width, align: 'center', size: 13, color: 'quiet' }),
});
export class AltarRender extends skinned(Renderer<MapPlayRow>, AltarSkin) {
  protected override dataChanged(): void {
    const { name, condition } = this.data;
    const open = Logic.checkCondition(condition);
    this.txt_name.text = name;
    this.txt_level.text = open ? '可以进入' : Logic.getDiscontentCondition(condition);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'subtab-on' : 'subtab';
  }
}
const GoldBattleFieldSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_ing: label('跨服祭坛正在准备，请稍后再来', { y: 190, width: PAGE.width, align: 'center', size: 20, color: 'quiet' }),
  grp: group(
    {},
    {
      maps: list(AltarRender, { x: 16, y: 16, gap: 8 }),
      figure: monsterFigure({ x: 400, y: 360 }),
      txt_boss: label('', { x: 280, y: 20, width: 240, align: 'center', size: 20, bold: true, color: 'heading' }),
      cap_rewards: label('首领掉落', { x: 560, y: 84, color: 'caption' }),
      rewards: rewardList({ x: 560, y: 112 }),
      txt_num: label('', { x: 560, y: 210, size: 17 }),
      btn_add: button('', { width: 28, height: 28, up: 'btn-add' }),
      btn_tz: button('前往挑战', { main: true, x: 600, y: 346, width: 150, height: 46, size: 18 }),
    },
  ),
  btn_desc: button('规 则', { x: 756, y: 16, width: 76, height: 32, size: 15 }),
});
export class GoldBattleFieldPop extends skinned(UIBase, GoldBattleFieldSkin) {
  private nowMapId = 0;

  protected override myCreated(): void {
    this.maps.items = Object.values(cm.mapPlay).flatMap((row) => (row?.mapType === ALTAR ? row : []));
    this.maps.selectedIndex = 0;
    this.maps.itemTap.on(() => this.setMapType());
    this.btn_desc.on(TP, () => showRules(TextId.altar));
    this.btn_tz.on(TP, () => {
      if (!this.nowMapId) return;
      gd.inst.sendReqEnterArpgMapMessaged(this.nowMapId);
      uim.hide(UIType.crossHub);
    });
    this.btn_add.on(TP, () => {
      const args = [
        splitNum(cm.global[GlobalId.sealPrice]?.value, '#')[1] ?? 0,
        gd.boss.goldBossDayNum,
        cm.global[GlobalId.sealPurchases]?.value ?? '',
      ];
      alertDlgManager.showAlertById(QuestionId.buySeal, (answer) => answer === 'AGREE' && net.GoldbossModel.ins().buyChallenge(), args);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.boss, gd.xuanShang, gd.kuafu, gd.angler);
    this.showData();
    this.setMapType();
    net.CrossModel.ins().askOpen();
  }
  override update(): void {
    this.showData();
  }
  private showData(): void {
    const { iskuafu } = gd.kuafu;
    const { goldBossNum } = gd.boss;
    this.grp.visible = iskuafu;
    this.img_ing.visible = !iskuafu;
    this.txt_num.markup = `封印值：${Html.met(goldBossNum)}`;
    this.txt_num.followedBy(this.btn_add);
  }
  private setMapType(): void {
    const { id = 0, monsterId = 0, showRewards, condition } = this.maps.selectedItem ?? {};
    this.nowMapId = id;
    this.figure.stand(monsterId);
    this.txt_boss.text = cm.getMonsterConfig(monsterId)?.name;
    this.rewards.items = BoxUtil.getItemOrBox(showRewards ?? '');
    this.btn_tz.enabled = Logic.checkCondition(condition);
  }
}
