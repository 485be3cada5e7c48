import { Announcement } from '../../chat/announce.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'announce'> = {
  /** Somebody has found something good. */
  [Announcement.find]: { announce: '恭喜{u}获得了{i}！', channel: '3', sychannel: '3' },
  /** A guild has won. */
  [Announcement.guildWon]: { announce: '{c}行会在{u}的带领下夺得了胜利！', channel: '4#3', sychannel: '4#3' },
  [Announcement.firstFall]: { announce: '{u}率先击败了{m}，名动江湖！', channel: '6#3', sychannel: '6#3' },
  [Announcement.leaderFell]: { announce: '{u}击败了{m}', channel: '3', sychannel: '3' },
  [Announcement.nationWon]: { announce: '今晚的国战落幕，{c}夺得了胜利！', channel: '7#3', sychannel: '7#3' },
};
