import { button, group, image, label, list, partOf, skin, slider } from '../../kit/skin.ts';
import { AgreementView } from './AgreementView.ts';
import { CONFIRM, PAGE } from './layers.ts';
import { PersonalInfoView } from './PersonalInfoView.ts';
import { SetSelectItem } from './SetSelectItem.ts';

const bar = { y: 228, width: 200, height: 24 };
const wide = { width: 130, height: 36, size: 15 };
const at = (column: number, row: number) => ({ x: 12 + column * 138, y: 336 + row * 48, ...wide });
const covered = { x: 224, y: 130, ...CONFIRM, visible: false };
const panel = () => image('panel', { ...CONFIRM, grid: 48, touchEnabled: true });
const close = () => button('', { x: 356, y: 8, width: 36, height: 36, up: 'btn-close' });
const text = (written: string) => label(written, { x: 24, y: 48, width: 352, lineHeight: 24 });

export const jichuSkin = skin(PAGE, {
  list_switches: list(SetSelectItem, { x: 12, y: 4, columns: 4, gapX: 8 }),
  line1: image('com_line', { x: 12, y: 192, width: 824 }),
  txt_slider: label('', { x: 12, y: 202 }),
  slider: slider({ x: 12, ...bar }),
  txt_slider1: label('', { x: 292, y: 202 }),
  slider1: slider({ x: 292, ...bar }),
  txt_slider3: label('', { x: 572, y: 202 }),
  slider3: slider({ x: 572, ...bar, step: 10 }),
  line2: image('com_line', { x: 12, y: 268, width: 824 }),

  head: label('隐私与账号', { x: 12, y: 290, size: 18, bold: true, color: 0xf7d187 }),
  btn4: button('用户协议', at(0, 0)),
  btn7: button('隐私政策', at(1, 0)),
  btn5: button('儿童隐私规则', at(2, 0)),
  btn1: button('信息共享清单', at(3, 0)),
  btn1_1: button('个人信息查询', at(4, 0)),
  btn8: button('个性化推荐', at(3, 1)),
  btn2: button('刷新游戏', at(0, 1)),
  btn3: button('返回选角', at(1, 1)),
  btn0: button('联系客服', at(2, 1)),
  btn6: button('注销账号', { x: at(5, 0).x, y: 384, ...wide }),
  btn10: button('备案信息', { x: at(5, 0).x, y: 384, ...wide }),

  gro_logout: group(covered, {
    bg_logout: panel(),
    txt_logout: text(''),
    btn_closelogout: close(),
    btn_closeqx: button('取 消', { x: 60, y: 150 }),
    btn_logout: button('确认注销', { x: 220, y: 150 }),
  }),
  gro_per: group(covered, {
    bg_per: panel(),
    txt_per: text('开启后，会根据您的游戏偏好推荐活动和内容。'),
    btn_closeper: close(),
    grp_useBtn: group(
      { x: 170, y: 130, width: 60, height: 30, touchEnabled: true, cursor: 'pointer' },
      { img_use: image('', { width: 60, height: 30 }), img_knob: image('', { width: 30, height: 30 }) },
    ),
  }),
  gro_ba: group(covered, {
    bg_ba: panel(),
    txt_ba: text('本游戏已按规定完成备案，可前往公示网站查询。'),
    btn_closebah: close(),
    btn_bah: button('前往查询', { x: 140, y: 150 }),
  }),
  info: partOf(PersonalInfoView)({ visible: false }),
  agreement: partOf(AgreementView)({ visible: false }),
});
