export type { QuickLinksData } from "./QuickLinkSection";
