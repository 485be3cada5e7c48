// The game's program is a file of its own. An import doesn't tell how far it has come, so the file is read first: the import takes it from the browser's cache.

type Progress = (loaded: number, total: number) => void;

export class GameFile {
  private come = 0;
  private progress: Progress = () => {};
  private whole: Promise<void> | undefined;
  /** Name and length are written into the page when it is built; while it is being developed there is no such file. */
  private readonly written = document.querySelector<HTMLElement>('meta[name=game]')?.dataset;

  /** Once, however often it is asked for. What can't be read is left to the import. */
  read(): Promise<void> {
    this.whole ??= this.fetch().catch(() => {});
    return this.whole;
  }
  tell(progress: Progress): void {
    this.progress = progress;
    if (this.written) progress(this.come, Number(this.written.length));
  }
  private async fetch(): Promise<void> {
    if (!this.written) return;
    const { file = '', length } = this.written;
    const reader = (await fetch(new URL(file, import.meta.url))).body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      this.come += part.value.length;
      this.progress(this.come, Number(length));
    }
  }
}
