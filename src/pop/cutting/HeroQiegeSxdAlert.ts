// Pills that make the hero stronger for good: of life, attack and defence, each up to a limit.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import { cm, gd, net } from '../../globals.ts';
import { button, image, label, radio, radioGroup } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { ShuxingdanRow } from '../../tables/roles.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { multiplied } from '../../utils/packed.ts';

const HERO = 2;
const CUTTING = 3;
const PILL = { width: 120, height: 36 };
const HeroQiegeSxdAlertSkin = popSkin(
  { title: '属性丹', width: 432, height: 336 },
  {
    kinds: radioGroup(
      { x: 24, y: 60 },
      { btn_0: radio('生命', 1, PILL), btn_1: radio('攻击', 2, { ...PILL, x: 132 }), btn_2: radio('防御', 3, { ...PILL, x: 264 }) },
    ),
    bg: image('cell', { x: 24, y: 108, width: 384, height: 116, grid: 8 }),
    txt_count: label('', { x: 24, y: 116, width: 384, align: 'center', color: 'quiet' }),
    txt_attr00: label('', { x: 44, y: 150, width: 170, lineHeight: 28 }),
    img_arrow: image('img_right', { x: 204, y: 158, width: 24, height: 24 }),
    txt_attr10: label('', { x: 244, y: 150, width: 160, lineHeight: 28 }),
    btn_up: button('升级', { x: 141, y: 276, width: 150, height: 40 }),
  },
);

export class HeroQiegeSxdAlert extends skinned(PopUpBase, HeroQiegeSxdAlertSkin) {
  protected override myCreated(): void {
    super.myCreated();
    this.kinds.change.on(() => this.updateInfo());
    this.btn_up.on(TP, () => {
      const { config } = this;
      if (config) net.ShuxingdanModel.ins().take(config.id, HERO);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.shuxingdan, gd.angler, gd.bag);
    this.kinds.selectedValue = 1;
    this.updateInfo();
    this.updateHints();
  }
  override update(id: Note): void {
    if (id === 'pill' || id === 'bag') this.updateInfo();
    if (id === 'dots') this.updateHints();
  }
  private get config(): ShuxingdanRow | undefined {
    return Object.values(cm.shuxingdan).findLast((row) => row?.type === CUTTING && row.cls === this.kinds.selectedValue);
  }
  private updateInfo(): void {
    const { config } = this;
    if (!config) return;
    const count = gd.shuxingdan.heroDanDic[config.id]?.count ?? 0;
    const one = CommonUtils.getAttributeBycareer(config.attribute, gd.hero.career);
    const full = count >= config.limit;
    this.txt_count.text = `已服用 ${count}/${config.limit}`;
    this.txt_attr00.markup = CommonUtils.getAttr(multiplied(one, count), { isHero: true });
    this.txt_attr10.markup = full ? '已满级' : CommonUtils.getAttr(multiplied(one, count + 1), { isHero: true, isCur: false });
    this.btn_up.label = full ? '已满级' : count ? '升级' : '激活';
    this.btn_up.enabled = !full;
    this.addUseConsumption(full ? null : { cost: config.cost, addbol: true }, 138, 240);
  }
  private updateHints(): void {
    const { sxdHint1, sxdHint2, sxdHint3 } = gd.angler;
    this.updateHint(this.btn_0, sxdHint1);
    this.updateHint(this.btn_1, sxdHint2);
    this.updateHint(this.btn_2, sxdHint3);
  }
}
