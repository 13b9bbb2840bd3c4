const menu: Record<string, () => void> = {};

/** A browser has no such menu: type `developerMenu['…']()` into its console. */
export function addDeveloperMenuItem(title: string, onPress: () => void) {
  menu[title] = onPress;
  Object.assign(globalThis, { developerMenu: menu });
}
