// What a called companion shall do. The button is there only while there is one; it stands in the line of the fight.
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, net } from '../globals.ts';
import { group, image, partOf, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';
import { RoundButton } from './line/RoundButton.ts';
import { Unfolding } from './line/Unfolding.ts';

const SIZE = 44;
const order = (name: string, text: string) => partOf(RoundButton)({ width: SIZE, height: SIZE, text, up: name, down: `${name}-on` });
const ORDERS = { btn_pet_flow: 1, btn_pet_fight: 2, btn_pet_suo: 3, btn_pet_rest: 4 } as const;
const WIDE = 4 * SIZE + 3 * 14 + 28;

const PetOrdersSkin = skin(
  { width: 0, height: 0 },
  {
    petStateBtnGro: group(
      { width: WIDE, height: SIZE + 32 },
      {
        bg: image('glass', { width: WIDE, height: SIZE + 32, grid: 8 }),
        orders: group(
          { x: 14, y: 8, columns: Number.POSITIVE_INFINITY, gap: 14 },
          {
            btn_pet_flow: order('btn_pet_flow', '跟随'),
            btn_pet_fight: order('btn_pet_fight', '战斗'),
            btn_pet_suo: order('btn_pet_suo', '锁定'),
            btn_pet_rest: order('btn_pet_rest', '休息'),
          },
        ),
      },
    ),
  },
);

export class PetOrders extends skinned(UIBase, PetOrdersSkin) {
  readonly btn_pet = assign(new RoundButton(), { name: 'btn_pet', text: '召唤兽', up: 'btn_pet', down: 'btn_pet-on' });
  /** One has come or gone. */
  readonly called = new Signal();
  private unfolding: Unfolding | null = null;

  get commands(): boolean {
    return !!emIns.firstPet;
  }
  protected override myCreated(): void {
    this.unfolding = new Unfolding(this, this.petStateBtnGro, () => {
      const { x, y } = this.btn_pet.toGlobal({ x: 0, y: 0 });
      return { x: x - WIDE - 12, y };
    });
    this.btn_pet.on(TP, () => this.unfolding?.toggle());
    for (const [name, order] of Object.entries(ORDERS)) this[name as keyof typeof ORDERS].on(TP, () => net.SlaveModel.ins().order(order));
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.updateSlave();
  }
  override update(id: Note): void {
    if (id === 'minions') this.updateSlave();
  }
  private updateSlave(): void {
    this.btn_pet.visible = this.commands;
    if (!this.commands) this.unfolding?.fold();
    this.called.emit();
  }
}
