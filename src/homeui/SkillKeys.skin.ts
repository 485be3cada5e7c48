import { button, group, skin } from '../kit/skin.ts';

/** The dial's middle is that of its group; the large key stands nearer to the thumb. */
export const DIAL = 234;
export const SkillKeysSkin = skin(
  { width: 2 * DIAL, height: 2 * DIAL },
  {
    grp_skills: group({ x: DIAL, y: DIAL, width: 2 * DIAL, height: 2 * DIAL }, {}),
    grp_skillBtn0: group({ x: 176, y: 176 }, {}),
    btn_cskill: button('', { x: 92, y: 108, width: 40, height: 40, up: 'key', down: 'key-on', grid: 0, size: 15 }),
  },
);
