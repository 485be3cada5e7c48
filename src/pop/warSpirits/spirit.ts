// A war spirit of a role: how far it and its talent are, and what may rise now.
import { spiritReady, spiritTalentReady } from '../../data/angler/cultivation.ts';
import { cm, gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';

/** What cells and dialogs are opened with. */
export type Spirit = readonly [id: number, role: number];
export const [TALENT, SPIRIT] = [UIType.bannerTalents, UIType.bannerDetails];

export function standingOf([id, role]: Spirit) {
  const owner = byRole(role, gd.player, gd.hero);
  const talent = owner.zhanlingTfDic[id] ?? 0;
  const level = owner.zhanlingDic[id] ?? 0;
  return {
    talent,
    level,
    talentRow: cm.zhanlingTf[id]?.[talent],
    nextTalent: cm.zhanlingTf[id]?.[talent + 1],
    row: cm.zhanling[id]?.[level],
    next: cm.zhanling[id]?.[level + 1],
    rises: spiritReady(owner, id),
    learns: spiritTalentReady(owner, id),
  };
}
