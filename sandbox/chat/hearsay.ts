// What one hears of the people of the world: who has beaten whom, who has found what, and now and then a word of their own.
import { tellEverybody } from '../game/answers.ts';
import type { Game } from '../game/Game.ts';
import { onceAGame, regularly } from '../game/hourly.ts';
import type { Player } from '../game/Player.ts';
import { lordsOf, wilds } from '../maps/wilds.ts';
import { famousOf, isPlayed } from '../roles/everybody.ts';
import { memberBean } from '../roles/members.ts';
import { beastOf, heirloomsOf } from '../world/beasts.ts';
import { watchers } from '../world/Monster.ts';
import { Announcement, announce } from './announce.ts';
import { said } from './audiences.ts';
import { tellLine } from './lines.ts';

const WORLD = 1;
const MINUTE = 60_000;
/** From one thing that is heard to the next. */
const EVERY = 6 * MINUTE;
/** Until somebody has written an answer, or looked through what a leader has left. */
const SOON = 5000;
const WORDS = [
  '铁匠的炉子今天旺得很，强星的赶早。',
  '溪边坐了一天，鱼没有，蚊子很多#031',
  '异兽围剿还差一个人，会跑就行。',
  '药师说我瘦了，草药吃多了吧。',
  '夜里路过神魔战场，听见有人在数数。',
  '背包又满了，舍不得扔的都在里面#005',
];
const ANSWERS = ['围剿那边一直有人组队，点快速加入最省事。', '来了来了，你先建好队伍#012', '兽巢也收人，建个队伍，一会儿就有人来。'];
const LORDS = wilds.flatMap(lordsOf);

const anyOf = <T>(all: readonly T[]): T => all[Math.floor(Math.random() * all.length)] as T;
const lastSaid = new WeakMap<Game, string>();
/** One of those words, and not what was said last. */
function speak(game: Game, words: readonly string[]): void {
  const content = anyOf(words.filter((one) => one !== lastSaid.get(game)));
  lastSaid.set(game, content);
  const speaker = anyOf(famousOf(game));
  const { id: sendUid, name: sendName } = speaker.role;
  const line = { type: WORLD, content, otherMsgBean: { sendUid, sendName }, bean: memberBean(speaker) };
  tellEverybody(game, (one) => tellLine(one, line));
}
function tellFall(game: Game, { role }: Player, monsterId: number): void {
  announce(game, Announcement.leaderFell, role.name, beastOf(monsterId)?.look.name ?? '');
  const find = anyOf(heirloomsOf(monsterId));
  if (find) game.clock.after(SOON, () => announce(game, Announcement.find, role.name, String(find)));
}
/** The famous hunt in the wild lands, where nobody sees them. */
function pass(game: Game): void {
  if (Math.random() < 0.5) speak(game, WORDS);
  else tellFall(game, anyOf(famousOf(game)), anyOf(LORDS));
}
watchers.push(({ dead, beast, scene }, owner) => {
  if (dead && owner && !scene.map.apart && !isPlayed(owner.player)) tellFall(scene.game, owner.player, beast.look.id);
});

const CALL = /组队|一起|有人|求带/;
said.push(({ game }, channel, text) => {
  if (channel === WORLD && CALL.test(text)) game.clock.after(SOON, () => speak(game, ANSWERS));
});

export const keepHearsay = onceAGame((game) => regularly(game, EVERY, 0, () => pass(game)));
