import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { JuexueComposeDialog, JuexuePreviewDialog } from './dialogs.ts';
import { JuexuePop } from './JuexuePop.ts';

export const feature: Feature = {
  windows: { [UIType.warSkills]: JuexuePop, [UIType.warSkillExchange]: JuexueComposeDialog, [UIType.warSkillPreview]: JuexuePreviewDialog },
};
