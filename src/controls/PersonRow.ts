// Rows of people: a portrait, name, level and career, and what the list offers beside it.
import type { Acquaintance } from '../data/FriendData.ts';
import { Renderer } from '../kit/renderer.ts';
import { button, image, label, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Logic } from '../utils/Logic.ts';
import type { Memberships } from '../utils/rules/membership.ts';
import { tessel } from './TesselComponent.ts';

export type Someone = Pick<Acquaintance, 'name' | 'level' | 'career'> & Memberships & { online?: boolean | number };

/** Two answers, or one of them. */
export const personSkin = (width: number, first: string, second = '') => {
  const size = { width, height: 50 };
  const middle = { height: size.height, valign: 'middle' } as const;
  const right = { y: 8, width: 76, height: 34 };
  return skin(size, {
    bg: image('cell', { ...size, grid: 8 }),
    img_head: image('', { x: 10, y: 7, width: 36, height: 36 }),
    txt_name: label('', { x: 58, width: 140, ...middle }),
    badge: tessel(),
    txt_about: label('', { x: 200, width: 110, size: 14, color: 'heading', ...middle }),
    txt_state: label('', { x: 320, width: 60, size: 14, ...middle }),
    btn_zs: button(first, { x: width - 88, ...right }),
    btn_no: button(second, { x: width - 170, ...right, visible: !!second }),
  });
};
const PersonSkin = personSkin(400, '');
export class PersonRow<T extends Someone> extends skinned(Renderer, PersonSkin) {
  protected get someone(): T {
    return this.data as T;
  }
  protected override dataChanged(): void {
    const { name, level, career, online } = this.someone;
    this.img_head.source = `killR_wjtx${career || 1}`;
    this.txt_name.text = name;
    this.badge.follow(this.txt_name, this.someone);
    this.txt_about.text = `${level}级 ${Logic.getCareerName(career)}`;
    this.txt_state.text = online === undefined ? '' : online ? '在线' : '离线';
    this.txt_state.color = online ? 'good' : 'quiet';
  }
}
