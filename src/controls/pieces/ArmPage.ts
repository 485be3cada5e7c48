// What building in and taking out have in common: the price, the rules, and the button that does it.
import { TP } from '../../engine/touch.ts';
import type { Button } from '../../kit/button.ts';
import type { Group } from '../../kit/group.ts';
import type { TextId } from '../../tables/names/texts.ts';
import { CostComponent } from '../CostComponent.ts';
import { PieceListPage } from './PiecePage.ts';

export abstract class ArmPage extends PieceListPage {
  declare readonly gp_cost: Group;
  declare readonly btn_act: Button;
  declare readonly btn_question: Button;
  protected override readonly choosesFirst = false;
  protected price: CostComponent | null = null;

  protected abstract readonly rules: TextId;

  protected override myCreated(): void {
    super.myCreated();
    this.price = new CostComponent(this.gp_cost);
    this.btn_question.on(TP, () => this.showRules(this.rules));
  }
  protected get tried(): string {
    return this.btn_act.label;
  }
}
