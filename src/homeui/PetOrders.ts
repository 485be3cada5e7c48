// What the summoned companion shall do; there only while there is one.
import type { Note } from '../data/notifications.ts';
import { TP } from '../engine/touch.ts';
import { emIns, gd, mStage, net } from '../globals.ts';
import { button, group, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { UIBase } from '../ui/UIBase.ts';

const SIZE = 44;
const look = (name: string) => ({ width: SIZE, height: SIZE, grid: 0, up: name, down: `${name}-on` });
const ORDERS = { btn_pet_flow: 1, btn_pet_fight: 2, btn_pet_suo: 3, btn_pet_rest: 4 } as const;
const REST = 4;

const PetOrdersSkin = skin(
  { width: 4 * SIZE + 24, height: 2 * SIZE + 8 },
  {
    petStateBtnGro: group(
      { columns: Number.POSITIVE_INFINITY, gap: 8, visible: false },
      {
        btn_pet_flow: button('', look('btn_pet_flow')),
        btn_pet_fight: button('', look('btn_pet_fight')),
        btn_pet_suo: button('', look('btn_pet_suo')),
        btn_pet_rest: button('', look('btn_pet_rest')),
      },
    ),
    btn_pet: button('', { x: 3 * (SIZE + 8), y: SIZE + 8, ...look('btn_pet') }),
  },
);

export class PetOrders extends skinned(UIBase, PetOrdersSkin) {
  protected override myCreated(): void {
    this.btn_pet.on(TP, () => this.unfold(!this.petStateBtnGro.visible));
    for (const [name, order] of Object.entries(ORDERS)) this[name as keyof typeof ORDERS].on(TP, () => this.send(order));
  }
  protected override refr(): void {
    this.bindSubject(gd.player);
    this.updateSlave();
  }
  override update(id: Note): void {
    if (id === 'minions') this.updateSlave();
  }
  private updateSlave(): void {
    this.btn_pet.visible = !!emIns.firstPet;
    if (!emIns.firstPet) this.unfold(false);
  }
  private send(order: number): void {
    net.SlaveModel.ins().send1(order);
    if (order !== REST) this.unfold(false);
  }
  private unfold(on: boolean): void {
    this.petStateBtnGro.visible = on;
  }
  override onResize(width: number, height: number): void {
    this.position.set(width - mStage.safeRight - 74 - this.width, height - 390);
  }
}
