// A rebirth is a moment: the new rank over the scene, the light of a new level, and what it gives.
import { clock, cm, emIns, gd, ncm, sceneEffectManager, uim } from '../globals.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { byRole } from '../utils/byRole.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { Logic } from '../utils/Logic.ts';
import { NEW_LEVEL } from '../world/ARPGInstanceBaseFight.ts';

const LIGHT = 1500;

/** `role`: 1 the player, 2 the hero. */
export function celebrate(role: number): void {
  const { reinLevel, uid } = byRole(role, gd.player, gd.hero);
  const isHero = role === 2;
  const entity = emIns.getEntity(String(uid));
  const isClaimed = !!uim.getUI(UIType.rebirth);
  Logic.hideAllPopup();
  ncm.announce(5, `${isHero ? '英雄' : ''}转生成功：${Logic.SectionToChinese(reinLevel)}转`);
  if (entity) sceneEffectManager.addEntityEffect(entity, NEW_LEVEL, 0, 0, 1);
  ncm.mention(CommonUtils.getAttr(cm.reinLv[reinLevel]?.[0]?.attribute, { isHero }).split('\n'));
  if (!isClaimed) return;
  const { acted, topmost } = uim;
  // Whoever has claimed it in the window finds there what she is now, once the light has been seen.
  clock.after(LIGHT, () => {
    const hasTurned = uim.acted !== acted || uim.topmost !== topmost;
    if (!hasTurned) uim.show(UIType.rebirth, new UIData(undefined, 0, role));
  });
}
