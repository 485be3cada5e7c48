/*
 * Builds the layout that `SystemSet_jc` takes over through `skinned`: a scrolled block of switches
 * and sliders, a grid of account buttons under it, and panels that start hidden. The small helpers
 * give the three confirming panels one size and the same places for text and close button. No
 * behaviour is attached here; the page puts its handlers on these names and later changes
 * visibility and some positions, so a renamed entry has to be renamed there too.
 */
import { button, group, image, label, list, partOf, scroller, skin } from '../../kit/skin.ts';
import { AgreementView } from './AgreementView.ts';
import { CONFIRM, HEAD, LINES, PAGE } from './layers.ts';
import { PersonalInfoView } from './PersonalInfoView.ts';
import { SetSelectItem } from './SetSelectItem.ts';
import { SettingSlider } from './SettingSlider.ts';

const wide = { width: 130, height: 36, size: 15 };
/**
 * The column right of the five in the grid: each takes 130 for the button and 8 for the gap, so
 * the sixth starts at 12 + 690 = 702.
 */
const LAST = 12 + 5 * 138;
/**
 * `visible` stands after the spread, so the panels start hidden whatever `CONFIRM` holds.
 */
const covered = { x: 224, y: 130, ...CONFIRM, visible: false };
/**
 * A function and not a constant, so that each panel gets an image of its own.
 */
const panel = () => image('panel', { ...CONFIRM, grid: 48, touchEnabled: true });
const close = () => button('', { x: 356, y: 8, width: 36, height: 36, up: 'btn-close' });
const text = (written: string) => label(written, { x: 24, y: 48, width: 352, lineHeight: 24 });

/**
 * `btn6` and `btn10` stand outside `grp_account`, so arranging the grid never moves them. They
 * share one position here; `placeFiling` in the page sets their real heights.
 */
export const jichuSkin = skin(PAGE, {
  scroller: scroller(
    { width: PAGE.width, height: 310 },
    {
      grp_lines: group(LINES, {
        list_switches: list(SetSelectItem, { columns: 4, gapX: 8 }),
        line1: image('com_line', { width: 824 }),
        list_sliders: list(SettingSlider, { columns: 3, gapX: 8 }),
      }),
    },
  ),
  line2: image('com_line', { x: 12, y: 314, width: 824 }),

  head: label('隐私与账号', { x: 12, y: 328, ...HEAD }),
  grp_account: group(
    { x: 12, y: 366, columns: 5, gapX: 8, gapY: 12 },
    {
      btn4: button('用户协议', wide),
      btn7: button('隐私政策', wide),
      btn5: button('儿童隐私规则', wide),
      btn1: button('信息共享清单', wide),
      btn1_1: button('个人信息查询', wide),
      btn8: button('个性化推荐', wide),
      btn0: button('联系客服', wide),
      btn2: button('刷新游戏', wide),
      btn3: button('返回选角', wide),
    },
  ),
  btn6: button('注销账号', { x: LAST, y: 414, ...wide }),
  btn10: button('备案信息', { x: LAST, y: 414, ...wide }),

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
