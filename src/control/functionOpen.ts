// The server's values by function type.
import { gd } from '../globals.ts';
import { FunctionOpen } from '../net/modules/functionOpen.ts';
import { control } from './control.ts';

export const functionOpenControl = control(FunctionOpen, {
  17005: (values) => gd.funcopen.setTypeList(values),
  17006: (values) => gd.funcopen.changeTypelist(values),
});
