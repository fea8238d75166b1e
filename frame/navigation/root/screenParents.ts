const parents = new Map<string, string>();

/**
 * Tells inside which screen others are found. Navigators that were never shown can't be asked for their screens,
 * so a link could not reach them otherwise.
 */
export function registerScreenParent(parent: string, ...screens: string[]) {
  for (const screen of screens) parents.set(screen, parent);
}

export const getScreenParent = (screen: string) => parents.get(screen);
