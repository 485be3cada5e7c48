// One socket to a game server.
import { guard } from '../engine/clock.ts';
import { Input } from './Input.ts';

/** What a connection needs of a socket; the page's own fits, Node and tests bring theirs. */
export interface Socket {
  binaryType: string;
  onopen: (() => void) | null;
  onmessage: ((event: { data: ArrayBuffer }) => void) | null;
  onclose: (() => void) | null;
  onerror: (() => void) | null;
  send(frame: Uint8Array<ArrayBuffer>): void;
  close(): void;
}
export const sockets = { dial: (url: string): Socket => new WebSocket(url) as unknown as Socket };

export interface IReceiveHandler {
  receive(id: number, input: Input): void;
}
/** One loss may be told twice, as failed and as closed. */
export type ConnectionEvent = 'opened' | 'closed' | 'failed';

export class Connection2 {
  isOpen = false;
  private socket: Socket | undefined;
  private readonly handler: IReceiveHandler;
  private readonly tell: (event: ConnectionEvent) => void;

  constructor(handler: IReceiveHandler, tell: (event: ConnectionEvent) => void) {
    this.handler = handler;
    this.tell = tell;
  }
  connect(url: string): void {
    this.disconnect();
    const socket = sockets.dial(url);
    this.socket = socket;
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => {
      this.isOpen = true;
      this.tell('opened');
    };
    socket.onmessage = ({ data }) => {
      const frame = new Uint8Array(data);
      guard(() => this.handler.receive(new Input(frame).readInt(), new Input(frame, 4)));
    };
    socket.onerror = () => {
      this.isOpen = false;
      this.tell('failed');
    };
    socket.onclose = () => {
      this.isOpen = false;
      this.tell('closed');
    };
  }
  /** Ends the connection without telling anybody. */
  disconnect(): void {
    const { socket } = this;
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = socket.onerror = null;
    socket.close();
    this.socket = undefined;
    this.isOpen = false;
  }
  /** While there is no connection, requests are lost. */
  send(frame: Uint8Array<ArrayBuffer>): void {
    if (this.isOpen) this.socket?.send(frame);
  }
}
