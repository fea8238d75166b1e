export { CallUs, FindAStore, ShareBoxIcon } from "./helpIcons";
export { IconTypes } from "./iconTypes";
export { MoreHelpButtons } from "./MoreHelpButtons";
