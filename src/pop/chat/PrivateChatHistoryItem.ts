// Somebody the player has talked to in private.
import type { Partner } from '../../data/ChatData.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';

const SIZE = { width: 280, height: 36 };
const middle = { height: SIZE.height, valign: 'middle' } as const;
const PrivateChatHistorySkin = skin(SIZE, {
  bg: image('cell', { ...SIZE, grid: 8 }),
  txt_name: label('', { x: 10, ...middle }),
  txt_state: label('', { x: 140, width: 130, align: 'right', size: 14, color: 'quiet', ...middle }),
});
export class PrivateChatHistoryItem extends skinned(Renderer<Partner>, PrivateChatHistorySkin) {
  protected override dataChanged(): void {
    const { name, career, level, online } = this.data;
    this.txt_name.text = name;
    this.txt_name.color = online ? 'heading' : 'quiet';
    this.txt_state.text = `${Logic.getCareerName(career)} ${level}级${online ? '' : ' 离线'}`;
  }
}
