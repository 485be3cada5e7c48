// Combat in the scene.
import { gd } from '../globals.ts';
import { Fight } from '../net/modules/fight.ts';
import { control } from './control.ts';
import { onMap } from './onMap.ts';

export const fightControl = control(Fight, {
  69002: onMap((map, cast) => map.skill(cast)),
  69003: onMap((map, charge) => map.ymcz(charge)),
  69004: onMap((map, state) => map.updateHpMp(state)),
  69005: onMap((map, cooling) => map.setskilDc(cooling)),
  69006: onMap((map, death) => map.die(death)),
  69007: onMap((map, thrown) => map.kangJu(thrown)),
  69009: onMap((map, inner) => map.updateInner(inner)),
  69013: onMap((map, drawn) => map.pingyi(drawn)),
  69015: onMap((_, skillId) => {
    gd.skill.arpgNextSkill = skillId;
  }),
  69016: onMap((_, rage) => gd.player.updateNuQi(rage)),
  69017: onMap((map, shield) => map.updateHuDun(shield)),
});
