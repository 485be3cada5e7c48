// A client's socket that ends in a game of the same process. Messages travel with the game's clock, so tests decide when.
import type { Clock } from '../../src/engine/clock.ts';
import type { Socket } from '../../src/net/Connection2.ts';
import type { Game } from './Game.ts';

/** `hers`: the clock with which the client hears. */
export function line(game: Game, hers: Clock = game.clock): Socket {
  const { clock } = game;
  let open = true;
  const session = game.connect({
    send: (frame) => hers.next(() => socket.onmessage?.({ data: frame.buffer })),
    close() {
      open = false;
      hers.next(() => socket.onclose?.());
    },
  });
  const socket: Socket = {
    binaryType: 'arraybuffer',
    onopen: null,
    onmessage: null,
    onclose: null,
    onerror: null,
    send: (frame) => clock.next(() => session.receive(frame)),
    close: () => clock.next(() => session.closed()),
  };
  if (open) hers.next(() => socket.onopen?.());
  return socket;
}
