// The server's values by function type, such as its records of the sacred beasts' powers.
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { FunctionOpen } from '../net/modules/functionOpen.ts';
import { DataBase } from './DataBase.ts';

export class FunctionOpenData extends DataBase<'funcopen'> {
  /** Parallel lists. */
  typeList: number[] = [];
  valueList: Long[] = [];

  setTypeList(msg: Payload<typeof FunctionOpen, 17005>): void {
    this.typeList = msg.type;
    this.valueList = msg.value;
  }
  changeTypelist(msg: Payload<typeof FunctionOpen, 17006>): void {
    msg.type.forEach((type, i) => {
      const value = msg.value[i];
      if (!value) return;
      const known = this.typeList.indexOf(type);
      if (known >= 0) this.valueList[known] = value;
      else {
        this.typeList.push(type);
        this.valueList.push(value);
      }
    });
  }
}
