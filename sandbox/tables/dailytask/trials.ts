import { Trial } from '../../activities/trialIds.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'dailytask'> = {
  [Trial.login]: { id: Trial.login, showAim: '登录游戏', point: 10 },
  [Trial.signIn]: { id: Trial.signIn, showAim: '完成一次签到', point: 10, link: '1#728' },
  [Trial.hunt]: { id: Trial.hunt, showAim: '在荒原击败50只野兽', point: 30, link: '2#2' },
  [Trial.mine]: { id: Trial.mine, showAim: '挖矿3次', point: 20, link: '1#546#5' },
  [Trial.retrieve]: { id: Trial.retrieve, showAim: '找回一次错过的奖励', point: 10, link: '1#604#4' },
  [Trial.buy]: { id: Trial.buy, showAim: '在商城购买一件商品', point: 20, link: '1#520', openConditions: '10010' },
};
