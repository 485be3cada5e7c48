// The game server on the network.
import type { AddressInfo } from 'node:net';
import { WebSocketServer } from 'ws';
import { Game } from './Game.ts';

const STEP = 20;

/** Listens on a free port; all free ports lie above 8000, as clients expect of game servers. */
export async function openGame(host: string, save?: string): Promise<{ game: Game; gamePort: number; close: () => void }> {
  const game = new Game(save);
  const server = new WebSocketServer({ host, port: 0, maxPayload: 65536, perMessageDeflate: false });
  server.on('connection', (socket) => {
    const session = game.connect({ send: (frame) => socket.send(frame), close: () => socket.close() });
    socket.on('message', (data: Buffer) => session.receive(data));
    socket.on('close', () => session.closed());
    socket.on('error', () => socket.terminate());
  });
  await new Promise<void>((ready) => server.once('listening', ready));

  let last = performance.now();
  const steps = setInterval(() => {
    const now = performance.now();
    game.clock.step(now - last);
    last = now;
  }, STEP);
  return {
    game,
    gamePort: (server.address() as AddressInfo).port,
    close: () => {
      clearInterval(steps);
      game.close();
      for (const socket of server.clients) socket.terminate();
      server.close();
    },
  };
}
