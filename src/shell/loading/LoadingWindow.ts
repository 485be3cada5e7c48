// The loading window (UI 11): what is being loaded and how far it is, what failed, and a button to try that again.
import { TP } from '../../engine/touch.ts';
import { gameVars } from '../../host/gameVars.ts';
import { skinned } from '../../kit/skinned.ts';
import { cover } from '../../ui/cover.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { LoadingWindowSkin } from './LoadingWindow.skin.ts';

export class LoadingWindow extends skinned(UIBase, LoadingWindowSkin) {
  private waiting: (() => void)[] = [];

  protected override myCreated(): void {
    this.touchEnabled = true;
    this.btn_again.on(TP, () => {
      this.setFailure('');
      for (const again of this.waiting.splice(0)) again();
    });
  }
  override onResize(width: number, height: number): void {
    this.width = width;
    this.height = height;
    cover(this.bg, width, height);
    this.group_jindu.x = (width - this.group_jindu.width) / 2;
    this.group_jindu.y = height - 120;
  }

  setText(text: string): void {
    this.txtLoadingWords.text = text;
  }
  setProgress(done: number, total: number): void {
    this.bar.maximum = total;
    this.bar.value = done;
  }
  /** The address of the file that is being fetched: for developers, players read only what is being done. */
  showScript(address: string): void {
    this.txt_file.text = gameVars.debug ? address : '';
  }
  /** Nothing takes the last one away. */
  setFailure(text: string): void {
    this.txt_failed.text = text;
    this.bg_failed.visible = !!text;
    this.btn_again.visible = false;
    this.txtLoadingWords.visible = true;
  }
  /** Says what failed and waits until the player wants to try it again. */
  askAgain(text: string): Promise<void> {
    this.setFailure(text);
    this.btn_again.visible = true;
    this.txtLoadingWords.visible = false;
    return new Promise((again) => this.waiting.push(again));
  }
}
