// The fight of the guilds: who carries the prize and where, and what the points bring.
import { gd } from '../globals.ts';
import { Wnfc } from '../net/modules/wnfc.ts';
import { control } from './control.ts';

export const wnfcControl = control(Wnfc, {
  226001: (ranks) => gd.arpgInst.updateGangFightingUnionRankInfo(ranks),
  226002: (state) => gd.arpgInst.updateGangFightingMyInitData(state),
  226003: (owner) => gd.arpgInst.updateGangFightingWNFCOwner(owner),
  226004: (score) => gd.arpgInst.updateGangFightingMyScore(score),
  226006: (stages) => gd.arpgInst.updateGangFightingRewardInfo(stages),
  226007: (count) => gd.arpgInst.updateGangFightingBuffInfo(count),
  226008: (place) => gd.arpgInst.updateGangFightingBuffPlayerPosInfo(place),
});
