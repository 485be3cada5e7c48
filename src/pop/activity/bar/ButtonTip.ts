// A button of the bar has something to tell: that is news which goes with its tap, with the claim, or soon by itself.
import type { Note } from '../../../data/notifications.ts';
import { gd } from '../../../globals.ts';
import { NewsCard } from '../../../homeui/NewsCard.ts';
import type { News } from '../../../ui/news.ts';

export class ButtonTip extends NewsCard {
  protected override readonly lasts = 10_000;
  told: News | null = null;

  protected override get news(): News {
    return this.told ?? super.news;
  }
  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.activity);
  }
  override update(id: Note): void {
    if (id === 'monthCardRewards' && !gd.angler.MonthCardHint) this.putAway();
  }
}
