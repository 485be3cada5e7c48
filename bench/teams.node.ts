// Founding and leaving teams while a hundred players are online: nobody may notice.
import { setFlagsFromString } from 'node:v8';
import { Game } from '../sandbox/game/Game.ts';
import { requestFrame } from '../src/net/module.ts';
import { Group } from '../src/net/modules/group.ts';
import { User } from '../src/net/modules/user.ts';
import { type Bench, yardstick } from './bench.ts';

const [ONLINE, SOME, BEATS, MINUTE] = [100, 10, 60, 3050];

// Threads that tidy the memory together wait for each other when the machine is busy.
setFlagsFromString('--no-parallel-scavenge');
type Session = ReturnType<Game['connect']>;
/** Hears nothing: what is sent would fill the memory here, and only here. */
function join(game: Game, name: string, career: number): Session {
  const session = game.connect({ send() {}, close() {} });
  session.receive(requestFrame(User, 'login', [name, '', 1]));
  session.receive(requestFrame(User, 'create', [name, 1, career, '']));
  if (!session.player) throw new Error(`the server does not let ${name} in`);
  return session;
}

/** All answers, the longest first. */
function answers(): number[] {
  const game = new Game();
  const people = Array.from({ length: ONLINE }, (_, i) => join(game, `路人${i}`, (i % 3) + 1));
  const times: number[] = [];
  /** Neither other work on the machine nor that of other threads counts. */
  const time = (run: () => void) => {
    const [start, used] = [performance.now(), process.cpuUsage()];
    run();
    const { user, system } = process.cpuUsage(used);
    times.push(Math.min(performance.now() - start, (user + system) / 1000));
  };
  const wait = (beats: number) => {
    for (let i = 0; i < beats; i++) time(() => game.clock.step(20));
  };
  /** What follows from an answer holds others up, too. */
  const ask = (who: Session, request: string) => {
    time(() => who.receive(requestFrame(Group, request, [])));
    wait(BEATS);
  };
  // Once the world is awake.
  wait(BEATS);
  times.length = 0;
  // Most stay in their teams; what was worked out for them has grown old when the next ones come.
  for (const one of people.slice(SOME)) ask(one, 'found');
  wait(MINUTE);
  for (const one of people.slice(0, SOME)) {
    ask(one, 'found');
    ask(one, 'leave');
  }
  return times.sort((a, b) => b - a);
}

export const bench: Bench = {
  name: `teams are founded and left while ${ONLINE} players are online: the longest answer`,
  run() {
    // What the server itself is slow at is slow each time; what the machine does besides is not.
    const runs = Array.from({ length: 3 }, answers).sort(([a = 0], [b = 0]) => a - b);
    const [best = []] = runs;
    const plain = yardstick();
    return {
      value: best[0] as number,
      unit: 'ms',
      limit: 14 * plain,
      beside: `a usual piece of work ${plain.toFixed(1)} ms; the middle one ${best[best.length >> 1]?.toFixed(1)} ms; the longest of each run ${runs.map(([longest]) => longest?.toFixed(1)).join(', ')} ms`,
    };
  },
};
