// The pages of the platform that publishes the local world: its box client and its memberships.
import { PHONE_CODE } from './answers/codes.ts';
import { type Source, text } from './host.ts';

const page = (told: string) => `<!doctype html><html lang="zh"><meta charset="utf-8"><title>翠谷平台</title>
<style>body{max-width:40em;margin:4em auto;padding:0 1em;background:#1b1611;color:#e1dac0;font:18px/1.8 sans-serif}a{color:#f7d187}h1{font-size:1.5em}</style>
<h1>翠谷平台</h1>
<p>平台会员可在游戏中领取专属礼包、称号与增益。新玩家即为一级会员，会员等级越高，礼包越丰厚。</p>
${told}
<p>部分礼包须在游戏盒子中领取：<a href="/?box=1">在盒子中打开游戏</a></p>`;

const PHONE = `<p>手机已绑定。激活码：<b>${PHONE_CODE}</b>，回到游戏输入即可领取奖励。</p>`;

export const platform: Source = (path) => (/^platform\b/.test(path) ? text(page(/^platform\/phone\b/.test(path) ? PHONE : '')) : null);
