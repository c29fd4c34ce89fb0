export const TabBarIcons = {};
