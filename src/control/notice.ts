// Texts that the server shows; they may hold font tags.
import { alertDlgManager, gd, ncm } from '../globals.ts';
import { Notice } from '../net/modules/notice.ts';
import { control } from './control.ts';

function refusal(text: string): void {
  if (gd.setting.takesRefusal()) return;
  ncm.err(text);
  gd.serv.sendNotif('refused');
}
export const noticeControl = control(Notice, {
  7001: (text) => ncm.tell(text),
  7002: refusal,
  7003: refusal,
  7004: (text) => void alertDlgManager.showAlert(text, '提示', ['确定']),
  7005: (text) => ncm.err2(text),
});
