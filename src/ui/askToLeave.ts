// Back to the choice of roles, if the player means it.
import { alertDlgManager, zorlGame } from '../globals.ts';

export function askToLeave(): void {
  alertDlgManager.showAlert('确认离开游戏，重新选择角色吗？', '提示', undefined, (answer) => {
    if (answer.startsWith('AGREE')) zorlGame.connection.leaveRole();
  });
}
