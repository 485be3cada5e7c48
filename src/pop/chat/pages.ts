// The pages beside the chat window: by number, and what the window asks of their panel.
export const PAGE_PANEL = 669;
export const Page = { at: 0, emoji: 1, bag: 2, position: 3 } as const;
export type ChatPagePanel = { readonly grpPageIsShow: boolean; readonly page: number; showOrHideGrpPage(page: number): void };
