// Another player on the same server, without a screen: says what a client would, and keeps what it hears.
import type { Game } from '../sandbox/game/Game.ts';
import type { Player } from '../sandbox/game/Player.ts';
import { Input } from '../src/net/Input.ts';
import { type Module, requestFrame } from '../src/net/module.ts';
import { modules } from '../src/net/net.ts';

const declared = modules as readonly Module[];

export class Other {
  readonly player: Player;
  private readonly messages: { id: number; payload: unknown }[] = [];
  private readonly session: ReturnType<Game['connect']>;

  constructor(server: Game, name: string, career = 1, sex = 1) {
    this.session = server.connect({
      send: (frame) => {
        const input = new Input(frame);
        const id = input.readInt();
        const field = declared.find(({ replies }) => id in replies)?.replies[id];
        this.messages.push({ id, payload: field?.read(input) });
      },
      close: () => {},
    });
    this.say('UserModel.login', name, '', 1);
    this.say('UserModel.create', name, sex, career, '');
    if (!this.session.player) throw new Error(`the server does not let ${name} in`);
    this.player = this.session.player;
    this.messages.length = 0;
  }
  /** `other.say('ChatModel.say', …)` */
  say(request: `${string}.${string}`, ...values: unknown[]): void {
    const [model, name] = request.split('.') as [string, string];
    const module = declared.find((one) => one.name === model);
    if (!module) throw new Error(`there is no ${model}`);
    this.session.receive(requestFrame(module, name, values));
  }
  leave(): void {
    this.player.leave();
  }
  /** What came with each message of this id since it entered. */
  heard(id: number): unknown[] {
    return this.messages.flatMap((message) => (message.id === id ? [message.payload] : []));
  }
}
