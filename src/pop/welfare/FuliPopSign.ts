// Signing in, on whatever client one plays.
import { FuliPopSignin } from './FuliPopSignin.ts';

export class FuliPopSign extends FuliPopSignin {
  protected override get isOffered(): boolean {
    return true;
  }
}
