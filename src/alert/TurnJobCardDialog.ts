// Another career for the player or the hero, by a card.
import { TP } from '../engine/touch.ts';
import { alertDlgManager, gd, net } from '../globals.ts';
import { button, label } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { QuestionId } from '../tables/names/questions.ts';
import { TextId } from '../tables/names/texts.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { byRole } from '../utils/byRole.ts';
import { otherCareers } from '../utils/careers.ts';
import { Lang } from '../utils/Lang.ts';
import { Logic } from '../utils/Logic.ts';

/** Title, rules and question, for the player and for the hero. */
const TEXTS = [
  { title: '转职', rules: TextId.careerCard, asks: QuestionId.changeCareer },
  { title: '英雄转职', rules: TextId.heroCareerCard, asks: QuestionId.changeHeroCareer },
] as const;

const TurnJobCardDialogSkin = popSkin(
  { width: 440, height: 280 },
  {
    txt_des: label('', { x: 32, y: 64, width: 376, lineHeight: 26 }),
    btn_fun: button('', { x: 56, y: 216, width: 144 }),
    btn_fun2: button('', { x: 240, y: 216, width: 144 }),
  },
);
export class TurnJobCardDialog extends skinned(PopUpBase, TurnJobCardDialogSkin) {
  protected override modal = true;
  private herotype: 1 | 2 = 1;
  private get others(): number[] {
    return otherCareers(byRole(this.herotype, gd.player, gd.hero).career);
  }

  protected override myCreated(): void {
    super.myCreated();
    for (const [at, one] of [this.btn_fun, this.btn_fun2].entries()) one.on(TP, () => this.ask(this.others[at] ?? 0));
  }
  protected override refr(): void {
    super.refr();
    this.herotype = (this.opd.data as { type?: 1 | 2 } | null)?.type ?? 1;
    const { title, rules } = byRole(this.herotype, ...TEXTS);
    this.txt_title.text = title;
    this.txt_des.markup = Lang.getId(rules);
    for (const [at, one] of [this.btn_fun, this.btn_fun2].entries()) one.label = `成为${Logic.getCareerName(this.others[at] ?? 0)}`;
  }
  private ask(career: number): void {
    const now = byRole(this.herotype, gd.player, gd.hero).career;
    const names = [now, career].map(Logic.getCareerName);
    alertDlgManager.showAlertById(byRole(this.herotype, ...TEXTS).asks, (answer) => answer === 'AGREE' && this.change(career), names);
  }
  private change(career: number): void {
    if (this.herotype === 1) {
      gd.player.isfirstHandyKey = true;
      net.RoleModel.ins().changeCareerByCard(career);
    } else net.HeroModel.ins().changeCareer(career);
    this.closeUI();
  }
}
