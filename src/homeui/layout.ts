// Which windows are the bottom bar, the chat and the side panel of this layout.
import { uim } from '../globals.ts';
import { Capability } from '../shell/Capability.ts';
import type { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';

const WINDOWS = {
  bottomBar: { touch: UIType.touchBar, desktop: UIType.desktopBar },
  chat: { touch: UIType.touchChat, desktop: UIType.chat },
  sidePanel: { touch: UIType.sidePanel, desktop: UIType.desktopPanel },
} as const;
export const ownWindow = (piece: keyof typeof WINDOWS): number => WINDOWS[piece][Capability.mobileUI ? 'touch' : 'desktop'];
export const openPiece = <W extends UIBase>(piece: keyof typeof WINDOWS): W | undefined => uim.getUI<W>(ownWindow(piece));
