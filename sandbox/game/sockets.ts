// The game server on the network.
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { Game } from './Game.ts';
import { Turns } from './turns.ts';

const STEP = 20;
/** Milliseconds between questions whether somebody is still there, and without an answer until she is not. */
const [PING, SILENCE] = [10_000, 30_000];
/** So many bytes may wait for a slow reader, and so many requests, with so many bytes together, for their answers. */
const [WAITING, MOST, LONGEST] = [4_000_000, 1000, 1_000_000];

const isLocal = (host: string) => /^(127(\.\d+){3}|\[::1\]|([\w-]+\.)*localhost)$/.test(host);
function hostOf(address: string): string {
  try {
    return new URL(address).hostname;
  } catch {
    return '';
  }
}

export type GameOptions = { host: string; save?: string | undefined; testers?: boolean | undefined };

/** Listens where it did last, else on a free port; all of them lie above 8000, as clients expect of game servers. */
export async function openGame({ host, save, testers }: GameOptions): Promise<{ game: Game; gamePort: number; close: () => void }> {
  const game = new Game(save, testers);
  /** Pages of other hosts must not speak to it; whoever is no page says nothing of an origin. */
  const isOurs = (name: string) => isLocal(name) || name === host;
  const verifyClient = ({ origin, req }: { origin?: string; req: { headers: { host?: string } } }) =>
    (!origin || isOurs(hostOf(origin))) && (!req.headers.host || isOurs(hostOf(`http://${req.headers.host}`)));
  const listen = (port: number) =>
    new Promise<WebSocketServer>((ready, failed) => {
      const server = new WebSocketServer({ host, port, maxPayload: 65536, perMessageDeflate: false, verifyClient });
      server.once('listening', () => ready(server)).once('error', failed);
    });
  const server = await listen(game.saved.port ?? 0).catch(() => listen(0));
  const { port } = server.address() as AddressInfo;
  game.saved.port = port;

  const turns = new Turns();
  const heard = new Map<WebSocket, number>();
  server.on('connection', (socket, request) => {
    const end = () => socket.terminate();
    const session = game.connect({
      address: request.socket.remoteAddress,
      send(frame) {
        if (socket.bufferedAmount > WAITING) end();
        else socket.send(frame);
      },
      close: () => socket.close(),
    });
    const queue: (() => void)[] = [];
    let bytes = 0;
    const alive = () => heard.set(socket, performance.now());
    alive();
    socket.on('pong', alive);
    socket.on('message', (data: Buffer) => {
      // What came along with a flood is not heard either.
      if (socket.readyState !== socket.OPEN) return;
      bytes += data.length;
      if (queue.length < MOST && bytes < LONGEST) {
        turns.add(queue, () => {
          bytes -= data.length;
          session.receive(data);
        });
      } else {
        queue.splice(1);
        end();
      }
    });
    socket.on('close', () => {
      heard.delete(socket);
      turns.add(queue, () => session.closed());
    });
    socket.on('error', end);
  });
  const pings = setInterval(() => {
    for (const [socket, at] of heard) {
      if (performance.now() - at > SILENCE) socket.terminate();
      else socket.ping();
    }
  }, PING);

  let last = performance.now();
  const steps = setInterval(() => {
    const now = performance.now();
    game.clock.step(now - last);
    last = now;
  }, STEP);
  return {
    game,
    gamePort: port,
    close: () => {
      clearInterval(steps);
      clearInterval(pings);
      game.close();
      for (const socket of server.clients) socket.terminate();
      server.close();
    },
  };
}
