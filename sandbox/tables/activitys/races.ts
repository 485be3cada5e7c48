import { ShowType } from '../../../src/tables/names/showTypes.ts';
import type { Rows } from '../../tables.ts';

/** Group 1 holds those of a new server; this one never gets old. */
export const rows: Rows<'activitys'> = {
  2001: {
    id: 2001,
    name: '冲级竞赛',
    group: 1,
    showType: ShowType.levelRace,
    index: 1,
    remind: 1,
    label: 1,
    picture: 'mountaintop',
    description: '一级一重山，山山有人等你喝酒。\n达到指定等级即可领取奖励，先到先得，名额有限。',
    startTime: 1,
    overTime: 60,
  },
  2002: {
    id: 2002,
    name: '成长之路',
    group: 1,
    showType: ShowType.longLevelRace,
    activityType: 19826,
    index: 2,
    remind: 1,
    picture: 'path-distance',
    description: '走得慢没关系，每一步都记着账。\n活动期间达成目标即可领取丰厚奖励。',
    startTime: 1,
    overTime: 45,
  },
  2003: {
    id: 2003,
    name: '登峰造极',
    group: 1,
    showType: ShowType.levelRace,
    activityType: 7,
    index: 3,
    remind: 1,
    picture: 'peaks',
    description: '山顶的位置一直给你留着，不催。',
  },
};
