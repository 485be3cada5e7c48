// The quiz in the guilds' yard: it begins when somebody comes in, and rests for a while afterwards.
import { Union } from '../../src/net/modules/union.ts';
import { escapeMarkup } from '../../src/utils/markup.ts';
import { chore } from '../activities/chores.ts';
import { Chore } from '../activities/trialIds.ts';
import { said } from '../chat/audiences.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { guildYard } from '../maps/halls.ts';
import { From, gainExp, giftOf } from '../roles/growth.ts';
import { guildOf } from './guilds.ts';

const QUESTIONS: readonly (readonly [question: string, answer: string])[] = [
  ['草原野兔几条腿？', '4'],
  ['寻宝要用什么钥匙？（四个字）', '寻宝钥匙'],
  ['玲珑塔一共有多少层？', '100'],
  ['沉睡者醒来之后，第一件事是什么？（两个字）', '打架'],
  ['战士、法师之外，还有哪个职业？（两个字）', '道士'],
  ['七颗龙珠集齐要几颗？', '7'],
  ['麻屋子，红帐子，里面住着个白胖子。打一食物（两个字）', '花生'],
  ['千里送鹅毛，下一句的最后两个字是什么？', '意重'],
  ['围棋棋盘上有几个交叉点？', '361'],
  ['九牛一毛，剩下几头牛？', '9'],
];
const ROUND = 8;
const SECONDS = 20;
const PAUSE = 3000;
const REST = 600_000;
const GUILD = 2;
const EXP = 5000;

const attended = chore(Chore.quiz, 1, (player) => !!guildOf(player));
type Quiz = { round: number; left: (readonly [string, string])[]; answer: string; scores: Map<string, number>; dishes: number };
const running = new WeakMap<Game, Quiz>();
const ended = new WeakMap<Game, number>();
const inYard = (game: Game): Player[] =>
  [...game.players.values()].filter((player) => game.world.find(player)?.scene.map.id === guildYard.id);

function tellRanks(game: Game, { scores }: Quiz): void {
  const ranks = [...scores].sort(([, a], [, b]) => b - a).map(([name, score]) => ({ name, score }));
  for (const player of inYard(game)) player.send(Union, 23114, ranks);
}
function ask(game: Game, quiz: Quiz): void {
  const [next] = quiz.left.splice(Math.floor(Math.random() * quiz.left.length), 1);
  if (!next || quiz.round >= ROUND || !inYard(game).length) {
    running.delete(game);
    ended.set(game, game.now);
    for (const player of inYard(game)) player.send(Union, 23113, false);
    return;
  }
  const round = ++quiz.round;
  quiz.answer = next[1];
  const end = Math.floor(game.now / 1000) + SECONDS;
  for (const player of inYard(game)) player.send(Union, 23111, { index: round, total: ROUND, question: next[0], end });
  game.clock.after(SECONDS * 1000, () => {
    if (quiz.round !== round || !quiz.answer) return;
    for (const player of inYard(game)) player.notice(`无人答对，答案是：${quiz.answer}`);
    quiz.answer = '';
    game.clock.after(PAUSE, () => ask(game, quiz));
  });
}
export function comeToQuiz(player: Player): void {
  const { game } = player;
  let quiz = running.get(game);
  if (!quiz && game.now - (ended.get(game) ?? -REST) < REST) return;
  player.send(Union, 23113, true);
  if (quiz) {
    tellRanks(game, quiz);
    player.send(Union, 23124, quiz.dishes);
    return;
  }
  quiz = { round: 0, left: [...QUESTIONS], answer: '', scores: new Map(), dishes: 0 };
  const begun = quiz;
  running.set(game, begun);
  game.clock.after(PAUSE, () => ask(game, begun));
}
said.push((player, channel, text) => {
  const { game } = player;
  const quiz = running.get(game);
  if (channel !== GUILD || !quiz?.answer || !inYard(game).includes(player) || text !== quiz.answer) return;
  const { name } = player.role;
  quiz.answer = '';
  quiz.dishes++;
  quiz.scores.set(name, (quiz.scores.get(name) ?? 0) + 1);
  tellRanks(game, quiz);
  for (const one of inYard(game)) {
    one.notice(`${escapeMarkup(name)}答对了：${escapeMarkup(text)}`);
    one.send(Union, 23124, quiz.dishes);
    // Everybody at the table eats.
    gainExp(one, giftOf(one, EXP), From.item);
    attended(one);
  }
  game.clock.after(PAUSE, () => ask(game, quiz));
});
