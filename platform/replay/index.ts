export { HiddenFromReplay } from "./HiddenFromReplay";
export { replay } from "./replay";
export type { SessionReplay } from "./types";
