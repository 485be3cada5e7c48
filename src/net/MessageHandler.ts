// Hands every message to the model of its module. A message that cannot be read is dropped whole, and the next one counts.
import type { IReceiveHandler } from './Connection2.ts';
import type { Input } from './Input.ts';
import type { ModelBase } from './ModelBase.ts';

export class MessageHandler implements IReceiveHandler {
  private readonly models = new Map<number, ModelBase>();
  private readonly told = new Set<number>();
  private readonly heard: (id: number) => void;

  /** `heard` is told of every message before it is read. */
  constructor(heard: (id: number) => void = () => {}) {
    this.heard = heard;
  }

  /** The model that decodes a reply; there is one for each. */
  reg(id: number, model: ModelBase): void {
    if (this.models.has(id)) throw new Error(`message ${id} is declared twice`);
    this.models.set(id, model);
  }
  receive(id: number, input: Input): void {
    this.heard(id);
    try {
      const model = this.models.get(id);
      if (!model) throw new Error('nobody knows it');
      model.dealBufferMessage(id, input);
    } catch (error) {
      this.drop(id, error);
    }
  }
  /** Each id is told once: a faulty message tends to come again and again. */
  private drop(id: number, reason: unknown): void {
    if (this.told.has(id)) return;
    this.told.add(id);
    console.error(`message ${id} dropped:`, reason);
  }
}
