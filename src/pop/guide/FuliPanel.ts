// The announcements, with an activity that was put beside them.
import { activityTab } from '../../ui/ActivityPages.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import { FuliPopAnnouncement } from './FuliPopAnnouncement.ts';

export class FuliPanel extends TabCommon {
  protected override parentType = 604;
  protected override tabs = { 0: { name: '公告', page: FuliPopAnnouncement }, ...activityTab(604, 2, this.tabKey) };
}
