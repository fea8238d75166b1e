export { MoreHelp } from "./MoreHelp";
export { Stack } from "./Stack";
export type { MoreHelpData } from "./tiles";
