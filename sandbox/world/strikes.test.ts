import { expect, it } from 'vitest';
import { aimed, type Strike, strikes } from './strikes.ts';

const [WOLF, SPIDER, GOLEM, DRAGON] = [5, 6, 9, 10];
const foe = { x: 4, y: 3 };
const rock = { x: 6, y: 5 };
/** Every cell of the ground about: `#` is hit. */
const hit = (kind: number, prey: typeof foe): string[] => {
  const { meets } = aimed(strikes.get(kind) as Strike, foe, prey, ({ x, y }) => x !== rock.x || y !== rock.y);
  return Array.from({ length: 7 }, (_, y) => Array.from({ length: 9 }, (_, x) => (meets({ x, y }) ? '#' : '.')).join(''));
};

it.each([
  ['round himself', WOLF, { x: 3, y: 3 }, ['.........', '.........', '...###...', '...###...', '...###...', '.........', '.........']],
  ['far round himself', GOLEM, { x: 3, y: 3 }, ['.........', '...###...', '..#####..', '..#####..', '..#####..', '...###...', '.........']],
  ['round his prey', SPIDER, { x: 3, y: 3 }, ['.........', '.........', '..###....', '..###....', '..###....', '.........', '.........']],
  ['in a line', DRAGON, { x: 3, y: 3 }, ['.........', '.........', '.........', '####.....', '.........', '.........', '.........']],
  ['in a line across', DRAGON, { x: 5, y: 2 }, ['.......#.', '......#..', '.....#...', '.........', '.........', '.........', '.........']],
  [
    'in a line up to a rock',
    DRAGON,
    { x: 5, y: 4 },
    ['.........', '.........', '.........', '.........', '.....#...', '.........', '.........'],
  ],
])('a strike %s hits the cells that are marked, and no others', (_where, kind, prey, cells) => {
  expect(hit(kind, prey)).toEqual(cells);
});
