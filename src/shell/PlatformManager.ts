// What the game asks of the program that carries it: reports, purchases, clipboard, links.
import type { Stage } from '../engine/stage.ts';
import { splitNum } from '../utils/packed.ts';
import { Vars } from './Vars.ts';

export class PlatformManager {
  /** Whether a row's platform field names the current platform; what the row is about is closed then. */
  isCurPlatform(platforms: string | number | undefined): boolean {
    return splitNum(platforms, '#').includes(Number(Vars.platform));
  }

  openOnlineKf(): void {}
  openZB(): void {}
  openWindowsUrl(_user: string, _serverId: number, _kind: number): void {}
  showModal(_title: string, _text: string): void {}
  setClipboardData(_text: string): void {}
  addBox(_width: number, _height: number, _stage: Stage): void {}

  reqOrderInfo(_goodsId: number, _order: string): void {}
  buyGoods(_goodsId: number, _flag: number): void {}
  getPaySwitch(): void {}

  apiLeaveGame(_user: string, _seconds: number): void {}
  dataReport(_kind: number): void {}
  pushCreateRoleBtnClick(_name: string, _sex: number, _career: number): void {}
  chatSDK(_content: string, _channel: number, _channelName: string, _targetUid: string): void {}
  /** Calls back when the host finds nothing wrong with the text. */
  msgCheck(_text: string, passed: () => void): void {
    passed();
  }

  startRecord(_started: () => void, _ended: () => void): void {}
  stopRecord(_ready: () => void): void {}
  videoShare(): void {}
}
