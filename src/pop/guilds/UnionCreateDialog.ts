// Founds a guild: its name, and who may join without being asked.
import { quantity } from '../../controls/Quantity.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, ncm, net, uim } from '../../globals.ts';
import { button, checkBox, group, input, label } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { Logic } from '../../utils/Logic.ts';

const PROMPT = '请输入行会名称';
const MOST_LEVEL = 999;
const MET = 50;
const UNMET = 49;

const UnionCreateDialogSkin = popSkin(
  { title: '创建行会', width: 420, height: 312 },
  {
    textinput: input({ x: 40, y: 64, width: 340, height: 40, prompt: PROMPT, limit: 7 }),
    txt_vip: label('', { x: 40, y: 118, width: 340 }),
    cbox_auto: checkBox('自动同意入会申请', { x: 40, y: 178, selected: true }),
    grp_limit: group({ x: 40, y: 212 }, { txt_limit: label('入会等级', { y: 7 }), limitLevel: quantity({ x: 80 }) }),
    btn_create: button('创 建', { x: 150, y: 260 }),
  },
);
export class UnionCreateDialog extends skinned(PopUpBase, UnionCreateDialogSkin) {
  protected override modal = true;

  protected override myCreated(): void {
    super.myCreated();
    this.limitLevel.max = MOST_LEVEL;
    this.btn_create.on(TP, () => this.found());
    this.cbox_auto.change.on((on) => {
      this.grp_limit.visible = on;
    });
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.bag);
    this.cbox_auto.selected = this.grp_limit.visible = true;
    this.conditionsChanged();
  }
  protected override conditionsChanged(): void {
    const condition = cm.global[GlobalId.guildFounders]?.value;
    this.txt_vip.text = `创建条件：${Logic.getConditionListShow(condition)}`;
    this.txt_vip.style = Logic.checkCondition(condition) ? MET : UNMET;
    this.showCost();
  }
  override update(): void {
    this.showCost();
  }
  private showCost(): void {
    const cost = cm.global[GlobalId.guildPrice]?.value;
    this.addUseConsumption(cost ? { cost, addbol: true, needShowAll: true } : null, 40, 146);
  }
  private found(): void {
    const name = this.textinput.text.trim();
    if (!name) ncm.err('名字为空');
    else if (name === PROMPT) ncm.err(PROMPT);
    else {
      net.UnionModel.ins().found(name, 1, this.cbox_auto.selected ? 1 : 0, this.limitLevel.value);
      uim.showOrHide(this.uiType);
    }
  }
}
