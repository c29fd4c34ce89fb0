/** The place of each tab in the tab bar. `screenTree.ts` lists the tabs in the same order. */
export const TabIndex = { Lobby: 0, MyContests: 1, News: 2, Community: 3, Setting: 4 } as const;
