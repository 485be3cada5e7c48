export const Page = { at: 0, emoji: 1, bag: 2, position: 3 } as const;
export type ChatPagePanel = { readonly grpPageIsShow: boolean; readonly page: number; showOrHideGrpPage(page: number): void };
