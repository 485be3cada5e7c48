// The server lists that the launcher reads: two servers, one of them under maintenance, and what each account may see.
import type { Game } from './game/Game.ts';
import type { Source } from './host.ts';

const DOMAIN = 'dev.localhost';
const NOTICES = [
  { title: '维护公告', desc: '云海二区正在维护，期间无法进入。已有的角色与物品不受影响。' },
  {
    title: '欢迎来到翠谷',
    desc: "<font color='#f7d187'>各位少侠：</font><br>翠谷的山门已开。新来的朋友可从猎场边缘出发，荒原狼与史莱姆就在不远处。<br><br>路上若遇<font color='#ff8a7a'>赤渊古龙</font>，请结伴而行。",
  },
];

export function lists(game: Game, gamePort: number): Source {
  // Name, id, state, port, host number, version.
  const valley = ['翠谷一区', 1, 1, gamePort - 8000, '1', ''];
  const clouds = ['云海二区', 2, 4, gamePort - 8000, '2', ''];
  const common = { resver: '', domain: DOMAIN };
  const files: [RegExp, (name: string) => object][] = [
    [
      /^api\/new_server\/\d+\/user_(.*)\.txt$/,
      (account) => ({
        ...common,
        refer: valley,
        recent: game.saved.accounts.some(({ name, roles }) => name === account && roles.length) ? [valley] : [],
        groups: [{ tag: '1', name: '1 - 100 区' }],
        notices: NOTICES,
        white: false,
      }),
    ],
    [/^api\/new_server\/\d+\/serverlist_1\.txt$/, () => ({ ...common, refer: { 1: valley, 2: clouds } })],
    [/^api\/new_server\/\d+\/list_\d+_1\.txt$/, () => [valley, clouds]],
  ];
  return (path) => {
    for (const [name, make] of files) {
      const found = name.exec(path);
      if (found) return { type: 'application/json', body: new TextEncoder().encode(JSON.stringify(make(found[1] ?? ''))) };
    }
    return null;
  };
}
