// What was missed, in the guide window.
import { TabCommon } from '../../ui/TabCommon.ts';
import { FuliRetrieve } from './FuliRetrieve.ts';

export class FuliRetrievePanel extends TabCommon {
  protected override parentType = 604;
  protected override tabs = { 0: { name: '资源找回', page: FuliRetrieve } };
}
