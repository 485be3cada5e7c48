// The altar and the garden, where help is called for, beside the scene.
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, emIns, gd, net, uim } from '../../globals.ts';
import { callHelp } from '../../homeui/InstanceButtons.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { leaveAltar, HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { bright, explains, leaveInstance, leavePlay, line, nowSeconds, small, WIDTH } from './parts.ts';

const CALL_PAUSE = 30;
const CALL = '请求协助';
type Leader = { id: number; name: string; back: number };
const LEADER = { width: WIDTH, height: 26 };
const H5GoldBattleItemRenderSkin = skin(LEADER, {
  bg: image('tip-plate', { ...LEADER, grid: 8 }),
  txt_name: label('', { x: 6, width: 110, height: 26, valign: 'middle', size: 13 }),
  txt_state: label('', { x: 116, width: 58, height: 26, align: 'right', valign: 'middle', size: 13 }),
});
export class H5GoldBattleItemRender extends skinned(Renderer<Leader>, H5GoldBattleItemRenderSkin) {
  protected override dataChanged(): void {
    const { name, back } = this.data;
    const left = back - nowSeconds();
    this.txt_name.text = name;
    this.txt_state.text = left > 0 ? DateUtil.getTimeLeft(left) : '已刷新';
    this.txt_state.color = left > 0 ? 'quiet' : 'good';
  }
}
const assistSkin = skin(ROOM, {
  txt_mapName: line(2, { width: 100, bold: true, color: 'heading' }),
  txt_nqz: line(2, { x: 108, width: 80, align: 'right', size: 13 }),
  bossList: list(H5GoldBattleItemRender, { x: 8, y: 22, gap: 2 }),
  lab_myAss: line(78, { lineHeight: 17, size: 13 }),
  btn_call: small(CALL, 6, 66),
  btn_bossInfo: small('首领', 75, 36),
  btn_return: small('离开', 114, 36),
  img_help: small('规则', 153, 36),
});
export class H5WorldGardenCtrl extends skinned(UIBase, assistSkin) {
  private readonly pause = new Countdown(
    this,
    (seconds) => {
      this.btn_call.label = `${seconds}秒`;
    },
    () => {
      this.btn_call.enabled = true;
      this.btn_call.label = CALL;
    },
  );

  protected override myCreated(): void {
    this.btn_return.on(TP, () => leaveAltar(cm.mapPlay[gd.map.curMapId] ? leavePlay : leaveInstance));
    this.btn_bossInfo.on(TP, () => uim.showOrHide(UIType.altarBosses));
    explains(this.img_help, () => TextId.altar);
    this.btn_call.on(TP, () => this.checkBtnHelpClick());
    this.bossList.itemTap.on(({ id }) => {
      gd.arpgInst.findMonsterid = id;
      gd.arpgInst.setAutoFight(1);
    });
    this.every(1000, () => this.showList());
  }
  protected override refr(): void {
    this.bindSubject(gd.yabiao, gd.cangbaotu, gd.arpgInst, gd.boss, gd.union);
    this.txt_nqz.text = `封印值 ${this.seals}`;
    this.setInfo();
    this.showList();
    net.MapModel.ins().askBossTimes(gd.map.curMapId);
  }
  override update(): void {
    this.txt_nqz.text = `封印值 ${this.seals}`;
    this.setInfo();
  }
  protected get seals(): number {
    return gd.boss.worldGardenBossNum;
  }
  private checkBtnHelpClick(): void {
    if (gd.union.haveUnion && !gd.union.myAssistPlayerName) {
      this.btn_call.enabled = false;
      this.pause.until(nowSeconds() + CALL_PAUSE);
    }
    callHelp();
  }
  protected setInfo(): void {
    const helped = gd.union.myAssistPlayerName;
    this.lab_myAss.markup = helped ? `${bright('正在协助：', 46)}${bright(helped, 57)}` : this.seals ? '' : '封印值为零\n不获得归属和奖励';
    if (helped) {
      this.pause.stop();
      this.btn_call.enabled = true;
      this.btn_call.label = '取消协助';
    } else if (this.btn_call.enabled) this.btn_call.label = CALL;
  }
  private showList(): void {
    const times = gd.arpgInst.mapComMonsterTime ?? {};
    const there = Object.values(emIns.getAllMonster()).flatMap(({ monsterObject: { config } }) => (config?.bossDrop ? config.id : []));
    const own = cm.mapPlay[gd.map.curMapId]?.monsterId;
    const ids = [...new Set([...(own ? [own] : []), ...Object.keys(times).map(Number), ...there])];
    this.bossList.items = ids.slice(0, 2).map((id) => ({ id, name: cm.getMonsterConfig(id)?.name ?? '', back: times[id] ?? 0 }));
  }
}
export class H5GoldBattleFieldCtrl extends H5WorldGardenCtrl {
  protected override get seals(): number {
    return gd.boss.goldBossNum;
  }
  protected override refr(): void {
    super.refr();
    this.txt_mapName.text = cm.mapPlay[gd.map.curMapId]?.name;
    this.btn_call.visible = Logic.checkCondition(String(cm.global[GlobalId.altarCalls]?.value ?? ''));
  }
}

export const scene: Feature = {
  scenePanels: { [T.worldGarden]: () => new H5WorldGardenCtrl(), [T.goldBattleField]: () => new H5GoldBattleFieldCtrl() },
};
