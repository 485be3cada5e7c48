// A try that took its price and came to nothing says so: an effect alone is easily missed.
import { audioManager, ncm } from '../globals.ts';

const FAILED = 2001;
export function tellFailure(text: string): void {
  audioManager.playSound(FAILED);
  ncm.err(text);
}
