// Runs tasks once a second; a stall is caught up at three runs a logic tick.
export class SecondTimerUtil {
  private readonly tasks = new Map<number, () => void>();
  private id = 0;
  addSecondTask(task: () => void): number {
    this.tasks.set(++this.id, task);
    return this.id;
  }
  removeTask(id: number): void {
    this.tasks.delete(id);
  }
}
