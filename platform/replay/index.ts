export { HiddenFromReplay, hiddenFromReplay } from "./HiddenFromReplay";
export { replay } from "./replay";
export type { SessionReplay } from "./types";
