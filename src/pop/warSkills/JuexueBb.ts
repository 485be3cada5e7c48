// The bag of war-skill books.
import { PagedBag } from '../../controls/PagedBag.ts';
import { gd, net } from '../../globals.ts';

export class JuexueBb extends PagedBag {
  protected readonly columns = 10;
  protected readonly size = 40;
  protected readonly changed = 'bookBag';
  protected get bag() {
    return gd.juexue;
  }
  protected tidy(): void {
    net.BagModel.ins().tidyBooks();
  }
}
