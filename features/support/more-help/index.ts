export type { MoreHelpCardData } from "./cardData";
