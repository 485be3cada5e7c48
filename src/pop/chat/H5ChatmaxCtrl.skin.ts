import { Channel } from '../../data/ChatData.ts';
import { button, group, image, input, label, list, radio, radioGroup, scroller, skin } from '../../kit/skin.ts';
import { H5ChatMsgRender } from './ChatMsgRender.ts';
import { PrivateChatHistoryItem } from './PrivateChatHistoryItem.ts';

export const WIDTH = 476;
const tab = { width: 64, height: 38 };
const tool = { width: 64, height: 30, up: 'subtab', down: 'subtab-on', size: 14 };
const send = { width: 64, height: 32, size: 15 };

/** Heights follow the stage. */
export const H5ChatmaxCtrlSkin = skin(
  { width: WIDTH, height: 611 },
  {
    bg: image('panel', { width: WIDTH, height: 611, grid: 48, touchEnabled: true }),
    occupation: radioGroup(
      { x: 12, y: 12, columns: 1, gap: 4 },
      {
        radio_all: radio('综合', Channel.all, tab),
        radio_guojia: radio('国家', Channel.nation, { ...tab, visible: false }),
        radio_world: radio('世界', Channel.world, tab),
        radio_union: radio('行会', Channel.guild, tab),
        radio_meng: radio('同盟', Channel.alliance, tab),
        radio_team: radio('队伍', Channel.team, tab),
        radio_near: radio('附近', Channel.near, tab),
        radio_kuafu: radio('跨服', Channel.crossServer, tab),
        radio_private: radio('私聊', Channel.private, tab),
        radio_system: radio('系统', Channel.system, tab),
      },
    ),
    btn_close: button('', { x: WIDTH - 48, y: 12, width: 36, height: 36, up: 'btn-close' }),
    scroller_sys: scroller({ x: 84, y: 14, width: 340 }, { list_sys: list(H5ChatMsgRender, { virtual: false, empty: '暂无系统消息' }) }),
    line_sys: image('com_line', { x: 84, width: 380 }),
    scroller: scroller({ x: 84, width: 340 }, { list_msg: list(H5ChatMsgRender, { virtual: false, empty: '还没有人说话' }) }),
    grp_newTips: button('有新消息', { width: 120, height: 28, up: 'tip-plate', grid: 8, size: 14, color: 'heading', visible: false }),
    grp_tools: group(
      { x: 84, columns: Number.POSITIVE_INFINITY, gap: 6 },
      {
        btn_emoji: button('表情', tool),
        btn_at: button('@玩家', tool),
        btn_bag: button('物品', tool),
        btn_pos: button('位置', tool),
        btn_history: button('历史', tool),
      },
    ),
    grp_write: group(
      { x: 12 },
      {
        btn_sendChannel: button('', { ...tab, height: 36, size: 15 }),
        txt_private: label('', { x: 72, y: 8, size: 15, visible: false, touchEnabled: true, cursor: 'pointer' }),
        txt_kuafu: label('使用跨服喇叭', { x: 72, y: 8, size: 15, visible: false, touchEnabled: true, cursor: 'pointer' }),
        grp_input: group({ x: 72 }, { txt_input: input({ width: 278, height: 36, prompt: '点击输入聊天内容' }) }),
        btn_send: button('发送', { main: true, x: 356, width: 96, height: 36 }),
      },
    ),
    bg_sendTypes: image('card', { x: 8, width: 80, grid: 16, touchEnabled: true, visible: false }),
    sendTypes: radioGroup(
      { x: 16, columns: 1, gap: 4, visible: false },
      {
        send_guojia: radio('国家', Channel.nation, { ...send, visible: false }),
        send_world: radio('世界', Channel.world, send),
        send_union: radio('行会', Channel.guild, send),
        send_meng: radio('同盟', Channel.alliance, send),
        send_team: radio('队伍', Channel.team, send),
        send_near: radio('附近', Channel.near, send),
        send_kuafu: radio('跨服', Channel.crossServer, send),
        send_private: radio('私聊', Channel.private, send),
      },
    ),
    grp_tips: group(
      { x: 380, width: 320, height: 230, visible: false },
      {
        bg_tips: image('panel', { width: 320, height: 230, grid: 48, touchEnabled: true }),
        txt_tips: label('私聊对象', { x: 16, y: 14, size: 18, bold: true, color: 'heading' }),
        btn_close2: button('', { x: 276, y: 8, width: 36, height: 36, up: 'btn-close' }),
        txt_input2: input({ x: 16, y: 50, width: 200, height: 36, limit: 14, prompt: '输入玩家名字' }),
        btn_search: button('查 找', { x: 224, y: 50, width: 80 }),
        scroller_history: scroller(
          { x: 16, y: 96, width: 288, height: 122 },
          { list_history: list(PrivateChatHistoryItem, { gap: 4, empty: '还没有私聊过' }) },
        ),
      },
    ),
  },
);
