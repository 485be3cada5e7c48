// A rebirth is a moment: the new rank over the scene, the light of a new level, and what it gives.
import { cm, emIns, gd, ncm, sceneEffectManager } from '../globals.ts';
import { byRole } from '../utils/byRole.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import { NEW_LEVEL } from '../world/ARPGInstanceBaseFight.ts';

/** `role`: 1 the player, 2 the hero. */
export function celebrate(role: number): void {
  const { reinLevel, uid } = byRole(role, gd.player, gd.hero);
  const isHero = role === 2;
  const entity = emIns.getEntity(String(uid));
  Logic.hideAllPopup();
  ncm.announce(5, `${isHero ? '英雄' : ''}转生成功：${Logic.SectionToChinese(reinLevel)}转`);
  if (entity) sceneEffectManager.addEntityEffect(entity, NEW_LEVEL, 0, 0, 1);
  ncm.mention(CommonUtils.getAttr(cm.reinLv[reinLevel]?.[0]?.attribute, { isHero }).split('\n'));
}
