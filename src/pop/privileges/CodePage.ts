// A code to scan with the messaging app, and what is promised for it.
import { rewardList } from '../../controls/cells.ts';
import { gd } from '../../globals.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { BoxUtil } from '../../utils/BoxUtil.ts';
import { PAGE } from './PrivilegePage.ts';

const CONTACT = 47;
const CodePageSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_code: image('', { x: 40, y: 96, width: 216, height: 216 }),
  txt_code: label('', { x: 296, y: 110, width: 384, height: 90, lineHeight: 28 }),
  txt_reward: label('扫码礼遇', { x: 296, y: 214, color: 'quiet' }),
  rewards: rewardList({ x: 296, y: 244 }),
});
export class CodePage extends skinned(UIBase, CodePageSkin) {
  protected override refr(): void {
    super.refr();
    const { lumo3 = '', lumoReward = '' } = gd.operData.getSuperVipCfg() ?? {};
    const [picture = '', caption = ''] = lumo3.split('&');
    this.img_code.source = picture && ResUrl.url(picture, CONTACT);
    this.txt_code.markup = caption;
    this.txt_reward.visible = !!lumoReward;
    this.rewards.items = lumo3 ? BoxUtil.getItemOrBox(lumoReward) : [];
  }
}
