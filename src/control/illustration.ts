// The book of monsters.
import { gd } from '../globals.ts';
import { Illustration } from '../net/modules/illustration.ts';
import { control } from './control.ts';

export const illustrationControl = control(Illustration, {
  76001: (all) => gd.illustration.initIllustration(all),
  76003: (change) => gd.illustration.updateIllustration(change),
  76005(monster) {
    gd.illustration.monsterId = monster;
    gd.illustration.sendNotif('atlasHunt', monster);
  },
  76007: (ranks) => gd.illustration.updateillrank(ranks),
});
