// How an escort ended: what it brought, and whether to go for the next one.
import { rewardList } from '../../controls/cells.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd } from '../../globals.ts';
import { button, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { EscortResult } from '../../net/modules/escort.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { Logic } from '../../utils/Logic.ts';
import { CROSS_ESCORTS } from './CrossServerExpress.ts';
import { doneOf } from './DragonVillaExpress.ts';

type Result = { result: number; isDouble: number; type: number; emsId?: number };
const ACROSS = 2;
const OWN_ESCORTS = 404;

const SIZE = { width: 440, height: 330 };
const line = { width: SIZE.width, align: 'center' } as const;
const YaBiaoResultSkin = popSkin(
  { title: '押镖结果', ...SIZE },
  {
    txt_result: label('', { y: 64, size: 24, bold: true, ...line }),
    txt_desc: label('', { y: 104, size: 16, ...line }),
    rewards: rewardList({ y: 140 }),
    txt_count: label('', { y: 222, size: 16, ...line }),
    btn_leave: button('离 开', { x: 62, y: 262, width: 140, height: 42 }),
    btn_go: button('继续押镖', { main: true, x: 238, y: 262, width: 140, height: 42 }),
  },
);
export class YaBiaoResult extends skinned(PopUpBase, YaBiaoResultSkin) {
  private type = 0;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_leave.on(TP, () => {
      Logic.deliverToFindNpc(Number(String(cm.global[GlobalId.valleyExit]?.value).split('#')[0]));
      this.closeUI();
    });
    this.btn_go.on(TP, () => {
      Logic.setOut(Logic.deliverToFindNpc(this.type === ACROSS ? CROSS_ESCORTS : Number(cm.bossTiaoZhan[OWN_ESCORTS]?.deliver)));
      this.closeUI();
    });
  }
  protected override refr(): void {
    super.refr();
    const { result, isDouble, type, emsId } = this.opd.data as Result;
    const { name = '镖车', reward } = cm.biaoche[Number(emsId)] ?? {};
    this.type = type;
    const arrived = result === EscortResult.arrived;
    const robbed = result === EscortResult.robbed;
    this.txt_result.text = arrived ? '押镖成功' : robbed ? '镖车被劫' : '押镖失败';
    this.txt_result.color = arrived ? 'golden' : 'bad';
    const told = robbed ? `${name}没能送达，只保住一半货物` : `${name}没能送达，下次请多加小心`;
    this.txt_desc.text = arrived ? `${name}已安全送达${isDouble === 1 ? '，奖励翻倍' : ''}` : told;
    const gains = arrived || robbed ? BoxUtil.getItemOrBox(reward) : [];
    const share = robbed ? 0.5 : isDouble === 1 ? 2 : 1;
    for (const gain of gains) gain.count = Math.ceil(share * (gain.count ?? 1));
    this.rewards.items = gains;
    this.rewards.x = (SIZE.width - this.rewards.contentWidth) / 2;
    const { emsNum, emsMaxNum, emsNumKf, emsMaxNumKf } = gd.yabiao;
    const [done, most] = type === ACROSS ? [emsNumKf, emsMaxNumKf] : [emsNum, emsMaxNum];
    this.txt_count.markup = `今日押镖次数：${doneOf(done, most)}`;
    this.btn_go.visible = done < most;
    this.btn_leave.x = done < most ? 62 : (SIZE.width - this.btn_leave.width) / 2;
  }
}
