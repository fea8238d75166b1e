export { MoreHelp } from "./MoreHelp";
export type { MoreHelpData } from "./tiles";
