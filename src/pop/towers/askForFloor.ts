// The question before a floor of the magic tower, as long as the player wants to be asked.
import { alertDlgManager, gd } from '../../globals.ts';
import type { QuestionId } from '../../tables/names/questions.ts';

export function askForFloor(question: QuestionId, cost: string, go: () => void): void {
  if (!gd.boss.gmTreasureTips) {
    go();
    return;
  }
  const answered = (answer: string) => {
    if (answer === 'AGREE_SELECT') gd.boss.gmTreasureTips = false;
    if (answer.startsWith('AGREE')) go();
  };
  alertDlgManager.showAlertById(question, answered, [cost], true);
}
