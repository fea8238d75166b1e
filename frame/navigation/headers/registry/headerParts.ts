/** Pieces of headers that belong to features standing above the frame. */
interface HeaderParts {
  /** A press on the title, in builds for testers. */
  openDebugRuntime: () => void;
}

const parts: Partial<HeaderParts> = {};

export function registerHeaderParts(given: Partial<HeaderParts>) {
  Object.assign(parts, given);
}

export const headerPart = <Name extends keyof HeaderParts>(name: Name): Partial<HeaderParts>[Name] =>
  parts[name];
