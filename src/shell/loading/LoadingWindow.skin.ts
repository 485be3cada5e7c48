import { button, group, image, label, progressBar, skin } from '../../kit/skin.ts';

export const LoadingWindowSkin = skin(
  { width: 1136, height: 640 },
  {
    bg: image('bg_loading'),
    group_jindu: group(
      { x: 268, y: 520, width: 600, height: 96 },
      {
        bg_failed: image('cell', { x: 60, y: -10, width: 480, height: 32, grid: 8, visible: false }),
        txt_failed: label('', { y: -4, width: 600, align: 'center', color: 0xff8a70 }),
        btn_again: button('重新加载', { main: true, x: 240, y: 26, visible: false }),
        txtLoadingWords: label('', { y: 32, width: 600, align: 'center' }),
        bar: progressBar({ y: 66, width: 600, height: 16 }),
        txt_file: label('', { y: 84, width: 600, size: 12, align: 'center', color: 'quiet' }),
      },
    ),
  },
);
