export type { ReactivateData } from "./ReactivateCard";
