// Letters, with things in them.
import { gd } from '../globals.ts';
import { Email } from '../net/modules/email.ts';
import { control } from './control.ts';

export const emailControl = control(Email, {
  228002(letters) {
    gd.email.setLetters(letters);
    gd.angler.checkEmailRead();
  },
});
