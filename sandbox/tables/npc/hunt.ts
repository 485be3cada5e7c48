import type { Rows } from '../../tables.ts';

/** He has no place of his own: whoever hunts a beast of the week meets him. */
export const rows: Rows<'npc'> = {
  300025: {
    id: 300025,
    name: '游方猎人·追云',
    model: 6001,
    dialog: 17,
    little: '异兽',
    title: '游方猎人',
    depiction: '脚印还热着，它就在附近。<br>一个人去是胆量，三个人去是脑子。',
    button: '围剿异兽',
    param: '703#3',
  },
};
