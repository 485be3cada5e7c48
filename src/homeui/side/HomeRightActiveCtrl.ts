// The side panel of the desktop layout: in a scene the tasks stay one tap away, beside what the scene has to tell.
import { H5RightActiveCtrl, Tab } from './H5RightActiveCtrl.ts';

export class HomeRightActiveCtrl extends H5RightActiveCtrl {
  protected override get besideScene(): number {
    return Tab.tasks;
  }
}
